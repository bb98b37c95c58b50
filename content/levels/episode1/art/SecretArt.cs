/*
 * Makes the pictures of her in ballet dress and the props around them: the tutu, the posters, his
 * camera and its photo, and the lever in its hole. Posing renders a dyed copy of her model into a
 * cut-out material, and Poster and Photo hang such materials in front of plain boxes. Flat layers
 * are kept apart by small steps in z. Photo is laid out to fit exactly over the dark field of
 * BlankPhoto.
 */
using Content.People;
using Content.Pictures;
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.Levels;

/// <summary>What he finds out about her in the cellar: a lever under a stone slab, her tutu, and pictures of her in it.
/// With the camera, he takes one more.</summary>
static class SecretArt
{
    /// <summary>
    /// Her own cloth with other dyes. It stands above the pictures whose builder reads it, because
    /// static fields are filled in the order of the text.
    /// </summary>
    public static readonly Material Pink = Vorla
        .Dyes.With(
            "Vorla's ballet dress",
            "wool: ff9ec8",
            "edge: f078ac",
            "skirt: ff9ec8 82, ffd0e4 18",
            "boot: ff9ec8",
            "stocking: ffffff, ffe4f0"
        )
        .Cloth;

    /// <summary>
    /// The posters share the first three, whereas Photo uses the close-up.
    /// </summary>
    static readonly Material crown = Posing("secret_crown", 15),
        swan = Posing("secret_swan", -10),
        otherSwan = Posing("secret_swan~", 20),
        caught = Posing("secret_caught", 0, closeUp: true);

    /// <summary>
    /// Wraps a rendered picture of her in one pose. The function that builds the model is handed
    /// over to ModelPicture, with the yaw to see her from.
    /// </summary>
    static Material Posing(string pose, float yaw, bool closeUp = false) =>
        new($"Ballerina {pose}")
        {
            Kind = SurfaceKind.CutOut,
            Glow = 0.25f,
            Picture = ModelPicture.Of(
                $"ballerina {pose}",
                () =>
                {
                    var she = Copy("People/Vorla");
                    // The copy must carry a Figure, and takes its pose before it is handed over.
                    she.Get<Figure>()!.Strike(Cast.Moves.Pose(pose));
                    // Her face and eyes keep their own materials. The rest is dyed pink as a
                    // whole, one entry for each material that the model had, so that no part of it
                    // is left without one.
                    foreach (
                        var model in she.AllInChildren<SkinnedModel>().Where(model => model.Name is not ("Face" or "LeftEye" or "RightEye"))
                    )
                        model.Materials = [.. Enumerable.Repeat<Material?>(Pink, model.Materials.Count)];
                    // Adds an object under the name ModelPicture.Focus, at 1.56, well above the
                    // tutu at 1.04, for the close-up alone.
                    if (closeUp)
                        she.With(new SceneObject(ModelPicture.Focus) { LocalPosition = new(0, 1.56f, 0), LocalScale = new(0.8f) });
                    return she.With(Prop(Tutu, (0, 1.04, 0)));
                },
                2,
                yaw,
                384
            ),
        };

    public static void Tutu(MeshBuilder m)
    {
        // Three frills, each 0.09 narrower and 0.04 higher than the one below: they reach 0.56,
        // 0.47 and 0.38. The profile stops at 0.1 from the axis, which leaves the hole for her
        // waist.
        for (var layer = 0; layer < 3; layer++)
        {
            m.Use(Matt, layer == 1 ? "FFB4D4" : "F0639F");
            var (reach, turned) = (0.56 - layer * 0.09, layer);
            m.Lathe(
                0,
                layer * 0.04 - 0.06,
                0,
                [(0.1, -0.05), (reach, -0.03), (reach, 0), (0.1, 0.06)],
                64,
                a => 1 + 0.06 * Math.Sin(a * 16 + turned * 2),
                exact: true
            );
        }
    }

    /// <summary>A pompon that fills the hole in the tutu where her waist was.</summary>
    public static void Pompon(MeshBuilder m)
    {
        m.Use(Matt, "FFD0E4");
        // Eight balls in a ring, an eighth of a turn (0.785) apart, and the ninth in the middle.
        // The ring reaches 0.09 + 0.065 = 0.155, enough to cover the hole of 0.1.
        for (var i = 0; i < 9; i++)
            m.Ball(Math.Sin(i * 0.785) * (i == 8 ? 0 : 0.09), -0.02, Math.Cos(i * 0.785) * (i == 8 ? 0 : 0.09), 0.13, 3);
    }

