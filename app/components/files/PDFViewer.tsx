import { textParam } from '@/core/routeParams';
import { PdfPage } from './PdfPage';

/** Shows any document that a link names. */
export const PDFViewer = (props: { uri?: string; title?: string }) => {
  const uri = textParam(props.uri) ?? '';
  return <PdfPage uri={uri} title={textParam(props.title) || uri} />;
};
