import { splitPackSize } from './packSize';

test.each([
  ['Mok Instant Coffee 200 g', ['Mok Instant Coffee', '200 g']],
  ['Mok 3-in-1 Coffee 17 g x 60', ['Mok 3-in-1 Coffee', '17 g x 60']],
  ['กาแฟสำเร็จรูป 1.5 กก.', ['กาแฟสำเร็จรูป', '1.5 กก.']],
  ['Soda 325ml x 24 cans', ['Soda', '325ml x 24 cans']],
  ['Formula 1', ['Formula 1']],
  ['1 kg', ['1 kg']],
])('the name and pack size of "%s" are separated', (title, parts) =>
  expect(splitPackSize(title)).toEqual(parts),
);
