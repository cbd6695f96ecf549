import type { ComponentProps } from 'react';
import { WebPage } from '@/modules/webview/WebPage';

/** Consents to be read. They record no choice yet: whoever asks for one adds the buttons. */
const document = (title: string, path: string) => (props: ComponentProps<typeof WebPage>) => (
  <WebPage {...props} title={title} webUri={`${path}?hideBtn=true`} hasPaddingBottom />
);

export const Authorize = document('样本管理授权书', '/protocol/saliva');
export const OnlineSearchAuthorize = document('研究知情同意书', '/protocol/online-search');
