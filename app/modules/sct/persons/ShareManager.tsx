import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { FullButton } from '@/components/FullButton';
import { IconFont } from '@/components/IconFont';
import { ExplainSheet } from '@/components/overlays/ExplainSheet';
import { FONT_LIGHT_BLACK, spacing } from '@/components/tokens';
import { navigator } from '@/navigation/navigator';
import { ShareScope } from '../shares/ShareScope';
import { RowSection } from './RowSection';

interface Props {
  personId: string;
  barcode?: string;
  /** How many users may read the results. */
  authUserCount?: number;
}

export const ShareManager = ({ personId, barcode, authUserCount = 0 }: Props) => {
  useEffect(() => ExplainSheet.hide, []);

  const share = () => {
    ExplainSheet.hide();
    navigator.push('sct/detail/myqr', { personId, barcode });
  };

  const confirmShare = () =>
    ExplainSheet.show({
      title: '分享检测结果',
      round: true,
      content: (
        <>
          <ShareScope title="分享成功后，用户有以下权限" personId={personId} />
          <FullButton style={styles.button} handlePress={share}>
            确认分享
          </FullButton>
        </>
      ),
    });

  return (
    <RowSection
      title="分享管理"
      listData={[
        {
          iconName: 'ic_28_share_color',
          leftComponent: '分享检测结果',
          rightComponent: <IconFont name="ic_20_qr_code" size={20} color={FONT_LIGHT_BLACK} />,
          handlePress: confirmShare,
        },
        {
          leftComponent: '检测结果已分享给',
          rightComponent: `${authUserCount} 人`,
          handlePress: () => navigator.push('sct/detail/authorization-list', { personId }),
          isHidden: !authUserCount,
        },
      ]}
    />
  );
};

const styles = StyleSheet.create({ button: { marginTop: spacing.xl } });
