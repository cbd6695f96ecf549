/** Stands for the gateway's own address, which a reply gets only when it leaves. */
export const gatewayAddress = '{gateway}';

export const picture = (name: string) => `${gatewayAddress}/pictures/${name}.svg`;
