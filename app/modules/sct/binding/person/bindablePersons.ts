import type { Detection, PersonBasic } from '@/core/types';

export interface BindablePerson {
  id: string;
  basic?: PersonBasic & {
    surname?: string;
    birthplace?: string;
    birthplaceCode?: string;
    nation?: string;
    openGeneRelationship?: boolean;
  };
  detections?: Detection[];
  /** The kits whose reports the new one will replace. */
  overrideBarcodes?: string[];
  disabled?: boolean;
  /** A saved sample of the person serves the new kit. */
  hasRebindableSample?: boolean;
}

export interface BindPersonData {
  bindablePersons?: { hasRebindableSample?: boolean; persons?: BindablePerson[] }[];
}

const places = [false, true, undefined];

/** First the persons who can be chosen, then the disabled ones, then those without `disabled`. */
export const listBindablePersons = ({ bindablePersons = [] }: BindPersonData): BindablePerson[] =>
  bindablePersons
    .flatMap(({ hasRebindableSample, persons = [] }) =>
      persons.map((person) => ({ ...person, hasRebindableSample })),
    )
    .sort((one, other) => places.indexOf(one.disabled) - places.indexOf(other.disabled));
