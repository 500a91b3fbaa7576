/** Runs a command; what goes wrong is told in its own words, without a stack. */
export async function command(run: () => unknown) {
  try {
    await run();
  } catch (error) {
    console.error(error instanceof Error ? error.message : error);
    process.exitCode = 1;
  }
}
