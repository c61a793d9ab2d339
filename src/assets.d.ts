/** A font file, as the bundler numbers it. */
declare module '*.ttf' {
  const font: number;
  export default font;
}

declare module '*.png' {
  import type { ImageSourcePropType } from 'react-native';

  const picture: ImageSourcePropType;
  export default picture;
}
