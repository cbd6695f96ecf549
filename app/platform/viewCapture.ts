import type { Component } from 'react';
import { captureRef } from 'react-native-view-shot';

/** A mounted view, or a reference to one. */
export type ViewRef = Component | { current: unknown } | null | undefined;

/** Gives the path of a picture of what a view shows. */
export const captureView = (view: ViewRef): Promise<string> =>
  captureRef(view as Component, { format: 'jpg', quality: 0.8 });
