import { KLNavigationBar } from '@/components/navigationBar/KLNavigationBar';

/** The bar over a form: the way back and nothing else. */
export const BackBar = () => <KLNavigationBar left="back" isBlur={false} hasBottomBorder={false} />;
