import { applyFigmaScale } from '@/components/theme/applyFigmaScale';
import { getLineHeight } from '@/components/theme/fonts';
import { createNamedTextField } from './createNamedTextField';

export const COMPLEMENTARY_INFOS_LINE_HEIGHT = 12;
export const COMPLEMENTARY_INFOS_TEXTAREA_LINE_COUNT = 15;

export const ControlledComplementaryInfosField = createNamedTextField('complementaryInfos', {
  textInputProps: {
    multiline: true,
    textAlignVertical: 'top',
    height:
      getLineHeight(applyFigmaScale(COMPLEMENTARY_INFOS_LINE_HEIGHT)) *
      COMPLEMENTARY_INFOS_TEXTAREA_LINE_COUNT,
  },
});
