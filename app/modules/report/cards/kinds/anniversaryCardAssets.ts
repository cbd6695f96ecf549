import { staticOSSUrl } from '@/core/environment';

const at = (file: string) => `${staticOSSUrl}/activity/anniversary/10th_card/${file}`;

const tier = (name: string, film: string, share: number) => ({
  head: at(`BgTop_${name}.png`),
  bottom: at(`BgBot_${name}.png`),
  film: at(`Card-${film}.mp4`),
  poster: at(`Card-${film}-Poster.jpg`),
  /** How many in a hundred holders of a card have this one. */
  share,
});

/** The service itself spells the first one so. */
export const anniversaryCardAssets = {
  sliver: tier('Silver', 'Sliver', 5.7),
  golden: tier('Gold', 'Gold', 18.6),
  colorful: tier('Chrom', 'Chrom', 15.7),
};

export const signature = at('sign.png');
export const stamp = at('stamp.png');
