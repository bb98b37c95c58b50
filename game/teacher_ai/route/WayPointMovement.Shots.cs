using static InLevel;

/// What is seen of her: the opening shot of a level, films that fill the screen, and the two cameras that follow her.
public partial class WayPointMovement
{
    /// <summary>Carries the cameras that follow her: first the one for the small picture, then the one for the whole screen.</summary>
    [Required]
    public SceneObject SecondaryCamera = null!;

    public SceneObject?[] CollectCanvases = [];

    /// <summary>True while her opening shot fills the screen.</summary>
    public bool isCameraEnlarged;

    public bool isCamera,
        getReady;

    /// <summary>Shows her first tasks on the whole screen, while the player stands still.</summary>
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

    /// <summary>Gives the screen back to the player, and starts counting down to her next visit.</summary>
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

    /// <summary>True while the opening shot, or a film in the middle of the level, fills the screen.</summary>
    public bool HasScreen => isFilming || isCameraEnlarged;

    /// <summary>For a film: she gets the whole screen, and the player stands still.</summary>
    public void TakeScreen()
    {
        isFilming = true;
        ActionForFullScreenCinematics(isLevelEnding: true);
        Hub.Toggle_SecondaryCamera(false);
        Hub.playerController!.StopPlayerMovementRotation();
        Hub.playerController.controller3DExample.SetFar(1, false);
    }

    /// <summary>Called when the film is over. If the level has ended by then, its last film keeps the screen.</summary>
    public void LeaveScreen()
    {
        if (!IsFilmed && !Hub.mhud.isLevelCompleted)
            GiveScreenBack(showHud: true);
    }

    void GiveScreenBack(bool showHud)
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

    /// <summary>Shows or hides the joystick, the crosshair and the stars, which have no place in a film.</summary>
    static void ShowControls(bool on)
    {
        var hud = Hub.mhud;
        hud.JoyStick.Switch(on);
        hud.economystarspanel.Switch(on);
        hud.crosshairImage.Object.Active = on;
    }

    void ShowCamera(int number, bool on)
    {
        if (number < SecondaryCamera.ChildCount)
            SecondaryCamera.Child(number).Active = on;
    }

    // -- the cameras that follow her

    Camera? SmallCamera => SecondaryCamera is { ChildCount: > 0 } rig ? rig.Child(0).Get<Camera>() : null;
    SceneObject? FullScreenCamera => SecondaryCamera is { ChildCount: > 1 } rig ? rig.Child(1) : null;

    public void SetSecondaryCameraProperties(Vector3 angle, Vector3 position, float fieldOfView)
    {
        SecondaryCamera.LocalAngles = new(0, angle.Y, 0);
        for (var i = 0; i < Math.Min(2, SecondaryCamera.ChildCount); i++)
        {
            var each = SecondaryCamera.Child(i);
            each.LocalAngles = new(angle.X, 0, angle.Z);
            each.LocalPosition = position;
            if (each.Get<Camera>() is { } camera)
                camera.FieldOfView = fieldOfView;
        }
    }

    public void makePanSecondaryCamera(Vector3 panAngle, Vector3 panPosition, float timeToPan, float delayBeforePan) =>
        Run(Pan(panAngle, panPosition, timeToPan, delayBeforePan));

    IEnumerator<Wait> Pan(Vector3 angle, Vector3 position, float seconds, float delay)
    {
        yield return Wait.Seconds(delay);
        if (FullScreenCamera is not { ActiveInScene: true } camera)
            yield break;
        var slide = new TweenOptions
        {
            Time = seconds,
            Ease = Ease.Linear,
            Local = true,
        };
        Tween.Move(camera, position, slide);
        Tween.Rotate(camera, angle, slide);
    }
}
