import { ActionButton } from '@/components/actions/ActionButton';
import { ActionError } from '@/components/actions/ActionError';
import type { ServerAction } from '@/components/actions/useServerAction';
import { ScrollViewWithInputs } from '@/components/page/ScrollViewWithInputs';
import type { SpacingName } from '@/components/theme/theme';
import { useTheme } from '@/components/theme/useTheme';
import { useToast } from '@/components/toast/useToast';
import { useTranslation } from '@/i18n/useTranslation';
import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { type FieldValues, FormProvider, type UseFormReturn } from 'react-hook-form';

/** The padding at both sides of the fields and of the button below them. */
const HORIZONTAL_PADDING: SpacingName = 'sToM';

interface ScreenFormProps<Values extends FieldValues, Sent> {
  form: UseFormReturn<Values, unknown, Sent>;
  /** The action that saves the form; see `useFormAction`. */
  save: ServerAction;
  /** The space between the parts of the form. */
  gap: SpacingName;
  children: ReactNode;
}

/** A form that fills its screen. The button that saves it floats over the end of the form. */
export function ScreenForm<Values extends FieldValues, Sent>({
  form,
  save,
  gap,
  children,
}: ScreenFormProps<Values, Sent>) {
  const { spacing } = useTheme();
  return (
    <FormProvider {...form}>
      <ScrollViewWithInputs
        footer={<SaveInfosFormFooter action={save} />}
        footerPadding={HORIZONTAL_PADDING}
        contentContainerStyle={{
          paddingTop: spacing.m,
          paddingHorizontal: spacing[HORIZONTAL_PADDING],
          gap: spacing[gap],
        }}
      >
        {children}
      </ScrollViewWithInputs>
    </FormProvider>
  );
}

/**
 * Returns a function that shows a toast that the form is saved, and goes back. `forget` is that of a kept form: its typed
 * text outlives the app, but not the screen.
 */
export function useLeaveSavedForm(forget?: () => void): (title: string) => void {
  const { showToast } = useToast();
  const navigation = useNavigation();
  const forgetTyped = useEffectEvent(() => forget?.());
  useEffect(() => navigation.addListener('beforeRemove', () => forgetTyped()), [navigation]);
  return (title) => {
    forget?.();
    showToast({ type: 'success', title });
    // If the user has opened another screen since, stay there.
    if (navigation.isFocused()) navigation.goBack();
  };
}

/** The button that saves a form, below the error of the last attempt. */
export function SaveInfosFormFooter({ action }: { action: ServerAction }) {
  const { t } = useTranslation('profile', { keyPrefix: 'saveInfosFormFooter' });
  return (
    <>
      <ActionError action={action} marginBottom="sToM" />
      <ActionButton action={action} variant="containedShadowed">
        {t('label')}
      </ActionButton>
    </>
  );
}
