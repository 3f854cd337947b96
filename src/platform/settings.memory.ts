export { settings } from "../../app.config.ts";

export const developmentServer = "localhost:8484";
