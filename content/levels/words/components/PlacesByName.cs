using Content.HouseParts;

namespace Content.Levels;

/// <summary>Tells hints where a thing is, in words: the name of the room or garden, and how to get there.</summary>
sealed class PlacesByName : Whereabouts
{
    public override string Of(Vector3 place) => At(place).Called + WayTo(place);

    public override string WayTo(Vector3 place)
    {
        var there = At(place);
        return there.Way == "" || there == At(InLevel.Player.Position) ? "" : ". " + there.Way;
    }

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
