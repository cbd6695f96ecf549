import { textParam } from '@/core/routeParams';
import { PdfPage } from './PdfPage';

/** Shows any document that a link names. */
export const PDFViewer = ({ uri, title }: { uri?: string; title?: string }) => (
  <PdfPage uri={textParam(uri)} title={textParam(title)} />
);
