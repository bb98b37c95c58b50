using Gloomhall_5;
using static ItemName;

namespace Content.Items;

/// <summary>Everything that can be carried: what it is called while one looks at it, how it is held, and what is special about it.</summary>
/// <remarks>Its look is the template "Items/NAME". From it come the thing itself, "ItemsToSpawn/NAME", and what is seen in the hands, "PlayerHandItems/NAME".</remarks>
static class Things
{
    /// <param name="Turn">Pitch, yaw and roll in the hands.</param>
    /// <param name="Size">Metres of its longest side in the hands; things that are larger look smaller there.</param>
    /// <param name="HasPage">One reads it: its upper edge is the far one when it lies.</param>
    /// <param name="Solid">One stands on it; other things don't get into the player's way.</param>
    /// <param name="StandsOnFist">One knows it by its lower end, which fingers would hide.</param>
    sealed record Thing(
        ItemName Name,
        string Says,
        Hold Hold = Hold.One,
        Vector3 Turn = default,
        float Size = 0.26f,
        Func<ItemCollection>? Kind = null,
        Action<ItemCollection>? Also = null,
        bool Solid = false,
        bool HasPage = false,
        bool StandsOnFist = false
    );

    enum Hold
    {
        One,
        Both,
        Worn,
    }

    static readonly Thing[] all =
    [
        new(REDDOORKEY, "Red key", Size: 0.24f),
        new(GREENDOORKEY, "Green key", Size: 0.24f),
        new(BLUEDOORKEY, "Blue key", Size: 0.24f),
        new(GOLDENKEY, "Golden key", Size: 0.24f),
        new(CAGELOCKKEY, "Iron key", Size: 0.24f),
        new(CROWBAR, "Crowbar", Turn: new(-20, 0, 15), Size: 0.42f),
        new(LOCKPICK, "Lock pick", Size: 0.22f),
        new(ENERGY_DRINK, "Fizzy pop", Size: 0.16f),
        new(GLOVES, "Rubber gloves", Hold.Worn, Kind: () => new SimpleAppliers()),
        new(SCREWDRIVER, "Screwdriver", Size: 0.24f),
        new(STINKBOMB, "Stink bomb", Size: 0.12f),
        new(TASER, "Zapper", Size: 0.24f),
        new(SWEETBOX, "Box of sweets", Size: 0.24f),
        new(BURGLAR_ALARM, "Alarm clock", Size: 0.2f),
        new(BEAR_TRAP, "Bear trap", Hold.Both, Size: 0.4f, Kind: () => new TrapPlacement(), Also: i => i.isLargeObject = true, Solid: true),
        new(HAMMER, "Hammer", Turn: new(-25, 0, 10), Size: 0.34f),
        new(TOMATO, "Tomato", Size: 0.1f),
        new(EGG, "Egg", Size: 0.09f, Also: i => i.isPerishable = true),
        new(CAKE, "Cake", Hold.Both, Size: 0.36f),
        new(MOUSETRAP, "Mouse trap", Size: 0.22f),
        new(NEEDLE, "Drawing pin", Size: 0.15f, StandsOnFist: true),
        new(GLUE, "Glue", Size: 0.18f),
        new(HAIR_COLOR, "Pink hair dye", Size: 0.2f),
        new(CAT, "Cat", Hold.Both, Size: 0.31f, Also: i => i.isLargeObject = true),
        new(BOXCARTON, "Cardboard box", Hold.Both, Size: 0.4f, Also: i => i.isLargeObject = true),
        new(GIFTBOX, "Present", Hold.Both, Size: 0.28f, Also: i => i.isLargeObject = true),
        new(DRUM, "Drum", Hold.Both, Size: 0.23f, Also: i => i.isLargeObject = true),
        new(VIRUS_USB, "Red memory stick", Size: 0.18f),
        new(USB, "Blue memory stick", Size: 0.18f),
        new(TV_REMOTE, "Remote control", Size: 0.24f, Also: i => i.isInventoryItem = false),
        new(DRESS, "Rag doll", Size: 0.28f),
        new(LIZARD, "Something with legs", Size: 0.2f),
        new(BOOK, "Thick book", Size: 0.26f, HasPage: true),
        new(PICTURE, "Picture of a child", Hold.Both, Size: 0.25f),
        new(RIGHT_PHOTO, "Pictures of the children", Hold.Both, Size: 0.34f),
        new(
            LADDER,
            "Ladder",
            Hold.Both,
            Turn: new(70, 0, 0),
            Size: 0.9f,
            Kind: () => new Ladder(),
            Also: i => i.isLargeObject = true,
            Solid: true
        ),
        new(FROZEN_SNAKE, "Rubber snake", Size: 0.28f),
        new(SOFA_COVER, "Folded blanket", Hold.Both, Size: 0.32f, Also: i => i.isPlacerVisibilityBlocker = true),
        new(ROCK, "Stone", Size: 0.14f),
        new(SAUCE_PAN, "Pan", Turn: new(0, 90, 0), Size: 0.36f),
        new(ROPE, "Rope", Size: 0.26f),
        new(STICK, "Stick", Turn: new(-20, 0, 26), Size: 0.36f),
        new(VINEGAR, "Vinegar", Size: 0.22f),
        new(SUGAR_CUBE, "Sugar cube", Size: 0.12f),
        new(SALT, "Salt", Size: 0.15f),
        new(PEPPER, "Pepper", Size: 0.15f),
        new(EMPTY_BOTTLE, "Empty bottle", Size: 0.24f),
        new(WATER_BOTTLE, "Bottle of water", Size: 0.24f),
        new(LIPSTICK, "Lipstick", Size: 0.2f),
        new(CHALK, "Chalk", Size: 0.18f),
        new(SPRAYPAINT_PINK, "Spray paint", Size: 0.22f),
        new(MATCH_BOX, "Matches", Size: 0.16f),
        new(NEWS_PAPER, "Newspaper", Size: 0.28f, HasPage: true),
        new(NAILS, "Spike strip", Hold.Both, Size: 0.5f),
        new(BrownCookies_Winter, "Biscuit jar", Size: 0.24f),
        new(JELLO, "Jelly", Hold.Both, Size: 0.32f),
        new(SOAPBUBBLES, "Soap", Size: 0.2f),
        new(SLEEPING_PILLS, "Sleeping pills", Size: 0.14f),
        new(RADIO, "Radio", Hold.Both, Size: 0.4f),
        new(RIGHTCD, "Golden disc", Size: 0.18f),
        new(WRONGCD, "Grey disc", Size: 0.18f),
        new(GREEN_PAINTBUCKET, "Green paint", Size: 0.26f),
        new(RED_PAINT_BUCKET, "Red paint", Size: 0.26f),
        new(YELLOW_PAINT_BUCKET, "Yellow paint", Size: 0.26f),
        new(GOLD_COIN, "Gold coin", Size: 0.15f),
        new(TRIPPING_WIRE, "Trip wire", Size: 0.3f),
        new(ITCHPOWDER, "Itching powder", Size: 0.18f),
        new(TALCPOWDER, "Talcum powder", Size: 0.18f),
        new(BLENDER_LID, "Blender lid", Size: 0.16f, Kind: () => new ObjectsCap()),
        new(COFFECUP, "Cup of coffee", Size: 0.16f),
        new(FISHFOOD, "Fish food", Size: 0.16f),
        new(Flag, "Flag", Size: 0.42f),
    ];

