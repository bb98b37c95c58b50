using Content.Gags;
using Content.Pictures;
using Gloomhall_5;
using static Content.Gags.GagWords;
using static ItemName;

namespace Content.Levels;

/// <summary>
/// Things that lie about in every level. The keys and the crowbar are outdoors, so no lock ever keeps the player out.
/// A key only appears if the level has a lock of its colour.
/// </summary>
static class LyingAbout
{
    public static Spot RedKey => On("frontgarden/flowerpot").Shifted(0.1, -0.285, 0.35);
    public static Spot GreenKey => On("westgarden/vegetablebed").Shifted(0.26, 0, 0.38);

    /// <summary>
    /// The first energy drink is in the hall, which she only passes through,
    /// because a player who needs the drink is too slow to get away from her.
    /// It isn't beside the telephone either, because she comes to answer every call.
    /// </summary>
    public static Spot FirstDrink => On("hall/chair").Ahead(0.08);

    public static SceneObject Build() =>
        Group(
            "Lying about",
            default,
            Group(
                "Keys",
                default,
                Opener(REDDOORKEY, RedKey).Hidden(),
                Opener(GREENDOORKEY, GreenKey).Hidden(),
                Opener(BLUEDOORKEY, "drive/shelf").Hidden()
            ),
            // Behind the shed, where nobody looks.
            Opener(CROWBAR, (-7, 0.015, 1.5)),
            Lying(HAMMER, On("drive/shelf").Shifted(0.5, 0, 0)),
            Lying(TOMATO, On("kitchen/lowcounter").Shifted(-0.4, 0, 0)),
            Lying(TOMATO, On("kitchen/lowcounter").Shifted(-0.24, 0, 0.06)),
            Lying(EGG, On("kitchen/fridge").Shifted(0, 0, 0.1)),
            On("study/desk").Shifted(0.3, 0.02, 0).Put(Star("Star")),
            Group(
                "Energy drinks",
                default,
                FirstDrink.Put(Perk(PerkType.ENERGY_CAN, "First drink", "Fizzy pop")),
                On("guestroom/sidetable3").Put(Perk(PerkType.ENERGY_CAN, "Second drink", "Fizzy pop"))
            )
        );

    /// <summary>Places an item that works as well as the level's own items.
    /// A player who brings the hammer from the drive, for example, needn't look for another.</summary>
    static SceneObject Lying(ItemName item, Spot at) => LevelWords.Item(item, at);

    /// <summary>A key or crowbar. The player keeps it after using it, because it can open several things.</summary>
    static SceneObject Opener(ItemName item, Spot at)
    {
        var opener = Lying(item, at);
        opener.Get<ItemCollection>()!.isReusable = true;
        return opener;
    }

    public static SceneObject Star(string name) => Perk(PerkType.STAR, name, "Take the star");

    /// <summary>A drink or a star. The game remembers the names of the stars that he has taken, so each name includes the level.</summary>
    static SceneObject Perk(PerkType perk, string name, string says)
    {
        var isStar = perk == PerkType.STAR;
        var thing = isStar ? new SceneObject() : Copy($"Items/{ENERGY_DRINK}");
        thing.Name = $"{name} {Constant.currentEpisode}.{Constant.CurrLevel}";
        thing.Layer = Layers.Number(Constant.LAYER.ITEMS);
        if (isStar)
        {
            var shine = new SceneObject("Shine").With(Effect(Trace.Twinkles, (0, 0.1, 0), 0.7).Shown());
            shine.Add(new Model { Mesh = star });
            shine.Add(new Rotate { rotateAngle = new(0, 100, 0), speed = 1 });
            thing.With(shine);
        }
        var shape = thing.Add(new BoxCollider { Center = new(0, 0.1f, 0), Size = new(0.2f) });
        thing.Add(
            new PerkCollectible
            {
                perk = perk,
                itemName = isStar ? STAR : ENERGY_DRINK,
                toolTipTex = says,
                objectCollider = shape,
                isPrefBasedItem = isStar,
                DestroyTime = isStar ? 0.1f : 1.5f,
            }
        );
        return thing;
    }

    static readonly Mesh star = MeshBuilder.Later(
        "Star",
        static m =>
        {
            m.Use(new Material("Star") { Glow = 0.55f }, Palette.Sun);
            var points = Enumerable
                .Range(0, 10)
                .Select(static i =>
                {
                    var (s, c) = Math.SinCos(i * Math.PI / 5);
                    var reach = i % 2 == 0 ? 0.12 : 0.055;
                    return (s * reach, 0.11 + c * reach);
                })
                .Reverse();
            m.Plate([.. points], -0.02, 0.02, 0.012, hasBack: true);
        }
    );
}
