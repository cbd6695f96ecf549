import { StyleSheet, Text, View } from 'react-native';
import { Item } from '@/components/Item';
import { List } from '@/components/List';
import { Tips } from '@/components/Tips';
import { ACTION_BLUE, fonts, PAGE_GROUND, spacing } from '@/components/tokens';
import { toastService } from '@/core/overlays/toastService';
import { AuditingBadge } from './AuditingBadge';

const handlePress = () => toastService.show({ type: 'success', message: '已点击' });

/** For the gallery. */
export default function RowSamples() {
  return (
    <View style={styles.list}>
      <List
        listData={[
          { iconName: 'ic_28_order_color', leftComponent: '我的订单', handlePress },
          {
            iconName: 'ic_28_balance_color',
            leftComponent: '余额',
            rightComponent: '¥ 128.00',
            hasRedDot: true,
            handlePress,
          },
          { leftComponent: '隐藏', isHidden: true },
          {
            leftComponent: '名字',
            rightComponent: (
              <View style={styles.name}>
                <AuditingBadge />
                <Text style={fonts.regular}>林致远</Text>
              </View>
            ),
          },
          {
            leftComponent: '关于Kelpa',
            rightComponent: '很长的说明在放不下的时候从右边截断，箭头仍然可见',
            handlePress,
          },
          { leftComponent: <Text style={styles.link}>登录/注册</Text>, handlePress },
        ]}
      />
      <Item leftComponent="没有分隔线" hasBottomBorder={false} handlePress={handlePress} />
      <View style={styles.frame}>
        <Tips text="扫码绑定" position={{ top: 0 }} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: spacing.lg },
  name: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  link: { ...fonts.regular, fontSize: 16, color: ACTION_BLUE },
  frame: { height: 110, backgroundColor: PAGE_GROUND },
});
