import { useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { ACTION_BLUE, FONT_LIGHT_BLACK, fonts, PURE_WHITE } from '@/components/tokens';
import { inOrder } from '@/core/inOrder';
import { showFailure } from '@/core/overlays/showFailure';
import { insightLikeApi } from '../api/discoveries';
import { InsightButton } from './InsightButton';

interface Props {
  id: string;
  barcode: string;
  likeCount?: number;
  likeState?: string;
}

const MOST = 99_999;

/** Tells that one feels the same; shows it at once and takes it back when the service refuses. */
export const LikeBtn = ({ id, barcode, likeCount = 0, likeState }: Props) => {
  const [isLiked, setIsLiked] = useState(likeState === 'like');
  const [others] = useState(likeCount - Number(isLiked));
  const [send] = useState(inOrder);
  const stored = useRef(isLiked);
  const wanted = useRef(isLiked);

  const press = async () => {
    const like = !wanted.current;
    wanted.current = like;
    setIsLiked(like);
    try {
      await send(() => insightLikeApi(id, barcode, like ? 'like' : 'cancel_like'));
      stored.current = like;
    } catch (error) {
      wanted.current = stored.current;
      setIsLiked(stored.current);
      showFailure(error, '操作失败，请稍后重试');
    }
  };

  const count = others + Number(isLiked);
  const color = { color: isLiked ? PURE_WHITE : FONT_LIGHT_BLACK };
  return (
    <InsightButton
      icon={isLiked ? 'ic_24_thumb_up_solid' : 'ic_24_thumb_up_line'}
      color={color.color}
      isSelected={isLiked}
      onPress={press}
      style={isLiked && styles.liked}
    >
      <View>
        <Text style={[styles.count, color]}>{count > MOST ? `${MOST}+` : count}</Text>
        <Text style={[styles.label, color]}>有同感</Text>
      </View>
    </InsightButton>
  );
};

const styles = StyleSheet.create({
  liked: { backgroundColor: ACTION_BLUE },
  count: { ...fonts.semibold, fontSize: 14, lineHeight: 18 },
  label: { ...fonts.regular, fontSize: 12, lineHeight: 16 },
});
