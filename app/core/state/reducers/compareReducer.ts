import { compareStructural } from 'mobx';
import { createInitialState } from '../initialState';
import type { AppState, FamilyMember } from '../types';
import { sliceReducer } from './sliceReducer';

type FamilyTree = AppState['familyTree'];

const listPositions = ['siblings', 'children', 'others'];

const listAt = (tree: FamilyTree, position: string) => {
  const members = tree[position];
  return Array.isArray(members) ? members : [];
};

const holds = (members: FamilyTree[string], barcode: string) =>
  Array.isArray(members)
    ? members.some((member) => member.barcode === barcode)
    : members?.barcode === barcode;

const vacate = (tree: FamilyTree, position: string, barcode: string): FamilyTree => {
  if (listPositions.includes(position)) {
    return holds(tree[position], barcode)
      ? {
          ...tree,
          [position]: listAt(tree, position).filter((member) => member.barcode !== barcode),
        }
      : tree;
  }
  const { [position]: _removed, ...rest } = tree;
  return rest;
};

interface Place {
  /** The position in the tree. */
  appellation: string;
  barcode: string;
}

export interface FamilyTreeActions {
  RESET_FAMILY_MEMBER: object;
  FETCH_FAMILY_MEMBER: { family?: FamilyTree };
  ADD_FAMILY_MEMBER: Place;
  DELETE_FAMILY_MEMBER: Place;
}

/** The family tree: who stands where, by barcode. */
export const compareReducer = sliceReducer<FamilyTree, FamilyTreeActions>(
  () => createInitialState().familyTree,
  {
    RESET_FAMILY_MEMBER: () => ({}),
    // The same answer again is no change.
    FETCH_FAMILY_MEMBER: (tree, { family }) =>
      !family || compareStructural(family, tree) ? tree : family,
    ADD_FAMILY_MEMBER: (tree, { appellation, barcode }) => {
      const former = Object.keys(tree).find((position) => holds(tree[position], barcode));
      const rest = former === undefined ? tree : vacate(tree, former, barcode);
      const member: FamilyMember = { barcode };
      return {
        ...rest,
        [appellation]: listPositions.includes(appellation)
          ? [...listAt(rest, appellation), member]
          : member,
      };
    },
    DELETE_FAMILY_MEMBER: (tree, { appellation, barcode }) => vacate(tree, appellation, barcode),
  },
);
