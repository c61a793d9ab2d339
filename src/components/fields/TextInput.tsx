import { useCaret } from '@/platform/caret';
import { useKeyboardEnd } from '@/platform/keyboard';
import { type Ref, use } from 'react';
import {
  type FocusEvent,
  TextInput as PlatformTextInput,
  type TextInputChangeEvent,
  type TextStyle,
} from 'react-native';
import { type MaskInputProps, useMaskedInputProps } from 'react-native-mask-input';
import { LAYOUT, resolveTokens, SPACING, type TokenProps } from '../primitives/tokens';
import { FontFamily, FONTS_SIZES, getLineHeight } from '../theme/fonts';
import { useTheme } from '../theme/useTheme';
import { SheetTextInputContext } from './SheetTextInputContext';

const TEXT_INPUT = { ...SPACING, ...LAYOUT } as const;

export interface TextInputProps extends Omit<MaskInputProps, 'onChangeText'>, TokenProps<typeof TEXT_INPUT> {
  ref?: Ref<PlatformTextInput>;
  /** Formats the text by `mask`; `onChangeText` receives the formatted text. */
  useMask?: boolean;
  isInBottomModal?: boolean;
  onChangeText?: (text: string) => void;
}

const LOOK = {
  fontFamily: FontFamily.Regular,
  fontSize: FONTS_SIZES.textInput,
  // `TextField` shows the focus: hide the browser's own outline.
  outlineStyle: 'solid',
  outlineWidth: 0,
} as const;
const MULTILINE = {
  lineHeight: getLineHeight(FONTS_SIZES.textInput),
  // Begins at the top of a high field, where Android would centre the text.
  verticalAlign: 'top',
  // Makes the field grow with its text in browsers.
  fieldSizing: 'content',
} as TextStyle;

export function TextInput({
  useMask,
  mask,
  isInBottomModal,
  value = '',
  onChangeText,
  style,
  ...props
}: TextInputProps) {
  const { tokenStyle, otherProps } = resolveTokens(props, TEXT_INPUT, useTheme());
  const renderSheetTextInput = use(SheetTextInputContext);
  const noteFocus = useKeyboardEnd();
  const maskedProps = useMaskedInputProps({ value, mask: useMask ? mask : undefined, onChangeText });
  const noteCaret = useCaret(maskedProps.value);
  const inputProps = {
    ...maskedProps,
    ...otherProps,
    onChange: (event: TextInputChangeEvent) => {
      noteCaret(event);
      props.onChange?.(event);
    },
    onFocus: (event: FocusEvent) => {
      noteFocus();
      props.onFocus?.(event);
    },
    style: [tokenStyle, LOOK, props.multiline && MULTILINE, style],
  };

  if (isInBottomModal && renderSheetTextInput) return renderSheetTextInput(inputProps);
  return <PlatformTextInput {...inputProps} />;
}
