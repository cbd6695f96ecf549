import type { Account } from '../data/accounts';
import { ABROAD, hiddenRelativesOf, isFrom, matchesOf } from '../data/ancestry/relatives';
import type { Family } from '../family';
import { fields } from '../reply';

interface Place {
  name: string;
  /** From the province down. */
  code: string;
  count: number;
}

const colors = ['#e5f1ff', '#b8d8ff', '#80bbff', '#3d97ff', '#0064d6'];

/** Five bands of whole numbers, the strongest place in the last. */
const bandsUpTo = (most: number) =>
  colors.map((color, index) => ({
    gradation: index + 1,
    color,
    min: Math.ceil((Math.max(most, 5) * index) / 5),
    max: Math.ceil((Math.max(most, 5) * (index + 1)) / 5),
  }));

/** Where the gene relatives of a person come from, from the country down to its districts. */
const relativePlaces: Family = ({ get, post, world }) => {
  const birthplacesOf = (account: Account, personId: string) => {
    const person = world.personFor(account, personId);
    if (!person.basic.openGeneRelationship) return { shown: [], hidden: [] };
    return {
      shown: matchesOf(person, world.persons, () => '').map(({ stranger }) => stranger),
      hidden: hiddenRelativesOf(person),
    };
  };

  /** Counts by province (0), city (1) or district (2) within a place; most first. */
  const count = (account: Account, personId: string, level: number, within = '') => {
    const { shown, hidden } = birthplacesOf(account, personId);
    const places = new Map<string, Place>();
    for (const { birthplace, birthplaceCode } of [...shown, ...hidden]) {
      if (!isFrom(birthplaceCode, within)) continue;
      const codes = birthplaceCode.split(' ');
      const code = codes.slice(0, level + 1).join(' ');
      const place = places.get(codes[level] ? code : `${within} rest`) ?? {
        name: codes[level] ? birthplace.split(' ')[level] : '',
        code,
        count: 0,
      };
      place.count += 1;
      places.set(codes[level] ? code : `${within} rest`, place);
    }
    // Whoever tells no more stands last.
    return [...places.values()].sort(
      (one, other) => Number(!one.name) - Number(!other.name) || other.count - one.count,
    );
  };

  get(
    '/v3/ancestry_report_ds/barcode_relations/province_distributions/_filter_by_person_id',
    ({ account, query }) => {
      const { person_id } = fields(query, { person_id: 'string' });
      const provinces = count(account, person_id, 0);
      const bands = bandsUpTo(
        Math.max(0, ...provinces.filter(({ name }) => name).map((place) => place.count)),
      );
      return {
        colorGradationList: bands,
        provinceDistributionList: provinces.map((place) => {
          const cities = place.name ? count(account, person_id, 1, place.code) : [];
          const nameOf = ({ name }: Place) => name || '未填写';
          return {
            name: nameOf(place),
            code: place.name ? (place.code === ABROAD ? -2 : place.code) : -1,
            provinceResult: String(place.count),
            provinceGradation: bands.find(({ max }) => place.count <= max)?.gradation ?? 5,
            cityResult: Object.fromEntries(cities.map((city) => [nameOf(city), city.count])),
            cityCodeResult: Object.fromEntries(cities.map((city) => [nameOf(city), city.code])),
          };
        }),
      };
    },
  );

  get(
    '/v3/ancestry_report_ds/barcode_relations/district_distributions/_filter_by_person_city',
    ({ account, query }) => {
      const { person_id, city_code } = fields(query, { person_id: 'string', city_code: 'string' });
      return {
        list: count(account, person_id, 2, city_code).map((place) => ({
          districtName: place.name || '未精确到区/县',
          districtCount: place.count,
          addressCode: place.code,
        })),
      };
    },
  );

  post('/v1/ancestry_report_ds/barcode_relations/_filter_count_by_barcode', ({ account, body }) => {
    const { personId, placeCodes, geneDistributeType } = fields(body, {
      barcode: 'string',
      personId: 'string',
      placeCodes: 'list?',
      geneDistributeType: 'number?',
    });
    const { hidden } = birthplacesOf(account, personId);
    return {
      disableCount: hidden.filter(({ birthplaceCode }) =>
        isFrom(birthplaceCode, placeCodes?.[0] ?? '', geneDistributeType),
      ).length,
    };
  });
};

export default relativePlaces;
