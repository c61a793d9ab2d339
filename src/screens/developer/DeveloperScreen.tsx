import { ListItem, ListItemTitle } from '@/components/lists/ListItem';
import { Box } from '@/components/primitives/Box';
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { DEVELOPER_SCREENS, type DeveloperRoutes } from './developerRoutes';
import { ForceCrashButton } from './ForceCrashButton';
import { GalleryScreen } from './GalleryScreen';
import { ToastsRow } from './ToastsRow';

export function DeveloperScreen() {
  const navigation = useNavigation<NavigationProp<DeveloperRoutes>>();
  return (
    <GalleryScreen title="Dev Menu">
      <Box gap="s">
        {DEVELOPER_SCREENS.map((name) => (
          <ListItem key={name} backgroundColor="surface" onPress={() => navigation.navigate(name)}>
            <ListItemTitle>{name}</ListItemTitle>
          </ListItem>
        ))}
      </Box>
      <ToastsRow />
      <ForceCrashButton marginTop="m" />
    </GalleryScreen>
  );
}
