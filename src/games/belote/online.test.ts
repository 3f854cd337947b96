import { expect, test } from "vitest";
import { Simulation } from "./simulation.fixture.ts";

const seeds = Array.from({ length: 6 }, (_, i) => i + 1);

test.each(seeds)(
  "people come and go, and all see the same deals, seed %i",
  async (seed) => {
    const simulation = new Simulation(seed);
    await simulation.run(20);
    console.log(
      simulation.compared,
      simulation.happened,
      simulation.clients.log.filter((l) => !/ is here| has gone/.test(l)),
    );
    expect(simulation.compared).toBeGreaterThan(10);
  },
  60_000,
);
