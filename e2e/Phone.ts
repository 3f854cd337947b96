import { readdirSync, readFileSync } from "node:fs";
import { createContext, runInContext } from "node:vm";
import config from "../app.config.ts";

/** The phones' engine, Hermes, has no more than these; a browser and Node.js do. */
const LACKS =
  "delete Array.prototype.toSorted; delete Array.fromAsync; delete globalThis.console; delete globalThis.WebAssembly;";

const start = (rootTag: number): string =>
  `RN$AppRegistry.runApplication("main", { rootTag: ${rootTag}, initialProps: {}, fabric: true });`;

interface View {
  readonly tag: number;
  readonly name: string;
  readonly props: Record<string, unknown>;
  readonly handle: unknown;
  readonly children: View[];
  readonly family: { latest?: View };
  parent?: View;
}

/** What a phone has only at times. */
const ABSENT =
  /^(Expo(Go|Updates|Observe)|EXDevLauncher|Native(UnimoduleProxy|ModulesProxy)|ReactDevTools.*|PlatformLocalStorage|RNC_AsyncSQLiteDBStorage)$/;

type Dispatch = (handle: unknown, type: string, event: object) => void;

/** Answers every call of a native module that the app only has to survive. */
const mute = (known: object = {}): object =>
  new Proxy(known, {
    get: (own: Record<PropertyKey, unknown>, name) =>
      own[name] ??
      (name === "getConstants" ? () => ({}) : name === "then" ? undefined : () => Promise.resolve(null)),
  });

/** The phones' own script in a bare engine, with a stand-in for the native half: no screen, simulated time. */
export class Phone {
  readonly errors: string[] = [];
  #clock = 0;
  #id = 0;
  readonly #timers = new Map<number, { at: number; every?: number; step: () => void }>();
  /** The number of the present screen. */
  #root = 1;
  isStatusBarHidden = false;
  #roots: View[] = [];
  readonly #engine: object;
  #dispatch: Dispatch = () => {};
  #document: unknown;

