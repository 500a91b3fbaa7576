import { sessionNumber } from "@/utils/sessionNumber";

/** Runs operations one after another, in the order in which they were handed in. */
class CartOperationsQueue {
  private queue = Promise.resolve();
  private pendingOperations = 0;
  private session = sessionNumber();

  /** Settles as the operation does; a failure does not stop the ones behind it. */
  enqueue<Result>(operation: () => Result | Promise<Result>): Promise<Result> {
    this.startAnewAfterLogout();
    const { session } = this;
    this.pendingOperations += 1;
    const result = this.queue.then(operation).finally(() => {
      if (session === this.session) this.pendingOperations -= 1;
    });
    // Without the result, which would stay here after a logout.
    this.queue = result.then(
      () => {},
      (error) => console.error("[CartQueue] Operation failed:", error),
    );
    return result;
  }

  /** Also waits for what is handed in meanwhile. Never rejects. */
  async waitForQueue(): Promise<void> {
    while (this.hasPendingOperations()) await this.queue;
  }

  hasPendingOperations(): boolean {
    return this.getPendingOperationsCount() > 0;
  }

  /** Those that wait, and the one that runs. */
  getPendingOperationsCount(): number {
    this.startAnewAfterLogout();
    return this.pendingOperations;
  }

  /** Nobody waits for the calls of the person before, one of which may never be answered. */
  private startAnewAfterLogout() {
    if (this.session === sessionNumber()) return;
    this.session = sessionNumber();
    this.queue = Promise.resolve();
    this.pendingOperations = 0;
  }
}

export const cartOperationsQueue = new CartOperationsQueue();
