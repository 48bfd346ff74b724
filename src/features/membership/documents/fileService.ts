import { queryPart } from '@/clients/library/request';
import { userServiceClient } from '@/clients/registry';
import type { Token } from '@/clients/requestHeaders';
import { FILE, sendRequest } from '@/clients/sendRequest';
import { UPLOAD_FILE_TMID_URL } from '@/configuration/configKeys';
import { SERVER_ERROR_500 } from '@/configuration/constants/values';
import { API_AUTH_HEADER, currentEnvConfig } from '@/configuration/environment';
import { files } from '@/platform/files';
import { trackError } from '@/tracking/trackError';
import type { StoredDocument, UploadFileResponse, UploadingFile, UserDocument } from '../types';
import { PDF_TYPE } from './constants';
import { GET_FILE_LIST_TMID } from './documents';

const address = (path: string) => `${currentEnvConfig[UPLOAD_FILE_TMID_URL]}/${path}`;

/** The file service takes the token as it is, without "Bearer". */
const headersOf = (token: Token) => ({ authorization: token ?? '', 'X-Auth-Header': API_AUTH_HEADER });

export const isPdf = (name: string) => /\.pdf$/i.test(name);

/** The keys of the customer's files of one kind, as the user service has recorded them. */
export async function storedKeys(kind: UploadingFile) {
  const records = await queryPart<UserDocument[]>(userServiceClient, GET_FILE_LIST_TMID);
  return records.filter(({ documentType }) => documentType === kind).map(({ key }) => key);
}

/** The service's answer, also when it refuses the file; nothing when there was none. */
export async function uploadFile(token: Token, form: FormData): Promise<UploadFileResponse | undefined> {
  try {
    // No "Content-Type": `fetch` writes it, with the boundary.
    const reply = await sendRequest(address('upload'), {
      method: 'POST',
      headers: headersOf(token),
      body: form,
    });
    if (reply.status >= SERVER_ERROR_500) throw new Error(`The file service answered ${reply.status}`);
    const answer: UploadFileResponse = await reply.json();
    if (reply.ok) return answer;
    trackError(answer);
    return { ...answer, status: undefined };
  } catch (failure) {
    trackError(failure);
    return undefined;
  }
}

export async function deleteFile(
  token: Token,
  file: StoredDocument,
): Promise<{ status?: unknown } | undefined> {
  try {
    const reply = await sendRequest(address('delete'), {
      method: 'POST',
      headers: { ...headersOf(token), 'Content-Type': 'application/json' },
      body: JSON.stringify(file),
    });
    if (!reply.ok) throw new Error(`The file service answered ${reply.status}`);
    return await reply.json();
  } catch (failure) {
    trackError(failure);
    return undefined;
  }
}

/** `key` is URI-encoded already. Gives the bytes. */
export async function getFile(token: Token, { key }: { key: string }) {
  const reply = await sendRequest(address(`get?key=${key}`), {
    ...FILE,
    headers: { authorization: token ?? '' },
  });
  if (!reply.ok) throw new Error(`The file service answered ${reply.status}`);
  return new Uint8Array(await reply.arrayBuffer());
}

/** Gives the address at which the file can be shown. Its name cannot leave the folder, nor its type be a page's. */
export async function keepFile(key: string, bytes: Uint8Array<ArrayBuffer>) {
  const type = isPdf(key) ? PDF_TYPE : 'application/octet-stream';
  const path = await files.keepPrivately(`file-${key.replace(/[^\w.-]/g, '_').slice(-120)}`, bytes, type);
  if (!path) throw new Error('The file could not be kept');
  return path;
}
