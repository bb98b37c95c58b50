/*
 * Turns particle clouds, strands, ribbons and drops into flat quads and has the graphics card draw
 * them in batches. TakeStrands and the Take methods work out corners and hand them to Quad, which
 * appends two triangles to one shared list; a Flush uploads, draws and empties that list. So
 * whatever was taken must be flushed before the picture, blending or shader changes, or it would
 * be drawn with the wrong ones. Draw handles pebbles, clouds and ribbons with one shader, while
 * DrawDrops sums blots with the other. Rehearse sends invisible quads down the same path.
 */
using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Draws particles and ribbons: flat pictures that face the eye.</summary>
sealed unsafe class SpeckRenderer
{
    /// <summary>
    /// Clouds and ribbons at this distance from the eye or beyond are skipped by IsNear. Drops
    /// aren't measured against it.
    /// </summary>
    const float Reach = 25;

    /// <summary>
    /// The field order is the vertex format: Place takes bytes 0 to 11, Uv 12 to 19 and Color 20 to
    /// 23. The constructor repeats these offsets as numbers, so both must change together.
    /// </summary>
    [StructLayout(LayoutKind.Sequential)]
    record struct Corner(Vector3 Place, Vector2 Uv, uint Color);

    readonly ShaderProgram program = new("speck"),
        blot = new("speck", "BLOT");
    readonly List<Corner> corners = [];
    readonly uint array = Gl.NewVertexArray(),
        buffer = Gl.NewBuffer();

    /// <summary>
    /// The vertex array remembers which buffer each attribute reads, so both are bound before the
    /// attributes are described.
    /// </summary>
    public SpeckRenderer()
    {
        Gl.BindVertexArray(array);
        Gl.BindBuffer(Gl.ArrayBuffer, buffer);
        GpuMesh.Attribute(0, 3, Gl.Float, false, sizeof(Corner), 0);
        GpuMesh.Attribute(1, 2, Gl.Float, false, sizeof(Corner), 12);
        GpuMesh.Attribute(2, 4, Gl.UnsignedByte, true, sizeof(Corner), 20);
    }

    public void Draw(Camera camera, in Eye eye, Sight sight, float share)
    {
        program.Use();
        program.Set("toClip", eye.ToClip);
        program.Set("picture", 0);
        Gl.Disable(Gl.CullFaces);
        // Specks write no depth, so overlapping ones blend instead of cutting each other off.
        // Writing must be switched on again at the end, or later solid things would leave no depth
        // either.
        Gl.DepthMask(0);
        DrawPebbles(share);
        foreach (var cloud in Particles.Running)
        {
            if (!cloud.IsPlaying || !IsNear(cloud, camera, eye, sight))
                continue;
            cloud.Fly();
            if (cloud.Strand > 1)
            {
                // Strands and loose drops use different pictures, so each gets its own flush. As
                // no depth is written, the later batch blends over the earlier one.
                TakeStrands(cloud, eye);
                Flush(cloud.StrandPicture, cloud.Kind, cloud.Glossy);
            }
            Take(cloud, eye);
            Flush(cloud.Picture ?? Dot, cloud.Kind, cloud.Glossy);
        }
        foreach (var ribbon in Ribbon.Running)
        {
            // Follow runs before the test, so it also happens for ribbons out of sight. Take needs
            // two points, because its share would be 0 / 0 with one.
            ribbon.Follow();
            if (ribbon.Points.Count < 2 || !IsNear(ribbon, camera, eye, sight))
                continue;
            Take(ribbon, eye);
            Flush(null, ribbon.Kind);
        }
        Gl.DepthMask(1);
    }

    /// <summary>
    /// Kinds already drawn stay here between calls, so a second Rehearse draws only new ones. Blend
    /// tells just Light from the rest, so a bool is enough.
    /// </summary>
    readonly HashSet<(bool IsLight, TextureKind)> rehearsed = [];

