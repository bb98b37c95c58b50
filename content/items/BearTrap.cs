using Gloomhall_5;

namespace Content.Items;

/// <summary>Gives the bear trap jaws that can shut, and a place where the teacher steps in.</summary>
static class BearTrap
{
    static readonly Mesh plate = MeshBuilder.Later("Bear trap's plate", PrankLooks.BearTrapPlate);

    public static void Finish(SceneObject thing, TrapPlacement trap)
    {
        if (thing.Get<Model>() is { } look)
            look.Mesh = plate;
        // Its chain bites nobody who walks past.
        var shape = thing.Get<BoxCollider>()!;
        shape.Center = shape.Center with { X = 0 };
        shape.Size = shape.Size with { X = shape.Size.Z };
        trap.bearTrapRightSaw = Jaw(thing, 1);
        trap.bearTrapLeftSaw = Jaw(thing, -1);
        ForHer.MayStepIn(thing, trap);
        // From a child's height its teeth are easily missed. Red, or he would take it for a star.
        var glint = Gags.GagWords.Effect(Gags.Trace.Glints, default, 1.6, "FF4A38").Shown();
        glint.Add(new GlintInSight { Trap = trap });
        thing.With(glint);
    }

    /// <summary>The trap turns its jaws about their own upright axis, so that one lies along the hinge.</summary>
    static SceneObject Jaw(SceneObject thing, int side)
    {
        var alongHinge = Turn.Of(0, 0, -90);
        var hinge = thing.Part("Hinge", new(0, 0.03f, 0));
        hinge.LocalRotation = alongHinge;
        var jaw = hinge.Part("Jaw");
        var look = jaw.Part("Look");
        look.LocalRotation = Quaternion.Inverse(alongHinge);
        look.LocalPosition = Vector3.Transform(new(0, -0.03f, 0), look.LocalRotation);
        look.Add(new Model { Mesh = MeshBuilder.Later($"Bear trap's jaw {side}", b => PrankLooks.BearTrapJaw(b, side)) });
        return jaw;
    }
}
