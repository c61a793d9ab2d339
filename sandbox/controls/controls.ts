import type { HttpRoute } from '../http/exchange';
import { companyControls } from './companies';
import type { Control, ControlledParts } from './control';
import { peopleControls } from './people';
import { serverControls } from './server';

const CONTROLS: Control[] = [...serverControls, ...peopleControls, ...companyControls];

export function createControlRoutes(parts: ControlledParts): HttpRoute[] {
  return CONTROLS.map((create) => create(parts));
}
