import { useBackHandler } from '@/platform';
import { glimra, t } from '../glimra';
import { images } from '../images';
import { IconButton } from './Buttons';

const goHome = () => glimra.OrvoRootNavigation.navigate('HomeScreen');

/** Leads to the home screen, and lets Back lead there too, whatever lies between. */
export function HomeButton() {
  useBackHandler(() => {
    goHome();
    return true;
  });
  return <IconButton icon={images.ic_home} label={t('home')} onPress={goHome} />;
}