    public static IEnumerable<(ItemName Name, string Says)> Names => all.Select(thing => (thing.Name, thing.Says));

    public static bool TakesBothHands(ItemName name) => all.First(thing => thing.Name == name).Hold == Hold.Both;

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
            preferredRotation = thing.Turn,
        });

    /// <summary>The thing itself, ready to be laid somewhere and picked up.</summary>
    static SceneObject Make(Thing thing)
    {
        var made = thing.Name == LADDER ? AtItsFoot(Look(thing)) : Look(thing);
        made.Name = thing.Name.ToString();
        made.Layer = Layers.Number(thing.Solid ? Constant.LAYER.INTERACTABLE : Constant.LAYER.ITEMS);
        made.Tag = thing.Name == BEAR_TRAP ? Constant.TAG.TRAP : Constant.TAG.COLLECTABLE;
        var bounds = Bounds(made);
        // Small things would be hard to hit with the eyes, and would fall through cracks.
        var size = Vector3.Max(bounds.Size, new(0.09f));
        var shape = made.Add(new BoxCollider { Center = bounds.Center, Size = size });
        var voice = made.Add(new AudioSource { InSpace = true });
        var item = thing.Kind?.Invoke() ?? new LevelBasedItemCollectionWithEvents();
        item.itemName = thing.Name;
        item.toolTipTex = thing.Says;
        item.itemHoldingProperty = thing.Hold == Hold.Both ? ItemHoldingType.DOUBLE_HAND : ItemHoldingType.SINGLE_HAND;
        item.isInventoryItem = thing.Hold != Hold.Worn;
        item.isPlaceableItem = true;
        item.isReusable = false;
        item.isIterative = true;
        item.objectCollider = shape;
        item._audioSource = voice;
        item.audioClips = [Clip(SoundType.THROW_NOISE, "drop"), Clip(SoundType.APPLY_SOUND, "put_down")];
        // Our models stand upright as they are.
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

    /// <summary>The ladder lies along its z axis; it is set up on one end.</summary>
    static SceneObject AtItsFoot(SceneObject look)
    {
        var ladder = new SceneObject();
        look.Name = "Look";
        look.Under(ladder);
        look.LocalPosition = new(0, 0, -Bounds(look).Min.Z);
        return ladder;
    }

    /// <summary>Its look alone. Hands hide what they close around, so small things stand on the fist and tall ones are gripped farther up.</summary>
    static SceneObject InHand(Thing thing)
    {
        const float GrippedAt = 0.45f,
            Fist = 0.06f,
            Highest = 0.17f;
        var held = new SceneObject(thing.Name.ToString());
        if (thing.Hold == Hold.Worn)
            return held.With(new WornGloves());
        var look = Look(thing).Under(held);
        look.LocalRotation =
            thing.HasPage ? Turn.Of(0, 0, 180) * Turn.Of(-90, 0)
            : thing.Hold == Hold.One ? Upright(Bounds(look).Size)
            : facingHim;
        var bounds = Bounds(look);
        var scale = thing.Size / MathF.Max(bounds.Size.X, MathF.Max(bounds.Size.Y, bounds.Size.Z));
        var below = (thing.StandsOnFist ? 0 : GrippedAt * bounds.Size.Y * scale) - Fist;
        // Between both hands it lies in the middle of the picture, and must leave him his view.
        if (thing.Hold == Hold.Both)
            below = MathF.Max(MathF.Max(below, 0), bounds.Size.Y * scale - Highest);
        look.LocalScale = new(scale);
        look.LocalPosition = new Vector3(0, -below, 0) - (bounds.Center with { Y = bounds.Min.Y }) * scale;
        return held;
    }

    /// <summary>Long things that lie are held like a torch.</summary>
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

    static Box Bounds(SceneObject look)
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
