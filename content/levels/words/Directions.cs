using Content.HouseParts;

namespace Content.Levels;

/// <summary>How to get to places that the hints name, for somebody who has never been here.</summary>
static class Directions
{
    /// What the beginning of a hint names, and where that is.
    static readonly (string Place, string Is)[] ways =
    [
        // As seen from the head of the stairs.
        ("her bedroom", "Upstairs: ahead left"),
        ("the guest room", "Upstairs: ahead right"),
        ("the dressing room", "Upstairs: first right"),
        ("the bathroom", "Upstairs: back left"),
        ("the foster room", "Upstairs: far back left"),
        ("the children's room", "Upstairs: far back left"),
        ("the sweets room", "Upstairs: far back right"),
        ("the side garden", "From the gate: on the right"),
    ];

    /// <summary>A sentence to follow the place, or nothing where anybody would find it.</summary>
    public static string To(string place) =>
        Array.Find(ways, way => place.StartsWith(way.Place)) is { Place: not null } found ? $". {found.Is}" : "";

    static readonly Dictionary<string, string> rooms = new()
    {
        [Plan.Hall.Name] = "the hall",
        [Plan.Living.Name] = "the living room",
        [Plan.Study.Name] = "the study",
        [Plan.Kitchen.Name] = "the kitchen",
        [Plan.Dining.Name] = "the dining room",
        [Plan.Grading.Name] = "the grading room",
        [Plan.Landing.Name] = "the landing, upstairs",
        [Plan.Bedroom.Name] = "her bedroom",
        [Plan.Bathroom.Name] = "the bathroom",
        [Plan.FosterRoom.Name] = "the foster room",
        [Plan.GuestRoom.Name] = "the guest room",
        [Plan.DressingRoom.Name] = "the dressing room",
        [Plan.SweetsRoom.Name] = "the sweets room",
        [Plan.Cellar.Name] = "the cellar",
        [Plan.Lab.Name] = "the lab in the cellar",
        [Plan.SecretChamber.Name] = "the room behind the cellar wall",
        [Plan.Shed.Name] = "the shed in the back garden",
        [Plan.Sauna.Name] = "the sauna in the back garden",
        ["CellarStairs"] = "the cellar stairs",
    };

    /// <summary>What anybody would call the place, with the way to it.</summary>
    public static string NameOf(Vector3 place)
    {
        var above = place + 0.3f * Vector3.UnitY;
        // On a threshold it lies in no room, but beside one.
        var room = Room.At(above) ?? World.FindAll<Room>().Find(room => room.IsBeside(above));
        var name =
            room != null && rooms.TryGetValue(room.Name, out var indoors) ? indoors
            : place.Z > Plan.North ? "the front garden"
            : place.Z < Plan.South ? "the back garden"
            : place.X < Plan.West ? "the side garden"
            : "the drive beside the house";
        return name + To(name);
    }
}
