import { useQuery } from '@apollo/client/react';
import { StyleSheet } from 'react-native';
import { ME_FILTER } from '@/api/main/me';
import { activeFilters } from '@/model/member/activeFilters';
import { SearchingAnimation } from '@/ui/animation/SearchingAnimation';
import { FilterAlert } from '@/ui/feedback/FilterAlert';
import { Col } from '@/ui/layout/Col';
import { StyledText } from '@/ui/text/StyledText';

/** In place of a filtered list's members. */
export function NoPeople({ title }: { title?: string }) {
  const count = activeFilters(useQuery(ME_FILTER).data?.meFilter);
  return (
    <Col alignItems="center" rowGap={20}>
      <SearchingAnimation size={240} />
      <StyledText size={18} weight={900} align="center" style={styles.title}>
        {title}
      </StyledText>
      {count > 0 && <FilterAlert activeFilters={count} />}
    </Col>
  );
}

const styles = StyleSheet.create({ title: { width: '90%' } });
