import { useCallback, useState } from 'react';
import { tranlationText } from '@/core/language/tranlation';
import { push } from '@/core/routing/navigation';
import { useAppDispatch, useAppSelector, useAppStore } from '@/core/store/connect';
import { updateGroupInfo } from '@/socialData/state/userActions';
import { useAfterClose } from '@/ui/dialog/useAfterClose';
import { useMount } from '@/ui/hooks/useMount';
import { PagedTabView } from '@/ui/tabs/PagedTabView';
import { NightPage } from '../parts/NightPage';
import { CelebrityPage } from './celebrities/CelebrityPage';
import { FamilyLookup } from './FamilyLookup';
import { GroupTabs } from './GroupTabs';
import { PagedFamilies } from './PagedFamilies';
import { PromptLimitModal, USUAL_CONDITIONS } from './PromptLimitModal';
import { RankingPage } from './RankingPage';

declare global {
  interface RouteParams {
    GroupList: undefined;
  }
}

/** The directory of families. Their own pages are the host's. */
export default function NewGroupList() {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const message: string = useAppSelector(
    ({ checkRegisterReducer }) =>
      checkRegisterReducer.data?.create_family?.limitation?.message || USUAL_CONDITIONS,
  );
  const [tabs] = useState(() => ['动态', '明星', '活跃', '榜单'].map((title) => tranlationText(title)));
  const [shown, setShown] = useState(0);
  const [isPrompting, setPrompting] = useState(false);
  const afterClose = useAfterClose();
  const prompt = useCallback(() => setPrompting(true), []);

  useMount(() => {
    if (store.getState().userInfoReducer.data?.group?.gid) dispatch(updateGroupInfo());
  });

  const renderPage = (page: number) => {
    const isShown = page === shown;
    if (page === 1) return <CelebrityPage isShown={isShown} />;
    if (page === 3) return <RankingPage />;
    return <PagedFamilies kind={page === 0 ? 'feed' : 'active'} isShown={isShown} onCreate={prompt} />;
  };
  return (
    <NightPage title="家族">
      <FamilyLookup />
      <PagedTabView
        lazy
        tabs={tabs}
        renderTabBar={(bar) => <GroupTabs {...bar} />}
        renderPage={renderPage}
        onChangeTab={({ i }) => setShown(i)}
      />
      <PromptLimitModal
        visible={isPrompting}
        message={message}
        onClose={() => setPrompting(false)}
        onAnimationEnd={afterClose.onAnimationEnd}
        onPress={() => {
          afterClose.hold(() => push('CreateGroup', { message }));
          setPrompting(false);
        }}
      />
    </NightPage>
  );
}
