import exampleSettings from '../../docs/settings.example.json';

function startBuild(env: string, settings?: object | string) {
  jest.resetModules();
  process.env.EXPO_PUBLIC_ENV = env;
  process.env.EXPO_PUBLIC_SETTINGS =
    typeof settings === 'object' ? JSON.stringify(settings) : (settings ?? '');
  return require('./environment') as typeof import('./environment');
}

afterEach(() => {
  delete process.env.EXPO_PUBLIC_ENV;
  delete process.env.EXPO_PUBLIC_SETTINGS;
});

test('without environment variables, a build uses the development environment and the sample back end', () => {
  const { currentEnv, currentEnvConfig } = startBuild('');
  expect(currentEnv).toBe('development');
  expect(currentEnvConfig.GRAPHQL_URL).toBe('http://localhost:8082/marketplace/api/v1/graphql');
});

test('preProduction uses the production settings, except for those that it overrides', () => {
  const { configs } = startBuild('preProduction', exampleSettings);
  expect(configs.preProduction).toEqual({
    ...configs.production,
    GRAPHQL_URL: 'https://api.pre.example.com/marketplace/api/v1/graphql',
    BASKET_SERVICE_GRAPHQL_URL: 'https://api.pre.example.com/basket/api/v1/graphql',
    BASKET_URL: 'https://basket.pre.example.com',
    DEBUG_MENU_ENABLED: 'true',
  });
  expect(configs.production.DEBUG_MENU_ENABLED).toBe('false');
  expect(JSON.stringify(configs)).not.toMatch(/localhost|sample/);
});

test.each([
  ['production', undefined, /needs EXPO_PUBLIC_SETTINGS/],
  ['preProduction', undefined, /needs EXPO_PUBLIC_SETTINGS/],
  ['production', '{"build": secret', /is not JSON$/],
  ['production', { ...exampleSettings, build: {} }, /build.API_AUTH_HEADER/],
  ['qa', exampleSettings, /lacks for qa: .*GRAPHQL_URL/],
  ['prod', exampleSettings, /must be one of/],
])('an incomplete %s build does not start (%#)', (env, settings, message) => {
  expect(() => startBuild(env, settings)).toThrow(message);
});

test('a qa build can switch to production and back, and still reports that it was built for qa', () => {
  const environment = startBuild('qa');
  environment.updateEnvironment('production');
  expect(environment.currentEnvConfig).toBe(environment.configs.production);
  expect(environment.getCurrentEnvConfig()).toBe(environment.configs.qa);
  environment.updateEnvironment('qa');
  expect(environment.currentEnv).toBe('qa');
});

test('a production build cannot be switched', () => {
  const environment = startBuild('production', exampleSettings);
  environment.updateEnvironment('qa');
  expect(environment.currentEnv).toBe('production');
});

test.each([
  ['https://checkout.example.com/pay?checkoutId=1', true],
  ['https://SHOP.example.com:443/', true],
  ['http://shop.example.com/', false],
  ['https://shop.example.com.evil.test/', false],
  ['https://shop.example.com@evil.test/', false],
  ['https://evil.test/?https://shop.example.com', false],
  ['https://academy.example.com/', false],
  ['blob:https://shop.example.com/1', false],
  ['/account', false],
])('%s belongs to the retailer: %s', (url, expected) => {
  expect(startBuild('production', exampleSettings).isRetailerOrigin(url)).toBe(expected);
});
