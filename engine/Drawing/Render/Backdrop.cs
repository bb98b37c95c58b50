/*
 * Fills the background with the sky, using one triangle whose directions come from the eye's
 * corner and edges. The texture is the sky material's picture if there is one; otherwise a
 * panorama is computed on the processor from the sky's colours and sun, and kept until one of
 * those values changes. SkyPainter returns a Picture at once, but its pixels are only computed
 * when they are first read.
 */
using System.Numerics;

namespace Engine;

/// <summary>Paints the sky behind everything that was drawn.</summary>
sealed unsafe class Backdrop
{
    readonly ShaderProgram program = new("sky");
    (Vector2 Sun, float SunStrength, Color Above, Color Rim, Color Below)? painted;
    Picture? picture;

    /// <summary>
    /// Expects the depth of the scene to be in place already, since the depth test decides where
    /// the sky shows. Face culling stays off afterwards, while the depth test goes back to Less.
    /// </summary>
    public void Draw(in Eye eye, float exposure)
    {
        var sky = Sky.Current;
        program.Use();
        program.Set("corner", eye.Corner);
        program.Set("across", eye.Across);
        program.Set("up", eye.Up);
        program.Set("exposure", exposure * (1 + (sky.Material?.Glow ?? 0)));
        // Degrees become a fraction of a full turn, so 90 gives 0.25.
        program.Set("turned", (sky.Material?.Number("_Rotation") ?? 0) / 360);
        program.Set("picture", 0);
        Textures.Of(sky.Material?.Picture ?? Painted(sky)).Use(0);
        Gl.Disable(Gl.CullFaces);
        Gl.DepthFunc(Gl.LessOrEqual);
        Gl.BindVertexArray(Finish.NoPoints);
        Gl.DrawArrays(Gl.Triangles, 0, 3);
        Gl.DepthFunc(Gl.Less);
    }

    Picture Painted(Sky sky)
    {
        // These five values are the key of the cached picture, so anything else that SkyPainter
        // comes to depend on must be added here, or the old sky stays.
        var wanted = (sky.Sun, sky.SunStrength, sky.Above, sky.Rim, sky.Below);
        if (picture == null || painted != wanted)
        {
            picture = SkyPainter.Paint(sky);
            painted = wanted;
        }
        return picture;
    }
}

/// <summary>Paints the sky all round, with heaps of clouds.</summary>
static class SkyPainter
{
    const int Width = 2048,
        Height = 1024;

    public static Picture Paint(Sky sky)
    {
        var sunFrom = sky.SunFrom;
        return new(
            "sky",
            Width,
            Height,
            () =>
            {
                var pixels = new byte[Width * Height * 4];
                Parallel.For(
                    0,
                    Height,
                    y =>
                    {
                        // Each row writes only its own bytes, so the rows can run in parallel
                        // without a lock.
                        for (var x = 0; x < Width; x++)
                        {
                            // Columns go once round and rows go from straight up to straight down;
                            // the middle column looks along +Z. The half samples the centre of a
                            // pixel.
                            var turn = (x + 0.5f) / Width * MathF.Tau - MathF.PI;
                            var from = (y + 0.5f) / Height * MathF.PI;
                            var direction = new Vector3(
                                MathF.Sin(turn) * MathF.Sin(from),
                                MathF.Cos(from),
                                MathF.Cos(turn) * MathF.Sin(from)
                            );
                            var color = At(sky, direction, sunFrom);
                            var at = (y * Width + x) * 4;
                            pixels[at] = Byte(color.R);
                            pixels[at + 1] = Byte(color.G);
                            pixels[at + 2] = Byte(color.B);
                            pixels[at + 3] = 255;
                        }
                    }
                );
                return pixels;
            }
        );

        static byte Byte(float part) => (byte)(Math.Clamp(part, 0, 1) * 255 + 0.5f);
    }

    static Color At(Sky sky, Vector3 to, Vector3 sunFrom)
    {
        // Below the horizon the rim colour fades quickly: at Y = -0.125 it has fully become Below.
        if (to.Y < 0)
            return sky.Rim.Towards(sky.Below, MathF.Min(1, -to.Y * 8));
        var color = sky.Rim.Towards(sky.Above, MathF.Pow(to.Y, 0.55f));
        var sun = MathF.Max(0, Vector3.Dot(to, sunFrom));
        // The low power makes a wide glow and the high one a small disc: at a dot product of 0.99
        // they give about 0.89 and 0.0001.
        color = color.Towards("FFF3D0", (MathF.Pow(sun, 12) * 0.35f + MathF.Pow(sun, 900)) * MathF.Min(1, sky.SunStrength));

        // The clouds hang on a flat ceiling, so they get smaller towards the horizon.
        var on = new Vector2(to.X, to.Z) / (to.Y + 0.12f) * 1.1f;
        var cloud = Cloud(on);
        if (cloud <= 0)
            return color;
        // A cloud that gets thinner towards the sun is bright, one that gets thicker is dark;
        // equal thickness gives 0.6.
        var isLit = Math.Clamp(0.6f + (cloud - Cloud(on + new Vector2(sunFrom.X, sunFrom.Z) * 0.16f)) * 2.2f, 0, 1);
        Color bright = sky.Rim.Towards(Color.White, 0.85f),
            dark = sky.Rim.Towards(sky.Above, 0.25f);
        var firm = MathF.Min(1, cloud * 11);
        // Clouds fade out towards the horizon, below about Y = 0.11, where the ceiling's pattern
        // is squeezed together.
        return color.Towards(dark.Towards(bright, isLit), firm * firm * (3 - 2 * firm) * MathF.Min(1, to.Y * 9) * 0.95f);
    }

    /// <summary>
    /// Adds five layers of noise, each about twice as fine and half as strong as the last. Only
    /// what exceeds 0.52 is cloud: a sum of 0.6 gives 0.08, and less than 0.52 gives clear sky.
    /// </summary>
    static float Cloud(Vector2 on)
    {
        float sum = 0,
            size = 0.5f;
        for (var octave = 0; octave < 5; octave++, size /= 2, on = on * 2.03f + new Vector2(17.3f, 5.1f))
            sum += Soft(on) * size;
        return MathF.Max(0, sum - 0.52f);
    }

    /// <summary>
    /// Blends the noise of the four surrounding grid corners. Neighbouring cells share corners, and
    /// the smoothed x and y flatten out there, so no seams show.
    /// </summary>
    static float Soft(Vector2 on)
    {
        float left = MathF.Floor(on.X),
            top = MathF.Floor(on.Y),
            x = on.X - left,
            y = on.Y - top;
        x = x * x * (3 - 2 * x);
        y = y * y * (3 - 2 * y);
        return float.Lerp(float.Lerp(At(0, 0), At(1, 0), x), float.Lerp(At(0, 1), At(1, 1), x), y);
        float At(int dx, int dy) => Noise.Of((uint)((int)left + dx) * 73856093u ^ (uint)((int)top + dy) * 19349663u);
    }
}
