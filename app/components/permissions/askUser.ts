import { alertService } from '@/core/overlays/alertService';

/**
 * `dismissed`: the user has read what it is for, and the system was not asked. `left`: the user was led
 * out of the app or told the way, and nobody knows what came of it.
 */
export type PermissionOutcome = 'granted' | 'refused' | 'dismissed' | 'left';

/** Whether the user goes on. An alert shown after the answer stays open. */
export const askUser = (title: string, message: string, confirm: string) =>
  new Promise<boolean>((resolve) => {
    alertService.alert(title, message, [
      { text: '取消', onPress: () => resolve(false) },
      { text: confirm, onPress: () => resolve(true) },
    ]);
  });

/** Callers of the public requests learn neither success nor failure then, and stay where they are. */
export const noAnswer = () => new Promise<never>(() => {});
