import type { PdfViewProps } from './pdfView';

// The viewer's own sheet is ten times the size, most of it for forms and editing.
const css = `
.pdf-place { position: absolute; inset: 0; overflow: auto; touch-action: pan-x pan-y; }
.pdfViewer { --scale-factor: 1; }
.pdfViewer .page { --user-unit: 1; --total-scale-factor: calc(var(--scale-factor) * var(--user-unit));
  --scale-round-x: 1px; --scale-round-y: 1px; position: relative; margin: 0 auto 8px;
  background: #fff; }
.pdfViewer .canvasWrapper { width: 100%; height: 100%; overflow: hidden; }
.pdfViewer canvas { position: absolute; top: 0; left: 0; display: block; width: 100%; height: 100%; }
.annotationLayer { position: absolute; top: 0; left: 0; pointer-events: none; transform-origin: 0 0; }
.annotationLayer section { position: absolute; box-sizing: border-box; pointer-events: auto; }
.annotationLayer .linkAnnotation > a { position: absolute; inset: 0; }`;

const addSheet = () => {
  const id = 'pdf-sheet';
  if (document.getElementById(id)) return;
  const sheet = document.createElement('style');
  sheet.id = id;
  sheet.textContent = css;
  document.head.append(sheet);
};

type Library = typeof import('./pdfLibrary');
type Viewer = InstanceType<Library['viewer']['PDFViewer']>;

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
      if (total) onProgress(Math.min(1, loaded / total));
      stream.enqueue(bytes);
    },
  });
  return new Response(reply.body.pipeThrough(count)).arrayBuffer();
};

const fitting = 'page-width';
const largest = 5;

/** Two fingers, the wheel with the control key, a double tap. */
const watchZoom = (pages: Viewer, { TouchManager }: Library['pdfjs'], signal: AbortSignal) => {
  const { container } = pages;
  let fit = pages.currentScale;

  const zoom = (scaleFactor: number, [x, y]: number[]) => {
    const wanted = pages.currentScale * scaleFactor;
    if (wanted <= fit) {
      pages.currentScaleValue = fitting;
    } else if (wanted < fit * largest) {
      const { left, top } = container.getBoundingClientRect();
      pages.updateScale({ scaleFactor, origin: [x - left, y - top], drawingDelay: 300 });
    }
  };

  const onPinching = (origin: number[], before: number, now: number) => zoom(now / before, origin);
  new TouchManager({ container, signal, onPinching } as any);
  container.addEventListener(
    'wheel',
    (event) => {
      if (!event.ctrlKey) return;
      event.preventDefault();
      zoom(Math.exp(-event.deltaY / 200), [event.clientX, event.clientY]);
    },
    { passive: false, signal },
  );
  container.addEventListener(
    'dblclick',
    ({ clientX, clientY }) => zoom(pages.currentScale > fit ? 0 : 2, [clientX, clientY]),
    { signal },
  );

  const resizing = new ResizeObserver(() => {
    // A hidden screen has no width to fit.
    if (!container.clientWidth || pages.currentScaleValue !== fitting) return;
    pages.currentScaleValue = fitting;
    fit = pages.currentScale;
  });
  resizing.observe(container);
  signal.addEventListener('abort', () => resizing.disconnect());
};

/** Shows a document in an element until the signal ends it. Rejects when it can't be read. */
export const openPdf = async (
  container: HTMLDivElement,
  url: string,
  getEvents: () => Omit<PdfViewProps, 'uri' | 'style'>,
  signal: AbortSignal,
): Promise<void> => {
  addSheet();
  // The largest part comes first, and all beside each other.
  const port = new Worker(new URL('pdfjs-dist/build/pdf.worker.min.mjs', import.meta.url));
  signal.addEventListener('abort', () => port.terminate());
  const workerFailure = new Promise<never>((_, reject) => {
    port.addEventListener('error', reject);
  });
  const library = import('./pdfLibrary');
  const bytes = download(url, (part) => getEvents().onProgress?.(part), signal);
  const [{ pdfjs, viewer, DocumentFiles }, data] = await Promise.race([
    Promise.all([library, bytes]),
    workerFailure,
  ]);
  if (signal.aborted) return;

  const worker = new pdfjs.PDFWorker({ port } as object);
  const loading = pdfjs.getDocument({ data, worker, BinaryDataFactory: DocumentFiles });
  signal.addEventListener('abort', () => {
    loading.destroy().catch(() => {});
    worker.destroy();
  });
  const document = await Promise.race([loading.promise, workerFailure]);
  if (signal.aborted) return;

  const eventBus = new viewer.EventBus();
  const linkService = new viewer.PDFLinkService({ eventBus });
  linkService.addLinkAttributes = (link: HTMLAnchorElement, address: string) => {
    link.href = address;
    link.onclick = () => {
      getEvents().onLink?.(address);
      return false;
    };
  };
  const pages = new viewer.PDFViewer({
    container,
    eventBus,
    linkService,
    abortSignal: signal,
    textLayerMode: 0,
    annotationMode: pdfjs.AnnotationMode.ENABLE,
    removePageBorders: true,
  } as ConstructorParameters<typeof viewer.PDFViewer>[0]);
  linkService.setViewer(pages);

  eventBus.on('pagesinit', () => {
    pages.currentScaleValue = fitting;
    watchZoom(pages, pdfjs, signal);
  });
  eventBus.on('pagerendered', () => getEvents().onLoad?.(document.numPages), { once: true });
  eventBus.on('pagechanging', ({ pageNumber }: { pageNumber: number }) =>
    getEvents().onPage?.(pageNumber, document.numPages),
  );
  container.addEventListener('click', () => getEvents().onTap?.(pages.currentPageNumber), {
    signal,
  });
  pages.setDocument(document);
  linkService.setDocument(document);
};
