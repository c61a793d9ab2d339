import { Layer } from '@/platform/layers';
import { operatingSystem } from '@/platform/system';
import { use, useId } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SheetTextInputContext } from '../fields/SheetTextInputContext';
import { useTheme } from '../theme/useTheme';
import { getSheetInsets } from './getSheetInsets';
import { IsCoveredContext } from './IsCoveredContext';
import { renderSheetTextInput } from './renderSheetTextInput';
import { SheetTitleIdContext } from './SheetTitleIdContext';
import type { SheetContentProps } from './types';

export function SheetContent({
  isLowered,
  coversScreen,
  withPadding,
  children,
  ...props
}: SheetContentProps) {
  const titleId = useId();
  const { spacing } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const isCovered = use(IsCoveredContext);

  return (
    <Layer
      {...props}
      role="dialog"
      aria-modal={coversScreen}
      aria-labelledby={titleId}
      isCovered={isCovered || isLowered}
      takesFocus={coversScreen}
      style={[
        styles.fill,
        withPadding && getSheetInsets({ operatingSystem, safeAreaBottom: bottom, spacing }),
      ]}
    >
      <SheetTitleIdContext value={titleId}>
        <SheetTextInputContext value={renderSheetTextInput}>{children}</SheetTextInputContext>
      </SheetTitleIdContext>
    </Layer>
  );
}

const styles = StyleSheet.create({ fill: { flexGrow: 1, flexShrink: 1, width: '100%' } });
