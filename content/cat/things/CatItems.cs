/*
 * Describes the things the cat can carry and turns such a description into a scene object. The
 * fields of CatItems are templates that are made once; CatItem.At places a new object for one of
 * them, with its model, collider, body, sounds and effects gathered in a PickableItem. Things with
 * colours in Pieces also get a hidden set of shards there, while the others stay whole and bounce
 * more. Balloon stands apart: it builds a tied balloon straight from a spot, a height and a
 * colour, without a CatItem.
 */
using Content.Gags;
using Whiskrun;
using static Content.CatMode.CatWords;
using static Content.Gags.GagWords;
using static Content.Pictures.Palette;

namespace Content.CatMode;

/// <summary>A kind of thing that the cat can carry.</summary>
/// <param name="Size">Width and height.</param>
/// <param name="Pieces">The colours of the pieces it bursts into; none if it stays whole.</param>
sealed record CatItem(ItemsEnums Kind, string Name, Mesh Look, (double Width, double Height) Size, string Sound, params Color[] Pieces)
{
    /// <summary>The thing's position and rotation in the cat's mouth.</summary>
    public (Vector3 At, Vector3 Turn) Carried { get; init; } = (new(0, (float)Size.Height * -0.3f, 0.03f), new(10, 20, 14));

    /// <summary>What stays on her head after this thing has hit it.</summary>
    public Mesh? Leftovers { get; init; }

    /// <summary>
    /// Stays null except for the ball of wool and its copy FirstBall.
    /// </summary>
    public Mesh? LeftOnDog { get; init; }

    /// <summary>
    /// Falls back to the width, which suits round things; the plate sets 0.16, as its collider
    /// would otherwise be 0.3 deep.
    /// </summary>
    public double Depth { get; init; } = Size.Width;

    /// <summary>
    /// The object's origin is at the bottom of the thing, so the collider's centre is raised by
    /// half the height, and glint and hint are measured up from there.
    /// </summary>
    public SceneObject At(Spot at)
    {
        var thing = at.Up(0.005).Put(new(Name) { Tag = InCatGame.ItemTag, Layer = Things });
        var isBook = Kind == ItemsEnums.Book;
        var size = new Vector3((float)Size.Width, (float)Size.Height, (float)Depth);
        // The initializer is worked out before this Add is called, so model, collider and body are
        // already on the thing when the PickableItem joins it. carriedSize scales big things down
        // and is capped at 0.5: the plate gives 0.125 / max(0.3, 0.28) = 0.42, while the mug's
        // 0.125 / 0.18 = 0.69 becomes 0.5.
        thing.Add(
            new PickableItem
            {
                itemName = Kind,
                parentRenderer = Prop(Look).Under(thing).Get<Model>()!,
                parentColliders = thing.Add(new BoxCollider { Size = size, Center = new(0, size.Y / 2, 0) }),
                body = thing.Add(
                    new Body
                    {
                        IsFast = true,
                        SpinDrag = 1,
                        Bounce = Pieces.Length == 0 ? 0.4f : 0.1f,
                    }
                ),
                shards = Pieces.Length == 0 ? null : Shards(isBook).Under(thing),
                leftOnHer = Leftovers,
                leftOnDog = LeftOnDog,
                breakSound = Clip(Sound),
                knockSound = Clip(Pieces.Length == 0 || isBook ? "put_down" : "glass_clink"),
                position = Carried.At,
                rotation = Carried.Turn,
                carriedSize = MathF.Min(0.5f, 0.125f / MathF.Max(size.X, size.Y * 0.8f)),
                glint = Effect(Trace.Glints, (0, Size.Height + 0.06, 0), 1.3).Shown().Under(thing),
                gust = Kind == ItemsEnums.Blower ? HotAir().Under(thing) : null,
            }
        );
        return thing.Hinted(Size.Height + 0.1);
    }

    /// <summary>A puff that flies as far ahead as the hot air bursts balloons.</summary>
    static SceneObject HotAir()
    {
        Spot nozzle = (-0.2, 0.25, 0.42);
        var puff = nozzle.Put(new("Hot air"));
        puff.Add(Specks.Once(8, Specks.Puffs(Color.White, 0, speed: 9, spread: 14, life: 0.5f, 0.06f, 0.3f, drag: 4)));
        return puff.Hidden();
    }

    /// <summary>
    /// Needs at least one colour, since Pieces[0] tints the dust and the tints are picked modulo
    /// Pieces.Length. At sees to that by not calling it for things that stay whole.
    /// </summary>
    SceneObject Shards(bool arePages)
    {
        var all = Group("Shards", default, Effect(Trace.Pow, default, 0.6).Shown(), Effect(Trace.Dust, default, 0.22, Pieces[0]).Shown());
        for (var i = 0; i < 12; i++)
        {
            // The size runs through 1, 1.35 and 1.7. Three colours repeat in the same step, so the
            // plate gets eight porcelain shards and four blue ones, and the blue ones are the
            // largest.
            var piece = Prop(arePages ? CatLooks.Page : CatLooks.Shard, default, 1 + i % 3 * 0.35).Under(all);
            piece.Layer = Layers.Number(Constant.LAYER.LOOSE);
            piece.Get<Model>()!.Material = new("Shard")
            {
                Tint = Pieces[i % Pieces.Length],
                Roughness = 0.25f,
                Shine = 0.15f,
            };
            piece.Add(new BoxCollider { Size = new(0.09f, 0.016f, 0.09f) });
            piece.Add(
                new Body
                {
                    Mass = 0.1f,
                    IsFast = true,
                    SpinDrag = 2,
                    Drag = arePages ? 4 : 0.2f,
                    Bounce = 0.3f,
                }
            );
        }
        return all.Hidden();
    }
}

