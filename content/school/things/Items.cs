/*
 * Describes the things that can be picked up at school and builds them in the scene. An Item holds
 * only a description, so the shared ones in Items can be placed as often as needed, and each call
 * makes a new thing. At is the full way: it calls Lying for the mesh, collider, body, burst, trail
 * and pick-up zone, and then adds what depends on the ability, name or kind. Lying alone gives a
 * thing that can be picked up but has no such extras. Both hand back the zone, which sits on a
 * child of the thing.
 */
using badStundent;
using Content.Gags;
using static ItemsEnums;
using Kind = PickableTypes;

namespace Content.School;

/// <summary>Everything that can be picked up at school.</summary>
/// <param name="Tag">Decides what the item does to the person it hits.</param>
sealed record Item(
    string Says,
    Kind Kind,
    ItemsEnums Name,
    Func<Mesh> Look,
    string Tag = "Untagged",
    AbilityType Ability = AbilityType.None
)
{
    /// <summary>The effect when an item hits somebody. Items that aren't listed make stars.</summary>
    // csharpier-ignore
    static readonly Dictionary<Kind, (Gags.Trace Trace, Color Color)> bursts = new()
    {
        [Kind.Cake] = (Gags.Trace.Splat, "FFF0F4"), [Kind.Ketchup] = (Gags.Trace.Crumbs, "FF5A1E"),
        [Kind.WaterBottle] = (Gags.Trace.Splat, "5CC0F5"), [Kind.FartBomb] = (Gags.Trace.Dust, "86C21E"), [Kind.ChalkPowder] = (Gags.Trace.Dust, Looks.Chalk),
    };

    /// <summary>
    /// Takes a kind rather than an item, so a nerf bullet, which has no Item, can have a burst too.
    /// Dust is drawn at 0.9 and the other listed effects at 0.7; an unlisted kind gets stars at
    /// 0.55, or 0.2 for the bullet, in the effect's own colour.
    /// </summary>
    public static HitBurst BurstOf(SceneObject thing, Kind kind) =>
        new()
        {
            effect = bursts.TryGetValue(kind, out var burst)
                ? thing.Comic(burst.Trace, size: burst.Trace == Gags.Trace.Dust ? 0.9f : 0.7f, color: burst.Color)
                : thing.Comic(Gags.Trace.Pow, size: kind == Kind.NerfGunBullet ? 0.2f : 0.55f),
        };

    /// <summary>
    /// Made when first asked for and then kept. Both plain burgers use the name "school Burger",
    /// which fits because they have the same mesh; an item that looks different needs a different
    /// Says. A copy made using "with" takes along a picture that is already there.
    /// </summary>
    public Picture Picture => field ??= ModelPicture.Of("school " + Says, () => new SceneObject().With(new Model { Mesh = Look() }));

    /// <summary>Adds an item of this kind, ready to be picked up.</summary>
    public PickableItemNew At(SceneObject parent, Spot place)
    {
        var (thing, zone) = Lying(parent, place);
        var twinkling = thing.Twinkling(new(0, 0.1f, 0), size: 0.6f, wide: 0.15f);
        // The trigger is added before the item, so that it learns of a hit before the item forgets that it was thrown.
        if (Ability != AbilityType.None)
        {
            // A power-up twinkles from the start. For other items the twinkling stays hidden, and
            // TwinklesIfNeeded gets it together with the zone.
            thing.Add(new PowerupTrigger { abilityType = Ability });
            twinkling.Active = true;
        }
        else
            thing.Add(new TwinklesIfNeeded { Item = zone, Twinkling = twinkling });
        // Shards go by Name because the vase and the plate share Kind.Cube with the puzzle cube
        // and the water balloon. The seven are made in advance and hidden, each 0.04 higher and
        // turned 50 degrees further, so the last is at 0.24 and 300 degrees.
        var item = thing.Add(new PickableItem { itemName = Name, pickableItemNew = zone });
        if (Name is Vase or Plate)
            item.shards =
            [
                .. Enumerable
                    .Range(0, 7)
                    .Select(i => thing.Thing(Looks.Shard, new(0, 0.04f * i, 0), new(0, i * 50, 0)).Tumbles(0.05f).Hidden()),
            ];
        // The left Kind is this item's property, the right one the alias for PickableTypes. The
        // four pieces of litter inside are made now and stay hidden.
        if (Kind == Kind.Dustbin)
            thing.Add(
                new DustbinThrow
                {
                    paperPrefab = Template("School/Litter paper"),
                    juicePrefab = Template("School/Litter can"),
                    bananaPeelPrefab = Template("School/Banana peel"),
                    itemsInside =
                    [
                        .. new[] { Looks.PaperBall, Looks.PaperBall, Looks.Banana, Looks.Soda }.Select(trash =>
                            thing.Thing(trash).Tumbles(0.12f).Hidden()
                        ),
                    ],
                }
            );
        return zone;
    }

    /// <summary>Adds the thing and the zone in which it can be picked up, but none of its special behaviour.</summary>
    public (SceneObject Thing, PickableItemNew Zone) Lying(SceneObject parent, Spot place)
    {
        // Asked for once, so that size, collider and trail all go by the same mesh. The size comes
        // from the diagonal of its bounds: at 0.3 the thing is enlarged 0.36 / 0.3 = 1.2 times,
        // from 0.36 up it keeps its size, and below about 0.21 the limit of 1.7 holds.
        var look = Look();
        // The camera is behind the player's shoulder, so small things are enlarged. He would overlook a key as small as those in the house.
        var size = Math.Clamp(0.36f / look.Bounds.Size.Length(), 1, 1.7f);
        var thing = parent.Thing(look, place.At, new(0, place.Yaw, 0), size);
        thing.Name = Says;
        thing.Tag = Tag;
        thing.Layer = Layers.Number(Constant.LAYER.ITEMS);
        // No side is thinner than 0.08, so that flat things can still be hit. This is measured
        // before enlarging: at 1.7 it becomes 0.136.
        thing.Add(new BoxCollider { Center = look.Bounds.Center, Size = Vector3.Max(look.Bounds.Size, new(0.08f)) });
        // Fixed at first, so the item stays exactly where its spot puts it, even on a slope or in
        // the air, until something frees it.
        thing.Add(
            new Body
            {
                IsFixed = true,
                IsFast = true,
                Bounce = 0.25f,
                Friction = 0.8f,
                SpinDrag = 0.8f,
            }
        );
        thing.Add(BurstOf(thing, Kind));
        // Starts at the middle of the mesh, because the origin of a mesh may be at its foot. It
        // narrows to nothing and fades out within a quarter of a second.
        var trail = thing
            .Part("Trail", look.Bounds.Center)
            .With(
                new Ribbon
                {
                    Seconds = 0.25f,
                    Width = 0.1f,
                    EndWidth = 0,
                    Color = "FFFFFFB0",
                    EndColor = "FFFFFF00",
                }
            );
        // Reading Picture here means that the first item of a kind to be placed also causes its
        // picture to be made.
        var zone = new PickableItemNew
        {
            says = Says,
            itemType = Kind,
            picture = Picture,
            fliesTipped = Kind switch
            {
                Kind.Plunger or Kind.Iron => -90,
                Kind.Cake => 70,
                Kind.SlapGlove => 10,
                _ => 0,
            },
            trailRenderer = trail.Hidden(),
        };
        // The zone is a child and is enlarged along with the thing, so its radius is divided by
        // the size first. At 1.7 it is about 0.62, which comes out as 1.05 again, so small and
        // large items can be reached from equally far.
        thing.Part("Zone").Zone(radius: 1.05f / size, height: 0).Add(zone);
        return (thing, zone);
    }
}