    /// <summary>
    /// Draws one speck of each kind in this scene, shrunk to nothing, so that the graphics card is ready when real specks appear.
    /// </summary>
    public void Rehearse(in Eye eye)
    {
        program.Use();
        program.Set("toClip", eye.ToClip);
        program.Set("picture", 0);
        Gl.Disable(Gl.CullFaces);
        Gl.DepthMask(0);
        var pictures = World.FindAll<Particles>(activeOnly: false).SelectMany(cloud => (Picture?[])[cloud.Picture, cloud.StrandPicture]);
        // Dot and null are added because Draw uses them for clouds without a picture and for
        // ribbons.
        foreach (var picture in pictures.Append(Dot).Append(null))
        foreach (var kind in (SurfaceKind[])[SurfaceKind.Clear, SurfaceKind.Light])
            if (rehearsed.Add((kind == SurfaceKind.Light, TextureKind.Of(picture))))
            {
                // The four corners coincide, so no pixel is covered, yet Flush still binds the
                // picture and issues the draw call.
                Quad(default, default, default, default, 0);
                Flush(picture, kind);
            }
        Gl.DepthMask(1);
    }

    /// <summary>Draws a soft blot for each drop. Where blots overlap, they add up.</summary>
    public void DrawDrops(in Eye eye, float share)
    {
        blot.Use();
        blot.Set("toClip", eye.ToClip);
        Gl.Disable(Gl.CullFaces);
        // Without the depth test, blots behind other things count too. It is still off on return,
        // so later drawing that needs it must enable it.
        Gl.Disable(Gl.DepthTest);
        Gl.Enable(Gl.Blend);
        for (var i = 0; i < Drops.All.Count; i++)
            if (Drops.All[i] is { IsShown: true, Picture: null } drop)
                Take(drop, drop.Reach, share);
        Gl.BlendFunc(Gl.One, Gl.One);
        Flush();
    }

    /// <summary>Draws pebbles: drops that have their own picture instead of flowing together.</summary>
    void DrawPebbles(float share)
    {
        // Neighbouring drops with the same picture share one draw. With pictures A, A, B, the
        // first Flush finds no corners and returns, the next draws both As when B comes, and the
        // one after the loop draws B.
        Picture? picture = null;
        for (var i = 0; i < Drops.All.Count; i++)
        {
            if (Drops.All[i] is not { IsShown: true, Picture: not null } drop)
                continue;
            if (drop.Picture != picture)
                Flush(picture, SurfaceKind.Clear);
            picture = drop.Picture;
            Take(drop, drop.Radius * 1.75f, share);
        }
        Flush(picture, SurfaceKind.Clear);
    }

    /// <summary>
    /// Z is left out of both axes, so the quad lies in the world's XY plane and turns with its
    /// object, not with the eye.
    /// </summary>
    void Take(Drop drop, float half, float share)
    {
        var pose = drop.Object.DrawnPose(share);
        Vector3 place = pose.Translation,
            across = new Vector3(pose.M11, pose.M12, 0) * half,
            along = new Vector3(pose.M21, pose.M22, 0) * half;
        Quad(place - across + along, place + across + along, place + across - along, place - across - along, GpuMesh.Packed(drop.Color));
    }

    /// <summary>
    /// Only the position counts, with 0.8 on every side, not how far specks or points have spread.
    /// Sight is asked last, after layer and distance have passed.
    /// </summary>
    static bool IsNear(Component thing, Camera camera, in Eye eye, Sight sight)
    {
        var around = new Box(thing.Position - new Vector3(0.8f), thing.Position + new Vector3(0.8f));
        return (camera.LayerMask & 1 << thing.Object.Layer) != 0
            && Vector3.Distance(thing.Position, eye.Position) < Reach
            && sight.Sees(eye, around);
    }

