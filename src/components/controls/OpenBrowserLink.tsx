import { Anchor, type AnchorProps } from '../page/Anchor';
import { WebBrowser } from '../page/WebBrowser';

export interface OpenBrowserLinkProps extends AnchorProps {
  url: string;
}

/** Underlined words that open a web page without leaving the app. */
export function OpenBrowserLink({ url, ...props }: OpenBrowserLinkProps) {
  return <Anchor {...props} onPress={() => WebBrowser.openBrowser(url)} />;
}
