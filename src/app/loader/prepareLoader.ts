import { queryClient } from '@/queries/queryClient';
import { CHECK_OPTIONS } from './checkOptions';
import { queryAppFonts, USE_APP_FONTS_QUERY_KEY } from './useAppFonts';
import {
  queryIsExpoUpdateAvailable,
  USE_IS_EXPO_UPDATE_AVAILABLE_QUERY_KEY,
} from './useIsExpoUpdateAvailable';
import {
  IS_LOCAL_UPDATE_DEPRECATED_QUERY_KEY,
  queryIsLocalVersionDeprecated,
} from './useIsLocalVersionDeprecated';

/** Starts the queries that the app loader waits for, before the first render. */
export function prepareLoader(): void {
  const queries = {
    [IS_LOCAL_UPDATE_DEPRECATED_QUERY_KEY]: queryIsLocalVersionDeprecated,
    [USE_APP_FONTS_QUERY_KEY]: queryAppFonts,
    [USE_IS_EXPO_UPDATE_AVAILABLE_QUERY_KEY]: queryIsExpoUpdateAvailable,
  };
  for (const [name, queryFn] of Object.entries(queries)) {
    void queryClient.prefetchQuery<boolean>({ queryKey: [name], queryFn, retry: CHECK_OPTIONS.retry });
  }
}
