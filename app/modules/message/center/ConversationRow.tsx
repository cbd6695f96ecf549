import { useEffect, useRef } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import Swipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';
import { PURE_WHITE, textStyles } from '@/components/tokens';
import type { ChatConversation } from '@/core/api/messages';
import { alertService } from '@/core/overlays/alertService';
import { MessageRow } from '../rows/MessageRow';

const WIDTH = 108;
const PREVIEW_TIME = 900;

interface Props {
  conversation: ChatConversation;
  /** Shows once that the row can be swiped; called when it has. */
  onPreviewed?: () => void;
  onOpen: (conversation: ChatConversation) => void;
  onDelete: (relatedId: string) => void;
}

/** Private letters with somebody; a swipe to the left brings the way to delete them. */
export const ConversationRow = ({ conversation, onPreviewed, onOpen, onDelete }: Props) => {
  const { relatedId, toUser, lastMessageDate, lastMessageContent, newMsgNum } = conversation;
  const swipe = useRef<SwipeableMethods>(null);
  const isSwiping = useRef(false);
  const startSwipe = () => {
    isSwiping.current = true;
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each row that is to show it
  useEffect(() => {
    if (!onPreviewed) return;
    const timers = [
      setTimeout(() => swipe.current?.openRight(), PREVIEW_TIME / 2),
      setTimeout(() => {
        swipe.current?.close();
        onPreviewed();
      }, 2 * PREVIEW_TIME),
    ];
    return () => timers.forEach(clearTimeout);
  }, [!onPreviewed]);

  const askToDelete = () =>
    alertService.alert('', '删除后所有聊天记录将被删除', [
      { text: '取消', isCancel: true, onPress: () => swipe.current?.close() },
      { text: '确认删除', onPress: () => onDelete(relatedId) },
    ]);

  return (
    <Swipeable
      ref={swipe}
      overshootRight={false}
      onSwipeableOpenStartDrag={startSwipe}
      onSwipeableCloseStartDrag={startSwipe}
      renderRightActions={() => (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={`删除与${toUser?.name ?? ''}的私信`}
          onPress={askToDelete}
          style={styles.delete}
        >
          <Text style={styles.deleteText}>删除</Text>
        </Pressable>
      )}
    >
      <View
        onStartShouldSetResponderCapture={() => {
          isSwiping.current = false;
          return false;
        }}
      >
        <MessageRow
          avatarURL={toUser?.avatar}
          title={toUser?.name ?? ''}
          date={lastMessageDate}
          content={lastMessageContent}
          hasRead={!newMsgNum}
          onPress={() => {
            // In a browser a swipe ends with a press.
            if (isSwiping.current) return;
            swipe.current?.close();
            onOpen(conversation);
          }}
        />
      </View>
    </Swipeable>
  );
};

const styles = StyleSheet.create({
  delete: {
    width: WIDTH,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgb(255, 74, 77)',
  },
  deleteText: { ...textStyles.body, color: PURE_WHITE },
});
