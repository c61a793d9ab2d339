import { Button } from '@/components/buttons/Button';
import { Box } from '@/components/primitives/Box';
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import type { DeveloperRoutes } from '../developerRoutes';
import { GalleryScreen } from '../GalleryScreen';
import { FIELD_STATES } from './fieldStates';

export function FormsScreen() {
  const { navigate } = useNavigation<NavigationProp<DeveloperRoutes>>();
  return (
    <GalleryScreen title="Forms">
      <Box gap="s">
        {FIELD_STATES.map((state) => (
          <Button
            key={state}
            variant="contained"
            color="secondary"
            onPress={() => navigate('FormFields', { state })}
          >
            {`Fields, ${state}`}
          </Button>
        ))}
        <Button variant="contained" marginTop="m" onPress={() => navigate('FormWizard', { step: 'name' })}>
          Wizard
        </Button>
        <Button variant="outlined" onPress={() => navigate('FormWizard', { step: 'message' })}>
          Wizard, third step
        </Button>
      </Box>
    </GalleryScreen>
  );
}
