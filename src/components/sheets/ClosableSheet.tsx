import {
  cloneElement,
  useEffect,
  useEffectEvent,
  useId,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { Keyboard } from 'react-native';
import type { Row } from '../lists/RowContext';
import { HostedSheet } from './HostedSheet';
import type { BottomModalHandle, BottomModalProps } from './types';

/** Nothing while it is closed: lists hold many of these. */
export function ClosableSheet({
  ref,
  row,
  name,
  onPresent,
  ...props
}: BottomModalProps & { row: Row | null }) {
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
    snapToIndex: (...target) => sheet.current?.snapToIndex(...target),
    snapToPosition: (...target) => sheet.current?.snapToPosition(...target),
    expand: (...animation) => sheet.current?.expand(...animation),
    collapse: (...animation) => sheet.current?.collapse(...animation),
    close: (...animation) => sheet.current?.close(...animation),
    forceClose: (...animation) => sheet.current?.forceClose(...animation),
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
