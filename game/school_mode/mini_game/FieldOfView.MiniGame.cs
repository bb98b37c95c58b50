using static badStundent.InSchool;

namespace badStundent;

/// <summary>Who is in her way in the mini game, or comes too close, gets her hand. She announces it, and whoever steps aside in time gets nothing.</summary>
public partial class FieldOfView
{
    const float SparesHimFor = 4;

    /// <summary>Seconds that he has from her sign to her hand, and those of them for which she stands before him at least.</summary>
    const float WarnsFor = 2,
        StandsFor = 0.5f;

    /// <summary>He has had his slap or got away from it, and is given time.</summary>
    public bool playerSlap;

    /// <summary>The classmate whom her hand is about to meet; nobody when it is the player.</summary>
    [Fresh]
    public KidHitReaction? slapped;

    float warnedFor;

    /// <summary>Where he stood when she gave her sign.</summary>
    Vector3 aimedAt;

    /// <summary>She comes for the player, and has a sign over her head that says so.</summary>
    public bool IsComing { get; private set; }

    protected override void OnFrame()
    {
        if (!locomotion.isMiniGame)
            return;
        // What is filmed may still hit her, and afterwards he has all his time again.
        Warn(!IsFilming && MindsHim && (locomotion.StandsBeforeHim || IsWithinReach || IsInHerWay));
        if (!IsComing)
            return;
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

    /// <summary>Whom she has just walked past, she doesn't see.</summary>
    bool IsWithinReach => WayToHim.Length() < AiLocomotion.ArmsLength && Vector3.Dot(WayToHim, locomotion.NavAgent.Velocity) >= 0;

    /// <summary>She will walk into him. Whom she is leaving, she won't.</summary>
    bool IsInHerWay =>
        locomotion.TeacherState == TeacherState.Walk
        && locomotion.NavAgent.WayTo(Hub.player.Position, within: AiLocomotion.ArmsLength - 0.1f) is > 0 and < 3;

    /// <summary>Whichever way: she may come from where he isn't looking.</summary>
    bool HasSteppedAside => Vector3.Distance(Hub.player.Position, aimedAt) > 0.5f;

    void Warn(bool comes)
    {
        // Turning to him, she drops whatever she had about her.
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
