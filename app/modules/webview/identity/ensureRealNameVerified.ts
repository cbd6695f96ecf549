/** Whether the user is, or has now been, verified with the real name. */
export const ensureRealNameVerified = async (): Promise<boolean> => false;
