/** The browser scales texts and draws scroll bars by itself. */
export const setFrameworkDefaults = () => {};