    void Take(Particles cloud, in Eye eye)
    {
        Vector3 right = Vector3.Normalize(eye.Across),
            up = Vector3.Normalize(eye.Up);
        foreach (ref readonly var speck in CollectionsMarshal.AsSpan(cloud.flying))
        {
            if (cloud.IsSheltered(speck.Place) || !cloud.IsDrop(speck) || cloud.IsHeld(speck))
                continue;
            if (cloud.Nearest > 0 && Vector3.Distance(speck.Place, eye.Position) < cloud.Nearest)
                continue;
            var half = cloud.HalfDrop(speck);
            Vector3 across,
                along;
            if (cloud.Stretch > 0)
            {
                // Only motion across the picture counts, so flying straight at the eye adds no
                // length. At 0.01 or slower, the direction is too uncertain and the speck points
                // up.
                Vector2 way = new(Vector3.Dot(speck.Speed, right), Vector3.Dot(speck.Speed, up));
                var speed = way.Length();
                way = speed > 0.01f ? way / speed : Vector2.UnitY;
                // The longer a speck gets, the thinner it becomes.
                var longer = MathF.Min(1 + cloud.Stretch * speed, 5);
                // With Stretch 0.5 and a speed of 6, longer is 4: the speck becomes 4 times as
                // long and half as wide.
                across = (right * way.Y - up * way.X) * (half / MathF.Sqrt(longer));
                along = (right * way.X + up * way.Y) * (half * longer);
            }
            else
            {
                // Loose specks spin by one radian per unit of age. An Upright above 0 stops that;
                // above 1, the quad also follows the world's vertical, and 2 makes it twice as
                // high as wide.
                var (sin, cos) = MathF.SinCos(cloud.Upright > 0 ? 0 : speck.Turn + speck.Age);
                across = (right * cos + up * sin) * half;
                along = cloud.Upright > 1 ? Vector3.UnitY * (half * cloud.Upright) : (up * cos - right * sin) * half;
            }
            var place = speck.Place;
            Quad(place - across + along, place + across + along, place + across - along, place - across - along, ColorOf(cloud, speck));
        }
    }

    static uint ColorOf(Particles cloud, in Particles.Speck speck) =>
        GpuMesh.Packed(cloud.Color.Towards(cloud.EndColor, speck.Age / cloud.Life));

    /// <summary>Draws smooth bands through the specks that still form a strand. Their ends are round.</summary>
    void TakeStrands(Particles cloud, in Eye eye)
    {
        const int Bends = 4;
        // Along a strand, the picture repeats after this many specks.
        const int Run = 4;
        var flying = CollectionsMarshal.AsSpan(cloud.flying);
        Vector3 left = default,
            right = default;
        for (var i = 0; i + 1 < flying.Length; i++)
        {
            if (!cloud.AreJoined(flying[i], flying[i + 1]))
                continue;
            // A strand's end has no neighbour beyond it, so before or after repeats the end point
            // to give the curve its four positions.
            bool isFirst = i == 0 || !cloud.AreJoined(flying[i - 1], flying[i]),
                isLast = i + 2 == flying.Length || !cloud.AreJoined(flying[i + 1], flying[i + 2]);
            Vector3 from = flying[i].Place,
                to = flying[i + 1].Place,
                before = isFirst ? from : flying[i - 1].Place,
                after = isLast ? to : flying[i + 2].Place;
            float wide = cloud.HalfStrand(flying[i]),
                next = cloud.HalfStrand(flying[i + 1]);
            var color = ColorOf(cloud, flying[i]);
            // Number 6 gives 2, so this segment shows the picture from 2/4 to 3/4. Number 7 ends
            // at 4/4, and number 8 starts at 0 again.
            float painted = flying[i].Number % Run,
                paintedTo = painted;
            // Bend 0 only sets the first edge. Later segments skip it, because left and right
            // still hold the edge where the segment before ended.
            for (var bend = isFirst ? 0 : 1; bend <= Bends; bend++)
            {
                // In a last segment, the shares become 0.4375, 0.75, 0.9375 and 1; in a first one
                // 0, 0.0625, 0.25, 0.5625 and 1. A segment that is both uses the last spacing.
                var share = bend / (float)Bends;
                // A round end needs its vertices close together.
                if (isLast)
                    share = 1 - (1 - share) * (1 - share);
                else if (isFirst)
                    share *= share;
                var place = Curved(before, from, to, after, share);
                var way = Curved(before, from, to, after, share + 0.05f) - Curved(before, from, to, after, share - 0.05f);
                var half = float.Lerp(wide, next, share * share * (3 - 2 * share));
                // This follows a quarter circle: the width is 0 at the tip, 0.87 of the full one
                // at share 0.5, and full at 1.
                if (isFirst)
                    half *= MathF.Sqrt(share * (2 - share));
                // A jet comes out of something, so it has no rounded end there.
                if (isLast && cloud.Strand < Particles.Jet)
                    half *= MathF.Sqrt(1 - share * share);
                // The cross product is at right angles to both the strand and the line of sight,
                // so the band faces the eye. The lower limit on its length avoids 0 / 0 when the
                // eye looks straight along the strand.
                var aside = Vector3.Cross(way, place - eye.Position);
                aside *= half / MathF.Max(aside.Length(), 1e-6f);
                var paints = painted + share;
                if (!isFirst || bend > 0)
                    Quad(left, right, place + aside, place - aside, color, paintedTo / Run, paints / Run);
                paintedTo = paints;
                left = place - aside;
                right = place + aside;
            }
        }
    }

