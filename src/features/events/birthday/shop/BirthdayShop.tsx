/*
 * Sells the discounted birthday products: the user picks one from a three-column list and buys it
 * with the button below. The discount id from the route goes into both the list request and the
 * purchase, while the products, terms and gift are read from the birthday part of the store. The
 * paging state of the list also drives the expiry check. Once the offer has ended a dialog says
 * so, and closing that dialog leaves the screen.
 */
import { useCallback, useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { toast } from '@/core/host/toast';
import { tranlationText } from '@/core/language/tranlation';
import type { ScreenProps } from '@/core/routing/routes';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { onPress } from '@/core/utils/press';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { NAV_PADDING, WINDOW_WIDTH } from '@/core/utils/sizes';
import { useCloseSelf } from '@/ui/hooks/useCloseSelf';
import { PagedList } from '@/ui/list/PagedList';
import { usePaging } from '@/ui/list/usePaging';
import { radii, textStyles } from '@/ui/theme/theme';
import { pageStyles } from '../../parts/pageStyles';
import { setBirthdayFreeGift } from '../../state/birthdayActions';
import type { BirthdayProduct } from '../../state/birthdayRecords';
import { buyProducts, getBirthdayProducts } from '../../state/birthdayRequests';
import { BirthdayCommonModal } from '../BirthdayCommonModal';
import { ChoiceButtons } from '../ChoiceButtons';
import { party } from '../look';
import { BirthdayGiftModal } from './BirthdayGiftModal';
import { ProductCell } from './ProductCell';
import { useOfferExpiry } from './useOfferExpiry';

/**
 * Declaration merging adds this route to the app-wide parameter table. The parameters may be
 * absent as a whole, hence the `?.` where the screen reads them.
 */
declare global {
  interface RouteParams {
    BirthdayShop: { discount_id?: string } | undefined;
  }
}

const goodTypeOf = ({ good_type }: BirthdayProduct) => good_type;

/** Products that cost less for a while around the user's birthday. */
export default function BirthdayShop({ route }: ScreenProps<'BirthdayShop'>) {
  const dispatch = useAppDispatch();
  const close = useCloseSelf();
  // State without a setter pins the id from the first render, so the list and a purchase refer to
  // the same discount for as long as the screen is mounted. A missing id becomes an empty string.
  const [discountId] = useState(route.params?.discount_id ?? '');
  const products = useAppSelector(({ birthday }) => birthday.birthdayProducts);
  const paging = usePaging(getBirthdayProducts(discountId));
  const hasExpired = useOfferExpiry(paging);
  const [checkedProduct, setCheckedProduct] = useState<BirthdayProduct | null>(null);

  // The callback changes with the choice, so the rows are rendered anew with a fresh `isChosen`.
  // ProductCell is memoised: when the choice moves from one product to another, the cells whose
  // props stay the same are skipped.
  const renderRow = useCallback(
    (product: BirthdayProduct) => (
      <ProductCell
        product={product}
        isChosen={product.good_type === checkedProduct?.good_type}
        onChoose={setCheckedProduct}
      />
    ),
    [checkedProduct],
  );
  // With nothing chosen a tap ends in a toast and no request is sent. The choice is not cleared by
  // the tap itself but by the callback handed to buyProducts.
  const buy = () => {
    if (!checkedProduct) return toast('请选中要购买的商品');
    onPress(() => dispatch(buyProducts(discountId, checkedProduct, () => setCheckedProduct(null))));
  };

  // The cover and the panel both shift with NAV_PADDING, so their overlap stays constant. In
  // design units the cover ends at 640 - 140 = 500 below that padding and the panel starts at 447,
  // which hides the cover's lower edge behind the panel by 53.
  return (
    <View style={pageStyles.party}>
      <Image
        source={require('@assets/img/birthday/shop_cover.jpg')}
        style={[styles.cover, { top: NAV_PADDING - COVER_RISE }]}
      />
      <View style={[styles.panel, { marginTop: scaleSizeW(447) + NAV_PADDING }]}>
        <OfferTerms />
        <PagedList
          testID="birthday-products"
          rows={products}
          idOf={goodTypeOf}
          {...{ paging, renderRow }}
          columns={3}
          lineStyle={styles.line}
          footer={null}
        />
        <ChoiceButtons confirmText="购买" onPress={(confirmed) => (confirmed ? buy() : close())} />
      </View>
      <ShopDialogs hasExpired={hasExpired} onLeave={close} />
    </View>
  );
}

/**
 * Reads the countdown here rather than in the screen, so a new countdown text does not by itself
 * render the product list again. With a limit of 3 and 1 bought, the second line ends in 1/3.
 */
function OfferTerms() {
  const countdown = useAppSelector(({ birthday }) => birthday.countdownStr);
  const most = useAppSelector(({ birthday }) => birthday.maxBuyCount);
  const bought = useAppSelector(({ birthday }) => birthday.hadBuyCount);
  return (
    <View style={styles.terms}>
      <Text style={styles.countdown}>{tranlationText(`倒计时：${countdown}`)}</Text>
      <Text numberOfLines={1} style={styles.limit}>
        {tranlationText(`以下商品可以折扣价格任选${most}款购买（${bought}/${most}）`)}
      </Text>
    </View>
  );
}

/** The gift comes first. */
function ShopDialogs({ hasExpired, onLeave }: { hasExpired: boolean; onLeave: () => void }) {
  const dispatch = useAppDispatch();
  const gift = useAppSelector(({ birthday }) => birthday.birthdayFreeGift);
  // The strict comparison matters: without a gift the value is undefined, which must not open the
  // dialog. Dismissing the gift stores null, so this turns false and the expiry dialog gets its
  // turn.
  const showsGift = gift?.sended === false;
  const [hasLeft, setHasLeft] = useState(false);
  // `hasExpired` never returns to false, so this flag is what hides the dialog while the screen is
  // closing.
  const leave = () => {
    setHasLeft(true);
    onLeave();
  };
  return (
    <>
      <BirthdayGiftModal
        gift={gift}
        visible={showsGift}
        onClick={() => dispatch(setBirthdayFreeGift(null))}
      />
      <BirthdayCommonModal visible={hasExpired && !showsGift && !hasLeft} onClick={leave} />
    </>
  );
}

/** The cover has this much sky to spare for the status bar. */
const COVER_RISE = scaleSizeW(140);

/**
 * The countdown's radius of 32 is half its line height of 64, which gives round ends. Both go
 * through setSpText and must be changed together.
 */
const styles = StyleSheet.create({
  cover: { position: 'absolute', width: WINDOW_WIDTH, height: scaleSizeW(640) },
  panel: {
    flex: 1,
    borderTopLeftRadius: radii.sheet,
    borderTopRightRadius: radii.sheet,
    backgroundColor: '#FFF1F6',
  },
  terms: { alignItems: 'center', gap: scaleSizeW(14), paddingVertical: scaleSizeW(26) },
  countdown: {
    ...textStyles.title,
    paddingHorizontal: scaleSizeW(36),
    lineHeight: setSpText(64),
    overflow: 'hidden',
    borderRadius: setSpText(32),
    color: party.accent,
    backgroundColor: '#FFDDE6',
  },
  limit: { ...textStyles.body, fontSize: setSpText(26), color: party.ink },
  line: { gap: scaleSizeW(18), paddingHorizontal: scaleSizeW(30), paddingBottom: scaleSizeW(20) },
});
