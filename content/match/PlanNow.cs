namespace Content.Match;

/// <summary>The thief's hint: where the next thing is that he needs, a gift box or the way out with it.</summary>
sealed class PlanNow : Component
{
    [Required]
    public Label Says = null!;

    static GameManagerMultiplayer Match => GameManagerMultiplayer.Instance!;

    protected override void OnEnabled() =>
        Says.Text = Constant.IsGiftBoxAlreadyCollected
            ? $"Out with it! {WayOut()}"
            : $"The nearest gift box is {Inside(Nearest(Match.mLevelDataMultiplayer.mCollectable))}. Take it with E.";

    static SceneObject Nearest(IEnumerable<SceneObject> things) =>
        things.MinBy(thing => WarnsOfHer.Way(Match.mControlsAdapter!.Position, thing.Position))!;

    /// On his own floor "upstairs" would send him away from it.
    static string Inside(SceneObject thing)
    {
        var isOnHisFloor = MathF.Abs(thing.Position.Y - Match.mControlsAdapter!.Position.Y) < 2;
        if (!isOnHisFloor && thing.Position.Y < -2)
            return "in the cellar, behind the door under the stairs";
        var room = Screens.WhereSheIs.NameOf(Room.At(thing.Position + Vector3.UnitY)!).ToLowerInvariant();
        return $"{(isOnHisFloor ? Towards(thing) : "upstairs")}, in the {room}";
    }

    static string WayOut() =>
        Match.mControlsAdapter!.Position.Y switch
        {
            > 2 => "Down the stairs, and to a green arrow outside.",
            < -2 => "Up the stairs, and to a green arrow outside.",
            _ => $"The nearest green arrow is {Towards(Nearest(Match.exitColliders.Children))}.",
        };

    static string Towards(SceneObject thing)
    {
        var eye = Match.myCam.Object;
        var away = thing.Position - eye.Position;
        var seen = Vector3.Transform(away, Quaternion.Inverse(eye.Rotation));
        var isAside = MathF.Abs(seen.X) > MathF.Abs(seen.Z);
        var way = (isAside, isAside ? seen.X > 0 : seen.Z > 0) switch
        {
            (true, true) => "to your right",
            (true, false) => "to your left",
            (false, true) => "straight ahead",
            (false, false) => "behind you",
        };
        return $"{new Vector2(away.X, away.Z).Length():0} steps {way}";
    }
}
