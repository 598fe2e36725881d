/*
 * Draws a person's card and the card that ends the day, and works out how large the deck may be.
 * The card acts on nothing itself: presses go to its caller with a kind and the user, photos with
 * their place, and the voice through `playMusic`. Its one state is which verdict button is lit.
 * The buttons set it while they are held down, and the owner of the ref sets it during a drag.
 */
import { memo, type Ref, useImperativeHandle, useState } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, sized } from '@/core/utils/screen';
import { BOTTOM_PADDING, NAV_HEIGHT, WINDOW_HEIGHT } from '@/core/utils/sizes';
import type { RecommendUser } from '@/features/square/state/records';
import { PillButton } from '@/ui/controls/PillButton';
import { colors, shadows, textStyles } from '@/ui/theme/theme';
import type { VoiceIntroduceFields } from '../state/recommendRecords';
import { NameWithSex, Photo, photosOf, WingedAvatar } from './userParts';
import { VoicePlay } from './VoicePlay';

/**
 * The empty string lights neither button.
 */
export type UserAction = 'like' | 'dislike' | '';

export interface RecommendCellHandle {
  /** Lights the button that a drag is heading for. */
  updateUserAction(action: UserAction): void;
}

/**
 * The two verdict buttons report themselves as swipes, so the receiver of `onPress` has to handle
 * those kinds as well as the plain taps.
 */
export type CardTap = 'swipeLeft' | 'swipeRight' | 'chat' | 'feedback' | 'profile';

/**
 * The cell is memoised, so the functions should keep their identity between renders; a fresh one
 * redraws the whole card.
 */
export interface RecommendCellProps {
  ref?: Ref<RecommendCellHandle>;
  data: RecommendUser;
  onPress: (kind: CardTap, user: RecommendUser) => void;
  onPressPhoto: (place: number) => void;
  playMusic: (voice: VoiceIntroduceFields) => void;
}

/**
 * Fixed, because the scale below divides by it and the deck's pile takes it as its height. With
 * room for 774 design units the scale is still 1; with 760 it drops to 760 / 894, about 0.85, as
 * the whole card is then made to fit.
 */
export const CARD_HEIGHT = scaleSizeW(894);

/** What the counter and the tiles leave. With less than 774 design units the tiles would cover the card's buttons. */
const room = WINDOW_HEIGHT - NAV_HEIGHT - scaleSizeW(300) - BOTTOM_PADDING;
/** The deck is drawn smaller in low windows, as those of tablets. */
export const DECK_SCALE = room < scaleSizeW(774) ? room / CARD_HEIGHT : 1;

/**
 * `as const` keeps each `kind` a literal type, without which it would be a plain string and no
 * `CardTap`. All four pictures are written out, since the bundler resolves `require` only for
 * literal paths.
 */
const verdicts = {
  dislike: {
    kind: 'swipeLeft',
    label: '跳过',
    plain: require('@assets/img/recommend/dislike.png'),
    lit: require('@assets/img/recommend/dislike_on.png'),
  },
  like: {
    kind: 'swipeRight',
    label: '喜欢',
    plain: require('@assets/img/recommend/like.png'),
    lit: require('@assets/img/recommend/like_on.png'),
  },
} as const;

