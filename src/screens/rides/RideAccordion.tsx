import { Accordion, AccordionHeader, type AccordionProps } from '@/components/Accordion';
import { Text, type TextProps } from '@/components/primitives/Text';
import type { SpacingName } from '@/components/theme/theme';
import { type ReactNode, useState } from 'react';

export const RIDE_ACCORDION_BORDER_WIDTH = 1;
export const RIDE_ACCORDION_HORIZONTAL_PADDING = 'sToM' satisfies SpacingName;

interface RideAccordionProps extends Omit<AccordionProps, 'isExpended' | 'onPress' | 'header'> {
  header: ReactNode;
}

/** A framed section of the ride's page that can be folded. Open at first. */
export function RideAccordion({ header, children, ...props }: RideAccordionProps) {
  const [isExpended, setIsExpended] = useState(true);
  return (
    <Accordion
      isExpended={isExpended}
      onPress={() => setIsExpended(!isExpended)}
      header={
        <AccordionHeader iconColor="primary" paddingVertical="s">
          {header}
        </AccordionHeader>
      }
      padding="none"
      paddingHorizontal={RIDE_ACCORDION_HORIZONTAL_PADDING}
      paddingVertical="s"
      borderWidth={RIDE_ACCORDION_BORDER_WIDTH}
      borderColor="secondary"
      {...props}
    >
      {children}
    </Accordion>
  );
}

export function RideSectionTitle(props: TextProps) {
  return <Text variant="heading3" color="highlighted" fontFamily="bold" {...props} />;
}
