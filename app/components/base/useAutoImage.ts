import { Asset } from "expo-asset";
import { Image as CachedImage, type ImagePrefetchOptions } from "expo-image";
import { useEffect, useState } from "react";
import { Image } from "react-native";

/**
 * A bundled image (a number on phones, a record with its size in browsers) or an image's address.
 */
export type AutoImageSource =
  | number
  | {
      uri: string;
      width?: number;
      height?: number;
      cachePolicy?: ImagePrefetchOptions["cachePolicy"];
    };

type Size = { width: number; height: number };
type Limits = [maxWidth?: number, maxHeight?: number];

const UNKNOWN: Size = { width: 0, height: 0 };

/** The source's width and height, scaled to fit the limits. Small images are enlarged too. */
export function useAutoImage(source: AutoImageSource, limits: Limits = []): [number, number] {
  const [measured, setMeasured] = useState(UNKNOWN);
  const known = sizeOfAsset(source);
  const { uri, cachePolicy } = known || typeof source === "number" ? {} : source;

  useEffect(() => {
    if (!uri) return;
    let isCurrent = true;
    Image.getSize(
      uri,
      (width, height) => {
        if (isCurrent) setMeasured({ width, height });
      },
      (error) => {
        if (!isCurrent) return;
        console.error("Error al obtener el tamaño de la imagen:", error);
        setMeasured(UNKNOWN);
      },
    );
    return () => {
      isCurrent = false;
    };
  }, [uri]);

  useEffect(() => {
    if (uri) CachedImage.prefetch(uri, { cachePolicy });
  }, [uri, cachePolicy]);

  return fitInside(known ?? measured, limits);
}

function sizeOfAsset(source: AutoImageSource): Size | null {
  const { width, height } = typeof source === "number" ? Asset.fromModule(source) : source;
  return width && height ? { width, height } : null;
}

function fitInside({ width, height }: Size, [maxWidth, maxHeight]: Limits): [number, number] {
  if (!width || !height) return [0, 0];
  const scale = Math.min(
    maxWidth === undefined ? Number.POSITIVE_INFINITY : maxWidth / width,
    maxHeight === undefined ? Number.POSITIVE_INFINITY : maxHeight / height,
  );
  return Number.isFinite(scale) ? [width * scale, height * scale] : [width, height];
}
