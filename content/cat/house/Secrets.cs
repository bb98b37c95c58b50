/*
 * Builds the hiding places of the secret books and what guards two of them. Books gathers
 * everything under one scene object and hands the books, with three groups of placers, to a
 * DynamicItemPlacers. Strongbox and Washing put their props under that same object and return only
 * the placers inside them. The strongbox's placer is freed when the keypad's lock opens, and those
 * in the washing are tied to the Clothes that cover them. The MeshBuilder methods only draw, so
 * their measurements must be kept in step by hand with the colliders, hinge and placers set in the
 * first half.
 */
using Content.Pictures;
using Whiskrun;
using static Content.Gags.GagWords;
using static Content.Pictures.Surfaces;

namespace Content.CatMode;

/// <summary>Where she hides the books that nobody is allowed to read: in the attic, in a strongbox, and in the washing.</summary>
static class Secrets
{
    public static SceneObject Books()
    {
        var all = new SceneObject("Her secrets");
        Attic.Way().Under(all);
        // The books are made at the default spot, because the placers decide where they go. The
        // list holds components, not scene objects, and the ! relies on each book having a
        // PickableItem.
        List<PickableItem> books = [.. CatItems.Books.Select(book => book.At(default).Under(all).Get<PickableItem>()!)];
        // Each holder is one group of places: one spot in the strongbox, three in the washing, and
        // one for each entry of Attic.ChestTops. The chests set isFree at once, since nothing
        // covers them.
        all.Add(
            new DynamicItemPlacers
            {
                objectsToPlace = books,
                itemHolders =
                [
                    new() { placers = [Strongbox(all)] },
                    new() { placers = [.. Washing(all)] },
                    new()
                    {
                        placers =
                        [
                            .. Attic.ChestTops.Select(at => all.Part("On a chest", at).Add(new SimpleDynamicPlacer { isFree = true })),
                        ],
                    },
                ],
            }
        );
        return all;
    }

    static SimpleDynamicPlacer Strongbox(SceneObject all)
    {
        var box = Prop(SafeBody, On(3.05, 0, 14.6, 180)).Named("Strongbox").Under(all);
        box.Add<Passable>();
        // Lid and floor get the same sizes as in SafeBody, so they stay solid after the block
        // called "Shut" is switched off and only the way in opens up.
        HouseParts.Site.Block(box, new(0, 0.58, 0, 0.66, 0.06, 0.5));
        // The door hangs from its hinge: SafeDoor draws to the left of its own origin, so turning
        // it about that origin swings it open from the right front edge.
        var door = Prop(SafeDoor, (0.32, 0, 0.25)).Under(box);
        // Just above the floor of the box, which is 0.07 thick.
        var inside = box.Part("Inside", (0, 0.075, 0.04)).Add<SimpleDynamicPlacer>();
        HouseParts.Site.Block(box, new(0.66, 0.07, 0.5));
        var shut = box.Part("Shut").Solid(0.66, 0.6, 0.54);
        // The film stands ready but is started by the lock, which switches its object on. The door
        // needs 0.7 of the film's one second, and OutBack lets it swing a little too far before it
        // settles.
        var swings = Film(1, At(0, Hear("padlock_open"), Spins(door, 0, 115, 0, 0.7).Eased(Ease.OutBack)))
            .On(new Punchline { actor = box }, "Opens");
        swings.Object.Under(box);

        var codeLock = box.Add<CentralLock>();
        var zone = box.Place("Try the lock", (0, 0, 0.7), 1.2, 1.1, Call.To(codeLock, l => l.Open()));
        // Opening removes the prompt and the solid block, starts the door's film and frees the
        // book's placer. Without the last call the box would open but its placer would not be
        // freed.
        codeLock.opened = new(
            Call.Switch(zone.Object, false),
            Call.Switch(shut, false),
            Call.Switch(swings.Object, true),
            Call.To(inside, i => i.Free())
        );
        Keypad(codeLock);
        return inside;
    }

