import type { Locator, Page, Request } from "playwright-core";
import { expectAccessible } from "./axe";

/** Time limit of `reach`. The first use of each of its `moves` starts the time anew. */
const PATIENCE_MS = 60_000;
/** Time limit of a press. A press that times out doubles the limit, for busy machines. */
const FIRST_PRESS_MS = 1000;
const NEVER_ENDING = /socket\.io|\/push\/|\/live/;

/** What the shopper does when she sees the `sign`. A single locator is both sign and button. */
export type Move = Locator | [sign: Locator, act: Locator | (() => Promise<unknown>)];

type Goal = Locator | (() => boolean | Promise<boolean>);

/**
 * Plays somebody who doesn't know which calls will fail: she looks at the screen, uses what it
 * offers, and looks again.
 */
export class Shopper {
  private calls = new Set<Request>();
  private pressMs = FIRST_PRESS_MS;
  private judged = new Set<string>();

  /** With `judgesScreens`, axe must accept every screen and sheet that the shopper uses. */
  constructor(
    readonly page: Page,
    private habits: { retries: boolean; judgesScreens: boolean },
  ) {
    page.on("request", (call) => {
      const isCall = ["xhr", "fetch"].includes(call.resourceType());
      if (isCall && !NEVER_ENDING.test(call.url())) this.calls.add(call);
    });
    page.on("requestfinished", (call) => this.calls.delete(call));
    page.on("requestfailed", (call) => this.calls.delete(call));
    page.on("framedetached", (frame) => {
      for (const call of this.calls) if (call.frame() === frame) this.calls.delete(call);
    });
  }

  button = (name: string | RegExp) => this.page.getByRole("button", { name, exact: true });
  heading = (name: string | RegExp) => this.page.getByRole("heading", { name, exact: true });
  field = (name: string) => this.page.getByRole("textbox", { name });
  text = (part: string | RegExp) => this.page.getByText(part).filter({ visible: true });
  tab = (name: string) => this.page.getByRole("tab", { name });
  option = (name: string) => this.page.getByRole("radio", { name, checked: false });

  /**
   * Makes the first move whose sign the shopper sees, again and again, until the goal is reached.
   */
  async reach(goal: Goal, ...moves: Move[]) {
    // "Omitir" closes a walkthrough, which may open at any time and covers the whole screen.
    const always = [this.button("Omitir")];
    if (this.habits.retries) always.push(this.button(/^(Reintentar|Aceptar|Verificar de nuevo)$/));
    const isReached = () => (typeof goal === "function" ? goal() : goal.first().isVisible());
    const untried = new Set(moves);
    let deadline = Date.now() + PATIENCE_MS;
    while (!(await isReached())) {
      if (Date.now() > deadline) {
        throw new Error(
          `No way on to ${goal} from:\n${await this.page.locator("body").ariaSnapshot()}`,
        );
      }
      const move = this.calls.size === 0 && (await firstOffered([...always, ...moves]));
      if (move && untried.delete(move)) deadline = Date.now() + PATIENCE_MS;
      if (move && !(await isReached())) await this.make(move);
      else await this.page.waitForTimeout(100);
    }
    await this.judgeScreen();
  }

  private async make(move: Move) {
    await this.judgeScreen();
    const act = Array.isArray(move) ? move[1] : move;
    this.page.setDefaultTimeout(this.pressMs);
    try {
      await (typeof act === "function" ? act() : act.last().click());
      this.pressMs = Math.max(FIRST_PRESS_MS, this.pressMs / 2);
    } catch (error) {
      // A press that times out is no failure: the screen may have changed before it.
      if (!(error instanceof Error && error.name === "TimeoutError")) throw error;
      this.pressMs *= 2;
    }
    this.page.setDefaultTimeout(PATIENCE_MS);
  }

  /** Checks the screen with axe, but only once for each title, sheet and tab. */
  private async judgeScreen() {
    if (!this.habits.judgesScreens) return;
    while (this.calls.size > 0) await this.page.waitForTimeout(50);
    const tabs = this.page.getByRole("tab", { selected: true });
    const marks = this.page.getByRole("heading").first().or(this.page.getByRole("dialog")).or(tabs);
    const screen = await marks.evaluateAll((all) =>
      all.map((mark) => mark.ariaLabel ?? mark.textContent).join(" > "),
    );
    if (this.judged.has(screen)) return;
    this.judged.add(screen);
    await expectAccessible(this.page, `"${screen}"`);
  }
}

async function firstOffered(moves: Move[]): Promise<Move | undefined> {
  const usable = await Promise.all(
    moves.map((move) => {
      const [sign, act] = Array.isArray(move) ? move : [move, move];
      const isUsable = (element: Locator) =>
        element.filter({ visible: true }).evaluateAll((all) => {
          const last = all.at(-1);
          return Boolean(last && !last.matches(":disabled, [aria-disabled=true], [inert] *"));
        });
      return Promise.all([
        isUsable(sign),
        act === sign || typeof act === "function" || isUsable(act),
      ]);
    }),
  );
  return moves.find((_, index) => usable[index]?.every(Boolean));
}
