import { createContext } from 'react';

/** Whether the screen around is in front; always true outside the screens. */
export const IsInFrontContext = createContext(true);
