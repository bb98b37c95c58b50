/*
 * Builds the mouth from the pose as points on the skin, added to the shared `face` mesh and joined
 * into grids. `Outline` turns the pose into an upper and a lower edge, and each drawing method
 * makes one from the same pose, so that teeth, lips and tongue fit together. `DrawParts` runs them
 * between `face.Begin` and `face.End`, after it has set `drop`, which `OnSkin` reads. The number
 * and order of points don't depend on the pose: what is shut or hidden collapses or sinks instead
 * of being left out.
 */
using System.Numerics;

namespace Engine;

/// Draws the mouth: its inside, its lips, and the tongue that hangs out.
sealed partial class FaceDrawing
{
    /// The outline of the mouth at u, which goes from -1 at the left corner to 1 at the right corner.
    readonly ref struct Outline(FaceShape shape, ReadOnlySpan<float> pose)
    {
        readonly float width = MathF.Min(shape.MouthWidth * (1 + pose[Channels.Mouth]), shape.MouthWidest),
            height = shape.MouthHeight,
            opens = pose[Channels.Mouth + 1],
            smile = pose[Channels.Mouth + 2];
        readonly float skew = pose[Channels.MouthMore],
            shift = pose[Channels.MouthMore + 1];
        readonly float tremble = pose[Channels.Tremble] * shape.MouthWidth * 0.13f,
            quiver = MathF.Sin(Time.Now * 21) * 0.9f;
        /// <summary>
        /// The exponent of the outline in `Gap`: 2 gives a rounded mouth, 5 a nearly square one.
        /// </summary>
        readonly float power = 2 + pose[Channels.Mouth + 3] * 3;

        // Limited, because somebody who is laughing hard would otherwise have his tongue below his chin.
        public float Opening => MathF.Min(opens, 0.88f / (1 - UpperShare)) * height;

        public float X(float u) => shape.Mouth.X + shift * shape.MouthWidth + u * width;

        /// <summary>
        /// A smile of 1 with a `MouthWidth` of 0.045 lifts the corners by about 0.015 and lowers
        /// the centre by about 0.01. Skew lifts one corner as far as it lowers the other.
        /// </summary>
        public float Middle(float u) =>
            shape.Mouth.Y + smile * shape.MouthWidth * 0.55f * (u * u - 0.4f) + skew * shape.MouthWidth * 0.5f * u + Wave(u);

        // The lip of somebody who is about to cry runs in waves, which never stand still.
        float Wave(float u) => tremble == 0 ? 0 : tremble * MathF.Sin(u * 7 + quiver) * (1 - u * u);

        // A smiling mouth opens downwards.
        float UpperShare => Math.Clamp(0.3f - 0.22f * smile, 0.05f, 0.6f);

        /// <summary>
        /// Full opening at the centre and none at the corners. With a power of 2, 85% is left at u
        /// = 0.5; with 5 it is 98%. The inner Max keeps a negative number out of Pow, which would
        /// return NaN.
        /// </summary>
        float Gap(float u) => Opening * MathF.Pow(MathF.Max(0, 1 - MathF.Pow(MathF.Abs(u), power)), 0.55f);

        /// <summary>
        /// Without a smile 30% of the gap lies above the middle line; with a smile of 1 it is 8%.
        /// </summary>
        public float Top(float u) => Middle(u) + Gap(u) * UpperShare;

        public float Bottom(float u) => Middle(u) - Gap(u) * (1 - UpperShare);
    }

    /// Draws the upper teeth, the dark throat, the tongue and the lower teeth, each as a band of two rows.
    void DrawMouth(ReadOnlySpan<float> pose)
    {
        const int Width = 15;
        var mouth = new Outline(shape, pose);
        float upperTeeth = pose[Channels.MouthMore + 2],
            lowerTeeth = pose[Channels.MouthMore + 3],
            rises = pose[Channels.Tongue];
        var first = -1;
        for (var row = 0; row < 8; row++)
        {
            face.Color = row switch
            {
                < 2 => tooth,
                < 4 => throat,
                < 6 => tongue,
                _ => tooth,
            };
            for (var i = 0; i < Width; i++)
            {
                var u = Mix(-1, 1, i / (Width - 1f));
                // Moves the columns towards the corners, where the gap closes fastest: 0.5 becomes
                // 0.575, while 0 and 1 stay.
                u = MathF.Sign(u) * (1 - (1 - MathF.Abs(u)) * (1 - MathF.Abs(u) * 0.3f));
                float top = mouth.Top(u),
                    bottom = mouth.Bottom(u);
                // Teeth are never taller than the gap, so they vanish in a shut mouth.
                var underTeeth = top - MathF.Min(top - bottom, MathF.Max(0, shape.MouthHeight * 0.2f * upperTeeth) * (1 - 0.35f * u * u));
                // Capped at `underTeeth`, so the two rows of teeth can't overlap, and Math.Clamp
                // below, which throws if its minimum exceeds its maximum, gets a valid range.
                var overTeeth = MathF.Min(
                    bottom + MathF.Min(top - bottom, shape.MouthHeight * 0.17f * lowerTeeth * (1 - 0.4f * u * u)),
                    underTeeth
                );
                // At the centre the tongue fills 28% of the opening when `rises` is 0 and 58% when
                // it is 1, as far as the teeth leave room. It flattens out beyond |u| = 0.77.
                var overTongue =
                    rises <= -1
                        ? overTeeth
                        : Math.Clamp(
                            overTeeth + mouth.Opening * (0.28f + rises * 0.3f) * MathF.Max(0, 1 - u * u * 1.7f),
                            overTeeth,
                            underTeeth
                        );
                var height = row switch
                {
                    0 => top,
                    1 or 2 => underTeeth,
                    3 or 4 => overTongue,
                    5 or 6 => overTeeth,
                    _ => bottom,
                };
                var point = face.Point(OnSkin(mouth.X(u), height, 0.0022f, out var normal), normal);
                if (first < 0)
                    first = point;
            }
        }
        // Each colour has two rows, and neighbouring colours meet in the same place, so only every second gap between rows is filled.
        for (var row = 0; row < 8; row += 2)
            face.Grid(first + row * Width, Width, 2);
    }

