import type { Component } from 'react';
import { Platform } from 'react-native';
import { captureRef } from 'react-native-view-shot';
import { editPicture } from './editPicture';

/** A mounted view, or a reference to one. */
export type ViewRef = Component | { current: unknown } | null | undefined;

const options = { format: 'jpg', quality: 0.8 } as const;

/** Whether there is nothing in a picture but one colour: then its halves look the same. */
const isBlank = async (path: string) => {
  const resize = { width: 64, height: 64 };
  const { uri } = await editPicture(`file://${path}`, { resize, isPng: true });
  const half = { originX: 0, width: 64, height: 32 };
  const [upper, lower] = await Promise.all(
    [0, half.height].map((originY) =>
      editPicture(uri, { crop: { ...half, originY }, isPng: true, base64: true }),
    ),
  );
  return upper.base64 === lower.base64;
};

/** Gives the path of a picture of what a view shows. */
export const captureView = async (view: ViewRef): Promise<string> => {
  const picture = await captureRef(view as Component, options);
  if (Platform.OS !== 'ios' || !(await isBlank(picture))) return picture;
  // iOS draws nothing of a very high view and calls that a success. This way is less exact.
  const plain = await captureRef(view as Component, { ...options, useRenderInContext: true });
  if (await isBlank(plain)) throw new Error('The view can’t be captured');
  return plain;
};