    static void Keypad(CentralLock codeLock)
    {
        var dialog = Sheets
            .Sheet("Lock", SheetLayer.Overlay)
            .Under(codeLock.Object)
            .Dialog("Keypad", "Her strongbox", 1180, 800, Tone.Steel, SheetLayer.Overlay);
        var page = dialog.Page;
        codeLock.keypad = dialog.Screen;
        codeLock.display = page.Heading("", 100, -290, 130, 480, 130, Tone.Plum);
        page.Text("She had jam on her fingers.\nOne blob marks the first key, two the second, and so on.", 40, -290, -90, 480, 280);
        codeLock.fingerPrints = [.. CatPictures.Jam];
        // The null fills index 0, so that digits[5] is the jam on key 5 and no code has to
        // subtract one.
        codeLock.digits = [null];
        foreach (var digit in Enumerable.Range(1, 9))
        {
            // Keys stand in rows of three from the top left. Digit 5 gives column 4 % 3 = 1 and
            // row 4 / 3 = 1, so x is 265 and y is -45. The shortcut is counted up from Key.D1 in
            // the same way.
            var key = page.Press(
                digit.ToString(),
                Tone.Cream,
                80 + (digit - 1) % 3 * 185,
                140 - (digit - 1) / 3 * 185,
                165,
                165,
                Key.D1 + digit - 1,
                Call.To(codeLock, l => l.Press(digit))
            ).Object;
            key.Text(digit.ToString(), 70, 0, 32, 120, 90);
            codeLock.digits.Add(key.Show("Jam", null, -8, -32, 130, 130));
            codeLock.digits[^1]!.Object.Active = false;
        }
        dialog.Cross();
    }

    static List<SimpleDynamicPlacer> Washing(SceneObject all)
    {
        var line = Prop(Line, On(15.05, 0, 15, 270)).Named("Clothes line").Under(all);
        List<SimpleDynamicPlacer> spots = [];
        foreach (var (x, color) in new[] { (-0.9, Palette.Pink), (0, Palette.Sun), (0.9, Palette.SkyBlue) })
        {
            // One new material for each pass, shared by the hanging pair and its heap, so that
            // both have the same colour and the three pairs differ.
            Material cloth = new("Bloomers") { Tint = color };
            var hung = Prop(Bloomers, (x, 1.45, 0)).Under(line);
            // The same bloomers lying flat and squashed on the ground, hidden until the hanging
            // pair is pulled down.
            var heap = Prop(Bloomers, (x - 0.1, 0.05, -0.25)).Tipped(90).Hidden().Under(line);
            heap.LocalScale = new(0.75f, 0.6f, 0.4f);
            hung.Get<Model>()!.Material = heap.Get<Model>()!.Material = cloth;
            spots.Add(line.Part("In the washing", (x, 1.23, -0.045)).Tipped(90).Add<SimpleDynamicPlacer>());
            // Needs the placer added just before, because spots[^1] is the one behind this pair.
            var clothes = hung.Add(
                new Clothes
                {
                    clothesToTurnOn = heap,
                    dynamicObject = spots[^1],
                    rustle = Clip("zip"),
                }
            );
            // The zone is a child of the hanging pair at height 1.45, so -1.45 brings it down to
            // the ground where the cat walks.
            hung.Place("Pull it down", (0, -1.45, 0), 0.85, 1.9, Call.To(clothes, c => c.RemoveClothes()));
        }
        return spots;
    }

    static void SafeBody(MeshBuilder m)
    {
        m.Use(Satin, Palette.Steel);
        m.Box(0, 0, 0, 0.66, 0.07, 0.5, 0.015);
        m.Box(0, 0.58, 0, 0.66, 0.06, 0.5, 0.015);
        m.Box(0, 0.05, -0.23, 0.64, 0.55, 0.04);
        foreach (var x in (double[])[-0.305, 0.305])
            m.Box(x, 0.05, 0, 0.05, 0.55, 0.5);
        m.Box(0, 0.36, -0.02, 0.58, 0.02, 0.42);
        m.Use(Matt, Palette.Plum);
        m.Box(0, 0.07, -0.205, 0.56, 0.51, 0.01);
        m.Use(Gloss, Palette.Sun);
        for (var i = 0; i < 7; i++)
            foreach (var x in (double[])[-0.305, 0.305])
                m.Ball(x, 0.04 + i * 0.095, 0.25, 0.028);
        // The third bar lies on the other two: they start on the shelf at 0.38 and are 0.058 high.
        foreach (var (x, y) in new[] { (-0.19, 0.38), (-0.06, 0.38), (-0.125, 0.44) })
            m.Box(x, y, 0.09, 0.115, 0.058, 0.2, 0.012);
        foreach (var (x, coins) in new[] { (0.09, 7), (0.19, 4) })
            for (var i = 0; i < coins; i++)
                m.Puff(x + i % 2 * 0.008, 0.39 + i * 0.02, 0.13, 0.085, 0.02, 0.085, 2, 3);
    }

