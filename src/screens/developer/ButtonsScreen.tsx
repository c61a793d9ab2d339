import { Button } from '@/components/buttons/Button';
import { FieldsSectionTitle } from '@/components/page/FieldsSectionTitle';
import { Box } from '@/components/primitives/Box';
import { GalleryScreen } from './GalleryScreen';
import { BUTTON_COLORS, BUTTON_VARIANTS } from './options';

export function ButtonsScreen() {
  return (
    <GalleryScreen title="Buttons">
      {BUTTON_COLORS.map((color) => (
        <Box key={color} marginBottom="m">
          <FieldsSectionTitle>{color}</FieldsSectionTitle>
          {BUTTON_VARIANTS.map((variant) => (
            <Box key={variant}>
              <Button color={color} variant={variant} marginTop="s">
                {variant}
              </Button>
              <Button color={color} variant={variant} marginTop="s" disabled>
                {`${variant} disabled`}
              </Button>
            </Box>
          ))}
        </Box>
      ))}
    </GalleryScreen>
  );
}
