using static badStundent.InSchool;

namespace badStundent;

/// <summary>In the mini game, the teacher slaps the player if he is in her way or comes too close.
/// She warns him first, and if he steps aside in time, nothing happens.</summary>
public partial class FieldOfView
{
    const float SparesHimFor = 4;

    /// <summary>In seconds: the time from her warning to the slap, and the minimum time that she stands in front of him first.</summary>
    const float WarnsFor = 2,
        StandsFor = 0.5f;

    /// <summary>True for a while after he has been slapped or has got away. During that time she leaves him alone.</summary>
    public bool playerSlap;

    /// <summary>The classmate whom she is about to slap, or null if it is the player.</summary>
    [Fresh]
    public KidHitReaction? slapped;

    float warnedFor;

    /// <summary>Where he was standing when she gave her warning.</summary>
    Vector3 aimedAt;

    /// <summary>True while she is coming for the player. A sign above her head says so.</summary>
    public bool IsComing { get; private set; }

    protected override void OnFrame()
    {
        if (!locomotion.isMiniGame)
            return;
        // She doesn't come during a film, because the throw that it shows may still hit her.
        // After the film he gets the full warning again.
        var couldCome = !IsFilming && MindsHim;
        var wasComing = IsComing;
        Warn(couldCome && (locomotion.StandsBeforeHim || IsWithinReach || IsInHerWay));
        if (!IsComing)
        {
            // He has got out of her way before she reached him. She walks on, and doesn't turn on him as she passes.
            if (wasComing && couldCome)
                SpareHim();
            return;
        }
        if (HasSteppedAside)
            LoseHim();
        else if (!locomotion.StandsBeforeHim && IsWithinReach)
        {
            locomotion.StopBefore(Hub.player);
            warnedFor = MathF.Min(warnedFor, WarnsFor - StandsFor);
        }
        else if (locomotion.StandsBeforeHim && warnedFor > WarnsFor && !Thrower.IsThrowing)
            Slap();
    }

    bool MindsHim => !playerSlap && !Hub.isHitByAi && !IsBossFight && (!locomotion.IsDistracted || locomotion.StandsBeforeHim);

    Vector3 WayToHim => (Hub.player.Position - locomotion.Position) with { Y = 0 };

    /// <summary>Whether she can reach him. Once she has walked past him, she no longer sees him.</summary>
    bool IsWithinReach => WayToHim.Length() < AiLocomotion.ArmsLength && Vector3.Dot(WayToHim, locomotion.NavAgent.Velocity) >= 0;

    /// <summary>Whether she is about to walk into him.</summary>
    bool IsInHerWay =>
        locomotion.TeacherState == TeacherState.Walk
        && locomotion.NavAgent.WayTo(Hub.player.Position, within: AiLocomotion.ArmsLength - 0.1f) is > 0 and < 3;

    /// <summary>Whether he has stepped aside. Any direction counts, because he may not see where she is coming from.</summary>
    bool HasSteppedAside => IsAside(Hub.player.Position, by: 0.5f);

    bool IsAside(Vector3 place, float by) => Vector3.Distance(place with { Y = 0 }, aimedAt with { Y = 0 }) > by;

    /// <summary>Whether nothing keeps him from stepping out of her way in a direction, such as a desk, a classmate or a wall.</summary>
    public bool CanStepAside(Vector3 direction) => IsAside(Hub.player.Get<Walker>()!.WouldReach(direction * 1.2f), by: 0.55f);

    void Warn(bool comes)
    {
        // The icon is set in every frame, because turning towards him hides all effects on her, including this one.
        if (comes || IsComing)
            locomotion.teacherAnimHandler.SetRedAlertIcon(comes ? 1 : 0);
        warnedFor += Time.Delta;
        if (comes && !IsComing)
        {
            warnedFor = 0;
            aimedAt = Hub.player.Position;
            EmojiSpawner.instance?.Clear(locomotion.Object);
            locomotion.PlayAlertAudio();
        }
        IsComing = comes;
    }

    void LoseHim()
    {
        locomotion.GiveUp();
        SpareHim();
    }

    void SpareHim()
    {
        playerSlap = true;
        Later(nameof(MindHimAgain), SparesHimFor);
    }

    void TouchInMiniGame(Collider other)
    {
        if (Hub.isHitByAi && !locomotion.IsDistracted && !IsBossFight && KidOf(other) is { } kid)
            SlapKid(kid);
    }

    public void Slap()
    {
        slapped = null;
        locomotion.Slap();
        playerSlap = true;
        Ui.temper.ReduceDamage(30);
        Later(nameof(AngryUI), 2);
        SchoolFilm.Play(Hub.slapFilm!, doubled: Hub.teacher);
    }

    public void SlapKid(KidHitReaction kid)
    {
        Hub.isHitByAi = false;
        slapped = kid;
        locomotion.TurnAndSlap(kid.kidLocomotion.Object);
    }

    public void AngryUI() => Ui.miniGame.LostTeacherAngry();

    public void LetHimGo()
    {
        locomotion.LeaveHimRoom();
        Later(nameof(MindHimAgain), SparesHimFor);
    }

    void MindHimAgain() => playerSlap = false;
}
