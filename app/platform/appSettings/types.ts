/** On phones, opens the settings of the app, where the user can change its permissions. */
export type OpenAppSettings = () => void;