    /// <summary>
    /// Draws the lips as one closed tube round the outline.
    /// </summary>
    void DrawLips(ReadOnlySpan<float> pose)
    {
        const int Length = 28,
            Sides = 5;
        var mouth = new Outline(shape, pose);
        Span<Vector3> line = stackalloc Vector3[Length],
            normals = stackalloc Vector3[Length];
        Span<float> thick = stackalloc float[Length];
        for (var i = 0; i < Length; i++)
        {
            // Starts at the left corner, runs along the upper lip to the right corner at i = 14,
            // and returns along the lower lip.
            var u = -MathF.Cos(i * MathF.Tau / Length);
            var height =
                i is 0 or Length / 2 ? mouth.Middle(u)
                : i < Length / 2 ? mouth.Top(u)
                : mouth.Bottom(u);
            line[i] = OnSkin(mouth.X(u), height, 0.001f, out normals[i]);
            thick[i] = shape.LipThickness * (0.55f + 0.45f * MathF.Sqrt(MathF.Max(0, 1 - u * u)));
        }

        face.Color = shape.Lip;
        var first = -1;
        // The first ring is repeated at the end to close the tube.
        for (var i = 0; i <= Length; i++)
        {
            var at = i % Length;
            var along = line[(at + 1) % Length] - line[(at + Length - 1) % Length];
            // In a shut mouth both neighbours of a corner are in the same place, and normalizing a
            // zero vector would give NaN.
            along = along.LengthSquared() < 1e-12f ? Vector3.UnitX : Vector3.Normalize(along);
            var across = Vector3.Normalize(Vector3.Cross(normals[at], along));
            for (var j = 0; j <= Sides; j++)
            {
                var (sin, cos) = MathF.SinCos(j * MathF.Tau / Sides);
                var way = across * cos + normals[at] * sin;
                var point = face.Point(line[at] + way * thick[at], way);
                if (first < 0)
                    first = point;
            }
        }
        face.Grid(first, Sides + 1, Length + 1);
    }

    /// Draws the tongue that hangs from the mouth over the lower lip.
    void DrawTongueOut(ReadOnlySpan<float> pose)
    {
        const int Width = 7,
            Rows = 8;
        var mouth = new Outline(shape, pose);
        var length = MathF.Max(pose[Channels.TongueOut], 0);
        var half = shape.MouthWidth * 0.54f * MathF.Min(length * 2, 1);
        var root = Mix(mouth.Bottom(0), mouth.Top(0), 0.4f);
        var first = -1;
        for (var row = 0; row < Rows; row++)
        {
            // Sets the rows closer together towards the tip, where the outline curves most.
            var down = MathF.Sin(row / (Rows - 1f) * MathF.PI / 2);
            // The tongue has straight sides and a round tip.
            var wide = half * MathF.Sqrt(MathF.Max(0, 1 - MathF.Pow(down, 5)));
            for (var i = 0; i < Width; i++)
            {
                var across = Mix(-1, 1, i / (Width - 1f));
                face.Color = i == Width / 2 ? tongue * 0.82f : tongue;
                // A tongue that isn't out has no width or length and waits 1 cm beneath the skin.
                // Otherwise it stands out more towards the tip, and its edges keep 45% of the lift
                // of its middle.
                var lift =
                    length == 0
                        ? -0.01f
                        : (0.003f + 0.011f * MathF.Sin(MathF.Min(down * 1.2f + 0.25f, 1) * 1.5f)) * (1 - 0.55f * across * across);
                var point = OnSkin(mouth.X(0) + across * wide, root - down * length * shape.MouthWidth * 1.15f, lift, out var normal);
                // Tilts the normals outwards at the sides and down at the tip, so that the thin
                // sheet is shaded as if it were round.
                normal = Vector3.Normalize(normal + new Vector3(across * 0.8f, -down * down * 0.7f, 0));
                var at = face.Point(point, normal);
                if (first < 0)
                    first = at;
            }
        }
        face.Grid(first, Width, Rows);
    }
}
