import { Dots } from '@/components/buttons/Dots';
import { IconButton } from '@/components/buttons/IconButton';
import { PressableHighlight } from '@/components/buttons/PressableHighlight';
import { OpenBrowserLink } from '@/components/page/OpenBrowserLink';
import { SearchField } from '@/components/fields/SearchField';
import { Switch } from '@/components/fields/Switch';
import { FiltersList } from '@/components/lists/FiltersList';
import { IconRow } from '@/components/lists/IconRow';
import { NotificationBubble } from '@/components/lists/NotificationBubble';
import { Divider } from '@/components/page/Divider';
import { Link } from '@/components/page/Link';
import { Box } from '@/components/primitives/Box';
import { SvgIcon } from '@/components/primitives/SvgIcon';
import { useTheme } from '@/components/theme/useTheme';
import { ROOT_URL } from '@/core/settings';
import BellIcon from '@assets/icons/bell.svg';
import MapPinIcon from '@assets/icons/map-pin.svg';
import { useState } from 'react';
import { GalleryScreen } from './GalleryScreen';

const FILTERS = {
  all: { label: 'Toutes', count: 12 },
  published: { label: 'Publiées', count: 0 },
  in_progress: { label: 'En cours', count: 3 },
  completed: { label: 'Terminées', count: 9 },
  draft: { label: 'Brouillons' },
};

export function ControlsScreen() {
  const { spacing } = useTheme();
  const [filter, setFilter] = useState('all');
  const [search, setSearch] = useState('');
  const [isOn, setIsOn] = useState(false);

  return (
    <GalleryScreen title="Controls">
      <Box style={{ marginHorizontal: -spacing.m }}>
        <FiltersList filters={FILTERS} selectedFilter={filter} onChange={setFilter} />
      </Box>
      <SearchField marginVertical="m" value={search} onChange={setSearch} placeholder="Rechercher" />
      <Switch aria-label="Switch" value={isOn} onValueChange={setIsOn} marginBottom="m" />
      <IconRow icon={MapPinIcon} marginBottom="m">
        12, rue de la République, 69002 Lyon, deuxième étage, porte de gauche, sonner deux fois
      </IconRow>
      <Box alignSelf="flex-start" marginBottom="m">
        <SvgIcon icon={BellIcon} width={24} height={24} />
        <NotificationBubble />
      </Box>
      <Box flexDirection="row" alignItems="center" gap="m" marginBottom="m">
        <IconButton icon={BellIcon} aria-label="Icon button" />
        <Dots color="primary" />
        <PressableHighlight role="link">
          <Link color="primary">Link</Link>
        </PressableHighlight>
      </Box>
      <Divider>ou</Divider>
      <OpenBrowserLink url={`${ROOT_URL}/cgu`}>Conditions générales</OpenBrowserLink>
    </GalleryScreen>
  );
}
