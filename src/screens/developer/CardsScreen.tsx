import { Card, CardText } from '@/components/cards/Card';
import { CardHandle } from '@/components/cards/CardHandle';
import { CardSelectable } from '@/components/cards/CardSelectable';
import { CardSelectableText } from '@/components/cards/CardSelectableText';
import { TextField } from '@/components/fields/TextField';
import { FieldsSectionTitle } from '@/components/page/FieldsSectionTitle';
import { Box } from '@/components/primitives/Box';
import { useState } from 'react';
import { GalleryScreen } from './GalleryScreen';
import { CARD_COLORS, CARD_SELECTABLE_COLORS, CARD_VARIANTS } from './options';

export function CardsScreen() {
  const [selectedCard, setSelectedCard] = useState<string>();
  const [typed, setTyped] = useState('');
  return (
    <GalleryScreen title="Cards">
      {CARD_COLORS.map((color) => (
        <Box key={color} marginBottom="l">
          <FieldsSectionTitle marginBottom="s">{color}</FieldsSectionTitle>
          {CARD_VARIANTS.map((variant) => (
            <Card key={variant} color={color} variant={variant} marginBottom="s">
              <Box flexDirection="row" alignItems="center" justifyContent="space-between">
                <CardText variant="heading3" fontFamily="bold">
                  Title
                </CardText>
                <CardHandle aria-label={`${color} ${variant}`} />
              </Box>
              <CardText>text</CardText>
            </Card>
          ))}
        </Box>
      ))}
      {CARD_SELECTABLE_COLORS.map((color) => (
        <Box key={color} marginBottom="l">
          <FieldsSectionTitle marginBottom="s">{color}</FieldsSectionTitle>
          <CardSelectable
            color={color}
            padding="m"
            isSelected={color === selectedCard}
            onPress={() => setSelectedCard(color)}
          >
            <CardSelectableText variant="heading3" fontFamily="bold">
              Title
            </CardSelectableText>
            <CardSelectableText>text</CardSelectableText>
            {color === selectedCard && (
              <TextField
                marginTop="s"
                textInputProps={{ 'aria-label': 'Field', value: typed, onChangeText: setTyped }}
              />
            )}
          </CardSelectable>
        </Box>
      ))}
    </GalleryScreen>
  );
}
