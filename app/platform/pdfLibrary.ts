export { getDocument, PDFWorker } from 'pdfjs-dist';
export { DocumentFiles } from './pdfFiles';
export { showPages } from './pdfPages';
