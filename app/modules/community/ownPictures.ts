import { isOwnSource } from '@/core/ownSources';
import { getRichContentImgs } from '@/core/utils';

/** The pictures in a text by its addresses, as a page shows them. */
export const getPictures = (html = '') =>
  getRichContentImgs(html).map((address) => address.replaceAll('&amp;', '&'));

/** Those that the service itself holds: a picture from elsewhere would tell who reads the text. */
export const getOwnPictures = (html?: string) => getPictures(html).filter(isOwnSource);
