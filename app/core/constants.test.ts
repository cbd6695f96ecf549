const load = (
  device: { statusBarHeight: number; hasNotch: boolean; bottomBarHeight?: number },
  width = 375,
) => {
  let constants!: typeof import('./constants').appConstants;
  jest.isolateModules(() => {
    jest.doMock('@/platform/device', () => ({
      device: { os: 'android', bottomBarHeight: 0, ...device },
    }));
    jest.doMock('./screenMetrics', () => ({ screenMetrics: { window: { width, height: 800 } } }));
    constants = require('./constants').appConstants;
  });
  return constants;
};

test('the layout follows the notch and the width of the screen', () => {
  expect(load({ statusBarHeight: 40, hasNotch: true })).toMatchObject({
    secondaryHeaderHeight: 84,
    tabBarHeight: 83,
    touchBarHeight: 34,
    hasHelpHeight: 78,
    extraHeight: 0,
  });
  expect(load({ statusBarHeight: 24, hasNotch: false })).toMatchObject({
    secondaryHeaderHeight: 68,
    tabBarHeight: 49,
    touchBarHeight: 0,
    hasHelpHeight: 44,
    extraHeight: 18,
  });
  // Android's three keys.
  expect(load({ statusBarHeight: 24, hasNotch: false, bottomBarHeight: 48 })).toMatchObject({
    tabBarHeight: 97,
    touchBarHeight: 48,
    hasHelpHeight: 92,
  });
  const isSmall = (width: number) =>
    load({ statusBarHeight: 24, hasNotch: false }, width).isSmallScreen;
  expect([320, 321].map(isSmall)).toEqual([true, false]);
});

test('product types come by name, a new record each time', () => {
  const constants = load({ statusBarHeight: 24, hasNotch: false });
  const first = constants.productType;
  expect(first.health_ancestry_v3).toBe('HEALTH_ANCESTRY_V3');
  expect(constants.productType).toEqual(first);
  expect(constants.productType).not.toBe(first);
});
