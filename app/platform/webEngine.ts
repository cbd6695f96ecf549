import { nativeModule } from './nativeModule';

/** The engine for web pages that some Android builds bring along. */
export const startWebEngine = () => nativeModule<{ initSdk?(): void }>('TBSx5WebView')?.initSdk?.();
