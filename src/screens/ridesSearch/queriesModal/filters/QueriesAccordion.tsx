import { Accordion, AccordionHeader } from '@/components/Accordion';
import { Box, type BoxProps } from '@/components/primitives/Box';
import { type ReactNode, useState } from 'react';

interface QueriesAccordionProps extends Omit<BoxProps, 'children'> {
  title: string;
  /** Stays open as long as something in it is wrong. */
  hasError: boolean;
  children: ReactNode;
}

/** A group of criteria, closed at first. */
export function QueriesAccordion({ title, hasError, children, ...props }: QueriesAccordionProps) {
  const [isOpen, setIsOpen] = useState(false);
  if (hasError && !isOpen) setIsOpen(true);
  return (
    <Accordion
      isExpended={isOpen}
      onPress={() => setIsOpen(!isOpen)}
      header={<AccordionHeader iconColor="primary">{title}</AccordionHeader>}
      backgroundColor="ridesSearchAccordionBackground"
      {...props}
    >
      <Box marginTop="m">{children}</Box>
    </Accordion>
  );
}
