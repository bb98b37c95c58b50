using Content.Pictures;
using SkiaSharp;

namespace Content.Menus;

/// <summary>What lives behind the main menu: the chosen child on a round stage, and on the wall the shadow of her who is coming.</summary>
static class MenuStage
{
    const float View = 28,
        EyeHeight = 1.22f,
        WallAt = 12;

    /// <summary>Metres on the wall for one unit of the screen.</summary>
    static readonly float unit = 2 * WallAt * MathF.Tan(View * MathF.PI / 360) / 1080;

    static readonly Vector3 stageAt = new(0.9f, 0.47f, 4.7f);

    static readonly Picture shadow = CutOut.Composed(
        "her shadow",
        320,
        320,
        canvas => canvas.Silhouette(Snapshots.Looming, SKRect.Create(320, 320), Tone.Plum.Deep.WithAlpha(0.46f), blur: 2.4f)
    );

    /// <returns>The set, and the children on it by character.</returns>
    public static (SceneObject Set, SceneObject[] Children) Build()
    {
        var set = new SceneObject("Stage");
        var eye = Thing(set, "Eye", new(0, EyeHeight, 0));
        eye.Tag = "MainCamera";
        eye.Add(new Camera { FieldOfView = View });
        eye.Add<Screens.KeepsWidth>();
        eye.Add(
            new Sky
            {
                Sun = new(26, 28),
                SunStrength = 1.6f,
                Exposure = 1.45f,
                FogDensity = 0,
                Above = Tone.Mint.Deep,
                Rim = Tone.Mint.Deep,
                Below = Tone.Wood.Deep,
            }
        );

        Painted(Thing(set, "Hall", new(0, EyeHeight, WallAt)), Hall.Sharp, Hall.Width, Hall.Height, SurfaceKind.Flat);
        const float Tall = 760;
        var her = Thing(set, "Her shadow", new(590 * unit, EyeHeight - (Hall.Floor + 28) * unit, WallAt - 0.1f));
        her.Add<Sways>();
        Painted(Thing(her, "Shape", new(0, Tall / 2 * unit, 0)), shadow, Tall, Tall, SurfaceKind.Clear);

        var stage = Thing(set, "Round stage", stageAt);
        // Tipped towards the eye, as the painted floor is.
        stage.LocalAngles = new(-5, 0, 0);
        stage.Add(new Model { Mesh = MeshBuilder.Later("menu stage", Drum) });
        return (set, [Child(stage, "Jory"), Child(stage, "Welna")]);
    }

    static SceneObject Child(SceneObject stage, string name)
    {
        var child = Resources.Get<SceneObject>("People/" + name)!.Copy();
        child.SetParent(stage, keepWorldPose: false);
        child.LocalAngles = new(0, 196, 0);
        child.Get<Animator>()!.Destroy();
        child.Add(new ClipPlayer { Clips = [People.Cast.Moves.Clip("child_on_stage")], PlayOnStart = "child_on_stage" });
        return child.Hidden();
    }

    /// <summary>Its top is at 0.</summary>
    static void Drum(MeshBuilder b)
    {
        const int Bulbs = 22,
            Sides = 44;
        const double Radius = 0.58;
        var paint = new Material("stage") { Roughness = 0.5f, Shine = 0.1f };
        b.Use(paint, "E08A3C");
        Ring(-0.06, 0.06);
        Ring(-0.23, 0.05);
        b.Use(paint, "8C46A8");
        b.Lathe(0, -0.19, 0, [(Radius - 0.025, 0), (Radius - 0.025, 0.14)], Sides);
        b.Use(paint, "FFC531");
        b.Lathe(0, 0, 0, [(0.48, 0), (0.47, 0.006), (0, 0.006)], Sides);
        b.Use(paint, "EE4F48");
        b.Lathe(0, 0, 0, [(0.45, 0.004), (0.44, 0.01), (0, 0.01)], Sides);
        b.Use(new Material("stage bulbs") { Kind = SurfaceKind.Flat }, "FFF6CE");
        for (var i = 0; i < Bulbs; i++)
        {
            var (sin, cos) = Math.SinCos(i * Math.Tau / Bulbs);
            // Those at the back are never seen.
            if (cos < 0.3)
                b.Ball(sin * (Radius - 0.02), -0.12, cos * (Radius - 0.02), 0.052);
        }

        void Ring(double y, double high) =>
            b.Lathe(0, y, 0, [(Radius - 0.03, 0), (Radius, high * 0.25), (Radius, high * 0.75), (Radius - 0.03, high), (0, high)], Sides);
    }

    static void Painted(SceneObject on, Picture picture, float width, float height, SurfaceKind kind)
    {
        var paint = new Material(picture.Name)
        {
            Picture = picture,
            Kind = kind,
            TwoSided = true,
        };
        var mesh = MeshBuilder.Later(
            picture.Name,
            b =>
            {
                b.Use(paint);
                b.Sheet(1, 1, (u, v) => new Vector3((float)(u - 0.5) * width, (float)(0.5 - v) * height, 0) * unit);
            }
        );
        on.Add(new Model { Mesh = mesh, CastsShadow = false });
    }

    static SceneObject Thing(SceneObject parent, string name, Vector3 at)
    {
        var thing = new SceneObject(name) { LocalPosition = at };
        thing.SetParent(parent, keepWorldPose: false);
        return thing;
    }
}
