/*
 * Shows the user's Noru figure, a switch for displaying it and a button that leads to the Noru
 * app. The picture address in the store decides the form of the screen: with one there are the
 * figure, the switch and the prompt to edit, without one an empty figure and the prompt to get
 * one. Opening the screen marks the dress items as seen, confirming the dialog launches the app,
 * and closing sends a changed display choice.
 */
import { useState } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import type { ScreenProps } from '@/core/routing/routes';
import { useAppDispatch, useAppSelector, useAppStore } from '@/core/store/connect';
import { watchSignIn } from '@/core/store/signIn';
import { onPress } from '@/core/utils/press';
import { scaleSizeW } from '@/core/utils/screen';
import { BOTTOM_PADDING, NAV_HEIGHT, WINDOW_HEIGHT } from '@/core/utils/sizes';
import { AppSwitch } from '@/ui/controls/AppSwitch';
import { PillButton } from '@/ui/controls/PillButton';
import { useEvent } from '@/ui/hooks/useEvent';
import { useMount } from '@/ui/hooks/useMount';
import { CachedImage } from '@/ui/pictures/CachedImage';
import { GradientView } from '@/ui/pictures/GradientView';
import { TcImage } from '@/ui/pictures/TcImage';
import { card, colors, radii, textStyles } from '@/ui/theme/theme';
import { ClearHeader } from '../AvatarPage';
import { NoruModal } from './NoruModal';
import { launchNoru, markDressSeen, setAvatar3D } from './noruActions';

declare global {
  interface RouteParams {
    /** `version`: of the dress data that the user saw last. */
    Avatar3D: { version?: number } | undefined;
  }
}

const editPrompt = {
  title: '登录Noru编辑形象',
  subtitle: '（使用Lunvale账号登录）',
  message: '在Noru装扮中拍照即可同步至Lunvale',
  confirmMessage: '立即登录',
};
const getPrompt = {
  title: '获取形象',
  message: '此形象由本公司最新推出的应用Noru提供，是否跳转至Noru领取你的专属虚拟人物',
  confirmMessage: '跳转至Noru',
};

export default function Avatar3D({ route }: ScreenProps<'Avatar3D'>) {
  const dispatch = useAppDispatch();
  const picture: string | undefined = useAppSelector(
    (state) => state.userInfoReducer.data?.noru?.noru_user_big_url,
  );
  // Runs without a picture too, as a hook has to. The switch isn't drawn then, so the choice stays
  // as it was and nothing is sent.
  const [noruDisplay, setNoruDisplay] = useDisplayChoice();
  const [launchApp, setLaunchApp] = useState(false);
  // The markers outlast this call, because DressRow compares with the version from the route
  // params and not with the one that this updates in the store. Reading the store's there would
  // clear them as soon as the screen opens.
  useMount(() => dispatch(markDressSeen()));

  const onPressLaunchApp = () =>
    onPress(() => {
      // The dialog goes first, since the launch has to wait for the server's answer about a code.
      setLaunchApp(false);
      dispatch(launchNoru());
    });

  return (
    <GradientView colorsArray={['#D9D2FF', '#FFEFF8']} gradientDirection="column" style={styles.page}>
      <ClearHeader title="虚拟形象" />
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.stage}>
          <Image source={require('@assets/img/avatar/noru_shadow.png')} style={styles.shadow} />
          {picture ? (
            <TcImage source={{ uri: picture }} resizeMode="cover" style={styles.figure} />
          ) : (
            <Image source={require('@assets/img/avatar/noru_empty.png')} style={styles.emptyFigure} />
          )}
        </View>
        <View style={[styles.bar, card, picture ? styles.apart : null]}>
          <Text style={textStyles.name}>
            {tranlationText(picture ? '是否展示profile页面' : '用vuid登录Noru即可领取专属形象')}
          </Text>
          {picture ? (
            <AppSwitch
              accessibilityLabel={tranlationText('是否展示profile页面')}
              value={noruDisplay}
              onValueChange={setNoruDisplay}
            />
          ) : null}
        </View>
        <PillButton
          text={picture ? '编辑形象' : '获取形象'}
          style={styles.launch}
          onPress={() => setLaunchApp(true)}
        >
          <DressRow noruLocalVersion={Number(route.params?.version) || 0} />
        </PillButton>
      </ScrollView>
      <NoruModal
        {...(picture ? editPrompt : getPrompt)}
        visible={launchApp}
        cancelFunc={() => setLaunchApp(false)}
        confirmFunc={onPressLaunchApp}
      />
    </GradientView>
  );
}

