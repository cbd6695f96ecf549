/** The page starts with an empty window; nothing covers it. */
export const hideSplashScreen = () => {};
