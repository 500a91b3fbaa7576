import { useState } from "react";

/** The properties of a `RefreshControl` that shows its spinner while `reload` runs. */
export function useRefresh(reload: () => Promise<unknown>) {
  const [refreshing, setRefreshing] = useState(false);

  function onRefresh() {
    setRefreshing(true);
    reload().finally(() => setRefreshing(false));
  }

  return { refreshing, onRefresh };
}
