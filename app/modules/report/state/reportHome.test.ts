import { resetReport } from '@/core/api/personActions';
import { fakeService } from '@/core/requests/fakeService';
import { stateStore } from '@/core/state/store';
import { kit, person } from '@/core/state/testPersons';
import type { Detection } from '@/core/types';
import {
  changeHealthRisksListUpdateState,
  fetchGeneCard,
  fetchHealthRisksList,
  fetchReportHome,
  reloadReportHome,
  updateFirstViewReport,
  updateFirstViewReportUpgrade,
  updateGeneCardReadState,
} from './reportHome';

const { dispatch, getState } = stateStore;
const getReport = () => getState().report;

const product = (more: object) => ({
  ...kit('').product,
  isOnlineProduct: true,
  supportSubmodules: ['standard'],
  ...more,
});
const gene = (barcode: string, more: object = {}, hasReport = true) =>
  kit(barcode, 'GENETIC', { hasReport, product: product(more) });

/** As when the user chooses a person, a barcode or both. */
const choose = (id: string, detections: Detection[], currentBarcode = detections[0].barcode) => {
  dispatch({
    type: 'CHANGE_CURRENT_PERSON',
    currentPersonId: id,
    currentBarcode,
    currentPerson: person(id, detections),
  });
  dispatch(resetReport());
};

const paths = {
  home: '/v3/report/guide/modules/group_by_type',
  items: '/v3/report/items',
  parentRisk: '/v3/report/gadgets/show',
  cards: '/v6/report/bright-cards',
  risks: '/v3/report/disease/overview',
};

let service: ReturnType<typeof fakeService>;
/** The data of a reply by path; nothing is a failure. */
let replies: Record<string, unknown>;
/** Replies that wait for the test, in the order of their requests. */
let held: (() => void)[];
let isHolding: string | undefined;

const asked = () => service.requests.map(({ url }) => url.pathname);
const settle = () => new Promise((resolve) => setTimeout(resolve, 5));
/** Keeps the replies of a path back until `held` lets them go. */
const hold = (path: string) => {
  isHolding = path;
};

beforeEach(() => {
  replies = {
    [paths.home]: { normals: ['module'] },
    [paths.items]: { list: ['item'] },
    [paths.parentRisk]: { showParentRisk: true },
    [paths.cards]: { list: [] },
    [paths.risks]: { list: [{ id: '1' }] },
  };
  held = [];
  isHolding = undefined;
  service = fakeService();
  service.answer = async ({ url }) => {
    const data = replies[url.pathname];
    if (url.pathname === isHolding) await new Promise<void>((resolve) => held.push(resolve));
    return data === undefined ? { status: 400, body: { code: 4000 } } : { body: { code: 0, data } };
  };
  choose('ann', [gene('a1'), gene('a2')]);
});

describe('the home of a gene report', () => {
  it.each([
    [{}, paths.home],
    [{ primerIdentification: 'PCR' }, '/v4/report/modules'],
    [{ isOnlineProduct: false }, '/v4/report/modules'],
    [{ supportSubmodules: ['pregnancy'] }, '/api/report/index'],
    [{ supportSubmodules: ['sport15'], isOnlineProduct: false }, '/api/report/index'],
  ])('of a product %j comes from %s', async (more, path) => {
    replies[path] = { from: path };
    choose('ann', [gene('a1', more)]);
    const outcomes = await dispatch(fetchReportHome());
    expect(outcomes?.[0]).toMatchObject({ code: 0, data: { from: path } });
    expect(getReport().home).toEqual({
      homeData: { from: path, showParentRisk: true },
      allCheckItem: ['item'],
    });
  });

  it('needs only its own request', async () => {
    for (const name of ['items', 'parentRisk', 'cards'] as const) delete replies[paths[name]];
    const outcomes = await dispatch(fetchReportHome('a1'));
    expect(outcomes).toMatchObject([{ code: 0 }, { errorCode: 4000 }, {}, { errorCode: 4000 }]);
    const { home } = getReport();
    expect(home).toEqual({ homeData: { normals: ['module'] }, allCheckItem: [] });

    delete replies[paths.home];
    await expect(dispatch(fetchReportHome('a1'))).rejects.toMatchObject({ errorCode: 4000 });
    replies[paths.home] = { normals: null, tools: [] };
    await dispatch(fetchReportHome('a1'));
    expect(getReport().home).toBe(home);
    // The other barcode really has nothing.
    await dispatch(fetchReportHome('a2'));
    expect(getReport().home.homeData).toEqual({ tools: [] });
  });

  it('stays that of the report tab after a page about another product', async () => {
    choose('ann', [kit('gut', 'HP', { hasReport: true }), gene('a1')], 'gut');
    await dispatch(reloadReportHome());
    const home = service.requests.find(({ url }) => url.pathname === paths.home);
    expect(home?.url.searchParams.get('barcode')).toBe('a1');
  });

  it('asks for nothing where there is no report', async () => {
    choose('ann', [gene('a1', {}, false)]);
    const { home } = getReport();
    await expect(dispatch(fetchReportHome('unknown'))).rejects.toEqual({ errorCode: 2201 });
    expect(getReport().home).toBe(home);
    await expect(dispatch(fetchReportHome())).rejects.toEqual({ errorCode: 2200 });
    expect(getReport().home).toEqual({ errorCode: 2200 });
    expect(asked()).toEqual([]);

    await dispatch(updateFirstViewReport('a1'));
    expect(getReport().home).toEqual({ errorCode: 2200 });
  });

  it('brings the health risks along where the product has them', async () => {
    choose('ann', [gene('a1', { supportSubmodules: ['standard', 'threeHigh'] })]);
    await dispatch(fetchReportHome());
    expect(getReport().healthRisksList).toEqual({ loading: false, data: { list: [{ id: '1' }] } });
  });

  it.each([
    ['another barcode', () => dispatch(fetchReportHome('a2'))],
    ['a barcode without a report', () => dispatch(fetchReportHome('unknown'))],
    ['another person', () => choose('bob', [kit('b1', 'Y')])],
  ])('is dropped when it comes after %s was asked for', async (_, ask) => {
    hold(paths.home);
    const late = dispatch(fetchReportHome('a1'));
    await settle();
    isHolding = undefined;
    replies[paths.home] = { normals: ['newer'] };
    await Promise.resolve(ask()).catch(() => {});
    const { home } = getReport();
    held[0]();
    await expect(late).resolves.toBeUndefined();
    expect(getReport().home).toBe(home);
  });

  it('may be that of another barcode than the current one', async () => {
    await dispatch(fetchReportHome('a2'));
    expect(getReport().home.homeData).toMatchObject({ normals: ['module'] });
  });

  it('drops a welcome page only when the service has noted that it was seen', async () => {
    replies[paths.home] = { firstViewReport: true, upgradeFirstGuideImg: 'guide' };
    await dispatch(fetchReportHome('a1'));
    const upgradeRead = '/v4/report/update-items/read/upgrade_first_guide/a1';
    await dispatch(updateFirstViewReport('a1'));
    await dispatch(updateFirstViewReportUpgrade('a1'));
    expect(getReport().home.homeData).toMatchObject({
      firstViewReport: true,
      upgradeFirstGuideImg: 'guide',
    });

    replies['/api/sct/detection_persons/first_view_date'] = null;
    replies[upgradeRead] = null;
    await dispatch(updateFirstViewReport('a1'));
    await dispatch(updateFirstViewReportUpgrade('a1'));
    expect(getReport().home.homeData).toMatchObject({
      firstViewReport: false,
      upgradeFirstGuideImg: null,
    });
  });
});

