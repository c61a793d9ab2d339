import { CardSelectable } from '@/components/cards/CardSelectable';
import { CardSelectableText } from '@/components/cards/CardSelectableText';
import { HORIZONTAL } from '@/components/lists/horizontal';
import { Box } from '@/components/primitives/Box';
import { type SvgComponent, SvgIcon } from '@/components/primitives/SvgIcon';
import { useTheme } from '@/components/theme/useTheme';
import { useWindowDimensions } from '@/components/theme/useWindowDimensions';
import { createControlledField } from '@/forms/fields/createControlledField';
import { FormField, type FormFieldProps } from '@/forms/fields/FormField';
import { useRef } from 'react';
import { ScrollView } from 'react-native';

/** The number of cards in view. The third one is cut off, to show that the list scrolls. */
const CARDS_IN_VIEW = 2.6;
const RIDE_QUERIES_HORIZONTAL_LIST_ITEM_HEIGHT = 100;
const ICON_SIZE = 24;

interface CardsSelectTwinProps extends Omit<FormFieldProps, 'children'> {
  value: string | null | undefined;
  onChange: (key: string) => void;
  items: { key: string; label: string; icon: SvgComponent; iconHeight?: number }[];
}

/** The field without its binding to a form. */
function MemoizedCardsSelect({ value, onChange, items, ...props }: CardsSelectTwinProps) {
  const { spacing } = useTheme();
  const { width } = useWindowDimensions();
  const scrollView = useRef<ScrollView>(null);
  return (
    <FormField {...props}>
      {/* Leave the role off the scroll view: Android's screen reader scrolls only views without a role of their own. */}
      <Box role="radiogroup" aria-label={props.label}>
        <ScrollView
          ref={scrollView}
          {...HORIZONTAL}
          showsHorizontalScrollIndicator={false}
          // Extend the list over the panel's padding, so that the cards scroll to its edges.
          style={{ marginHorizontal: -spacing.m }}
          contentContainerStyle={{ paddingHorizontal: spacing.m, gap: spacing.m }}
        >
          {items.map(({ key, label, icon, iconHeight = ICON_SIZE }) => (
            <CardSelectable
              key={key}
              aria-label={label}
              isSelected={key === value}
              onPress={() => onChange(key)}
              // Scroll to the card that is selected when the list opens.
              onLayout={({ nativeEvent }) => {
                if (key !== value) return;
                scrollView.current?.scrollTo({ x: nativeEvent.layout.x - spacing.m, animated: false });
              }}
              width={(width - 6 * spacing.m) / CARDS_IN_VIEW}
              // Set a minimum and no fixed height: on narrow phones, some names need more lines.
              minHeight={RIDE_QUERIES_HORIZONTAL_LIST_ITEM_HEIGHT}
              justifyContent="center"
              padding="xs"
            >
              <Box alignItems="center">
                <Box height={ICON_SIZE} justifyContent="center">
                  <SvgIcon
                    icon={icon}
                    width={ICON_SIZE}
                    height={iconHeight}
                    color={key === value ? 'iconSelected' : 'iconHighlighted'}
                  />
                </Box>
                <CardSelectableText variant="bodySmall" textAlign="center" marginTop="s">
                  {label}
                </CardSelectableText>
              </Box>
            </CardSelectable>
          ))}
        </ScrollView>
      </Box>
    </FormField>
  );
}

/** A choice between cards with icons, in a horizontal list. */
export const CardsSelect = createControlledField(MemoizedCardsSelect);
