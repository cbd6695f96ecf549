import { StyleSheet, View } from 'react-native';
import { getCurrentSctPersonSelector } from '@/core/state/selectors';
import { useAppSelector } from '@/core/state/store';
import { FullButton } from '../FullButton';
import { ListLoading } from '../ListLoading';
import { AvatarTextSwitch } from '../navigationBar/AvatarTextSwitch';
import { ChangePersonBtn } from '../personSwitcher/ChangePersonBtn';
import { SctPersonItem } from '../personSwitcher/SctPersonItem';
import { showActionSheet } from '../showActionSheet';
import { spacing } from '../tokens';
import { Sample, Samples } from './Samples';

const sizes = ['xxs', 'xs', 'sm', 'md', 'lg'] as const;

/** Works on the persons of the account that is logged in. */
export const PersonSwitcher = () => {
  const { basic, detections } = useAppSelector(getCurrentSctPersonSelector);
  return (
    <View style={styles.list}>
      <View style={styles.row}>
        <AvatarTextSwitch avatarUrl={basic?.avatar} name={basic?.name} detectionInfo={detections} />
      </View>
      <Samples>
        {sizes.map((size) => (
          <Sample key={size} name={size}>
            <ChangePersonBtn size={size} skinType="Home" />
          </Sample>
        ))}
      </Samples>
      <View style={styles.row}>
        <SctPersonItem
          isMain
          subName="爸爸"
          item={{ basic: { name: '林海藻' }, share: { isShare: true } }}
        />
      </View>
      <ListLoading isShow text="加载中" />
      <ListLoading isEnd />
      <FullButton
        handlePress={() =>
          showActionSheet(
            {
              title: '您希望如何设置头像？',
              options: ['取消', '拍摄新照片', '从照片库选取'],
              cancelButtonIndex: 0,
            },
            () => {},
          )
        }
      >
        showActionSheet
      </FullButton>
    </View>
  );
};

const styles = StyleSheet.create({
  list: { gap: spacing.lg },
  row: { flexDirection: 'row' },
});
