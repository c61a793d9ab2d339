import { memo, use, useId, useImperativeHandle, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { RowContext } from '../actions/itemMemory';
import { HostedSheet } from './machinery/HostedSheet';
import type { BottomModalHandle, BottomModalProps } from './types';

/** A sheet that slides up from the bottom of the screen when its handle presents it, and stays until it is closed. */
export const BottomModal = memo(function BottomModal(props: BottomModalProps) {
  // A row that comes to show another item has another sheet.
  return <ClosableSheet key={use(RowContext)?.itemKey} {...props} />;
});

/** Nothing while it is closed: lists hold many of these. */
function ClosableSheet({ ref, name, onPresent, ...props }: BottomModalProps) {
  const id = useId();
  const [openings, setOpenings] = useState(0);
  const [isOpen, setIsOpen] = useState(false);
  const sheet = useRef<BottomModalHandle>(null);
  /** A sheet may be dismissed before it is drawn. */
  const closesAtOnce = useRef(false);

  useImperativeHandle(ref, () => ({
    present: () => {
      Keyboard.dismiss();
      onPresent?.();
      closesAtOnce.current = false;
      if (sheet.current) sheet.current.present();
      else setIsOpen(true);
    },
    dismiss: () => {
      if (sheet.current) sheet.current.dismiss();
      else closesAtOnce.current = true;
    },
    close: () => sheet.current?.close(),
    snapToIndex: (index) => sheet.current?.snapToIndex(index),
    expand: () => sheet.current?.expand(),
    collapse: () => sheet.current?.collapse(),
  }));

  return isOpen ? (
    <HostedSheet
      key={openings}
      ref={(handle) => {
        sheet.current = handle;
        if (closesAtOnce.current) handle?.dismiss();
      }}
      // The same name is there many times at once, in the rows of a list for instance.
      name={`${name ?? 'sheet'}-${id}-${openings}`}
      onClosed={(shouldReopen) => {
        // It may be presented again before it has gone from the page.
        sheet.current = null;
        setOpenings(openings + 1);
        setIsOpen(shouldReopen);
      }}
      {...props}
    />
  ) : null;
}
