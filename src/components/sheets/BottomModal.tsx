import { addBackButtonListener } from '@/platform/back-button';
import type { BottomSheetModal } from '@gorhom/bottom-sheet';
import { memo, useEffect, useId, useImperativeHandle, useRef } from 'react';
import { Keyboard } from 'react-native';
import { SheetTextInputContext } from '../fields/SheetTextInputContext';
import { BottomModalContext } from './BottomModalContext';
import { RegularBottomModal } from './RegularBottomModal';
import { ScrollableBottomModal } from './ScrollableBottomModal';
import { renderSheetTextInput } from './SheetTextInput';
import type { BottomModalProps } from './types';
import { useSheetSettings } from './useSheetSettings';
import { WithDelayedRenderBottomModal } from './WithDelayedRenderBottomModal';

function Sheet({
  ref,
  name,
  blocked = false,
  scrollable = false,
  shouldDelayRender = false,
  StickyHeaderComponent,
  onPresent,
  onDismiss,
  backdropOpacity = 0.5,
  withPadding = true,
  children,
  ...props
}: BottomModalProps) {
  const id = useId();
  const settings = useSheetSettings({ blocked, backdropOpacity });
  const sheet = useRef<BottomSheetModal>(null);
  const stopListening = useRef<(() => void) | undefined>(undefined);
  const afterClose = useRef<(() => unknown) | undefined>(undefined);

  const stopListeningToBackButton = () => {
    stopListening.current?.();
    stopListening.current = undefined;
  };
  useEffect(() => stopListeningToBackButton, []);

  const present = () => {
    Keyboard.dismiss();
    stopListeningToBackButton();
    stopListening.current = addBackButtonListener(() => blocked);
    onPresent?.();
    sheet.current?.present();
  };

  const dismiss = (callback?: () => unknown) => {
    if (callback) afterClose.current = callback;
    sheet.current?.dismiss();
  };

  const handleDismiss = () => {
    stopListeningToBackButton();
    onDismiss?.();
    const callback = afterClose.current;
    afterClose.current = undefined;
    callback?.();
  };

  useImperativeHandle(ref, () => ({
    ...(sheet.current as BottomSheetModal),
    present,
    dismiss: () => dismiss(),
  }));

  const layoutProps = {
    ref: sheet,
    // The same name is there many times at once, in the rows of a list for instance.
    name: `${name ?? 'sheet'}-${id}`,
    withPadding,
    ...settings,
    ...props,
    onDismiss: handleDismiss,
    children: (
      <BottomModalContext value={{ dismiss }}>
        <SheetTextInputContext value={renderSheetTextInput}>{children}</SheetTextInputContext>
      </BottomModalContext>
    ),
  };

  if (scrollable) {
    return <ScrollableBottomModal {...layoutProps} StickyHeaderComponent={StickyHeaderComponent} />;
  }
  return shouldDelayRender ? (
    <WithDelayedRenderBottomModal {...layoutProps} />
  ) : (
    <RegularBottomModal {...layoutProps} />
  );
}

/** A sheet that slides up from the bottom of the screen; its handle opens it. */
export const BottomModal = memo(Sheet);
