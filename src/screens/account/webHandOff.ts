import type { AuthSecrets } from '@/api/secrets';
import { WebBrowser } from '@/components/page/WebBrowser';
import { useToast } from '@/components/toast/useToast';
import { useApplicationStore } from '@/core/applicationStore';
import { ENVIRONMENT_VARIABLES, ROOT_URL, SERVER_URL } from '@/core/settings';
import { useTranslation } from '@/i18n/useTranslation';

/** The tokens travel in the address: over https, or on the developer's own machine. */
const HAND_OFF_ROOT = ENVIRONMENT_VARIABLES.env === 'development' ? SERVER_URL : ROOT_URL;

/** What signs the web site in, and the page that it then shows. */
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

export function useLogAs() {
  const { secrets } = useApplicationStore((state) => ({ secrets: state.secrets }));
  return { getLogAsPayload: (redirectPath?: string) => getLogAsPayload(secrets, redirectPath) };
}

/** Opens a page of the web site already signed in; resolves when the user is back. */
export function useOpenSignedInPage() {
  const { getLogAsPayload: getPayload } = useLogAs();
  const { t } = useTranslation();
  const { showToast } = useToast();

  return async (path: string) => {
    try {
      await WebBrowser.openBrowser(`${HAND_OFF_ROOT}/las/la?t=${getPayload(path)}`);
    } catch {
      // The error may name the address, which nobody may see.
      showToast({ type: 'error', title: t('anErrorOccurred') });
    }
  };
}
