/*
 * Lists what can be thrown in the mini game with its damage, and models the things that exist only
 * there. `Stock` turns a row of the tables into a hidden thing that carries its damage, while
 * `Missiles` offers the bullets and the things she hurls as resources, built when asked for. The
 * guns have 0 in the table because the damage of a shot sits on its bullet. The tables read the
 * meshes as they are filled, and static fields are set from top to bottom, so the meshes must stay
 * above them.
 */
using badStundent;
using static Content.People.Forms;
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;
using Kind = PickableTypes;

namespace Content.School;

/// <summary>The things that can be thrown or fired in the mini game, and how far each hit moves her temper meter.</summary>
static class Arsenal
{
    /// <summary>
    /// All four come from `Gun` and differ only in the colours of body and trim.
    /// </summary>
    static readonly Mesh dartGun = Gun("Dart gun", Orange, SkyBlue),
        zapper = Gun("Zapper", Sun, "4FC8FF"),
        shrinker = Gun("Shrink ray", "9B4FD0", Lime),
        freezer = Gun("Freeze ray", "BFF0FF", "2F86D0");

    /// <summary>The slapping glove, stuffed like a cushion, with three thick fingers and a thumb.</summary>
    public static readonly Mesh Glove = MeshBuilder.Later("Slap glove", static m => Stuffed(m, StuffedHand(), 0.008, static _ => 0));

    /// <summary>The glove after she has slapped it back: its fingers fly apart, and the print of her hand is still in its palm.</summary>
    public static readonly Mesh StruckGlove = MeshBuilder.Later(
        "Struck glove",
        static m =>
        {
            // Her hand is never moulded itself: it serves only as a shape to measure distances
            // from, laid over the palm of the glove.
            var hers = new Clay(0.012).Ball(V(0, 0.125, 0), V(0.046, 0.043, 0.04)).Cone(V(0.03, 0.12, 0), V(0.082, 0.155, 0), 0.014, 0.012);
            // The offsets from 1.5 centre the four fingers: they start at x -0.033 to 0.033 and
            // fan out to 0.0465 on either side. The outer two end at 0.2085, the inner two at
            // 0.2175.
            for (var finger = 0; finger < 4; finger++)
                hers.Cone(
                    V(finger * 0.022 - 0.033, 0.15, 0),
                    V(finger * 0.031 - 0.0465, 0.222 - Math.Abs(finger - 1.5) * 0.009, 0),
                    0.012,
                    0.011,
                    0.004
                );
            // Wider than the default of 0.03, which is what makes the fingers fly apart.
            var hand = StuffedHand(spread: 0.055);
            // Must be set before the hand is moulded. The dent of up to 0.012 and the sore colour
            // both come from `Pressed`, so they cover the same area; the finer step of 0.005 is
            // there for the edge of the print.
            hand.Relief = at => -0.012f * Pressed(at);
            Stuffed(m, hand, 0.005, Pressed);

            // Only the palm side, where z is positive, takes the print. The point is flattened to
            // z 0 first, so the bulge of the palm does not count as distance. The print fades in
            // from 0.003 outside her hand's outline to full strength 0.004 inside it.
            float Pressed(Vector3 at) => at.Z > 0 ? Smooth(0.003, -0.004, hers.Distance(at with { Z = 0 })) : 0;
        }
    );

    /// <param name="sore">How sore the glove is at a point, from 0 to 1.</param>
    static void Stuffed(MeshBuilder m, Clay hand, double fineness, Func<Vector3, float> sore)
    {
        // The two darker spots at x -0.038 and 0.038 lie in the gaps between the three fingers.
        // Soreness is mixed in last, on top of them; the whole glove passes 0 and so stays plain.
        Color shade = "B8281F";
        m.Use(Gloss, Tomato);
        m.Moulded(
            hand,
            fineness,
            at =>
                Tomato
                    .Spot(shade, 0.6, at, V(-0.038, 0.25, 0), 0.02, 0.055)
                    .Spot(shade, 0.6, at, V(0.038, 0.25, 0), 0.02, 0.055)
                    .Towards("8A1230", sore(at))
        );
        // The cuff is moulded apart from the hand, so neither the dent nor the soreness reaches
        // it, and it gets by with a coarser step.
        m.Use(Satin, Ivory);
        m.Moulded(new Clay(0.02).Ring(V(0, 0.02, 0), 0.062, 0.045, 0.036).Ball(V(0, 0.02, 0), V(0.075, 0.035, 0.055)), 0.01);
    }