    /// <summary>A point on the smooth curve through four positions, between the second and the third.</summary>
    static Vector3 Curved(Vector3 before, Vector3 from, Vector3 to, Vector3 after, float share) =>
        from
        + (to - before + (2 * before - 5 * from + 4 * to - after + (3 * (from - to) + after - before) * share) * share) * (share * 0.5f);

    void Take(Ribbon ribbon, in Eye eye)
    {
        var points = ribbon.Points;
        Vector3 left = default,
            right = default;
        for (var i = 0; i < points.Count; i++)
        {
            var way = points[Math.Min(i + 1, points.Count - 1)] - points[Math.Max(i - 1, 0)];
            var share = i / (points.Count - 1f);
            var aside = Vector3.Cross(way, points[i] - eye.Position);
            aside *= float.Lerp(ribbon.Width, ribbon.EndWidth, share) / 2 / MathF.Max(aside.Length(), 1e-6f);
            if (i > 0)
                Quad(left, right, points[i] + aside, points[i] - aside, GpuMesh.Packed(ribbon.Color.Towards(ribbon.EndColor, share)));
            left = points[i] - aside;
            right = points[i] + aside;
        }
    }

    /// <summary>
    /// The corners go round the quad, and both triangles share the diagonal from a to c. Strands
    /// pass top and bottom to show only a slice of the picture's height.
    /// </summary>
    void Quad(Vector3 a, Vector3 b, Vector3 c, Vector3 d, uint color, float top = 0, float bottom = 1)
    {
        Corner first = new(a, new(0, top), color),
            third = new(c, new(1, bottom), color);
        corners.Add(first);
        corners.Add(new(b, new(1, top), color));
        corners.Add(third);
        corners.Add(first);
        corners.Add(third);
        corners.Add(new(d, new(0, bottom), color));
    }

    void Flush(Picture? picture, SurfaceKind kind, bool isGlossy = false)
    {
        if (corners.Count == 0)
            return;
        program.Set("gloss", isGlossy ? 1f : 0);
        Textures.Of(picture).Use(0);
        // Over an alpha of 0.3, a speck with alpha 0.5 leaves 0.15, for either kind of surface.
        Blend(kind);
        Flush();
    }

    /// <summary>
    /// Sets how see-through things are blended. They also lower the picture's alpha, by which the
    /// finishing shaders tell the room from people and things.
    /// </summary>
    public static void Blend(SurfaceKind kind) =>
        Gl.BlendFuncSeparate(Gl.SourceAlpha, kind == SurfaceKind.Light ? Gl.One : Gl.OneMinusSourceAlpha, Gl.Zero, Gl.OneMinusSourceAlpha);

    void Flush()
    {
        Gl.BindVertexArray(array);
        GpuMesh.Write<Corner>(Gl.ArrayBuffer, buffer, CollectionsMarshal.AsSpan(corners), Gl.StreamDraw);
        Gl.DrawArrays(Gl.Triangles, 0, corners.Count);
        corners.Clear();
    }

    /// <summary>
    /// Stands in for a cloud's missing picture. Its colour is white throughout, and only alpha
    /// fades: 245 in the four middle pixels, 0 from 15.5 pixels outwards.
    /// </summary>
    static readonly Picture Dot = new(
        "soft dot",
        32,
        32,
        static () =>
        {
            var pixels = new byte[32 * 32 * 4];
            for (var i = 0; i < 32 * 32; i++)
            {
                var away = new Vector2(i % 32 - 15.5f, i / 32 - 15.5f).Length() / 15.5f;
                pixels.AsSpan(i * 4, 3).Fill(255);
                pixels[i * 4 + 3] = (byte)(255 * MathF.Pow(Math.Clamp(1 - away, 0, 1), 0.8f));
            }
            return pixels;
        }
    );
}
