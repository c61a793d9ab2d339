import type { ConnectedStackRoutes } from '@/app/routes';
import { ACCESSIBILITY_NAMES } from '@/components/accessibilityNames';
import { PressableHighlight } from '@/components/buttons/PressableHighlight';
import { TextField } from '@/components/fields/TextField';
import { TEXT_FIELD_MIN_HEIGHT } from '@/components/fields/textFieldConstants';
import { CONTENT_WIDTH } from '@/components/page/contentWidth';
import { FadeAbove } from '@/components/page/EdgeFade';
import { AnimatedBox } from '@/components/primitives/AnimatedBox';
import { SvgIcon } from '@/components/primitives/SvgIcon';
import { SPRING_CONFIG_PRESETS } from '@/components/theme/springs';
import type { ColorRole } from '@/components/theme/colors';
import { useTheme } from '@/components/theme/useTheme';
import { useTranslation } from '@/i18n/useTranslation';
import { operatingSystem } from '@/platform/system';
import SendIcon from '@assets/icons/send.svg';
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import type { TextInput } from 'react-native';
import { useAnimatedStyle, useSharedValue, withDelay, withSpring, withTiming } from 'react-native-reanimated';
import { useOutbox, useUnsent } from '../outbox';
import { useSendMessage } from './useSendMessage';

const LINE_HEIGHT = 24;
const MAX_LINES = 6;
const ICON_SIZE = 21;

/** For this time after a message was sent, in milliseconds, iOS may still correct its last word. */
const CORRECTION_TIME = 300;

interface NewMessageFieldProps {
  rideId: number;
  conversationId: number;
  /** A text to prefill, below what was typed already. */
  initialMessage?: string;
  ground: ColorRole;
  /** The part of the safe area that lies below the field. */
  bottomInset: number;
}

/** The text field and the send button below a conversation. */
export function NewMessageField({
  rideId,
  conversationId,
  initialMessage,
  ground,
  bottomInset,
}: NewMessageFieldProps) {
  const { t } = useTranslation('conversations', { keyPrefix: 'conversation.inputCard.textField' });
  const { spacing } = useTheme();
  const input = useRef<TextInput>(null);
  const entrance = useEntrance();

  const outbox = useOutbox(conversationId);
  const draft = useUnsent(conversationId, (unsent) => unsent.draft);
  const navigation = useNavigation<NavigationProp<ConnectedStackRoutes, 'Conversation'>>();
  const takeInitialMessage = useEffectEvent(() => {
    if (initialMessage === undefined) return;
    const { draft: typed } = outbox.read();
    if (!typed.includes(initialMessage))
      outbox.write({ draft: [typed, initialMessage].filter(Boolean).join('\n') });
    // Clear the parameter, so that the same text can be prefilled again later.
    navigation.setParams({ initialMessage: undefined });
  });
  useLayoutEffect(() => takeInitialMessage(), [initialMessage]);

  const sendMessage = useSendMessage({ rideId, conversationId });
  const sentAt = useRef(-Infinity);
  const send = () => {
    // Read the store instead of the rendered `draft`, so that two quick presses send one message.
    const { draft: text } = outbox.read();
    if (text) {
      sendMessage(text);
      sentAt.current = performance.now();
    }
    input.current?.focus();
  };

  const write = (text: string) => {
    // A correction brings the sent text back into the empty field: ignore it, but keep a first letter.
    const isJustSent = performance.now() - sentAt.current < CORRECTION_TIME;
    if (operatingSystem === 'ios' && isJustSent && text.length > 1) return;
    outbox.write({ draft: text });
  };

  return (
    <AnimatedBox
      paddingHorizontal="sToM"
      style={[CONTENT_WIDTH, entrance, { paddingBottom: spacing.sToM + bottomInset }]}
    >
      <FadeAbove color={ground} />
      <TextField
        ref={input}
        textInputProps={{
          multiline: true,
          placeholder: t('placeholder'),
          'aria-label': t('placeholder'),
          value: draft,
          onChangeText: write,
          style: { lineHeight: LINE_HEIGHT, maxHeight: MAX_LINES * LINE_HEIGHT + 2 * spacing.sToM },
        }}
        afterInput={
          <PressableHighlight
            aria-label={ACCESSIBILITY_NAMES.sendMessage}
            height={TEXT_FIELD_MIN_HEIGHT}
            justifyContent="center"
            hitSlop={{ top: 8, bottom: 8, left: 20, right: 20 }}
            onPress={send}
          >
            <SvgIcon icon={SendIcon} width={ICON_SIZE} height={ICON_SIZE} color="primary" />
          </PressableHighlight>
        }
      />
    </AnimatedBox>
  );
}

const ENTRANCE_DELAY = 100;
const ENTRANCE_OFFSET = 25;

function useEntrance() {
  const offset = useSharedValue(ENTRANCE_OFFSET);
  const opacity = useSharedValue(0);
  useEffect(() => {
    offset.set(withDelay(ENTRANCE_DELAY, withSpring(0, SPRING_CONFIG_PRESETS.slow)));
    opacity.set(withDelay(ENTRANCE_DELAY, withTiming(1, { duration: 200 })));
  }, [offset, opacity]);

  return useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [{ translateY: offset.get() }],
  }));
}
