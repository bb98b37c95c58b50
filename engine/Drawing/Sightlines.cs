using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// Checks whether anything that is drawn is between two points. Colliders can't answer that,
/// because they leave out curtains, lamps and leaves, and treat hollow things as solid.
/// </summary>
public sealed class Sightlines
{
    /// <summary>No piece of furniture reaches farther than this from its own position.</summary>
    const float LargestPiece = 7;

    sealed record Trees(RayTree Solid, RayTree Glass);

    static readonly ConditionalWeakTable<Mesh, Trees> known = [];

    readonly List<(Model Model, Box Bounds, Matrix4x4 ToOwn)> near = [];

    /// Smoke, steam, gas and fire, each as a few spheres along its path.
    readonly List<(Vector3 At, float Radius)> clouds = [];

    /// <summary>True if a pane of glass counts as being in the way.</summary>
    public bool GlassHides;

    /// <summary>Lists the things around a point that can hide something. People and see-through things don't count.</summary>
    public void Gather(Vector3 around, float reach, int layers, Predicate<Model> ignores)
    {
        near.Clear();
        var area = new Box(around - new Vector3(reach), around + new Vector3(reach));
        foreach (var model in Model.Running)
            if (
                model is { Mesh: not null, Opacity: >= 0.9f } and not SkinnedModel
                && (layers >> model.Object.Layer & 1) != 0
                && MayTouch(model, area, around)
                && !ignores(model)
                && model.WorldBounds is var bounds
                && bounds.Touches(area)
                && Matrix4x4.Invert(model.Object.ToWorld, out var toOwn)
            )
                near.Add((model, bounds, toOwn));
        clouds.Clear();
        foreach (var specks in Particles.Running)
            if ((layers >> specks.Object.Layer & 1) != 0 && Vector3.Distance(specks.Object.Position, around) < reach)
                specks.NoteClouds(clouds);
    }

    /// <summary>Updates where the gathered things are, because a door may have opened since.</summary>
    public void Refresh()
    {
        foreach (ref var thing in CollectionsMarshal.AsSpan(near))
            if (thing.Model.IsRunning && Matrix4x4.Invert(thing.Model.Object.ToWorld, out var toOwn))
                thing = (thing.Model, thing.Model.WorldBounds, toOwn);
    }

    /// Asking for a model's bounds builds its mesh, which takes time, so models far away are ruled out by their position.
    static bool MayTouch(Model model, Box area, Vector3 around)
    {
        if (model.InParents<Room>() is { } room && !room.Space.Moved(room.Object.ToWorld).Touches(area))
            return false;
        return model.Object.LocalPosition == default || Vector3.Distance(model.Position, around) < area.Size.X / 2 + LargestPiece;
    }

    /// <param name="but">This object and everything below it hide nothing: a thing is never in its own way.</param>
    public bool IsFree(Vector3 from, Vector3 to, SceneObject? but = null)
    {
        var line = new Box(Vector3.Min(from, to), Vector3.Max(from, to));
        foreach (var (model, bounds, toOwn) in near)
        {
            if (!bounds.Touches(line) || but != null && (model.Object == but || model.Object.IsInside(but)))
                continue;
            Vector3 start = Vector3.Transform(from, toOwn),
                way = Vector3.Transform(to, toOwn) - start;
            var length = way.Length();
            if (length <= 1e-5f)
                continue;
            way /= length;
            var trees = TreesOf(model);
            if (trees.Solid.IsBlocked(start, way, length) || GlassHides && trees.Glass.IsBlocked(start, way, length))
                return false;
        }
        return true;
    }

    /// <summary>True if there is smoke, steam, gas or fire between two points, or will be in a moment.</summary>
    public bool IsVeiled(Vector3 from, Vector3 to)
    {
        var way = to - from;
        foreach (var (at, radius) in clouds)
        {
            var share = Math.Clamp(Vector3.Dot(at - from, way) / way.LengthSquared(), 0, 1);
            if (Vector3.DistanceSquared(from + way * share, at) < radius * radius)
                return true;
        }
        return false;
    }

    /// <summary>Prepares a model, so that a camera that looks past it doesn't have to wait. Works on any thread.</summary>
    internal static void Foresee(Model model) => TreesOf(model);

    /// <summary>Called when a new scene begins. Forgets the meshes that the scene doesn't use.</summary>
    internal static void Keep(IEnumerable<Model> models)
    {
        var meshes = models.Select(model => model.Mesh).ToHashSet();
        foreach (var (mesh, _) in known)
            if (!meshes.Contains(mesh))
                known.Remove(mesh);
    }

    static Trees TreesOf(Model model)
    {
        if (known.TryGetValue(model.Mesh!, out var trees))
            return trees;
        var mesh = model.Mesh!.Glimpse();
        var shown = new Model { Mesh = mesh, Materials = model.Materials };
        List<Vector3> solid = [],
            glass = [];
        foreach (var part in shown.Parts)
            if (shown.MaterialAt(part.Slot)?.Kind is var kind && kind != SurfaceKind.Light)
                for (var i = part.Start; i < part.Start + part.Count; i++)
                    (kind == SurfaceKind.Clear ? glass : solid).Add(mesh.Positions[mesh.Triangles[i]]);
        return known.GetOrAdd(model.Mesh, new Trees(new([.. solid], []), new([.. glass], [])));
    }
}
