import { Asset } from "expo-asset";
import { Image as CachedImage, type ImagePrefetchOptions } from "expo-image";
import { useEffect, useLayoutEffect, useState } from "react";
import { Image } from "react-native";

/** An image of the app's assets, or one from the net. */
export type AutoImageSource =
  number | { uri: string; cachePolicy?: ImagePrefetchOptions["cachePolicy"] };

type Size = { width: number; height: number };
type Limits = [maxWidth?: number, maxHeight?: number];

const UNKNOWN: Size = { width: 0, height: 0 };

/** The width and height at which a source fills the given limits with its proportions kept. */
export function useAutoImage(source: AutoImageSource, limits: Limits = []): [number, number] {
  const [natural, setNatural] = useState(UNKNOWN);
  const asset = typeof source === "number" ? source : undefined;
  const { uri, cachePolicy } = typeof source === "number" ? {} : source;

  useLayoutEffect(() => {
    if (asset === undefined) return;
    const { width, height } = Asset.fromModule(asset);
    setNatural({ width: width ?? 0, height: height ?? 0 });
  }, [asset]);

  useEffect(() => {
    if (!uri) return;
    let isCurrent = true;
    Image.getSize(
      uri,
      (width, height) => {
        if (isCurrent) setNatural({ width, height });
      },
      (error) => {
        if (!isCurrent) return;
        console.error("Error al obtener el tamaño de la imagen:", error);
        setNatural(UNKNOWN);
      },
    );
    return () => {
      isCurrent = false;
    };
  }, [uri]);

  useEffect(() => {
    if (uri) CachedImage.prefetch(uri, { cachePolicy });
  }, [uri, cachePolicy]);

  return fitInside(natural, limits);
}

function fitInside({ width, height }: Size, [maxWidth, maxHeight]: Limits): [number, number] {
  if (!width || !height) return [0, 0];
  const scale = Math.min(
    maxWidth === undefined ? Number.POSITIVE_INFINITY : maxWidth / width,
    maxHeight === undefined ? Number.POSITIVE_INFINITY : maxHeight / height,
  );
  return Number.isFinite(scale) ? [width * scale, height * scale] : [width, height];
}
