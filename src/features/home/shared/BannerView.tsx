/*
 * Draws the server's banners as a looping carousel and decides what a tap on one does. The rows of
 * `operaDate` become pages, each with a picture or, without one, with texts over a background. A
 * tap dispatches `bannerOnClick`, which either follows the banner's own link or hands the shared
 * banners to the host, and reports the tap in both cases.
 */
import { memo, useCallback, useMemo } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { analyticsEvents } from '@/constants/analyticsEvents';
import { sendMessage } from '@/core/host/rnToNativeUtils';
import { isIOS } from '@/core/platform/system';
import { readRows } from '@/core/store/answers';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import type { OperaAnswer } from '@/core/store/state/operaReducer';
import type { AppThunk } from '@/core/store/types';
import { scaleSizeW } from '@/core/utils/screen';
import { textOf } from '@/core/utils/values';
import { FastImage } from '@/ui/pictures/FastImage';
import { Carousel, type CarouselDots } from '@/ui/tabs/Carousel';
import { followLink } from './followLink';
import { reportModule } from './reportModule';

export interface OperaBanner {
  _id?: string;
  /** "single" opens the banner's own link; all others are shown together by the host. */
  open_mode?: string;
  /**
   * Kind and address of the link; read here only when `open_mode` is "single".
   */
  notify_type?: number;
  notify_body?: { url?: string };
  /**
   * Preferred to `notify_img`; an empty string counts as absent.
   */
  notify_img_new?: string;
  notify_img?: string;
  /** The card of a banner without a picture. */
  notify_custom_style?: {
    title?: string;
    title_color?: string;
    message?: string;
    message_color?: string;
    /**
     * Address of the picture behind the texts.
     */
    background?: string;
  };
  /** Milliseconds for each page; that of the first banner counts. */
  show_at?: number;
  /**
   * Sent with the report of a tap, and the accessibility label when the card has no title.
   */
  note?: string;
}

interface BannerViewProps {
  operaDate?: OperaAnswer | null;
  autoplay?: boolean;
  /** Of each picture, in points; a page is as wide as the window. */
  bannerW?: number;
  borderRadius?: number;
}

const HEIGHT = scaleSizeW(160);
/**
 * Used when the first banner's `show_at` is missing, zero, negative or no number:
 * `Number(undefined)` is NaN, and NaN > 0 is false.
 */
const DEFAULT_INTERVAL = 5000;
const defaultPicture = require('@assets/img/home/banner_default.png');

/**
 * With a "single" banner A and two others B and C, a tap on B sends the list [B, C] with B's id; a
 * tap on A sends nothing to the host and follows A's link. A banner without an `open_mode` belongs
 * to the shared ones.
 */
export const bannerOnClick =
  (banner: OperaBanner, banners: readonly OperaBanner[]): AppThunk =>
  (dispatch) => {
    if (banner.open_mode === 'single') {
      dispatch(followLink(banner.notify_type, banner.notify_body?.url));
    } else {
      const list = banners.filter(({ open_mode }) => open_mode !== 'single');
      sendMessage({ action: 'ACTION_HOME_BANNER_ACTIVITIES', params: { list, current_id: banner._id } });
    }
    reportModule(analyticsEvents.MODULE_BANNER, { note: banner.note || '' });
  };

/** The server's banners, which turn by themselves. Tourists see none. */
export const BannerView = memo(function BannerView(props: BannerViewProps) {
  const { operaDate, autoplay = true, bannerW = scaleSizeW(720), borderRadius = 0 } = props;
  const dispatch = useAppDispatch();
  const isTourist = useAppSelector((state) => state.userInfoReducer.isTourist);
  // One array for each answer: `renderBannerItem` depends on it and would otherwise be rebuilt in
  // each render when there are no rows, as `[]` is new each time.
  const banners = useMemo<readonly OperaBanner[]>(() => readRows(operaDate?.datas) ?? [], [operaDate]);

  const renderBannerItem = useCallback(
    (banner: OperaBanner) => {
      // The background is used only when both picture fields are empty, and only then are the
      // texts drawn over it. With no address at all the source is null, which leaves
      // `defaultPicture`.
      const picture = banner.notify_img_new || banner.notify_img;
      const address = picture || banner.notify_custom_style?.background;
      return (
        <Pressable
          testID="banner"
          accessibilityRole="button"
          accessibilityLabel={textOf(banner.notify_custom_style?.title) || textOf(banner.note)}
          onPress={() => dispatch(bannerOnClick(banner, banners))}
          style={({ pressed }) => [styles.page, pressed && styles.pressed]}
        >
          <FastImage
            source={address ? { uri: address } : null}
            defaultSource={defaultPicture}
            showLoading={!picture && Boolean(address)}
            showErrorImage={false}
            style={{ width: bannerW, height: HEIGHT, borderRadius }}
          >
            {picture ? null : <CardTexts {...banner.notify_custom_style} />}
          </FastImage>
        </Pressable>
      );
    },
    [banners, bannerW, borderRadius, dispatch],
  );

  // Stands below the hooks because `isTourist` can change while the component is mounted, and the
  // number of hooks must not.
  if (isTourist) return null;
  return (
    <Carousel
      data={banners}
      renderItem={renderBannerItem}
      height={HEIGHT}
      loop
      autoplay={autoplay}
      interval={Number(banners[0]?.show_at) > 0 ? Number(banners[0]?.show_at) : DEFAULT_INTERVAL}
      dots={isIOS() ? dotsInside : dotsBelow}
      style={styles.strip}
    />
  );
});

/**
 * The title sits at the bottom of the upper half and the message starts just under the middle, one
 * line each. The style object may be missing, in which case both texts are empty.
 */
function CardTexts({
  title,
  title_color,
  message,
  message_color,
}: NonNullable<OperaBanner['notify_custom_style']>) {
  return (
    <View style={styles.texts}>
      <View style={styles.upperHalf}>
        <Text numberOfLines={1} style={[styles.title, { color: title_color || '#fff' }]}>
          {title}
        </Text>
      </View>
      <Text numberOfLines={1} style={[styles.message, { color: message_color || '#fff' }]}>
        {message}
      </Text>
    </View>
  );
}

/**
 * The texts start at 22% of the picture's width, and the message takes about 68% of what is left:
 * in a picture 720 wide, about 380 of 562.
 */
const styles = StyleSheet.create({
  strip: { alignSelf: 'center' },
  page: { alignItems: 'center' },
  pressed: { opacity: 0.85 },
  texts: { flex: 1, marginLeft: '22%' },
  upperHalf: { height: '50%', justifyContent: 'flex-end' },
  title: { marginTop: 6, marginRight: 25, fontSize: 16, fontWeight: 'bold' },
  message: { width: `${(2.1 / 3.1) * 100}%`, marginTop: 4, fontSize: 11 },
});

const dot = {
  dot: { width: 6, height: 6, backgroundColor: '#fff' },
  activeDot: { backgroundColor: '#5322AA' },
};
const dotsInside: CarouselDots = { ...dot, style: { bottom: 1, gap: 10 } };
/**
 * The negative `bottom` moves the dots down past the lower edge, where `dotsInside` keeps them
 * within it.
 */
const dotsBelow: CarouselDots = { ...dot, style: { bottom: -scaleSizeW(24), gap: 3 } };
