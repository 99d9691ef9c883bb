import { Link as LinkIcon, X } from 'lucide-react';
import { Component, type ReactNode } from 'react';
import { type TextKey, tellUser, textOf } from '@/core';
import { logger, Popup } from '@/platform';
import { ScaleButton } from '@/widgets';
import type { Layout } from '../pages';
import type { LinkDialogProps, LinkDialogRef, LinkPlace } from '../types';
import { addressToOpen, webAddress } from './address';
import styles from './LinkComponent.module.css';
import { addLink, changeLink, deleteLink, findLink } from './pageLinks';

interface State {
  isShow: boolean;
  place: LinkPlace;
  layout: Layout;
  /** The stored link that is edited; none for a new one. */
  Id?: number;
  txtName: string;
  txtURL: string;
}

const dismissKeyboard = () => document.activeElement instanceof HTMLElement && document.activeElement.blur();

/** Where the user names a web address, pins it to a page or slide, and opens it. */
export class LinkComponent extends Component<LinkDialogProps, State> implements LinkDialogRef {
  state: State = { isShow: false, place: { IdBook: 0, IdPage: null }, layout: 'spread', txtName: '', txtURL: '' };
  private isStoring = false;

  componentDidMount(): void {
    this.props.childRef(this);
  }

  componentWillUnmount(): void {
    this.props.childRef(null);
  }

  async Show(place: LinkPlace, layout: Layout, id?: number): Promise<void> {
    const link = id === undefined ? undefined : await findLink(place, id).catch(this.fail);
    const txt = link ? { txtName: link.Name, txtURL: link.URL } : { txtName: '', txtURL: '' };
    this.setState({ isShow: true, place, layout, Id: link?.Id, ...txt });
  }

  readonly Hide = (): void => {
    dismissKeyboard();
    this.setState({ isShow: false });
  };

  private readonly fail = (error: unknown): undefined => {
    logger.error('Error in function LinkComponent: ', error);
    tellUser('ErrorInProcessing');
  };

  /** One after the other: a second press must not store a second link. */
  private async store(change: () => Promise<void>): Promise<boolean> {
    if (this.isStoring) return false;
    this.isStoring = true;
    try {
      await change();
      return true;
    } catch (error) {
      this.fail(error);
      return false;
    } finally {
      this.isStoring = false;
    }
  }

  readonly handleSaveLink = async (): Promise<void> => {
    dismissKeyboard();
    const { place, Id, txtName, txtURL } = this.state;
    const { closedPage, startsInMiddle, onChange } = this.props;
    if (closedPage != null && closedPage === place.IdPage) return tellUser('CannotAddLinkToThisPage');
    if (!txtName || !txtURL) return tellUser('PleaseEnterFullInfo');
    const address = webAddress(txtURL);
    if (!address) return tellUser('URLInvalid');

    const text = { Name: txtName, URL: address };
    const isInMiddle = startsInMiddle || place.IdSlide != null;
    const isStored = await this.store(() =>
      Id === undefined ? addLink(place, text, { Top: 50, Left: isInMiddle ? 50 : 0 }) : changeLink({ Id, ...text }),
    );
    if (!isStored) return;
    if (Id === undefined) this.Hide();
    else this.setState({ txtURL: address });
    onChange();
    tellUser('SaveSuccess');
  };

  /** Leaves an empty form for another link on the same page. */
  readonly handleDeleteLink = async (): Promise<void> => {
    dismissKeyboard();
    const { Id } = this.state;
    if (Id === undefined || !(await this.store(() => deleteLink(Id)))) return;
    this.setState({ Id: undefined, txtName: '', txtURL: '' });
    this.props.onChange();
  };

  readonly handleOpenLink = (): void => {
    dismissKeyboard();
    const { txtURL } = this.state;
    const address = addressToOpen(txtURL);
    if (address) this.props.onOpen(address);
    else tellUser(txtURL ? 'URLInvalid' : 'PleaseEnterURL');
  };

  render() {
    const { isShow, layout, Id, txtName, txtURL } = this.state;
    if (!isShow) return null;
    const button = (key: TextKey, onPress: () => void): ReactNode => (
      <ScaleButton className={styles.button} onPress={onPress}>
        {textOf(key)}
      </ScaleButton>
    );
    return (
      <Popup ground={styles.ground} aria-label={textOf('Link')} onClose={this.Hide}>
        <form
          data-layout={layout}
          className={styles.form}
          onSubmit={(event) => {
            event.preventDefault();
            void this.handleSaveLink();
          }}
        >
          <header>
            <LinkIcon />
            <h2>{textOf('Link')}</h2>
            <ScaleButton className={styles.close} aria-label={textOf('Close')} onPress={this.Hide}>
              <X />
            </ScaleButton>
          </header>
          <label>
            <span>{textOf('Name')}</span>
            <input
              value={txtName}
              placeholder={textOf('Example')}
              enterKeyHint="next"
              onChange={(event) => this.setState({ txtName: event.target.value })}
            />
          </label>
          <label>
            <span>URL</span>
            <input
              value={txtURL}
              placeholder="https://example.com"
              inputMode="url"
              autoCapitalize="none"
              autoCorrect="off"
              spellCheck={false}
              onChange={(event) => this.setState({ txtURL: event.target.value })}
            />
          </label>
          <footer>
            {button('OpenLink', this.handleOpenLink)}
            <span />
            {Id !== undefined && button('Delete', this.handleDeleteLink)}
            {button('Save', this.handleSaveLink)}
            {button('Cancel', this.Hide)}
          </footer>
          {/* Enter saves. */}
          <button type="submit" hidden />
        </form>
      </Popup>
    );
  }
}
