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
        if (GameManager.Instance is { } hub)
            hub.onLevelStarted += Begin;
    }

    void Begin()
    {
        // Switched off before its time, it could never give the controls back.
        if (!IsRunning || GameManager.Instance is not { } hub)
            return;
        if (Film is { } film)
            film.Active = true;
        else
            Logger.LogError("Pass the reference to the cinematic object.");
        hub.mhud?.ToggleHudItems(false);
        hub.mhud?.ToggleInventoryTrayCanvas(false);
        hub.playerController?.controller3DExample?.SetFar(1, false);
        hub.playerController?.StopPlayerMovementRotation();
        hub.neighbourController?.secondaryCamera.Switch(false);
    }

    protected override void OnDisabled()
    {
        if (GameManager.Instance is not { } hub)
            return;
        hub.mhud?.EnableControls();
        hub.playerController?.controller3DExample?.SetFar(35, true);
        hub.playerController?.ResumePlayerMovementRotation();
        hub.neighbourController?.secondaryCamera.Switch(true);
    }
}
