/*
 * Makes the things that are fastened to her body from one table, in which a row gives the name,
 * the body part, the way to make it and its pose there. Templates offers each row as a resource,
 * and Build turns a row into an inactive scene object: the row's Make action adds the looks, and
 * an EnemyHandObject carries the body part and pose. Those actions come from Shape, Item,
 * Circling, Drops, Smoke and Sparks, and the drawing methods at the end supply the meshes. Show
 * fastens a selection to copies of her for viewing.
 */
using Content.Pictures;
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;
using static CustomBodyParts;
using static EnemyHoldingItems;

namespace Content.Teacher;

/// <summary>What she holds, wears and suffers from: "EnemyHandsItems/NAME".</summary>
static class HeldThings
{
    /// <summary>How a thing that lies on its foot sits in a fist: y runs through the fist, z out of its back.</summary>
    sealed record Held(EnemyHoldingItems Name, CustomBodyParts On, Action<SceneObject> Make, Vector3 At = default, Vector3 Turn = default, float Size = 1);

    /// <summary>
    /// Puts a grip that runs along y around 0 into the hand. It has to stay above the table,
    /// because static fields are set in the order in which they are written, and the rows would
    /// otherwise copy a zero vector.
    /// </summary>
    static readonly Vector3 fist = new(0, -0.07f, 0);

