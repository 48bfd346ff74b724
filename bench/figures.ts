type Goal = { text: string; holds(app: number, floor: number): boolean };
type Row = { name: string; unit: string; goal: Goal; app: number[]; floor: number[] };

export const ratioOfAtMost = (limit: number): Goal => ({
  text: `at most ${limit}×`,
  holds: (app, floor) => app / floor <= limit,
});
export const atLeast = (limit: number): Goal => ({
  text: `at least ${limit} %`,
  holds: (app) => app >= limit,
});
export const none: Goal = { text: 'none', holds: (app) => app === 0 };
export const atMostMs = (limit: number): Goal => ({
  text: `at most ${limit} ms`,
  holds: (app) => app <= limit,
});

const rows = new Map<string, Row>();

/** Adds one round's measurement to a row of the table. */
export function note(name: string, unit: string, goal: Goal, app: number, floor?: number) {
  const row = rows.get(name) ?? { name, unit, goal, app: [], floor: [] };
  rows.set(name, row);
  row.app.push(app);
  if (floor !== undefined) row.floor.push(floor);
}

const median = (values: number[]) => values.toSorted((a, b) => a - b)[values.length >> 1] ?? Number.NaN;

function cellsOf({ name, unit, goal, ...times }: Row) {
  const [app, floor] = [median(times.app), median(times.floor)];
  const amount = (value: number) => `${value.toFixed(unit === 'ms' ? 0 : 1)} ${unit}`;
  const against = Number.isNaN(floor) ? ['', ''] : [amount(floor), `${(app / floor).toFixed(2)}×`];
  return [name, amount(app), ...against, goal.text, goal.holds(app, floor) ? 'met' : 'MISSED'];
}

export function printTable() {
  const lines = [['', 'app', 'floor', 'ratio', 'goal', ''], ...[...rows.values()].map(cellsOf)];
  const widthOf = (column: number) => Math.max(...lines.map((cells) => cells[column]?.length ?? 0));
  const pad = (cell: string, column: number) =>
    column >= 1 && column <= 3 ? cell.padStart(widthOf(column)) : cell.padEnd(widthOf(column));
  for (const cells of lines) console.log(cells.map(pad).join('  ').trimEnd());
}
