import { Button, type ButtonProps } from '@/components/buttons/Button';
import { PressableHighlight } from '@/components/buttons/PressableHighlight';
import { Card, CardText } from '@/components/cards/Card';
import { Box } from '@/components/primitives/Box';
import { SvgIcon } from '@/components/primitives/SvgIcon';
import { Text } from '@/components/primitives/Text';
import { BottomModal } from '@/components/sheets/BottomModal';
import { DismissBottomModalButton } from '@/components/sheets/DismissBottomModalButton';
import { ModalTitle } from '@/components/sheets/ModalTitle';
import type { BottomModalHandle } from '@/components/sheets/types';
import { useTheme } from '@/components/theme/useTheme';
import { useCopyText } from '@/components/toast/useCopyText';
import { useTranslation } from '@/i18n/useTranslation';
import { shareContent } from '@/platform/share';
import CopyIcon from '@assets/icons/copy.svg';
import { useRef } from 'react';

const COPY_ICON_SIZE = 16;

interface ReferralButtonProps extends Omit<ButtonProps, 'children' | 'onPress'> {
  referralCode: string;
}

/** Opens a sheet with the user's referral code, to share with friends. */
export function ReferralButton({ referralCode, ...props }: ReferralButtonProps) {
  const { t } = useTranslation('profile', { keyPrefix: 'currentUserProfile.referral' });
  const modal = useRef<BottomModalHandle>(null);
  return (
    <>
      <Button variant="containedShadowed" {...props} onPress={() => modal.current?.present()}>
        {t('button.label')}
      </Button>
      <BottomModal ref={modal} name="referral-button">
        <ReferralContent referralCode={referralCode} />
      </BottomModal>
    </>
  );
}

function ReferralContent({ referralCode }: { referralCode: string }) {
  const { t } = useTranslation('profile', { keyPrefix: 'currentUserProfile.referral.modalContents' });
  const { colors } = useTheme();
  const copyText = useCopyText();

  const copyCode = () => copyText(referralCode, { type: 'info', title: t('copied') });
  const share = async () => {
    const message = t('actions.shareButton.shareMessage', { code: referralCode });
    const result = await shareContent({ message, tintColor: colors.primary }).catch(() => 'dismissed');
    if (result === 'unavailable') await copyCode();
  };

  return (
    <>
      <ModalTitle>{t('title')}</ModalTitle>
      <Text textAlign="center" marginBottom="m">
        {t('content')}
      </Text>
      <PressableHighlight marginBottom="l" borderRadius="s" onPress={copyCode}>
        <Card color="secondary" flexDirection="row" alignItems="center" justifyContent="space-between">
          <CardText variant="heading3">{referralCode}</CardText>
          <SvgIcon icon={CopyIcon} width={COPY_ICON_SIZE} height={COPY_ICON_SIZE} color="primary" />
        </Card>
      </PressableHighlight>
      <Box flexDirection="row" gap="s">
        <DismissBottomModalButton flex={1}>{t('actions.cancelButton.label')}</DismissBottomModalButton>
        <Button flex={1} variant="contained" onPress={() => void share()}>
          {t('actions.shareButton.label')}
        </Button>
      </Box>
    </>
  );
}
