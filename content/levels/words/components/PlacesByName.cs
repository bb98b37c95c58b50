using Content.HouseParts;

namespace Content.Levels;

/// <summary>Describes where a thing is, for the hints: the name of the room or garden, and how to get there.</summary>
sealed class PlacesByName : Whereabouts
{
    const float EverySeconds = 0.5f;

    readonly record struct Area(string Called, string Way, string WayDown = "");

    static readonly Area frontGarden = new("the front garden", ""),
        backGarden = new("the back garden", ""),
        sideGarden = new("the side garden", "Facing the front door: on the right"),
        drive = new("the drive beside the house", "Facing the front door: on the left");

    /// `comesDown` is true while the player needs directions from upstairs: until he has come down and left the hall.
    bool isUpstairs,
        comesDown;

    protected override void OnStart() => Every(nameof(Follow), EverySeconds, EverySeconds);

    void Follow()
    {
        if (GameManager.Instance is not { player: { } he })
            return;
        var room = Around(he.Position + Vector3.UnitY) is { } inside ? Plan.Of(inside) : null;
        isUpstairs = room is { Storey: Storey.Upper };
        comesDown = isUpstairs || comesDown && room == Plan.Hall;
    }

    public override string Of(Vector3 place) => At(place).Called + WayTo(place);

    public override string WayTo(Vector3 place)
    {
        Follow();
        Area there = At(place),
            here = At(InLevel.Player.Position);
        // Rooms have signs, but nothing tells him which garden he is in.
        if (there == here)
            return there == sideGarden ? ". You are in that garden now" : "";
        if (isUpstairs && there.Called == Plan.Landing.Called)
            return ". Just outside this room";
        if (comesDown && there.WayDown != "")
            return ". " + there.WayDown;
        return there.Way == "" || !BeginsNear(there.Way) ? "" : ". " + there.Way;
    }

    /// <summary>Directions "from the front door" only help a player who is there or in the hall.
    /// Elsewhere there may be a shorter way, and the footprints take it.</summary>
    static bool BeginsNear(string way)
    {
        const float Near = 7,
            SameFloor = 1.5f;
        var he = InLevel.Player.Position;
        foreach (var (from, door) in starts)
            if (way.StartsWith(from))
                return MathF.Abs(he.Y - LevelWords.Doorway(door).At.Y) < SameFloor
                        && Vector3.Distance(LevelWords.Doorway(door).At, he) < Near
                    || Room.At(he + Vector3.UnitY) is { } room && Plan.Of(room) == Plan.Hall;
        return true;
    }

    static readonly (string, Door)[] starts = [("From the front door", Door.Front), ("From the back door", Door.Back)];

    static Area At(Vector3 place)
    {
        if (Around(place + 0.3f * Vector3.UnitY) is { } room)
            return new(Plan.Of(room).Called, Plan.Of(room).Way, Plan.Of(room).WayDown);
        return place.Z > Plan.North ? frontGarden
            : place.Z < Plan.South ? backGarden
            : place.X < Plan.West ? sideGarden
            : drive;
    }

    /// <summary>A thing on a threshold is in no room, only beside one. The same is true for a player halfway down the stairs.</summary>
    static Room? Around(Vector3 place) => Room.At(place) ?? World.FindAll<Room>().Find(room => room.IsBeside(place));
}
