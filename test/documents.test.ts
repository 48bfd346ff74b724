import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { type DocumentNode, Kind, parse, validate } from 'graphql';
import { PII_QUERY } from '@/features/account/partner/requests';
import { backend } from './backend';

const sources = readdirSync('src', { recursive: true, encoding: 'utf8' })
  .filter((file) => /\.tsx?$/.test(file) && !file.includes('.test.'))
  .map((file) => path.join('src', file));

// Leaves out `membership/documents`, which is about papers that customers upload, not about GraphQL documents.
const holdsDocuments = (file: string) => /[\\/]documents\.ts$|(?<!membership)[\\/]documents[\\/]/.test(file);

/** Returns an object in which every feature switch has this value, whatever the name of the switch is. */
const switches = (value: boolean) => new Proxy({}, { get: () => value, has: () => true });

const isOperation = (value: unknown): value is DocumentNode =>
  Object(value).kind === Kind.DOCUMENT &&
  (value as DocumentNode).definitions.some(({ kind }) => kind === Kind.OPERATION_DEFINITION);

/** Arguments for the functions that build a query from something other than feature switches. */
const samples: Record<string, unknown[]> = {
  PRODUCTS_BY_IDS_QUERY: [new Map([['first', '1']])],
};

function operationsIn(name: string, exported: unknown) {
  const isBuilder = typeof exported === 'function' && name === name.toUpperCase();
  if (!isBuilder) return [exported].filter(isOperation);
  return (samples[name] ?? [switches(true), switches(false)])
    .map((given) => exported(given))
    .filter(isOperation);
}

const operations = sources
  .filter(holdsDocuments)
  .flatMap((file) =>
    Object.entries(require(path.resolve(file))).flatMap(([name, exported]) =>
      operationsIn(name, exported).map((document) => ({ name: `${name} of ${file}`, document })),
    ),
  );

// This operation is sent as plain text, without a GraphQL client.
operations.push({ name: 'PII_QUERY', document: parse(PII_QUERY) });

test.each(operations)('$name is valid for one of the services', ({ document }) => {
  const [closest] = backend.endpoints
    .map((endpoint) =>
      validate(backend.schemaOf(endpoint), document).map(({ message }) => `${endpoint}: ${message}`),
    )
    .sort((one, other) => one.length - other.length);
  expect(closest).toEqual([]);
});

test('all GraphQL documents are in files that this test checks', () => {
  const strays = sources.filter(
    (file) => !holdsDocuments(file) && /\bgql[`(]/.test(readFileSync(file, 'utf8')),
  );
  expect(strays).toEqual([]);
});
