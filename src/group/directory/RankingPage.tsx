/*
 * Embeds the ranking web page and connects it to the app: page events are posted into it, and its
 * links go through the app's navigation.
 */
import { memo, useRef } from 'react';
import { navigateByLink } from '@/actions/navigationService';
import { EmbeddedHtmlView, type EmbeddedHtmlViewHandle } from '@/components/EmbeddedHtmlView';
import { usePageEvents } from '@/components/webPage/usePageEvents';
import { useAppSelector } from '@/store/connect';
import { webPageEnd } from '@/utils/styleConstants';

/** The service's page with the families' ranking. */
export const RankingPage = memo(function RankingPage() {
  const user = useAppSelector(({ userInfoReducer }) => userInfoReducer.data);
  // The ref is null while no view is mounted; the optional call below then drops the message
  // instead of throwing.
  const page = useRef<EmbeddedHtmlViewHandle>(null);
  usePageEvents(
    (message) => page.current?.postMessage(message),
    () => {},
  );
  return (
    <EmbeddedHtmlView
      ref={page}
      url="/rank?share_version=3&channel=group_v3"
      userInfo={user}
      navigate={navigateByLink}
      containerStyle={webPageEnd}
    />
  );
});
