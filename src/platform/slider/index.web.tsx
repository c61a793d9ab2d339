import { useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';
import type { SliderProps } from './types';

/** The browser's own slider, which also answers to the arrow keys. */
export function Slider({
  value = 0,
  minimumValue = 0,
  maximumValue = 1,
  step,
  disabled,
  thumbTintColor,
  onValueChange,
  onSlidingStart,
  onSlidingComplete,
  'aria-label': ariaLabel,
  style,
}: SliderProps) {
  const input = useRef<HTMLInputElement>(null);
  const complete = useEffectEvent(() => onSlidingComplete?.(Number(input.current?.value)));

  // React's own "change" is the browser's "input": it comes all along the slide.
  useEffect(() => {
    const element = input.current;
    const handleChange = () => complete();
    element?.addEventListener('change', handleChange);
    return () => element?.removeEventListener('change', handleChange);
  }, []);

  return (
    <View style={style}>
      <input
        ref={input}
        type="range"
        aria-label={ariaLabel}
        min={minimumValue}
        max={maximumValue}
        step={step || 'any'}
        disabled={disabled}
        value={value}
        style={{ accentColor: thumbTintColor, width: '100%', height: 40, margin: 0 }}
        onPointerDown={() => onSlidingStart?.(value)}
        onChange={({ target }) => onValueChange?.(Number(target.value))}
      />
    </View>
  );
}
