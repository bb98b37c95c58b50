/*
 * Builds a level in which a spray can unlocks three bare walls, and draws the pictures that appear
 * on them. The local function Sprayed pairs each wall's deed with its drawing and a dotted frame,
 * and AllOf joins the three. When they are all done she comes upstairs, TrueToLife plays, and a
 * timed event as long as that film completes the level. The spots of the drawings also aim the
 * film's cameras. Each drawing is a mesh that carries a picture, sketched with Ground for the
 * cloud of paint and HerHead for the face.
 */
using Content.Gags;
using Content.Pictures;
using static Content.Gags.GagWords;
using static Content.Levels.LevelWords;
using static ItemName;
using static TaskName;

namespace Content.Levels;

/// <summary>He sprays pictures of her on three bare walls of her landing.</summary>
static class WallArt
{
    /// <summary>The ID that shows that he has the spray can. Without it, he can't spray the walls.</summary>
    const int Can = 8;

    /// <summary>Places for the drawings on the walls, facing into the landing.</summary>
    static readonly Spot donkey = On(6.13, 4.95, 17.0, 90),
        witch = On(6.13, 4.95, 19.72, 90),
        fury = On(9.86, 4.6, 19.75, 270);

    [Template("Levels/Ep1Lvl8Spray")]
    static SceneObject Build()
    {
        // When he takes the can, its origin flies up to eye level, so the origin is at the can's centre.
        // If it were at the bottom, most of the can would end up above the top of the screen.
        var can = Tool("Take the spray paint", Group("Can", (-8.4, 0.68, 5.5), Prop(SPRAYPAINT_PINK, (0, -0.24, 0), 1.8)), Can);
        // What he holds appears when he takes the can and goes only after the third wall, because
        // the same can serves all of them.
        var inHand = InHand(SPRAYPAINT_PINK);
        can.ThenHolds(inHand);

        // Sprayed adds to this list while the walls are being made, so the level may only read it
        // after AllOf has been built.
        List<SceneObject> frames = [];
        // The drawing is made before its deed, because the deed's component needs it as
        // vandalizeEffect. Sprayed gets the same object, so there is only one picture on that
        // wall.
        var largest = Prop(Fury, fury).Hidden();
        // This wall is tied to the can by UseOf, where the other two use After(can). In each case
        // he can't spray before he has the can.
        var first = UseOf<ChairWithPin>(
            can,
            "Paint her in a rage",
            fury.Ahead(0.2),
            wall => wall.vandalizeEffect = largest,
            WhereHeSeesItAll
        );
        // She is only called when the last of the three is done. The taps for the witch and the
        // donkey sit 0.3 below the middle of their drawings.
        var all = AllOf(
            Sprayed(first, largest),
            Sprayed(
                Tap<SprayPaint>("Paint her as a witch", witch.Shifted(0, -0.3, 0.1), near: WhereHeSeesItAll).After(can),
                Prop(Witch, witch)
            ),
            Sprayed(
                Tap<SprayPaint>("Paint her as a donkey", donkey.Shifted(0, -0.3, 0.1), near: WhereHeSeesItAll).After(can),
                Prop(Donkey, donkey)
            )
        );

        // This object carries both the component that ends the level and the event that calls it,
        // so switching on the one object starts the countdown.
        var end = new SceneObject("Her fit is over");
        var fit = end.Add<VandalizeReaction>();
        var film = TrueToLife();
        // The time is read from the film, 8.6 at present, so a longer or shorter film still ends
        // together with the level. The film therefore has to be made first.
        end.Add(
            new UEventsScript { events = [new() { timeForSceneE = film.Seconds, uEvent = new(Call.To(fit, f => f.LevelComplete())) }] }
        );
        // The film and the end object both start on her arrival, with a delay of 0. A delay on
        // only one of them would end the level before or after the film does.
        all.Hides(inHand).Then(SheComes(On(7.2, 3.2, 16.2), Enemy_States.Yelling).Shows(film).OnArrival(0, end));

        // The largest drawing needs the space where her cabbage picture hangs.
        var bare = Meanwhile(Film(0.1, Hide("Landing/TiltingPicture"))).Shown();
        // Her planned day lasts 70 + 80 = 150 seconds, and she comes looking after 170. Left needs
        // two texts for three walls: the first is for one wall to go, the second for two.
        return Level(
            "Ep1Lvl8Spray",
            playerAt: Start.WestGarden,
            herDay: [Does(Cooking).For(70), Does(HappyToWatchTv).For(80)],
            comesLookingAfter: 170,
            glimpse: donkey.Around(0.45),
            steps:
            [
                new("Get the spray paint from the shed", "the shed in the back garden, on the crate", can),
                new("Spray three walls upstairs", "the landing, where the dotted frames are", all)
                {
                    Left = ["Spray one more wall", "Spray two more walls"],
                },
                TakesCover,
            ],
            parts: [LockedRoom(Door.Shed), bare, Pictured(witch, "So boring"), .. frames]
        );

        // A dotted frame marks the place until he sprays the wall.
        Deed Sprayed(Deed wall, SceneObject drawing)
        {
            // The frame takes its place and turn from the drawing, so it can't drift away from it
            // when a spot is changed.
            var at = new Spot(drawing.Position, drawing.Angles.Y);
            var frame = Prop(DottedFrame, at);
            frame.Add<SprayAtWall>();
            frames.Add(frame);
            // The puff of dust starts 0.15 in front of the wall, or the wall would cut through it.
            var hiss = Film(1, Pops(drawing, seconds: 0.7), Hear("spray"), Burst(Trace.Dust, at.Ahead(0.15), 0.6, Palette.Pink));
            // The drawing appears and the frame goes in the same deed, so the wall shows either
            // the one or the other.
            return wall.Then(drawing, Meanwhile(hiss)).Hides(frame);
        }
    }

