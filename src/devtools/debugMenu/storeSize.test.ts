import { analyzeJsonSize } from './storeSize';

test('the report sorts the slices by size and lists members before the object that contains them', () => {
  const data = {
    none: null,
    small: 'x'.repeat(512),
    big: { thai: 'ก'.repeat(512), list: [1, 'y'.repeat(1022)] },
  };

  expect(analyzeJsonSize(data, 2).split('\n')).toEqual([
    'Total JSON size: 3.05 KB',
    '',
    'Top-Level Property sizes (sorted by size):',
    'big: 2.50 KB',
    'small: 0.50 KB',
    'none: 0.00 KB',
    '',
    'Detailed breakdown:',
    'small: 0.50 KB',
    '  big.thai: 1.50 KB',
    '    big.list[0]: 0.00 KB',
    '    big.list[1]: 1.00 KB',
    '  big.list: 1.00 KB',
    'big: 2.50 KB',
    '',
  ]);
});

test.each([
  [1, 2, '8.00 KB'],
  [true, 2, '4.00 KB'],
  ['xy', 2, '2.00 KB'],
  [1, 1, '1.00 KB'],
  ['xy', 1, '4.00 KB'],
  [undefined, 1, '0.00 KB'],
])('a list of 1024 times %p with the depth limit %i has the size %s', (value, limit, size) => {
  expect(analyzeJsonSize({ list: Array(1024).fill(value) }, limit)).toContain(`\nlist: ${size}\n`);
});
