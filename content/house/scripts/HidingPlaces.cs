using Content.Gags;
using Gloomhall_5;
using static Content.HouseParts.Parts;

namespace Content.HouseParts;

/// <summary>
/// Where the player can hide: in every big wardrobe, behind the living room's curtain, under the guest bed, and in every bush.
/// </summary>
static class HidingPlaces
{
    /// <param name="Called">The place as it is named within a sentence, such as "under the guest bed".</param>
    /// <param name="Reach">The area from which he can slip in.</param>
    /// <param name="Peeps">Where his eye is while he peeps out.</param>
    /// <param name="Out">Where he stands when he comes out.</param>
    /// <param name="Soft">Cloth or leaves that he can point at, although he walks through them.</param>
    sealed record HidingPlace(
        string Room,
        string Thing,
        string Called,
        Box Reach,
        Vector3 Peeps,
        Vector3 Out,
        float Yaw = 0,
        Box? Soft = null
    )
    {
        public bool HasDoors { get; init; }

        /// <inheritdoc cref="HidingSpot.isOpenAllRound"/>
        public bool IsOpenAllRound { get; init; }

        /// <inheritdoc cref="HidingSpot.way"/>
        public string Way { get; init; } = "";
    }

    static readonly HidingPlace[] all =
    [
        Wardrobe("Bedroom", "Closet0", "in her bedroom wardrobe"),
        Wardrobe("Landing", "Closet1", "in the wardrobe on the landing"),
        Wardrobe("DressingRoom", "Closet2", "in the wardrobe of the dressing room"),
        Wardrobe("GuestRoom", "Wardrobe", "in the guest room's wardrobe"),
        Wardrobe("DressingRoom", "HidingWardrobe", "in the dark wardrobe of the dressing room"),
        new(
            "Living",
            "CurtainNiche",
            "behind the purple curtain in the living room",
            Around(new(0, 1, 0.75f), new(1.6f, 2, 1.6f)),
            new(0.3f, 1.05f, 0.55f),
            new(0.35f, 0, 0.55f),
            35,
            Soft: Around(new(0, 1.25f, 0.42f), new(0.9f, 2.5f, 0.08f))
        ),
        new(
            "GuestRoom",
            "Bed",
            "under the guest bed",
            Around(new(0, 0.5f, 1.3f), new(2.6f, 1, 3.0f)),
            new(0, 0.25f, 2.12f),
            new(0, 0, 2.6f)
        ),
        InLeaves("FrontGarden", "Bushes", "in the bushes of the front garden"),
        InLeaves("FrontGarden", "Lower bush", "in the bushes of the front garden"),
        InLeaves("FrontGarden", "Fence bush", "in the bush at the front fence"),
        InLeaves("WestGarden", "Bush", "in the bush at the corner of the house") with
        {
            Way = "Behind the house, near the shed",
            // On the other side, she would see him from the pool.
            Out = new(0, 0, 1.4f),
        },
        InLeaves("BackGarden", "South bush", "in the bush behind the pool") with
        {
            Way = "Behind the house",
        },
        InLeaves("BackGarden", "East bush", "in the bush at the back hedge") with
        {
            Way = "Behind the house, near the sauna",
        },
    ];

    /// <summary>The wardrobe doors from inside; he peeps out between them.</summary>
    static readonly Mesh doorsAjar = MeshBuilder.Later(
        "Wardrobe doors from within",
        m =>
        {
            m.Use(Pictures.Surfaces.Wood, Pictures.Palette.DarkWalnut);
            foreach (var side in BothSides)
                m.Box(side * 0.28, -0.4, 0.2, 0.3, 0.8, 0.02, 0.006, Faces.UpDown);
        }
    );

    static HidingPlace Wardrobe(string room, string thing, string called) =>
        new(room, thing, called, Around(new(0, 1, 1), new(1.7f, 2, 1.6f)), new(0, 1.05f, 0.62f), new(0, 0, 1)) { HasDoors = true };

    static HidingPlace InLeaves(string room, string thing, string called) =>
        new(
            room,
            thing,
            called,
            Around(new(0, 1, 0), new(3.6f, 2, 3.2f)),
            new(0, 0.8f, -1),
            new(0, 0, -1.4f),
            180,
            Soft: Around(new(0, 0.6f, 0), new(1.8f, 1.2f, 0.9f))
        )
        {
            IsOpenAllRound = true,
        };

    static Box Around(Vector3 middle, Vector3 size) => new(middle - size / 2, middle + size / 2);

    public static void Wire(SceneObject house)
    {
        foreach (var place in all)
        {
            var thing = Below(house, place.Room) is { } room ? Below(room, place.Thing) : null;
            if (thing == null)
            {
                Log.Error($"Nobody can hide in {place.Room}: there is no {place.Thing}");
                continue;
            }
            Add(thing, place);
        }
    }

    static void Add(SceneObject thing, HidingPlace place)
    {
        if (place.Soft is { } soft)
            Touchable(thing.Part("Soft"), soft.Center, soft.Size);
        var spot = Add(thing, place.Called, place.Reach, place.Peeps, place.Out, place.Yaw);
        spot.way = place.Way;
        spot.isOpenAllRound = place.IsOpenAllRound;
        if (!place.HasDoors)
            return;
        spot.hidingCamera.Object.Part("Doors").Add(new Model { Mesh = doorsAjar, CastsShadow = false });
        spot.openSound = Clip("closet_open");
        spot.closeSound = Clip("closet_close");
    }

    /// <summary>An extra bush for a level. The player looks out from the back of it.</summary>
    public static SceneObject Bush(Spot at, string called)
    {
        var bush = Prop(Greenery.Bush("Bush to hide in", 1.5).Mesh, at);
        Add(bush, InLeaves("", "", called));
        return bush;
    }

    /// <summary>Turns a thing into a hiding place. Levels use this for things of their own.</summary>
    public static HidingSpot Add(SceneObject thing, string called, Box reach, Vector3 peeps, Vector3 exit, float yaw = 0)
    {
        SceneObject place = thing.Part("Hiding place"),
            peephole = place.Part("Turned", peeps, yaw).Part("Peephole");
        place.Layer = Layers.IgnoresRays;
        place.Tag = Constant.TAG.HIDE_COl;
        place.Add(
            new BoxCollider
            {
                IsTrigger = true,
                Center = reach.Center,
                Size = reach.Size,
            }
        );
        peephole.Tag = "MainCamera";
        return place.Add(
            new HidingSpot
            {
                thing = thing,
                closet = thing.Get<ClosetDoorsOpen>(),
                called = called,
                hidingCamera = peephole.Add<Camera>(),
                spawnPoint = place.Part("Exit", exit, yaw),
            }
        );
    }
}
