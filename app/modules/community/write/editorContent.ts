import type { RefObject } from 'react';
import { Platform } from 'react-native';
import type { PickedImage, PickerOptions } from '@/components/images/imagePicker';
import { uploadImage } from '@/components/images/uploadImage';
import type { RichEditorHandle } from '@/components/richEditor/RichEditor';
import { modalLoading } from '@/core/overlays/modalLoading';
import { resultCodes } from '@/core/resultCodes';
import { removeHtmlTag } from '@/core/utils';

export const LONGEST_CONTENT = 5000;

export const pictureOptions: PickerOptions = {
  cropping: false,
  compressImageQuality: 0.8,
  ...(Platform.OS === 'android' && {
    compressImageMaxWidth: 2160,
    compressImageMaxHeight: 4096,
  }),
};

/** Gives the address under which the picture is kept, or rejects. */
export const storePicture = async (image: PickedImage, resize?: string) => {
  const reply = await uploadImage('community', image, resize);
  const address = reply?.code === resultCodes.SUCCESS && reply.data?.list[0]?.uploadUrl;
  if (!address) throw new Error('The picture has not been stored');
  return address;
};

/** What is written, the last words included; pictures count as their markup. */
export const settleContent = async (editor: RefObject<RichEditorHandle | null>) => {
  const content = (await modalLoading.during(async () => editor.current?.readContent())) ?? '';
  return { content, text: removeHtmlTag(content, 'img').trim() };
};
