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

    /// <summary>The parts of her that thrown things hit.</summary>
    [Required]
    public Collider head = null!,
        torso = null!;

    /// What she was holding. It is hidden from the moment of the hit, because she needs her hands.
    readonly List<Model> putAway = [];

    bool isHit;

    static NeighbourController She => Hub.neighbourController;

    public bool IsOn => lens.Object.Active;

    /// <summary>Called when a thrown thing has left the player's hand. Begins a film only if the thing is going to hit her.</summary>
    public void Follows(ItemCollection thing)
    {
        if (
            IsOn
            || !MayBegin
            || thing.Get<ItemHitReaction>() is not { IsFelt: true } hit
            || SecondsToHer(thing, hit.IsFeltOnBody) is not { } flight
        )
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

    /// <summary>Follows the thing along its path until it touches her or anything else.
    /// She won't have moved by then, because the film holds her.</summary>
    /// <returns>Null if the thing will fall short, miss her, hit something else first, or bounce off unfelt.</returns>
    float? SecondsToHer(ItemCollection thing, bool isFeltOnBody)
    {
        var shape = thing.objectCollider!.WorldBounds;
        var radius = MathF.Min(shape.Size.X, MathF.Min(shape.Size.Y, shape.Size.Z)) / 2;
        var flight = new Flight(shape.Center, thing.Get<Body>()!.Velocity, radius, Layers.SolidTo(thing.Object.Layer));
        for (var seconds = 0f; seconds < LongestFlight && !flight.IsStopped; seconds += Time.PhysicsStep)
        {
            flight.Step();
            if (Touches(head) || isFeltOnBody && Touches(torso))
                return seconds;
        }
        return null;

        bool Touches(Collider part) => Vector3.Distance(part.Nearest(flight.At), flight.At) < radius;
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