    /// <summary>
    /// She passes the first drawing, comes back, sees them all, and rages exactly as in the largest one. So does the child.
    /// </summary>
    static Reel TrueToLife()
    {
        // She and the child stand on either side of the large drawing, at z 21.25 and 18.75 with
        // the drawing at 19.75, and have their backs to its wall. The wide shot can so compare all
        // three.
        Spot beside = On(9.35, 3.2, 21.25, 262);
        var mimic = TheChild(On(9.25, 3.2, 18.75, 270));
        var steam = Effect(Trace.EarSteam, size: 0.75);
        // She arrives at z 16.2 and walks to 18.6, past the donkey at 17, then slides back to 17.8
        // by 1.96, just before the cut at 2.05. From there each cut puts her at a new place for
        // the next drawing. The steam comes at 5.1 and goes at 7.6, when the child takes over the
        // joke.
        return Film(
            8.6,
            // She has to wear her usual clothes, because the drawings show them.
            At(0, Dress(People.Vorla.Dyes.Cloth)),
            At(0, Medium(donkey.Around(0.6)).From(62, above: 2), Walks(On(7.0, 3.2, 18.6), 1.3, "stroll"), Says("vorla_hum_2")),
            At(1.3, Plays("walk2+face:m_shock"), Hear("squeak_shoe"), Says("vorla_hm")),
            At(1.6, Plays("art_backwards"), Slides(On(6.9, 3.2, 17.8), 0.36)),
            At(
                2.05,
                Stands(On(6.65, 3.2, 15.95, 70)),
                Plays("art_gape~"),
                CloseUp(donkey.Around(0.6)).From(15, above: 0),
                Hear("art_bray")
            ),
            At(
                3.2,
                Stands(On(6.65, 3.2, 20.7, 120)),
                CloseUp(witch.Around(0.55)).From(-30, above: 0),
                Plays("art_gapes", 1.4),
                Says("vorla_gasp")
            ),
            At(4.2, Stands(beside), Wide(fury.Around(1.1)).From(8, above: 0).Room(0.92), Plays("art_rages"), Hear("slide_whistle")),
            At(4.3, Stain("ffd0c6", Stained.Face, 0.6), Show(Light("FFE2C8", beside.Shifted(0.2, 1.8, 1.5), 0.45, 2.4))),
            At(5.1, Bang("thud_body", 5), Wears(steam), Says("vorla_scream_long")),
            At(6.9, Medium(fury.Up(0.6).Around(0.55)).From(14, above: 0), Hear("desk_bell")),
            At(
                7.6,
                Show(mimic),
                Hide(steam),
                Plays("art_mimics").By(mimic),
                Wide(fury.Around(0.9), mimic).From(8, above: 0).Room(0.95),
                Hear("kid_laugh")
            ),
            At(7.8, LooksAt(mimic), Says("vorla_sob"))
        );
    }

    // -- the drawings

    static readonly Color skin = "FFD9BD",
        bun = "8A3FA8",
        cardigan = "19B5A8",
        skirt = "B0408A",
        spectacles = "E5303C";

    /// <summary>
    /// Width and height keep the proportions of the canvas, or the drawing would look stretched.
    /// Here 480 by 480 becomes 1.6 by 1.6; for the witch 400 by 480 becomes 1.3 by 1.56, and for
    /// the rage 500 by 700 becomes 1.9 by 2.66.
    /// </summary>
    static void Donkey(MeshBuilder m) => Paint(m, donkeyPicture, 1.6, 1.6);

    static void Witch(MeshBuilder m) => Paint(m, witchPicture, 1.3, 1.56);

