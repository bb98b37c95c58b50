using static InLevel;

/// What happens when she catches him, or when the level is lost in some other way.
public partial class NeighbourController
{
    /// <summary>The seconds until she next comes to see what the player is up to, set so high that she never does.
    /// If he wriggles free, the usual countdown starts again.</summary>
    const int Never = 5000;

    /// Index of what she said at the last catch, perhaps in another level.
    static int lastLine = -1;

    /// <summary>
    /// Called when he has wriggled free. She looks around in vain and forgets
    /// him, and he looks straight ahead again instead of up at her face.
    /// </summary>
    public void LetGo()
    {
        End(Doing.Holding);
        Controls.GiveBack(this);
        Hub.levelFail.gaveHimAway = null;
        enemyAnimationEvents.TakeOffLooks();
        StandStill();
        ForgetTarget();
        animationController.ChangeAnimationState(Enemy_States.LookAround, 1, Enemy_Face_States.AngryFace);
        if (playerCam?.Parent is not { } rig)
            return;
        Tween.Stop(rig);
        Hub.playerController?.cameraFollowExample.LookAlong(rig.Forward);
    }

    public void onLevelFailed(bool isPlayerCaughtByTeacher)
    {
        if (HoldsHim)
            return;
        if (IsSingle)
            Begin(Doing.Holding);
        if (isPlayerCaughtByTeacher)
            Constant.levelCatches++;
        wayPointMovement.StopAll();
        if (Hub.currentLevelBasedUI.Exists())
            Hub.currentLevelBasedUI.Object.Active = false;
        NavAgent.Enabled = false;
        enemyAnimationEvents.DisableAllHoldingItems();
        if (isPlayerCaughtByTeacher)
            animationController.ChangeAnimationState(Enemy_States.Attack);
        if (IsSingle && Hub.playerController?.playerModelController is { } model)
            model.Object.Active = false;
        wayPointMovement.remainingTimeToMoveToPlayer = Never;
        if (isPlayerCaughtByTeacher)
            TurnHimToHer();
        LookAtHim();

        if (CentralVariables.isLocalMultiplayer)
            EndMatch();
        else if (IsSingle)
            TakeScreen(isPlayerCaughtByTeacher);

        Constant.dontShowAppOpenAd = true;
        Constant.LogDesignEvent("Gameplay:PlayerCaught");
        if (HUD.Instance?.EnergyCanFlyAnimation is { } can)
            can.Active = false;
        Report();
        if (!IsSingle)
            return;

        if (
            isPlayerCaughtByTeacher
            && (mediationHandler is { } ads && ads.IsAnyRadAvaiable() || PreferenceManager.GetUnlimitedReviveStatus())
        )
            Hub.mhud.Later(nameof(HUD.ShowRevivePopup), 4);
        else
        {
            Constant.LogDesignEvent("Gameplay:PlayerCaught:rAdNotLoaded:LevelFailed");
            Hub.mhud.LevelFailed(4, LevelFailCase.PrankFailed);
        }
    }

    void TurnHimToHer()
    {
        if (playerCam is not { } eye || eye.Get<Camera>() is not { } camera)
            return;
        camera.Enabled = true;
        if (eye.Parent is { } rig)
            Tween.Rotate(rig, Turn.Angles(Turn.Towards(face.Position - rig.Position)), new() { Time = 0.5f });
    }

    void LookAtHim()
    {
        if (playerCam?.Parent is not { } rig)
            return;
        var own = Object.Angles;
        Object.Angles = own with { Y = Turn.PitchYaw(rig.Position - Position).Yaw };
    }

    /// <summary>Clears the screen for her film.</summary>
    void TakeScreen(bool caught)
    {
        if (caught && dialogueOnCatchPlayer.Length > 0)
            lipSyncReference.Say(dialogueOnCatchPlayer[lastLine = Chance.Other(lastLine, dialogueOnCatchPlayer.Length)]);
        Hub.mhud.ClosePanels();
        if (caught)
        {
            Hub.levelFail.gaveHimAway = gaveHimAway;
            Hub.mhud.EnlargeSecondaryCamera(false);
            Hub.Toggle_SecondaryCamera(false);
        }
        // Otherwise the time of a flag hunt might run out while she is holding him, before he is asked whether he wants to wriggle free.
        Hub.levelTimer?.PauseTimer();
        Controls.Take(this, caught ? Control.Screen : Control.All);
    }

    static void EndMatch()
    {
        Hub.mhud.LevelFailed(4, LevelFailCase.PrankFailed);
        Hub.neighbourController.enemyAnimationEvents.EnableCameraFail();
        Hub.multiplayerControlerAdpter?.mAnimController.setHandAnim(false);
        GameManagerMultiplayer.Instance?.mUIControllerMultiplayer.StopPlay();
    }

    static void Report()
    {
        if (Hub.levelSpawner.currentLevelPlayedIsTutorial)
            Constant.LogDesignEvent(
                $"GamePlay:EP{Constant.currentEpisode}:Level{Constant.CurrLevel}Tutorial:Caught_Step{Constant.InstructionsCount}"
            );
        else if (!Constant.isEventsBasedGame && !(Constant.currentEpisode == 1 && Constant.CurrLevel is >= 2 and <= 5))
            Constant.LogProgressionEvent(GAProgressionStatus.Start, Constant.World, Constant.Point, Constant.Phase + Constant.CurrLevel, 0);
    }
}
