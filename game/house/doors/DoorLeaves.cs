/// <summary>The one or two leaves of a door or cage, with the movements and sounds that they make.</summary>
/// <param name="Slides">True if the leaves slide aside. Their poses are then positions, not angles.</param>
readonly record struct DoorLeaves(SceneObject? First, SceneObject? Second, bool Slides = false)
{
    /// <summary>Whether doors open for the teacher. In a match between two people, a door moves only when one of them uses it.</summary>
    public static bool YieldToHer => CentralVariables.GAME_TYPE == CentralVariables.gType.single || CentralVariables.isLocalMultiplayer;

    public IEnumerable<SceneObject> Each => new[] { First, Second }.Where(leaf => leaf.Exists())!;

    public void Open(Vector3 first, Vector3 second, float seconds)
    {
        Move(First, first, seconds);
        Move(Second, second, seconds);
    }

    public void Close(Vector3 first, Vector3 second, float seconds)
    {
        Move(First, first, seconds);
        Move(Second, second, seconds);
        foreach (var leaf in Each)
            leaf.Get<Collider>()?.Enabled = true;
    }

    /// <summary>Turns the two leaves of a double door away from each other by a quarter turn, or back together.</summary>
    /// <param name="shut">The angles of the closed leaves, stored at the first swing, because later the leaves can be halfway open.</param>
    public void SwingApart(bool open, ref Vector3[]? shut)
    {
        shut ??= AnglesOf([First, Second]);
        var quarter = open ? new Vector3(0, 90, 0) : default;
        Turn([First, Second], [shut[0] - quarter, shut[1] + quarter]);
    }

    /// <summary>Shakes the leaves, because a padlock keeps them from opening.
    /// The padlock jumps about too, because the leaves' shaking hardly shows from the front.</summary>
    public void Rattle(SoundManager? sounds)
    {
        sounds?.PlaySound(SoundManager.SoundEfect.DOORSHAKESOUND);
        foreach (var leaf in Each)
        {
            Tween.ShakePosition(leaf, new(0, 0, 0.05f), new() { Time = 0.5f, Local = true });
            Tween.ShakeRotation(leaf, new(0, 4, 1.5f), new() { Time = 0.5f });
            foreach (var padlock in leaf.AllInChildren<Gloomhall_5.Padlock>())
                Tween.ShakeRotation(padlock.Object, new(0, 0, 40), new() { Time = 0.8f });
        }
    }

    public static void Creak(SoundManager? sounds, bool opens, bool isMainDoor)
    {
        if (isMainDoor)
            Logger.Log("Main Gate Sound Played");
        sounds?.PlaySound(
            (isMainDoor, opens) switch
            {
                (true, true) => SoundManager.SoundEfect.MAINDOOROPENSOUND,
                (true, false) => SoundManager.SoundEfect.MAINDOORCLOSESOUND,
                (false, true) => SoundManager.SoundEfect.OPEN_DOOR,
                (false, false) => SoundManager.SoundEfect.CLOSE_DOOR,
            }
        );
    }

    /// <summary>Switches on or off the triggers that decide which way a door opens. They are off while the door is open.</summary>
    public static void SwitchSides(SceneObject door, bool on)
    {
        foreach (var side in door.AllInChildren<OppositeSideDoorOpen>())
            side.Get<BoxCollider>()?.Enabled = on;
    }

    /// <summary>Returns the current angles of the leaves of a cupboard or window.</summary>
    public static Vector3[] AnglesOf(SceneObject?[] leaves) => [.. leaves.Select(leaf => leaf?.LocalAngles ?? default)];

    public static void Turn(SceneObject?[] leaves, Vector3[] angles)
    {
        for (var i = 0; i < leaves.Length; i++)
            if (leaves[i] is { IsDestroyed: false } leaf)
                Tween.Rotate(leaf, angles.ElementAtOrDefault(i), new() { Local = true });
    }

    /// <summary>Opens a single leaf by a quarter turn.</summary>
    public static void SwingOpen(SceneObject? leaf) => Turn([leaf], [new(0, 90, 0)]);

    void Move(SceneObject? leaf, Vector3 pose, float seconds)
    {
        if (!leaf.Exists())
            return;
        var options = new TweenOptions { Time = seconds, Local = true };
        if (Slides)
            Tween.Move(leaf, pose, options);
        else
            Tween.Rotate(leaf, pose, options);
    }
}
