namespace Content.Match;

/// <summary>The thief's hint: where to find what he needs next, a gift box or the way out.</summary>
sealed class PlanNow : Component
{
    [Required]
    public Label Says = null!;

    static GameManagerMultiplayer Match => GameManagerMultiplayer.Instance!;

    static readonly List<Vector3> way = [];

    /// <summary>The hint is updated all the time, because he reads it while he walks.</summary>
    protected override void OnEnabled() => Every(nameof(Look), 0, 0.5f);

    protected override void OnDisabled() => Cancel(nameof(Look));

    void Look() =>
        Says.Text = Constant.IsGiftBoxAlreadyCollected
            ? $"Out with it! {WayOut()}"
            : $"The nearest gift box is {Inside(Nearest(Match.mLevelDataMultiplayer.mCollectable))}. Take it with E.";

    static SceneObject Nearest(IEnumerable<SceneObject> things) =>
        things.MinBy(thing => Navigation.Metres(Match.mControlsAdapter!.Position, thing.Position))!;

    /// Says "upstairs" only if he is on another floor; otherwise, it would send him away from the gift box.
    static string Inside(SceneObject thing)
    {
        var isOnHisFloor = MathF.Abs(thing.Position.Y - Match.mControlsAdapter!.Position.Y) < 2;
        if (!isOnHisFloor && thing.Position.Y < -2)
            return "in the cellar, behind the door under the stairs";
        var room = Screens.WhereSheIs.NameOf(Room.At(thing.Position + Vector3.UnitY)!).ToLowerInvariant();
        return isOnHisFloor ? $"in the {room}, {Towards(thing)}" : $"upstairs, in the {room}";
    }

    static string WayOut() =>
        Match.mControlsAdapter!.Position.Y switch
        {
            > 2 => "Down the stairs, and to a green arrow outside.",
            < -2 => "Up the stairs, and to a green arrow outside.",
            _ => $"The nearest green arrow is {Towards(Nearest(Match.exitColliders.Children))}.",
        };

    /// <summary>The direction of the next corner on his way there, because there may be a wall straight ahead.</summary>
    static string Towards(SceneObject thing)
    {
        const float Corner = 1.5f;
        var eye = Match.myCam.Object;
        var steps = Navigation.Metres(Match.mControlsAdapter!.Position, thing.Position, way);
        var next = way.Find(corner => Vector3.Distance(corner with { Y = eye.Position.Y }, eye.Position) > Corner);
        var seen = Vector3.Transform((next == default ? thing.Position : next) - eye.Position, Quaternion.Inverse(eye.Rotation));
        var isAside = MathF.Abs(seen.X) > MathF.Abs(seen.Z);
        var first = (isAside, isAside ? seen.X > 0 : seen.Z > 0) switch
        {
            (true, true) => "to your right",
            (true, false) => "to your left",
            (false, true) => "straight ahead",
            (false, false) => "behind you",
        };
        return $"{steps:0} steps away, starting {first}";
    }
}
