import { View, type ViewProps } from 'react-native';

/** As high as the slideshow, whatever it shows. */
export function SlideShowPage({ style, ...props }: ViewProps) {
  return <View {...props} style={[style, { height: '100%' }]} />;
}
