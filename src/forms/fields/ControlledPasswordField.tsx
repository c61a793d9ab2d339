import { ACCESSIBILITY_NAMES } from '@/components/accessibilityNames';
import { PressableHighlight } from '@/components/buttons/PressableHighlight';
import { TextFieldIcon } from '@/components/fields/TextFieldIcon';
import { useCallbackOpen } from '@/components/page/useCallbackOpen';
import { useTranslation } from '@/i18n/useTranslation';
import EyeOffIcon from '@assets/icons/eye-off.svg';
import EyeIcon from '@assets/icons/eye.svg';
import type { Ref } from 'react';
import type { TextInput } from 'react-native';
import type { FieldValues } from 'react-hook-form';
import { ControlledTextField, type ControlledTextFieldProps } from './ControlledTextField';

interface ControlledPasswordFieldProps<Values extends FieldValues> extends Omit<
  ControlledTextFieldProps<Values>,
  'textFieldProps'
> {
  /** Makes the device suggest a new password instead of a saved one. */
  isNewPassword?: boolean;
  placeholder?: string;
  inputRef?: Ref<TextInput>;
  /** Called for the keyboard's Enter. */
  onSubmitEditing?: () => void;
}

export function ControlledPasswordField<Values extends FieldValues = never>({
  isNewPassword,
  label,
  placeholder,
  testID,
  inputRef,
  onSubmitEditing,
  ...props
}: ControlledPasswordFieldProps<Values>) {
  const { t } = useTranslation('commons', { keyPrefix: 'controlledNamedFields.password' });
  const [isShown, , , , toggleIsShown] = useCallbackOpen();
  return (
    <ControlledTextField<Values>
      label={label || t('label')}
      textFieldProps={{
        ref: inputRef,
        textInputProps: {
          autoComplete: isNewPassword ? 'new-password' : 'current-password',
          textContentType: isNewPassword ? 'newPassword' : 'password',
          secureTextEntry: !isShown,
          autoCapitalize: 'none',
          // Turn off correction: the keyboard would learn a visible password as a word.
          autoCorrect: false,
          placeholder: placeholder || t('placeholder'),
          testID,
          onSubmitEditing,
        },
        afterInput: (
          <PressableHighlight
            aria-label={ACCESSIBILITY_NAMES[isShown ? 'hidePassword' : 'showPassword']}
            hitSlop={11}
            onPress={toggleIsShown}
          >
            <TextFieldIcon
              icon={isShown ? EyeOffIcon : EyeIcon}
              color={isShown ? 'primary' : 'textFieldIconColor'}
            />
          </PressableHighlight>
        ),
      }}
      {...props}
    />
  );
}
