import { appEvents, eventType } from '@/core/appEvents';

/**
 * Base of the observable stores. It runs `reset` before the subclass's own fields are initialised:
 * a store only declares its fields (`declare`) and gives them their values in `reset`.
 */
export abstract class BaseStore {
  constructor() {
    if (typeof this.reset !== 'function') {
      throw new Error('子类必须有reset方法，方便重置数据(比如退出的时候)');
    }
    this.reset();
    appEvents.on(eventType.CLEAR_STORE, () => this.reset());
  }

  abstract reset(): void;
}

export function assertList(value: unknown, name: string): asserts value is unknown[] {
  if (!Array.isArray(value)) throw new Error(`${name}必须是数组`);
}
