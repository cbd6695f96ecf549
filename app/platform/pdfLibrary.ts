import * as pdfjs from 'pdfjs-dist';

export { DocumentFiles } from './pdfFiles';
export { pdfjs };
// Finds the library above as a global, so it has to run after it.
export const viewer: typeof import('pdfjs-dist/web/pdf_viewer.mjs') =
  pdfjs && require('pdfjs-dist/web/pdf_viewer.mjs');
