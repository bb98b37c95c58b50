/*
 * Draws particle clouds, ribbons and drops as flat quads from one reused vertex buffer. For each
 * visible cloud or ribbon, Draw has a Take build corners through Quad, then a Flush uploads, draws
 * and clears them. The corner list is shared, so one batch must be flushed before corners with
 * another picture or blending are added. DrawDrops goes the same way with the blot shader but
 * binds no picture, while drops that have one are drawn by DrawPebbles within Draw.
 */
using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Draws particles and ribbons: flat pictures that face the eye.</summary>
sealed unsafe class Specks
{
    const float Reach = 25;

    /// <summary>
    /// Sequential layout keeps the fields at bytes 0, 12 and 20, which the constructor passes to
    /// the attributes. Moving or resizing a field means changing those numbers too.
    /// </summary>
    [StructLayout(LayoutKind.Sequential)]
    record struct Corner(Vector3 Place, Vector2 Uv, uint Color);

    readonly ShaderProgram program = new("speck"),
        blot = new("speck", "BLOT");
    readonly List<Corner> corners = [];
    readonly uint array,
        buffer;

    public Specks()
    {
        uint made;
        Gl.GenVertexArrays(1, &made);
        // The same local receives both names, so this one must be copied before the next call
        // overwrites it.
        array = made;
        Gl.GenBuffers(1, &made);
        buffer = made;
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
        // Depth writing is off while specks are drawn, so that one doesn't hide another behind its
        // transparent edge, and it is restored before returning.
        Gl.DepthMask(0);
        DrawPebbles(share);
        foreach (var cloud in Particles.Running)
        {
            if (!cloud.IsPlaying || !IsNear(cloud, camera, eye, sight))
                continue;
            // Clouds that fail the test above don't fly in this call. Flying comes before Take,
            // which reads the specks.
            cloud.Fly();
            Take(cloud, eye);
            Flush(cloud.Picture ?? Dot, cloud.Kind);
        }
        foreach (var ribbon in Ribbon.Running)
        {
            // Following can't wait for the visibility test: the point count checked next has to be
            // the current one, and hidden ribbons are followed as well.
            ribbon.Follow();
            if (ribbon.Points.Count < 2 || !IsNear(ribbon, camera, eye, sight))
                continue;
            Take(ribbon, eye);
            Flush(null, ribbon.Kind);
        }
        Gl.DepthMask(1);
    }

    /// <summary>Adds up a soft blot for each drop.</summary>
    public void DrawDrops(in Eye eye, float share)
    {
        blot.Use();
        blot.Set("toClip", eye.ToClip);
        Gl.Disable(Gl.CullFaces);
        Gl.Disable(Gl.DepthTest);
        Gl.Enable(Gl.Blend);
        for (var i = 0; i < Drops.All.Count; i++)
            if (Drops.All[i] is { IsShown: true, Picture: null } drop)
                Take(drop, drop.Reach, share);
        // Source and target are both taken in full, so blots of 0.4 and 0.5 on the same pixel add
        // 0.9.
        Gl.BlendFunc(Gl.One, Gl.One);
        Flush();
    }

    /// <summary>Drops with a picture of their own.</summary>
    void DrawPebbles(float share)
    {
        Picture? picture = null;
        for (var i = 0; i < Drops.All.Count; i++)
        {
            if (Drops.All[i] is not { IsShown: true, Picture: not null } drop)
                continue;
            // A change of picture ends the batch. Before the first pebble there is nothing to
            // draw, and Flush returns at once; the last batch is drawn after the loop.
            if (drop.Picture != picture)
                Flush(picture, SurfaceKind.Clear);
            picture = drop.Picture;
            Take(drop, drop.Radius * 1.75f, share);
        }
        Flush(picture, SurfaceKind.Clear);
    }

