import { RELOCATION_PRICE_FORMULAS, type RelocationPriceFormula } from '@/api/enumerations/rides';
import { Box, type BoxProps } from '@/components/primitives/Box';
import { Text, type TextProps } from '@/components/primitives/Text';
import { getLineHeight } from '@/components/theme/fonts';
import { RichText } from '@/i18n/RichText';
import { useTranslation } from '@/i18n/useTranslation';
import type { ReactNode } from 'react';
import { RideSectionTitle } from './RideAccordion';

const RelocationFormulaDetailsSections = { Expeditor: 'expeditor', Rider: 'rider' } as const;

/** The number of texts in each list, see `bulletPoint1` and following. */
const PER_SECTION_BULLET_POINTS_COUNT = {
  economic: { expeditor: 2, rider: 1 },
  standard: { expeditor: 1, rider: 3 },
  all_included: { expeditor: 0, rider: 3 },
} as const satisfies Record<RelocationPriceFormula, Record<'expeditor' | 'rider', number>>;

const BULLET_HEIGHT = getLineHeight(14);

interface RelocationFormulaDetailsProps extends Omit<BoxProps, 'children'> {
  relocationFormula: RelocationPriceFormula | null;
  volume?: number | null;
}

/** Lists what the sender and the carrier each do in a household move. */
export function RelocationFormulaDetails({
  relocationFormula,
  volume,
  ...props
}: RelocationFormulaDetailsProps) {
  const { t } = useTranslation('rides', { keyPrefix: 'ride.relocationFormulaDetails' });
  const formula = RELOCATION_PRICE_FORMULAS.find((known) => known === relocationFormula);
  const bold = { Highlighted: <Text color="highlighted" fontFamily="bold" /> };

  return (
    <Box padding="sToM" gap="s" borderWidth={1} borderColor="secondary" borderRadius="s" {...props}>
      <RideSectionTitle>{t('title')}</RideSectionTitle>
      {volume ? <RelocationFormulaVolume volume={volume} /> : null}
      {formula && (
        <>
          <Text>
            <RichText
              t={t}
              i18nKey="content.relocationFormula"
              components={bold}
              values={{ formulaTranslation: t(`content.formulas.${formula}`) }}
            />
          </Text>
          <Text>{t('content.formulaDetail')}</Text>
          {Object.values(RelocationFormulaDetailsSections).map((section) => {
            const count = PER_SECTION_BULLET_POINTS_COUNT[formula][section];
            if (count === 0) return null;
            return (
              <Box key={section} gap="xs">
                <Text color="highlighted" fontFamily="bold">
                  {t(`content.sections.${section}`)}
                </Text>
                {Array.from({ length: count }, (_, index) => (
                  <BulletPointRow key={index} textProps={{ color: 'highlighted' }}>
                    {t.optional(`content.sections.${formula}.${section}.bulletPoint${index + 1}`)}
                  </BulletPointRow>
                ))}
              </Box>
            );
          })}
        </>
      )}
      <Text color="highlighted" fontFamily="medium">
        {t('content.warning')}
      </Text>
    </Box>
  );
}

function RelocationFormulaVolume({ volume, ...props }: { volume: number } & Omit<TextProps, 'children'>) {
  const { t } = useTranslation('rides', { keyPrefix: 'ride.relocationFormulaDetails' });
  return (
    <Text {...props}>
      <RichText
        t={t}
        i18nKey="content.volume"
        components={{ Highlighted: <Text color="highlighted" fontFamily="bold" /> }}
        values={{ volume }}
      />
    </Text>
  );
}

interface BulletPointRowProps extends Omit<BoxProps, 'children'> {
  textProps?: Omit<TextProps, 'children'>;
  children?: ReactNode;
}

function BulletPointRow({ textProps = { color: 'primary' }, children, ...props }: BulletPointRowProps) {
  return (
    <Box flexDirection="row" {...props}>
      <Box aria-hidden height={BULLET_HEIGHT} justifyContent="center">
        <Text {...textProps}>•</Text>
      </Box>
      <Text flex={1} marginLeft="s" {...textProps}>
        {children}
      </Text>
    </Box>
  );
}
