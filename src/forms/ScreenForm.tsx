import { ActionButton } from '@/components/actions/ActionButton';
import { ActionError } from '@/components/actions/ActionError';
import type { ServerAction } from '@/components/actions/useServerAction';
import { FloatingFooter } from '@/components/page/FloatingFooter';
import { ScrollViewWithInputs } from '@/components/page/ScrollViewWithInputs';
import { AnimatedBox } from '@/components/primitives/AnimatedBox';
import type { SpacingName } from '@/components/theme/theme';
import { useTheme } from '@/components/theme/useTheme';
import { useToast } from '@/components/toast/useToast';
import { useTranslation } from '@/i18n/useTranslation';
import { operatingSystem } from '@/platform/system';
import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useEffect, useState } from 'react';
import { type FieldValues, FormProvider, type UseFormReturn } from 'react-hook-form';
import { Keyboard } from 'react-native';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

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
  const [footerHeight, setFooterHeight] = useState(0);
  return (
    <FormProvider {...form}>
      <ScrollViewWithInputs
        footerHeight={footerHeight}
        contentContainerStyle={{
          paddingTop: spacing.m,
          paddingHorizontal: spacing[HORIZONTAL_PADDING],
          gap: spacing[gap],
        }}
      >
        {children}
      </ScrollViewWithInputs>
      <SaveInfosFormFooter action={save} onHeightChange={setFooterHeight} />
    </FormProvider>
  );
}

/** Shows a toast that the form is saved, and goes back. */
export function useLeaveSavedForm(): (title: string) => void {
  const { showToast } = useToast();
  const navigation = useNavigation();
  return (title) => {
    showToast({ type: 'success', title });
    // If the user has opened another screen since, stay there.
    if (navigation.isFocused()) navigation.goBack();
  };
}

const FADE_DURATION = 300;

interface SaveInfosFormFooterProps {
  /** The action that saves the form; see `useFormAction`. */
  action: ServerAction;
  onHeightChange?: (height: number) => void;
}

/** The button that saves a form. It floats over the end of the form, on iOS above the keyboard. */
export function SaveInfosFormFooter({ action, onHeightChange }: SaveInfosFormFooterProps) {
  const { t } = useTranslation('profile', { keyPrefix: 'saveInfosFormFooter' });
  const keyboardHeight = useKeyboardHeight();
  const followedHeight = operatingSystem === 'ios' ? keyboardHeight : 0;

  const opacity = useSharedValue(1);
  const isLifted = followedHeight > 0;
  useEffect(() => {
    opacity.set(isLifted ? 0 : 1);
    if (isLifted) opacity.set(withTiming(1, { duration: FADE_DURATION }));
  }, [isLifted, opacity]);
  const fade = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  return (
    <AnimatedBox
      position="absolute"
      top={0}
      bottom={followedHeight}
      left={0}
      right={0}
      pointerEvents="box-none"
      style={fade}
    >
      <FloatingFooter paddingHorizontal={HORIZONTAL_PADDING} onHeightChange={onHeightChange}>
        <ActionError action={action} marginBottom="sToM" />
        <ActionButton action={action} variant="containedShadowed">
          {t('label')}
        </ActionButton>
      </FloatingFooter>
    </AnimatedBox>
  );
}

function useKeyboardHeight(): number {
  const [height, setHeight] = useState(0);
  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) => setHeight(endCoordinates.height)),
      Keyboard.addListener('keyboardWillHide', () => setHeight(0)),
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, []);
  return height;
}
