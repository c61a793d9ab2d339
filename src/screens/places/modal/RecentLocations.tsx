import { useApplicationStore } from '@/core/applicationStore';
import { useTranslation } from '@/i18n/useTranslation';
import RecentPlaceIcon from '@assets/icons/history.svg';
import { GeocodingModalListItem } from './GeocodingModalListItem';
import { SuggestionsSection } from './SuggestionsSection';
import { usePickPlace } from './usePickPlace';

export function RecentLocations() {
  const { t } = useTranslation('commons', { keyPrefix: 'geocodingModalScreen.recentLocations' });
  const recentLocations = useApplicationStore((state) => state.recentLocations);
  const pickPlace = usePickPlace();

  return (
    <SuggestionsSection title={t('title', { count: recentLocations.length })}>
      {recentLocations.map(({ geocodedFeature }, index) => (
        <GeocodingModalListItem
          key={`recent-location-${geocodedFeature.id}`}
          icon={RecentPlaceIcon}
          label={geocodedFeature.place_name}
          marginTop={index > 0 ? 'm' : undefined}
          onPress={() => pickPlace(geocodedFeature)}
        />
      ))}
    </SuggestionsSection>
  );
}