describe('the list of health risks', () => {
  const load = (force?: boolean) => dispatch(fetchHealthRisksList(force));

  it('is asked for again after a failure, or when forced, which takes nothing away', async () => {
    delete replies[paths.risks];
    await load();
    expect(getReport().healthRisksList).toEqual({ loading: false, data: 4000 });
    replies[paths.risks] = { list: [{ id: '1' }] };
    await load();
    expect(load()).toBeUndefined();
    delete replies[paths.risks];
    await load(true);
    expect(asked()).toHaveLength(3);
    expect(getReport().healthRisksList.data).toEqual({ list: [{ id: '1' }] });
  });

  it('keeps the newest of two replies for a barcode, and none of another barcode', async () => {
    hold(paths.risks);
    load(true);
    await settle();
    replies[paths.risks] = { list: ['newer'] };
    load(true);
    await settle();
    held[0]();
    await settle();
    held[1]();
    await settle();
    expect(getReport().healthRisksList.data).toEqual({ list: ['newer'] });

    load(true);
    await settle();
    choose('ann', [gene('a1'), gene('a2')], 'a2');
    held[2]();
    await settle();
    expect(getReport().healthRisksList.data).toEqual({});
  });

  it('loses one mark of an item at a time', async () => {
    const other = { id: '2', hasNewUpdate: true };
    replies[paths.risks] = { list: [{ id: '1', hasNewUpdate: true, undetected: -1 }, other] };
    await load();
    const open = () => {
      dispatch(changeHealthRisksListUpdateState('1'));
      return getReport().healthRisksList.data.list;
    };
    expect(open()).toEqual([{ id: '1', hasNewUpdate: false, undetected: -1 }, other]);
    expect(open()).toEqual([{ id: '1', hasNewUpdate: false, undetected: 0 }, other]);
  });
});

describe('gene cards', () => {
  const card = (id: string, more: object = {}) => ({
    id,
    itemId: id,
    displayType: 'report',
    ...more,
  });

  it('leave out what cannot be drawn', async () => {
    const good = [
      card('plain'),
      card('full', { hasResultData: true, result: { a: 1 }, displayType: 'nation' }),
      card('pending', { hasResultData: false }),
    ];
    const bad = [
      card('later', { displayType: 'hologram' }),
      card('constructor', { displayType: 'constructor' }),
      ...[undefined, null, '', {}, []].map((result, index) =>
        card(`empty ${index}`, { hasResultData: true, result }),
      ),
    ];
    replies[paths.cards] = { list: [...bad, ...good], more: true };
    expect((await dispatch(fetchGeneCard()))?.list).toHaveLength(good.length + bad.length);
    expect(getReport().geneCard).toEqual({ list: good, more: true });

    await expect(dispatch(fetchGeneCard())).resolves.toBe(getReport().geneCard);
    expect(asked()).toHaveLength(1);
  });

  it('of another barcode never show', async () => {
    replies[paths.cards] = { list: [card('1')] };
    hold(paths.cards);
    const late = dispatch(fetchGeneCard(true));
    await settle();
    choose('ann', [gene('a1'), gene('a2')], 'a2');
    held[0]();
    await expect(late).resolves.toBeUndefined();
    expect(getReport().geneCard).toEqual({});
  });

  it('are read at once, whatever the service says', async () => {
    dispatch(updateGeneCardReadState('1'));
    await settle();
    expect(service.last.url.search).toContain('barcode=a1&item_id=1');
    expect(service.last.body).toBeUndefined();

    replies[paths.cards] = { list: [card('1', { unread: true }), card('2', { unread: true })] };
    await dispatch(fetchGeneCard());
    dispatch(updateGeneCardReadState('1'));
    const { list } = getReport().geneCard;
    expect(list.map(({ unread }: { unread: boolean }) => unread)).toEqual([false, true]);
  });
});
