using Content.HouseParts;

namespace Content.Levels;

/// <summary>Describes where a thing is, for the hints: the name of the room or garden, and how to get there.</summary>
sealed class PlacesByName : Whereabouts
{
    /// <param name="Room">Null for the gardens.</param>
    readonly record struct Area(string Called, string Way, RoomPlan? Room = null);

    static readonly Area frontGarden = new("the front garden", ""),
        backGarden = new("the back garden", ""),
        sideGarden = new("the side garden", "Facing the front door: on the right"),
        drive = new("the drive beside the house", "Facing the front door: on the left");

    /// The floor that the player was on before he entered the hall. It decides which way he faces there.
    Storey? cameFrom;

    protected override void OnStart() => Every(nameof(Follow), 0.5f, 0.5f);

    void Follow()
    {
        if (GameManager.Instance is not { player: { } he })
            return;
        var room = Around(he.Position + Vector3.UnitY) is { } inside ? Plan.Of(inside) : null;
        if (room != Plan.Hall)
            cameFrom = room?.Storey;
    }

    public override string NameOf(Vector3 place) => At(place).Called;

    public override string WayTo(Vector3 place)
    {
        var guide = FootstepsGuideManager.instance;
        if (guide is { LeadsHim: true, IsFollowed: true })
            return "";
        Area there = At(place),
            here = At(InLevel.Player.Position);
        // Rooms have signs, but nothing tells him which garden he is in.
        if (there == here)
            return there == sideGarden ? ". You are in that garden now" : "";
        // Directions to a garden or a hut begin at the house, so they would only confuse him in another garden.
        if (here.Room == null && here != frontGarden && there.Room is not { Elsewhere: null })
            return "";
        Follow();
        var comesDown = cameFrom == Storey.Upper && there.Room is { Storey: not Storey.Upper };
        var way = there.Room?.WayFrom(comesDown ? Storey.Upper : here.Room?.Storey) ?? there.Way;
        if (comesDown && here.Room == Plan.Hall)
            way = way.Replace("Go downstairs, then", "Go").Replace("Downstairs", "From the foot of the stairs");
        // Footprints may take another way than the directions, and nobody has to remember them.
        return way == "" ? ""
            : guide is { LeadsHim: true } ? ". Follow the footprints"
            : ". " + way;
    }

    static Area At(Vector3 place)
    {
        if (Around(place + 0.3f * Vector3.UnitY) is { } room)
            return new(Plan.Of(room).Called, "", Plan.Of(room));
        return place.Z > Plan.North ? frontGarden
            : place.Z < Plan.South ? backGarden
            : place.X < Plan.West ? sideGarden
            : drive;
    }

    /// <summary>A thing on a threshold is in no room, only beside one. The same is true for a player halfway down the stairs.</summary>
    static Room? Around(Vector3 place) => Room.At(place) ?? World.FindAll<Room>().Find(room => room.IsBeside(place));
}
