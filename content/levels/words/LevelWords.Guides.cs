using Content.Pictures;

namespace Content.Levels;

/// What shows a newcomer where to go.
static partial class LevelWords
{
    const float Stride = 0.75f;

    /// <summary>Footprints from one place to another; a glowing step runs along them. They are there as soon as they are switched on.</summary>
    public static SceneObject Trail(Vector3 from, Vector3 to)
    {
        var trail = new SceneObject("Trail") { Active = false };
        var way = to - from;
        var count = (int)(way.Length() / Stride) + 1;
        var steps = Enumerable.Range(0, count).Select(i => Step(i * Stride, print)).ToArray();
        trail.Add(new FootprintsBlinking { footprints = [.. steps], highlightedFootstep = Step(0, glowingPrint) });
        return trail;

        SceneObject Step(float metres, Mesh shape)
        {
            var step = new SceneObject("Step")
            {
                LocalPosition = from + Vector3.Normalize(way) * metres,
                LocalRotation = Turn.Towards(way),
            };
            step.SetParent(trail);
            foreach (var side in new[] { -1, 1 })
            {
                var foot = new SceneObject("Foot") { LocalPosition = new(side * 0.14f, 0.022f, side * 0.17f) };
                foot.SetParent(step, keepWorldPose: false);
                foot.Add(new Model { Mesh = shape, CastsShadow = false });
            }
            return step;
        }
    }

    /// <summary>An arrow that bobs over a thing until the player is there. While he looks elsewhere, the edge of the screen shows the way to it.</summary>
    public static SceneObject Pointer(Vector3 over)
    {
        var pointer = Volume("Pointer", over with { Y = 0 }, new(1.2f, 2, 1.2f));
        pointer.Active = false;
        pointer.Add<disableFootSteps>();
        var arrow = new SceneObject("Arrow") { LocalPosition = over };
        arrow.SetParent(pointer);
        arrow.Add(new Model { Mesh = arrowShape, CastsShadow = false });
        arrow.Add(
            new OffscreenMarker
            {
                Icon = Stickers.Bulb,
                Arrow = Round.Tip,
                IconSize = 12,
                Color = Tone.Honey.Face,
                IconColor = Color.White,
            }
        );
        pointer.Add(
            new TargetArrowHandler
            {
                targetBody = arrow,
                targetPos = over,
                offset = new(0, 0.14f, 0),
            }
        );
        return pointer;
    }

    static readonly Mesh print = Print("Footprint", Surfaces.Matt, Palette.Plum),
        glowingPrint = Print("Glowing footprint", Surfaces.Glow, "FFB81F");

    static Mesh Print(string name, Material material, Color color) =>
        MeshBuilder.Later(
            name,
            m =>
            {
                m.Use(material, color);
                m.Lathe(0, 0, -0.11, [(0.052, 0), (0.048, 0.008), (0, 0.009)], 14);
                using (m.Stretched(0.70, 1, 1))
                    m.Lathe(0, 0, 0.055, [(0.105, 0), (0.098, 0.008), (0, 0.009)], 18);
            }
        );

    static readonly Mesh arrowShape = MeshBuilder.Later(
        "Arrow over a thing",
        static m =>
        {
            m.Use(Surfaces.Glow, Palette.Gold);
            m.Lathe(0, 0, 0, [(0, 0), (0.075, 0.11), (0.075, 0.12), (0.030, 0.12), (0.030, 0.22), (0, 0.22)], 18);
        }
    );
}