    /// <summary>
    /// A name should have one row only: it becomes the resource's name, and Show takes the first
    /// match. Names may share a shape, as the three bowls do. Where Item has no second argument,
    /// the thing is left without looks if that item doesn't exist.
    /// </summary>
    static readonly Held[] all =
    [
        // -- in her hands
        new(newsPaper, RightHand, Shape(Newspaper), fist, new(0, 90, 90)),
        new(NewspaperWithMusicPicture, RightHand, Shape(Newspaper), fist, new(0, 90, 90)),
        new(mouseTrap, RightHand, Item(ItemName.MOUSETRAP), new(0, -0.13f, 0), new(0, 0, 180)),
        new(EnemyHoldingItems.pin, RightHand, Shape(static m => { m.Use(Gloss, Tomato); m.Lathe(0, 0, 0, [(0.012, 0), (0.007, 0.006), (0.009, 0.014), (0, 0.016)], 10); }), fist),
        new(bowlWithCereals, RightHand, Shape(Bowl), new(0, -0.1f, 0.05f), new(90, 0, 0)),
        new(bowlWithCereals2, RightHand, Shape(Bowl), new(0, -0.1f, 0.05f), new(90, 0, 0)),
        new(BowlWithKetchup, RightHand, Shape(Bowl), new(0, -0.1f, 0.05f), new(90, 0, 0)),
        new(OpenBook, RightHand, Shape(Book), new(0, -0.09f, 0.03f), new(60, 0, 90)),
        new(OpenBookToDrop, RightHand, Shape(Book), new(0, -0.09f, 0.03f), new(60, 0, 90)),
        new(ReciepeBook, LeftHand, Shape(Book), new(0, -0.09f, 0.03f), new(60, 0, -90)),
        new(HairBrush, RightHand, Shape(Brush), fist, new(0, 0, 90)),
        new(MakeUpStick, RightHand, Item(ItemName.LIPSTICK), fist, new(0, 0, 90)),
        new(MakeUpBase, LeftHand, Shape(Compact), fist, new(90, 0, 0)),
        new(CupInHand, RightHand, Shape(Cup), new(0, -0.1f, 0.03f), new(0, 0, 90)),
        new(GlassOfWater, RightHand, Shape(Glass_), new(0, -0.08f, 0.02f), new(0, 0, 90)),
        new(EnemyHoldingItems.DustingCloth, RightHand, Shape(Cloth), new(0, -0.1f, 0)),
        new(CellPhone, RightHand, Item(ItemName.MOBILE_PHONE, Phone), fist, new(0, 90, 90)),
        new(Spoon, RightHand, Shape(Ladle), fist, new(0, 0, 90)),
        new(Stirrer, RightHand, Shape(Ladle), fist, new(0, 0, 90)),
        new(StirrerForMixing, RightHand, Shape(Ladle), fist, new(0, 0, 90)),
        new(StirrerForCookingDish, RightHand, Shape(Ladle), fist, new(0, 0, 90)),
        new(CakePiece, RightHand, Item(ItemName.CAKE), new(0, -0.1f, 0.03f), new(0, 0, 90), 0.35f),
        new(MatchBox, LeftHand, Item(ItemName.MATCH_BOX), fist, new(0, 0, 90)),
        new(EnemyHoldingItems.FireExtinguisher, RightHand, Item(ItemName.FIREEXTINGUISHER), new(0, -0.1f, 0), new(180, 0, 0), 0.8f),
        new(IceBucket, RightHand, Item(ItemName.BUCKET, Bucket), new(0, -0.2f, 0), new(180, 0, 0), 0.8f),
        new(HandMirrorRightHand, RightHand, Shape(HandMirror), fist, new(0, 0, 90)),
        new(Foundation, LeftHand, Item(ItemName.FOUNDATION, Compact), fist, new(90, 0, 0)),
        new(Flowers, RightHand, Item(ItemName.ROSE_FLOWER, Bunch), fist, new(0, 0, 90)),

        // -- about her head
        new(StarsOnHead, Head, Circling(Gloss, Sun, 5, Star), new(0, 0.42f, 0)),
        new(BeesAroundFace, CustomBodyParts.Face, Circling(Gloss, Mustard, 6, static m => m.Puff(0, 0, 0, 0.03, 0.02, 0.02, 2, 2)), new(0, 0, -0.05f)),
        new(TearsInEyes, CustomBodyParts.Face, Drops("7FC4EA", 9, 0.028f), new(0, 0.02f, 0.02f)),
        new(Sweat, Head, Drops("A8DCF2", 5, 0.022f), new(0, 0.3f, 0.08f)),
        new(SmokeFromEars, Head, Smoke("F4F2EE", 16), new(0, 0.16f, 0)),
        new(SmokeFromMouth, CustomBodyParts.Face, Smoke("D8D2CC", 9), new(0, -0.08f, 0.04f)),
        new(SnoringParticles, Head, Smoke("CFE4F6", 2), new(0, 0.3f, 0.12f)),
        new(ElectricEffectOnBody, Torso, Sparks("9FE8FF"), default),
        new(ElectricShockOnRightHand, RightHand, Sparks("9FE8FF"), default),
        new(IceCubeEffect, Torso, Drops("D8F2FF", 20, 0.05f), new(0, 0.3f, 0)),
        new(spiderOnFace, CustomBodyParts.Face, Item(ItemName.LIZARD), new(0, 0.02f, 0.05f), new(-90, 0, 0), 0.7f),
        new(FaceMask, CustomBodyParts.Face, Shape(Mask), new(0, 0, -0.015f)),
        new(FaceMaskForSmoothPeel, CustomBodyParts.Face, Shape(Mask), new(0, -0.02f, 0)),
        new(FaceMaskForRoughPeel, CustomBodyParts.Face, Shape(Mask), new(0, -0.02f, 0)),

        // -- at her feet
        new(BearTrapInFoot, FootRight, Item(ItemName.BEAR_TRAP), new(0, -0.06f, 0.05f), default, 0.8f),
    ];

    /// <summary>
    /// Listing the table builds nothing. Build runs when the function beside a name is called, and
    /// makes a new object on each call.
    /// </summary>
    [ResourceTable]
    static IEnumerable<(string, Func<object?>)> Templates() => all.Select(held => ("EnemyHandsItems/" + held.Name, new Func<object?>(() => Build(held))));

