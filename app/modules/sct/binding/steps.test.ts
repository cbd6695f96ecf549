import type { BindStepConfig } from '@/core/sampleTypes';
import { findNextStep, type StepPosition } from './steps';

const steps = (...fields: (string | BindStepConfig)[]): BindStepConfig[] =>
  fields.map((field) => (typeof field === 'string' ? { field } : field));

const person = (...children: string[]) => ({ field: 'person', configs: steps(...children) });

/** The steps of a new person, from the barcode to the final confirmation. */
const walk = (configs: BindStepConfig[]) => {
  const walked: string[] = [];
  let next = findNextStep(configs, {}, 0);
  // Enough for every configuration here: a walk that goes round would fill it.
  while (next && walked.length < 20) {
    walked.push(next.step.field);
    const { position, step } = next;
    const stand = step.field === 'person' ? { ...position, childField: 'name' } : position;
    if (step.field === 'person') walked.push('name');
    next = findNextStep(configs, stand);
  }
  return walked.join(' ');
};

test.each([
  [steps(), ''],
  [steps('instructions'), 'instructions'],
  [
    steps(person('name', 'sex', 'birthday'), 'collected', 'authorize'),
    'person name sex birthday collected authorize',
  ],
  // The name is asked even when it isn't listed.
  [steps('instructions', person('sex', 'birthday')), 'instructions person name sex birthday'],
  [steps(person(), 'authorize'), 'person name authorize'],
  // Two steps that share a screen, and one that stands outside the person.
  [
    steps(person('name', 'birthplace'), 'birthday', 'ancestral', 'authorize'),
    'person name birthplace birthday ancestral authorize',
  ],
])('walks %j', (configs, expected) => {
  expect(walk(configs)).toBe(expected);
});

test('an existing person passes over the questions for a new one', () => {
  const configs = steps(person('name', 'sex'), 'authorize');
  const after = (position: StepPosition) => findNextStep(configs, position)?.step.field;
  expect(after({ currentField: 'person' })).toBe('authorize');
  expect(after({ currentField: 'authorize' })).toBeUndefined();
});
