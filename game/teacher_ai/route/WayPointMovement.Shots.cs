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
        Hub.mhud.EnlargeSecondaryCamera(false);
        Controls.Take(this, Control.Screen);
        ShowCamera(0, false);
        ShowCamera(1, true);
        Hub.playerController?.controller3DExample.SetFar(1, false);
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
        MoveToPlayerMethod();
    }

    /// The films that fill the screen now.
    Holds<bool> Films => field ??= new(FilmsChanged);

    /// <summary>True while the opening shot, or a film in the middle of the level, fills the screen.</summary>
    public bool HasScreen => isCameraEnlarged || !Films.All.IsEmpty;

    /// <summary>Fills the whole screen with her, and makes the player stand still, until the film leaves the screen or is switched off.</summary>
    public void TakeScreen(Component film)
    {
        Controls.Take(film, Control.Screen);
        Films.Take(film, true);
    }

    public void LeaveScreen(Component film)
    {
        Controls.GiveBack(film);
        Films.GiveBack(film);
    }

    /// If the level has ended by the time that a film is over, the level's last film keeps the screen.
    void FilmsChanged()
    {
        if (Films.All.IsEmpty)
        {
            if (!IsFilmed && GameManager.Instance is { mhud.isLevelCompleted: false })
                GiveScreenBack(showHud: true);
            return;
        }
        Hub.mhud.EnlargeSecondaryCamera(false);
        Hub.mhud.ClosePanels();
        Hub.Toggle_SecondaryCamera(false);
        Hub.playerController!.controller3DExample.SetFar(1, false);
    }

    void GiveScreenBack(bool showHud)
    {
        isCameraEnlarged = false;
        ShowCamera(0, true);
        var hud = Hub.mhud;
        hud.EnlargeSecondaryCamera(true);
        hud.ToggleSecondaryCameraExplicit(true);
        Controls.Take(this, showHud ? Control.None : Control.Hud | Control.Aim);
        Hub.playerController?.controller3DExample.SetFar(35, true);
        ShowCamera(1, false);
        if (FullScreenCamera is { } large)
            Tween.Stop(large);
        hud.Assistant.Get<Assistant>()?.HidePanel();
    }

    public void ActionForFullScreenCinematics(bool isLevelEnding)
    {
        Hub.mhud.EnlargeSecondaryCamera(false);
        if (!isLevelEnding)
            return;
        Hub.mhud.ClosePanels();
        Hub.mhud.WithdrawRevive();
        Controls.Take(this, Control.Screen);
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
