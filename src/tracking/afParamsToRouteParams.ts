/**
 * Converts the arguments in a link from an advertisement ("a,1|b,2") to the query of a route ("a=1&b=2"). Values are not
 * encoded.
 */
export function afParamsToRouteParams(params?: string | null): string | undefined {
  if (!params) return undefined;
  return params
    .split('|')
    .map((entry) => entry.split(','))
    .filter(([key, value]) => key && value)
    .map(([key, value]) => `${key}=${value}`)
    .join('&');
}
