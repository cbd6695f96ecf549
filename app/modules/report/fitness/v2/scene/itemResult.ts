import type { FitnessSceneItem } from './types';

export const resultOf = ({ toBeOnline, result }: FitnessSceneItem) =>
  toBeOnline ? '即将上线' : result;

/** The item is only announced, or was not detected. */
export const isWithoutResult = ({ toBeOnline, type }: FitnessSceneItem) =>
  !!toBeOnline || typeof type === 'number';
