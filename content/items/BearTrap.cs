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
        // From a child's height its teeth are easily missed.
        thing.With(Prop(warning).With(new WarnsOfTrap { Trap = trap }));
    }

    static readonly Mesh warning = MeshBuilder.Later(
        "Warning over a trap",
        static m =>
        {
            m.Use(new Material("Warning") { Roughness = 0.3f, Glow = 0.45f }, "FF3A24");
            m.Ball(0, 0.028, 0, 0.056);
            m.Lathe(0, 0.07, 0, [(0, 0), (0.018, 0), (0.036, 0.13), (0.03, 0.15), (0, 0.156)], 16);
        }
    );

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
