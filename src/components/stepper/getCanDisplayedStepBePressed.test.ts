import type { SvgComponent } from '../primitives/SvgIcon';
import { getCanDisplayedStepBePressed } from './getCanDisplayedStepBePressed';

const icon = (() => null) as SvgComponent;
const displayedSteps = {
  who: { label: '', icon, formSteps: ['name'] },
  what: { label: '', icon, formSteps: ['volume', 'packages'] },
  when: { label: '', icon, formSteps: ['date'] },
};

test.each([
  ['name', []],
  ['volume', ['who']],
  ['packages', ['who', 'what']],
  ['date', ['who', 'what']],
  ['somewhere else', []],
])('at the step "%s" the circles %j can be pressed', (currentStepId, pressable) => {
  const ids = Object.keys(displayedSteps).filter((displayedStepId) =>
    getCanDisplayedStepBePressed({ displayedStepId, displayedSteps, currentStepId }),
  );
  expect(ids).toEqual(pressable);
});
