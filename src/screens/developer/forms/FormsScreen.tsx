import { Button } from '@/components/buttons/Button';
import { Box } from '@/components/primitives/Box';
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import type { DeveloperRoutes } from '../developerRoutes';
import { GalleryScreen } from '../GalleryScreen';

export function FormsScreen() {
  const { navigate } = useNavigation<NavigationProp<DeveloperRoutes>>();
  return (
    <GalleryScreen title="Forms">
      <Box gap="s">
        <Button variant="contained" onPress={() => navigate('FormWizard', { step: 'name' })}>
          Wizard
        </Button>
        <Button variant="outlined" onPress={() => navigate('FormWizard', { step: 'message' })}>
          Wizard, third step
        </Button>
      </Box>
    </GalleryScreen>
  );
}
