import { useTranslation } from '@/i18n/useTranslation';
import PencilIcon from '@assets/icons/pencil.svg';
import { useNavigation } from '@react-navigation/native';
import { Button, type ButtonProps } from '../buttons/Button';
import { useBottomModal } from '../sheets/useBottomModal';

interface EditRideButtonProps extends Omit<ButtonProps, 'onPress'> {
  rideId: number;
  displayIcon?: boolean;
}

/** Opens the editing of a ride, after closing all sheets. */
export function EditRideButton({ rideId, displayIcon = false, children, ...props }: EditRideButtonProps) {
  const { t } = useTranslation('commons', { keyPrefix: 'editRideButton' });
  const navigation = useNavigation();
  const { dismissAll } = useBottomModal();

  const editRide = () => {
    dismissAll();
    navigation.navigate('EditRideStack', { rideId });
  };
  return (
    <Button
      variant="contained"
      startIcon={displayIcon ? PencilIcon : undefined}
      {...props}
      onPress={editRide}
    >
      {children || t('label')}
    </Button>
  );
}
