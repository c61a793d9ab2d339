import { useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';
import type { SliderProps } from './slider';

const THUMB_SIZE = 20;

/* Inline styles cannot reach the thumb, which is a pseudo-element of the input. */
const THUMB = `appearance: none; box-sizing: border-box; width: ${THUMB_SIZE}px; height: ${THUMB_SIZE}px; border: 0; border-radius: 50%; background: currentColor;`;
const RULES = `.slider::-webkit-slider-thumb { ${THUMB} } .slider::-moz-range-thumb { ${THUMB} }`;

/** A range input, which also works with the arrow keys. */
export function Slider({
  value = 0,
  minimumValue = 0,
  maximumValue = 1,
  step,
  disabled,
  thumbTintColor,
  minimumTrackTintColor,
  maximumTrackTintColor,
  onValueChange,
  onSlidingStart,
  onSlidingComplete,
  'aria-label': ariaLabel,
  style,
}: SliderProps) {
  const input = useRef<HTMLInputElement>(null);
  const complete = useEffectEvent(() => onSlidingComplete?.(Number(input.current?.value)));

  // Listen to the "change" event, which fires once, at the end. React's `onChange` is the "input" event, which fires
  // continuously.
  useEffect(() => {
    const element = input.current;
    const handleChange = () => complete();
    element?.addEventListener('change', handleChange);
    return () => element?.removeEventListener('change', handleChange);
  }, []);

  const share = (value - minimumValue) / (maximumValue - minimumValue || 1);
  const thumbPlace = `calc(${THUMB_SIZE / 2}px + ${share} * (100% - ${THUMB_SIZE}px))`;
  const track = `linear-gradient(to right, ${minimumTrackTintColor} ${thumbPlace}, ${maximumTrackTintColor} ${thumbPlace})`;

  return (
    <View style={style}>
      <style href="slider" precedence="default">
        {RULES}
      </style>
      <input
        className="slider"
        ref={input}
        type="range"
        aria-label={ariaLabel}
        min={minimumValue}
        max={maximumValue}
        step={step || 'any'}
        disabled={disabled}
        value={value}
        style={{
          appearance: 'none',
          width: '100%',
          height: 40,
          margin: 0,
          color: thumbTintColor,
          background: `${track} center / 100% 4px no-repeat`,
        }}
        onPointerDown={() => onSlidingStart?.(value)}
        onChange={({ target }) => onValueChange?.(Number(target.value))}
      />
    </View>
  );
}
