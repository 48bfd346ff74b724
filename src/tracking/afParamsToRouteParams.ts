/** An attribution link's arguments ("a,1|b,2") as a route's query ("a=1&b=2"). Nothing is encoded. */
export function afParamsToRouteParams(params?: string | null): string | undefined {
  if (!params) return undefined;
  return params
    .split('|')
    .map((entry) => entry.split(','))
    .filter(([key, value]) => key && value)
    .map(([key, value]) => `${key}=${value}`)
    .join('&');
}
