/// What a shot must show: heads, limbs and objects. Each is represented by a few spheres, which are updated in every step.
public partial class Viewfinder
{
    /// <summary>A sphere that must be in view. If it has a weight, it must not be hidden either.</summary>
    readonly record struct Ball(Vector3 At, float Radius, float Weight = 0, SceneObject? Of = null);

    readonly List<Ball> balls = [];
    readonly List<(Role Role, SceneObject? Object, List<Model> Models)> things = [];
    readonly Dictionary<Bone, SceneObject> bones = [];

    /// <summary>Measures everything that must be in view. The head comes first.</summary>
    void Measure()
    {
        balls.Clear();
        if (figure != null)
            MeasureBody(figure);
        else if (shot!.framing != Framing.Things)
            balls.Add(new(body.Position, 0.5f, 6, body));
        foreach (var (role, thing, models) in things)
            if (thing == null)
                balls.Add(new(stage.ToWorldPoint(role.at), role.radius, 3));
            else if (thing.Exists())
                MeasureThing(thing, models);
    }

    void MeasureBody(Figure of)
    {
        var scale = of.Object.WorldScale.Y;
        var size = of.HeadHeight * scale;
        var head = bones[Bone.Head];
        var hips = bones[Bone.Hips].Position;
        if (shot!.framing == Framing.Things)
            return;
        balls.Add(new(head.Position + head.Up * size * 0.2f, size * 0.33f, 8, of.Object));
        balls.Add(new(head.Position - head.Up * size * 0.18f, size * 0.16f));
        balls.Add(new(head.Position + head.Up * size * 0.76f, size * 0.27f, 2, of.Object));
        MeasureWorn(head);
        // The breadth of what is stuck in her hair is ignored: the handle of a pan, for example, may well leave the view.
        MeasureWorn(bones[Bone.Hair], breadth: 0);
        if (shot.framing >= Framing.Close)
            balls.Add(new(bones[Bone.Chest].Position, size * 0.42f, 0.7f, of.Object));
        if (shot.framing < Framing.Wide)
            return;
        balls.Add(new(hips, size * 0.55f, 0.7f, of.Object));
        balls.Add(new(bones[Bone.LeftFoot].Position, size * 0.22f));
        balls.Add(new(bones[Bone.RightFoot].Position, size * 0.22f));
    }

    /// <summary>Adds frazzled hair, a hat, or whatever has landed on a head. Without it, the view would show only half the joke.</summary>
    void MeasureWorn(SceneObject on, float breadth = 1)
    {
        const float Largest = 0.7f,
            Round = 0.85f;
        for (var i = 0; i < on.ChildCount; i++)
        {
            var worn = on.Child(i);
            if (!worn.Active)
                continue;
            if (worn.Get<Model>() is { IsRunning: true, Mesh.Bounds: var bounds } and not SkinnedModel)
            {
                var half = bounds.Size * worn.WorldScale / 2 * new Vector3(breadth, 1, breadth);
                var radius = MathF.Max(half.X, MathF.Max(half.Y, half.Z)) * Round;
                if (radius < Largest)
                    balls.Add(new(worn.ToWorldPoint(bounds.Center), radius));
            }
            MeasureWorn(worn, breadth);
        }
    }

    void MeasureThing(SceneObject thing, List<Model> models)
    {
        Vector3 least = new(float.MaxValue),
            most = new(float.MinValue);
        foreach (var model in models)
        {
            if (!model.IsRunning && thing.ActiveInScene)
                continue;
            // The world bounds of a body's model leave room for any pose, so they would be too large.
            var bounds = model is SkinnedModel ? model.Mesh!.Bounds.Moved(model.Object.ToWorld) : model.WorldBounds;
            least = Vector3.Min(least, bounds.Min);
            most = Vector3.Max(most, bounds.Max);
        }
        if (least.X > most.X)
        {
            balls.Add(new(thing.Position, 0.18f, 3, thing));
            return;
        }
        var size = most - least;
        balls.Add(new((least + most) / 2, MathF.Max(0.04f, MathF.Min(size.Y, MathF.Min(size.X, size.Z)) / 2), 3, thing));
        for (var i = 0; i < 8; i++)
            balls.Add(new(least + size * (new Vector3(i & 1, i >> 1 & 1, i >> 2) * 0.9f + new Vector3(0.05f)), 0.03f));
    }

    Vector3 Middle()
    {
        Vector3 least = new(float.MaxValue),
            most = new(float.MinValue);
        foreach (var ball in balls)
        {
            least = Vector3.Min(least, ball.At - new Vector3(ball.Radius));
            most = Vector3.Max(most, ball.At + new Vector3(ball.Radius));
        }
        return (least + most) / 2;
    }
}
