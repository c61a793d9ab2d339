import type { Message } from '@/api/records/message';
import { useGoToTab } from '@/components/navigation/useGoToTab';
import { Anchor } from '@/components/page/Anchor';
import { openUrl } from '@/components/page/openUrl';
import { Box } from '@/components/primitives/Box';
import { Text } from '@/components/primitives/Text';
import { useNavigation } from '@react-navigation/native';
import { getLinkTarget, type LinkTarget } from './getLinkTarget';
import { readMarkup } from './readMarkup';

const FONT_SIZE = 12;

/** A message of the marketplace itself, across the whole width of the list. */
export function SystemMessage({ message }: { message: Message }) {
  const openTarget = useOpenTarget();
  return (
    <Box
      alignItems="center"
      marginTop="m"
      paddingVertical="s"
      paddingHorizontal="m"
      backgroundColor="conversationSystemMessageBackground"
    >
      <Text textAlign="center" fontSize={FONT_SIZE}>
        {readMarkup(message.message).map(({ text, isStrong, href }, index) => {
          const target = href ? getLinkTarget(href) : undefined;
          const fontFamily = isStrong ? 'semiBold' : undefined;
          return target ? (
            <Anchor
              key={index}
              color="highlighted"
              fontFamily={fontFamily}
              onPress={() => openTarget(target)}
            >
              {text}
            </Anchor>
          ) : (
            <Text key={index} fontFamily={fontFamily}>
              {text}
            </Text>
          );
        })}
      </Text>
    </Box>
  );
}

function useOpenTarget() {
  const navigation = useNavigation();
  const goToTab = useGoToTab();
  return (target: LinkTarget) => {
    // Ignore a failure, as on a device without an app for mails or calls.
    if ('url' in target) void openUrl(target.url).catch(() => {});
    else if (target.screen === 'Ride') navigation.navigate('Ride', { rideId: target.rideId });
    else if (target.screen === 'PublicUserProfile')
      navigation.navigate('PublicUserProfile', { userId: target.userId });
    else
      goToTab({
        screen: 'CurrentUserProfileStack',
        params: { screen: 'Transactions', initial: false },
      });
  };
}