static class CatItems
{
    /// <summary>
    /// Initializers run from top to bottom, so Ball must stand before FirstBall, which copies it. A
    /// copy made using "with" keeps Depth and Carried as they are, so changing Size in it would
    /// leave both at the values for the old size.
    /// </summary>
    public static readonly CatItem Plate =
            new(ItemsEnums.Plate, "Plate", Art.Mesh(CatLooks.Plate), (0.3, 0.35), "plate_break", Porcelain, Porcelain, "3F6FC4")
            {
                Depth = 0.16,
                Leftovers = Art.Mesh(CatLooks.PlateAsRuff),
                Carried = (new(0, -0.085f, 0.075f), new(-25, 180, 0)),
            },
        Mug =
            new(ItemsEnums.Mug, "Mug", Art.Mesh(CatLooks.Mug), (0.18, 0.19), "mug_break", Tomato, Tomato, Ivory)
            {
                Leftovers = Art.Mesh(CatLooks.MugOnBun),
            },
        Glass =
            new(ItemsEnums.Glass, "Goblet", Art.Mesh(CatLooks.Glass), (0.15, 0.26), "glass_break", "A8E4F0", "D8F4FA")
            {
                Carried = (new(0.06f, -0.02f, 0.05f), new(0, 0, 72)),
                Leftovers = Art.Mesh(CatLooks.GlassOnNose),
            },
        Pot =
            new(ItemsEnums.Pot, "Cactus", Art.Mesh(CatLooks.Pot), (0.2, 0.36), "mug_break", Terracotta, Terracotta, Leaves[1])
            {
                Leftovers = Art.Mesh(CatLooks.CactusInHair),
            },
        Vase =
            new(ItemsEnums.Vase, "Vase", Art.Mesh(CatLooks.Vase), (0.24, 0.46), "crash_dishes", "3F6FC4", "3F6FC4", Porcelain, Gold)
            {
                Carried = (new(0.07f, -0.01f, 0.04f), new(0, 0, 76)),
                Leftovers = Art.Mesh(CatLooks.VaseOnBun),
            },
        Ball =
            new(ItemsEnums.Ball, "Ball of wool", Art.Mesh(CatLooks.Yarn), (0.2, 0.22), "boing_small")
            {
                Leftovers = Art.Mesh(CatLooks.Tangle),
                LeftOnDog = Art.Mesh(CatLooks.Bridle),
            },
        FirstBall = Ball with { Kind = ItemsEnums.Tutorial },
        Blower =
            new(ItemsEnums.Blower, "Hair dryer", Art.Mesh(CatLooks.Blower), (0.22, 0.28), "put_down")
            {
                Carried = (new(-0.03f, -0.085f, 0.085f), new(-8, 45, 0)),
            };

    /// <summary>
    /// The pieces are two ivory and one in the cover's colour, so a book bursts into eight plain
    /// pages and four coloured ones.
    /// </summary>
    public static readonly CatItem[] Books =
    [
        .. new[] { ("Diary", Plum), ("Poems", Teal), ("Love story", Tomato) }.Select(book => new CatItem(
            ItemsEnums.Book,
            book.Item1,
            MeshBuilder.Later(book.Item1, m => CatLooks.Book(m, book.Item2)),
            (0.26, 0.09),
            "page",
            Ivory,
            Ivory,
            book.Item2
        )
        {
            Leftovers = Art.Mesh(CatLooks.PageOnBrow),
            Carried = (new(0, -0.025f, 0.04f), new(-35, 10, 0)),
        }),
    ];

    /// <summary>A balloon on a string that is tied to a spot. Its centre is <paramref name="height"/> metres above that spot.</summary>
    public static SceneObject Balloon(Spot at, double height, Color color)
    {
        var whole = at.Put(new("Balloon"));
        // The string's mesh is 1 m long, so this scale ends it 0.21 below the balloon's centre, 1
        // cm inside the balloon, whose lowest point is at -0.22. A height of 1 gives a string of
        // 0.79; the height must be more than 0.21.
        Prop(CatLooks.String).Under(whole).LocalScale = new(1, (float)height - 0.21f, 1);
        var skin = Prop(CatLooks.Balloon, (0, height, 0)).Named("Skin").Hinted(0.25).Under(whole);
        // The mesh is plain white, so the colour has to come from this balloon's own material.
        skin.Get<Model>()!.Material = new("Balloon")
        {
            Tint = color,
            Roughness = 0.15f,
            Shine = 0.25f,
        };
        skin.Tag = InCatGame.BalloonTag;
        skin.Layer = Layers.IgnoresRays;
        var rags = Group(
            "Rags",
            default,
            Effect(Trace.Sparks, default, 0.7, Sun).Shown(),
            Effect(Trace.Pow, default, 0.8, color).Shown(),
            Effect(Trace.Dust, default, 0.25, color).Shown()
        );
        whole.Add(
            new Balloon
            {
                skin = skin,
                body = skin.Add(new SphereCollider { Radius = 0.2f, IsTrigger = true }),
                rags = rags.Hidden().Under(whole),
                bang = Clip("balloon_pop"),
            }
        );
        return whole;
    }
}
