import { act, renderHook } from "@testing-library/react";
import { Image } from "react-native";
import { beforeEach, expect, test, vi } from "vitest";
import { useAutoImage } from "@/components/base/useAutoImage";

const { prefetch, sizes } = vi.hoisted(() => ({
  prefetch: vi.fn(),
  sizes: new Map([[7, { width: 100, height: 50 }]]),
}));
vi.mock("expo-image", () => ({ Image: { prefetch } }));
vi.mock("expo-asset", () => ({ Asset: { fromModule: (asset: number) => sizes.get(asset) } }));

const getSize = vi.spyOn(Image, "getSize");

beforeEach(() => {
  prefetch.mockClear();
  getSize.mockReset();
});

test.each([
  [
    [300, 300],
    [300, 150],
  ],
  [
    [undefined, 100],
    [200, 100],
  ],
  [
    [50, undefined],
    [50, 25],
  ],
  [
    [40, 10],
    [20, 10],
  ],
  [[], [100, 50]],
])("an image of 100 x 50 within %j is %j", (limits, size) => {
  const [maxWidth, maxHeight] = limits;
  const { result } = renderHook(() => useAutoImage(7, [maxWidth, maxHeight]));
  expect(result.current).toEqual(size);
});

test("an asset that the browser gives as a record is not asked for", () => {
  const picture = { uri: "/assets/a.svg", width: 100, height: 50 };
  const { result } = renderHook(() => useAutoImage(picture, [50]));
  expect(result.current).toEqual([50, 25]);
  expect(getSize).not.toHaveBeenCalled();
});

test("a remote image is asked for once, and an answer for a replaced one is dropped", () => {
  const { result, rerender } = renderHook(({ uri }) => useAutoImage({ uri }), {
    initialProps: { uri: "https://norvale.test/a.png" },
  });
  rerender({ uri: "https://norvale.test/a.png" });
  rerender({ uri: "https://norvale.test/b.png" });
  expect(getSize.mock.calls.map(([uri]) => uri)).toEqual([
    "https://norvale.test/a.png",
    "https://norvale.test/b.png",
  ]);
  expect(prefetch).toHaveBeenCalledTimes(2);

  const [first, second] = getSize.mock.calls;
  act(() => second?.[1]?.(30, 20));
  act(() => first?.[1]?.(999, 999));
  expect(result.current).toEqual([30, 20]);

  rerender({ uri: "" });
  expect(result.current).toEqual([30, 20]);
  expect(getSize).toHaveBeenCalledTimes(2);
});

test("an image that cannot be read takes no room and is logged", () => {
  const log = vi.spyOn(console, "error").mockImplementation(() => {});
  const { result } = renderHook(() => useAutoImage({ uri: "https://norvale.test/a.png" }, [90]));
  act(() => getSize.mock.calls[0]?.[1]?.(30, 20));
  act(() => getSize.mock.calls[0]?.[2]?.("404"));
  expect(result.current).toEqual([0, 0]);
  expect(log).toHaveBeenCalledWith("Error al obtener el tamaño de la imagen:", "404");
});
