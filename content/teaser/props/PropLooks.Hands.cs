/*
 * Builds the hands and gloves that reach into the teaser, a hand mirror with the faces that can
 * appear in it, and a photo of her dancing. The methods for Jory and Welna only choose skin and
 * sleeve colours and leave the shape to Fist, Grip or Fingers. Several props are separate meshes
 * that share an origin, so their positions have to agree: InTheGlass lies just in front of
 * LookingGlass, and Fingers closes over the lower edge of Evidence. The faces and the photo are
 * snapshots, held in static fields and wrapped in materials that the drawing methods use.
 */
using static Content.People.Forms;
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;
using static Content.Teaser.Stagecraft;

namespace Content.Teaser;

/// The player's gloves, fists and fingers, her looking glass, and the photo that he shows her.
static partial class PropLooks
{
    /// <summary>A boxing glove with its thumb on top.</summary>
    public static void Glove(MeshBuilder m)
    {
        m.Use(Satin, "D8281E");
        m.Puff(0, 0, -0.02, 0.17, 0.19, 0.24, 2.4, 5);
        m.Puff(0, -0.02, 0.07, 0.19, 0.22, 0.17, 2.3, 5);
        m.Use(Satin, "F0483A");
        using (m.Tipped(0, 0.115, -0.01, pitch: -22))
            m.Puff(0, 0, 0, 0.09, 0.085, 0.17, 2, 4);
        // The pitch of -90 turns the lathe's upward axis backwards, so the cuff ends at z = -0.11
        // - 0.03 - 0.075 = -0.215. GloveOnSpring starts its coil at -0.2, just inside that end,
        // which leaves no gap.
        using (m.Tipped(0, 0, -0.11, pitch: -90))
        {
            m.Use(Satin, Ivory);
            m.Lathe(0, 0, 0, [(0.075, 0), (0.08, 0.03)], 14, exact: true);
            m.Use(Satin, "D8281E");
            m.Lathe(0, 0.03, 0, [(0.08, 0), (0.09, 0.07), (0, 0.075)], 14);
        }
    }

    public static void GloveOnSpring(MeshBuilder m)
    {
        Glove(m);
        m.Use(Satin, Steel);
        m.Tube(Line(150, t => V(Math.Sin(t * 110) * 0.055, Math.Cos(t * 110) * 0.055, -0.2 - t * 2.2)), 0.009, 4);
    }

    /// <summary>A boxing glove on a spring, folded up small. Scaled up by 2.8, it reaches round to her cheek.</summary>
    public static void SpringGlove(MeshBuilder m)
    {
        const double Rim = 0.35,
            Coil = 0.045;
        using var folded = m.At(0, 0, 0, scale: 1 / 2.8);
        m.Use(Satin, "5A5E78");
        m.Tube(Line(70, t => V(Aside(t) + Math.Sin(t * 44) * Coil, Math.Cos(t * 44) * Coil, t * 0.56)), 0.011, 5);
        // Turned by -60 degrees, the glove has the end of its cuff near x 0.33, z 0.55, and the
        // spring arrives at x 0.3, z 0.56. If you move one, move the other.
        using (m.At(0.13, 0, 0.66, scale: 1.05))
        using (m.Tipped(0, 0, 0, yaw: -60, roll: -90))
            Glove(m);

        // Bends the spring sideways: 0 up to t = 0.35, about 0.11 at t = 0.675 and 0.3 at t = 1.
        // Without the Max, a smaller t would give Pow a negative base, and the result would be
        // NaN.
        static double Aside(double t) => Math.Pow(Math.Max(0, t - Rim) / (1 - Rim), 1.4) * 0.3;
    }

    public static void PalmOnStick(MeshBuilder m)
    {
        m.Use(Satin, "F0408C");
        m.Puff(0, 0, 0, 0.2, 0.2, 0.07, 2.6, 4);
        // The roll comes before the shift of 0.15, so the fingers fan out from the middle of the
        // palm. The shortest starts at 0.15 - 0.06 = 0.09, still within the palm's half width of
        // 0.1.
        foreach (var (roll, length) in (ReadOnlySpan<(double, double)>)[(-24, 0.16), (0, 0.18), (24, 0.16), (75, 0.12)])
            using (m.Tipped(0, 0, 0, roll: roll))
                m.Puff(0, 0.15, 0, 0.062, length, 0.058, 2.6, 3);
        m.Use(Satin, Ivory);
        m.Puff(0, -0.13, 0, 0.15, 0.06, 0.09, 3, 3);
        m.Use(Wood, Honey);
        m.Bar((0, -0.15, 0), (0, -2.2, 0), 0.018);
    }

    public static void JorysFist(MeshBuilder m) => Fist(m, "F6C9A4", Tomato, Ivory);

