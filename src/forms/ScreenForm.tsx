import type { ServerAction } from '@/components/actions/useServerAction';
import { SaveInfosFormFooter } from '@/components/footers/SaveInfosFormFooter';
import { ScrollViewWithInputs } from '@/components/page/ScrollViewWithInputs';
import type { SpacingName } from '@/components/theme/theme';
import { useTheme } from '@/components/theme/useTheme';
import { useToast } from '@/components/toast/useToast';
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { type FieldValues, FormProvider, type UseFormReturn } from 'react-hook-form';

interface ScreenFormProps<Values extends FieldValues, Sent> {
  form: UseFormReturn<Values, unknown, Sent>;
  /** What saves it; see `useFormAction`. */
  save: ServerAction;
  /** Between the parts of the form. */
  gap: SpacingName;
  children: ReactNode;
}

/** A form that fills its screen, with the button that saves it over its end. */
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
        contentContainerStyle={{ padding: spacing.m, paddingBottom: spacing.xxl, gap: spacing[gap] }}
      >
        {children}
      </ScrollViewWithInputs>
      <SaveInfosFormFooter action={save} />
    </FormProvider>
  );
}

/** Tells that the screen's form is saved, and goes back. */
export function useLeaveSavedForm(): (title: string) => void {
  const { showToast } = useToast();
  const navigation = useNavigation();
  return (title) => {
    showToast({ type: 'success', title });
    // Whoever has gone elsewhere meanwhile stays there.
    if (navigation.isFocused()) navigation.goBack();
  };
}
