import type { GlyphName } from '@/components/IconFont';

interface FeelIcon {
  defaultName: GlyphName;
  selectName: GlyphName;
}

/** How a module words and draws what its readers can say. */
export interface FeelPresets {
  feelType: { like: string; likeText: string; sick: string; sickText: string };
  likeIcon: FeelIcon;
  dislikeIcon: FeelIcon;
}

export const fitnessFeelPresets: FeelPresets = {
  feelType: { like: 'help', likeText: '有帮助', sick: 'noHelp', sickText: '没帮助' },
  likeIcon: { defaultName: 'ic_24_thumb_up_line', selectName: 'ic_24_thumb_up_solid' },
  dislikeIcon: { defaultName: 'ic_24_thumb_down_line', selectName: 'ic_24_thumb_down_solid' },
};
