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

/** The file service expects the token without "Bearer". */
const headersOf = (token: Token) => ({ authorization: token ?? '', 'X-Auth-Header': API_AUTH_HEADER });

export const isPdf = (name: string) => /\.pdf$/i.test(name);

/** Returns the keys of the customer's stored files of one kind. */
export async function storedKeys(kind: UploadingFile) {
  const records = await queryPart<UserDocument[]>(userServiceClient, GET_FILE_LIST_TMID);
  return records.filter(({ documentType }) => documentType === kind).map(({ key }) => key);
}

/** Uploads a file. Returns the service's answer, which may be a refusal, or undefined if there was no answer. */
export async function uploadFile(token: Token, form: FormData): Promise<UploadFileResponse | undefined> {
  try {
    // Sets no "Content-Type": `fetch` sets it together with the boundary of the form data.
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

/** Downloads a file and returns its bytes. `key` must be URI-encoded. */
export async function getFile(token: Token, { key }: { key: string }) {
  const reply = await sendRequest(address(`get?key=${key}`), {
    ...FILE,
    headers: { authorization: token ?? '' },
  });
  if (!reply.ok) throw new Error(`The file service answered ${reply.status}`);
  return new Uint8Array(await reply.arrayBuffer());
}

/**
 * Stores a file on the device and returns the address for displaying it. The name is cleaned, so that the file cannot be stored
 * outside its folder. The type is never HTML, so that the file cannot run scripts.
 */
export async function keepFile(key: string, bytes: Uint8Array<ArrayBuffer>) {
  const type = isPdf(key) ? PDF_TYPE : 'application/octet-stream';
  const path = await files.keepPrivately(`file-${key.replace(/[^\w.-]/g, '_').slice(-120)}`, bytes, type);
  if (!path) throw new Error('The file could not be kept');
  return path;
}
