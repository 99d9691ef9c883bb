/*
 * Shows a card over the current screen when another device wants to sign in. The mounted dialog
 * puts itself into the registry of AppGlobals, through which a request reaches its show method.
 * That reads the place out of the request and fills the state; render then draws the question,
 * with a map if the place has coordinates, and after a yes the code. Closing the card from either
 * step empties the state again.
 */
import { X } from 'lucide-react';
import { Component, type CSSProperties } from 'react';
import {
  AppGlobals,
  config,
  type DialogConformLoginRef,
  type LoginApprovalRequest,
  leaveRegistry,
  NavigationService,
  ScreenVerticals,
  UIStrings,
} from '@/core';
import { device, logger, Popup, stage, WebView } from '@/platform';
import { ScaleButton } from '@/widgets';
import styles from './DialogConformLogin.module.css';

/** Where the other device seems to be, as far as its address tells. */
interface Place {
  region?: string | null;
  country?: string | null;
  latitude?: number | string;
  longitude?: number | string;
}

interface State {
  isShow: boolean;
  data: { otp: string; phone: string; place: Place } | null;
  isAllow: boolean;
}

/**
 * Missing parts and the words "null" and "undefined" drop out: region "null" with country "Norway"
 * gives "Norway". With neither known the result is empty, and the card leaves out its line about
 * the place.
 */
const nameOf = ({ region, country }: Place): string =>
  [region, country].filter((name) => name && name !== 'null' && name !== 'undefined').join(', ');

/** What a server doesn't know it may name "null". */
const isPoint = ({ latitude, longitude }: Place): boolean => Boolean(Number(latitude) && Number(longitude));

/** A page that holds nothing but the public map: it belongs to another site, so it gets a frame of its own. */
function mapPage({ latitude, longitude }: Place): string {
  const address = new URL(config.mapAddress);
  const query = { q: `${latitude},${longitude}`, t: '', z: '12', ie: 'UTF8', iwloc: '', output: 'embed' };
  for (const [key, value] of Object.entries(query)) address.searchParams.set(key, value);
  // The address goes into a quoted attribute. Ampersands are replaced first, or the one in
  // "&quot;" would be escaped a second time.
  const source = address.href.replaceAll('&', '&amp;').replaceAll('"', '&quot;');
  return `<!doctype html><style>html,body,iframe{margin:0;width:100%;height:100%;border:0;overflow:hidden}</style><iframe src="${source}" scrolling="no"></iframe>`;
}

/** Space between two elements of the card, as a share of the screen's short side. */
function spacing(isUpright: boolean): number {
  // A tablet has one value for both directions. On other devices a long side of 640 counts as
  // small and gives 0.02 upright, while exactly 680 already gives 0.025.
  if (device.isTablet) return 0.0175;
  const isSmall = stage.long < 680;
  if (isUpright) return isSmall ? 0.02 : 0.025;
  return isSmall ? 0.017 : 0.0175;
}

/** Asks the user about a sign-in on another device; a yes reveals the code to type there. Nothing is sent. */
export class DialogConformLogin extends Component<object, State> implements DialogConformLoginRef {
  override state: State = { isShow: false, data: null, isAllow: false };

  override componentDidMount() {
    AppGlobals.Ref.DialogConformLogin = this;
  }

  override componentWillUnmount() {
    leaveRegistry('DialogConformLogin', this);
  }

  show = ({ otp, phone, ResponseIpGeolocation }: LoginApprovalRequest): void => {
    try {
      // The place arrives as JSON text. Spreading turns a parsed null into an empty place, so the
      // card still opens, without name or map; text that can't be parsed throws, and no card opens
      // for that request.
      const place: Place = { ...JSON.parse(ResponseIpGeolocation) };
      // The code becomes a string because renderCode slices it. Resetting isAllow makes a new
      // request begin with the question, even if the one before was allowed.
      this.setState({ isShow: true, data: { otp: String(otp), phone, place }, isAllow: false });
    } catch (error) {
      logger.error('Sign-in request without a readable place:', error);
    }
  };

  /**
   * Drops the code and the phone number too; isAllow may stay true, as show resets it.
   */
  hide = (): void => this.setState({ isShow: false, data: null });

  allow = (): void => this.setState({ isAllow: true });

  /**
   * False as well while no current screen is known.
   */
  checkScreenVerticals = (): boolean => {
    const route = NavigationService.getCurrentScreen()?.routeName;
    return route !== undefined && ScreenVerticals.includes(route);
  };

  override render() {
    const { isShow, data, isAllow } = this.state;
    if (!isShow || !data) return null;
    // Read anew at each render, but nothing here listens for a change of route.
    const isUpright = this.checkScreenVerticals();
    return (
      <Popup
        level="approval"
        onClose={this.hide}
        className={`${styles.card} ${isUpright ? styles.upright : ''}`}
        style={{ '--spacing': spacing(isUpright) } as CSSProperties}
        aria-labelledby="approval"
      >
        <ScaleButton className={styles.close} aria-label={UIStrings.Close[AppGlobals.Language]} onPress={this.hide}>
          <X />
        </ScaleButton>
        {isAllow ? this.renderCode(data) : this.renderRequest(data)}
      </Popup>
    );
  }

  /**
   * Both steps give their lead the id "approval", by which the popup is labelled.
   */
  private renderRequest({ phone, place }: NonNullable<State['data']>) {
    const language = AppGlobals.Language;
    const name = nameOf(place);
    return (
      <>
        <p className={styles.lead} id="approval">
          {UIStrings.requestLoginFromPhone[language]} {phone}
        </p>
        {name && (
          <p>
            {UIStrings.loginNearLocation[language]} <span className={styles.place}>{name}</span>
          </p>
        )}
        {config.mapAddress && isPoint(place) && <WebView className={styles.map} source={{ html: mapPage(place) }} />}
        <ScaleButton className={styles.allow} onPress={this.allow}>
          {UIStrings.Allow[language]}
        </ScaleButton>
        <ScaleButton className={styles.refuse} onPress={this.hide}>
          {UIStrings.DontAllow[language]}
        </ScaleButton>
      </>
    );
  }

  /**
   * Splits the code for easier reading: "123456" becomes "123 456". Characters after the sixth are
   * not shown.
   */
  private renderCode({ otp }: NonNullable<State['data']>) {
    const language = AppGlobals.Language;
    return (
      <>
        <p className={styles.lead} id="approval">
          {UIStrings.verification_code[language]}
        </p>
        <strong className={styles.code}>
          {otp.slice(0, 3)} {otp.slice(3, 6)}
        </strong>
        <p>{UIStrings.EnterVerificationCodeToLogin[language]}</p>
        <ScaleButton className={styles.done} onPress={this.hide}>
          {UIStrings.Close[language]}
        </ScaleButton>
      </>
    );
  }
}