    /// <summary>What the shrink ray shoots.</summary>
    static readonly Mesh rings = MeshBuilder.Later(
        "Rings",
        m =>
        {
            // Each ring lies 0.14 behind the last and is 0.045 smaller, from radius 0.27 at the
            // front to 0.09 at z -0.56, so a sixth and seventh would shrink to nothing.
            for (var i = 0; i < 5; i++)
            {
                m.Use(Glow, i % 2 == 0 ? Lime : "C87CFF");
                m.Tube(People.Forms.RingAcross(new(0, 0, -i * 0.14f), Vector3.UnitZ, 0.27 - i * 0.045), 0.022, 6, closed: true);
            }
        }
    );

    static readonly Mesh laptop = MeshBuilder.Later(
        "Laptop",
        m =>
        {
            m.Use(Satin, Steel);
            m.Box(0, 0, 0, 0.36, 0.025, 0.25, 0.008);
            m.Box(0, 0, -0.125, 0.36, 0.26, 0.02, 0.008);
            m.Use(Gloss, SkyBlue);
            // The picture sits at z -0.113, just in front of the lid at -0.125 with its thickness
            // of 0.02, so that it is not swallowed by it.
            m.Box(0, 0.045, -0.113, 0.31, 0.19, 0.004);
            m.Use(Matt, Soot);
            m.Box(0, 0.025, -0.02, 0.3, 0.004, 0.12);
        }
    );

    // csharpier-ignore
    public static readonly (Item Item, float Damage)[] Tray =
    [
        (Items.PaperBall, 8), (Toy("Zapper", Kind.ElectricGun, zapper), 0), (Items.CreamCake, 12), (Toy("Dart gun", Kind.NerfGun, dartGun), 0),
        (Items.Water, 10), (Toy("Slap glove", Kind.SlapGlove, Glove), 14), (Toy("Shrink ray", Kind.ShrinkGun, shrinker), 0), (Items.Sucker, 12),
        (Items.FlatIron, 15), (Items.Sponge, 10), (Items.MirrorBall, 15), (Items.Hive, 15),
        (Items.Stinker, 14), (Items.Sauce, 12), (Items.Peel, 10), (Toy("Freeze ray", Kind.FreezeGun, freezer), 0),
    ],
    OnDesks = [(Toy("Laptop", Kind.Laptop, laptop), 15), (Items.Globe, 14), (Items.CreamCake, 12)],
    ForTheBoss = [(Toy("Chair", Kind.Chair, Furniture.Chair(Tomato).Mesh), 13), (Toy("Desk", Kind.Desk, Furniture.Desk(Teal).Mesh), 15), (Items.Cube, 10), (Items.Bin, 12)];

    /// <summary>What she throws back.</summary>
    public static readonly Mesh[] Hers = [Looks.Cabbage, Looks.Globe, Looks.GeometryBox];

    /// <summary>
    /// The mesh is taken when `Toy` is called and only handed out later, so a mesh that is not yet
    /// set would stay null for good.
    /// </summary>
    static Item Toy(string says, Kind kind, Mesh look) => new(says, kind, ItemsEnums.None, () => look);

    /// <summary>Adds a thing that stays hidden until it is handed out or laid down.</summary>
    public static PickableItemNew Stock(SceneObject parent, (Item Item, float Damage) row)
    {
        // `Lying` gives two things: the object that is hidden and gets the damage, and the pick-up
        // zone. Only the zone is returned, and the new component keeps a reference to it.
        var (thing, zone) = row.Item.Lying(parent, default);
        thing
            .Hidden()
            .Add(
                new PickableItemMiniGame
                {
                    kind = row.Item.Kind,
                    nameForLog = row.Item.Kind.ToString(),
                    damageAmount = row.Damage,
                    pickableItemNew = zone,
                }
            );
        return zone;
    }

