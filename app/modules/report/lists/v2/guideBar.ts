import type { KLNavigationBarProps } from '@/components/navigationBar/KLNavigationBar';
import { FONT_GRAY } from '@/components/tokens';
import { navigator } from '@/navigation/navigator';

interface Guide {
  title: string;
  module: string;
  entryText: string;
}

/** The bar over a list, with the way to the module's reading guide. */
export const guideBar = (
  { title, module, entryText }: Guide,
  isScrolled = false,
): KLNavigationBarProps => ({
  left: 'back',
  middle: title,
  right: {
    type: 'iconBtn',
    params: {
      icon: 'ic_26_question_circle',
      color: FONT_GRAY,
      label: '阅读指南',
      handlePress: () => navigator.push('report/reading-guide', { module, entryText }),
    },
  },
  hasBottomBorder: isScrolled,
});
