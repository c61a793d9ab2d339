import type { RouteOf } from '@/app/routes';
import { Button, type ButtonProps } from '@/components/buttons/Button';
import { useTranslation } from '@/i18n/useTranslation';
import { useRoute } from '@react-navigation/native';
import { getHasMainQueriesChanged } from '../../criteria/changes';

interface MainQueriesFormCancelButtonProps extends Omit<ButtonProps, 'children' | 'onPress'> {
  resetForm: () => void;
  goBack: () => void;
}

/** Takes the criteria in force back to searching everywhere; where they do already, just leaves. */
export function MainQueriesFormCancelButton({
  resetForm,
  goBack,
  ...props
}: MainQueriesFormCancelButtonProps) {
  const { t } = useTranslation('ridesSearch', { keyPrefix: 'queriesModal.form.actions.cancelButton' });
  const { mainQueries } = useRoute<RouteOf<'RidesSearchMainQueriesModal'>>().params;
  const hasChanged = getHasMainQueriesChanged({ mainQueries });
  return (
    <Button
      variant="shadowed"
      color="tertiary"
      minWidth={150}
      onPress={hasChanged ? resetForm : goBack}
      {...props}
    >
      {t(hasChanged ? 'reset' : 'cancel')}
    </Button>
  );
}
