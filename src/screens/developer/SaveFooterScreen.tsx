import { useServerAction } from '@/components/actions/useServerAction';
import { TextField } from '@/components/fields/TextField';
import { ScrollViewWithInputs } from '@/components/page/ScrollViewWithInputs';
import { Text } from '@/components/primitives/Text';
import { SaveInfosFormFooter } from '@/forms/ScreenForm';
import { useState } from 'react';
import { GalleryScreen } from './GalleryScreen';

const SAVING_TIME = 1000;

export function SaveFooterScreen() {
  const [text, setText] = useState('');
  const [saves, setSaves] = useState(0);
  const save = useServerAction({
    action: () => {
      setSaves((count) => count + 1);
      return new Promise((resolve) => setTimeout(resolve, SAVING_TIME));
    },
  });

  return (
    <GalleryScreen title="SaveFooter" scrolls={false}>
      <ScrollViewWithInputs footer={<SaveInfosFormFooter action={save} />}>
        <TextField textInputProps={{ 'aria-label': 'Text', value: text, onChangeText: setText }} />
        <Text marginTop="s">{`Saved ${saves} times`}</Text>
      </ScrollViewWithInputs>
    </GalleryScreen>
  );
}
