import type { CurrentUserProfileRoutes, NavigationWithin } from '@/app/routes';
import type { UserRole } from '@/api/enumerations/users';
import { Button } from '@/components/buttons/Button';
import { Box, type BoxProps } from '@/components/primitives/Box';
import { Text } from '@/components/primitives/Text';
import type { BottomModalHandle } from '@/components/sheets/types';
import { RichText } from '@/i18n/RichText';
import { useTranslation } from '@/i18n/useTranslation';
import { signOut } from '@/session/signOut';
import { useCurrentUser } from '@/session/useCurrentUser';
import { getCustomerRole } from '@/session/userRelation';
import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { MenuItem } from '../MenuItem';
import { useOpenSignedInPage } from '../webHandOff';
import { computeProfileCompletion } from './profileCompletion';
import { SwitchCustomerRoleModal } from './SwitchCustomerRoleModal';

type SettingsEntry = 'informations' | 'notifications' | 'switchSubRole' | 'usefulInfos';

const SETTINGS_ENTRIES_BY_ROLE: Partial<Record<UserRole, SettingsEntry[]>> = {
  customer: ['informations', 'notifications', 'switchSubRole', 'usefulInfos'],
  shop_owner: ['informations', 'notifications', 'usefulInfos'],
  company_owner: ['informations', 'notifications', 'usefulInfos'],
};

const NOTIFICATIONS_PATH = '/my-account/my-profile/notifications';

export function CurrentUserProfileSettings(props: BoxProps) {
  const { t } = useTranslation('profile', { keyPrefix: 'currentUserProfile.settings' });
  const { t: tCommons } = useTranslation();
  const navigation = useNavigation<NavigationWithin<CurrentUserProfileRoutes>>();
  const openSignedInPage = useOpenSignedInPage();
  const switchModal = useRef<BottomModalHandle>(null);
  const { currentUser } = useCurrentUser();
  const customerRole = getCustomerRole(currentUser);

  const entries = {
    informations: {
      title: t('cards.informations'),
      percent: currentUser ? computeProfileCompletion(currentUser) : 0,
      onPress: () => navigation.navigate('Infos'),
    },
    notifications: {
      title: t('cards.notifications'),
      onPress: () => openSignedInPage(NOTIFICATIONS_PATH),
    },
    switchSubRole: {
      title: t(`cards.switchSubRole.${customerRole}`),
      onPress: () => switchModal.current?.present(),
    },
    usefulInfos: {
      title: t('cards.usefulInfos'),
      onPress: () => navigation.navigate('UsefulInfos'),
    },
  };

  return (
    <Box {...props}>
      <Text role="heading" variant="heading3" color="highlighted" marginBottom="m">
        {t('title')}
      </Text>
      <Box gap="s">
        {((currentUser && SETTINGS_ENTRIES_BY_ROLE[currentUser.role]) ?? []).map((name) => (
          <SettingsItem key={name} {...entries[name]} />
        ))}
      </Box>
      <Button
        variant="contained"
        color="secondary"
        alignSelf="center"
        marginTop="lToXl"
        onPress={() => signOut()}
      >
        {tCommons('signOut')}
      </Button>
      {currentUser?.role === 'customer' && <SwitchCustomerRoleModal ref={switchModal} />}
    </Box>
  );
}

interface SettingsItemProps {
  title: string;
  percent?: number;
  onPress: () => unknown;
}

function SettingsItem({ title, percent, onPress }: SettingsItemProps) {
  const { t } = useTranslation('profile', { keyPrefix: 'currentUserProfile.settings.cards' });
  return (
    <MenuItem
      onPress={onPress}
      title={
        <>
          {title}
          {percent ? (
            <RichText
              t={t}
              i18nKey="percent"
              values={{ percent }}
              components={{ Highlighted: <Text fontFamily="medium" color="primary" /> }}
            />
          ) : null}
        </>
      }
    />
  );
}
