import { TextField } from '@/components/fields/TextField';
import { SaveInfosFormFooter } from '@/components/footers/SaveInfosFormFooter';
import { Text } from '@/components/primitives/Text';
import { useState } from 'react';
import { GalleryScreen } from './GalleryScreen';

const SAVING_TIME = 1000;

export function SaveFooterScreen() {
  const [text, setText] = useState('');
  const [saves, setSaves] = useState(0);
  const [isLoading, setIsLoading] = useState(false);

  const save = () => {
    setSaves((count) => count + 1);
    setIsLoading(true);
    setTimeout(() => setIsLoading(false), SAVING_TIME);
  };

  return (
    <GalleryScreen title="SaveFooter" scrolls={false}>
      <TextField textInputProps={{ 'aria-label': 'Text', value: text, onChangeText: setText }} />
      <Text marginTop="s">{`Saved ${saves} times`}</Text>
      <SaveInfosFormFooter isLoading={isLoading} onSubmit={save} />
    </GalleryScreen>
  );
}
