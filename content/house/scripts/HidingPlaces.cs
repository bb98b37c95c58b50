using static Content.HouseParts.Parts;

namespace Content.HouseParts;

/// <summary>Where the player can hide: in the wardrobe of the dressing room, behind the living room's curtain, under the guest bed, and in the bushes before the house.</summary>
static class HidingPlaces
{
    /// <param name="Called">Where he is then, as an instruction says it.</param>
    /// <param name="Reach">From where he can slip in: the middle and size of a box before the thing.</param>
    /// <param name="Peeps">The eye that looks out, and which way.</param>
    /// <param name="Out">Where he comes out.</param>
    sealed record HidingPlace(string Room, string Thing, string Called, Box Reach, Vector3 Peeps, Vector3 Out, float Yaw = 0);

    static readonly HidingPlace[] all =
    [
        Wardrobe("DressingRoom", "HidingWardrobe", "in the dark wardrobe of the dressing room"),
        new(
            "Living",
            "CurtainNiche",
            "behind the curtain in the living room",
            Around(new(0.1f, 1, 0.35f), new(1, 2, 0.6f)),
            new(0.3f, 1.05f, 0.55f),
            new(0.35f, 0, 0.55f),
            35
        ),
        new(
            "GuestRoom",
            "Bed",
            "under the guest bed",
            Around(new(0, 0.5f, 1.3f), new(2.6f, 1, 3.0f)),
            new(0, 0.25f, 2.12f),
            new(0, 0, 2.6f)
        ),
        new(
            "FrontGarden",
            "Bushes",
            "in the bushes of the front garden",
            Around(new(0, 1, 0), new(3.6f, 2, 3.2f)),
            new(0, 0.8f, -1),
            new(0, 0, -1.4f),
            180
        ),
    ];

    static HidingPlace Wardrobe(string room, string thing, string called) =>
        new(room, thing, called, Around(new(0, 1, 1), new(1.7f, 2, 1.6f)), new(0, 1.05f, 0.62f), new(0, 0, 1));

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
            Add(thing, place.Called, place.Reach, place.Peeps, place.Out, place.Yaw);
        }
    }

    /// <summary>Makes a hiding place of a thing; a level can bring one of its own.</summary>
    public static void Add(SceneObject thing, string called, Box reach, Vector3 peeps, Vector3 exit, float yaw = 0)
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
        place.Add(
            new HidingSpot
            {
                called = called,
                hidingCamera = peephole.Add<Camera>(),
                spawnPoint = place.Part("Exit", exit, yaw),
            }
        );
    }
}
