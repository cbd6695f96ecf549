import type { PdfViewProps } from './pdfView';

const css = `
.pdf-place { position: absolute; inset: 0; overflow: auto; touch-action: pan-x pan-y; }
.pdf-place > div { --zoom: 1; width: calc(var(--zoom) * 100%); }
.pdf-place > div > div { position: relative; margin: 0 auto calc(var(--zoom) * 8px); background: #fff; }
.pdf-place canvas, .pdf-place a { position: absolute; }
.pdf-place a { z-index: 1; }`;

const sheet = document.createElement('style');
sheet.textContent = css;
document.head.append(sheet);

const loadLibrary = async () => {
  const { getDocument, PDFWorker, DocumentFiles, showPages } = await import('./pdfLibrary');
  return { getDocument, PDFWorker, DocumentFiles, showPages };
};
// This file is loaded only when a document will soon open, so the library is loaded at once. If
// that fails, `openPdf` loads it again.
loadLibrary().catch(() => {});

const createWorker = () =>
  new Worker(new URL('pdfjs-dist/build/pdf.worker.min.mjs', import.meta.url));

/** Starting the reader takes longer than reading a document, so one always stands by. */
let spare: Worker | undefined;
const keepSpare = () => {
  spare = createWorker();
  spare.onerror = () => {
    spare = undefined;
  };
};
keepSpare();

const download = async (
  url: string,
  onProgress: (part: number) => void,
  signal: AbortSignal,
): Promise<ArrayBuffer> => {
  const reply = await fetch(url, { signal });
  if (!reply.ok || !reply.body) throw new Error(`${url} cannot be loaded: ${reply.status}`);
  const total = Number(reply.headers.get('Content-Length'));
  let loaded = 0;
  const count = new TransformStream<Uint8Array, Uint8Array>({
    transform: (bytes, stream) => {
      loaded += bytes.length;
      if (loaded < total) onProgress(loaded / total);
      stream.enqueue(bytes);
    },
  });
  return new Response(reply.body.pipeThrough(count)).arrayBuffer();
};

/** Shows a document in an element until the signal ends it. Rejects when it can't be read. */
export const openPdf = async (
  container: HTMLDivElement,
  url: string,
  getEvents: () => Omit<PdfViewProps, 'uri' | 'style'>,
  signal: AbortSignal,
): Promise<void> => {
  const port = spare ?? createWorker();
  spare = undefined;
  signal.addEventListener('abort', () => {
    port.terminate();
    if (!spare) keepSpare();
  });
  const workerFailure = new Promise<never>((_, reject) => {
    port.addEventListener('error', reject);
  });
  const library = loadLibrary();
  const bytes = download(url, (part) => getEvents().onProgress?.(part), signal);
  const [{ getDocument, PDFWorker, DocumentFiles, showPages }, data] = await Promise.race([
    Promise.all([library, bytes]),
    workerFailure,
  ]);
  if (signal.aborted) return;

  const worker = new PDFWorker({ port } as object);
  const loading = getDocument({ data, worker, BinaryDataFactory: DocumentFiles });
  signal.addEventListener('abort', () => {
    loading.destroy().catch(() => {});
    worker.destroy();
  });
  const open = async () => {
    const pdf = await loading.promise;
    return [pdf, await pdf.getPage(1)] as const;
  };
  const [pdf, first] = await Promise.race([open(), workerFailure]);
  if (!signal.aborted) showPages(container, pdf, first, getEvents, signal);
};
