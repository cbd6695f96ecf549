import { nativeModule } from './nativeModule';

interface LogModule {
  initProducer(): void;
  addLog(topic: string, record: object): void;
}

const logModule = nativeModule<LogModule>('AliyunSLSModule');

export const startLogService = () => logModule?.initProducer();

/** Records are dropped in a build without the log service: nothing waits for them. */
export const addLog = (topic: string, record: object) => logModule?.addLog(topic, record);