    static void Fury(MeshBuilder m) => Paint(m, furyPicture, 1.9, 2.66);

    static void Paint(MeshBuilder m, Picture picture, double width, double height)
    {
        // The canvas is only painted in part. Cutting out the clear pixels lets the wall show
        // around the ragged cloud instead of a rectangle.
        m.Use(
            new Material("Spray paint")
            {
                Picture = picture,
                Kind = SurfaceKind.CutOut,
                Glow = 0.15f,
            }
        );
        m.Picture(0, 0, 0, width, height, new(0, 0, 1, 1));
    }

    static void DottedFrame(MeshBuilder m)
    {
        m.Use(Surfaces.Glow, "F0489A");
        // Twenty dots, 18 degrees apart, make a circle with a radius of 0.5. Sine gives x and
        // cosine y, so dot 0 is at the top and dot 5 at the right-hand end of x.
        for (var i = 0; i < 20; i++)
            m.Puff(Math.Sin(i * Math.Tau / 20) * 0.5, Math.Cos(i * Math.Tau / 20) * 0.5, 0, 0.07, 0.07, 0.01, 2, 2);
        // Only what is built inside this block is tilted by 20 degrees; the ring around it is not.
        using (m.Tipped(0, 0, 0, roll: -20))
        {
            m.Box(0, -0.22, 0, 0.18, 0.34, 0.01);
            m.Box(0, 0.13, 0, 0.06, 0.08, 0.01);
        }
    }

    /// <summary>A slightly runny cloud of paint, as a background to draw on.</summary>
    static Sketch Ground(SkiaSharp.SKCanvas canvas, Color color, int x, int y, int width, int height)
    {
        // With a fixed seed the cloud comes out the same each time it is drawn. The three pictures
        // pass different widths, so their edges differ. The dots and the drips share this
        // sequence, so one more call in the loop changes the drips as well.
        var chance = new Random(width);
        using var paint = Brush.Fill(color);
        // DrawOval takes radii, so width and height here are half of what the cloud covers. The
        // solid part stops at 0.9, and the dots make the edge.
        canvas.DrawOval(x, y, width * 0.9f, height * 0.9f, paint);
        for (var i = 0; i < 900; i++)
        {
            // Steps of 2.4 radians, about 137.5 degrees, scatter the dots evenly around the edge
            // without visible spokes.
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            var away = chance.NextSingle();
            // The farther out a dot is, the smaller: at away 0 it lies at 0.86 of the radius and
            // is 8 wide from its centre, at 0.5 it lies at 0.94 with 4.5, and close to 1 it lies
            // near 1.02 with about 1.
            canvas.DrawCircle(x + sin * width * (0.86f + away * 0.16f), y + cos * height * (0.86f + away * 0.16f), 8 - away * 7, paint);
        }
        var sketch = new Sketch(canvas);
        // Five drips run down from the middle line, the outer ones shorter because the oval curves
        // up there. With a height of 218 they are 218, 209 and 182 long from the centre outwards,
        // plus 0 to 21 by chance, which is enough to stick out below the solid oval.
        for (var i = -2; i <= 2; i++)
            sketch.Line($"M{x + i * width / 4} {y}v{height - i * i * height / 24 + chance.Next(22)}", color, 7);
        return sketch;
    }

    /// <summary>Bun, pencil and red glasses: nobody can doubt who it is meant to be.</summary>
    static Sketch HerHead(Sketch sketch, int x, int y, Color face) =>
        sketch
            .Limb($"M{x - 62} {y - 122}l124 30", Palette.Sun, 6)
            .Oval(x, y - 102, 44, 38, bun)
            .Line($"M{x - 34} {y - 96}q34 -4 64 -28", Color.White, 6)
            .Oval(x, y - 22, 56, 50, bun)
            .Oval(x, y + 6, 52, 62, face)
            .Line($"M{x - 26} {y - 70}h52", spectacles, 10)
            .Oval(x - 23, y - 6, 18, 18, Color.White)
            .Oval(x + 23, y - 6, 18, 18, Color.White)
            .Line($"M{x - 45} {y - 6}a22 22 0 1 0 44 0a22 22 0 1 0 -44 0M{x + 1} {y - 6}a22 22 0 1 0 44 0a22 22 0 1 0 -44 0", spectacles, 7)
            .Line($"M{x - 17} {y - 4}h1M{x + 17} {y - 4}h1", Palette.Ink, 12);

