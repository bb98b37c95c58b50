using Content.Gags;
using Content.Pictures;

namespace Content.Levels;

/// Everything that shows the way: footprints, arrows, marks at the edge of the screen, a radar.
static partial class LevelWords
{
    const float Stride = 0.75f;

    /// <summary>
    /// Footprints from one place to another, with a glowing footprint that runs along them.
    /// Once switched on, they stay until he reaches their end.
    /// </summary>
    public static SceneObject Trail(Vector3 from, Vector3 to)
    {
        var trail = Volume("Trail", to, new(1, 2, 1));
        trail.Active = false;
        trail.Add<disableFootSteps>();
        var way = to - from;
        var count = (int)(way.Length() / Stride) + 1;
        var steps = Enumerable.Range(0, count).Select(i => Step(i * Stride, print)).ToArray();
        trail.Add(new FootprintsBlinking { footprints = [.. steps], highlightedFootstep = Step(0, glowingPrint) });
        return trail;

        SceneObject Step(float metres, Mesh shape)
        {
            var step = Prints(shape);
            step.LocalPosition = from + Vector3.Normalize(way) * metres;
            step.LocalRotation = Turn.Towards(way);
            step.SetParent(trail);
            return step;
        }
    }

    [Template("Guides/Step")]
    static SceneObject GuideStep()
    {
        var step = Prints(guidePrint);
        foreach (var foot in step.Children)
            foot.Add<LiesOnTheFloor>();
        step.Add(new footstepsMaterialChanger { Enabled = false, glowColor = brightPrint });
        return step;
    }

    static SceneObject Prints(Mesh shape)
    {
        var step = new SceneObject("Step");
        foreach (var side in BothSides)
        {
            var foot = new SceneObject("Foot")
            {
                LocalPosition = new(side * 0.12f, 0.022f, side * 0.2f),
                Layer = Layers.Number(Constant.LAYER.PLAYERVISIBLELAYER),
            };
            foot.SetParent(step, keepWorldPose: false);
            foot.Add(new Model { Mesh = shape, CastsShadow = false });
        }
        return step;
    }

    /// <summary>
    /// An arrow that bobs over a thing, or in front of the next door on the way to it.
    /// While he looks elsewhere, a mark at the edge of the screen points to it.
    /// </summary>
    /// <param name="to">The picture on that mark; an arrow by default. If it means the way home, the arrow is green,
    /// so that nobody takes it for the one that leads to a hiding place.</param>
    public static SceneObject Pointer(Vector3 over, Picture? to = null)
    {
        var pointer = new SceneObject("Pointer") { Active = false };
        var arrow = Arrow(leadsHome: to == Screens.HudStickers.Home).Marked(to ?? Screens.HudStickers.Arrow);
        arrow.LocalPosition = over;
        arrow.SetParent(pointer);
        var bobs = pointer.Add(
            new TargetArrowHandler
            {
                targetBody = arrow,
                targetPos = over,
                offset = new(0, 0.14f, 0),
            }
        );
        return pointer.With(new LeadsThroughDoors { Arrow = bobs });
    }

    public static SceneObject Arrow(bool leadsHome = false)
    {
        // On this layer, the arrow shows only in the player's own view, not in the small picture of her.
        var arrow = new SceneObject("Arrow") { Layer = Layers.Number(Constant.LAYER.PLAYERVISIBLELAYER) };
        arrow.Add(new Model { Mesh = leadsHome ? homeArrow : orangeArrow, CastsShadow = false });
        return arrow;
    }

    /// <summary>
    /// The photo on the objective screen.
    /// If a level has no photo, the screen shows what the opening shot ends on or, failing that, the last target.
    /// </summary>
    public static SceneObject Pictured(Spot place, string caption, float radius = 0.8f) =>
        place.Put(new("Pictured")).With(new LevelPicture { caption = caption, radius = radius });

    /// <summary>While the thing is out of view, its picture at the edge of the screen points to it.</summary>
    public static SceneObject Marked(this SceneObject thing, Picture with)
    {
        thing.Add(
            new OffscreenMarker
            {
                Icon = with,
                IsIconAnArrow = with == Screens.HudStickers.Arrow,
                Arrow = Round.Tip,
                IconSize = 12,
                Color = Tone.Honey.Face,
                IconColor = Color.White,
            }
        );
        return thing;
    }

    /// <summary>A radar below the small picture of her. It shows where she is, and each of these things until he takes it.</summary>
    /// <param name="told">A card that explains the radar until he comes to this place.</param>
    public static SceneObject RadarFor(Picture blip, IEnumerable<SceneObject> things, (string Says, Vector3 Until)? told = null)
    {
        const string OnRadar = "OnRadar";
        foreach (var thing in things)
            new SceneObject("Blip") { Tag = OnRadar }.SetParent(thing, keepWorldPose: false);
        var radar = Screens.RadarFace.Around(Constant.TAG.PLAYER, (OnRadar, blip), (Constant.TAG.ENEMY, Screens.HudStickers.Bun)).Object;
        if (told is not var (says, until))
            return radar;
        var zone = Volume("Radar lesson", until, new(40, 3, 1));
        zone.SetParent(radar);
        zone.Add<RadarTutorial>();
        var sheet = Sheets.Sheet("Radar card");
        sheet.SetParent(zone);
        var card = Screens.Lessons.Card(sheet, says, 290, 150).Keeps(1, 0);
        card.Add<FadeGroup>();
        card.Add<Screens.GoneInFilms>();
        card.Active = true;
        return radar;
    }

    static readonly Material brightPrint = new("Bright print") { Kind = SurfaceKind.Flat, Glow = 2.4f };

    static readonly Mesh print = Print("Footprint", Surfaces.Matt, Palette.Plum),
        glowingPrint = Print("Glowing footprint", Surfaces.Glow, "FFB81F"),
        guidePrint = Print("Footprint of the guide", Surfaces.Glow, "1272D8");

    static Mesh Print(string name, Material material, Color color) =>
        MeshBuilder.Later(
            name,
            m =>
            {
                m.Use(material, color);
                m.Lathe(0, 0, -0.13, [(0.064, 0), (0.060, 0.008), (0, 0.009)], 14);
                using (m.Stretched(0.70, 1, 1))
                    m.Lathe(0, 0, 0.075, [(0.13, 0), (0.122, 0.008), (0, 0.009)], 18);
            }
        );

    static readonly Mesh orangeArrow = ArrowShape("Arrow over a thing", "FF5A1F"),
        homeArrow = ArrowShape("Arrow over the way home", "12907E");

    static Mesh ArrowShape(string name, Color color) =>
        MeshBuilder.Later(
            name,
            m =>
            {
                m.Use(new Material("Arrow") { Roughness = 0.3f, Glow = 0.45f }, color);
                m.Lathe(0, 0, 0, [(0, 0), (0.075, 0.11), (0.075, 0.12), (0.030, 0.12), (0.030, 0.22), (0, 0.22)], 18);
            }
        );
}
