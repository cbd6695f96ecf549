/** Only a browser needs style rules to be added to the page. */
export const createWaitingStyles = () => false;
