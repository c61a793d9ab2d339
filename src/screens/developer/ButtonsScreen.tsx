import { Button } from '@/components/buttons/Button';
import { IconButton } from '@/components/buttons/IconButton';
import { FieldsSectionTitle } from '@/components/page/FieldsSectionTitle';
import { Box } from '@/components/primitives/Box';
import BellIcon from '@assets/icons/bell.svg';
import { GalleryScreen } from './GalleryScreen';
import { BUTTON_COLORS, BUTTON_VARIANTS } from './options';

export function ButtonsScreen() {
  return (
    <GalleryScreen title="Buttons" actions={<IconButton icon={BellIcon} aria-label="Action" />}>
      {BUTTON_COLORS.map((color) => (
        <Box key={color} marginBottom="l">
          <FieldsSectionTitle marginBottom="s">{color}</FieldsSectionTitle>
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
