/** A size and place; all host views take one. */
type ViewStyle = { style?: unknown };

/** "resume" or "pause", for views that play an animation. */
type PlayState = { setAction?: string };

/** Views of the host by the names under which it registers them. Where one is missing, the app draws a simple look of its own. */
export interface HostViews {
  /** The animated frame around an avatar, or around the cover of a voice room; `setDecor` is JSON text with `avatar_box_type`, or `type` for a cover. Previews also have `color`, a `DecorColor`, and for a text `default_text`, `custom_text` and `text_color`, a `TextColorStyle`. */
  HeadDecorView: ViewStyle & PlayState & { setDecor?: string };
  /** The animated frame around a family's picture; `setDecor` is the `group_avatar` of its `group_decor` on Android, that whole record as JSON text on iOS. */
  FamilyDecorView: ViewStyle & PlayState & { setDecor?: string };
  /** Effects over a page, couple decorations and name pendants; reports its width in points. `decorJson` is JSON text of `{decor, type}`, the type "full_profile", "cp" or "name", and of a pendant also `redraw` and its `height` in points. */
  DecorCommonView: ViewStyle &
    PlayState & {
      decorJson?: string;
      onLayoutResult?: (event: { nativeEvent: { width: number } }) => void;
    };
  /** A user's name with its effect; `setStyle` is JSON text of `{fontSize, color, fontWeight}`. Both colours are six hexadecimal digits without a "#". `fontSize` and `maxWidth` are in points, whatever font size the system is set to: else the name is cut. On Android the view is all padding: draw over it. */
  RNShimmerLabel: ViewStyle & {
    setText?: string;
    setNameEffect?: string;
    setStyle?: string;
    newNameColor?: string;
    maxWidth?: number;
  };
  /** A special ID number; `setSpecial` is JSON text of `{sid, lv}`, `setStyle` that of `{fontSize, color}`, the size as of `RNShimmerLabel`, with a "#" before the colour, if there is one. */
  RNSpecialLable: ViewStyle & { setSpecial?: string; setStyle?: string };
  /** Plays a gift over the whole screen: `giftType`, or the `type` in `addGiftType`, JSON text of `{type, updateTime}`. */
  GiftAnimateView: ViewStyle & { addGiftType?: string; giftType?: string };
  /** Blurs another view, whose React tag is `viewRef`. @android */
  RealtimeBlurView: ViewStyle & {
    viewRef?: number | null;
    blurRadius?: number;
    blurAmount?: number;
    blurType?: string;
    opacity?: number;
  };
  /** The wheels of a date picker, whose `mode` is "date" or "datetime"; all dates in ms since 1970, and `dateString`, if any, as "2001-02-03". @ios */
  OrgRNDatePicker: ViewStyle & {
    date?: number;
    mode?: string;
    minimumDate?: number;
    maximumDate?: number;
    onChange?: (event: { nativeEvent: { timestamp: number; dateString?: string } }) => void;
  };
  /** Decoration of a seat in a voice room; JSON text `{decor_type, color}` with a `DecorColor`. */
  MicDecorView: ViewStyle & PlayState & { setDecor?: string };
  /** Decoration of a room's owner; JSON text as of `MicDecorView`. */
  OwnerDecorView: ViewStyle & PlayState & { setOwnerDecor?: string };
  /** The titles that a user shows; `initMedals` is JSON text of `{titles, width, updateCount}`, and for one row `singleHeight`. Reports the height that it needs for this width, both in points; until then it is 0 high. */
  RNMedalsView: ViewStyle & {
    initMedals?: string;
    onMeasureMedalsResult?: (event: { nativeEvent: { height: number } }) => void;
  };
  /** Medals of achievements; takes a new `initAchievement` only with a new `loadId`. */
  RNZuvoVereAchievementMedal: ViewStyle & { loadId?: string; initAchievement?: string };
  /** A user's close relations, as JSON text. On iOS the app sets no size for it. */
  RelationshipListView: ViewStyle & { userId?: string; data?: string };
  /** One pet, alive. Messages name it by its `nativeID`. `petInfo` is JSON text of `PetInfoFields` with a `scale`, `setPet` that of `{from, disabled, containerId, petId, petType, status, width, height, is_new}`; in the store `type` stands for `petType`. */
  PetAnimateView: ViewStyle & { nativeID?: string; petInfo?: string; setPet?: string };
  /** An animated picture from an address, or from the Android app's resources. */
  ReactGifImageView: ViewStyle & { loadUrl?: string; loadAssets?: string };
  /** Plays a video file that the host brings along, such as "xiuxian_home.mp4". */
  CustomVideoView: ViewStyle & { fileName?: string };
  /** A text that runs through. @ios */
  Marquee: ViewStyle & {
    text?: string;
    textColor?: string;
    titleSize?: number;
    speed?: number;
    isRunning?: boolean;
  };
}
