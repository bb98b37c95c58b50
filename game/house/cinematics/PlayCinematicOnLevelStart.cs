using static InLevel;

/// <summary>A film opens the level. The player stands still until this is switched off.</summary>
public class PlayCinematicOnLevelStart : Component
{
    /// <summary>Carries the film; the first child when unset.</summary>
    public SceneObject? cinematicObject;
    public VideoPlayer? cinematicVideoPlayer;

    SceneObject? Film => cinematicObject ?? (Object.ChildCount > 0 ? Object.Child(0) : null);

    protected override void OnEnabled()
    {
        cinematicVideoPlayer = Film?.Get<VideoPlayer>();
        if (cinematicVideoPlayer is { Clip: null })
            cinematicVideoPlayer.Clip = DLCHandler.Instance?.LoadCinematic(nameof(CinematicType.Start));
        Hub.onLevelStarted += Begin;
    }

    void Begin()
    {
        // Switched off before its time, it could never give the controls back.
        if (!IsRunning)
            return;
        if (Film is { } film)
            film.Active = true;
        else
            Logger.LogError("Pass the reference to the cinematic object.");
        Hub.mhud.ToggleHudItems(false);
        Hub.mhud.ToggleInventoryTrayCanvas(false);
        Player.controller3DExample.SetFar(1, false);
        Player.StopPlayerMovementRotation();
        Hub.neighbourController.secondaryCamera.Switch(false);
    }

    protected override void OnDisabled()
    {
        Hub.mhud.EnableControls();
        Player.controller3DExample.SetFar(35, true);
        Player.ResumePlayerMovementRotation();
        Hub.neighbourController.secondaryCamera.Switch(true);
    }
}
