/*
 * Shows a user's round picture; a missing or empty `uri` gives no source and no loading sign,
 * beside the bundled default picture.
 */
import { FastImage } from '@/components/FastImage';
import { scaleSizeW } from '@/utils/screen';

/** A round avatar; `size` is in design units. */
export function UserPicture({ uri, size }: { uri: string | null | undefined; size: number }) {
  const side = scaleSizeW(size);
  return (
    <FastImage
      source={uri ? { uri } : null}
      defaultSource={require('@assets/img/ic_default_user.png')}
      showLoading={Boolean(uri)}
      style={{ width: side, height: side, borderRadius: side / 2 }}
    />
  );
}
