/*
 * Serves as the help's start screen and as each of its pages: the route's `type` picks what
 * `HelpPage` draws, and a missing or unknown one gives the tiles. A tile goes through `onControl`,
 * which mostly pushes this same screen with another `type`, so going back returns to the tiles.
 * The start screen requests the roles, and the pages read them and the room lists from the store.
 */
import { type Ref, useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { sendMessage } from '@/core/host/rnToNativeUtils';
import { tranlationText } from '@/core/language/tranlation';
import { push } from '@/core/routing/navigation';
import type { ScreenProps } from '@/core/routing/routes';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { NAV_PADDING } from '@/core/utils/sizes';
import { useMount } from '@/ui/hooks/useMount';
import { PageHeader } from '@/ui/page/PageHeader';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { overBar } from '@/ui/theme/theme';
import { NightScreen, night } from '../parts/NightScreen';
import { updateZuvovereRoles } from '../state/lobbyRequests';
import { HelpGameMode } from './HelpGameMode';
import { HelpGameRoles } from './HelpGameRoles';
import { HelpGameRule } from './HelpGameRule';
import { HelpHome } from './HelpHome';
import { HelpVideo, type HelpVideoHandle } from './HelpVideo';
import { HelpVocabulary } from './HelpVocabulary';
import {
  HELP_TYPE_ACHIEVEMENT,
  HELP_TYPE_NEWBIE,
  HELP_TYPE_RECREATION,
  HELP_TYPE_ROLES,
  HELP_TYPE_RULE,
  HELP_TYPE_VIDEO,
  HELP_TYPE_VOCABULARY,
  zuvovereHomeArray,
} from './helpTypes';

/**
 * Adds the screen's parameters to the global route types, against which `ScreenProps` is checked.
 */
declare global {
  interface RouteParams {
    /** Without a `type`, the tiles. The other two are without effect. */
    ZuvovereHelp: { type?: string; fromZuvovere?: boolean; statusBarColor?: string } | undefined;
  }
}

/** The game's help: its tiles, or one of its pages. A tile opens another instance over this one. */
export default function ZuvovereHelp({ route, navigation }: ScreenProps<'ZuvovereHelp'>) {
  const dispatch = useAppDispatch();
  const video = useRef<HelpVideoHandle>(null);
  const renderType = route.params?.type ?? '';
  // A page carries the message of its own tile as its title; without a match it is 新手帮助.
  const title = tranlationText(
    zuvovereHomeArray.find(({ type }) => type === renderType)?.message ?? '新手帮助',
  );

  useMount(() => {
    // A page opened straight with a `type` makes no request and shows what the store already
    // holds.
    if (!renderType) dispatch(updateZuvovereRoles());
    // On the video page a swipe would leave the screen at once, past the web pages that the
    // header's button steps back through.
    navigation.setOptions({ gestureEnabled: false });
  });

  return (
    <NightScreen>
      <PageHeader
        title={title}
        containerStyle={styles.header}
        centerComponent={() => (renderType ? <PageTitle title={title} /> : null)}
        {...(renderType === HELP_TYPE_VIDEO && {
          rightIcon: iconGlyphs.reload,
          // The ref is read at the press, not at render, when `HelpVideo` may not be mounted yet.
          // For other types the spread adds nothing, and the header keeps its own buttons.
          onPressLeft: () => video.current?.onPressLeft(),
          onPressRight: () => video.current?.reload(),
        })}
      />
      <HelpPage type={renderType} video={video} />
    </NightScreen>
  );
}

function onControl(type: string): void {
  // The achievements are shown by the host, so no screen is pushed for them.
  if (type === HELP_TYPE_ACHIEVEMENT) sendMessage({ action: 'ACTION_ACHIEVEMENT_SHOW', params: {} });
  else push('ZuvovereHelp', { type });
}

/**
 * The lists are selected for each type, needed or not, because hooks must not be called
 * conditionally from inside the `switch`.
 */
function HelpPage({ type, video }: { type: string; video: Ref<HelpVideoHandle> }) {
  const roles = useAppSelector((state) => state.zuvovereReducer.zuvovereRoles);
  const fastList = useAppSelector((state) => state.zuvovereReducer.creatableFastList);
  const recreationList = useAppSelector((state) => state.zuvovereReducer.creatableRecreationList);
  switch (type) {
    case HELP_TYPE_VIDEO:
      return <HelpVideo ref={video} />;
    case HELP_TYPE_ROLES:
      return <HelpGameRoles zuvovereRoles={roles} />;
    case HELP_TYPE_RULE:
      return <HelpGameRule />;
    case HELP_TYPE_VOCABULARY:
      return <HelpVocabulary />;
    case HELP_TYPE_NEWBIE:
      return <HelpGameMode type={type} listData={fastList} />;
    case HELP_TYPE_RECREATION:
      return <HelpGameMode type={type} listData={recreationList} />;
    default:
      return <HelpHome onPress={onControl} />;
  }
}

/**
 * The title lies over the whole header, so `pointerEvents="none"` is what lets taps through to the
 * buttons beneath. `top` comes after the fill and moves the centred line down by the navigation
 * padding.
 */
function PageTitle({ title }: { title: string }) {
  return (
    <View pointerEvents="none" style={[styles.titleView, { top: NAV_PADDING }]}>
      <Text style={styles.ornament}>{iconGlyphs.disc}</Text>
      <Text numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      <Text style={styles.ornament}>{iconGlyphs.disc}</Text>
    </View>
  );
}

/**
 * `maxWidth` together with the single line cuts a long title short before it can reach across the
 * header.
 */
const styles = StyleSheet.create({
  header: { backgroundColor: 'transparent' },
  titleView: {
    ...StyleSheet.absoluteFill,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: scaleSizeW(16),
  },
  title: { ...overBar, maxWidth: scaleSizeW(400), fontSize: setSpText(34), color: '#fff' },
  ornament: { fontFamily: 'iconfont', fontSize: setSpText(14), color: night.gold },
});
