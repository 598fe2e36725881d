/*
 * Lets the user edit what others see of them in the deck. The signature alone is typed here and
 * waits in a ref until the right header button saves it; the voice introduction and the photos are
 * opened from here and take no part in saving or cancelling. When the user comes to join, saving
 * also opens them to recommendation and puts the deck in this screen's place.
 */
import { useRef } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { analyticsEvents } from '@/constants/analyticsEvents';
import { shushuReport } from '@/core/host/rnToNativeUtils';
import { tranlationText } from '@/core/language/tranlation';
import { push } from '@/core/routing/navigation';
import type { ScreenProps } from '@/core/routing/routes';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { onPress } from '@/core/utils/press';
import { scaleSizeW, setSpText, sized } from '@/core/utils/screen';
import { BOTTOM_PADDING } from '@/core/utils/sizes';
import { openVoiceIntroduction, voiceIntroductionState } from '@/features/profile/shared/voiceIntroduction';
import type { SignedInUser } from '@/socialData/serverUser';
import { TextField } from '@/ui/controls/TextField';
import { useCloseSelf } from '@/ui/hooks/useCloseSelf';
import { FormScrollView } from '@/ui/page/KeyboardRoom';
import { PageHeader } from '@/ui/page/PageHeader';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { colors, radii, textStyles } from '@/ui/theme/theme';
import { openRecommendUser, requestChangeProfile } from '../state/recommendActions';
import { type HeldPhotos, Photo, usePhotoViewer, WingedAvatar } from './userParts';

declare global {
  interface RouteParams {
    /** With `isFirst` the user joins discovery here. */
    EditRecommendInfo: { isFirst?: boolean | string } | undefined;
  }
}

/**
 * At nine photos the tile for adding goes away; with eight, it and the photos make nine tiles.
 */
const MOST_PHOTOS = 9;
const TILE = { width: scaleSizeW(210), height: scaleSizeW(240) };

/** What the deck shows of the user. */
export default function EditRecommendInfo({ route, navigation }: ScreenProps<'EditRecommendInfo'>) {
  const dispatch = useAppDispatch();
  const close = useCloseSelf();
  const user = useAppSelector(({ userInfoReducer }) => userInfoReducer.data);
  // The parameter may be a boolean or text: true, 'true' and '1' count, while false, '0' and a
  // missing one, which becomes 'undefined', don't.
  const isFirst = ['true', '1'].includes(String(route.params?.isFirst));
  // The signature as it was on the first render, which the field starts with. Later changes of the
  // user in the store don't reach it, so they can't overwrite what is being typed.
  const first = useRef<string>(user?.signature ?? '');
  // The text as typed so far. Being a ref, it changes without a render, so nothing on the screen
  // may be drawn from it.
  const signature = useRef(first.current);

  // The typed text lives in the ref alone, so closing is enough to drop it.
  const cancel = () => {
    close();
    shushuReport(analyticsEvents.EVENT_ENTER_RECOMMEND_EDIT_CANCEL);
  };
  const save = () => {
    // Compared with the store's signature of now, not with the one at opening: text that was
    // changed and changed back sends no request. A missing signature counts as empty. The screen
    // is left without waiting for the answer.
    if (signature.current !== (user?.signature ?? '')) dispatch(requestChangeProfile(signature.current));
    if (isFirst) {
      dispatch(openRecommendUser());
      // Replaced and not pushed, so that going back from the deck doesn't lead to this form again.
      navigation.replace('RecommendFriends');
      shushuReport(analyticsEvents.EVENT_ENTER_RECOMMEND);
    } else {
      close();
    }
    shushuReport(analyticsEvents.EVENT_ENTER_RECOMMEND_EDIT_SAVE);
  };
  const label = (text: string) => <Text style={styles.label}>{tranlationText(text)}</Text>;
  return (
    <View style={styles.page}>
      <PageHeader
        title={tranlationText('编辑')}
        rightText={tranlationText(isFirst ? '加入探索' : '保存')}
        onPressLeft={() => onPress(cancel)}
        onPressRight={() => onPress(save)}
        containerStyle={styles.header}
        themeTextStyle={styles.headerText}
        rightTextStyle={styles.action}
      />
      <FormScrollView>
        <Text style={styles.banner}>
          {tranlationText('欢迎来到didi，完善数据后将被推荐给更多的玩家认识')}
        </Text>
        <View style={styles.who}>
          <WingedAvatar image={user?.image} />
          <Text numberOfLines={1} style={textStyles.name}>
            {user?.name}
          </Text>
        </View>
        <View style={styles.form}>
          {label('个性签名')}
          <TextField
            multiline
            aria-label={tranlationText('个性签名')}
            defaultValue={first.current}
            onChangeText={(text) => {
              signature.current = text;
            }}
            style={[styles.box, styles.signature]}
          />
          {label('语音介绍')}
          <VoiceRow user={user} />
          {label('照片墙')}
          <Photos held={user?.photos} />
        </View>
      </FormScrollView>
    </View>
  );
}

