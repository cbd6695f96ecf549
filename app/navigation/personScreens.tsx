import { type ComponentType, useState } from 'react';
import { lazyComponent } from '@/components/lazyComponent';
import { isOwnPerson } from '@/core/state/ownership';
import { getPersonInfoSelector } from '@/core/state/selectors';
import type { DetectionPerson } from '@/core/types';

/** Whose screen it is. */
export interface PersonParams {
  personId?: string;
  /** Of one of the person's kits, in place of the person. */
  barcode?: string;
}

type Test = (person: Partial<DetectionPerson>) => boolean;

const PersonArrival = lazyComponent(() => import('./PersonArrival'), 'PersonArrival');

/** The light list knows little more than the name. */
const isWhole = ({ basic }: Partial<DetectionPerson>) => basic?.birthday !== undefined;

const screenFor =
  (admits: Test) =>
  <Name extends string, Props extends object>(
    load: () => Promise<{ [name in Name]: ComponentType<Props> }>,
    name: Name,
    /** Told before the screen closes, where the account has no such person. */
    strangerNotice?: string,
  ): ComponentType<Props> => {
    const Screen = lazyComponent(load, name);

    // biome-ignore lint/correctness/noComponentHookFactories: made once for a screen, when the app loads.
    return function PersonScreen(props: Props & PersonParams) {
      const { personId, barcode } = props;
      // Once open it stays: a list that is fetched anew may lack the person for a moment.
      const [isOpen, setIsOpen] = useState(() => {
        const person = getPersonInfoSelector({ personId, barcode });
        return isWhole(person) && admits(person);
      });
      if (isOpen) return <Screen {...props} />;
      return (
        <PersonArrival
          {...(props as any)}
          admits={admits}
          strangerNotice={strangerNotice}
          onArrive={() => setIsOpen(true)}
        />
      );
    };
  };

/**
 * A screen about the person of its `personId` or `barcode`, whom a link may name before the app knows
 * her. It opens once she is there; for somebody else's it says that nothing was found, and asks the
 * service for nothing of hers.
 */
export const personScreen = screenFor(({ id }) => !!id);

/** One that changes or hands on something of the person: it opens for the account's own alone. */
export const ownPersonScreen = screenFor(isOwnPerson);
