import { describeFailure } from './describeFailure';

const circular: Record<string, unknown> = { id: 1 };
circular.self = circular;
const httpError = Object.assign(new Error('Refused'), {
  code: 'ERR_BAD_REQUEST',
  config: { data: 'secret' },
});
const unreadable = {
  get field() {
    throw new Error('no');
  },
};

test.each([
  ['a text', 'oops', '"oops"'],
  ['undefined', undefined, 'undefined'],
  ['an error', httpError, '{"name":"Error","message":"Refused","code":"ERR_BAD_REQUEST"}'],
  [
    'a refused request without the input that the service quotes',
    new Error('Variable "$input" got invalid value { documentNumber: "1234567890123" }; Expected a text.'),
    '{"name":"Error","message":"Variable \\"$input\\" got invalid value [omitted]"}',
  ],
  ['a cycle', circular, '{"id":1,"self":"[omitted]"}'],
  ['a getter that throws', unreadable, '"[unreadable]"'],
  [
    'an object with its credentials blanked at any depth',
    { list: [{ Authorization: 'Bearer a', idToken: 'b', 'set-cookie': ['c'], password: 'd', status: 401 }] },
    '{"list":[{"Authorization":"","idToken":"","set-cookie":"","password":"","status":401}]}',
  ],
])('describes %s', (_, failure, text) => expect(describeFailure(failure)).toBe(text));
