import type { RouteOf } from '@/app/routes';
import { Loading } from '@/components/buttons/Loading';
import { useLostPhotosToast } from '@/components/pickers/useLostPhotosToast';
import { Box } from '@/components/primitives/Box';
import { Analytics, AnalyticsEventType } from '@/core/analytics';
import { applicationStore } from '@/core/applicationStore';
import type { PublishRideType } from '@/core/store/publishingSlice';
import { createWizardStack } from '@/forms/wizard/createWizardStack';
import { useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { dropStrayPhotos, getDraft, getInitialStep, hasPhotos, restoreDraftPhotos } from './drafts';
import { getPublishRideWizardData } from './getPublishRideWizardData';
import { DEFAULT_KIND_VALUE } from './kinds';
import { PublishRideStackContext } from './PublishRideStackContext';
import { PublishRideStepScreen } from './PublishRideStepScreen';

const PublishRideWizardStack = createWizardStack('PublishRideStep', PublishRideStepScreen);

/** The publishing wizard. It resumes the draft if there is one. */
export function PublishRideStack() {
  const { rideType, fromScreen } = useRoute<RouteOf<'PublishRegularRideStack'>>().params;
  const isReady = useDraftReady(rideType as PublishRideType);

  useEffect(() => {
    void Analytics.logEvent(AnalyticsEventType.RideCreationStart, { currentScreen: fromScreen });
  }, [fromScreen]);

  return isReady ? (
    <PublishRideWizard rideType={rideType as PublishRideType} />
  ) : (
    <Box flex={1} alignItems="center" justifyContent="center">
      <Loading />
    </Box>
  );
}

function PublishRideWizard({ rideType }: { rideType: PublishRideType }) {
  const [draft] = useState(() => getDraft(rideType));
  const [kind, setKind] = useState(draft?.steps?.kind?.kind ?? DEFAULT_KIND_VALUE);
  const [knowsVolume, setKnowsVolume] = useState(draft?.steps?.relocationVolume?.knowsVolume ?? false);
  const [initialStep] = useState(() =>
    getInitialStep(getPublishRideWizardData({ rideType, kind, knowsVolume }), draft, rideType),
  );

  return (
    <PublishRideStackContext value={{ kind, setKind, knowsVolume, setKnowsVolume }}>
      <PublishRideWizardStack initialParams={{ rideType, step: initialStep }} />
    </PublishRideStackContext>
  );
}

/** Removes a draft that has been published. Otherwise restores its photos before the wizard opens. */
function useDraftReady(rideType: PublishRideType): boolean {
  const showLostPhotosToast = useLostPhotosToast();
  const [isReady, setIsReady] = useState(() => {
    if (getDraft(rideType)?.hasBeenPublished) applicationStore.getState().removePublishRideDraft(rideType);
    return !hasPhotos(getDraft(rideType));
  });

  const findPhotos = useEffectEvent(async () => {
    if (isReady) return;
    const lostPhotos = await restoreDraftPhotos(rideType).catch(() => 1);
    if (lostPhotos > 0) showLostPhotosToast();
  });
  useEffect(() => {
    void findPhotos().then(() => {
      setIsReady(true);
      return dropStrayPhotos();
    });
  }, []);

  return isReady;
}