    /// <summary>
    /// The number in "School/Hurled0" to "School/Hurled2" is the index in `Hers`, so reordering
    /// that array changes what each path gives. The cast lets the tuples fit the return type.
    /// </summary>
    [ResourceTable]
    static IEnumerable<(string, Func<object?>)> Missiles() =>
        [
            ("School/Dart", () => Bullet("Dart", Kind.NerfGunBullet, Orange, damage: 4)),
            ("School/Spark", () => Bullet("Spark", Kind.ElectricGunBullet, "8FE8FF", damage: 15)),
            ("School/Shrinker", () => Bullet("Shrinker", Kind.ShrinkGunBullet, Lime, damage: 15)),
            .. Hers.Select(
                (look, i) =>
                    (
                        $"School/Hurled{i}",
                        (Func<object?>)(
                            () => Messes.Missile($"Hurled{i}", look, mass: 1.2f).With(new FoodHItReaction { dameVorlaThrowItem = true })
                        )
                    )
            ),
        ];

    static SceneObject Bullet(string name, Kind kind, Color color, float damage)
    {
        var bullet = new SceneObject(name) { Layer = Layers.Number(Constant.LAYER.ITEMS) };
        // Only the dart is turned round. Any kind that is neither dart nor spark gets the rings,
        // so a new kind of bullet needs a case here.
        if (kind == Kind.NerfGunBullet)
            bullet.Thing(Looks.Dart, turn: new(0, 180, 0), size: 1.4f);
        else
            bullet.Thing(kind == Kind.ElectricGunBullet ? Looks.Bolts : rings, size: kind == Kind.ElectricGunBullet ? 0.4f : 1);
        bullet.Add(Item.BurstOf(bullet, kind));
        // The same small sphere for all bullets, whatever their look: even the rings, 0.27 wide at
        // the front, hit with 0.05.
        bullet.Add(new SphereCollider { Radius = 0.05f });
        bullet.Add(new Body { IsFast = true });
        bullet.Add(
            new Ribbon
            {
                Seconds = 0.2f,
                Width = 0.09f,
                EndWidth = 0,
                Color = color,
                EndColor = color.WithAlpha(0),
            }
        );
        // Marked as thrown by the player from the start, which `Stock` leaves at its default.
        return bullet.With(
            new PickableItemMiniGame
            {
                kind = kind,
                damageAmount = damage,
                isThrownByPlayer = true,
            }
        );
    }

    static Mesh Gun(string name, Color body, Color trim) =>
        MeshBuilder.Later(
            name,
            m =>
            {
                m.Use(Gloss, body);
                m.Puff(0, 0.19, 0.03, 0.12, 0.14, 0.3, 2.4, 4);
                m.Box(0, 0, -0.06, 0.06, 0.16, 0.08, 0.02);
                m.Use(Gloss, trim);
                m.Bar((0, 0.19, 0.1), (0, 0.19, 0.33), 0.028);
                m.Box(0, 0.25, -0.02, 0.02, 0.06, 0.14, 0.008);
                // The rings narrow towards the muzzle, from 0.066 at z 0.2 to about 0.046 at 0.32,
                // and stay wider than the barrel's 0.028.
                foreach (var z in (float[])[0.2f, 0.26f, 0.32f])
                    m.Tube(People.Forms.RingAcross(new(0, 0.19f, z), Vector3.UnitZ, 0.1 - z * 0.17), 0.012, 6, closed: true);
            }
        );

    /// <summary>The glove without its cuff, which belongs at the origin. The palm faces along +z.</summary>
    /// <param name="spread">How far the outer fingers and the thumb point outwards.</param>
    static Clay StuffedHand(double spread = 0.03)
    {
        // The short cone below the palm reaches down towards the cuff, which `Stuffed` adds at the
        // origin.
        var hand = new Clay(0.03).Ball(V(0, 0.145, 0), V(0.1, 0.1, 0.062)).Cone(V(0, 0.06, 0), V(0, 0.1, 0), 0.05, 0.05);
        // The middle finger stands still, as its factor is 0. The spread moves the outer tips
        // outwards and lowers them by as much: 0.03 puts them at x 0.092 and y 0.315, 0.055 at
        // 0.117 and 0.29.
        for (var finger = -1; finger <= 1; finger++)
            hand.Cone(
                V(finger * 0.062, 0.2, 0),
                V(finger * (0.062 + spread), 0.345 - Math.Abs(finger) * spread, 0.008),
                0.032,
                0.042,
                0.014
            );
        // The thumb's tip only sinks with the spread, by one and a half times as much: from 0.185
        // at the default to 0.1475 for the struck glove.
        return hand.Cone(V(0.07, 0.11, 0.01), V(0.155, 0.23 - spread * 1.5, 0.02), 0.034, 0.041, 0.02);
    }
}