    /// <summary>All of them side by side, each in a pose that uses it.</summary>
    [Scene("HeldThings")]
    static IEnumerable<SceneObject> Show()
    {
        (EnemyHoldingItems Held, string Does)[] shown =
        [
            (newsPaper, "newspaper"), (OpenBook, "read"), (HairBrush, "brush"), (MakeUpStick, "make_up"), (CupInHand, "tea"), (DustingCloth, "dust"),
            (CellPhone, "phone"), (Spoon, "cook"), (CakePiece, "eat"), (StarsOnHead, "head_hit"), (mouseTrap, "trapped_hand"), (BearTrapInFoot, "trapped_foot"),
        ];
        for (var i = 0; i < shown.Length; i++)
        {
            var body = Resources.Get<SceneObject>("People/Vorla")!.Copy();
            body.LocalPosition = new(i * 1.3f, 0, 0);
            var moves = People.Cast.Moves;
            // A pose without a clip falls back to "idle", so a missing animation doesn't stop the
            // scene.
            body.Get<Animator>()!.Rules = AnimatorRules.Of(moves.ClipNames.Contains(shown[i].Does) ? moves.Clip(shown[i].Does) : moves.Clip("idle"));
            var thing = Build(all.First(h => h.Name == shown[i].Held));
            thing.Active = true;
            var part = thing.Get<EnemyHandObject>()!;
            // The body part's number is used as an index into HerSelf.Bones, so the order of that
            // list and of the CustomBodyParts values must agree. Initialize comes after this, when
            // the thing already has its bone as parent.
            thing.SetParent(body.Child(HerSelf.Bones[(int)part.bodyPartToAttachWith]), keepWorldPose: false);
            part.Initialize();
            yield return body;
        }
    }

    static SceneObject Build(Held held)
    {
        // The name has to be set before Make runs, because Shape and Circling name their meshes
        // after it. The thing starts inactive, and whoever uses it switches it on, as Show does.
        var thing = new SceneObject(held.Name.ToString()) { Active = false };
        held.Make(thing);
        thing.Add<EnemyHandObject>(h => (h.bodyPartToAttachWith, h.localPosition, h.localEulerAngles, h.localScale) = (held.On, held.At, held.Turn, new(held.Size)));
        return thing;
    }

    // -- ways to make them

    static Action<SceneObject> Shape(Action<MeshBuilder> make) => thing => thing.Add<Model>(m => (m.Mesh, m.CastsShadow) = (MeshBuilder.Later("Held " + thing.Name, make), false));

    /// <summary>Looks like the thing that the player can carry.</summary>
    static Action<SceneObject> Item(ItemName name, Action<MeshBuilder>? otherwise = null) => thing =>
    {
        // A copy is hung in, so the item's own template keeps its place. CellPhone, for example,
        // looks like "Items/MOBILE_PHONE" if that exists and is drawn by Phone if not.
        if (Resources.Has("Items/" + name)) Resources.Get<SceneObject>("Items/" + name)!.Copy().SetParent(thing, keepWorldPose: false);
        else if (otherwise != null) Shape(otherwise)(thing);
    };

    /// <summary>
    /// All the copies go into one mesh on a child object, and only that child spins. The thing
    /// itself keeps the pose from its row.
    /// </summary>
    static Action<SceneObject> Circling(Material look, Color color, int count, Action<MeshBuilder> one) => thing =>
    {
        var mesh = MeshBuilder.Later("Held " + thing.Name, m =>
        {
            m.Use(look, color);
            for (var i = 0; i < count; i++)
            {
                var (s, c) = Math.SinCos(i * Math.Tau / count);
                // The copies stand on a circle of radius 0.22, each turned to match its place, and
                // the sine lifts them unevenly. Star 1 of 5 is at about (0.209, 0.013, 0.068),
                // turned by 72 degrees. Writing 360.0 keeps the fractions for counts that don't
                // divide 360.
                using (m.At(s * 0.22, 0.02 * Math.Sin(i * 2.4), c * 0.22, i * 360.0 / count)) one(m);
            }
        });
        var ring = new SceneObject("Ring");
        ring.SetParent(thing, keepWorldPose: false);
        ring.Add<Model>(m => (m.Mesh, m.CastsShadow) = (mesh, false));
        ring.Add<Rotate>(r => (r.rotateAngle, r.speed) = (new(0, 1, 0), 200));
    };

