import type { SvgComponent } from '@/components/primitives/SvgIcon';
import type { ColorRole } from '@/components/theme/colors';
import AppleIcon from '@assets/icons/apple.svg';
import FacebookIcon from '@assets/icons/facebook.svg';
import GoogleIcon from '@assets/icons/google.svg';

export const SocialButtonsPlatform = {
  Facebook: 'facebook',
  Apple: 'apple',
  Google: 'google',
} as const;
export type SocialButtonsPlatform = (typeof SocialButtonsPlatform)[keyof typeof SocialButtonsPlatform];

interface SocialButtonData {
  name: string;
  /** Path of the server's page that starts the sign-in. */
  endpoint: string;
  icon: SvgComponent;
  backgroundColor?: ColorRole;
  iconColor?: ColorRole;
  borderColor?: ColorRole;
}

/** The services in the order of their buttons. */
export const SOCIAL_BUTTONS_DATA: Record<SocialButtonsPlatform, SocialButtonData> = {
  facebook: {
    name: 'Facebook',
    endpoint: '/auth/facebook',
    icon: FacebookIcon,
    backgroundColor: 'socialButtonFacebookBackground',
    iconColor: 'socialButtonFacebookIcon',
  },
  apple: {
    name: 'Apple',
    endpoint: '/auth/apple',
    icon: AppleIcon,
    backgroundColor: 'socialButtonAppleBackground',
    iconColor: 'socialButtonAppleIcon',
  },
  google: {
    name: 'Google',
    endpoint: '/auth/google_oauth2',
    icon: GoogleIcon,
    borderColor: 'socialButtonGoogleBorder',
  },
};
