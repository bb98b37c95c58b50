using static badStundent.InSchool;

namespace badStundent;

/// <summary>Whom she touches in the mini game, she slaps.</summary>
public partial class FieldOfView
{
    const float SparesHimFor = 4;

    /// <summary>He has had his slap, and is given time to get away.</summary>
    public bool playerSlap;

    /// <summary>The classmate whom her hand is about to meet; nobody when it is the player.</summary>
    [Fresh]
    public KidHitReaction? slapped;

    /// <summary>She comes for the player, and has a sign over her head that says so.</summary>
    public bool IsComing { get; private set; }

    protected override void OnFrame()
    {
        if (!locomotion.isMiniGame)
            return;
        var comes = !IsBossFight && ComesForHim();
        // Turning to him, she drops whatever she had about her.
        if (comes || IsComing)
            locomotion.teacherAnimHandler.SetRedAlertIcon(comes ? 1 : 0);
        if (comes == IsComing)
            return;
        IsComing = comes;
        if (!comes)
            return;
        EmojiSpawner.instance?.Clear(locomotion.Object);
        locomotion.PlayAlertAudio();
    }

    bool ComesForHim()
    {
        const float Near = 3,
            Beside = 1.2f,
            Ahead = 0.75f;
        if (playerSlap || Hub.isHitByAi || IsFilming || locomotion.IsDistracted && !IsComing)
            return false;
        var way = (Hub.player.Position - locomotion.Position) with { Y = 0 };
        return way.Length() < Beside || way.Length() < Near && Vector3.Dot(Vector3.Normalize(way), locomotion.Object.Forward) > Ahead;
    }

    void TouchInMiniGame(Collider other)
    {
        if (locomotion.IsDistracted || IsBossFight)
            return;

        if (other.Tag == PlayerTag && !playerSlap && !Hub.isHitByAi)
            Slap();
        else if (Hub.isHitByAi && KidOf(other) is { } kid)
            SlapKid(kid);
    }

    public void Slap()
    {
        slapped = null;
        locomotion.TurnAndSlap(Hub.player, Punish);
    }

    public void SlapKid(KidHitReaction kid)
    {
        Hub.isHitByAi = false;
        slapped = kid;
        locomotion.TurnAndSlap(kid.kidLocomotion.Object);
    }

    void Punish()
    {
        playerSlap = true;
        Ui.temper.ReduceDamage(30);
        Later(nameof(AngryUI), 2);
        SchoolFilm.Play(Hub.slapFilm!, doubled: Hub.teacher);
    }

    public void AngryUI() => Ui.miniGame.LostTeacherAngry();

    public void LetHimGo()
    {
        locomotion.LeaveHimRoom();
        Later(nameof(MindHimAgain), SparesHimFor);
    }

    void MindHimAgain() => playerSlap = false;
}
