/*
 * Chooses how a reward is drawn from its `decor`: a title, a name with an effect, an avatar frame,
 * or else a plain image. The first three hand `type` to the view that draws the decoration, and
 * the last one uses only `image`. Two of the host views take their settings as JSON strings rather
 * than objects.
 */
import { StyleSheet, View } from 'react-native';
import { isIOS } from '@/core/platform/system';
import type { Award } from '@/core/store/state/popUps';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { RoleView } from '@/features/profile/shared/titles/RoleView';
import { AvatarAnimationView } from '@/ui/hostViews/AvatarAnimationView';
import { RNShimmerLabel } from '@/ui/hostViews/RNShimmerLabel';
import { TcImage } from '@/ui/pictures/TcImage';

/**
 * Written without a leading '#', unlike the colours in the style sheets. The label gets it twice,
 * by itself and inside the JSON style, so both stay equal.
 */
const NAME_COLOR = '666666';
const NEUTRAL_COLOR = { b: 50, g: 50, hue: 0, r: 50 };

/** The decoration as it will look. */
export function AwardPicture({ decor, type, name, image }: Award) {
  switch (decor) {
    case 'role':
      return (
        <RoleView
          titles={[{ text: name, type }]}
          newMode={false}
          extra={{ singleHeight: Math.trunc(scaleSizeW(70)) }}
          customStyle={isIOS() ? { width: scaleSizeW(580) } : undefined}
        />
      );
    // A missing `type` is sent as an empty string; without the `??`, `String` would turn it into
    // the text 'undefined' or 'null'.
    case 'name_effect':
      return (
        <RNShimmerLabel
          setText="Lunvale"
          setNameEffect={String(type ?? '')}
          newNameColor={NAME_COLOR}
          setStyle={JSON.stringify({ fontSize: setSpText(28), color: NAME_COLOR, fontWeight: '600' })}
          style={styles.name}
        />
      );
    case 'avatar_box':
      return (
        <View style={styles.picture}>
          <AvatarAnimationView
            setDecor={JSON.stringify({ avatar_box_type: type, color: NEUTRAL_COLOR })}
            style={styles.picture}
          />
        </View>
      );
    // Also takes the decors that can be previewed, 'card_effect' and 'page_effect'. Without an
    // `image` the source is null.
    default:
      return (
        <TcImage
          source={image ? { uri: image } : null}
          displayError={false}
          resizeMode="contain"
          style={styles.picture}
        />
      );
  }
}

const styles = StyleSheet.create({
  name: { fontSize: setSpText(28), fontWeight: '600' },
  picture: { width: scaleSizeW(140), height: scaleSizeW(140) },
});
