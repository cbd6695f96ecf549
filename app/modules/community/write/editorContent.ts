import type { RefObject } from 'react';
import { Platform } from 'react-native';
import type { PickedImage, PickerOptions } from '@/components/images/imagePicker';
import { getStoredAddress, uploadImage } from '@/components/images/uploadImage';
import type { RichEditorHandle } from '@/components/richEditor/RichEditor';
import { modalLoading } from '@/core/overlays/modalLoading';
import { removeHtmlTag, sleep } from '@/core/utils';

export const LONGEST_CONTENT = 5000;

export const pictureOptions: PickerOptions = {
  cropping: false,
  compressImageQuality: 0.8,
  ...(Platform.OS === 'android' && {
    compressImageMaxWidth: 2160,
    compressImageMaxHeight: 4096,
  }),
};

/** A little longer than an upload may take: one that has timed out never answers. */
const UPLOAD_TIME = 16_000;

/** Gives the address under which the picture is kept, or rejects. */
export const storePicture = async (image: PickedImage, resize?: string) => {
  const reply = await Promise.race([uploadImage('community', image, resize), sleep(UPLOAD_TIME)]);
  const address = getStoredAddress(reply ?? undefined);
  if (!address) throw new Error('The picture has not been stored');
  return address;
};

/**
 * What is written, the last words and pictures included, which count as their markup. Nothing when a
 * picture has failed: the user decides whether to go without.
 */
export const settleContent = async (editor: RefObject<RichEditorHandle | null>) => {
  const content = await modalLoading.during(async () => editor.current?.readContent());
  return content === undefined
    ? undefined
    : { content, text: removeHtmlTag(content, 'img').trim() };
};
