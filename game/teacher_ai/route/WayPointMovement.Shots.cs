using static InLevel;

/// The opening shot of a level, and her walk to the player when he has been left alone for long.
public partial class WayPointMovement
{
    /// <summary>Her first tasks fill the screen, and the player stands still.</summary>
    public void EnlargeCamera()
    {
        isCameraEnlarged = true;
        var hud = Hub.mhud;
        hud.EnlargeSecondaryCamera(false);
        hud.ToggleHudItems(false);
        hud.ToggleInventoryTrayCanvas(false);
        ShowControls(false);
        ShowCamera(0, false);
        ShowCamera(1, true);
        Hub.playerController?.controller3DExample.SetFar(1, false);
        Hub.playerController?.StopPlayerMovementRotation();
        neighborController.secondaryCamera.Active = false;
    }

    /// <summary>Gives the screen back to the player, and begins to count until she comes to see him.</summary>
    public void ReduceCamera()
    {
        GiveScreenBack(Level?.showHUDInStart ?? true);
        if (!Constant.isEventsBasedGame)
        {
            var plays = neighborController.enemyAI?.levelPlayIterations.ElementAtOrDefault(Constant.CurrLevel - 1) ?? 0;
            remainingTimeToMoveToPlayer = remainingTimeValue - Constant.CurrLevel * plays;
        }
        Gloomhall_5.TutorialsHandler.instance?.ShowStepAgain();
        MoveToPlayerMethod();
    }

    bool isFilming;

    /// <summary>The opening shot, or a film in the middle of the level, fills the screen.</summary>
    public bool HasScreen => isFilming || isCameraEnlarged;

    /// <summary>For a film: the screen is hers, and the player stands still.</summary>
    public void TakeScreen()
    {
        isFilming = true;
        ActionForFullScreenCinematics(isLevelEnding: true);
        Hub.Toggle_SecondaryCamera(false);
        Hub.playerController!.StopPlayerMovementRotation();
        Hub.playerController.controller3DExample.SetFar(1, false);
    }

    public void GiveScreenBack(bool showHud = true)
    {
        isCameraEnlarged = isFilming = false;
        ShowCamera(0, true);
        var hud = Hub.mhud;
        hud.EnlargeSecondaryCamera(true);
        hud.ToggleSecondaryCameraExplicit(true);

        if (!HintPanelIsOpen)
            hud.ToggleInventoryTrayCanvas(showHud);
        hud.ToggleHudItems(showHud);
        ShowControls(showHud);

        Hub.playerController?.controller3DExample.SetFar(35, true);
        Hub.playerController?.ResumePlayerMovementRotation();
        ShowCamera(1, false);
        if (FullScreenCamera is { } large)
            Tween.Stop(large);
        hud.Assistant.Get<Assistant>()?.HidePanel();
    }

    public void ActionForFullScreenCinematics(bool isLevelEnding)
    {
        var hud = Hub.mhud;
        hud.EnlargeSecondaryCamera(false);
        if (!isLevelEnding)
            return;
        hud.ClosePanels();
        badStundent.Toast.current?.Hide();
        ShowControls(false);
        hud.ToggleHudItems(false);
        hud.ToggleInventoryTrayCanvas(false);
    }

    public bool IsStartCinematicCompleted() =>
        nextTask != null && taskManager is { } tasks && Level?.fullScreenEndTaskNum == tasks.GetTaskNumberInSequence(nextTask) + 1;

    public void OnCinematicEnd()
    {
        getReady = true;
        neighborController.EnableSecondaryCamera();
        if (Hub.player is { } player)
            player.Active = true;
    }

    static bool HintPanelIsOpen => Hub.hintManager.hintPanel.ActiveInScene;

    /// <summary>Stick, crosshair and stars have no place in a film.</summary>
    static void ShowControls(bool on)
    {
        var hud = Hub.mhud;
        hud.JoyStick.Switch(on);
        hud.economystarspanel.Switch(on);
        if (hud.crosshairImage.Exists())
            hud.crosshairImage.Object.Active = on;
    }

    void ShowCamera(int number, bool on)
    {
        if (number < SecondaryCamera.ChildCount)
            SecondaryCamera.Child(number).Active = on;
    }

    // -- she comes to see the player

    public void MoveToPlayerMethod() => Run(MoveToPlayer());

    /// <summary>Counts down once a second for the rest of the level. Level 2 of episode 1 is spared her visits.</summary>
    public IEnumerator<Wait> MoveToPlayer()
    {
        yield return Wait.Seconds(1);
        if (neighborController is not { throwFilm.IsOn: true })
            remainingTimeToMoveToPlayer--;
        if (
            remainingTimeToMoveToPlayer <= 0
            && !isMovingToPlayer
            && neighborController.Doing == Doing.Working
            && !Hub.mhud.isLevelCompleted
            && !(Constant.currentEpisode == 1 && Constant.CurrLevel == 2)
        )
        {
            isMovingToPlayer = true;
            StartMovementToPlayer();
        }
        MoveToPlayerMethod();
    }

    public void StartMovementToPlayer()
    {
        neighborController.Begin(Doing.Visiting);
        var front = enemyAnimationController;
        front?.resetRotations();
        StopAll();
        enemyAnimationEvents?.DisableAllHoldingItems();
        front?.ChangeAnimationState(Enemy_States.Walk, 1, Enemy_Face_States.HappyFace);
        if (navAgent is { } agent && playerObject.Exists())
        {
            agent.Speed = 1;
            if (agent.Enabled)
                agent.Destination = playerObject.Position;
        }
        lookAtTarget(Vector3.Zero, 0.3f, true);
        new Act { FaceLayer = (1, 0) }.SetLayers(this, front);
        Run(TrackEnemyMovementToPlayer());
    }

    bool IsVisiting => neighborController.Doing == Doing.Visiting;

    /// <summary>Within 5 m she stops, looks angry, and soon goes back to her task.</summary>
    public IEnumerator<Wait> TrackEnemyMovementToPlayer()
    {
        do
        {
            yield return Wait.Seconds(1);
            if (navAgent is not { IsRunning: true })
                yield break;
        } while (IsVisiting && navAgent.Remaining > 5);

        // What has come between sends her on by itself.
        if (IsVisiting)
        {
            enemyAnimationController?.ChangeAnimationState(Enemy_States.Idle, 1, Enemy_Face_States.AngryFace);
            navAgent.Speed = 0;
            ResumeAfter(3);
        }
        remainingTimeToMoveToPlayer = remainingTimeValue;
        yield return Wait.Seconds(2);
        isMovingToPlayer = false;
    }
}
