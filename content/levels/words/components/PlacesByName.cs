using Content.HouseParts;

namespace Content.Levels;

/// <summary>Describes where a thing is, for the hints: the name of the room or garden, and how to get there.</summary>
sealed class PlacesByName : Whereabouts
{
    public override string Of(Vector3 place) => At(place).Called + WayTo(place);

    public override string WayTo(Vector3 place)
    {
        var there = At(place);
        return there.Way == "" || there == At(InLevel.Player.Position) || !BeginsNear(there.Way) ? "" : ". " + there.Way;
    }

    /// <summary>Directions "from the front door" only help a player who is there or in the hall.
    /// Elsewhere there may be a shorter way, and the footprints take it.</summary>
    static bool BeginsNear(string way)
    {
        const float Near = 7;
        var he = InLevel.Player.Position;
        foreach (var (from, door) in starts)
            if (way.StartsWith(from))
                return Vector3.Distance(LevelWords.Doorway(door).At, he) < Near
                    || Room.At(he + Vector3.UnitY) is { } room && Plan.Of(room) == Plan.Hall;
        return true;
    }

    static readonly (string, Door)[] starts = [("From the front door", Door.Front), ("From the back door", Door.Back)];

    static (string Called, string Way) At(Vector3 place)
    {
        var above = place + 0.3f * Vector3.UnitY;
        // A thing on a threshold is in no room, only beside one.
        if ((Room.At(above) ?? World.FindAll<Room>().Find(room => room.IsBeside(above))) is { } room)
            return (Plan.Of(room).Called, Plan.Of(room).Way);
        return place.Z > Plan.North ? ("the front garden", "")
            : place.Z < Plan.South ? ("the back garden", "")
            : place.X < Plan.West ? ("the side garden", "From the gate: on the right")
            : ("the drive beside the house", "");
    }
}
