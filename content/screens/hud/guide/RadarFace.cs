/*
 * Draws the radar's dial and floor marks with Skia and configures the Radar that uses them. The
 * pictures are static and get their drawing code as callbacks, so each Radar that Around makes
 * shares them. Both drawing routines first move the origin to the middle of the picture, and all
 * their shapes are laid out around 0, 0.
 */
using SkiaSharp;

namespace Content.Screens;

/// <summary>The dial of the radar: rings, the player's field of view, and in the centre an arrow for the player himself.</summary>
static class RadarFace
{
    static readonly Picture Picture = new("radar", 200, 200, Draw);

    static readonly Picture upstairs = FloorMark("upstairs", 1),
        downstairs = FloorMark("downstairs", -1);

    /// <summary>A radar at the right edge, centred on the person with the tag <paramref name="middle"/>.</summary>
    public static Radar Around(string middle, (string Tag, Picture Blip) first, (string Tag, Picture Blip) second) =>
        new SceneObject("Radar").Add(
            new Radar
            {
                Radar_Location = Radar.RadarLocations.CustomRatios,
                Radar_CustomLocation = new(0.915f, 0.47f),
                Size = 0.14f,
                radarType = Radar.RadarTypes.Textured,
                Rdr_Texture = Picture,
                Rdr_CenterTag = middle,
                BlipSize = 24,
                radarBlip1Active = true,
                radarBlip1Tag = first.Tag,
                radarBlip1Texture = first.Blip,
                radarBlip2Active = true,
                radarBlip2Tag = second.Tag,
                radarBlip2Texture = second.Blip,
                upstairs = upstairs,
                downstairs = downstairs,
            }
        );

    /// <summary>A small wedge that points up or down.</summary>
    static Picture FloorMark(string name, int up) =>
        new(
            "radar " + name,
            48,
            48,
            canvas =>
            {
                canvas.Translate(24, 24);
                // Y grows downwards, so the wedge's tip at -14 points up. A scale of -1 mirrors it
                // to 14, pointing down.
                canvas.Scale(1, up);
                using var wedge = SKPath.ParseSvgPathData("M0-14 15 11H-15z");
                // The order matters: the wide stroke reaches 6.5 beyond the wedge and the narrow
                // one, painted over it, 2.5, which leaves a rim of 4.
                foreach (var paint in new[] { Brush.Line(Tone.Ink, 13), Brush.Line(Tone.Honey.Light, 5) })
                    using (paint)
                    {
                        paint.Style = SKPaintStyle.StrokeAndFill;
                        paint.StrokeJoin = SKStrokeJoin.Round;
                        canvas.DrawPath(wedge, paint);
                    }
            }
        );

    static void Draw(SKCanvas canvas)
    {
        canvas.Translate(100, 100);
        Disc(Brush.Fill(Tone.Mint.Deep.WithAlpha(0.82f)), 96);
        // Angles run clockwise from the right, so the sector goes from -128 to -52. Its middle is
        // -90, straight up, where the player's arrow points too.
        using (var view = Brush.Fill(Tone.Mint.Light.WithAlpha(0.3f)))
            canvas.DrawArc(new(-96, -96, 96, 96), -128, 76, true, view);
        // The rings at 32 and 64 divide the radius of 96 into thirds.
        Disc(Brush.Line(Tone.Mint.Light.WithAlpha(0.5f), 1.5f), 32);
        Disc(Brush.Line(Tone.Mint.Light.WithAlpha(0.5f), 1.5f), 64);
        // This stroke covers 92 to 99, so it hides the rims of the disc and the sector at 96 and
        // still fits within the picture's 100. It must come after them.
        Disc(Brush.Line(Tone.Edge, 7), 95.5f);
        using var he = SKPath.ParseSvgPathData("M0-9 7 7 0 3-7 7z");
        using var paint = Brush.Line(Tone.Honey.Light, 3);
        paint.Style = SKPaintStyle.StrokeAndFill;
        canvas.DrawPath(he, paint);

        // Disposes of the paint after drawing, so each call needs a paint of its own.
        void Disc(SKPaint paint, float radius)
        {
            using (paint)
                canvas.DrawCircle(0, 0, radius, paint);
        }
    }
}
