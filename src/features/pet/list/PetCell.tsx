/*
 * Draws a pet as a wide card and an unhatched card as a square tile, both ending in the same row
 * of buttons. A pet's `state` picks one of three layouts: growing pets get no buttons, pets being
 * released get buttons but do not open, and the others get both. Cells hand their own pet or card
 * back with the pressed action, so one callback can serve a whole list. Both are memoized, which
 * helps only if the parent passes stable callbacks.
 */
import { Fragment, memo } from 'react';
import {
  Image,
  ImageBackground,
  Pressable,
  StyleSheet,
  Text,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { toast } from '@/core/host/toast';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { FastImage } from '@/ui/pictures/FastImage';
import { card, colors, radii, textStyles } from '@/ui/theme/theme';
import { CornerTag } from '../parts/CornerTag';
import { DottedLine } from '../parts/DottedLine';
import { PetInfoComponet } from '../parts/PetInfoComponet';
import { PetPicture } from '../parts/PetPicture';
import { isTreeOrBowl } from '../shared/petContainer';
import type { PetInfo } from '../state/PetInfo';
import type { PetEggInfo } from '../state/petItems';

/**
 * The keys are the action names that callers receive, and the values go through `tranlationText`
 * when drawn. A key added here becomes a `PetAction` unless `CardAction` names it.
 */
const labels = {
  feed: '喂养',
  show: '展示',
  goback: '取消展示',
  give_up: '放生',
  dress: '装扮',
  cancel_give_up: '取消放生',
  confirm_give_up: '加速进程',
  hatch: '激活',
  fuse: '融合',
};
export type CardAction = 'hatch' | 'fuse';
export type PetAction = Exclude<keyof typeof labels, CardAction>;

/**
 * Scaled once as the module loads. The dotted line takes the same number as the card, so the two
 * stay equally wide.
 */
const CARD_WIDTH = scaleSizeW(710);
const TILE_SIDE = scaleSizeW(340);

/**
 * The order here is the order on screen. A shown pet that is not new gets feed, goback, give_up
 * and dress; a new pet that is not shown gets feed, show and give_up.
 */
function actionsOf({ state, enable, is_new }: PetInfo): PetAction[] {
  // Leaves before `enable` and `is_new` are looked at, so a pet being released can be neither fed,
  // shown nor dressed from here.
  if (state === 'give_uping') return ['cancel_give_up', 'confirm_give_up'];
  const actions: PetAction[] = ['feed', enable ? 'goback' : 'show', 'give_up'];
  return is_new ? actions : [...actions, 'dress'];
}

interface PetCellProps {
  petInfo: PetInfo;
  onPress: (pet: PetInfo, action: PetAction) => void;
  onOpenPet: (pet: PetInfo) => void;
}

/** A pet with the buttons that its state allows. */
export const PetCell = memo(function PetCell({ petInfo, onPress, onOpenPet }: PetCellProps) {
  // A growing pet does not open: a press only tells the user about the speed-up card, and
  // `onOpenPet` is not called.
  if (petInfo.state === 'hatching') {
    return (
      <Pressable onPress={() => toast('可在宠物商城购买使用宠物成长提速卡加速成长')} style={styles.card}>
        <PetInfoComponet petInfo={petInfo} />
      </Pressable>
    );
  }
  // Shared by the two layouts below, which differ in what surrounds the buttons.
  const buttons = (
    <>
      <DottedLine lineWidth={CARD_WIDTH} />
      <Buttons
        actions={actionsOf(petInfo)}
        color={colors.deep}
        separatorStyle={styles.faint}
        onPress={(action) => onPress(petInfo, action)}
      />
    </>
  );
  // A plain View, so only the two buttons react and the pet cannot be opened during its release.
  if (petInfo.state === 'give_uping') {
    return (
      <View testID={`pet-${petInfo.pid}`} style={styles.card}>
        <PetInfoComponet petInfo={petInfo} />
        {buttons}
        <CornerTag kind="releasing" />
      </View>
    );
  }
  // The stretched picture is absolute and comes first, so it lies behind the card.
  // `accessible={false}` keeps the outer Pressable from merging its content into one element for
  // screen readers, which would hide the buttons. A press on a button goes to that button and does
  // not open the pet. The chest label needs at least one gift and a type that is not a tree or
  // bowl.
  return (
    <View testID={`pet-${petInfo.pid}`}>
      <Image
        source={require('@assets/img/pet/list_cell_bg.png')}
        resizeMode="stretch"
        style={styles.ground}
      />
      <Pressable accessible={false} onPress={() => onOpenPet(petInfo)} style={styles.card}>
        <PetInfoComponet petInfo={petInfo} canClick />
        {buttons}
        {petInfo.enable ? <CornerTag kind="shown" /> : null}
        {petInfo.gift_count > 0 && !isTreeOrBowl(petInfo.type) ? (
          <ImageBackground source={require('@assets/img/pet/new_chest.png')} style={styles.newLevelGiftLable}>
            <Text numberOfLines={1} style={styles.chestText}>
              {tranlationText('有新宝箱')}
            </Text>
          </ImageBackground>
        ) : null}
      </Pressable>
    </View>
  );
});

interface EggCellProps {
  card: PetEggInfo;
  enableMerge: boolean;
  onPress: (card: PetEggInfo, action: CardAction) => void;
}

/** A kind of pet card that has not been hatched yet. */
export const EggCell = memo(function EggCell({ card: egg, enableMerge, onPress }: EggCellProps) {
  // `display` may be missing. The tile then has no background, and its name becomes a space, which
  // keeps the line's height so that the rest does not shift. A count of 0 or none is shown as 1.
  // The prop is renamed because `card` is already the theme style.
  const { bg, icon, name } = egg.display ?? {};
  return (
    <View style={styles.eggView}>
      {bg ? (
        <FastImage
          source={{ uri: bg }}
          resizeMode="cover"
          showErrorImage={false}
          style={StyleSheet.absoluteFill}
        />
      ) : null}
      <View style={styles.circle}>
        <PetPicture uri={icon} width={120} />
      </View>
      <Text numberOfLines={1} style={styles.eggName}>
        {name || ' '}
      </Text>
      <DottedLine lineWidth={TILE_SIDE} lineColor="rgba(255, 255, 255, 0.5)" container={styles.eggLine} />
      <Buttons<CardAction>
        actions={enableMerge ? ['hatch', 'fuse'] : ['hatch']}
        color="#fff"
        onPress={(action) => onPress(egg, action)}
      />
      <View style={styles.count}>
        <Text style={styles.countText}>{`* ${egg.count || 1}`}</Text>
      </View>
    </View>
  );
});

interface ButtonsProps<Action> {
  actions: Action[];
  color: string;
  separatorStyle?: ViewStyle;
  onPress: (action: Action) => void;
}

/**
 * Puts a separator before each button but the first, so four actions get three lines. The action
 * serves as the key, so no action may appear twice. `separatorStyle` comes last and can override
 * the colour and size.
 */
function Buttons<Action extends keyof typeof labels>(props: ButtonsProps<Action>) {
  const { actions, color, separatorStyle, onPress } = props;
  return (
    <View style={styles.buttons}>
      {actions.map((action, index) => (
        <Fragment key={action}>
          {index > 0 ? <View style={[styles.separator, { backgroundColor: color }, separatorStyle]} /> : null}
          <TouchableOpacity accessibilityRole="button" onPress={() => onPress(action)} style={styles.button}>
            <Text style={[styles.buttonText, { color }]}>{tranlationText(labels[action])}</Text>
          </TouchableOpacity>
        </Fragment>
      ))}
    </View>
  );
}

/**
 * Theme styles are spread first, so the keys after them win. The corner labels are absolute and
 * take no room in the layout. `overflow: 'hidden'` on the tile cuts its background picture to the
 * rounded corners.
 */
const styles = StyleSheet.create({
  ground: { position: 'absolute', width: '100%', height: '100%' },
  card: {
    ...card,
    width: CARD_WIDTH,
    marginVertical: scaleSizeW(10),
    alignSelf: 'center',
    overflow: 'hidden',
  },
  buttons: { height: scaleSizeW(80), alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center' },
  button: { flex: 1, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
  buttonText: { fontSize: setSpText(28), fontWeight: '500' },
  separator: { width: 1, height: scaleSizeW(28) },
  faint: { opacity: 0.3 },
  newLevelGiftLable: {
    position: 'absolute',
    top: scaleSizeW(62),
    right: scaleSizeW(16),
    width: scaleSizeW(100),
    height: scaleSizeW(46),
  },
  chestText: {
    fontSize: setSpText(20),
    lineHeight: scaleSizeW(37),
    fontWeight: '600',
    textAlign: 'center',
    color: '#fff',
  },
  eggView: {
    width: TILE_SIDE,
    height: TILE_SIDE,
    borderRadius: radii.card,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'flex-end',
    backgroundColor: colors.main,
  },
  circle: {
    width: scaleSizeW(164),
    height: scaleSizeW(164),
    borderRadius: radii.round,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.85)',
  },
  eggName: { ...textStyles.name, marginTop: scaleSizeW(8), color: '#fff' },
  eggLine: { marginTop: scaleSizeW(20) },
  count: {
    position: 'absolute',
    top: scaleSizeW(24),
    right: 0,
    paddingHorizontal: scaleSizeW(16),
    borderTopLeftRadius: radii.round,
    borderBottomLeftRadius: radii.round,
    backgroundColor: colors.mask,
  },
  countText: { ...textStyles.note, color: '#fff' },
});
