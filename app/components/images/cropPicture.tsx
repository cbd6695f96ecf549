import { screenLayer } from '@/core/overlays/screenLayer';
import { type EditedPicture, editPicture } from '@/platform/editPicture';
import type { Picture } from '@/platform/imagePicker';
import { ImageCropper } from './ImageCropper';
import type { PickerOptions } from './imagePicker';

/** Lets the user choose a part of the picture; resolves without one after a cancel. */
export const cropPicture = (
  picture: Picture,
  {
    width = 200,
    height = 200,
    cropperChooseText = '完成',
    cropperCancelText = '取消',
    loadingLabelText,
    compressImageQuality,
  }: PickerOptions,
) =>
  new Promise<EditedPicture | undefined>((resolve, reject) => {
    const layer = screenLayer.mount(
      <ImageCropper
        picture={picture}
        size={{ width, height }}
        chooseText={cropperChooseText}
        cancelText={cropperCancelText}
        loadingText={loadingLabelText}
        onCancel={() => {
          layer.destroy();
          resolve(undefined);
        }}
        onChoose={(crop) =>
          editPicture(picture.uri, {
            crop,
            resize: { width, height },
            isPng: picture.mime === 'image/png',
            quality: compressImageQuality,
          })
            .finally(layer.destroy)
            .then(resolve, reject)
        }
      />,
    );
  });
