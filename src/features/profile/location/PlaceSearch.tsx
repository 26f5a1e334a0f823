import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { PLACE_AUTOCOMPLETE } from '@/api/main/places';
import type { Place } from '@/api/types';
import { useLocale } from '@/core/language/useLocale';
import { showToast } from '@/core/toasts';
import { hasAllNames } from '@/model/member/place';
import { AutoCompleteTextInput } from './AutoCompleteTextInput';

type Props = { placeholder?: string; keepTextOnSelect?: boolean; onChange: (place: Place) => void };

async function searchPlaces(client: ApolloClient, text: string) {
  try {
    const { data } = await client.query({
      query: PLACE_AUTOCOMPLETE,
      variables: { text },
      fetchPolicy: 'no-cache',
    });
    if (!data?.placeAutocomplete) throw new Error('The answer holds no list of places.');
    return data.placeAutocomplete.filter(hasAllNames);
  } catch (error) {
    showToast('An error occured searching for places matching the text.', 'error');
    throw error;
  }
}

export function PlaceSearch({ placeholder, ...field }: Props) {
  const { t } = useLocale();
  const client = useApolloClient();
  return (
    <AutoCompleteTextInput
      {...field}
      placeholder={placeholder ?? `${t('Where are you now?')} (${t('In English only')})`}
      minLength={2}
      fetchData={(text) => searchPlaces(client, text)}
      optionStringValue={({ city, county, country }) => `${city}, ${county} ${country}`}
    />
  );
}
