import { getTheme } from '../theme/theme';
import { getButtonColorStyle, getButtonContentColors } from './buttonColors';

const theme = getTheme(false);
const shadow = { shadowOpacity: 0.31, shadowRadius: 6 };

test.each([
  [{ variant: 'contained' }, { backgroundColor: '#0069D8' }],
  [
    { variant: 'contained', disabled: true },
    { backgroundColor: '#0069D8', opacity: 0.4 },
  ],
  [
    { variant: 'outlined', color: 'error', disabled: true },
    { borderWidth: 1, borderColor: '#E76450', opacity: 0.4 },
  ],
  [{ variant: 'shadowed' }, { backgroundColor: '#FFFFFF', shadowColor: '#0069D8', elevation: 3, ...shadow }],
  [{ variant: 'shadowed', disabled: true }, { opacity: 0.4 }],
  [
    { variant: 'containedShadowed', color: 'tertiary' },
    { backgroundColor: '#34343E', shadowColor: '#34343E', elevation: 6, ...shadow },
  ],
  [
    { variant: 'containedShadowed', disabled: true },
    { backgroundColor: '#0069D8', opacity: 0.4 },
  ],
  [{ variant: 'text' }, {}],
  [{ variant: 'text', disabled: true }, { opacity: 0.4 }],
] as const)('the style of a button that is %j', (look, style) => {
  expect(getButtonColorStyle({ ...look, theme })).toEqual(style);
});

test.each([
  [{ variant: 'contained' }, '#FFFFFF', '#FFFFFF'],
  [{ variant: 'text' }, '#0069D8', '#0069D8'],
  [{ variant: 'contained', color: 'tertiary' }, '#FFFFFF', '#0069D8'],
  [{ variant: 'text', color: 'tertiary' }, '#34343E', '#0069D8'],
  [{ variant: 'contained', color: 'secondary' }, '#0069D8', '#0069D8'],
  [{ variant: 'contained', color: 'secondary', disabled: true }, '#ABABD1', '#ABABD1'],
] as const)('the colours of text and icons in a button that is %j', (look, words, icons) => {
  const { contentColor, iconColor } = getButtonContentColors(look);
  expect([theme.colors[contentColor], theme.colors[iconColor]]).toEqual([words, icons]);
});
