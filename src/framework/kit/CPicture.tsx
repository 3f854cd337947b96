import { memo } from "react";
import { Picture } from "../../platform/Picture";
import { type AssetFolder, CGlobalSettings } from "../CGlobalSettings.ts";
import { pictureAddress } from "../pictureAddress.ts";

interface Props {
  /** The name below the resolution's folder. */
  readonly image: string;
  /** By default that of the present scale. */
  readonly folder?: AssetFolder;
  /** In units of the surface, or in screen units with `noScale`. Without them the picture stands in the flow. */
  readonly m_x?: number;
  readonly m_y?: number;
  readonly m_Width: number;
  readonly m_Height: number;
  readonly noScale?: boolean;
  readonly opacity?: number;
  readonly backgroundColor?: string;
}

/** A picture of the asset host. */
export function CPicture({
  image,
  folder,
  m_x,
  m_y,
  m_Width,
  m_Height,
  noScale,
  opacity,
  backgroundColor,
}: Props) {
  const scale = noScale ? 1 : CGlobalSettings.scale;
  return (
    <StillPicture
      address={pictureAddress(image, folder)}
      x={m_x === undefined ? undefined : m_x * scale}
      y={m_y === undefined ? undefined : m_y * scale}
      width={m_Width * scale}
      height={m_Height * scale}
      opacity={opacity}
      color={backgroundColor}
    />
  );
}

/** Only the pictures that have changed are drawn again. */
const StillPicture = memo(Picture);
