export * from "./secrets.web.ts";
