import { WebBrowser } from '../page/WebBrowser';
import { Text, type TextProps } from '../primitives/Text';

export interface OpenBrowserLinkProps extends TextProps {
  url: string;
}

/** Underlined words that open a web page without leaving the app. */
export function OpenBrowserLink({ url, ...props }: OpenBrowserLinkProps) {
  return (
    <Text role="link" textDecorationLine="underline" {...props} onPress={() => WebBrowser.openBrowser(url)} />
  );
}