    /// <summary>
    /// Drops fall, shrink to 60 percent and fade out. Rate times life gives how many are about at
    /// once: 9 * 0.8 is some 7 tears, and 20 * 0.8 is 16 ice cubes.
    /// </summary>
    static Action<SceneObject> Drops(Color color, float rate, float size) => thing => thing.Add<Particles>(p =>
    {
        (p.Color, p.EndColor, p.Rate, p.Life) = (color, color.WithAlpha(0), rate, 0.8f);
        (p.Size, p.EndSize, p.Speed, p.Spread, p.Gravity, p.Area) = (size, size * 0.6f, 0.5f, 60, 3.5f, new(0.14f, 0.02f, 0.02f));
    });

    /// <summary>
    /// The negative gravity makes smoke rise, while it grows to over four times its size and fades.
    /// The area is wide but thin, so that one source serves both ears.
    /// </summary>
    static Action<SceneObject> Smoke(Color color, float rate) => thing => thing.Add<Particles>(p =>
    {
        (p.Color, p.EndColor, p.Rate, p.Life) = (color.WithAlpha(0.8f), color.WithAlpha(0), rate, 1.4f);
        (p.Size, p.EndSize, p.Speed, p.Spread, p.Gravity, p.Area) = (0.06f, 0.26f, 0.55f, 40, -0.4f, new(0.22f, 0.02f, 0.02f));
    });

    /// <summary>
    /// A spread of 180 throws sparks in all directions, and the short life keeps only about 10
    /// alive. The area is as tall as a torso and is the same for the hand.
    /// </summary>
    static Action<SceneObject> Sparks(Color color) => thing => thing.Add<Particles>(p =>
    {
        (p.Kind, p.Color, p.EndColor, p.Rate, p.Life) = (SurfaceKind.Light, color, color.WithAlpha(0), 40, 0.25f);
        (p.Size, p.EndSize, p.Speed, p.Spread, p.Area) = (0.05f, 0.01f, 1.6f, 180, new(0.3f, 0.6f, 0.3f));
    });

    // -- shapes; what is held by a grip has it along y, around 0

    static void Newspaper(MeshBuilder m)
    {
        m.Use(Matt, "EDE6D6");
        // The sheet is creased down the middle: z is lowest near u = 0.5 and gains 0.05 towards
        // both edges, plus a slight ripple. It begins 0.06 below the grip, so the fist holds the
        // lower edge.
        m.Sheet(10, 4, static (u, v) => new((float)((u - 0.5) * 0.62), (float)(v * 0.44 - 0.06), (float)(0.05 * Math.Abs(u - 0.5) * 2 + 0.012 * Math.Sin(u * 9))));
        m.Use(Matt, "6A645C");
        // Two columns of seven bars stand for print. Row 6 is the topmost, at 0.296, and is
        // thicker, as a headline.
        for (var row = 0; row < 7; row++)
        for (var side = -1; side <= 1; side += 2)
            m.Box(side * 0.155, 0.02 + row * 0.046, 0.037, 0.24, row == 6 ? 0.026 : 0.006, 0.002, 0, Faces.Back);
    }

