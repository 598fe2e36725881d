import { Page } from '@/ui/page/Page';
import { Message } from './Message';

declare global {
  interface RouteParams {
    Message: undefined;
  }
}

/** The conversations as a page of their own, for links. */
export default function MessageScreen() {
  return (
    <Page title="消息">
      <Message />
    </Page>
  );
}