    /// <summary>
    /// The first sleeve colour is passed twice because the stripes repeat the list in order: two
    /// stripes of it, then one of the other.
    /// </summary>
    public static void WelnasFist(MeshBuilder m) => Fist(m, WelnasSkin, "FFC93C", "FFC93C", "2A9D8F");

    /// <summary>A fist around the handle of the slingshot.</summary>
    static void Fist(MeshBuilder m, Color skin, params ReadOnlySpan<Color> sleeve)
    {
        m.Use(Matt, skin);
        m.Puff(0.012, -0.115, -0.015, 0.085, 0.11, 0.08, 2.4, 4);
        m.Puff(-0.015, -0.06, -0.03, 0.032, 0.065, 0.032, 2, 3);
        // The fingers are 0.026 apart but 0.028 high, so they overlap slightly and show no gaps.
        for (var i = 0; i < 4; i++)
            m.Puff(-0.012, -0.08 - i * 0.026, 0.008, 0.06, 0.028, 0.06, 2.4, 3);
        Sleeve(m, V(0.025, -0.16, -0.02), V(0.02, -0.05, -0.02), sleeve);
    }

    public static void JorysGrip(MeshBuilder m) => Grip(m, "F6C9A4", Tomato, Ivory);

    public static void WelnasGrip(MeshBuilder m) => Grip(m, WelnasSkin, "FFC93C", "FFC93C", "2A9D8F");

    /// <summary>A fist around the handle of a paddle.</summary>
    static void Grip(MeshBuilder m, Color skin, params ReadOnlySpan<Color> sleeve)
    {
        m.Use(Matt, skin);
        m.Puff(0.006, 0, -0.178, 0.07, 0.115, 0.055, 2.6, 6);
        for (var i = 0; i < 4; i++)
        {
            // The heights run 0.042, 0.014, -0.014, -0.042, evenly about the middle of the
            // paddle's handle, which Paddle puts at z = -0.14. The curves pass behind it, round
            // one side and across its front.
            var y = 0.042 - i * 0.028;
            m.Tube(Curve.Through(4, (0.03, y, -0.18), (0.042, y, -0.145), (0.018, y, -0.112), (-0.024, y, -0.116)), 0.0152, 8);
        }
        m.Tube(Curve.Through(4, (-0.022, 0.02, -0.18), (-0.04, 0.05, -0.15), (-0.02, 0.068, -0.116)), 0.0165, 8);
        for (var i = 0; i < 12; i++)
        {
            m.Use(Matt, sleeve[i % sleeve.Length]);
            // The swell makes a stripe end as wide as the next one begins: stripe 0 grows from
            // 0.048 to 0.051, where stripe 1 starts. Three points per stripe let the sleeve follow
            // the bend.
            m.Tube([Elbow(i), Elbow(i + 0.5), Elbow(i + 1)], 0.048 + i * 0.003, 14, swell: t => 1 + t * 0.003 / (0.048 + i * 0.003));
        }

        // The drop grows with the square of the stripe while z moves on evenly, so the forearm
        // curves down: the first stripe falls by 0.025, the last by 0.091.
        static Vector3 Elbow(double stripe) => V(0, -0.008 - stripe * (0.022 + stripe * 0.003), -0.212 - stripe * 0.075);
    }

    public static void JorysFingers(MeshBuilder m) => Fingers(m, "F6C9A4", Tomato, Ivory);

    public static void WelnasFingers(MeshBuilder m) => Fingers(m, WelnasSkin, "FFC93C", "FFC93C", "2A9D8F");

    /// <summary>Fingers over the edge of a sheet of paper, which is 0.1 below the origin; the thumb is behind it.</summary>
    static void Fingers(MeshBuilder m, Color skin, params ReadOnlySpan<Color> sleeve)
    {
        m.Use(Matt, skin);
        m.Puff(0, -0.125, 0.004, 0.115, 0.07, 0.05, 2.6, 5);
        for (var i = 0; i < 4; i++)
        {
            var (x, y) = ((i - 1.5) * 0.029, -0.085 + (i is 1 or 2 ? 0.007 : 0));
            // The nail of the previous finger has changed the surface, so the skin has to be
            // chosen again on each round.
            m.Use(Matt, skin);
            m.Puff(x, y, 0.022, 0.03, 0.062, 0.034, 2.4, 5);
            m.Use(Satin, skin.Towards(Color.White, 0.45f));
            // The nail's front is at 0.037 + 0.003 = 0.04, only 0.001 beyond the fingertip's
            // 0.039. Thicken the finger and the nail sinks into it.
            m.Puff(x, y + 0.017, 0.037, 0.016, 0.015, 0.006, 2.6, 3);
        }
        Sleeve(m, V(0, -0.15, 0), V(0.006, -0.04, 0.004), sleeve);
    }