/** One person of the deck. */
export const RecommendCell = memo(function RecommendCell({
  ref,
  data: user,
  onPress,
  onPressPhoto,
  playMusic,
}: RecommendCellProps) {
  const [userAction, updateUserAction] = useState<UserAction>('');
  // The handle is the state's setter itself, so a drag redraws this card and not its parent. The
  // setter never changes, hence no dependencies.
  useImperativeHandle(ref, () => ({ updateUserAction }), []);

  // Both faces share one image whose source is swapped. Android fades a new picture in by default,
  // which would make the button flicker, so the fade is set to 0.
  const verdict = (action: keyof typeof verdicts) => {
    const { kind, label, plain, lit } = verdicts[action];
    return (
      <Pressable
        role="button"
        aria-label={tranlationText(label)}
        onPressIn={() => updateUserAction(action)}
        onPressOut={() => updateUserAction('')}
        onPress={() => onPress(kind, user)}
      >
        <Image source={userAction === action ? lit : plain} fadeDuration={0} style={sized(84)} />
      </Pressable>
    );
  };
  // The cut to three starts at the front, so a photo's place here is also its place in the full
  // list. The texts can't be selected, which keeps a drag across the card from marking them.
  return (
    <View style={styles.card}>
      <Pressable role="button" onPress={() => onPress('feedback', user)} style={styles.report}>
        <Image source={require('@assets/img/recommend/report.png')} style={sized(34)} />
        <Text selectable={false} style={textStyles.caption}>
          {tranlationText('举报')}
        </Text>
      </Pressable>
      <WingedAvatar image={user.image} onPress={() => onPress('profile', user)} />
      <NameWithSex user={user} width={440} />
      <Text selectable={false} numberOfLines={2} style={styles.signature}>
        {user.signature}
      </Text>
      <View style={styles.voice}>
        <VoicePlay voice={user.voice_introduce} playMusic={playMusic} />
      </View>
      <View style={styles.photos}>
        {photosOf(user.photos)
          .slice(0, 3)
          .map(({ url }, place) => (
            <Photo key={place} url={url} pixels={300} size={sized(170)} onPress={() => onPressPhoto(place)} />
          ))}
      </View>
      <View style={styles.buttons}>
        {verdict('dislike')}
        <PillButton text="打招呼" onPress={() => onPress('chat', user)} style={styles.greet} />
        {verdict('like')}
      </View>
    </View>
  );
});

/** Takes the deck's place when the day's cards are used up. */
export const LimitCard = () => (
  <View style={[styles.card, styles.limit]}>
    <Image source={require('@assets/img/recommend/no_recommend.png')} style={sized(510)} />
    {['今日探索已达到上限啦～', '请明天再来吧'].map((line) => (
      <Text key={line} numberOfLines={1} style={styles.limitText}>
        {tranlationText(line)}
      </Text>
    ))}
  </View>
);

/**
 * `signature` has a least height and `voice` a fixed one, so the photos stay in place when either
 * is empty. The buttons hang from the card's bottom and don't move with the content; they take 84
 * + 37 + 238 + 37 + 84 = 480 of its 670. `limit` has to come after `card` in the style list, as
 * its padding of 120 replaces the 60.
 */
const styles = StyleSheet.create({
  card: {
    width: scaleSizeW(670),
    height: CARD_HEIGHT,
    paddingTop: scaleSizeW(60),
    alignItems: 'center',
    borderTopLeftRadius: scaleSizeW(50),
    borderTopRightRadius: scaleSizeW(50),
    borderBottomLeftRadius: scaleSizeW(30),
    borderBottomRightRadius: scaleSizeW(30),
    backgroundColor: colors.card,
    ...shadows.floating,
  },
  report: {
    ...sized(84),
    position: 'absolute',
    top: scaleSizeW(30),
    right: scaleSizeW(30),
    alignItems: 'center',
    justifyContent: 'center',
  },
  signature: {
    ...textStyles.note,
    width: scaleSizeW(384),
    minHeight: scaleSizeW(70),
    marginTop: scaleSizeW(14),
    textAlign: 'center',
    color: colors.secondary,
  },
  voice: { height: scaleSizeW(60), marginTop: scaleSizeW(26) },
  photos: { marginTop: scaleSizeW(50), flexDirection: 'row', gap: scaleSizeW(30) },
  buttons: { position: 'absolute', bottom: scaleSizeW(40), flexDirection: 'row', gap: scaleSizeW(37) },
  greet: { width: scaleSizeW(238), height: scaleSizeW(84) },
  limit: { paddingTop: scaleSizeW(120) },
  limitText: { ...textStyles.name, marginTop: scaleSizeW(12), color: colors.secondary },
});
