import { Platform } from 'react-native';
import { KLNavigationBar } from '@/components/navigationBar/KLNavigationBar';

/** The bar over a form: the way back and nothing else. */
export const BackBar = () => <KLNavigationBar left="back" isBlur={false} hasBottomBorder={false} />;

/** For screens that a phone leaves by its own back key or gesture: a browser has neither. */
export const BrowserBackBar = () => (Platform.OS === 'web' ? <BackBar /> : null);
