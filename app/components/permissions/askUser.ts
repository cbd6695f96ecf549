import { alertService } from '@/core/overlays/alertService';

/** Whether the user goes on. An alert shown after the answer stays open. */
export const askUser = (title: string, message: string, confirm: string) =>
  new Promise<boolean>((resolve) => {
    alertService.alert(title, message, [
      { text: '取消', onPress: () => resolve(false) },
      { text: confirm, onPress: () => resolve(true) },
    ]);
  });

/** For a request that leads out of the app: its caller learns neither success nor failure. */
export const noAnswer = () => new Promise<never>(() => {});
