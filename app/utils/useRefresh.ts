import { useState } from "react";

/** What a `RefreshControl` needs in order to turn for as long as `reload` takes. */
export function useRefresh(reload: () => Promise<unknown>) {
  const [refreshing, setRefreshing] = useState(false);

  function onRefresh() {
    setRefreshing(true);
    reload().finally(() => setRefreshing(false));
  }

  return { refreshing, onRefresh };
}
