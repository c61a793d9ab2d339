import { Button } from '@/components/buttons/Button';
import { DismissBottomModalButton } from '@/components/sheets/DismissBottomModalButton';
import { SimpleBottomModal } from '@/components/sheets/SimpleBottomModal';
import type { BottomModalHandle } from '@/components/sheets/types';
import PackageIcon from '@assets/icons/package.svg';
import { useRef } from 'react';

export function SimpleSheet() {
  const sheet = useRef<BottomModalHandle>(null);
  return (
    <>
      <Button variant="contained" onPress={() => sheet.current?.present()}>
        Simple
      </Button>
      <SimpleBottomModal
        ref={sheet}
        name="developer"
        icon={PackageIcon}
        title="Simple"
        content="An icon, a title, a text and what can be done."
        actions={<DismissBottomModalButton variant="contained">Close</DismissBottomModalButton>}
      />
    </>
  );
}
