using Gloomhall_5;
using static Gloomhall_5.Grip;
using static ItemName;

namespace Content.Items;

/// <summary>Everything that can be carried: its name on the screen, how it is held, and what is special about it.</summary>
/// <remarks>
/// The template "Items/NAME" is the look of a thing.
/// The thing itself, "ItemsToSpawn/NAME", and its copy in the player's hands, "PlayerHandItems/NAME", are made from that look.
/// </remarks>
static class Things
{
    /// <param name="Grip">Null for things that are worn.</param>
    /// <param name="Size">The length of the thing's longest side in metres, or less if the hands have no room for that.</param>
    /// <param name="Turn">Pitch, yaw and roll in the hands, unless the thing simply faces the player.</param>
    /// <param name="From">Where along its height the thing is held, from 0 at the bottom to 1 at the top.</param>
    /// <param name="HasPage">True if the thing can be read. When it lies flat, the top of the page is at the far edge.</param>
    /// <param name="Solid">True if the player can stand on the thing; other things don't get in his way.</param>
    sealed record Thing(
        ItemName Name,
        string Says,
        Grip? Grip,
        float Size = 0,
        Vector3 Turn = default,
        float From = 0.35f,
        Func<ItemCollection>? Kind = null,
        Action<ItemCollection>? Also = null,
        bool Solid = false,
        bool HasPage = false
    );