    /// <summary>The strongbox's door. It has a wheel and bolts on both sides, so that it looks strong even when it is open.</summary>
    static void SafeDoor(MeshBuilder m)
    {
        m.Use(Satin, Palette.Steel);
        m.Box(-0.32, 0.05, 0.02, 0.62, 0.55, 0.05, 0.015);
        m.Use(Satin, Palette.Soot);
        m.Box(-0.32, 0.1, 0.02, 0.52, 0.45, 0.06, 0.01);
        m.Use(Gloss, Palette.Sun);
        foreach (var y in (double[])[0.16, 0.32, 0.48])
            m.Bar((-0.66, y, 0.01), (-0.55, y, 0.01), 0.022);
        foreach (var z in (double[])[-0.03, 0.08])
            using (m.Tipped(-0.42, 0.325, z, pitch: 90))
            {
                m.Tube(Curve.Ring(0, 0, 0, 0.1, 20), 0.013, closed: true);
                m.Ball(0, 0, 0, 0.07);
                // Three bars through the middle, 60 degrees apart, make six spokes.
                for (var i = 0; i < 3; i++)
                    using (m.At(0, 0, 0, i * 60))
                        m.Bar((-0.135, 0, 0), (0.135, 0, 0), 0.011);
            }
        m.Use(Satin, Palette.Ivory);
        for (var i = 0; i < 9; i++)
            m.Box(-0.23 + i % 3 * 0.058, 0.235 + i / 3 * 0.065, 0.055, 0.045, 0.05, 0.02);
    }

    static void Line(MeshBuilder m)
    {
        m.Use(RawWood, Palette.Pine);
        foreach (var x in (double[])[-1.5, 1.5])
        {
            m.Bar((x, 0, -0.3), (x, 1.58, 0.04), 0.022);
            m.Bar((x, 0, 0.3), (x, 1.58, -0.04), 0.022);
        }
        m.Use(Matt, Palette.Cream);
        m.Bar((-1.5, 1.47, 0), (1.5, 1.47, 0), 0.012);
        foreach (var x in (double[])[-1.35, -0.45, 0.45, 1.35])
            using (m.At(x, 1.45, 0))
            {
                Peg(m, 0);
                for (var i = 0; i < 6; i++)
                {
                    m.Use(Matt, i % 2 == 0 ? Palette.Ivory : Palette.Tomato);
                    m.Box(0, -0.06 - i * 0.06, 0, 0.1, 0.06, 0.03);
                }
                m.Puff(0.04, -0.37, 0, 0.19, 0.1, 0.035, 2.6, 3);
            }
    }

    /// <summary>
    /// Leaves the builder set to raw wood. Whoever draws on after a peg must choose a material
    /// again, as the striped socks do; Bloomers draws its pegs last.
    /// </summary>
    static void Peg(MeshBuilder m, double x)
    {
        m.Use(RawWood, Palette.Pine);
        m.Box(x, -0.05, 0, 0.028, 0.14, 0.05);
    }

    /// <summary>Spotted, frilly bloomers, just roomy enough to hide a book.</summary>
    public static void Bloomers(MeshBuilder m)
    {
        // White cloth, hung from y = 0 downwards. Washing gives each pair its colour through the
        // material's Tint.
        m.Use(Matt, Color.White);
        m.Plate(
            [
                (-0.2, -0.03),
                (-0.25, -0.25),
                (-0.32, -0.68),
                (-0.09, -0.71),
                (0, -0.41),
                (0.09, -0.71),
                (0.32, -0.68),
                (0.25, -0.25),
                (0.2, -0.03),
            ],
            -0.05,
            0.05,
            0.015,
            hasBack: true
        );
        foreach (var side in BothSides)
            for (var i = 0; i < 5; i++)
                m.Puff(side * (0.095 + i * 0.056), -0.73 + i * 0.007, 0, 0.07, 0.1, 0.11, 2, 3);
        m.Use(Matt, "8C94D8");
        m.Box(0, -0.07, 0, 0.42, 0.06, 0.11, 0.015);
        foreach (var (x, y) in new[] { (0.13, -0.17), (0, -0.26), (0.17, -0.35), (0.13, -0.5), (0.23, -0.6) })
        foreach (var side in BothSides)
            m.Puff(side * x, y, 0, 0.07, 0.07, 0.106, 5, 3);
        Peg(m, -0.16);
        Peg(m, 0.16);
    }
}