    /// <summary>
    /// Draws twelve stripes end to end, from the cuff along the stripe vector. It needs at least
    /// one colour, because the remainder by an empty list's length would throw.
    /// </summary>
    static void Sleeve(MeshBuilder m, Vector3 cuff, Vector3 stripe, ReadOnlySpan<Color> colors)
    {
        for (var i = 0; i < 12; i++)
        {
            m.Use(Matt, colors[i % colors.Length]);
            m.Tube([cuff + i * stripe, cuff + (i + 1) * stripe], 0.046, 8);
        }
    }

    // -- the looking glass

    public static void LookingGlass(MeshBuilder m)
    {
        m.Use(Gloss, Gold);
        m.Bar((0, -0.08, 0), (0, 0.1, 0), 0.016);
        m.Puff(0, 0.23, 0, 0.23, 0.29, 0.035, 2, 9);
        m.Use(Gloss, "CFEFFA");
        m.Puff(0, 0.23, 0.012, 0.19, 0.25, 0.03, 2, 9);
        m.Use(Gloss, Pink);
        m.Puff(0, 0.23, -0.012, 0.17, 0.23, 0.03, 2, 4);
    }

    public static readonly Picture Reflection = Pictures.Snapshots.Of("Vorla", "stand+face:m_happy", 384, 0, AsClown),
        Aghast = Pictures.Snapshots.Of("Vorla", "stand+face:m_shock", 384, 0, AsClown),
        Winking = Pictures.Snapshots.Of("Vorla", "stand+face:tz_m_wink", 384, 0, AsClown),
        Dancing = Pictures.Snapshots.Of("Vorla", "dance+face:m_laugh", 512, -10, FromTheHipsUp);

    /// <summary>
    /// These have to stay below the pictures: static fields are initialised in the order of the
    /// text, and Shows reads the picture's name at once.
    /// </summary>
    static readonly Material reflection = Shows(Reflection),
        aghast = Shows(Aghast),
        winking = Shows(Winking),
        dancing = Shows(Dancing);

    static Material Shows(Picture picture) =>
        new(picture.Name)
        {
            Picture = picture,
            Kind = SurfaceKind.CutOut,
            Glow = 0.4f,
        };

    static void FromTheHipsUp(SceneObject her) => her.Part(ModelPicture.Focus, new(0, 1.42f, 0)).LocalScale = new(0.62f);

    static void AsClown(SceneObject her)
    {
        // The last clown paint is the finished one, which suits a mirror that is looked into after
        // the painting. A model without a Face child, or a Face without a Model, makes this throw.
        her.Child("Face")!.Get<Model>()!.Material = FacePaints.Clown[^1];
        foreach (var wet in (Action<MeshBuilder>[])[Stains.WetCheeks, HeadwearLooks.ClownNose])
            Stagecraft.Worn(her, wet).Shown();
        her.Part(ModelPicture.Focus, new(0, (float)People.Vorla.FaceHeight + 0.06f, 0)).LocalScale = new(0.27f);
    }

    /// <summary>Her reflection in the looking glass, as the paint brush has left her.</summary>
    public static void HerSmile(MeshBuilder m) => InTheGlass(m, reflection);

    public static void HerGape(MeshBuilder m) => InTheGlass(m, aghast);

    /// <summary>Her reflection winks at her, although she hasn't winked.</summary>
    public static void HerWink(MeshBuilder m) => InTheGlass(m, winking);

    static void InTheGlass(MeshBuilder m, Material face)
    {
        m.Use(face);
        // The glass of LookingGlass reaches z = 0.012 + 0.015 = 0.027, so the face lies 0.002 in
        // front of it. The crop is 0.76 of the picture's width, matching 0.185 / 0.245, which
        // keeps the face from being squashed.
        m.OvalPicture(0, 0.23, 0.029, 0.185, 0.245, new(0.12f, 0, 0.88f, 1));
    }

    /// <summary>A photo from the player's camera. His fist holds it at the origin.</summary>
    public static void Evidence(MeshBuilder m)
    {
        m.Use(Paper, Color.White);
        m.Box(0, -0.1, 0, 0.27, 0.34, 0.006, 0.002);
        // The picture is a cut-out, so this panel is the background that shows around her.
        m.Use(Glow, "B0347A");
        m.Box(0, -0.035, 0.0035, 0.234, 0.252, 0.002, 0.0005);
        m.Use(dancing);
        // Box measures y from its bottom and Picture from its middle, so -0.035 + 0.252 / 2 =
        // 0.091 lines the two up.
        m.Picture(0, 0.091, 0.0065, 0.234, 0.252, new(0.036f, 0, 0.964f, 1));
    }
}
