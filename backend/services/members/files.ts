import { json, jsonBody, Refusal } from '../../core/replies';
import type { Reply, Request, Service } from '../../core/types';
import { customerOfToken } from '../auth';
import { addPaper, DOCUMENT_TYPES, papersOf, removePapers } from './papers';

const BASE = '/file/api/v1';
const SIZE_LIMIT = 5 * 1024 * 1024;
const EXTENSIONS = new Map([
  ['application/pdf', 'pdf'],
  ['image/jpeg', 'jpg'],
  ['image/png', 'png'],
  ['image/heic', 'heic'],
]);

/** Finds the customer by the id token in the request. The app sends the token to this service without "Bearer". */
function ownerOf({ headers }: Request) {
  const customer = customerOfToken(headers.authorization);
  if (!customer) throw new Refusal(401, 'Unauthorized');
  return customer;
}

async function formOf({ bytes, headers }: Request) {
  try {
    const body = new Response(bytes as BodyInit, {
      headers: { 'content-type': headers['content-type'] ?? '' },
    });
    return (await body.formData()) as unknown as Map<string, File | string>;
  } catch {
    throw new Refusal(400, 'The body is not a form');
  }
}

async function upload(request: Request) {
  const customer = ownerOf(request);
  const form = await formOf(request);
  const file = form.get('file');
  const documentType = DOCUMENT_TYPES.find((type) => type === form.get('documentType'));
  if (!file || typeof file === 'string' || !documentType)
    throw new Refusal(400, 'A file and its type are needed');
  const extension = EXTENSIONS.get(file.type);
  if (!extension) throw new Refusal(415, 'File type not supported');
  if (file.size > SIZE_LIMIT) throw new Refusal(413, 'File size exceeded');

  const name = `${file.name.replace(/\.[^.]*$/, '').replaceAll('/', '_')}.${extension}`;
  const content = new Uint8Array(await file.arrayBuffer());
  return json({
    status: true,
    data: { key: addPaper(customer, documentType, name, { type: file.type, content }).key },
  });
}

function remove(request: Request) {
  const customer = ownerOf(request);
  const { key } = jsonBody<{ key?: string }>(request);
  return json({ status: removePapers(customer, (paper) => paper.key === key) });
}

function download(request: Request): Reply {
  const paper = papersOf(ownerOf(request)).find(({ key }) => key === request.url.searchParams.get('key'));
  if (!paper) throw new Refusal(404, 'File not found');
  return {
    status: 200,
    headers: { 'content-type': paper.file.type, 'cache-control': 'no-store' },
    body: paper.file.content,
  };
}

export const files: Service = {
  routes: [
    { method: 'POST', path: `${BASE}/upload`, answer: upload },
    { method: 'POST', path: `${BASE}/delete`, answer: remove },
    { method: 'GET', path: `${BASE}/get`, answer: download },
  ],
};
