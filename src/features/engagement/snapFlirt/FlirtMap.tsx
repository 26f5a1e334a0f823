import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Me, UserListFragment } from '@/api/types';
import { useLocale } from '@/core/language/useLocale';
import { useOpenMember } from '@/core/members/useOpenMember';
import { useTrack } from '@/core/members/useTrack';
import { audioSuccess } from '@/core/sounds';
import { showToast } from '@/core/toasts';
import { hapticImpactLight } from '@/device/system/haptics';
import type { MapHandle, MapMarker } from '@/device/views/SystemMap.types';
import { Spinner } from '@/ui/feedback/Spinner';
import { useWidth } from '@/ui/layout/windowSize';
import { WorldMap } from '@/ui/map/WorldMap';
import { BottomPanel, Found, FoundAvatar, NoSnaps, Searching, TapToSearch, usePanelHeight } from './panels';
import { panelState } from './panelState';
import { closeView, type Place, pointOf } from './places';
import { QuotaBox } from './QuotaBox';
import { SendPopup } from './SendPopup';
import { useSnapSearch } from './useSnapSearch';

/** The map with all that lies over it. It shows while the member is still loading. */
export function FlirtMap({ me, home }: { me: Me | undefined; home: Place }) {
  const { t } = useLocale();
  const width = useWidth();
  const panelHeight = usePanelHeight();
  const track = useTrack();
  const markerOf = useUserMarker();
  const map = useRef<MapHandle>(null);
  const { found, searching, search, forget } = useSnapSearch(map, pointOf(home));
  const [composing, setComposing] = useState(false);
  const snapsLeft = me && (me.snapFlirts ?? 0);
  const state = panelState({ snapsLeft, searching, hasFound: !!found, composing });

  function onSend() {
    track('send_snapflirt_message');
    forget();
    hapticImpactLight();
    audioSuccess();
    showToast(`:heart: ${t('Snap Flirt sent!')} :heart:`, 'success', { edge: 'bottom', offset: -320 });
  }

  return (
    <View style={styles.screen}>
      <WorldMap
        ref={map}
        height="100%"
        borderRadius={0}
        firstRegion={closeView(pointOf(home))}
        markers={[...markerOf(me, home), ...markerOf(found, found?.profile?.location)]}
        coveredFoot={panelHeight}
      />
      {state !== 'composing' && (
        <>
          {found && state !== 'noSnaps' && <FoundAvatar key={found._id} member={found} />}
          <BottomPanel>
            {state === 'loading' && <Spinner />}
            {state === 'noSnaps' && <NoSnaps />}
            {state === 'idle' && <TapToSearch onPress={search} />}
            {state === 'searching' && <Searching />}
            {state === 'found' && found && (
              <Found member={found} onCompose={() => setComposing(true)} onNext={search} />
            )}
          </BottomPanel>
          {me && <QuotaBox snapsLeft={snapsLeft ?? 0} lastRefill={me.snapFlirtsDate} />}
        </>
      )}
      {state === 'composing' && found && (
        <SendPopup width={width} user={found} close={() => setComposing(false)} onSend={onSend} />
      )}
    </View>
  );
}

/** A member has a marker only with both a photo and a place. */
function useUserMarker() {
  const { t } = useLocale();
  const openMember = useOpenMember();
  return (member: Me | UserListFragment | undefined, place: Place): MapMarker[] => {
    if (!member?.profilePhoto || !place) return [];
    const label = `${t('Map')}: ${member.username}`;
    return [{ id: member._id, label, ...pointOf(place), onPress: () => openMember(member) }];
  };
}

const styles = StyleSheet.create({ screen: { flex: 1, alignItems: 'center', overflow: 'hidden' } });
