import { type ComponentType, useEffect, useState } from 'react';
import { PageLoading } from './errors/PageLoading';

/**
 * A page whose code is loaded when it is first drawn. React's own `lazy` keeps its fallback up for
 * at least 300 ms, on phones too, and never tries a load again that has failed.
 */
export const lazyComponent = <Name extends string, Props extends object>(
  load: () => Promise<{ [name in Name]: ComponentType<Props> }>,
  name: Name,
): ComponentType<Props> => {
  let loaded: ComponentType<Props> | undefined;

  // biome-ignore lint/correctness/noComponentHookFactories: made once for a page, when the app loads.
  return function LazyComponent(props: Props) {
    const [{ Page, error }, setResult] = useState<{ Page?: typeof loaded; error?: unknown }>({
      Page: loaded,
    });

    useEffect(() => {
      if (loaded) return;
      load().then(
        (module) => {
          loaded = module[name];
          setResult({ Page: loaded });
        },
        (reason) => setResult({ error: reason }),
      );
    }, []);

    if (error) throw error;
    return Page ? <Page {...props} /> : <PageLoading />;
  };
};
