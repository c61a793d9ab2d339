import type { RouteOf } from '@/app/routes';
import type { Ride } from '@/api/records/ride';
import { Loading } from '@/components/buttons/Loading';
import { FailedRead } from '@/components/page/FailedRead';
import { Box } from '@/components/primitives/Box';
import { Text } from '@/components/primitives/Text';
import { createWizardStack } from '@/forms/wizard/createWizardStack';
import { StepHeader } from '@/forms/wizard/StepHeader';
import { useStepsValues } from '@/forms/wizard/useStepsValues';
import { useTranslation } from '@/i18n/useTranslation';
import { useRide } from '@/queries/useRide';
import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { PublishRideStackContext } from '../PublishRideStackContext';
import type { RideStepsValues } from '../stepsValues';
import { EditRideStackContext } from './EditRideStackContext';
import { EditRideStepScreen } from './EditRideStepScreen';
import { getEditRideWizardData } from './getEditRideWizardData';
import type { SavedRide } from './saveRide';
import { getKindFromRideEnvironment, transformRideToRideStepsValues } from './transformRideToRideStepsValues';

const EditRideWizardStack = createWizardStack('EditRideStep', EditRideStepScreen);

/** Edits a published ride with the steps of the publishing wizard. */
export function EditRideStack() {
  const { t } = useTranslation();
  const { rideId } = useRoute<RouteOf<'EditRideStack'>>().params;
  const { data, isFetching, error, refetch } = useRide({ rideId });
  // Keep the first answer: a refetch must not replace what the owner has typed.
  const [ride, setRide] = useState<Ride>();
  if (!ride && data && !isFetching) setRide(data);

  if (ride && isEditable(ride)) return <EditRideWizard ride={ride} />;
  return (
    <Box flex={1} backgroundColor="background">
      <StepHeader showGoBackTouchable />
      <Box flex={1} alignItems="center" justifyContent="center" padding="m">
        {ride && <Text role="alert">{t('anErrorOccurred')}</Text>}
        {!ride && (error ? <FailedRead error={error} refetch={refetch} /> : <Loading />)}
      </Box>
    </Box>
  );
}

/** The kinds of rides that can be edited. The server also has others, which the steps cannot show. */
const EDITABLE_ENVIRONMENTS: Ride['environment'][] = ['objects', 'relocation', 'vehicule'];

const isEditable = ({ is_automatic, environment }: Ride) =>
  !is_automatic && EDITABLE_ENVIRONMENTS.includes(environment);

function EditRideWizard({ ride }: { ride: Ride }) {
  const kind = getKindFromRideEnvironment(ride.environment);
  const [knowsVolume, setKnowsVolume] = useState(Boolean(ride.volume));
  const [saved] = useState<SavedRide>(() => ({ ride, photoIds: {} }));
  const { stepsValues, setStepValues } = useStepsValues(() => ({ ...transformRideToRideStepsValues(ride) }));
  const [initialStep] = useState(() => Object.keys(getEditRideWizardData({ kind, knowsVolume }))[0]!);

  return (
    <PublishRideStackContext value={{ kind, knowsVolume, setKnowsVolume }}>
      <EditRideStackContext
        value={{ ride, saved, stepsValues: stepsValues as RideStepsValues, setStepValues }}
      >
        <EditRideWizardStack initialParams={{ step: initialStep, rideId: ride.id }} />
      </EditRideStackContext>
    </PublishRideStackContext>
  );
}
