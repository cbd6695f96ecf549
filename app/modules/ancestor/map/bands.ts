import { convertToOfficialName } from './officialNames';

/** One colour of the map and the numbers that it stands for. */
export interface ColorGradation {
  gradation: number;
  color: string;
  min: number;
  max: number;
}

export interface ProvinceDistribution {
  name: string;
  /** -1 and -2 stand for relatives without a province. */
  code?: number | string;
  provinceResult?: string;
  /** The `gradation` that colours the province; any other value leaves it plain. */
  provinceGradation: number;
  cityResult?: Record<string, number | string>;
  cityCodeResult?: Record<string, number | string>;
}

export const sortBands = (bands: readonly ColorGradation[]) =>
  [...bands].sort((a, b) => a.gradation - b.gradation);

/** Region name → colour. */
export const colorRegions = (
  rows: readonly Pick<ProvinceDistribution, 'name' | 'provinceGradation'>[],
  bands: readonly ColorGradation[],
  compatibleMode: boolean,
) => {
  const colors = new Map(bands.map(({ gradation, color }) => [gradation, color]));
  return new Map(
    rows.map(({ name, provinceGradation }) => [
      compatibleMode ? convertToOfficialName(name) : name,
      colors.get(provinceGradation),
    ]),
  );
};

/** Whether white reads better on it: in the usual ramp, on its two darkest blues. */
export const isDark = (color = '#ffffff') => {
  const [red, green, blue] = [1, 3, 5].map((at) => Number.parseInt(color.slice(at, at + 2), 16));
  return 0.3 * red + 0.59 * green + 0.11 * blue < 150;
};
