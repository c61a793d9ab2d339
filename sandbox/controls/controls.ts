import type { HttpRoute } from '../http/exchange';
import type { Control, ControlledParts } from './control';
import { peopleControls } from './people';
import { serverControls } from './server';

const CONTROLS: Control[] = [...serverControls, ...peopleControls];

export function createControlRoutes(parts: ControlledParts): HttpRoute[] {
  return CONTROLS.map((create) => create(parts));
}
