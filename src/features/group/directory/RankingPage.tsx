import { memo, useRef } from 'react';
import { navigateByLink } from '@/core/routing/navigationService';
import { useAppSelector } from '@/core/store/connect';
import { webPageEnd } from '@/core/utils/sizes';
import { EmbeddedHtmlView, type EmbeddedHtmlViewHandle } from '@/ui/webPage/EmbeddedHtmlView';
import { usePageEvents } from '@/ui/webPage/usePageEvents';

/** The service's page with the families' ranking. */
export const RankingPage = memo(function RankingPage() {
  const user = useAppSelector(({ userInfoReducer }) => userInfoReducer.data);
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
