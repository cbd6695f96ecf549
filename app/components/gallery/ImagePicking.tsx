import { useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { appConstants } from '@/core/constants';
import { FullButton } from '../FullButton';
import type { PickedImage, PickerOptions } from '../images/imagePicker';
import { imageSelect } from '../images/imageSelect';
import { uploadImage } from '../images/uploadImage';
import { permissionRequests } from '../permissions/permissionRequests';
import { showActionSheet } from '../showActionSheet';
import { FONT_GRAY, fonts, spacing } from '../tokens';

const choose = (callback: (image: PickedImage) => void, options?: PickerOptions) =>
  showActionSheet(
    { title: '您希望如何设置头像？', options: appConstants.actionOptions, cancelButtonIndex: 0 },
    (index) => imageSelect(index, callback, options),
  );

export const ImagePicking = () => {
  const [image, setImage] = useState<PickedImage>();
  const [stored, setStored] = useState('');
  const [location, setLocation] = useState('');

  const upload = async () => {
    const result = image && (await uploadImage('avatar', image));
    if (result?.code === 0) setStored(result.data?.list[0].uploadUrl ?? '');
  };

  const locate = () =>
    permissionRequests.requestLocationPermission().then(
      () => setLocation('已允许'),
      () => setLocation('已拒绝'),
    );

  return (
    <View style={styles.list}>
      <FullButton handlePress={() => choose(setImage)}>选择头像</FullButton>
      <FullButton
        type="emphasis"
        handlePress={() => choose(setImage, { cropping: false, compressImageQuality: 0.8 })}
      >
        选择照片，不裁剪
      </FullButton>
      {image && (
        <>
          <Image accessibilityLabel="所选图片" source={{ uri: image.path }} style={styles.image} />
          <Text style={styles.text}>{`${image.width} × ${image.height} ${image.mime}`}</Text>
          <FullButton handlePress={upload}>上传</FullButton>
        </>
      )}
      {!!stored && (
        <>
          <Image accessibilityLabel="已上传图片" source={{ uri: stored }} style={styles.image} />
          <Text style={styles.text}>{stored}</Text>
        </>
      )}
      <FullButton type="emphasis" handlePress={locate}>
        申请位置权限
      </FullButton>
      {!!location && <Text style={styles.text}>{location}</Text>}
    </View>
  );
};

const styles = StyleSheet.create({
  list: { gap: spacing.md },
  image: { alignSelf: 'center', width: 200, height: 200, resizeMode: 'contain' },
  text: { ...fonts.regular, fontSize: 13, color: FONT_GRAY, textAlign: 'center' },
});
