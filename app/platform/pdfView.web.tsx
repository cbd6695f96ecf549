import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { openPdf } from './openPdf';
import type { PdfViewProps } from './pdfView';

export type { PdfViewProps };

/** Pages come from a worker thread and are drawn when they are near. */
export const PdfView = ({ uri, style, ...events }: PdfViewProps) => {
  const place = useRef<HTMLDivElement>(null);
  const latestEvents = useRef(events);
  useEffect(() => {
    latestEvents.current = events;
  });
  useEffect(() => {
    const closing = new AbortController();
    const { signal } = closing;
    if (place.current) {
      openPdf(place.current, uri, () => latestEvents.current, signal).catch((error) => {
        if (!signal.aborted) latestEvents.current.onError?.(error);
      });
    }
    return () => closing.abort();
  }, [uri]);

  return (
    <View style={style}>
      <div key={uri} ref={place} className="pdf-place" />
    </View>
  );
};
