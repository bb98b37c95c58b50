using static badStundent.InSchool;

namespace badStundent;

/// <summary>The teacher in the mini game. She doesn't chase anybody: she slaps people who come near, goes for the classmate
/// whom she blames, and throws things back in the end.</summary>
public partial class AiLocomotion
{
    public const float ArmsLength = 0.95f;
    const float HuntSeconds = 7;

    public SceneObject? classroomMiniGameBossModeWayPoints;

    void GoOnInMiniGame()
    {
        // She doesn't blame a classmate for the throw in the lesson, nor for anything in the boss fight.
        if (ConstantDivadizediGame.hitted || IsBossFight)
            Hub.kidToDetectTrans = null;
        ConstantDivadizediGame.hitted = false;
        Recover();
        Get<AIConeDetection>()!.DetectKid();
    }

    void Recover()
    {
        Hub.isHitByAi = false;
        ForgetPranks();
        Resize(1);
        StartDameVorla();
    }

    public void Hunt(SceneObject kid)
    {
        StopAllCorroutinesOfAI();
        Hub.isHitByAi = true;
        NavAgent.Speed = 1.2f;
        NavAgent.IsStopped = false;
        NavAgent.Destination = kid.Position;
        Later(nameof(Recover), HuntSeconds);
    }

    public void Shrink()
    {
        if (!Suffer("Shrunk"))
            return;
        Board.ToggleBackground(false);
        PlayDiscoDance();
        Resize(0.3f);
    }

    void Resize(float size)
    {
        Tween.Stop(NormalModel);
        Tween.On(NormalModel).Scale(new(size), 0.75f, Ease.OutBack);
    }

    /// <summary>Turns her towards somebody, and makes her slap him half a second later.</summary>
    public void TurnAndSlap(SceneObject victim)
    {
        if (StopBefore(victim, TeacherState.PerformReaction))
            this.After(0.5f, Slap);
    }

    /// <summary>True while she is standing in front of the player, about to slap him.</summary>
    public bool StandsBeforeHim => TeacherState == TeacherState.ChasePlayer;

    /// <summary>Makes her drop what she is doing and turn to the victim. Returns false if something else is keeping her busy.</summary>
    public bool StopBefore(SceneObject victim, TeacherState state = TeacherState.ChasePlayer)
    {
        if (!Hold(state))
            return false;
        animator.Act("Movement");
        Object.Face(victim.Position, seconds: 0.5f);
        KeepAtArmsLength(victim.Position);
        return true;
    }

    public void Slap()
    {
        TeacherState = TeacherState.PerformReaction;
        isSlapping = true;
        animator.Trigger("TeacherSlap");
    }

    /// <summary>
    /// Moves her back from somebody who has run into her. Otherwise he would stand in her skirt, and nobody would see her hand land.
    /// </summary>
    void KeepAtArmsLength(Vector3 victim)
    {
        var apart = (Position - victim) with { Y = 0 };
        if (apart.Length() is > 0 and < ArmsLength && Navigation.Nearest(victim + Vector3.Normalize(apart) * ArmsLength, 0.5f) is { } free)
            Object.Glide(free, 0.4f);
    }

    public void ResetAfterSlap() => Recover();

    /// <summary>Sends her to the far end of the room after she has slapped the player.</summary>
    public void LeaveHimRoom()
    {
        if (IsDistracted)
            return;
        Cancel(nameof(GetRandomWaypoint));
        HeadFor(wayPointsData.IndexOf(wayPointsData.MaxBy(place => Vector3.Distance(place.Position, Hub.player.Position))!), waits: false);
    }

    int AtTheBoard => wayPointsData.FindIndex(place => place.animationOnReach == Enemy_States.Task3);

    public bool WipesTheBoard => TeacherState == TeacherState.performTask && currentLocation == AtTheBoard;

    public void GoToTheBoard()
    {
        if (WipesTheBoard)
            return;
        Cancel(nameof(GetRandomWaypoint));
        HeadFor(AtTheBoard, waits: false);
    }

    // -- the boss fight, which begins when her temper meter has burst

    /// <summary>Called when her temper meter has burst. She stops and rages.</summary>
    public void BoilOver(SceneObject at)
    {
        Hold(TeacherState.PerformReaction);
        DisableDiscoDance();
        Resize(1);
        Tween.Stop(Object);
        NavAgent.Warp(at.Position);
        NavAgent.ClearPath();
        Rotation = at.Rotation;
        animator.Trigger("Alert");
    }

    public void SetMiniGameBossModeForTeacher()
    {
        gb = gb2 = classroomMiniGameBossModeWayPoints;
        wayPointsData = gb!.AllInChildren<WayPoint>();
        MakeTeacherRage();
    }

    public void MakeTeacherRage() => Suffer("Rage");

    public void PlayDameVorlaHitBossMode() => Suffer("HitBossMode");

    public void ThrowObjectAtKid() => Suffer("TeacherThrow");
}
