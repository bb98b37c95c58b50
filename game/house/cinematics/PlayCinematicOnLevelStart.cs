using static InLevel;

/// <summary>Plays a film at the start of the level. The player can't move until this is switched off.</summary>
public class PlayCinematicOnLevelStart : Component
{
    /// <summary>The object with the film; the first child if null.</summary>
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
        // If this has already been switched off, the film mustn't begin, because nothing would give the controls back afterwards.
        if (!IsRunning)
            return;
        if (Film is { } film)
            film.Active = true;
        else
            Logger.LogError("Pass the reference to the cinematic object.");
        Controls.Take(this, Control.All);
        Player.controller3DExample.SetFar(1, false);
        Hub.neighbourController.secondaryCamera.Switch(false);
    }

    protected override void OnDisabled()
    {
        Player.controller3DExample.SetFar(35, true);
        Hub.neighbourController.secondaryCamera.Switch(true);
    }
}
