// Heads that look after the player, and fish.

/// <summary>A portrait whose eyes follow the player.</summary>
public class LootAtPlayer : Component
{
    /// <summary>
    /// True waits for the next frame between turns, false for the end of the current one.
    /// </summary>
    public bool ApplyInUpdate;
    public float InitialWaitInSeconds;
    public bool FreezeX, FreezeY, FreezeZ;

    protected override void OnStart() => Run(LookAtRoutine());

    public IEnumerator<Wait> LookAtRoutine()
    {
        // Looked up once, before the wait. If nothing has the tag at that moment, the loop below
        // never begins.
        var player = World.WithTag(Constant.TAG.PLAYER);
        yield return Wait.Seconds(InitialWaitInSeconds);
        while (player.Exists())
        {
            Vector3 now = Object.Angles, wanted = Turn.Angles(Turn.Towards(player.Position - Position));
            // The full aim is worked out first, then each frozen axis keeps its present angle.
            // With X and Z frozen, the head turns by Y alone.
            Object.Angles = new(FreezeX ? now.X : wanted.X, FreezeY ? now.Y : wanted.Y, FreezeZ ? now.Z : wanted.Z);
            yield return ApplyInUpdate ? Wait.NextFrame : Wait.EndOfFrame;
        }
    }
}

/// <summary>
/// Turns myHead late in each frame, either to the player's raycast point or to target, then adds a
/// fixed offset.
/// </summary>
public class MakeMySelfLookToObject : Component
{
    public bool lookAtPlayer = true;
    public SceneObject? target, myHead;
    public Vector3 offset;

    protected override void OnLateFrame()
    {
        // Without a game manager or player controller this is null, and the check below leaves the
        // head alone.
        var seen = lookAtPlayer ? GameManager.Instance?.playerController?.playerPointForRaycasrFromEnemy : target;
        if (!myHead.Exists() || !seen.Exists()) return;
        myHead.LookAt(seen.Position);
        // LookAt has just set the rotation anew, so the offset is added once per frame and doesn't
        // pile up.
        myHead.Rotation *= Turn.Of(offset);
    }
}

/// <summary>A fish that swims from place to place, and to food as soon as there is some.</summary>
public class PiranaMove : Component
{
    public float moveSpeed = 3;
    public SceneObject? character, CurrentRedirectPoint;
    public float timetoNextRedirect = 5;
    public bool redDirecting = true;
    public SceneObject?[] PiranaRedirects = [];

    protected override void OnStart()
    {
        // With an empty list this is null, and the fish stays still until food gives it a point.
        CurrentRedirectPoint = PiranaRedirects.FirstOrDefault();
        Every(nameof(PiranaRedirectsManipulation), 1, timetoNextRedirect);
    }

    protected override void OnFrame()
    {
        if (!character.Exists() || !CurrentRedirectPoint.Exists()) return;
        var way = CurrentRedirectPoint.Position - character.Position;
        // Turns by a share of the remaining angle: at 0.02 seconds a frame, 3 * 0.02 = 6%. The cap
        // of 1 stops a long frame from turning too far.
        if (way.LengthSquared() > 1e-6f) character.Rotation = Quaternion.Slerp(character.Rotation, Turn.Towards(way), Math.Min(1, 3 * Time.Delta));
        // Swims along its own heading, not straight at the point, so it takes a curve while still
        // turning.
        character.Position += character.Forward * (moveSpeed * Time.Delta);
    }

    public void PiranaRedirectsManipulation()
    {
        // Food clears redDirecting. From then on this repeated call must not replace the food as
        // the goal.
        if (!redDirecting || PiranaRedirects.Length == 0) return;
        // The whole list goes off first, so that just the point chosen next is showing. The same
        // point may be chosen twice running.
        DelayedSwitch.Now(PiranaRedirects, false);
        CurrentRedirectPoint = Chance.Of(PiranaRedirects);
        if (CurrentRedirectPoint.Exists()) CurrentRedirectPoint.Active = true;
    }
}

/// <summary>Food in the water.</summary>
public class PiranaFishRedirectWithFood : Component
{
    public SceneObject?[] piranafishes = [];

    protected override void OnEnabled()
    {
        // Clearing redDirecting keeps the fish's timer from choosing another point. The three
        // values stay set, as nothing here restores them.
        foreach (var each in piranafishes)
            if (each?.Get<PiranaMove>() is { } fish) (fish.redDirecting, fish.CurrentRedirectPoint, fish.moveSpeed) = (false, Object, 5);
    }
}
