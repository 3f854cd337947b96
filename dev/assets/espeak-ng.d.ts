declare module "@echogarden/espeak-ng-emscripten" {
  interface Worker {
    get_samplerate(): number;
    set_voice(name: string): void;
    set_rate(wordsPerMinute: number): void;
    synthesize(text: string, onChunk: (samples: ArrayBuffer | null) => number): void;
  }
  export default function load(): Promise<{ eSpeakNGWorker: new () => Worker }>;
}
