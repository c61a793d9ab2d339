import type { HttpRoute } from '../http/exchange';
import { companyControls } from './companies';
import type { Control, ControlledParts } from './control';
import { eventControls } from './events';
import { peopleControls } from './people';
import { rideControls } from './rides';
import { serverControls } from './server';

const CONTROLS: Control[] = [
  ...serverControls,
  ...peopleControls,
  ...companyControls,
  ...eventControls,
  ...rideControls,
];

export function createControlRoutes(parts: ControlledParts): HttpRoute[] {
  return CONTROLS.map((create) => create(parts));
}
