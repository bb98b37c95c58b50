using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>People darken the ground and walls near them, and cast a shadow where the sun shines in.</summary>
sealed unsafe class BodyShadows
{
    const int MostBalls = 72;
    const float Reach = 9;

    /// Bodies nearer than this cast no shadow: they can only be the player's own arms, whose shade would cover the whole picture.
    const float OwnArms = 0.7f;

    readonly ShaderProgram program = new("shade");
    readonly Vector4[] balls = new Vector4[MostBalls];
    readonly List<Vector4> found = [];
    readonly List<(float Distance, int First, int Count)> bodies = [];
    int count;
    Room? room;

    public void Begin()
    {
        count = 0;
        found.Clear();
        bodies.Clear();
    }

    /// <summary>
    /// Adds the spheres that cast a body's shadow (see <see cref="BodyBalls"/>), and returns the body's centre.
    /// Returns null if the body is too near or too far away, or is only a head or a hand.
    /// </summary>
    public Vector3? Add(SkinnedModel body, Matrix4x4 toWorld, float distance)
    {
        if (distance is < OwnArms or > Reach || body.Mesh is not { } mesh || body.Object.InParents<Figure>() == null)
            return null;
        var bones = body.Bones;
        var own = BodyBalls.Of(mesh);
        var first = found.Count;
        foreach (var (bone, place, radius) in own)
            found.Add(new(Vector3.Transform(Vector3.Transform(place, bones[bone]), toWorld), radius));
        bodies.Add((distance, first, own.Count));
        room = Room.At(toWorld.Translation + Vector3.UnitY);
        if (own.Count <= 10)
            return null;
        // The average of all spheres is a better centre than the largest sphere, which could be the head.
        var sum = Vector4.Zero;
        foreach (var ball in CollectionsMarshal.AsSpan(found)[first..])
            sum += ball;
        return sum.AsVector3() / own.Count;
    }

    /// <summary>
    /// Chooses the nearest bodies, as many as there is room for. A body is taken
    /// with all its spheres or not at all; otherwise a head could cast a shadow without its body.
    /// </summary>
    void Choose()
    {
        bodies.Sort(static (a, b) => a.Distance.CompareTo(b.Distance));
        foreach (var (_, first, length) in bodies)
        {
            if (count + length > MostBalls)
                return;
            CollectionsMarshal.AsSpan(found).Slice(first, length).CopyTo(balls.AsSpan(count));
            count += length;
        }
    }

    /// <summary>Draws how dark each pixel gets: soft shade in red, the sun's shadow in green. Returns null if nobody is near.</summary>
    /// <param name="isRehearsal">Warms up the graphics card: if nobody is near, draws the shade of a sphere behind the eye.</param>
    public Texture? Draw(in Eye eye, RenderTarget picture, RenderTargets targets, bool isRehearsal)
    {
        Choose();
        if (isRehearsal && count == 0)
            balls[count++] = new(eye.Position - eye.Forward * Reach, 0.1f);
        if (count == 0)
            return null;
        var target = targets.Get(picture.Width / 3, picture.Height / 3, "shade");
        target.Use();
        program.Use();
        picture.Depth!.Use(0);
        program.Set("depth", 0);
        program.Set("eye", eye.Position);
        program.Set("corner", eye.Corner);
        program.Set("across", eye.Across);
        program.Set("up", eye.Up);
        program.Set("range", eye.Range);
        program.Set("sunFrom", room?.SunFrom ?? Sky.Current.SunFrom);
        program.Set("balls", balls);
        program.Set("count", count);
        Gl.Disable(Gl.DepthTest);
        Gl.Disable(Gl.Blend);
        Gl.Disable(Gl.CullFaces);
        Gl.ClearColor(0, 0, 0, 1);
        Gl.Clear(Gl.ColorBit);
        var size = new Vector2(target.Width, target.Height);
        var seen = (Darkened(eye, room?.SunFrom ?? Sky.Current.SunFrom) + Vector4.One) / 2;
        Gl.Enable(Gl.ScissorTest);
        Gl.Scissor(
            (int)(seen.X * size.X),
            (int)(seen.Y * size.Y),
            Math.Max((int)((seen.Z - seen.X) * size.X) + 1, 0),
            Math.Max((int)((seen.W - seen.Y) * size.Y) + 1, 0)
        );
        Gl.BindVertexArray(Finish.NoPoints);
        Gl.DrawArrays(Gl.Triangles, 0, 3);
        Gl.Disable(Gl.ScissorTest);
        return target.Texture;
    }

    /// <summary>The part of the picture that the shade and shadows of the bodies can reach.</summary>
    Vector4 Darkened(in Eye eye, Vector3 sunFrom)
    {
        const float Shade = 0.9f,
            ShadowBelowFeet = 0.5f;
        Vector3 least = new(float.MaxValue),
            most = new(float.MinValue);
        for (var i = 0; i < count; i++)
        {
            least = Vector3.Min(least, balls[i].AsVector3());
            most = Vector3.Max(most, balls[i].AsVector3());
        }
        var thrown = -sunFrom * ((most.Y - least.Y + ShadowBelowFeet) / MathF.Max(sunFrom.Y, 0.2f));
        return eye.Frame(
            new Box(Vector3.Min(least, least + thrown) - new Vector3(Shade), Vector3.Max(most, most + thrown) + new Vector3(Shade))
        );
    }
}

/// <summary>A body as a few spheres on its bones, which are enough to cast its shadow.</summary>
static class BodyBalls
{
    const int Most = 18;
    const float Least = 0.03f;

    static readonly ConditionalWeakTable<Mesh, List<(int Bone, Vector3 Place, float Radius)>> known = [];

    public static List<(int Bone, Vector3 Place, float Radius)> Of(Mesh mesh) => known.GetValue(mesh, Find);

    static List<(int, Vector3, float)> Find(Mesh mesh)
    {
        var places = mesh.Positions.Select((p, i) => (Place: p, Weights: mesh.Bones[i])).GroupBy(p => (int)p.Weights.Bone0, p => p.Place);
        var all = places.SelectMany(g => Balls(g.Key, Box.Around([.. g]))).Where(b => b.Radius > Least).ToList();
        // Large spheres come first, but they are spread over the whole body, so that the shadow begins at the feet.
        var chosen = new List<(int, Vector3 Place, float)>();
        while (chosen.Count < Most && all.Count > 0)
        {
            var next = all.MaxBy(b => b.Radius * chosen.Select(c => Vector3.DistanceSquared(c.Place, b.Place)).Append(1).Min());
            all.Remove(next);
            chosen.Add(next);
        }
        return chosen;
    }

    /// A long part of the body becomes a row of spheres.
    static IEnumerable<(int Bone, Vector3 Place, float Radius)> Balls(int bone, Box around)
    {
        var size = around.Size;
        var longest = MathF.Max(size.X, MathF.Max(size.Y, size.Z));
        var radius = (size.X + size.Y + size.Z - longest) / 4;
        var row = radius < 0.01f ? 1 : Math.Clamp((int)MathF.Round(longest / (radius * 2)), 1, 3);
        var way =
            longest == size.X ? Vector3.UnitX
            : longest == size.Y ? Vector3.UnitY
            : Vector3.UnitZ;
        for (var i = 0; i < row; i++)
            yield return (bone, around.Center + way * (longest * ((i + 0.5f) / row - 0.5f)), radius);
    }
}
