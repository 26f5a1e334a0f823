import { openModal } from '@/core/navigation/dialogs';
import { navigate } from '@/core/navigation/routes';
import { HeaderIcon } from '@/ui/icons/HeaderIcon';
import { HeaderIconType } from '@/ui/icons/HeaderIconType';
import { Row } from '@/ui/layout/Row';

/** The filter and location buttons above a grid of people. */
export function ListPeopleRightHeader() {
  return (
    <Row colGap={10} wrap="nowrap">
      <HeaderIcon type={HeaderIconType.Filter} onPress={() => navigate('FilterScreen')} />
      <HeaderIcon type={HeaderIconType.Location} onPress={() => openModal('LocationModal')} />
    </Row>
  );
}
