import { codes, fail } from './answers.mjs';

const names = { dim: '钻石', gold: '金币' };

/** Takes diamonds ("dim") or coins ("gold") from the user. Who has too few is refused. */
export function pay(user, kind, price) {
  if (user.money[kind] < price) throw fail(codes.balanceTooLow, `${names[kind]}不足`);
  user.money[kind] -= price;
}

/** Gives the user what of these rewards is money. */
export function earn(user, rewards) {
  for (const { type, count } of rewards) {
    if (type in names) user.money[type] += count;
  }
}