    // -- her wall of fame

    public static void EastWall(MeshBuilder m)
    {
        Poster(m, crown, -0.98, 1.75, 0.8, SkyBlue, 3);
        Poster(m, swan, 0, 1.95, 1.16, Plum, 0);
        Poster(m, otherSwan, 0.98, 1.8, 0.72, Teal, -4);
    }

    public static void SouthWall(MeshBuilder m)
    {
        Poster(m, otherSwan, 1.05, 1.7, 1, Gold, -3);
        Poster(m, swan, -0.05, 1.7, 1, Teal, 2);
        Poster(m, crown, -1.15, 1.7, 1, Plum, -2);
    }

    /// <summary>
    /// The given point is the middle of the poster, and it tilts around that point. Heights follow
    /// from the width, so one number scales it.
    /// </summary>
    static void Poster(MeshBuilder m, Material her, double x, double y, double width, Color ground, double tilt)
    {
        using var hung = m.Tipped(x, y, 0.04, roll: tilt);
        m.Use(Matt, Ivory);
        m.Box(0, -width * 0.62, 0, width + 0.02, width * 1.24, 0.01, 0);
        m.Use(Matt, ground);
        m.Box(0, -width * 0.58, 0.006, width * 0.92, width * 1.16, 0.004, 0);
        m.Use(her, Color.White);
        // Wider than the coloured ground, so that she can overlap its edge. Cutting 6 percent off
        // both sides leaves 0.88 of the width, which matches 1.05 to 1.2, so she isn't squeezed.
        m.Picture(0, 0, 0.014, width * 1.05, width * 1.2, new(0.06f, 0, 0.94f, 1));
    }

    // -- his camera

    public static void InstantCamera(MeshBuilder m)
    {
        m.Use(Gloss, Teal);
        m.Puff(0, 0, 0, 0.32, 0.22, 0.14, 6, 4);
        m.Use(Glow, "FFFBE0");
        m.Box(0.08, 0.11, 0.02, 0.13, 0.08, 0.07, 0.01);
        // Tips the axis of the lens from upright to forward. The barrel starts just inside the
        // body, whose front is at 0.07.
        using (m.Tipped(0, 0, 0.06, pitch: 90))
        {
            m.Use(Metal, Steel);
            m.Lathe(0, 0, 0, [(0.09, 0), (0.085, 0.08), (0.065, 0.08)], 16);
            m.Use(Gloss, Palette.Soot);
            m.Lathe(0, 0.07, 0, [(0.068, 0), (0, 0.025)], 16);
        }
    }

    public static void BlankPhoto(MeshBuilder m)
    {
        m.Use(Matt, "E6E0DA");
        m.Box(0, -0.47, 0, 0.8, 0.9, 0.01, 0);
        m.Use(Matt, "243A5A");
        m.Box(0, -0.31, 0.006, 0.7, 0.69, 0.004, 0);
    }

    /// <summary>
    /// The dark field of the blank photo runs from -0.31 to 0.38, so its middle is 0.035, where
    /// this picture hangs. Change the two together.
    /// </summary>
    public static void Photo(MeshBuilder m)
    {
        m.Use(caught, Color.White);
        m.Picture(0, 0.035, 0.014, 0.69, 0.69, new(0, 0, 1, 1));
    }

    // -- the lever hidden in a hole under a slab

    public static void Hole(MeshBuilder m)
    {
        // A thin black sheet that looks like a hole. Nothing is cut out of the floor.
        m.Use(Matt, Palette.Soot);
        m.Box(0, 0, 0, 0.95, 0.008, 0.66, 0);
    }

    public static void LeverFoot(MeshBuilder m)
    {
        m.Use(Satin, Mustard);
        m.Box(0, 0, 0, 0.3, 0.24, 0.4, 0.04);
    }

    /// <summary>
    /// The origin is the lower end, so turning the lever swings it around its foot. The knob
    /// overlaps the end of the bar.
    /// </summary>
    public static void Lever(MeshBuilder m)
    {
        m.Use(Metal, Steel);
        m.Bar((0, 0, 0), (0, 0.5, 0), 0.025);
        m.Use(Gloss, Tomato);
        m.Ball(0, 0.53, 0, 0.14, 4);
    }
}
