/** A page can't close a window that it didn't open: it leaves an empty one. */
export const exitApp = () => window.location.replace('about:blank');
