import { CORAL, ORANGEY_YELLOW, ORANGISH } from '@/components/tokens';
import { appConstants } from '@/core/constants';

const { sport15Degree } = appConstants;

const textColors = [ORANGEY_YELLOW, ORANGEY_YELLOW, ORANGISH, CORAL, CORAL];

export const LEVELS = sport15Degree.length;

/** The place of a score among the levels; -1 when it is none of theirs. */
export const levelOf = (score?: number) =>
  sport15Degree.findIndex(({ resultScore }) => resultScore === score);

/** Of what stands for a level; undefined when the score has none. */
export const levelColor = (score?: number): string | undefined =>
  sport15Degree[levelOf(score)]?.color;

/** Of a row's words; scores from 0 down say something without a level. */
export const textColorOf = (score?: number): string | undefined =>
  score === 0 || score === -1 ? ORANGEY_YELLOW : textColors[levelOf(score)];
