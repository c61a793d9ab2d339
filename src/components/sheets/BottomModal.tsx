import { memo, use, useId, useImperativeHandle, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { RowContext } from '../actions/itemMemory';
import { HostedSheet } from './machinery/HostedSheet';
import type { BottomModalHandle, BottomModalProps } from './types';

/** A sheet that slides up from the bottom of the screen when its handle presents it, and stays until it is closed. */
export const BottomModal = memo(function BottomModal(props: BottomModalProps) {
  // List rows are recycled: each item gets a sheet of its own.
  return <ClosableSheet key={use(RowContext)?.itemKey} {...props} />;
});

/** Renders nothing while the sheet is closed, because lists contain many sheets. */
function ClosableSheet({ ref, name, onPresent, ...props }: BottomModalProps) {
  const id = useId();
  const [openings, setOpenings] = useState(0);
  const [isOpen, setIsOpen] = useState(false);
  const sheet = useRef<BottomModalHandle>(null);
  /** Whether `dismiss` was called before the sheet has rendered. */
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
      // Make the name unique: several sheets may have the same `name`, for example in the rows of a list.
      name={`${name ?? 'sheet'}-${id}-${openings}`}
      onClosed={(shouldReopen) => {
        // The closed sheet is still mounted here. Without its handle, the next `present` opens a new sheet.
        sheet.current = null;
        setOpenings(openings + 1);
        setIsOpen(shouldReopen);
      }}
      {...props}
    />
  ) : null;
}
