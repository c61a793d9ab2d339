import type { HttpRoute } from './exchange';
import { decodePath } from './paths';

interface Entry {
  route: HttpRoute;
  segments: string[];
}

interface Match {
  route: HttpRoute;
  params: Record<string, string>;
}

/** Finds the route of a request. A fixed segment wins over a parameter: `/rides/search` over `/rides/:rideId`. */
export function createRouter(routes: HttpRoute[]): (method: string, path: string) => Match | undefined {
  const entries = new Map<string, Entry[]>();
  for (const route of routes) {
    const segments = route.path.split('/');
    const key = `${route.method} ${segments.length}`;
    entries.set(key, [...(entries.get(key) ?? []), { route, segments }]);
  }
  for (const list of entries.values()) list.sort((a, b) => putFixedFirst(a.segments, b.segments));

  return (method, path) => {
    const segments = path.split('/');
    for (const entry of entries.get(`${method} ${segments.length}`) ?? []) {
      const params = matchSegments(entry.segments, segments);
      if (params) return { route: entry.route, params };
    }
    return undefined;
  };
}

function putFixedFirst(a: string[], b: string[]): number {
  const index = a.findIndex((segment, position) => isParameter(segment) !== isParameter(b[position] ?? ''));
  return index < 0 ? 0 : isParameter(a[index] ?? '') ? 1 : -1;
}

function matchSegments(pattern: string[], segments: string[]): Record<string, string> | null {
  const params: Record<string, string> = {};
  for (const [index, expected] of pattern.entries()) {
    const actual = segments[index] ?? '';
    if (!isParameter(expected)) {
      if (expected !== actual) return null;
      continue;
    }
    const value = decodePath(actual);
    if (!value) return null;
    params[expected.slice(1)] = value;
  }
  return params;
}

function isParameter(segment: string): boolean {
  return segment.startsWith(':');
}
