import { Accordion, AccordionHeader } from '@/components/Accordion';
import { Box } from '@/components/primitives/Box';
import { UnfoldingContext } from '@/forms/fields/useShownField';
import { type ReactNode, useEffect, useRef, useState } from 'react';

interface QueriesAccordionProps {
  title: string;
  /** Keeps the group open. */
  hasError: boolean;
  children: ReactNode;
}

/** A group of criteria that is collapsed at first. */
export function QueriesAccordion({ title, hasError, children }: QueriesAccordionProps) {
  const [isOpen, setIsOpen] = useState(false);
  if (hasError && !isOpen) setIsOpen(true);
  return (
    <Accordion
      isExpended={isOpen}
      onPress={() => setIsOpen(!isOpen)}
      header={<AccordionHeader iconColor="primary">{title}</AccordionHeader>}
      backgroundColor="ridesSearchAccordionBackground"
    >
      <Unfolded>{children}</Unfolded>
    </Accordion>
  );
}

/** Tells the fields that they mount because the group opens, so that they keep their error messages. */
function Unfolded({ children }: { children: ReactNode }) {
  const isUnfolding = useRef(true);
  useEffect(() => {
    isUnfolding.current = false;
  }, []);
  return (
    <UnfoldingContext value={isUnfolding}>
      <Box marginTop="m">{children}</Box>
    </UnfoldingContext>
  );
}
