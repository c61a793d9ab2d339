import { RadioButtons, type RadioButtonsProps } from '@/forms/choices/RadioButtons';
import { useState } from 'react';
import { GalleryScreen } from '../GalleryScreen';

const FOUR = {
  one: { label: 'One' },
  two: { label: 'Two' },
  three: { label: 'Three' },
  four: { label: 'Four' },
};
const DISABLED = { one: { label: 'One', disabled: true }, two: { label: 'Two', disabled: true } };

const GROUPS: RadioButtonsProps[] = [
  { items: FOUR },
  { items: FOUR, nbPerRow: 2 },
  { items: FOUR, nbPerRow: 3 },
  { items: FOUR, variant: 'row' },
  { items: DISABLED },
  { items: DISABLED, variant: 'row' },
];

export function RadiosScreen() {
  const [value, setValue] = useState('two');
  return (
    <GalleryScreen title="Radios">
      {GROUPS.map((props, index) => (
        <RadioButtons key={index} margin="s" value={value} onChange={setValue} {...props} />
      ))}
    </GalleryScreen>
  );
}
