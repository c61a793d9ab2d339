import { apiClient } from '@/api/apiClient';
import { unwrap } from '@/api/unwrap';
import { ActionButton } from '@/components/actions/ActionButton';
import { makeSure } from '@/api/makeSure';
import { type ServerAction, useServerAction } from '@/components/actions/useServerAction';
import type { ButtonProps } from '@/components/buttons/Button';
import { useSeen } from '@/components/useSeen';
import type { WithTranslation } from '@/i18n/types';
import { useTranslation } from '@/i18n/useTranslation';
import { QUERIES_MANIPULATORS } from '@/queries/editors/manipulators';
import { QUERIES_INVALIDATORS } from '@/queries/invalidators';
import { queryRideOfferProposals } from '@/queries/useRideOfferProposals';
import { getLatestOfferProposal } from '../../rides/states/getFooterActions';
import { useDeal } from './useDeal';
import { useRequireSeenPrice } from './useRequireSeenPrice';

type Answer = 'accept' | 'reject';
export type ProposalAnswering = ServerAction<Answer>;

/** Both answers share one action, so that both buttons are blocked while an answer is being sent. */
export function useAnswerProposal(): ProposalAnswering {
  const { t } = useTranslation();
  const { ride, offer, offerProposals } = useDeal();
  const seen = useSeen(offerProposals) ?? [];
  const requireSeenPrice = useRequireSeenPrice(seen);
  const ids = { rideId: ride.id, offerId: offer.id };
  return useServerAction({
    action: async (answer: Answer) => {
      await requireSeenPrice();
      const proposal = getLatestOfferProposal(seen);
      if (proposal) await answerOfferProposal({ ...ids, offerProposalId: proposal.id, answer, t });
    },
    onDone: async ({ variables: answer }) => {
      const answered = getLatestOfferProposal(seen);
      const state = ANSWERED_STATES[answer];
      await QUERIES_MANIPULATORS.offerProposals.handleOfferProposalsChange({
        ...ids,
        offerProposals: seen.map((proposal) => (proposal === answered ? { ...proposal, state } : proposal)),
        kind: 'replace',
      });
      QUERIES_INVALIDATORS.offerProposals.invalidateOfferProposals(ids);
    },
  });
}

interface AnswerProposalButtonProps extends Omit<ButtonProps, 'onPress'> {
  answer: Answer;
  answering: ProposalAnswering;
}

/** Accepts or refuses the other party's latest price. */
export function AnswerProposalButton({ answer, answering, ...props }: AnswerProposalButtonProps) {
  const { t } = useTranslation('conversations', { keyPrefix: 'conversation.content.footer.actions' });
  return (
    <ActionButton variant="contained" action={answering} variables={answer} {...props}>
      {t(`${answer}Offer.buttonLabel`)}
    </ActionButton>
  );
}

interface ProposalAnswer extends WithTranslation {
  rideId: number;
  offerId: number;
  offerProposalId: number;
  answer: Answer;
}

const ANSWERED_STATES = { accept: 'accepted', reject: 'rejected' } as const;

async function answerOfferProposal({ answer, t, ...ids }: ProposalAnswer): Promise<void> {
  const { acceptRideOfferProposal, rejectRideOfferProposal } = apiClient.endpoints.rides;
  const send = answer === 'accept' ? acceptRideOfferProposal : rejectRideOfferProposal;
  await makeSure({
    send: async () => unwrap(await send(ids), t),
    isDone: async () => {
      const proposals = await queryRideOfferProposals({ ...ids, t });
      return proposals.some(
        ({ id, state }) => id === ids.offerProposalId && state === ANSWERED_STATES[answer],
      );
    },
  });
}
