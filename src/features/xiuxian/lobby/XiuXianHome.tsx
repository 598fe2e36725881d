import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { hostView } from '@/core/platform/host';
import { useAppSelector, useAppStore } from '@/core/store/connect';
import { scaleSizeW } from '@/core/utils/screen';
import { useOnDemand } from '@/ui/dialog/useOnDemand';
import { useCloseSelf } from '@/ui/hooks/useCloseSelf';
import { useEvent } from '@/ui/hooks/useEvent';
import { useMount } from '@/ui/hooks/useMount';
import { useWhileVisible } from '@/ui/hooks/useScreenVisible';
import { BattleButtons } from '../battle/BattleButtons';
import { NoticeBoard } from '../battle/NoticeBoard';
import { XiuXianActionModal } from '../detail/XiuXianActionModal';
import { NewsletterPanel } from '../news/NewsletterPanel';
import { useNewsletter } from '../news/useNewsletter';
import { IconButton, RedDot } from '../parts/IconButton';
import { BASELINE, TOP_MARGIN } from '../parts/look';
import { XiuXianFrame } from '../parts/XiuXianFrame';
import { updateXiuXianAchievement, updateXiuXianInfo, updateXiuXianRecommendUsers } from '../state/requests';
import { eraHasClip, isEraRunning } from '../state/selectors';
import { type Command, createTaps } from './commands';
import { FellowList } from './FellowList';
import { MessageButton } from './MessageButton';
import { PlayerPanel } from './PlayerPanel';
import { useDetail } from './useDetail';
import { useIntroClip } from './useIntroClip';
import { XiuXianGuideModal } from './XiuXianGuideModal';

declare global {
  interface RouteParams {
    XiuXianHome: object | undefined;
  }
}

/** The lobby of the cultivation game, which itself runs in the host. */
export default function XiuXianHome() {
  const store = useAppStore();
  const eraRunning = useAppSelector(isEraRunning);
  const hasClip = useAppSelector(eraHasClip);
  const close = useCloseSelf();
  const clip = useIntroClip();
  const detail = useDetail();
  const showClip = useEvent(clip.show);
  const [{ onClick, onNewsLink }] = useState(() =>
    createTaps(store, { ...detail.controls, close, showClip }),
  );

  useWhileVisible(() => void store.dispatch(updateXiuXianInfo()));
  useMount(() => {
    store.dispatch(updateXiuXianAchievement());
    store.dispatch(updateXiuXianRecommendUsers());
  });
  const news = useNewsletter();
  // A guide whose address came late waits for an open card: iOS shows no dialog beside another.
  const guide = useOnDemand(clip.showVideoGuide && !detail.dialog.type);
  const dialog = useOnDemand(detail.dialog.visible);

  const entrance = (icon: number, label: string, command: Command) => (
    <IconButton kind="small" icon={icon} label={label} onPress={() => onClick(command)} />
  );
  return (
    <XiuXianFrame
      title="修仙大厅"
      onBack={() => onClick('go_back_enter')}
      backdrop={<CustomVideoView fileName="xiuxian_home.mp4" />}
      right={<MessageButton onClick={onClick} />}
    >
      <PlayerPanel onClick={onClick} />
      <View style={styles.entrances}>
        {entrance(require('@assets/img/xiuxian/clan.png'), '宗门大殿', 'clan_enter')}
        {entrance(require('@assets/img/xiuxian/rank.png'), '天榜', 'rank_enter')}
        {eraRunning && entrance(require('@assets/img/xiuxian/room.png'), '修仙房间', 'room_enter')}
      </View>
      {eraRunning && <FellowList onClick={onClick} />}
      {hasClip && (
        <View style={styles.intro}>
          <IconButton
            icon={require('@assets/img/xiuxian/video.png')}
            label="介绍"
            onPress={() => onClick('video_enter', { hasNewVideo: clip.hasNewVideo })}
          >
            {clip.hasNewVideo && <RedDot />}
          </IconButton>
        </View>
      )}
      <NoticeBoard onClick={onClick} />
      <BattleButtons onClick={onClick} />
      {eraRunning && <NewsletterPanel news={news} isCovered={detail.isShown} onClick={onNewsLink} />}
      {guide.mounted && (
        <XiuXianGuideModal visible={guide.visible} htmlUrl={clip.htmlUrl} onClose={clip.hide} />
      )}
      {dialog.mounted && <XiuXianActionModal {...detail.dialog} visible={dialog.visible} onClick={onClick} />}
    </XiuXianFrame>
  );
}

/** A clip that the host supplies; a host without the view leaves the still picture. */
function CustomVideoView({ fileName }: { fileName: string }) {
  const HostView = hostView('CustomVideoView');
  return HostView ? <HostView fileName={fileName} style={StyleSheet.absoluteFill} /> : null;
}

const styles = StyleSheet.create({
  entrances: {
    position: 'absolute',
    top: TOP_MARGIN,
    right: scaleSizeW(20),
    gap: scaleSizeW(14),
  },
  intro: { position: 'absolute', left: scaleSizeW(10), bottom: BASELINE },
});
