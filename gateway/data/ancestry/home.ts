import type { World } from '../../world';
import type { Account } from '../accounts';
import { picture } from '../pictures';

interface Entry {
  id: string;
  name: string;
  color: string;
  uri: string;
  updateCount?: number;
  isLocked?: boolean;
}

/** A page of the ancestry report; the app writes the person's name above it. */
const page = (name: string) => `kl://dl/report/detail/webview?webUri=/report/ancestry/${name}`;

const results: Entry[] = [
  { id: 'composition', name: '祖源成分', color: '#2b7fd9', uri: page('composition') },
  { id: 'maternal', name: '母系祖源', color: '#d6558f', uri: page('maternal') },
  { id: 'relatives', name: '基因寻亲', color: '#d9861a', uri: 'kl://dl/generelation/list' },
];
const ofPaternalTests: Entry[] = [
  { id: 'clan', name: '基因寻宗', color: '#179b93', uri: 'kl://dl/ancestor/gene-origin/list' },
];
const tools: Entry[] = [
  {
    id: 'relatives-map',
    name: '籍贯地分布',
    color: '#5a64b8',
    uri: 'kl://dl/generelation/distribution',
  },
  { id: 'family', name: '遗传对比', color: '#d9861a', uri: 'kl://dl/family-tree/home' },
];

const describeFor =
  (barcode: string) =>
  ({ id, name, color, uri, updateCount, isLocked }: Entry) => ({
    id,
    name,
    icon: picture(`category/${id}`),
    background: { startColor: `${color}12`, endColor: `${color}24` },
    tags: isLocked ? ['LOCK_ICON'] : [],
    itemStatus: isLocked ? 1 : 0,
    categoryType: 'DEEP_LINK',
    deepLink: { uri: uri.includes('?') ? uri : `${uri}?barcode=${barcode}` },
    extras: { updateCount },
  });

/** The home of the ancestry report. Only men have the paternal line tested. */
export const describeAncestry = (world: World, account: Account, barcode: string) => {
  const { personId } = world.kitFor(account, barcode);
  const person = world.persons.find(({ id }) => id === personId)!;
  const tests = world.kitsOf(account, person).filter(({ stage }) => stage === 'reported');
  const hasPaternalTest = tests.some(({ product }) => product.startsWith('paternal'));
  const isMan = person.basic.sex === 1;
  const describe = describeFor(barcode);
  const lockedClan = { ...ofPaternalTests[0], isLocked: true };
  return {
    navigationList: isMan
      ? [
          {
            id: 'lines',
            name: '父系',
            order: 0,
            moduleType: 'NAVIGATION',
            categories: [
              {
                ...describe({
                  id: 'paternal',
                  name: '父系祖源',
                  color: '',
                  uri: page('origin-trace'),
                }),
                icon: undefined,
                background: { startColor: '#c47a2c', endColor: '#e2a95a' },
              },
            ],
          },
        ]
      : [],
    normals: [
      {
        id: 'results',
        name: '祖源报告',
        order: 1,
        moduleType: 'NORMAL',
        categories: [
          ...results,
          ...(isMan ? (hasPaternalTest ? ofPaternalTests : [lockedClan]) : []),
        ].map(describe),
      },
    ],
    tools: [
      { id: 'tools', name: '工具', order: 2, moduleType: 'TOOL', categories: tools.map(describe) },
    ],
  };
};
