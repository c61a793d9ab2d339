import type { BoxProps } from '@/components/primitives/Box';
import { useWatch } from 'react-hook-form';
import type { MainQueriesFormValues } from '@/queries/ridesSearch/criteria/locations';
import { RadiusSlider } from './RadiusSlider';

/** How far from the trip or the place; each has a radius of its own. */
export function RadiusField(props: Omit<BoxProps, 'children'>) {
  const locationType = useWatch<MainQueriesFormValues, 'locationType'>({ name: 'locationType' });
  return <RadiusSlider key={locationType} locationType={locationType} {...props} />;
}
