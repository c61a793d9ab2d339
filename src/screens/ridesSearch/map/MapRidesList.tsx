import type { Ride } from '@/api/records/ride';
import { PressableHighlight } from '@/components/buttons/PressableHighlight';
import { HORIZONTAL } from '@/components/lists/horizontal';
import { useToday } from '@/components/lists/useToday';
import { SHADOW_PROPS } from '@/components/primitives/shadow';
import { RidesSearchListItem } from '@/components/rides/RidesSearchListItem';
import { useTheme } from '@/components/theme/useTheme';
import { useWindowDimensions } from '@/components/theme/useWindowDimensions';
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { FlatList } from 'react-native-gesture-handler';
import { pick, useRidesSearchStore } from '../store/useRidesSearchStore';

/** A card's share of the window's width, which leaves the edge of the next card visible. */
const SEARCH_MAP_RIDE_CARD_WIDTH = 0.815;
const MAP_RIDE_LIST_PADDING_HORIZONTAL = 'm';
const CARD_GAP = 'sToM';

interface MapRidesListProps {
  data: Ride[];
  /** Whether the rides share a pin and are shown in its sheet. */
  isInCluster?: boolean;
}

/** A horizontal list of rides. Scrolling focuses the ride in front, and focusing a ride on the map scrolls to it. */
export function MapRidesList({ data, isInCluster = false }: MapRidesListProps) {
  const { spacing } = useTheme();
  const { width: windowWidth } = useWindowDimensions();
  const margin = spacing[MAP_RIDE_LIST_PADDING_HORIZONTAL];
  const gap = spacing[CARD_GAP];
  const cardWidth = data.length > 1 ? SEARCH_MAP_RIDE_CARD_WIDTH * windowWidth : windowWidth - 2 * margin;
  const pitch = cardWidth + gap;

  const today = useToday();
  const { focusedRideInfos, focusRide } = useRidesSearchStore(pick('focusedRideInfos', 'focusRide'));
  const focusedRideId = focusedRideInfos?.isInCluster === isInCluster ? focusedRideInfos.ride.id : undefined;

  const list = useRef<FlatList<Ride>>(null);
  // The index that is already focused or scrolled to, so that a scroll does not cause another focus, and the reverse.
  const currentIndex = useRef(0);

  const focusCardInFront = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    if (focusedRideId === undefined) return;
    const index = Math.round(nativeEvent.contentOffset.x / pitch);
    const ride = data[index];
    if (index === currentIndex.current || !ride) return;
    currentIndex.current = index;
    focusRide({ isInCluster, ride });
  };

  const showFocusedRide = useEffectEvent(() => {
    // Without a focused ride, new data may move the list to another card: forget the index.
    if (focusedRideId === undefined) currentIndex.current = -1;
    const index = data.findIndex(({ id }) => id === focusedRideId);
    if (index === -1 || index === currentIndex.current) return;
    currentIndex.current = index;
    list.current?.scrollToOffset({ offset: index * pitch, animated: false });
  });
  useEffect(() => showFocusedRide(), [focusedRideId, data]);

  return (
    <FlatList
      ref={list}
      data={data}
      keyExtractor={({ id }) => `small-ride-item-${id}`}
      renderItem={({ item }) => (
        <SearchMapRideCard key={today} ride={item} isInCluster={isInCluster} width={cardWidth} />
      )}
      getItemLayout={(_, index) => ({ length: pitch, offset: index * pitch, index })}
      {...HORIZONTAL}
      snapToInterval={pitch}
      decelerationRate="fast"
      showsHorizontalScrollIndicator={false}
      initialNumToRender={3}
      maxToRenderPerBatch={3}
      windowSize={2}
      updateCellsBatchingPeriod={10}
      scrollEventThrottle={16}
      onScroll={focusCardInFront}
      contentContainerStyle={{
        alignItems: 'flex-end',
        paddingHorizontal: margin,
        // Leave room for the shadows of the cards, which the list would cut off.
        ...(!isInCluster && { paddingTop: 2 * SHADOW_PROPS.shadowRadius, paddingBottom: gap }),
      }}
    />
  );
}

interface SearchMapRideCardProps {
  ride: Ride;
  isInCluster: boolean;
  width: number;
}

function SearchMapRideCard({ ride, isInCluster, width }: SearchMapRideCardProps) {
  const navigation = useNavigation();
  return (
    <PressableHighlight
      borderRadius="sToM"
      width={width}
      marginRight={CARD_GAP}
      onPress={() => navigation.navigate('Ride', { rideId: ride.id })}
    >
      <RidesSearchListItem ride={ride} showBorder={isInCluster} flexGrow={1} />
    </PressableHighlight>
  );
}