    static void Bowl(MeshBuilder m)
    {
        m.Use(Gloss, SkyBlue);
        m.Lathe(0, 0, 0, Curve.Soft(3, (0.03, 0), (0.06, 0.012), (0.085, 0.06), (0.080, 0.06), (0.055, 0.018), (0, 0.014)), 18);
        m.Use(Matt, Mustard);
        // The corners of this square are 0.071 from the axis, about the inner radius of the bowl
        // at that height, so a wider range would push cereals through the wall.
        for (var i = 0; i < 14; i++) m.Ball(m.Between(-0.05, 0.05), 0.045, m.Between(-0.05, 0.05), 0.022, 2);
    }

    static void Book(MeshBuilder m)
    {
        m.Use(Matt, Plum);
        m.Box(-0.08, -0.11, 0, 0.16, 0.22, 0.008, 0.002);
        m.Box(0.08, -0.11, 0, 0.16, 0.22, 0.008, 0.002);
        m.Use(Matt, Ivory);
        // Both pages are drawn from the spine outwards, so one is the mirror image of the other
        // and has to be flipped to face the same way. The power of 0.6 moves the top of the arch
        // towards the spine, to about u = 0.31.
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            m.Sheet(6, 2, (u, v) => new((float)(side * u * 0.15), (float)((v - 0.5) * 0.20), (float)(0.008 + 0.022 * Math.Sin(Math.PI * Math.Pow(u, 0.6)))), flipped: side > 0);
    }

    static void Brush(MeshBuilder m)
    {
        m.Use(Gloss, Plum);
        m.Box(0, -0.05, 0, 0.022, 0.12, 0.016, 0.006);
        m.Puff(0, 0.125, 0, 0.058, 0.12, 0.018, 3, 4);
        m.Use(Matt, Soot);
        m.Box(0, 0.075, 0.016, 0.038, 0.10, 0.020, 0.004);
    }

    static void Compact(MeshBuilder m)
    {
        m.Use(Gloss, Gold);
        m.Lathe(0, 0, 0, [(0, 0), (0.042, 0.002), (0.044, 0.010), (0.040, 0.012), (0, 0.012)], 18);
        m.Use(Matt, "F2BFA0");
        // Lies 0.0005 above the case, so that the two surfaces don't flicker through each other.
        m.Lathe(0, 0.0125, 0, [(0.034, 0), (0, 0.001)], 18);
    }

    static void Cup(MeshBuilder m)
    {
        m.Use(Gloss, Porcelain);
        m.Lathe(0, -0.03, 0, Curve.Soft(3, (0.016, 0), (0.022, 0.006), (0.034, 0.03), (0.042, 0.062), (0.038, 0.062), (0.028, 0.02), (0, 0.012)), 16);
        m.Tube(Curve.Through(4, (0.036, 0.022, 0), (0.062, 0.018, 0), (0.060, -0.008, 0), (0.032, -0.006, 0)), 0.005, 6);
        m.Use(Gloss, "A8683C");
        // The radius of 0.038 ends within the thickness of the wall at this height, so no gap
        // shows round the tea.
        m.Lathe(0, 0.024, 0, [(0.038, 0), (0, 0.0005)], 16);
    }

    static void Glass_(MeshBuilder m)
    {
        m.Use(Glass, "D8ECF255");
        m.Lathe(0, -0.06, 0, [(0, 0), (0.028, 0), (0.034, 0.12), (0.031, 0.12), (0.026, 0.008)], 16);
    }

    static void Cloth(MeshBuilder m)
    {
        m.Use(Matt, Mustard);
        m.Sheet(8, 8, static (u, v) => new((float)((u - 0.5) * 0.24), (float)((v - 0.5) * 0.20), (float)(0.03 * Math.Sin(u * 8) * Math.Cos(v * 7))));
        // The same sheet again, facing the other way, so that the cloth is seen from both sides.
        // The two formulas have to stay alike.
        m.Sheet(8, 8, static (u, v) => new((float)((u - 0.5) * 0.24), (float)((v - 0.5) * 0.20), (float)(0.03 * Math.Sin(u * 8) * Math.Cos(v * 7))), flipped: true);
    }

