import { GoToPublishRideScreenButton } from '@/components/navigation/GoToPublishRideScreenButton';
import { GoToSearchButton } from '@/components/navigation/GoToSearchButton';
import type { SvgComponent } from '@/components/primitives/SvgIcon';
import type { TranslateWithin } from '@/i18n/types';
import type { UserRoles } from '@/session/userRelation';
import ListingDrawing from '@assets/illustrations/welcome-1.svg';
import DeliveryDrawing from '@assets/illustrations/welcome-2.svg';
import ProposalDrawing from '@assets/illustrations/welcome-3.svg';
import AlertDrawing from '@assets/illustrations/welcome-4.svg';

type SlidesTranslate = TranslateWithin<'welcome', 'welcomeSlideShow.slides'>;

interface WelcomeSlideShowArguments extends UserRoles {
  t: SlidesTranslate;
}

export type WelcomeAction = typeof GoToPublishRideScreenButton | typeof GoToSearchButton;

export interface WelcomeSlideContent {
  title: string;
  description: string;
  illustration: SvgComponent;
}

interface WelcomeSlideShowData {
  /** Button that opens the user's first task. */
  action: WelcomeAction;
  /** Replaces the button's default label. */
  actionChildren?: string;
  slides: WelcomeSlideContent[];
}

const SENDER_DRAWINGS = [ListingDrawing, ProposalDrawing, DeliveryDrawing];
const CARRIER_DRAWINGS = [ListingDrawing, DeliveryDrawing, AlertDrawing];

/** Slides and button for the user's role, first match wins. */
export function getWelcomeSlideShowData({
  role,
  customerRole,
  t,
}: WelcomeSlideShowArguments): WelcomeSlideShowData {
  if (role === 'shop_owner') return getSenderShow('shopOwner', t);
  if (role === 'company_owner') return getCarrierShow('companyOwner', t);
  if (customerRole === 'sender') return getSenderShow('customer.sender', t);
  return getCarrierShow('customer.rider', t);
}

function getSenderShow(group: 'shopOwner' | 'customer.sender', t: SlidesTranslate): WelcomeSlideShowData {
  return { action: GoToPublishRideScreenButton, slides: getSlides(group, SENDER_DRAWINGS, t) };
}

function getCarrierShow(group: 'companyOwner' | 'customer.rider', t: SlidesTranslate): WelcomeSlideShowData {
  return {
    action: GoToSearchButton,
    actionChildren: t('goToSearchButton'),
    slides: getSlides(group, CARRIER_DRAWINGS, t),
  };
}

function getSlides(
  group: 'shopOwner' | 'companyOwner' | 'customer.sender' | 'customer.rider',
  drawings: SvgComponent[],
  t: SlidesTranslate,
): WelcomeSlideContent[] {
  return drawings.map((illustration, index) => {
    const slide = `${group}.${index as 0 | 1 | 2}` as const;
    return { title: t(`${slide}.title`), description: t(`${slide}.description`), illustration };
  });
}
