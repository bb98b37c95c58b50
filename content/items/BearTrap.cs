using Content.Pictures;
using Gloomhall_5;

namespace Content.Items;

/// <summary>Adds two closing jaws to the bear trap, and an area that notices when the teacher steps into it.</summary>
static class BearTrap
{
    static readonly Mesh plate = MeshBuilder.Later("Bear trap's plate", PrankLooks.BearTrapPlate);

    public static void Finish(SceneObject thing, TrapPlacement trap)
    {
        if (thing.Get<Model>() is { } look)
            look.Mesh = plate;
        // Makes the collider square, so that it leaves out the chain. Otherwise the trap would bite people who just walk past.
        var shape = thing.Get<BoxCollider>()!;
        shape.Center = shape.Center with { X = 0 };
        shape.Size = shape.Size with { X = shape.Size.Z };
        trap.bearTrapRightSaw = Jaw(thing, 1);
        trap.bearTrapLeftSaw = Jaw(thing, -1);
        ForHer.MayStepIn(thing, trap);
        // The teeth are easily missed from a child's height, so a sign warns of them.
        thing.With(Prop(warning).With(new WarnsOfTrap { Trap = trap }));
    }

    static readonly Mesh warning = MeshBuilder.Later(
        "Warning over a trap",
        static m =>
        {
            var painted = new Material("Warning") { Roughness = 0.3f, Glow = 0.45f };
            m.Use(painted, Palette.DarkPlum);
            m.Plate(Triangle(0.16), -0.008, 0.004, hasBack: true);
            m.Use(painted, Palette.Sun);
            m.Plate(Triangle(0.132), 0.004, 0.012);
            // The sign shows jaws, because a red exclamation mark means that she is after him.
            m.Use(painted, Palette.DarkPlum);
            m.Plate(
                [(-0.062, 0.038), (0.062, 0.038), (0.062, 0.095), (0.031, 0.058), (0, 0.105), (-0.031, 0.058), (-0.062, 0.095)],
                0.012,
                0.016
            );
        }
    );

    /// <summary>The outline of the warning sign over a trap: a triangle that stands on its base.</summary>
    static (double, double)[] Triangle(double size)
    {
        var (middle, corner) = (0.085, size * 0.16);
        return
        [
            (-size * 0.8 + corner, middle - size * 0.55),
            (size * 0.8 - corner, middle - size * 0.55),
            (size * 0.8, middle - size * 0.55 + corner),
            (corner * 0.7, middle + size * 0.8),
            (-corner * 0.7, middle + size * 0.8),
            (-size * 0.8, middle - size * 0.55 + corner),
        ];
    }

    /// <summary>The trap turns a jaw about the jaw's own y axis, so this axis is laid along the hinge.</summary>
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