    /// <summary>
    /// The pose's first two rows give the quad its turn and scale, and half is measured before that
    /// scale. Dropping Z keeps the quad parallel to the world's XY plane.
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
    /// The box is a fixed 1.6 on each side, so a cloud is judged by its position even if its specks
    /// have flown farther.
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
        foreach (var (place, _, age, turn) in cloud.flying)
        {
            if (cloud.IsSheltered(place))
                continue;
            var share = age / cloud.Life;
            // Sizes are full widths, and the corners need half. From 0.1 to 0.3, a speck halfway
            // through its life is 0.2 wide, so this gives 0.1.
            var size = float.Lerp(cloud.Size, cloud.EndSize, share) / 2;
            // With Upright at 0, the angle grows with age and the speck spins. Above 0 it stays
            // level, and above 1 its height runs along the world's vertical, multiplied by
            // Upright.
            var (sin, cos) = MathF.SinCos(cloud.Upright > 0 ? 0 : turn + age);
            Vector3 across = (right * cos + up * sin) * size,
                along = cloud.Upright > 1 ? Vector3.UnitY * (size * cloud.Upright) : (up * cos - right * sin) * size;
            Quad(
                place - across + along,
                place + across + along,
                place + across - along,
                place - across - along,
                GpuMesh.Packed(cloud.Color.Towards(cloud.EndColor, share))
            );
        }
    }

    void Take(Ribbon ribbon, in Eye eye)
    {
        var points = ribbon.Points;
        Vector3 left = default,
            right = default;
        for (var i = 0; i < points.Count; i++)
        {
            // The direction at a point runs from the neighbour before to the one after, which
            // smooths the bends. At either end, the point itself replaces the missing neighbour.
            var way = points[Math.Min(i + 1, points.Count - 1)] - points[Math.Max(i - 1, 0)];
            // Five points give 0, 0.25, 0.5, 0.75 and 1. Draw has already turned away ribbons with
            // fewer than two points, which would divide by zero here.
            var share = i / (points.Count - 1f);
            var aside = Vector3.Cross(way, points[i] - eye.Position);
            aside *= float.Lerp(ribbon.Width, ribbon.EndWidth, share) / 2 / MathF.Max(aside.Length(), 1e-6f);
            if (i > 0)
                Quad(left, right, points[i] + aside, points[i] - aside, GpuMesh.Packed(ribbon.Color.Towards(ribbon.EndColor, share)));
            // This edge becomes the start of the next quad, so neighbouring quads meet without a
            // gap. The first point only sets it.
            left = points[i] - aside;
            right = points[i] + aside;
        }
    }

    /// <summary>
    /// Takes the corners in order round the quad, starting where the picture's coordinates are 0,
    /// 0, and splits it along the line from a to c.
    /// </summary>
    void Quad(Vector3 a, Vector3 b, Vector3 c, Vector3 d, uint color)
    {
        Corner first = new(a, new(0, 0), color),
            third = new(c, new(1, 1), color);
        corners.Add(first);
        corners.Add(new(b, new(1, 0), color));
        corners.Add(third);
        corners.Add(first);
        corners.Add(third);
        corners.Add(new(d, new(0, 1), color));
    }

    void Flush(Picture? picture, SurfaceKind kind)
    {
        if (corners.Count == 0)
            return;
        Textures.Of(picture).Use(0);
        // Light adds its colour to what is behind it, while other kinds cover it in proportion to
        // their alpha.
        Gl.BlendFunc(Gl.SourceAlpha, kind == SurfaceKind.Light ? Gl.One : Gl.OneMinusSourceAlpha);
        Flush();
    }

    void Flush()
    {
        Gl.BindVertexArray(array);
        GpuMesh.Write<Corner>(Gl.ArrayBuffer, buffer, CollectionsMarshal.AsSpan(corners), Gl.StreamDraw);
        Gl.DrawArrays(Gl.Triangles, 0, corners.Count);
        // Without this, the next batch would draw these corners again. The list keeps its capacity
        // for reuse.
        corners.Clear();
    }

    static readonly Picture Dot = new(
        "soft dot",
        32,
        32,
        static () =>
        {
            var pixels = new byte[32 * 32 * 4];
            for (var i = 0; i < 32 * 32; i++)
            {
                // Pixel centres are measured from the middle at 15.5, so the result is about 0.05
                // for the innermost pixels and above 1 in the corners, where the clamp below makes
                // alpha 0.
                var away = new Vector2(i % 32 - 15.5f, i / 32 - 15.5f).Length() / 15.5f;
                pixels.AsSpan(i * 4, 3).Fill(255);
                pixels[i * 4 + 3] = (byte)(255 * MathF.Pow(Math.Clamp(1 - away, 0, 1), 0.8f));
            }
            return pixels;
        }
    );
}
