using Content.Pictures;
using SkiaSharp;

namespace Content.Menus;

/// <summary>
/// The moving background of the main menu:
/// the chosen child on a round stage, and the shadow of the approaching teacher on the wall.
/// </summary>
static class MenuStage
{
    /// <summary>The x position of the stage's centre on the screen.</summary>
    public const float X = 410;

    const float Width = 660,
        Height = 840;

    static readonly RenderPicture seen = new(495, 630);

    static readonly Picture shadow = CutOut.Composed(
        "her shadow",
        400,
        400,
        canvas => canvas.Silhouette(Snapshots.Stalking, SKRect.Create(400, 400), Tone.Plum.Deep.WithAlpha(0.44f), blur: 2.6f)
    );

    /// <summary>Paints the hall on a sheet, with the stage in it.</summary>
    /// <returns>The set, and the children on it, indexed by character.</returns>
    public static (SceneObject Set, SceneObject[] Children) Add(SceneObject sheet)
    {
        const float Tall = 700;
        sheet = sheet.Whole("Behind the menu");
        // Lets the mouse reach the stage, so that a drag can turn the child.
        sheet.Add(new FadeGroup { TakesPointer = false });
        sheet.Whole("Hall").Add<HallWall>();
        var her = sheet.Area("Her shadow", X + 238, -Hall.Floor - 30, 0, 0);
        her.Add(new Sways { Degrees = 1.6f });
        her.Show("Shape", shadow, 0, Tall / 2, Tall, Tall);
        sheet.Show("Under the stage", Round.Shadow, X + 16, -398, 900, 210).Stretches = true;
        sheet.Show("Stage", seen, X, -70, Width, Height);

        var set = new SceneObject("Stage");
        const float Pitch = 8.3f,
            Away = 5.05f;
        var eye = set.Part("Eye");
        eye.LocalAngles = new(Pitch, 0, 0);
        eye.Add(
            new Camera
            {
                FieldOfView = 19.4f,
                Target = seen,
                CutsOut = true,
            }
        );
        eye.Add(
            new Sky
            {
                Sun = new(30, 38),
                SunTint = new(1, 0.76f, 0.5f),
                SunStrength = 2.6f,
                Exposure = 1.75f,
            }
        );

        var stage = set.Part("Round stage", default);
        // A drag moves the camera round the stage, so that the child seems to turn.
        eye.Add(
            new CameraOrbit
            {
                target = stage,
                xSpeed = 400,
                targetHeight = 0.471f,
                distance = Away,
                minDistance = Away,
                maxDistance = Away,
                yMinLimit = Pitch,
                yMaxLimit = Pitch,
            }
        );
        stage.Add(new Model { Mesh = MeshBuilder.Later("menu stage", Drum) });
        return (set, [Child(stage, "Jory"), Child(stage, "Welna")]);
    }

    static SceneObject Child(SceneObject stage, string name)
    {
        var child = Copy("People/" + name).Under(stage);
        child.LocalAngles = new(0, 196, 0);
        child.Get<Animator>()!.Destroy();
        child.Add(new ClipPlayer { Clips = [People.Cast.Moves.Clip("child_on_stage")], PlayOnStart = "child_on_stage" });
        return child.Hidden();
    }

    /// <summary>The round stage. Its top is at y = 0.</summary>
    static void Drum(MeshBuilder b)
    {
        const int Bulbs = 22,
            Sides = 44;
        const double Radius = 0.58;
        var paint = new Material("stage") { Roughness = 0.5f, Shine = 0.1f };
        b.Use(paint, "D9752C");
        Ring(-0.06, 0.06);
        Ring(-0.23, 0.05);
        b.Use(paint, "8C46A8");
        b.Lathe(0, -0.19, 0, [(Radius - 0.025, 0), (Radius - 0.025, 0.14)], Sides);
        b.Use(paint, Tone.Gold);
        b.Lathe(0, 0, 0, [(0.48, 0), (0.47, 0.006), (0, 0.006)], Sides);
        b.Use(paint, "EE4F48");
        b.Lathe(0, 0, 0, [(0.45, 0.004), (0.44, 0.01), (0, 0.01)], Sides);
        // The shadow of the child who stands on the stage is painted on it.
        b.Use(paint, "C8343C");
        b.Lathe(0.03, 0, 0.02, [(0.25, 0.01), (0.24, 0.012), (0, 0.012)], Sides);
        b.Use(new Material("stage bulbs") { Kind = SurfaceKind.Flat }, "FFF6CE");
        for (var i = 0; i < Bulbs; i++)
        {
            var (sin, cos) = Math.SinCos(i * Math.Tau / Bulbs);
            b.Ball(sin * (Radius - 0.02), -0.12, cos * (Radius - 0.02), 0.056, fineness: 5);
        }

        void Ring(double y, double high) =>
            b.Lathe(0, y, 0, [(Radius - 0.03, 0), (Radius, high * 0.25), (Radius, high * 0.75), (Radius - 0.03, high), (0, high)], Sides);
    }
}
