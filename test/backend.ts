import { backend } from '@backend/index';

export { backend };

const whenAborted = (signal?: AbortSignal | null) =>
  new Promise<never>((_, reject) => signal?.addEventListener('abort', () => reject(signal.reason)));

/** A `fetch` that the sample back end answers in the same process. */
export async function answerInProcess(input: RequestInfo | URL, init?: RequestInit): Promise<Response> {
  const request = new Request(input, init);
  const bytes = Buffer.from(await request.arrayBuffer());
  const answer = backend.answer({
    method: request.method,
    url: new URL(request.url),
    headers: Object.fromEntries(request.headers),
    body: bytes.toString(),
    bytes,
  });
  const reply = await Promise.race([answer, whenAborted(init?.signal)]);
  if (!reply) throw new TypeError('Failed to fetch');
  return new Response(reply.status === 204 ? null : (reply.body as BodyInit), reply);
}
