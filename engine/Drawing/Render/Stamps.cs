using System.Numerics;

namespace Engine;

/// <summary>Soft shadows under the things that stand on floors and furniture, so that nothing seems to float.</summary>
sealed unsafe class Stamps
{
    const float Reach = 10;

    /// How many metres the shadows are raised, because paths and rugs are a little above the colliders of the ground.
    const float OverPaths = 0.014f;

    readonly record struct Stamp(Vector3 Middle, Vector3 Right, Vector3 Ahead, Vector3 Size, float Strength);

    readonly ShaderProgram program = new("stamp");
    readonly List<Stamp> stamps = [];

    public void Begin() => stamps.Clear();

    public void Add(Model model, Matrix4x4 toWorld, float distance)
    {
        if (distance > Reach || !model.CastsShadow || model.Opacity < 0.5f)
            return;
        var own = model.Mesh!.Bounds;
        Vector3 right = new(toWorld.M11, toWorld.M12, toWorld.M13),
            up = new(toWorld.M21, toWorld.M22, toWorld.M23),
            ahead = new(toWorld.M31, toWorld.M32, toWorld.M33);
        var scale = up.Length();
        // Things that lean or lie on their side have no clear foot for the shadow, so they get none.
        if (up.Y < 0.97f * scale || scale < 1e-4f)
            return;
        var half = own.Size / 2 * scale;
        if (half.X < 0.015f || half.Z < 0.015f || half.X > 2 || half.Z > 2)
            return;

        var foot = Vector3.Transform(own.Center with { Y = own.Min.Y }, toWorld);
        // Things carried through the air leave no shadow on the ground.
        if (Ground(foot + new Vector3(0, 0.02f, 0), 0.4f) is not { } ground)
            return;
        var lift = foot.Y - ground.Point.Y;
        foot.Y = ground.Point.Y;
        // Low and wide things cast only a little shade.
        var strength =
            0.62f
            * Math.Clamp(half.Y / (0.3f * MathF.Max(half.X, half.Z)), 0.35f, 1)
            * Math.Clamp(1 - lift / 0.35f, 0, 1)
            * Math.Clamp((Reach - distance) / 2, 0, 1);
        if (strength <= 0)
            return;
        var reach = Math.Clamp(half.Y * 0.8f, 0.03f, 0.2f) + lift;
        stamps.Add(new(foot + new Vector3(0, OverPaths, 0), right / scale, ahead / scale, new(half.X, half.Z, reach), strength));
    }

    /// <summary>Adds the shadow under a person's body, whether standing or lying down.</summary>
    public void AddBody(Vector3 hips, float distance)
    {
        if (Ground(hips, 2) is not { } ground)
            return;
        var strength = 0.62f * Math.Clamp(1.9f - ground.Distance, 0.3f, 1) * Math.Clamp((Reach - distance) / 2, 0, 1);
        stamps.Add(new(ground.Point + new Vector3(0, OverPaths, 0), Vector3.UnitX, Vector3.UnitZ, new(0.14f, 0.14f, 0.42f), strength));
    }

    /// <summary>
    /// Finds the ground below a point. People's colliders don't count; otherwise
    /// somebody's shadow could float in the air, on top of his own collider.
    /// </summary>
    static RayHit? Ground(Vector3 start, float reach)
    {
        const float Inside = 0.01f;
        for (var passed = 0f; passed < reach; )
        {
            if (Physics.Ray(start - Vector3.UnitY * passed, -Vector3.UnitY, reach - passed) is not { } hit)
                break;
            if (hit.Collider is BoxCollider or MeshCollider && hit.Object.InParents<Agent>() == null)
                return hit with { Distance = passed + hit.Distance };
            passed += hit.Distance + Inside;
        }
        return null;
    }

    public void Draw(in Eye eye)
    {
        if (stamps.Count == 0)
            return;
        program.Use();
        program.Set("toClip", eye.ToClip);
        Gl.DepthMask(0);
        Gl.Disable(Gl.CullFaces);
        Gl.Enable(Gl.PolygonOffsetFill);
        Gl.PolygonOffset(-1, -2);
        Gl.BlendFunc(Gl.Zero, Gl.OneMinusSourceColor);
        Gl.BindVertexArray(Finish.NoPoints);
        foreach (var (middle, right, ahead, size, strength) in stamps)
        {
            program.Set("middle", middle);
            program.Set("right", right);
            program.Set("ahead", ahead);
            program.Set("size", size);
            program.Set("strength", strength);
            Gl.DrawArrays(Gl.TriangleStrip, 0, 4);
        }
        Gl.Disable(Gl.PolygonOffsetFill);
        Gl.DepthMask(1);
    }
}
