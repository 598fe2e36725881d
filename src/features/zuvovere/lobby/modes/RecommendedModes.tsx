import { Fragment } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { settings } from '@/constants/settings';
import { pictureByLanguage } from '@/core/language/pictureByLanguage';
import { tranlationText } from '@/core/language/tranlation';
import { push } from '@/core/routing/navigation';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { press } from '@/core/utils/press';
import { scaleSizeW } from '@/core/utils/screen';
import { followLink } from '@/features/home/shared/followLink';
import { radii } from '@/ui/theme/theme';
import { ModeTile } from '../../parts/ModeTile';
import { reportModeTap } from '../../parts/matching';
import { ServerPicture } from '../../parts/ServerPicture';
import { shownGroups, shownPlays } from '../../state/boards';
import type { RecommendMode } from '../../state/catalogue';
import { LobbyTile, TileSection } from './LobbyTile';
import type { EnterMode } from './useModeEntry';

const WEB_LINK = 2;

/** What the server recommends to play, above the recommended rooms. */
export function RecommendedModes({ onEnter }: { onEnter: EnterMode }) {
  const modes = useAppSelector((state) => state.zuvovereReducer.wolfRecommendModes);
  const sections = modes.toArray().filter((mode) => shownGroups(mode).length > 0);
  // The first cards' pennants rise above them.
  if (sections.length === 0) return <View style={styles.headroom} />;
  const hotRooms = pictureByLanguage('title_remenroom_j.png', 'title_remenroom_f.png');
  return (
    <View style={styles.modes}>
      {sections.map((mode, place) => (
        <Fragment key={place}>
          <ModeSection mode={mode} onEnter={onEnter} />
          <ActivityBanner mode={mode} />
        </Fragment>
      ))}
      <TileSection title={`${settings.cdnHost}/wolf/create/${hotRooms}`} />
    </View>
  );
}

function ModeSection({ mode, onEnter }: { mode: RecommendMode; onEnter: EnterMode }) {
  const title_image = pictureByLanguage(mode.title_img, mode.title_img_tw);
  const groups = shownGroups(mode);
  return (
    <TileSection title={title_image}>
      {mode.show_group_banner
        ? groups.map((group, place) => (
            <ModeTile
              key={place}
              pictures={group}
              name={group.title}
              onPress={() =>
                press('ZuvovereHome-onClickRecommend', () =>
                  push('ZuvovereGameBoard', {
                    wolf_types: shownPlays(group),
                    title_image,
                    title: group.title,
                  }),
                )
              }
            />
          ))
        : groups
            .flatMap(shownPlays)
            .map((play, place) => (
              <LobbyTile
                key={place}
                pictures={play}
                mode={{ key: play.type, childType: play.child_type, title: mode.title, name: play.name }}
                onEnter={onEnter}
              />
            ))}
    </TileSection>
  );
}

function ActivityBanner({ mode: { title, activity_page: activity } }: { mode: RecommendMode }) {
  const dispatch = useAppDispatch();
  if (!activity?.background || !activity.url) return null;
  const open = () => {
    reportModeTap(`${title}活动`, activity.url);
    dispatch(followLink(WEB_LINK, activity.url));
  };
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={tranlationText(`${title}活动`)}
      activeOpacity={0.8}
      onPress={() => press('ZuvovereHome-onClickWolfActivity', open)}
      style={styles.activity}
    >
      <ServerPicture uri={activity.background} style={StyleSheet.absoluteFill} />
      <ServerPicture
        uri={pictureByLanguage(activity.text_img, activity.text_img_tw)}
        resizeMode="contain"
        style={StyleSheet.absoluteFill}
      />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  headroom: { height: scaleSizeW(20) },
  modes: { paddingBottom: scaleSizeW(10) },
  activity: {
    alignSelf: 'center',
    width: scaleSizeW(640),
    height: scaleSizeW(111),
    marginBottom: scaleSizeW(16),
    overflow: 'hidden',
    borderRadius: radii.medium,
  },
});
