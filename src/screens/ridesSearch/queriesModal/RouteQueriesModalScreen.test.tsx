import type { GeocodedFeature } from '@/api/records/geocodedFeature';
import type { ConnectedStackRoutes } from '@/app/routes';
import { createStackNavigator } from '@/components/navigation/createStackNavigator';
import { OverlayHosts } from '@/components/sheets/SheetHost';
import '@/i18n/signedInTexts';
import { queryClient } from '@/queries/queryClient';
import type { RouteQueries } from '@/queries/ridesSearch/criteria/criteria';
import { EmptyScreen } from '@/testing/EmptyScreen';
import { NavigationContainer } from '@react-navigation/native';
import { QueryClientProvider } from '@tanstack/react-query';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { RouteQueriesModalScreen } from './RouteQueriesModalScreen';

const Stack = createStackNavigator<ConnectedStackRoutes>();

const lyon: GeocodedFeature = {
  id: 'place.1',
  type: 'Feature',
  place_type: ['place'],
  relevance: 1,
  properties: { mapbox_id: 'place.1' },
  text: 'Lyon',
  place_name: 'Lyon, France',
  center: [4.83, 45.76],
  context: [],
  geometry: { type: 'Point', coordinates: [4.83, 45.76] },
};
const EVERY_DAY = [0, 1, 2, 3, 4, 5, 6];
const NEVER_GIVEN = { frequencyType: 'once', startDate: undefined } as const;
const ON_A_DATE = { frequencyType: 'once', startDate: new Date(2026, 11, 17) } as const;
const ON_WEDNESDAYS = { frequencyType: 'recurring', fromWeekDays: [2], toWeekDays: [] } as const;
const ALWAYS = { frequencyType: 'recurring', fromWeekDays: EVERY_DAY, toWeekDays: EVERY_DAY } as const;

// Silence the warning of React Navigation about functions in a screen's parameters.
beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation(() => {}));
afterEach(() => queryClient.clear());

type Frequency = Pick<RouteQueries, 'frequencyType'> & Partial<Record<keyof RouteQueries, unknown>>;

test.each<[string, RouteQueries['locationType'], Frequency, string[], Frequency]>([
  ['around a place for one day', 'aroundLocation', ON_A_DATE, [], ON_A_DATE],
  ['around a place on some days', 'aroundLocation', ON_WEDNESDAYS, [], ON_WEDNESDAYS],
  ['around a place whose day is missing', 'aroundLocation', NEVER_GIVEN, [], ALWAYS],
  ['that turns from a trip to a place', 'onRoute', ON_WEDNESDAYS, ['Autour de'], ALWAYS],
  ['that turns to a place and back', 'onRoute', ON_A_DATE, ['Autour de', 'Sur un trajet'], ALWAYS],
])('an alert %s', async (_, locationType, frequency, presses, applied) => {
  const onChange = jest.fn();
  const queries = { fromLocation: lyon, toLocation: lyon, locationType, ...frequency } as RouteQueries;
  const alert = { name: 'RouteQueriesModal', params: { queries, onChange } };
  render(
    <QueryClientProvider client={queryClient}>
      <NavigationContainer initialState={{ routes: [{ name: 'Welcome' }, alert] }}>
        <OverlayHosts>
          <Stack.Navigator>
            <Stack.Screen name="Welcome" component={EmptyScreen} />
            <Stack.Screen name="RouteQueriesModal" component={RouteQueriesModalScreen} />
          </Stack.Navigator>
        </OverlayHosts>
      </NavigationContainer>
    </QueryClientProvider>,
  );
  for (const name of presses) fireEvent.press(screen.getByRole('radio', { name }));
  fireEvent.press(screen.getByRole('button', { name: 'Appliquer' }));
  await waitFor(() => expect(onChange).toHaveBeenCalledWith(expect.objectContaining(applied)));
});
