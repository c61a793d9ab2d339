import SearchIcon from '@assets/icons/search.svg';
import { TextField, type TextFieldProps } from './TextField';
import { TextFieldIcon } from './TextFieldIcon';

interface SearchFieldProps extends TextFieldProps {
  value: string;
  onChange: (text: string) => void;
  placeholder?: string;
}

export function SearchField({ value, onChange, placeholder, ...props }: SearchFieldProps) {
  return (
    <TextField
      afterInput={<TextFieldIcon icon={SearchIcon} />}
      textInputProps={{
        role: 'searchbox',
        // Screen readers read the placeholder only while the field is empty.
        'aria-label': placeholder,
        returnKeyType: 'search',
        // Keyboards would replace the names of people and places by common words.
        autoCorrect: false,
        value,
        onChangeText: onChange,
        placeholder,
      }}
      {...props}
    />
  );
}
