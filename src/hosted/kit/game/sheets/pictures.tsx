/*
 * Draws coin and diamond as square icons with a default side of 23, which the coin passes through
 * normalize.
 */
import { makeDeviceUtils } from '../../sizes';
import { Coin, Diamond } from '../pictures';

const { normalize } = makeDeviceUtils('fitted');

export const CoinIcon = ({ size = normalize(23) }: { size?: number }) => <Coin width={size} height={size} />;

export const DiamondIcon = ({ size }: { size?: number }) => <Diamond width={size || 23} height={size || 23} />;
