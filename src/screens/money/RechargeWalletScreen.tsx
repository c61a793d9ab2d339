import { apiClient } from '@/api/apiClient';
import type { User } from '@/api/records/user';
import { unwrap } from '@/api/unwrap';
import { ActionButton } from '@/components/actions/ActionButton';
import { makeSure } from '@/api/makeSure';
import { useServerAction } from '@/components/actions/useServerAction';
import { PressableHighlight } from '@/components/buttons/PressableHighlight';
import { CONTENT_WIDTH } from '@/components/page/contentWidth';
import { ScreenHeader } from '@/components/page/ScreenHeader';
import { ScreenHeaderTitle } from '@/components/page/ScreenHeaderTitle';
import { Box } from '@/components/primitives/Box';
import { SvgIcon } from '@/components/primitives/SvgIcon';
import { Text } from '@/components/primitives/Text';
import { useTheme } from '@/components/theme/useTheme';
import { useCopyText } from '@/components/toast/useCopyText';
import { useToast } from '@/components/toast/useToast';
import type { WithTranslation } from '@/i18n/types';
import { useTranslation } from '@/i18n/useTranslation';
import { invalidateCurrentUser } from '@/queries/invalidate';
import { getUserDisplayName } from '@/screens/profiles/getUserDisplayName';
import { useCurrentUser } from '@/session/useCurrentUser';
import CopyIcon from '@assets/icons/copy.svg';
import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { inFours } from './inFours';

const KEY_PREFIX = 'rechargeWallet';
const COPY_ICON_SIZE = 16;

/** Explains how to top up the wallet: by bank transfer to the wallet's own IBAN. */
export function RechargeWalletScreen() {
  const { t } = useTranslation('transactions', { keyPrefix: KEY_PREFIX });
  const { spacing } = useTheme();
  return (
    <Box flex={1} backgroundColor="background">
      <ScreenHeader
        showGoBackTouchable
        label={
          <ScreenHeaderTitle variant="heading2" numberOfLines={2} hasEvenLines>
            {t('title')}
          </ScreenHeaderTitle>
        }
      />
      <ScrollView contentContainerStyle={[CONTENT_WIDTH, { padding: spacing.m, gap: spacing.l }]}>
        <RechargeWalletNumberPoint number={1}>
          <Text color="highlighted" marginBottom="m">
            {t('firstPoint')}
          </Text>
          <RechargeWalletIban />
        </RechargeWalletNumberPoint>
        <RechargeWalletNumberPoint number={2}>
          <Text color="highlighted">{t('secondPoint')}</Text>
        </RechargeWalletNumberPoint>
        <RechargeWalletNumberPoint number={3}>
          <Text color="highlighted">{t('thirdPoint')}</Text>
        </RechargeWalletNumberPoint>
      </ScrollView>
    </Box>
  );
}

function RechargeWalletNumberPoint({ number, children }: { number: number; children: ReactNode }) {
  const { spacing } = useTheme();
  return (
    <Box flexDirection="row" paddingHorizontal="m">
      {/* Digits differ in width: a common minimum aligns the texts beside them. */}
      <Text color="highlighted" minWidth={spacing.mToL}>{`${number}.`}</Text>
      <Box flex={1}>{children}</Box>
    </Box>
  );
}

function RechargeWalletIban() {
  const { currentUser } = useCurrentUser();
  return currentUser?.wallet_iban ? (
    <WalletAccount user={currentUser} iban={currentUser.wallet_iban} />
  ) : (
    <CreateWalletIbanButton />
  );
}

/** Shows the wallet's bank account. A press copies the IBAN without blanks. */
function WalletAccount({ user, iban }: { user: User; iban: string }) {
  const { t } = useTranslation('transactions', { keyPrefix: `${KEY_PREFIX}.showIban` });
  const copyText = useCopyText();
  const rows = { name: getUserDisplayName({ user }), iban: inFours(iban), bic: user.wallet_bic };
  return (
    <PressableHighlight
      borderWidth={1}
      borderColor="pressableAreaBorder"
      borderRadius="s"
      paddingVertical="sToM"
      paddingHorizontal="s"
      flexDirection="row"
      alignItems="center"
      gap="s"
      onPress={() => copyText(iban, { type: 'info', title: t('ibanHasBeenCopied') })}
    >
      <Box flex={1}>
        {(['name', 'iban', 'bic'] as const).map((name) => (
          <Text key={name} color="highlighted" hasEvenLines>
            <Text color="highlighted" fontFamily="semiBold">
              {t(name)}
            </Text>
            {rows[name]}
          </Text>
        ))}
      </Box>
      <SvgIcon icon={CopyIcon} width={COPY_ICON_SIZE} height={COPY_ICON_SIZE} color="primary" />
    </PressableHighlight>
  );
}

function CreateWalletIbanButton() {
  const { t } = useTranslation('transactions', { keyPrefix: `${KEY_PREFIX}.showIban` });
  const { showToast } = useToast();
  const { currentUser } = useCurrentUser();
  const create = useServerAction({
    action: async () => {
      await createWalletIbanMutation({ t, userId: currentUser?.id });
      // Keep the button loading until the new IBAN can replace it.
      await invalidateCurrentUser();
    },
    onFailed: () => showToast({ type: 'error', title: t('anErrorOccurred', { ns: 'commons' }) }),
  });
  return (
    <ActionButton action={create} variant="contained">
      {t('buttonLabel')}
    </ActionButton>
  );
}

async function createWalletIbanMutation({
  t,
  userId,
}: WithTranslation & { userId: number | undefined }): Promise<void> {
  if (userId === undefined) throw new Error('Nobody is signed in.');
  const { transactions, authentication } = apiClient.endpoints;
  await makeSure({
    send: async () => unwrap(await transactions.createWalletIban({ userId }), t),
    isDone: async () => Boolean(unwrap(await authentication.validateToken(), t).data.wallet_iban),
  });
}
