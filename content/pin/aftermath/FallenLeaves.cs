/*
 * Paints autumn leaves from vector paths into two pictures, a mound and a gust, which the leaf
 * blower joke puts on its stage. Each picture hands over a delegate that works out a place for
 * each leaf from its index and leaves the drawing to Leaf. Spread stands in for random numbers, so
 * the leaves look scattered and yet land in the same places at every painting.
 */
using SkiaSharp;

namespace PullTheString;

/// <summary>Autumn leaves. They are painted rather than made of clay, so that they are thin and no two neighbours are alike.</summary>
static class FallenLeaves
{
    const string Birch = "M0-44Q34-20 30 10 16 36 0 34-16 36-30 10-34-20 0-44z",
        Maple = "M0-46 9-26 22-34 19-14 42-20 33-4 46 6 24 18 27 30 0 26-27 30-24 18-46 6-33-4-42-20-19-14-22-34-9-26z",
        Veins = "M0-32V50M0 2 17-13M0 2-17-13M0 20 16 8M0 20-16 8";

    /// <summary>
    /// The colour repeats every 7 leaves and the shape every 2, so the same pair returns only after
    /// 14.
    /// </summary>
    static readonly Color[] colors = ["E5502E", "F7BC38", "E8843A", "C8402E", "F0A030", "B9A93A", "D9652E"];

    public static readonly Picture Heap = Heaped(leaves: 84, size: 1.1f),
        Blown =
            new(
                "fate leaves in the wind",
                512,
                512,
                static canvas =>
                {
                    using (var wind = Brush.Line(Color.White.WithAlpha(0.85f), 8))
                        canvas.Outline("M14 402q50-6 96-40M20 436q60 4 130-12M14 466q50 14 110 12", wind);
                    // The farther the leaves fly, the more they spread.
                    for (var i = 0; i < 46; i++)
                    {
                        // The square root crowds leaves towards the far end: `along` runs from
                        // about 0.10 for the first leaf to 0.99 for the last.
                        float along = MathF.Sqrt((i + 0.5f) / 46),
                            aside = 2 * Spread(i, 0.618f) - 1;
                        Leaf(canvas, 60 + 400 * along, 440 - 190 * along + aside * 200 * along, i * 67, 0.72f, i);
                    }
                }
            );

    static Picture Heaped(int leaves, float size) =>
        new(
            "fate heap of leaves",
            512,
            340,
            canvas =>
            {
                const float Foot = 296,
                    Half = 206,
                    High = 232;
                // The dark mound lies under the leaves, so that gaps between them look like shadow
                // instead of holes.
                using (var dark = Brush.Fill("8A3A22"))
                    canvas.Outline($"M{256 - Half} {Foot}Q{256 - Half * 0.6f} {Foot - High} 256 {Foot - High}T{256 + Half} {Foot}z", dark);
                // Leaves higher up are farther back.
                var places = Enumerable.Range(0, leaves).Select(i => (Kind: i, Aside: 2 * Spread(i, 0.618f) - 1, Up: Spread(i, 0.755f)));
                // Draws the highest leaves first, so that lower ones overlap them. The power
                // flattens the heap towards its sides: full height at aside 0, about 0.7 of it at
                // 0.6, none at 1.
                foreach (var (kind, aside, up) in places.OrderByDescending(at => at.Up))
                    Leaf(
                        canvas,
                        256 + Half * aside,
                        Foot - High * up * MathF.Pow(1 - aside * aside, 0.8f),
                        kind * 67,
                        size * (0.85f + 0.3f * Spread(kind, 0.43f)),
                        kind
                    );
            }
        );

    /// <summary>Returns numbers from 0 to 1 that are evenly scattered for consecutive values of `i`.</summary>
    static float Spread(int i, float step) => (i + 1) * step % 1;

    static void Leaf(SKCanvas canvas, float x, float y, float turned, float size, int kind)
    {
        using var blade = SKPath.ParseSvgPathData(kind % 2 == 0 ? Birch : Maple);
        var color = colors[kind % colors.Length];
        canvas.Save();
        // Shifting before rotating makes the shadow fall straight down, however the leaf is
        // turned.
        canvas.Translate(x, y + 5 * size);
        canvas.RotateDegrees(turned);
        canvas.Scale(size);
        using (var shade = Brush.Soft(Tone.Ink.WithAlpha(0.5f), 4))
            canvas.DrawPath(blade, shade);
        canvas.Restore();

        canvas.Save();
        canvas.Translate(x, y);
        canvas.RotateDegrees(turned);
        canvas.Scale(size);
        using (var paint = Brush.Fall(-44, 40, color.Towards(Color.White, 0.25f), color.Towards(Tone.Plum.Lip, 0.25f)))
            canvas.DrawPath(blade, paint);
        using (var vein = Brush.Line(color.Towards(Tone.Ink, 0.4f), 3.5f))
            canvas.Outline(Veins, vein);
        canvas.Restore();
    }
}
