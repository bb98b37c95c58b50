namespace PullTheString;

/// <summary>An older level has no referee, so this moves the view to its end once a flag is up.</summary>
sealed class EndsByFlags : Component
{
    protected override void OnFrame()
    {
        if (GameManager_Old.instance is not ({ isLevelCompleted: true } or { isPlayerCaught: true }))
            return;
        Enabled = false;
        foreach (var bar in Object.AllInChildren<PinBar>())
            bar.Tags.Active = false;
        HUDRavezedAve.instance!.disableHUD();

        // All of them end on the lowest floor, which the popup would cover.
        var view = Object.Part("End view", new(0, -4.6f), Depth.Camera);
        view.Add(new Camera { Enabled = false, FlatHeight = 11 });
        view.Add(new LevelEndCamTransition { speed = 1.6f, FireWaterCam = ResizeQuadEffectController.instance!.EffectCamera });
    }
}
