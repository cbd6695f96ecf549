import { Pressable, StyleSheet, View } from 'react-native';
import { type GlyphName, IconFont } from '../IconFont';
import { FONT_BLACK, PURE_WHITE, RED } from '../tokens';

export interface IconBtnProps {
  icon: GlyphName | (string & {});
  size?: number;
  color?: string;
  hasRedDot?: boolean;
  handlePress?: () => void;
  /** What a screen reader says; the common icons have their own. */
  label?: string;
}

const labels: Record<string, string | undefined> = {
  ic_26_add: '添加',
  ic_26_close: '关闭',
  ic_26_download: '下载',
  ic_26_menu: '更多',
  ic_26_notifications: '消息',
  ic_26_phone: '客服电话',
  ic_26_question_circle: '帮助',
  ic_26_scan: '扫一扫',
  ic_26_search: '搜索',
  ic_26_share: '分享',
};

export const IconBtn = ({
  icon,
  size = 26,
  color = FONT_BLACK,
  hasRedDot = false,
  handlePress,
  label = labels[icon] ?? '按钮',
}: IconBtnProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={hasRedDot ? `${label}，有新内容` : label}
    hitSlop={10}
    onPress={() => handlePress?.()}
    style={{ width: size, height: size + 1 }}
  >
    <IconFont name={icon} size={size} color={color} />
    {hasRedDot && <View style={styles.dot} />}
  </Pressable>
);

const styles = StyleSheet.create({
  dot: {
    position: 'absolute',
    top: -1,
    right: 2,
    width: 11,
    height: 11,
    borderRadius: 5.5,
    borderWidth: 1,
    borderColor: PURE_WHITE,
    backgroundColor: RED,
  },
});
