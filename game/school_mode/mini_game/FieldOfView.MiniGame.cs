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
