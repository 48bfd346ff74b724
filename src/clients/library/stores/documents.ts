import { gql } from '@apollo/client';

export const GET_STORES_QUERY = (withDeliveryTypes: boolean) => {
  const withTypes = (text: string) => (withDeliveryTypes ? text : '');
  return gql`
    query GetStoresByZipcodeSubdistrict($zipcode: String!, $subdistrict: String!${withTypes(', $type: StoreType!')}) {
      queryStores(zipcode: $zipcode, subdistrict: $subdistrict${withTypes(', type: $type')}) {
        stores {
          ${withTypes('storeDeliverySpeedTypes expressDeliveryTimeFrame { to from }')}
          storeCode name defaultStore newFlow sameDay
          warehouseStoreData { latitude longitude }
        }
        subdistrict zipcode
      }
    }
  `;
};

export const GET_STORES_AREAS = gql`
  query { getStoreAreas { s d p z se de pe status sID pID dID st } }
`;
