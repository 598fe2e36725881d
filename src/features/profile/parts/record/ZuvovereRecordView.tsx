/*
 * Renders a user's game record in one of two layouts, as a row of the Me tab or as part of the
 * profile page. The summary computed from the user's game counts feeds both the title and the
 * unfolded details. Medals stand outside the folding part, so they show in either state once their
 * data is there. Whether the section is folded is the only state held here.
 */
import { memo, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { scaleSizeW } from '@/core/utils/screen';
import type { ProfileUser } from '@/socialData/serverUser';
import { HeaderTitle } from '@/ui/page/HeaderTitle';
import { customSpring } from '@/ui/theme/customSpring';
import { Arrow } from '../Glyph';
import { whose } from '../look';
import { atRowEnd, MeHeading } from '../MeHeading';
import { SectionPanel } from '../SectionPanel';
import { MiniGameRecord } from './MiniGameRecord';
import { RecordCards, RecordLines } from './RecordDetails';
import { recorderData } from './records';
import { type VoravuPublicInfo, VoravuPublicInfoView } from './VoravuPublicInfoView';
import { ZuvoVereAchievementMedal } from './ZuvoVereAchievementMedal';

interface ZuvovereRecordViewProps {
  userInfo: ProfileUser | null;
  isMySelf: boolean;
  /** Of `useAchievements`. */
  achievementData?: string;
  /**
   * Passed on to the medals, where an unchanged non-empty id holds back a new render. Change it
   * together with `achievementData`.
   */
  loadId?: string;
  mode: string;
  /** Laid out as a row of the Me tab, not as a panel of the profile page. */
  onMeTab?: boolean;
  /**
   * Used only on the profile page, and only while unfolded.
   */
  voravuPublicInfo?: VoravuPublicInfo | null;
}

/** A user's games in one line, which unfolds to the rank, the counts and the mini-games. */
export const ZuvovereRecordView = memo(function ZuvovereRecordView(props: ZuvovereRecordViewProps) {
  const { userInfo, isMySelf, achievementData, loadId = '', mode, onMeTab, voravuPublicInfo } = props;
  const [folded, setFolded] = useState(true);
  // A missing user gives zeros, so the title can be built before the record arrives.
  const summary = recorderData(userInfo?.game);
  // The two figures rest on different bases: 6 wins, 3 losses and 1 escape read as 9 games, but as
  // 60% because the escape counts in the rate.
  const title = whose(isMySelf, `的战绩:共${summary.total}局(${summary.odds}%胜率)`);
  const details = { summary, rank: userInfo?.active, isMySelf };
  // The element is made once and placed by whichever layout applies. It needs both the user and a
  // non-empty text.
  const medals =
    userInfo && achievementData ? (
      <ZuvoVereAchievementMedal loadId={loadId} initAchievement={achievementData} />
    ) : null;

  // `customSpring` is called ahead of the state change, so that what it sets up precedes the new
  // layout.
  const toggle = () => {
    customSpring();
    setFolded(!folded);
  };

  // Folding unmounts the details instead of hiding them, so any state inside them starts afresh at
  // the next unfolding.
  return (
    <View>
      <Pressable accessibilityRole="button" aria-expanded={!folded} onPress={toggle}>
        {onMeTab ? (
          <MeHeading icon={require('@assets/img/profile/me/record.png')} title={title}>
            <Arrow style={[atRowEnd, !folded && styles.down]} />
          </MeHeading>
        ) : (
          <>
            <HeaderTitle title={title} mode={mode} />
            <View style={styles.arrowPlace}>
              <Arrow style={!folded && styles.down} />
            </View>
          </>
        )}
      </Pressable>
      {medals && onMeTab ? (
        <View style={styles.meMedals}>
          {medals}
          <Arrow style={atRowEnd} />
        </View>
      ) : null}
      {medals && !onMeTab ? (
        <SectionPanel mode={mode} height={110} arrow>
          {medals}
        </SectionPanel>
      ) : null}
      {folded ? null : (
        <>
          {onMeTab ? (
            <RecordLines {...details} />
          ) : (
            <>
              <RecordCards {...details} mode={mode} />
              <VoravuPublicInfoView {...{ voravuPublicInfo, isMySelf, mode }} />
            </>
          )}
          <MiniGameRecord miniGameData={userInfo?.mini_game_datas} mode={mode} onMeTab={onMeTab} />
        </>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  arrowPlace: {
    position: 'absolute',
    right: scaleSizeW(30),
    bottom: 0,
    height: scaleSizeW(70),
    justifyContent: 'center',
  },
  down: { transform: [{ rotate: '90deg' }] },
  meMedals: {
    paddingLeft: scaleSizeW(90),
    paddingRight: scaleSizeW(30),
    paddingBottom: scaleSizeW(20),
    flexDirection: 'row',
    alignItems: 'center',
  },
});