/**
 * The row can be pressed in each state, even when locked or in review. `openVoiceIntroduction`
 * decides what happens, and the visit is reported only if its result is truthy.
 */
function VoiceRow({ user }: { user: SignedInUser | null }) {
  const state = voiceIntroductionState(user);
  const text = state === 'locked' ? '50级后才可进行设置' : state === 'inReview' ? '审核中' : '设置语音介绍';
  const open = () => {
    if (openVoiceIntroduction(user)) shushuReport(analyticsEvents.EVENT_ENTER_RECOMMEND_EDIT_VOICE);
  };
  return (
    <Pressable role="button" onPress={open} style={[styles.box, styles.voice]}>
      <Text style={textStyles.body}>{tranlationText(text)}</Text>
      <Text style={styles.glyph}>{state === 'locked' ? iconGlyphs.rowLock : iconGlyphs.arrow}</Text>
    </Pressable>
  );
}

/**
 * Shared by the tile for adding and the badge on each photo. Both open the whole wall; the badge
 * doesn't say which photo it sits on.
 */
const editPhotos = () =>
  onPress(() => {
    push('PhotoWall');
    shushuReport(analyticsEvents.EVENT_ENTER_RECOMMEND_EDIT_PHOTOS);
  });

/**
 * `photos`, `view` and `viewer` come from one hook, and the place in `photos` is what `view`
 * expects, so the list must not be filtered or sorted before it is drawn. The place serves as key
 * too, which lets the same address occur twice. The viewer stands outside the wall, where it can't
 * be laid out as a tile.
 */
function Photos({ held }: { held: HeldPhotos }) {
  const { photos, view, viewer } = usePhotoViewer(held);
  return (
    <>
      <View style={styles.wall}>
        {photos.length < MOST_PHOTOS && (
          <Pressable
            role="button"
            aria-label={tranlationText('添加照片')}
            onPress={editPhotos}
            style={styles.add}
          >
            <Text style={[styles.glyph, styles.addGlyph]}>{iconGlyphs.addPicture}</Text>
          </Pressable>
        )}
        {photos.map(({ url }, place) => (
          <View key={place}>
            <Photo url={url} pixels={200} size={TILE} onPress={() => view(place)} />
            <Pressable
              role="button"
              aria-label={tranlationText('编辑照片')}
              onPress={editPhotos}
              style={styles.badge}
            >
              <Image source={require('@assets/img/recommend/edit_badge.png')} style={sized(44)} />
            </Pressable>
          </View>
        ))}
      </View>
      {viewer}
    </>
  );
}

/**
 * Three tiles and the two gaps between them take 3 × 210 + 2 × 21 = 672 design units, so a wider
 * tile or gap may break the row earlier. `add` takes its size from `TILE` to line up with the
 * photos. Android centres multiline text in its box unless `textAlignVertical` is 'top', and the
 * outline's width of 0 removes the ring that browsers draw around a focused field.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.card },
  header: { backgroundColor: colors.card },
  headerText: { color: colors.strong },
  action: { fontSize: setSpText(30), fontWeight: '600', color: colors.accent },
  banner: {
    ...textStyles.note,
    padding: scaleSizeW(18),
    textAlign: 'center',
    color: colors.deep,
    backgroundColor: colors.soft,
  },
  who: { marginTop: scaleSizeW(24), paddingHorizontal: scaleSizeW(60), alignItems: 'center' },
  form: { paddingHorizontal: scaleSizeW(36), paddingBottom: scaleSizeW(40) + BOTTOM_PADDING },
  label: { ...textStyles.name, marginTop: scaleSizeW(36), marginBottom: scaleSizeW(16) },
  box: { padding: scaleSizeW(24), borderRadius: radii.medium, backgroundColor: colors.page },
  signature: {
    ...textStyles.body,
    height: scaleSizeW(140),
    textAlignVertical: 'top',
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  voice: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  glyph: { fontFamily: 'iconfont', fontSize: setSpText(30), color: colors.quiet },
  wall: { flexDirection: 'row', flexWrap: 'wrap', gap: scaleSizeW(21) },
  add: {
    ...TILE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: scaleSizeW(14),
    backgroundColor: colors.soft,
  },
  addGlyph: { fontSize: setSpText(64), color: colors.main },
  badge: { position: 'absolute', right: 0, bottom: 0, padding: scaleSizeW(10) },
});
