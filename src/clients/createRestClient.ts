import axios, { type AxiosInstance, type CreateAxiosDefaults } from 'axios';
import { sendRequest } from './sendRequest';

// Without the two classes axios hands the address and the options to our transport as they are.
const env = { fetch: sendRequest, Request: null, Response: null } as unknown as CreateAxiosDefaults['env'];

export const createRestClient = (
  baseURL: string | undefined,
  headers: Record<string, string> = {},
): AxiosInstance => axios.create({ baseURL, headers, adapter: 'fetch', env });
