import { StyleSheet, Text } from 'react-native';
import { MultiColorIcon } from '@/components/MultiColorIcon';
import { FONT_BLACK, fonts, textStyles } from '@/components/tokens';
import { navigator } from '@/navigation/navigator';
import { EntryRow } from './EntryRow';
import { Part } from './Part';

interface Props {
  userId: string;
  topicNum?: number;
  commentNum?: number;
}

/** How much a member has written; leads there. */
export const CommunityEntry = ({ userId, topicNum, commentNum }: Props) => (
  <Part title="动态">
    <EntryRow
      picture={<MultiColorIcon name="ic_40_community_color" size={46} />}
      onPress={() => navigator.push('community/dynamic', { userId })}
    >
      <Text style={textStyles.cardTitle}>社区动态</Text>
      <Text style={textStyles.secondary}>
        发帖 <Text style={styles.count}>{topicNum ?? 0}</Text>
        {'    '}评论 <Text style={styles.count}>{commentNum ?? 0}</Text>
      </Text>
    </EntryRow>
  </Part>
);

const styles = StyleSheet.create({ count: { ...fonts.semibold, color: FONT_BLACK } });