/** The switch's value. It goes to the server when the screen closes, if the user has changed it. */
function useDisplayChoice() {
  const store = useAppStore();
  // Read once and without a subscription, so a user refresh during the visit doesn't move the
  // switch.
  const choice = useState(() => Boolean(store.getState().userInfoReducer.data?.noru?.noru_display));
  // The cleanup below is created at mount, where choice[0] would remain the opening value. It
  // reads through getChoice to get the latest one.
  const getChoice = useEvent(() => choice[0]);
  useMount(() => {
    // The later comparison is with this value and not with the store, so a choice that arrives
    // from elsewhere isn't taken for a change by the user. Opened at true, a switch left at false
    // sends false; one turned off and on again sends nothing.
    const atOpening = getChoice();
    const isSameUser = watchSignIn(store.getState);
    return () => {
      // The sign-in is checked at closing because the user may have signed out in the meantime,
      // and one user's choice must not go out under another's account.
      if (getChoice() !== atOpening && isSameUser()) store.dispatch(setAvatar3D(getChoice()));
    };
  });
  return choice;
}

/**
 * A missing version arrives here as 0, so every listed version above 0 counts as new. The marker
 * goes on all the icons or on none: with 4 seen and 5 listed all have it, with 5 and 5 none.
 */
function DressRow({ noruLocalVersion }: { noruLocalVersion: number }) {
  const icons = useAppSelector((state) => state.appTheme.noruIcons);
  const areNew = useAppSelector((state) => noruLocalVersion < state.appTheme.noruVersion);
  return (
    <View style={styles.dresses}>
      {icons.toArray().map((uri: string) => (
        <View key={uri} style={styles.dress}>
          <CachedImage source={{ uri }} style={styles.icon} />
          {areNew ? (
            <Image
              testID="new-dress"
              source={require('@assets/img/avatar/noru_new.png')}
              style={styles.marker}
            />
          ) : null}
        </View>
      ))}
    </View>
  );
}

/** What the bar and the button below it leave to the figure: on a tablet that is less than the whole width. */
const FIGURE = Math.min(scaleSizeW(750), WINDOW_HEIGHT - NAV_HEIGHT - scaleSizeW(328) - BOTTOM_PADDING);

/**
 * The 328 units that FIGURE leaves free are the sum of sizes set here: 110 for the bar, 110 for
 * the button, two gaps of 24 and 60 of bottom padding. A change to one of them has to be made
 * there too. The parts of the stage are fractions of FIGURE, so they shrink together. In a figure
 * of 750 the shadow starts 310 below the middle and ends at 410, which is 35 past the figure's
 * lower edge at 375.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    gap: scaleSizeW(24),
    paddingBottom: BOTTOM_PADDING + scaleSizeW(60),
  },
  stage: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  shadow: {
    position: 'absolute',
    top: '50%',
    marginTop: FIGURE * (310 / 750),
    width: FIGURE * (480 / 750),
    height: FIGURE * (100 / 750),
  },
  figure: { width: FIGURE, height: FIGURE },
  emptyFigure: { width: FIGURE * (270 / 750), height: FIGURE },
  launch: { width: scaleSizeW(670), height: scaleSizeW(110) },
  bar: {
    width: scaleSizeW(670),
    height: scaleSizeW(110),
    paddingHorizontal: scaleSizeW(32),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radii.card,
  },
  apart: { justifyContent: 'space-between' },
  dresses: { position: 'absolute', right: scaleSizeW(28), flexDirection: 'row' },
  dress: { marginLeft: scaleSizeW(-12) },
  icon: {
    width: scaleSizeW(68),
    height: scaleSizeW(68),
    borderRadius: scaleSizeW(34),
    borderWidth: 1.5,
    borderColor: colors.card,
    backgroundColor: colors.soft,
  },
  marker: {
    position: 'absolute',
    top: scaleSizeW(-8),
    right: scaleSizeW(8),
    width: scaleSizeW(26),
    height: scaleSizeW(26),
  },
});
