import "./clock.ts";
import "./copies.ts";
const { Simulation } = await import("./Simulation.ts");
const [seed, minutes, steps] = process.argv.slice(2);
const simulation = new Simulation();
const t = performance.now();
try { await simulation.run(Number(seed), Number(minutes), steps ? (line) => console.log(line) : undefined); }
catch (error) { console.log("FAILED", seed, error); }
console.log(seed, simulation.witness.matches, simulation.witness.agreed, simulation.fingerprint, (performance.now() - t).toFixed(0), "ms");
process.exit(0);