// csharpier-ignore
static class Items
{
    /// <summary>
    /// The looks are functions, so no mesh is fetched until an item is placed or pictured. Three
    /// burgers share one mesh: the first has the tutorial kind and the fire ability, the plain one
    /// has no ability, and the chilli burger has the plain kind with the fire ability. Tags are
    /// compared as text, so their spelling counts: the hive's is "BeeHive", though its kind is
    /// Beehive.
    /// </summary>
    public static readonly Item FirstBurger = new("Burger", Kind.Tutorial, Tutorial, () => Looks.Burger, Ability: AbilityType.FireBurger),
        Burger = new("Burger", Kind.Burger, None, () => Looks.Burger),
        Textbook = new("Book", Kind.Book, Book, () => Looks.Known(ItemName.BOOK)),
        PaperBall = new("Paper ball", Kind.PaperBall, Ball, () => Looks.PaperBall),
        Cube = new("Puzzle cube", Kind.Cube, Boxes, () => Looks.Cube),
        SetSquare = new("Set square", Kind.Triangle, None, () => Looks.Triangle),
        Globe = new("Globe", Kind.Globe, Ball, () => Looks.Globe),
        Bin = new("Dustbin", Kind.Dustbin, Dustbin, () => Looks.Dustbin),
        Urn = new("Vase", Kind.Cube, Vase, () => Looks.Vase),
        Dish = new("Plate", Kind.Cube, Plate, () => Looks.Plate),
        // Items with an effect of their own.
        MirrorBall = new("Disco ball", Kind.DiscoBall, DiscoBall, () => Looks.DiscoBall, "DiscoBall"),
        Hive = new("Beehive", Kind.Beehive, Beehive, () => Looks.Beehive, "BeeHive"),
        Water = new("Water bottle", Kind.WaterBottle, WaterBottle, () => Looks.Known(ItemName.WATER_BOTTLE), "WaterBottle"),
        Sauce = new("Ketchup", Kind.Ketchup, Ketchup, () => Looks.Ketchup, "Ketchup"),
        Sums = new("Calculator", Kind.Calculator, Calculator, () => Looks.Calculator, "Calculator"),
        PencilBox = new("Pencil box", Kind.GeometryBox, GeometryBox, () => Looks.GeometryBox, "GeometryBox"),
        Paint = new("Paint", Kind.ColorBottle, ColorBottle, () => Looks.Paint, "ColorBottle"),
        Peel = new("Banana", Kind.Banana, Banana, () => Looks.Banana, "Banana"),
        Sucker = new("Plunger", Kind.Plunger, Plunger, () => Looks.Plunger, "Plunger"),
        Stinker = new("Fart bomb", Kind.FartBomb, FartBomb, () => Looks.FartBomb, "FartBomb"),
        Sponge = new("Chalk sponge", Kind.ChalkPowder, ChalkPowder, () => Looks.ChalkPowder, "ChalkPowder"),
        // Items that the devices need.
        Spoon = new("Spoon", Kind.MetalUtensil, MetalUtensil, () => Looks.Spoon),
        Tool = new("Screwdriver", Kind.Screwdriver, Screwdriver, () => Looks.Known(ItemName.SCREWDRIVER)),
        Banger = new("Firecracker", Kind.Firecracker, Firecracker, () => Looks.Firecracker),
        Suds = new("Soap", Kind.Soap, Soap, () => Looks.Known(ItemName.SOAPBUBBLES)),
        Paste = new("Glue", Kind.Glue, Glue, () => Looks.Known(ItemName.GLUE)),
        Snippets = new("Confetti", Kind.Confetti, ItemsEnums.Confetti, () => Looks.Confetti),
        SmallKey = new("Key", Kind.ChestKey, ChestKey, () => Looks.Known(ItemName.GOLDENKEY)),
        // Power-ups.
        Balloon = new("Water balloon", Kind.Cube, Ball, () => Looks.Balloon, Ability: AbilityType.Balloon),
        CreamCake = new("Cream cake", Kind.Cake, Cake, () => Looks.Known(ItemName.CAKE), Ability: AbilityType.Cake),
        FireBurger = new("Chilli burger", Kind.Burger, None, () => Looks.Burger, Ability: AbilityType.FireBurger),
        FlatIron = new("Iron", Kind.Iron, Iron, () => Looks.FlatIron, Ability: AbilityType.Iron);
}
