import type { BlurType } from './backdropBlur.ios';

export type { BlurType };

/** Only iOS blurs what lies behind a view. */
export const BackdropBlur = (_properties: { type: BlurType; amount: number }) => null;
