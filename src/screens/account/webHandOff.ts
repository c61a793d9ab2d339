import type { AuthSecrets } from '@/api/secrets';
import { WebBrowser } from '@/components/page/WebBrowser';
import { useToast } from '@/components/toast/useToast';
import { useApplicationStore } from '@/core/applicationStore';
import { ENVIRONMENT_VARIABLES, ROOT_URL, SERVER_URL } from '@/core/settings';
import { useTranslation } from '@/i18n/useTranslation';

/** The URL contains the session tokens: it must be https, except on the developer's own machine. */
const HAND_OFF_ROOT = ENVIRONMENT_VARIABLES.env === 'development' ? SERVER_URL : ROOT_URL;

/** Encodes the session tokens, which sign the user in on the web site, and the page to open there. */
export function getLogAsPayload(secrets: AuthSecrets | null, redirectPath?: string): string {
  return btoa(
    JSON.stringify({
      ...secrets,
      'access-token': secrets?.accessToken,
      'token-type': 'Bearer',
      redirect_url: redirectPath || null,
    }),
  );
}

function useLogAs() {
  const { secrets } = useApplicationStore((state) => ({ secrets: state.secrets }));
  return { getLogAsPayload: (redirectPath?: string) => getLogAsPayload(secrets, redirectPath) };
}

/** Opens a page of the web site with the user signed in. Resolves when the user returns to the app. */
export function useOpenSignedInPage() {
  const { getLogAsPayload: getPayload } = useLogAs();
  const { t } = useTranslation();
  const { showToast } = useToast();

  return async (path: string) => {
    try {
      await WebBrowser.openBrowser(`${HAND_OFF_ROOT}/las/la?t=${getPayload(path)}`);
    } catch {
      // Do not log the error: its message may contain the URL, and with it the session tokens.
      showToast({ type: 'error', title: t('anErrorOccurred') });
    }
  };
}
