using Gloomhall_5;
using static InLevel;

/// <summary>The film of a throw at her: the thing flies at her in slow motion and hits her, and the camera lingers on her face.
/// Then the player looks through his own eyes again.</summary>
/// <remarks>While he can't see where he is, she doesn't come nearer, see him or catch him, and no clock runs.</remarks>
public class ThrowFilm : Component
{
    const float SlowMotion = 0.35f,
        LongestFlight = 1,
        Late = 0.15f,
        TimeToRun = 0.7f,
        Impact = 0.55f,
        Reaction = 2.3f;

    [Required]
    public Viewfinder lens = null!;

    /// What she was holding. It is hidden from the moment of the hit, because she needs her hands.
    readonly List<Model> putAway = [];

    bool isHit;

    static NeighbourController She => Hub.neighbourController;

    public bool IsOn => lens.Object.Active;

    /// <summary>Called when a thrown thing has left the player's hand. Begins a film only if the thing is going to hit her.</summary>
    public void Follows(ItemCollection thing)
    {
        if (IsOn || !MayBegin || thing.Get<ItemHitReaction>() is not { } hit || SecondsToHer(thing, hit.FeltBelowFace) is not { } flight)
            return;
        TakeScreen();
        isHit = false;
        Time.Hold(this, SlowMotion);
        lens.Show(
            new()
            {
                // Shows her unsuspecting face, with the thing coming from behind it or from the side.
                things = [thing.Object],
                from = 38,
                fromEitherSide = true,
                above = 2,
            },
            She.Object
        );
        Run(AwaitHit(flight));
    }

    /// <summary>Called when the thing hits her. Ends the slow motion and moves the camera close to her face.</summary>
    public void Hits()
    {
        if (!IsOn || isHit)
            return;
        isHit = true;
        Time.Release(this);
        lens.Shake(4);
        EmptyHerHands();
        Run(ShowHerFace());
    }

    void EmptyHerHands()
    {
        foreach (var held in She.enemyAnimationEvents.holdingItemsList)
            if (
                held is { Active: true }
                && held.Exists()
                && held.Get<EnemyHandObject>()?.bodyPartToAttachWith is CustomBodyParts.LeftHand or CustomBodyParts.RightHand
            )
                putAway.AddRange(held.AllInChildren<Model>());
        SeesWhatSheHeld(false);
    }

    void SeesWhatSheHeld(bool isSeen)
    {
        foreach (var look in putAway)
            if (look.Exists())
                look.Enabled = isSeen;
    }

    IEnumerator<Wait> ShowHerFace()
    {
        yield return Wait.Seconds(Impact);
        // Shows her from where the thing came from, because by now she has turned that way.
        lens.Show(
            new()
            {
                framing = Framing.Face,
                from = Beside(18),
                above = 2,
                room = 1.15f,
                travels = true,
            },
            She.Object
        );
        yield return Wait.Seconds(Reaction);
        End();
    }

    IEnumerator<Wait> AwaitHit(float flight)
    {
        yield return Wait.Seconds(flight + Late);
        if (!isHit)
            End();
    }

    static bool MayBegin =>
        CentralVariables.GAME_TYPE == CentralVariables.gType.single
        && !She.HoldsHim
        && !She.wayPointMovement.IsFilmed
        && !Hub.mhud.isLevelCompleted
        && Time.Scale == 1;

    /// <returns>Null if the thing will fall short, miss her, or bounce off unfelt.</returns>
    static float? SecondsToHer(ItemCollection thing, float feltBelowFace)
    {
        const float Height = 1.95f,
            Aside = 0.35f;
        var speed = thing.Get<Body>()!.Velocity;
        var ahead = speed with { Y = 0 };
        var seconds = Vector3.Dot(She.Position - thing.Position, ahead) / MathF.Max(ahead.LengthSquared(), 1e-3f);
        if (seconds is < 0 or > LongestFlight)
            return null;
        var off = thing.Position + speed * seconds + Physics.Gravity * (seconds * seconds / 2) - She.Position;
        var lowest = MathF.Max(0, She.face.Position.Y - She.Position.Y - feltBelowFace);
        return off.Y > lowest && off.Y < Height && (off with { Y = 0 }).Length() < Aside ? seconds : null;
    }

    /// <summary>The direction from her to the player, relative to where she is facing, turned by this many degrees.</summary>
    static float Beside(float degrees) => Turn.PitchYaw(Hub.player!.Position - She.Position).Yaw - She.Object.Angles.Y + degrees;

    void TakeScreen()
    {
        She.wayPointMovement.TakeScreen(this);
        lens.Object.Active = true;
        Hub.levelTimer?.PauseTimer();
        She.NavAgent.IsHeld = true;
    }

    void End()
    {
        if (!IsOn)
            return;
        StopAll();
        Time.Release(this);
        SeesWhatSheHeld(true);
        putAway.Clear();
        lens.Object.Active = false;
        Hub.levelTimer?.ResumeTimer();
        She.NavAgent.IsHeld = false;
        She.wayPointMovement.LeaveScreen(this);
    }

    protected override void OnFrame()
    {
        if (!IsOn)
            return;
        var sight = She.alert.lineOfSight;
        sight.DazedUntil = MathF.Max(sight.DazedUntil, Time.Now + TimeToRun);
        // If the level has ended, its own film takes over.
        if (She.wayPointMovement.IsFilmed || Hub.mhud.isLevelCompleted)
            End();
    }

    /// <summary>Hides the use button, which would otherwise still be fading away over the film.</summary>
    protected override void OnLateFrame()
    {
        if (IsOn)
            Hub.mhud.interactButton.Get<FadeGroup>()!.Alpha = 0;
    }
}
