import { validateZORdollarsAmount } from '@zor/common/domain/cart/prices';
import type { TextKey } from '@zor/common/texts';
import type { FormInputHandle } from '@zor/common/ui/form/FormInput';
import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { Keyboard } from 'react-native';

/** Takes an amount that was typed but never confirmed; false when it can't be taken. */
export type ApplyTypedDollars = () => boolean;

export interface DollarRedemption {
  ref?: Ref<ApplyTypedDollars>;
  /** The member's balance. */
  dollars: number;
  /** The most that switching on redeems by itself. */
  total: number;
  /** The amount owing without any reduction. */
  totalBeforeDiscount?: number;
  /** What the order has taken. */
  redeemDollars: number | null;
  /** What it is asked to take. */
  askedDollars: number | null;
  /** Why the order has not taken the dollars. */
  errorMessage?: string;
  redeemDollarsBalance: number | null;
  isLoading: boolean;
  /** null: none. */
  onRedeemDollars: (amount: number | null) => void;
}

const toCents = (amount: number) => Number(amount.toFixed(2));

export function useDollarRedemption({
  ref,
  dollars,
  total,
  totalBeforeDiscount,
  redeemDollars,
  askedDollars,
  errorMessage,
  redeemDollarsBalance,
  isLoading,
  onRedeemDollars,
}: DollarRedemption) {
  // A reward can be worth more than the order.
  const mostUseful = Math.max(Math.min(dollars, total), 0);
  const suggested = (redeemDollars || mostUseful).toFixed(2);
  const [isOn, setOn] = useState(!!redeemDollars);
  const [amount, setAmount] = useState(suggested);
  const [error, setError] = useState<TextKey | ''>('');
  const [isEdited, setEdited] = useState(false);
  const [isApplied, setApplied] = useState(false);
  const [isUnconfirmed, setUnconfirmed] = useState(false);
  const field = useRef<FormInputHandle>(null);
  const switchOff = () => {
    setOn(false);
    setApplied(false);
    setEdited(false);
  };

  // New figures from the server replace what was typed.
  const [known, setKnown] = useState({ dollars, total, redeemDollars });
  if (known.dollars !== dollars || known.total !== total || known.redeemDollars !== redeemDollars) {
    setKnown({ dollars, total, redeemDollars });
    setAmount(suggested);
    setError('');
    setUnconfirmed(false);
    // What the order has refused stays, with the reason; what it has never been asked for does not.
    const isDropped = known.redeemDollars || !askedDollars;
    if (!redeemDollars && !errorMessage && isDropped) switchOff();
  }

  useEffect(() => Keyboard.dismiss(), [known]);

  const withdraw = useEffectEvent(() => onRedeemDollars(null));
  useEffect(() => {
    if (!isOn) withdraw();
  }, [isOn]);

  const redeem = () => {
    const { errMsg } = validateZORdollarsAmount(amount, redeemDollarsBalance, totalBeforeDiscount);
    setError(errMsg);
    if (errMsg) return false;
    setUnconfirmed(false);
    onRedeemDollars(toCents(Number(amount)));
    Keyboard.dismiss();
    return true;
  };

  useImperativeHandle(ref, () => () => {
    const isFine = !isOn || !isUnconfirmed || redeem();
    // The message may stand far from the button that was pressed.
    if (!isFine) field.current?.focus();
    return isFine;
  });

  return {
    field,
    isOn,
    amount,
    error,
    isConfirmed: isApplied && isEdited && !isLoading,
    toggle: () => {
      if (isLoading) return;
      if (isOn) return switchOff();
      setOn(true);
      if (mostUseful > 0) redeem();
    },
    type: (text: string) => {
      setAmount(toCents(Number(text)) > dollars ? String(dollars) : text);
      setEdited(true);
      setUnconfirmed(true);
    },
    startTyping: () => {
      setApplied(false);
      setEdited(false);
    },
    apply: () => {
      // The button takes presses while it shows its spinner.
      if (isLoading) return;
      setApplied(true);
      redeem();
    },
  };
}
