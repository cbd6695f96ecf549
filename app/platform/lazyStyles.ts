/** Phones have no rules to add: a style is ready as it stands. */
export const createWaitingStyles = () => false;