  /** At the lower edge the system draws something of that height. */
  constructor(os: "android" | "ios", random: () => number, bar = 0) {
    const folder = `dist/phones/_expo/static/js/${os}`;
    const engine = (this.#engine = createContext({ atob, btoa, TextEncoder }));
    runInContext(LACKS, engine);
    Object.assign(runInContext("Math", engine) as typeof Math, { random });
    Object.assign(engine, this.#native(engine, bar));
    runInContext(readFileSync(`${folder}/${readdirSync(folder)[0]}`, "utf8"), engine);
    runInContext(start(this.#root), engine);
  }

  /** The system gives the app a new screen, and only then takes the old one away. */
  renewScreen(): void {
    this.isStatusBarHidden = false;
    const last = this.#root;
    this.#root += 10;
    runInContext(`${start(this.#root)} RN$stopSurface(${last});`, this.#engine);
  }

  #later = (step: () => void, ms = 0, every?: number): number => {
    this.#timers.set(++this.#id, { at: this.#clock + ms, every, step });
    return this.#id;
  };

  /** Lets the app live for so long. */
  async pass(ms: number): Promise<void> {
    for (const end = this.#clock + ms; ;) {
      await new Promise(setImmediate);
      const [id, next] = [...this.#timers].sort(([, a], [, b]) => a.at - b.at)[0] ?? [];
      if (!next || next.at > end) return void (this.#clock = end);
      this.#clock = next.at;
      if (next.every) next.at += next.every;
      else this.#timers.delete(id as number);
      next.step();
    }
  }

  *#all(views = this.#roots): Generator<View> {
    for (const view of views) {
      yield view;
      yield* this.#all(view.children);
    }
  }

  get texts(): string[] {
    return [...this.#all()]
      .filter(({ name }) => name === "RCTRawText")
      .map(({ props }) => String(props.text));
  }

  /** Of what the app draws. */
  get height(): unknown {
    return [...this.#all()].find(({ props }) => "height" in props)?.props.height;
  }

  get pictures(): string[] {
    return [...this.#all()]
      .filter(({ name }) => name.includes("ExpoImage"))
      .map(({ props }) => JSON.stringify(props.source));
  }

  #find(text: string): View | undefined {
    return [...this.#all()].findLast(({ name, props }) => name === "RCTRawText" && props.text === text)
      ?.parent;
  }

  press(text: string): void {
    const view = this.#find(text);
    if (!view) throw new Error(`"${text}" is not shown, but ${[...this.texts, ...this.errors].join(" · ")}`);
    this.#touch(view, 1, 1);
  }

  /** Touches the table itself: its cloth. */
  tap(x: number, y: number): void {
    const view = [...this.#all()].find(({ name }) => name === "RCTImageView");
    if (view) this.#touch(view, x, y);
  }

  #touch(view: View, pageX: number, pageY: number): void {
    const touch = { identifier: 0, pageX, pageY, timestamp: this.#clock, target: view.tag };
    this.#dispatch(view.handle, "topTouchStart", { ...touch, touches: [touch], changedTouches: [touch] });
    this.#dispatch(view.handle, "topTouchEnd", { ...touch, touches: [], changedTouches: [touch] });
  }

  /** What native code puts into the engine before the script runs. */
  #native(engine: object, bottom: number): object {
    const now = () => this.#clock;
    const stop = (id: number) => void this.#timers.delete(id);
    const latest = (view: View): View => view.family.latest ?? view;
    const make = (from: Partial<View>, props: object = {}, children: View[] = []): View =>
      ({ family: {}, ...from, props: { ...from.props, ...props }, children }) as View;
    const place = (view: View, parent?: View): void => {
      if (view.name === "RCTRawText" && !parent?.name.includes("Text"))
        this.errors.push(`"${String(view.props.text)}" stands outside of a <Text>`);
      view.family.latest = view;
      view.parent = parent;
      for (const child of view.children) place(child, view);
    };
    const size = [0, 0, 800, 360, 0, 0];
    const window = { width: 800, height: 360, scale: 2, fontScale: 1 };
    const insets = { left: 0, top: 0, right: 0, bottom };
    const modules: Record<string, object> = {
      PlatformConstants: {
        getConstants: () => ({
          reactNativeVersion: { major: 0, minor: 88, patch: 2 },
          osVersion: "1",
          Version: 36,
          interfaceIdiom: "phone",
        }),
      },
      DeviceInfo: {
        getConstants: () => ({
          Dimensions: { window, screen: window, windowPhysicalPixels: window, screenPhysicalPixels: window },
        }),
      },
      SourceCode: { getConstants: () => ({ scriptURL: "http://phone/index.bundle" }) },
      RNCSafeAreaContext: {
        getConstants: () => ({
          initialWindowMetrics: { insets, frame: { x: 0, y: 0, width: 800, height: 360 } },
        }),
      },
      RNCNetInfo: {
        getCurrentState: async () => ({
          type: "wifi",
          isConnected: true,
          isInternetReachable: true,
          details: {},
        }),
      },
      RNCAsyncStorage: {
        multiGet: (keys: string[], answer: (error: null, found: [string, null][]) => void) =>
          answer(
            null,
            keys.map((key) => [key, null]),
          ),
        multiSet: (_pairs: string[][], answer: (error: null) => void) => answer(null),
      },
      StatusBarManager: {
        getConstants: () => ({ HEIGHT: 24 }),
        setHidden: (hidden: boolean) => (this.isStatusBarHidden = hidden),
      },
      ExceptionsManager: { reportException: ({ message }: { message: string }) => this.errors.push(message) },
      NativePerformanceCxx: { now, getSupportedPerformanceEntryTypes: () => [] },
      NativeMicrotasksCxx: { queueMicrotask: (step: () => void) => void Promise.resolve().then(step) },
      NativeReactNativeFeatureFlagsCxx: new Proxy({}, { get: () => () => undefined }),
      NativeDOMCxx: {
        linkRootNode: (_tag: number, handle: unknown) => (this.#document = handle),
        getParentNode: (view: View) => (view.family ? (latest(view).parent?.handle ?? this.#document) : null),
        measure: (_view: View, answer: (...size: number[]) => void) => answer(...size),
        isConnected: () => true,
      },
    };
    const native = (name: string): object | null => (ABSENT.test(name) ? null : mute(modules[name]));
    class Emitter {
      addListener = () => ({ remove() {} });
      removeListener() {}
      play() {}
      pause() {}
      replace() {}
      async seekTo() {}
      release() {}
    }
    const expo: Record<string, object> = {
      ExponentConstants: { manifest: config, executionEnvironment: "bare" },
      ExpoLocalization: { getLocales: () => [{ languageTag: "en-US" }] },
      ExpoFontLoader: { getLoadedFonts: () => [] },
      ExpoImage: { prefetch: async () => true, Image: Emitter },
      ExpoAudio: {
        AudioPlayer: Emitter,
        AudioRecorder: Emitter,
        AudioPlaylist: Emitter,
        AudioStream: Emitter,
      },
      ExpoCryptoAES: { EncryptionKey: Emitter, SealedData: Emitter },
      ExpoFetchModule: { NativeRequest: Emitter, NativeResponse: Emitter },
    };
    return {
      global: engine,
      RN$Bridgeless: true,
      __turboModuleProxy: native,
      nativeModuleProxy: new Proxy({}, { get: (_, name) => native(String(name)) }),
      RN$registerCallableModule() {},
      RN$LegacyInterop_UIManager_getConstants: () => ({}),
      RN$LegacyInterop_UIManager_getDefaultEventTypes: () => ({}),
      performance: { now },
      nativeLoggingHook: (text: string, level: number) => level > 2 && this.errors.push(text),
      setTimeout: (step: () => void, ms?: number) => this.#later(step, ms),
      setInterval: (step: () => void, ms: number) => this.#later(step, ms, ms),
      requestAnimationFrame: (step: (now: number) => void) => this.#later(() => step(now()), 16),
      clearTimeout: stop,
      clearInterval: stop,
      cancelAnimationFrame: stop,
      nativeRuntimeScheduler: {
        unstable_now: now,
        unstable_shouldYield: () => false,
        unstable_requestPaint() {},
        unstable_getCurrentPriorityLevel: () => 3,
        unstable_cancelCallback: (task: { step?: unknown }) => {
          delete task.step;
        },
        unstable_scheduleCallback: (_: number, step: () => unknown) => {
          const task = { step: step as (() => unknown) | undefined };
          this.#later(() => task.step?.());
          return task;
        },
      },
      expo: {
        EventEmitter: Emitter,
        NativeModule: Emitter,
        SharedObject: Emitter,
        SharedRef: Emitter,
        modules: new Proxy(
          {},
          { get: (_, name) => (ABSENT.test(String(name)) ? undefined : mute(expo[String(name)])) },
        ),
        getViewConfig: () => ({ validAttributes: { source: true }, directEventTypes: {} }),
      },
      nativeFabricUIManager: {
        createNode: (tag: number, name: string, _root: number, props: object, handle: unknown) => {
          const view = make({ tag, name, handle }, props);
          return (view.family.latest = view);
        },
        cloneNodeWithNewChildren: (view: View) => make(view),
        cloneNodeWithNewProps: (view: View, props: object) => make(view, props, [...view.children]),
        cloneNodeWithNewChildrenAndProps: (view: View, props: object) => make(view, props),
        createChildSet: () => [],
        appendChild: (parent: View, child: View) => void parent.children.push(child),
        appendChildToSet: (set: View[], child: View) => void set.push(child),
        completeRoot: (tag: number, set: View[]) => {
          if (tag === this.#root) this.#roots = set;
          for (const view of set) place(view);
        },
        registerEventHandler: (dispatch: Dispatch) => (this.#dispatch = dispatch),
        unstable_getCurrentEventPriority: () => 32,
        measure: (_view: View, answer: (...size: number[]) => void) => answer(...size),
        setIsJSResponder() {},
        setNativeProps() {},
        dispatchCommand() {},
      },
    };
  }
}