    static readonly Thing[] all =
    [
        new(REDDOORKEY, "Red key", Pinch, 0.17f),
        new(GREENDOORKEY, "Green key", Pinch, 0.17f),
        new(BLUEDOORKEY, "Blue key", Pinch, 0.17f),
        new(GOLDENKEY, "Golden key", Pinch, 0.17f),
        new(CAGELOCKKEY, "Cage key", Pinch, 0.17f),
        new(CROWBAR, "Crowbar", Fist, 0.4f),
        new(LOCKPICK, "Lock pick", Pinch, 0.15f),
        new(ENERGY_DRINK, "Fizzy pop", Clasp, 0.13f),
        new(GLOVES, "Rubber gloves", null, Kind: () => new SimpleAppliers()),
        new(SCREWDRIVER, "Screwdriver", Fist, 0.22f, From: 0.25f),
        new(STINKBOMB, "Stink bomb", Palm, 0.1f),
        new(TASER, "Zapper", Fist, 0.2f, new(0, 180, 0), 0.2f),
        new(SWEETBOX, "Box of sweets", Tray, 0.15f),
        new(BURGLAR_ALARM, "Alarm clock", Palm, 0.14f),
        new(BEAR_TRAP, "Bear trap", Tray, 0.26f, Kind: () => new TrapPlacement(), Also: i => i.isLargeObject = true, Solid: true),
        new(HAMMER, "Hammer", Fist, 0.28f),
        new(TOMATO, "Tomato", Palm, 0.08f),
        new(EGG, "Egg", Palm, 0.085f, Also: i => i.isPerishable = true),
        new(CAKE, "Cake", Tray, 0.19f),
        new(MOUSETRAP, "Mouse trap", Pinch, 0.16f),
        new(NEEDLE, "Drawing pin", Pinch, 0.14f, From: 0.2f),
        new(GLUE, "Glue", Clasp, 0.16f),
        new(HAIR_COLOR, "Pink hair dye", Clasp, 0.17f),
        new(CAT, "Cat", Tray, 0.13f, Also: i => i.isLargeObject = true),
        new(BOXCARTON, "Cardboard box", Between, 0.3f, Also: i => i.isLargeObject = true),
        new(GIFTBOX, "Present", Between, 0.3f, Also: i => i.isLargeObject = true),
        new(DRUM, "Drum", Between, 0.3f, Also: i => i.isLargeObject = true),
        new(VIRUS_USB, "Red memory stick", Pinch, 0.12f, From: 0.45f),
        new(USB, "Blue memory stick", Pinch, 0.12f, From: 0.45f),
        new(TV_REMOTE, "Remote control", Pinch, 0.17f, Also: i => i.isInventoryItem = false),
        new(DRESS, "Rag doll", Clasp, 0.22f),
        new(LIZARD, "Something with legs", Clasp, 0.18f),
        new(BOOK, "Thick book", Pinch, 0.2f, HasPage: true),
        new(PICTURE, "Picture of a child", Between, 0.25f),
        new(RIGHT_PHOTO, "Pictures of the children", Between, 0.3f),
        new(LADDER, "Ladder", Poles, 0.9f, Kind: () => new Ladder(), Also: i => i.isLargeObject = true, Solid: true),
        new(FROZEN_SNAKE, "Rubber snake", Palm, 0.16f),
        new(SOFA_COVER, "Folded blanket", Tray, 0.17f, Also: i => i.isPlacerVisibilityBlocker = true),
        new(ROCK, "Stone", Palm, 0.11f),
        new(SAUCE_PAN, "Pan", Fist, 0.28f, From: 0.2f),
        new(ROPE, "Rope", Palm, 0.17f),
        new(STICK, "Stick", Fist, 0.34f),
        new(VINEGAR, "Vinegar", Clasp, 0.18f),
        new(SUGAR_CUBE, "Sugar cube", Palm, 0.07f),
        new(SALT, "Salt", Clasp, 0.13f),
        new(PEPPER, "Pepper", Clasp, 0.13f),
        new(EMPTY_BOTTLE, "Empty bottle", Clasp, 0.18f),
        new(WATER_BOTTLE, "Bottle of water", Clasp, 0.18f),
        new(LIPSTICK, "Lipstick", Pinch, 0.12f),
        new(CHALK, "Chalk", Pinch, 0.11f),
        new(SPRAYPAINT_PINK, "Spray paint", Clasp, 0.18f),
        new(MATCH_BOX, "Matches", Pinch, 0.11f, new(0, 90, 0)),
        new(SALT_JAR, "Bath salts", Clasp, 0.16f),
        new(CHILLISAUCE, "Chilli", Pinch, 0.15f),
        new(GLITTER, "Glitter paint", Clasp, 0.2f),
        new(GHOST_CLEANER, "Ghost", Clasp, 0.22f),
        new(NEWS_PAPER, "Newspaper", Pinch, 0.22f, HasPage: true),
        new(NAILS, "Spike strip", Tray, 0.34f),
        new(BrownCookies_Winter, "Biscuit jar", Between, 0.2f),
        new(JELLO, "Jelly", Tray, 0.2f),
        new(SOAPBUBBLES, "Soap", Clasp, 0.16f),
        new(SLEEPING_PILLS, "Sleeping pills", Clasp, 0.12f),
        new(RADIO, "Radio", Between, 0.3f),
        new(RIGHTCD, "Golden disc", Pinch, 0.14f),
        new(WRONGCD, "Grey disc", Pinch, 0.14f),
        new(GREEN_PAINTBUCKET, "Green paint", Between, 0.26f),
        new(RED_PAINT_BUCKET, "Red paint", Between, 0.26f),
        new(YELLOW_PAINT_BUCKET, "Yellow paint", Between, 0.26f),
        new(GOLD_COIN, "Gold coin", Pinch, 0.11f),
        new(TRIPPING_WIRE, "Trip wire", Poles, 0.3f, From: 0.3f),
        new(ITCHPOWDER, "Itching powder", Clasp, 0.14f),
        new(TALCPOWDER, "Talcum powder", Clasp, 0.14f),
        new(BLENDER_LID, "Blender lid", Palm, 0.13f, Kind: () => new ObjectsCap()),
        new(COFFECUP, "Cup of coffee", Palm, 0.13f),
        new(FISHFOOD, "Fish food", Clasp, 0.14f),
        new(Flag, "Flag", Fist, 0.36f, new(0, 180, 0)),
    ];

    public static IEnumerable<(ItemName Name, string Says)> Names => all.Select(thing => (thing.Name, thing.Says));

    public static bool TakesBothHands(ItemName name) => all.First(thing => thing.Name == name).Grip?.TakesBothHands() == true;

    [ResourceTable]
    static IEnumerable<(string, Func<object?>)> Templates()
    {
        foreach (var thing in all)
        {
            yield return ($"ItemsToSpawn/{thing.Name}", () => Make(thing));
            yield return ($"PlayerHandItems/{thing.Name}", () => InHand(thing));
            yield return ($"ItemPictures/{thing.Name}", () => ModelPicture.Of($"{thing.Name}", () => Look(thing)));
        }
    }

    /// <summary>How each thing sits in the hands.</summary>
    public static IEnumerable<DummyItem> InHands() =>
        all.Select(thing => new DummyItem
        {
            name = thing.Says,
            itemName = thing.Name,
            grip = thing.Grip,
        });

