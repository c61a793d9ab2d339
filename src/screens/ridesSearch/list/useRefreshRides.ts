import { getErrorMessage } from '@/api/getErrorMessage';
import { useToast } from '@/components/toast/useToast';
import { useTranslation } from '@/i18n/useTranslation';
import { useRidesSearchDataContext } from '../results/RidesSearchDataContext';

/** Asks for the rides again. Those on screen stay if that fails, so the user has to be told. */
export function useRefreshRides(): () => Promise<void> {
  const { t } = useTranslation();
  const { showToast } = useToast();
  const { refetch } = useRidesSearchDataContext();

  return async () => {
    const result = await refetch?.();
    if (result?.error) showToast({ type: 'error', title: getErrorMessage(result.error, t) });
  };
}
