/** No other app can read what a page provides. */
export const provideData = async (_name: string, _json: string): Promise<void> => {};
