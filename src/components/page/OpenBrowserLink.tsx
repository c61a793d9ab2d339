import { Anchor, type AnchorProps } from './Anchor';
import { WebBrowser } from './WebBrowser';

interface OpenBrowserLinkProps extends AnchorProps {
  url: string;
}

/** An underlined link inside a text, which opens a web page without leaving the app. */
export function OpenBrowserLink({ url, ...props }: OpenBrowserLinkProps) {
  return <Anchor {...props} onPress={() => WebBrowser.openBrowser(url)} />;
}
