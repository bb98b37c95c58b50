/*
 * Builds the arcade machine with its spinning screen, its "Play" button zone and the short film of
 * the cat leaping into it. Build hangs zone, swirl and film below the machine, so their positions
 * are relative to it, with +z pointing out of its front. Pressing the button calls PortalMethod on
 * the trigger, which holds the finished film in portalJump. The two mesh methods only draw, and
 * their measurements have to agree with each other and with the positions in Build.
 */
using Content.Gags;
using Content.Pictures;
using Whiskrun;
using static Content.Gags.GagWords;
using static Content.Pictures.Surfaces;

namespace Content.CatMode;

/// <summary>The arcade machine that she took from a pupil, and the cat's jump into its screen.</summary>
static class Arcade
{
    public static readonly Spot Place = On(9.58, 0, 19.95, 270);

    public static ArcadeTrigger Build(SceneObject parent, Viewfinder lens)
    {
        var machine = Prop(Cabinet, Place).Named("Arcade machine").Solid(0.7, 1.7, 0.62);
        // The screen is 0.02 deep round z = 0.11, so its face is at 0.12. The swirl's centre lies
        // just in front of that, or the screen would cover it.
        var swirl = Prop(Swirl, (0, 1.17, 0.135)).Under(machine);
        swirl.Add(new Rotate { rotateAngle = Vector3.UnitZ, speed = 140 });
        var arcade = machine.Add<ArcadeTrigger>();
        arcade.zone = machine.Place("Play", (0, 0, 0.75), 1, 1.1, Call.To(arcade, a => a.PortalMethod()));

        // Both spots are relative to the machine. The cat starts 1.3 in front of it, turned by 180
        // degrees to face the screen.
        Spot screen = (0, 1.1, 0.2),
            floor = On(0, 0, 1.3, 180);
        var cat = Copy("People/Cat", floor, 1.3);
        // The steps overlap on purpose: the leap runs from 0.8 to 1.4, and the cat starts to
        // shrink and spin at 1.15, while still in the air. It is hidden at 1.5, under cover of the
        // burst, just before the shrinking would end at 1.55. Moving one time means moving the
        // others.
        var jump = Film(
                3.4,
                At(0, Wide(screen.Up(0.15).Around(0.5)).From(235, above: 10), Plays("cat_wiggles"), Hear("cat_meow")),
                At(0.8, Plays("b_pounce"), Slides(screen.Up(-0.2), 0.6, arc: 0.4), Hear("whoosh")),
                At(1.15, Grows(cat, 0.02, 0.4).Eased(Ease.InCubic), Spins(cat, 0, 0, 540, 0.4)),
                At(1.5, Bang("energy", 2), Burst(Trace.Sparks, screen, 1, Palette.Teal), Hide(cat), Insert(screen.Around(0.4)).From(10, 5))
            )
            .On(new Punchline { actor = cat, takesScreen = true }, "Portal jump");
        arcade.portalJump = jump.Object.Under(machine);
        cat.Under(jump.Object);
        Reel.Gather(machine);
        // This camera is shared with the teacher's and the costume films, so it stays under the
        // scene's manager and not under the machine.
        jump.camera = lens;
        machine.Under(parent);
        return arcade;
    }

    static void Cabinet(MeshBuilder m)
    {
        m.Use(Satin, Palette.Teal);
        // The quarter turn makes the outline's negative x the front and its thickness run along
        // +x. The plates thus fill -0.35 to -0.31 and 0.31 to 0.35, which leaves exactly 0.62
        // between them for the boxes below.
        foreach (var x in (double[])[-0.35, 0.31])
            using (m.At(x, 0, 0, 90))
                m.Plate(
                    [
                        (-0.31, 0),
                        (0.3, 0),
                        (0.3, 1.72),
                        (-0.28, 1.72),
                        (-0.28, 1.48),
                        (-0.16, 1.42),
                        (-0.16, 0.95),
                        (-0.36, 0.86),
                        (-0.31, 0.7),
                    ],
                    0,
                    0.04,
                    hasBack: true
                );
        foreach (var yaw in (int[])[90, 270])
            using (m.At(0, 0, -0.04, yaw))
            {
                foreach (var (row, color) in new[] { Palette.Tomato, Palette.Orange, Palette.Sun }.Index())
                {
                    m.Use(Satin, color);
                    m.Box(0, 0.4 + row * 0.1, 0.35, 0.48, 0.07, 0.01);
                }
                using (m.Tipped(0, 1.2, 0.352, pitch: -90, yaw: 180))
                    CatLooks.PawPrint(m, 2.4);
            }
        m.Use(Satin, Palette.DarkPlum);
        m.Box(0, 0, 0, 0.62, 0.8, 0.56);
        m.Box(0, 0.8, -0.09, 0.62, 0.9, 0.4);
        m.Use(Satin, Palette.Tomato);
        m.Box(0, 0.8, 0.2, 0.62, 0.07, 0.3, 0.015);
        m.Ball(-0.16, 0.98, 0.25, 0.07);
        m.Use(Metal, Palette.Steel);
        m.Bar((-0.16, 0.86, 0.25), (-0.16, 0.97, 0.25), 0.01);
        m.Box(0, 0.3, 0.28, 0.24, 0.3, 0.02);
        m.Use(CatLooks.Shining, Palette.Sun);
        // The front of this sign is at 0.17 + 0.09 = 0.26. The paw prints on it are at 0.262, or
        // they would sink into it.
        m.Box(0, 1.49, 0.17, 0.62, 0.2, 0.18, 0.01);
        foreach (var x in (double[])[-0.05, 0.05])
            m.Box(x, 0.48, 0.29, 0.04, 0.07, 0.015);
        foreach (var x in (double[])[0.03, 0.12, 0.21])
            m.Puff(x, 0.875, 0.26, 0.06, 0.03, 0.06, 3, 3);
        m.Use(CatLooks.Shining, "2A1A6A");
        m.Box(0, 0.94, 0.11, 0.54, 0.47, 0.02);
        m.Use(Satin, Palette.Plum);
        foreach (var x in (double[])[-0.2, 0, 0.2])
            using (m.Tipped(x, 1.58, 0.262, pitch: -90, yaw: 180))
                CatLooks.PawPrint(m, 0.9);
    }

    static void Swirl(MeshBuilder m)
    {
        foreach (var (arm, color) in new[] { Palette.Pink, Palette.SkyBlue, Palette.Lime }.Index())
        {
            m.Use(CatLooks.Shining, color);
            // The arms start 2.1 radians apart, about a third of a turn, and wind outwards by
            // 0.0095 a point. The last point is 22 * 0.0095 = 0.209 from the centre, within the
            // screen's half height of 0.235.
            var line = Enumerable
                .Range(1, 22)
                .Select(i => new Vector3(MathF.Cos(i * 0.3f + arm * 2.1f), MathF.Sin(i * 0.3f + arm * 2.1f), 0) * i * 0.0095f);
            m.Tube([.. line], 0.016, 5, swell: share => 0.4 + share);
        }
    }
}
