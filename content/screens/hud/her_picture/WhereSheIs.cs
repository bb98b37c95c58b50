using Content.HouseParts;
using static InLevel;

namespace Content.Screens;

/// <summary>The tag on her picture: names the room that she is in, and says when she is after him.</summary>
sealed class WhereSheIs : Component
{
    const string Outdoors = "Garden";

    /// Only after this long outside all rooms is she said to be outdoors, because while she walks through a doorway she is in no room.
    const float SecondsInDoorway = 0.8f;

    /// Her next room is named this long before she comes through its door.
    const float SecondsAhead = 0.45f;

    /// What she says when she has lost sight of him: a line for the boy, and one for the girl.
    static readonly string[] wonders = ["\"Where is he?\"", "\"Where is she?\""];

    float outdoorsFrom;

    public static string NameOf(Room room) => Plan.Of(room).Title;

    /// Updates the tag at once. Otherwise, for a moment after a film, it would show what she was doing before the film.
    protected override void OnEnabled() => OnFrame();

    protected override void OnFrame()
    {
        if (GameManager.Instance?.neighbor is not { } her || !her.Exists())
            return;
        var label = Get<Label>()!;
        if (Hub.neighbourController.isAlert)
            label.Text = Hub.neighbourController.HasLostSight ? wonders[PreferenceManager.CurrentCharacterIndex] : "Sees you!";
        else if (RoomAhead(her) is { } room)
        {
            label.Text = IsOnStairs(her, room) ? "Stairs" : NameOf(room);
            outdoorsFrom = Time.RealNow + SecondsInDoorway;
        }
        else if (Time.RealNow >= outdoorsFrom)
            label.Text = Outdoors;
    }

    /// <summary>True if she is between the floors. A player hiding upstairs needs to know that she is no longer down in the hall.</summary>
    static bool IsOnStairs(SceneObject her, Room room) =>
        (room.Name == Plan.Hall.Name || room.Name == Plan.Landing.Name) && her.Position.Y is > 0.3f and < (float)Plan.StoreyHeight - 0.3f;

    static Room? RoomAhead(SceneObject her)
    {
        var chest = her.Position + Vector3.UnitY;
        return Room.At(chest + (her.Get<Agent>()?.Velocity ?? default) * SecondsAhead) ?? Room.At(chest);
    }
}