    static readonly Picture donkeyPicture = new(
        "Donkey",
        480,
        480,
        canvas =>
        {
            Color fur = "A9A6B8";
            // Later strokes cover earlier ones, so the legs come before the body, and the neck and
            // ears before the head.
            var sketch = Ground(canvas, "7FD8F5", 240, 232, 228, 218)
                .Limb("M380 280q50 0 46 70", fur, 8)
                .Oval(426, 360, 12, 20, bun)
                .Limb("M215 340v80M255 350v70M330 350v70M368 335v85", fur, 18)
                .Line("M215 424h1M255 424h1M330 424h1M368 424h1", Palette.Ink, 30)
                .Oval(288, 305, 105, 58, fur)
                .Limb("M205 290L170 230", fur, 48)
                .Shape("M120 150Q40 110 44 40Q120 60 140 135Z", fur)
                .Shape("M200 150Q280 110 276 40Q200 60 180 135Z", fur)
                .Line("M112 125L70 70M208 125L250 70", Palette.Pink, 12);
            // The point given to HerHead is near the middle of the face, and everything on the
            // head is measured from it. The muzzle lies 53 below it, so move them together.
            HerHead(sketch, 160, 185, skin)
                .Oval(160, 238, 48, 30, "E4DFEA")
                .Line("M145 230h1M175 230h1", Palette.Ink, 10)
                .Shape("M140 254h40v30h-40zM160 254v30", Color.White)
                .Write("HEE", 352, 120, 42, "E0287E")
                .Write("HAW", 352, 178, 42, "E0287E");
        }
    );

    static readonly Picture witchPicture = new(
        "Witch",
        400,
        480,
        canvas =>
        {
            // The broomstick is drawn first, so that the skirt and the arm lie over it. The lower
            // arm ends at 108, 336, right on the stick.
            var sketch = Ground(canvas, "5A4FD0", 200, 232, 192, 218)
                .Shape("M305 70a46 46 0 1 0 50 66a40 40 0 0 1 -50 -66Z", Palette.Sun)
                .Limb("M30 330L310 372", Palette.Pine, 10)
                .Shape("M292 356L384 336 370 366 388 384 366 394 376 424 288 384Z", Palette.Sun)
                .Limb("M175 370l-20 44h-24", Palette.Sun, 12)
                .Shape("M170 300L130 380 250 386 215 300Z", skirt)
                .Limb("M180 250L192 305M180 268L108 336", cardigan, 24);
            // The nose has the same colour as the face that HerHead gets, so the two run into each
            // other; change both. The hat comes after the head because it has to cover the top of
            // the bun.
            HerHead(sketch, 170, 200, "9CDB5A")
                .Shape("M176 208L84 240 172 230Z", "9CDB5A")
                .Line("M148 246q26 14 48 -8", Palette.Ink, 6)
                .Shape("M128 96L196 12 212 90Z", Palette.Ink)
                .Limb("M108 100L232 88", Palette.Ink, 4)
                .Line("M140 82L206 76", Palette.Orange, 9);
        }
    );

    static readonly Picture furyPicture = new(
        "Fury",
        500,
        700,
        canvas =>
        {
            // The figure is built around x 250: the fists at 98 and 402 are both 152 away from it.
            // Her legs and skirt are drawn before the cardigan, which covers the waist.
            var sketch = Ground(canvas, "FFF3F8", 250, 340, 240, 322)
                .Limb("M228 540V660h-34", Palette.Sun, 16)
                .Limb("M290 500L392 520 400 585l30 -6", Palette.Sun, 16)
                .Line("M228 664h-38M402 588l32 -8", Palette.Ink, 28)
                .Shape("M222 400L170 590 290 590 372 500 280 400Z", skirt)
                .Line("M182 560L284 560 352 490", Palette.Sun, 7)
                .Limb("M250 250V300", skin, 16)
                .Limb("M230 310L126 296 100 190M270 310L374 296 400 190", cardigan, 22)
                .Shape("M216 296H284L278 406H222Z", cardigan)
                .Oval(98, 172, 24, 24, skin)
                .Oval(402, 172, 24, 24, skin)
                .Line("M60 150l-18 -12M92 126v-22M440 150l18 -12M408 126v-22M150 676l-34 -14M262 676l34 -14", Palette.Orange, 8);
            // One pair of puffs is mirrored around x 250, the larger ones farther out and higher,
            // like the steam she wears in the film.
            foreach (var side in BothSides)
                sketch.Oval(250 + side * 72, 186, 13, 11, "BFE6F7").Oval(250 + side * 98, 160, 20, 17, "BFE6F7");
            // The brows and the open mouth have to follow HerHead, which would otherwise paint the
            // face over them.
            HerHead(sketch, 250, 196, "FF9A86")
                .Line("M206 156L244 176M294 156L256 176", Palette.Ink, 10)
                .Oval(250, 240, 24, 22, "5A1F3A")
                .Line("M236 226h28", Color.White, 8)
                .Write("GRR", 100, 400, 42, "E0287E")
                .Write("!!!", 396, 380, 54, "E0287E");
        }
    );
}
