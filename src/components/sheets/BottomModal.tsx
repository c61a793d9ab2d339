import {
  cloneElement,
  memo,
  use,
  useEffect,
  useEffectEvent,
  useId,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { Keyboard } from 'react-native';
import { type Row, RowContext } from '../lists/RowContext';
import { HostedSheet } from './HostedSheet';
import type { BottomModalHandle, BottomModalProps } from './types';

/** A sheet that slides up from the bottom of the screen when its handle presents it. */
export const BottomModal = memo(function BottomModal(props: BottomModalProps) {
  const row = use(RowContext);
  // A row that comes to show another item has another sheet.
  return <ClosableSheet key={row?.itemKey} row={row} {...props} />;
});

/** Nothing while it is closed: lists hold many of these. */
function ClosableSheet({ ref, row, name, onPresent, ...props }: BottomModalProps & { row: Row | null }) {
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

  const presentedSheet = isOpen ? (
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
        if (!shouldReopen) row?.showSheet(id, null);
      }}
      {...props}
    />
  ) : null;

  useLayoutEffect(() => {
    if (presentedSheet) row?.showSheet(id, presentedSheet);
  });
  const leaveSheet = useEffectEvent(() => {
    // Nobody is left to unblock it.
    if (presentedSheet) row?.showSheet(id, cloneElement(presentedSheet, { blocked: false }));
  });
  useEffect(() => () => leaveSheet(), []);

  return row ? null : presentedSheet;
}
