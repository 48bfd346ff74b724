import { withoutPrivateText } from './withoutPrivateText';

test.each([
  [
    { data: { url: 'https://maps.example/geocode?address=7+Market+Lane', 'http.query': '?address=7' } },
    { data: { url: 'https://maps.example/geocode' } },
  ],
  [
    [{ value: 'No reply from "https://files.example/tax.pdf?signature=s#p1" in time' }],
    [{ value: 'No reply from "https://files.example/tax.pdf" in time' }],
  ],
  ['Variable "$id" got invalid value "1234567890123"', 'Variable "$id" got invalid value [omitted]'],
  ['Is https://shop.example/ up?', 'Is https://shop.example/ up?'],
])('%j is reported as %j', (text, reported) => expect(withoutPrivateText<unknown>(text)).toEqual(reported));