    static void Phone(MeshBuilder m)
    {
        m.Use(Gloss, Tomato);
        m.Box(0, -0.07, 0, 0.068, 0.14, 0.010, 0.004);
        m.Use(Gloss, "24324A");
        m.Box(0, -0.058, 0.005, 0.058, 0.116, 0.002, 0.001, Faces.Back);
    }

    static void Ladle(MeshBuilder m)
    {
        m.Use(Wood, "B98A5E");
        m.Bar((0, -0.05, 0), (0, 0.20, 0), 0.008, 7);
        // Starts at 0.196, just below the end of the handle at 0.20, so the two join without a
        // gap.
        m.Puff(0, 0.235, 0, 0.056, 0.078, 0.020, 2.4, 4);
    }

    static void Bucket(MeshBuilder m)
    {
        m.Use(Metal, Steel);
        m.Lathe(0, 0, 0, [(0, 0), (0.10, 0), (0.14, 0.24), (0.135, 0.24), (0.096, 0.01)], 18);
        m.Tube(Curve.Through(6, (-0.135, 0.23, 0), (-0.10, 0.33, 0), (0, 0.37, 0), (0.10, 0.33, 0), (0.135, 0.23, 0)), 0.005, 6);
    }

    static void HandMirror(MeshBuilder m)
    {
        m.Use(Metal, Gilt);
        m.Bar((0, -0.06, 0), (0, 0.06, 0), 0.010, 8);
        m.Puff(0, 0.135, 0, 0.14, 0.17, 0.014, 2.4, 5);
        m.Use(Mirror, "C8D2DA");
        // The glass reaches to z 0.010, past the frame's bulge of 0.007, or the frame would cover
        // it.
        m.Plate(Curve.Oval(0, 0.135, 0.112, 0.14, 20), 0.004, 0.010, 0.001, round: true);
    }

    static void Bunch(MeshBuilder m)
    {
        m.Use(Surfaces.Leaf, "5E9A3A");
        for (var i = 0; i < 7; i++) m.Bar((0, -0.05, 0), (m.Between(-0.07, 0.07), 0.20, m.Between(-0.07, 0.07)), 0.004, 5);
        m.Use(Matt, Tomato);
        // The blooms are scattered on their own and not set on the stems, so the two counts are
        // independent.
        for (var i = 0; i < 9; i++) m.Puff(m.Between(-0.09, 0.09), m.Between(0.18, 0.26), m.Between(-0.09, 0.09), 0.055, 0.050, 0.055, 2, 3);
    }

    /// <summary>
    /// Ten corners, 36 degrees apart, take turns between radius 0.045 and 0.02, which gives five
    /// points: corner 0 is (0.045, 0) and corner 1 about (0.016, 0.012). The pattern only gives
    /// names to the sine and cosine within the expression; it matches every time, so default is
    /// never used.
    /// </summary>
    static void Star(MeshBuilder m) => m.Plate(
        [.. Enumerable.Range(0, 10).Select(i => Math.SinCos(i * Math.Tau / 10) is var (s, c) ? (c * (i % 2 == 0 ? 0.045 : 0.02), s * (i % 2 == 0 ? 0.045 : 0.02)) : default)], -0.006, 0.006, 0.004, hasBack: true);

    /// <summary>A green paste with holes for the eyes.</summary>
    static void Mask(MeshBuilder m)
    {
        m.Use(Matt, "A6D88C");
        m.Sheet(12, 12, static (u, v) =>
        {
            double x = (u - 0.5) * 2, y = (v - 0.5) * 2;
            // With x and y from -1 to 1, the mask is 0.19 wide and 0.25 high. It bends back round
            // the face from 0.01 in the middle to -0.065 at the sides and -0.105 in the corners.
            return new((float)(x * 0.095), (float)(y * 0.125), (float)(0.01 - 0.075 * (x * x) - 0.04 * y * y));
        });
    }
}
