import { PressableHighlight } from '@/components/buttons/PressableHighlight';
import { Card, CardText } from '@/components/cards/Card';
import { useGoToPublishRideHandlers } from '@/components/navigation/GoToPublishRideScreenButton';
import { useGoToTab } from '@/components/navigation/useGoToTab';
import { Link } from '@/components/page/Link';
import { Box, type BoxProps } from '@/components/primitives/Box';
import { Text } from '@/components/primitives/Text';
import { RichText } from '@/i18n/RichText';
import { useTranslation } from '@/i18n/useTranslation';
import { CreateNewRoutePressable } from '@/screens/routes/creation/CreateNewRoutePressable';
import { useCurrentUserRoles } from '@/session/userRelation';
import { type FirstStep, getFirstStep } from './dashboard';

/** A fact about the marketplace, for users without activity. */
export function DidYouKnowSection(props: BoxProps) {
  const { t } = useTranslation('profile', { keyPrefix: 'currentUserProfile.dashboard.didYouKnow' });
  const { role } = useCurrentUserRoles();
  if (role !== 'customer' && role !== 'shop_owner' && role !== 'company_owner') return null;

  return (
    <Card color="secondary" {...props}>
      <CardText variant="heading3" marginBottom="s">
        {t(role === 'company_owner' ? 'titleCompanyOwner' : 'title')}
      </CardText>
      <CardText>
        <RichText
          t={t}
          i18nKey={`description.${role}`}
          components={{ Highlighted: <CardText fontFamily="bold" /> }}
        />
      </CardText>
    </Card>
  );
}

/** Proposes a first step to users without activity. */
export function NoActivity() {
  const { t } = useTranslation('profile', { keyPrefix: 'currentUserProfile.dashboard.noActivity' });
  return (
    <Box
      alignItems="center"
      gap="m"
      borderWidth={1}
      borderColor="secondary"
      borderRadius="s"
      paddingVertical="sToM"
      paddingHorizontal="s"
    >
      <Text textAlign="center">{t('title')}</Text>
      <NoActivityLinks />
    </Box>
  );
}

function NoActivityLinks() {
  const publishRide = useGoToPublishRideHandlers();
  const goToTab = useGoToTab();
  const step = getFirstStep(useCurrentUserRoles());

  if (step === 'publishRide') return <StepLink step={step} onPress={publishRide.onPress} />;
  if (step === 'seeRides') return <StepLink step={step} onPress={() => goToTab({ screen: 'RidesSearch' })} />;
  return step ? (
    <CreateNewRoutePressable>
      {({ onPress }) => <StepLink step={step} onPress={onPress} />}
    </CreateNewRoutePressable>
  ) : null;
}

function StepLink({ step, onPress }: { step: FirstStep; onPress: () => void }) {
  const { t } = useTranslation('profile', { keyPrefix: 'currentUserProfile.dashboard.noActivity' });
  return (
    <PressableHighlight role="link" hitSlop={12} onPress={onPress}>
      <Link color="primary" displayArrow={false}>
        {t(step)}
      </Link>
    </PressableHighlight>
  );
}
