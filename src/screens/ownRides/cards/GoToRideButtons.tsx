import type { StackNavigation } from '@/app/routes';
import { Button, type ButtonProps } from '@/components/buttons/Button';
import { useTranslation } from '@/i18n/useTranslation';
import MessageIcon from '@assets/icons/conversations.svg';
import RideIcon from '@assets/icons/package-search.svg';
import { useNavigation } from '@react-navigation/native';

interface GoToRideButtonProps extends Omit<ButtonProps, 'onPress'> {
  rideId: number;
  displayIcon?: boolean;
}

export function GoToRideButton({ rideId, displayIcon = false, children, ...props }: GoToRideButtonProps) {
  const { t } = useTranslation('commons', { keyPrefix: 'goToRideButton' });
  const navigation = useNavigation<StackNavigation>();
  return (
    <Button
      variant="contained"
      startIcon={displayIcon ? RideIcon : undefined}
      {...props}
      onPress={() => navigation.navigate('Ride', { rideId })}
    >
      {children || t('label')}
    </Button>
  );
}

/** Leads the owner of a ride to what carriers propose for it. */
export function GoToRideProposalsButton({
  rideId,
  offersCount,
  displayIcon = false,
  children,
  ...props
}: GoToRideButtonProps & { offersCount: number }) {
  const { t } = useTranslation('commons', { keyPrefix: 'goToRideProposalsButton' });
  const navigation = useNavigation<StackNavigation>();
  return (
    <Button
      variant="contained"
      startIcon={displayIcon ? MessageIcon : undefined}
      {...props}
      onPress={() =>
        navigation.navigate('RideProposalsAndMatchingRoutes', { rideId, initialTab: 'proposals' })
      }
    >
      {children || t('label', { count: offersCount })}
    </Button>
  );
}
