namespace PullTheString;

/// <summary>The end of a level is seen from close by. When the popup rises, the view makes room for it.</summary>
sealed class CloseUp : Component
{
    /// <summary>Metres from the top of the picture to its foot.</summary>
    const float Height = 7;

    LevelEndCamTransition? view;

    public void On(SceneObject who, float untilPopup)
    {
        foreach (var bar in Object.AllInChildren<PinBar>())
            bar.Tags.Active = false;
        Glide(who, above: 1, lowest: -2);
        this.After(untilPopup - 0.2f, () => Glide(who, above: -0.35f, lowest: float.MinValue));
    }

    void Glide(SceneObject to, float above, float lowest)
    {
        view?.Object.Destroy();
        var middle = new Vector2(Math.Clamp(to.Position.X, -1.4f, 1.4f), MathF.Max(lowest, to.Position.Y + above));
        var place = Object.Part("End view", middle, Depth.Camera);
        place.Add(new Camera { Enabled = false, FlatHeight = Height });
        view = place.Add(new LevelEndCamTransition { speed = 4.5f, FireWaterCam = ResizeQuadEffectController.instance!.EffectCamera });
    }
}
