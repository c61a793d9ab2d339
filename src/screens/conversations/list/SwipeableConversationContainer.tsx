import { useServerAction } from '@/components/actions/useServerAction';
import { AnimatedBox } from '@/components/primitives/AnimatedBox';
import { Box } from '@/components/primitives/Box';
import { SvgIcon } from '@/components/primitives/SvgIcon';
import { Text } from '@/components/primitives/Text';
import { useToast } from '@/components/toast/useToast';
import { useTranslation } from '@/i18n/useTranslation';
import { playImpact } from '@/platform/haptics';
import type { ListedConversation } from '@/queries/paged/useInfiniteConversations';
import TrashIcon from '@assets/icons/trash.svg';
import { type ReactNode, useState } from 'react';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { deleteConversations } from './deleteConversations';
import { useConversationsSelection } from './SelectionContext';

/** A row that is released beyond this part of its width is deleted. */
const DELETION_THRESHOLD = 0.8;
const MIN_MOVEMENT = 5;
/** The part of the finger's movement that a row follows when it cannot be deleted. */
const RESISTANCE = 0.1;
const ICON_SIZE = 22;

interface SwipeableConversationContainerProps {
  conversation: ListedConversation;
  /** Rows ignore presses unless `isAtRest()`: the end of a swipe counts as a press too. */
  children: (isAtRest: () => boolean) => ReactNode;
}

/** Deletes a conversation when its row is swiped to either side. */
export function SwipeableConversationContainer({
  conversation,
  children,
}: SwipeableConversationContainerProps) {
  const { canDelete } = useConversationsSelection();
  const [hasMoved, setHasMoved] = useState(false);
  const [isLeaving, setIsLeaving] = useState(false);
  const width = useSharedValue(0);
  const offset = useSharedValue(0);
  const isBeyondThreshold = useSharedValue(false);
  const movement = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }));

  const deletion = useDeleteConversation(conversation);
  const leave = async () => {
    const isDeleted = await deletion.run();
    if (isDeleted) return;
    offset.set(0);
    setIsLeaving(false);
  };
  const tap = () => void playImpact('heavy');

  const pan = Gesture.Pan()
    .enabled(!isLeaving)
    .activeOffsetX([-MIN_MOVEMENT, MIN_MOVEMENT])
    .failOffsetY([-MIN_MOVEMENT, MIN_MOVEMENT])
    .onStart(() => {
      scheduleOnRN(setHasMoved, canDelete);
    })
    .onUpdate(({ translationX }) => {
      const distance = canDelete ? translationX : translationX * RESISTANCE;
      offset.set(distance);
      const isBeyond = Math.abs(distance) >= DELETION_THRESHOLD * width.get();
      if (isBeyond && !isBeyondThreshold.get()) scheduleOnRN(tap);
      isBeyondThreshold.set(isBeyond);
    })
    .onEnd(() => {
      if (!isBeyondThreshold.get()) {
        offset.set(withTiming(0));
        return;
      }
      scheduleOnRN(setIsLeaving, true);
      offset.set(
        withTiming(Math.sign(offset.get()) * width.get(), undefined, (isFinished) => {
          if (isFinished) scheduleOnRN(leave);
        }),
      );
    });

  return (
    <Box overflow="hidden" onLayout={({ nativeEvent }) => width.set(nativeEvent.layout.width)}>
      <GestureDetector gesture={pan} touchAction="pan-y">
        <AnimatedBox style={movement}>
          {hasMoved && <SwipeableDeleteConversation side="left" />}
          {children(() => !isLeaving && offset.get() === 0)}
          {hasMoved && <SwipeableDeleteConversation side="right" />}
        </AnimatedBox>
      </GestureDetector>
    </Box>
  );
}

/** The red area that appears beside a row while the row is swiped. */
function SwipeableDeleteConversation({ side }: { side: 'left' | 'right' }) {
  const { t } = useTranslation('conversations', { keyPrefix: 'searchableConversations.listItem.swipe' });
  return (
    <Box
      aria-hidden
      position="absolute"
      top={0}
      bottom={0}
      padding="m"
      justifyContent="center"
      alignItems={side === 'left' ? 'flex-end' : 'flex-start'}
      backgroundColor="error"
      {...(side === 'left' ? { left: '-100%', right: '100%' } : { left: '100%', right: '-100%' })}
    >
      <Box alignItems="center">
        <SvgIcon icon={TrashIcon} width={ICON_SIZE} height={ICON_SIZE} color="errorContrast" />
        <Text color="errorContrast" marginTop="s">
          {t('delete.label')}
        </Text>
      </Box>
    </Box>
  );
}

function useDeleteConversation({ id, ride }: ListedConversation) {
  const { t } = useTranslation();
  const { t: tDelete } = useTranslation('conversations', {
    keyPrefix: 'searchableConversations.listItem.swipe.delete',
  });
  const { showToast } = useToast();
  const { onDeleted } = useConversationsSelection();
  return useServerAction({
    action: () =>
      deleteConversations({ selectedConversations: [{ conversationId: id, rideId: ride.id }], t }),
    onDone: () => {
      showToast({ type: 'success', title: tDelete('success.title') });
      onDeleted?.([id]);
    },
    onFailed: () => showToast({ type: 'error', title: tDelete('error.title') }),
  });
}
