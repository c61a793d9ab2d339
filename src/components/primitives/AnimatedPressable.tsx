import { createAnimatedComponent } from 'react-native-reanimated';
import { Pressable } from './Pressable';

export const AnimatedPressable = createAnimatedComponent(Pressable);
