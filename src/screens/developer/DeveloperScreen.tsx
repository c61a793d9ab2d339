import { Button, type ButtonProps } from '@/components/buttons/Button';
import { ListItem, ListItemTitle } from '@/components/lists/ListItem';
import { Box } from '@/components/primitives/Box';
import { Text } from '@/components/primitives/Text';
import { TOAST_TYPES } from '@/components/toast/types';
import { useToast } from '@/components/toast/useToast';
import { upperFirst } from '@/components/upperFirst';
import { useTranslation } from '@/i18n/useTranslation';
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { DEVELOPER_SCREENS, type DeveloperRoutes } from './developerRoutes';
import { GalleryScreen } from './GalleryScreen';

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

/** Throws an error that no code catches, to show how the app handles it. */
function ForceCrashButton(props: Omit<ButtonProps, 'children' | 'onPress'>) {
  const crash = () => {
    const absent = undefined as unknown as { member: string };
    return absent.member;
  };
  return (
    <Button variant="contained" color="primary" {...props} onPress={crash}>
      Force crash
    </Button>
  );
}

function ToastsRow() {
  const { t } = useTranslation();
  const { showToast, dismissToast } = useToast();
  return (
    <Box
      flexDirection="row"
      flexWrap="wrap"
      alignItems="center"
      justifyContent="space-evenly"
      gap="s"
      marginTop="m"
    >
      <Text color="highlighted">Toasts :</Text>
      {TOAST_TYPES.map((type) => (
        <Button
          key={type}
          color="tertiary"
          variant="outlined"
          onPress={() =>
            showToast({
              type,
              title: 'An error occurred!',
              subTitle: t('pleaseContactSupport'),
              onPress: dismissToast,
            })
          }
        >
          {upperFirst(type)}
        </Button>
      ))}
    </Box>
  );
}
