import type { List } from '@/core/api/replies';
import { mainHttpClient } from '@/core/requests/mainHttpClient';
import { path } from '@/core/requests/path';
import type { RelatedFamily } from './topics';

/** One of the two whom a relation connects. */
export interface RelatedPerson {
  name?: string;
  avatar?: string;
  barcode?: string;
  hasFullLabel?: boolean;
}

interface Relation {
  myPersonInfo?: RelatedPerson;
  otherPersonInfo?: RelatedPerson;
}

/** What others see of a member. */
export interface UserHomePage {
  userId: string;
  name?: string;
  avatar?: string;
  lastActiveDate?: number;
  registerDate?: number;
  topicCount?: number;
  commentCount?: number;
  closestGeneRelation?: Relation & { grades?: string; relationId?: string };
  closestClanRelation?: Relation & { commonAncestorYear?: number; time?: string };
}

export const getUserHomePage = async (userId: string) =>
  mainHttpClient.get<UserHomePage>(path`/v1/user/users/${userId}/homepage`);

/** The families that the user has created or keeps. */
export const getFamilyTracesOfMine = () =>
  mainHttpClient.get<Partial<List<RelatedFamily>>>('/v2/ancestry_report/family_traces/all_of_mine');
