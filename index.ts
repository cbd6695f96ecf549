import { whenScriptIsRead } from '@/platform/whenScriptIsRead';

whenScriptIsRead(() => require('@/start'));
