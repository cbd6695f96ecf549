import { nativeModule, unavailable } from './nativeModule';

interface AlipayModule {
  pay(order: string, showsLoading: boolean): Promise<string>;
}

/** The second payment service. Its answer is a text of segments like `resultStatus={9000}`. */
export const alipay: AlipayModule = {
  pay: async (order, showsLoading) => {
    const module = nativeModule<AlipayModule>('Alipay');
    if (!module) throw unavailable('The second payment service');
    return module.pay(order, showsLoading);
  },
};
