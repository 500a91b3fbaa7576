/** Values for an order's missing data, and sizes of the map's region in degrees. */
export const DEFAULT_VALUES = {
  LATITUDE: 0,
  LATITUDE_DELTA: 0.05,
  LONGITUDE_DELTA: 0.05,
  PICKUP_LATITUDE_DELTA: 0.1,
  PICKUP_LONGITUDE_DELTA: 0.1,
  EMPTY_STRING: "",
};
