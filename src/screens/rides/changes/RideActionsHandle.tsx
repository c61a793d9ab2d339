import type { Offer } from '@/api/records/offer';
import type { Ride } from '@/api/records/ride';
import { ACCESSIBILITY_NAMES } from '@/components/accessibilityNames';
import { PressableHighlight, type PressableHighlightProps } from '@/components/buttons/PressableHighlight';
import { EditRideButton } from '@/components/navigation/EditRideButton';
import { Box } from '@/components/primitives/Box';
import { SvgIcon } from '@/components/primitives/SvgIcon';
import { BottomModal } from '@/components/sheets/BottomModal';
import type { BottomModalHandle } from '@/components/sheets/types';
import { useCurrentUserId } from '@/session/useCurrentUser';
import ActionsIcon from '@assets/icons/actions.svg';
import { Fragment, type ReactNode, useRef } from 'react';
import { CancelDeliveryButton } from './cancellation/CancelDeliveryButton';
import { CancelOfferButton } from './CancelOfferButton';
import { DeleteRideButton } from './DeleteRideButton';
import { getRideActions, type RideAction } from '../states/getRideActions';
import { OtherRequestButton } from './OtherRequestButton';
import { ReportAClaimButton } from './ReportAClaimButton';
import { RepublishRideButton } from './RepublishRideButton';

interface ActionRecords {
  ride: Ride;
  offer?: Offer;
  isRideOwner: boolean;
}

const ELEMENTS: Record<RideAction, (records: ActionRecords) => ReactNode> = {
  Edit: ({ ride }) => <EditRideButton rideId={ride.id} />,
  Delete: ({ ride }) => <DeleteRideButton ride={ride} />,
  CancelDelivery: ({ ride, offer, isRideOwner }) =>
    offer && <CancelDeliveryButton rideId={ride.id} offerId={offer.id} isRideOwner={isRideOwner} />,
  CancelOffer: ({ ride, offer }) => offer && <CancelOfferButton rideId={ride.id} offerId={offer.id} />,
  Republish: ({ ride }) => <RepublishRideButton ride={ride} displayIcon />,
  ReportAClaim: ({ isRideOwner }) => <ReportAClaimButton isOwner={isRideOwner} />,
  OtherRequest: () => <OtherRequestButton />,
};

const ICON_SIZE = 18;

interface RideActionsHandleProps extends Omit<PressableHighlightProps, 'onPress' | 'children'> {
  ride: Ride | undefined;
  offer: Offer | undefined;
}

/** The button that opens the menu of a ride. Renders nothing if the menu would be empty. */
export function RideActionsHandle({ ride, offer, ...props }: RideActionsHandleProps) {
  const currentUserId = useCurrentUserId();
  const modal = useRef<BottomModalHandle>(null);
  const isRideOwner = ride !== undefined && ride.owner_id === currentUserId;
  const actions = getRideActions({ ride, offer, isRideOwner });

  if (!ride || actions.length === 0) return null;
  return (
    <>
      <PressableHighlight
        aria-label={ACCESSIBILITY_NAMES.rideActions}
        hitSlop={13}
        {...props}
        onPress={() => modal.current?.present()}
      >
        <SvgIcon icon={ActionsIcon} width={ICON_SIZE} height={ICON_SIZE} color="primary" />
      </PressableHighlight>
      <BottomModal ref={modal} name="ride-actions" aria-label={ACCESSIBILITY_NAMES.rideActions}>
        <Box gap="s">
          {actions.map((action) => (
            <Fragment key={action}>{ELEMENTS[action]({ ride, offer, isRideOwner })}</Fragment>
          ))}
        </Box>
      </BottomModal>
    </>
  );
}