    /// <summary>The thing itself, ready to be laid somewhere and picked up.</summary>
    static SceneObject Make(Thing thing)
    {
        var made = thing.Name == LADDER ? AtItsFoot(Look(thing)) : Look(thing);
        made.Name = thing.Name.ToString();
        made.Layer = Layers.Number(thing.Solid ? Constant.LAYER.INTERACTABLE : Constant.LAYER.ITEMS);
        made.Tag = thing.Name == BEAR_TRAP ? Constant.TAG.TRAP : Constant.TAG.COLLECTABLE;
        var bounds = Bounds(made);
        // Smaller boxes would be hard to point at, and would fall through cracks.
        var size = Vector3.Max(bounds.Size, new(0.09f));
        var shape = made.Add(new BoxCollider { Center = bounds.Center, Size = size });
        var voice = made.Add(new AudioSource { InSpace = true });
        var item = thing.Kind?.Invoke() ?? new LevelBasedItemCollectionWithEvents();
        item.itemName = thing.Name;
        item.toolTipTex = thing.Says;
        item.itemHoldingProperty = TakesBothHands(thing.Name) ? ItemHoldingType.DOUBLE_HAND : ItemHoldingType.SINGLE_HAND;
        item.isInventoryItem = thing.Grip != null;
        item.isPlaceableItem = true;
        item.isReusable = false;
        item.isIterative = true;
        item.objectCollider = shape;
        item._audioSource = voice;
        item.audioClips = [Clip(SoundType.THROW_NOISE, "drop"), Clip(SoundType.APPLY_SOUND, "put_down")];
        // The items' models are upright already, so they don't need to be turned.
        if (item is TrapPlacement trap)
            trap.desiredEulerAngle = default;
        if (item is FixedPointItem upright and not Ladder)
            upright.defaultEulerAngle = default;
        thing.Also?.Invoke(item);
        made.Add(item);
        ForHer.MayHit(made, thing.Name);
        ForHer.MayBeNoticed(made, thing.Name);
        if (item is TrapPlacement set)
            BearTrap.Finish(made, set);
        if (item.isPerishable)
            BrokenEgg.Finish(made, item);
        return made;
    }

    /// <summary>Puts the ladder's origin at its foot. The ladder lies along its z axis.</summary>
    static SceneObject AtItsFoot(SceneObject look)
    {
        var ladder = new SceneObject();
        look.Name = "Look";
        look.Under(ladder);
        look.LocalPosition = new(0, 0, -Bounds(look).Min.Z);
        return ladder;
    }

    /// <summary>Just the look of a thing, as it is held in the hands.</summary>
    static SceneObject InHand(Thing thing)
    {
        if (thing.Grip is not { } grip)
            return new SceneObject(thing.Name.ToString()).With(new WornGloves());
        var look = Look(thing);
        var stands =
            thing.HasPage ? Turn.Of(0, 0, 180) * Turn.Of(-90, 0)
            : grip is Between or Tray ? facingHim
            : Upright(Bounds(look).Size);
        look.LocalRotation = Turn.Of(thing.Turn) * stands;
        return Grasp.Hold(look, grip, thing.Size, thing.From).Named(thing.Name.ToString());
    }

    /// <summary>Long things that lie flat are held upright, like a torch.</summary>
    static Quaternion Upright(Vector3 size)
    {
        const float Long = 2.5f;
        if (size.X > size.Y * Long && size.X >= size.Z)
            return Turn.Of(0, 0, 90);
        return size.Z > size.Y * Long ? Turn.Of(-90, 0) : facingHim;
    }

    static readonly Quaternion facingHim = Turn.Yaw(180);

    static SceneObject Look(Thing thing) =>
        (
            Resources.Get<SceneObject>($"Items/{thing.Name}")
            ?? throw new InvalidOperationException($"{thing.Name} has no look; add one in content/items/looks")
        ).Copy();

    internal static Box Bounds(SceneObject look)
    {
        Vector3 min = new(float.MaxValue),
            max = new(float.MinValue);
        foreach (var model in look.AllInChildren<Model>())
        {
            var bounds = model.WorldBounds;
            min = Vector3.Min(min, bounds.Min);
            max = Vector3.Max(max, bounds.Max);
        }
        return min.X > max.X ? new(new(-0.05f), new(0.05f)) : new(min, max);
    }
}
