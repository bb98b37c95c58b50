namespace PullTheString;

/// <summary>The end of a level is seen from close by. When the popup rises, the view makes room for it.</summary>
sealed class CloseUp : Component
{
    /// <summary>Metres from the top of the picture to its foot.</summary>
    const float Height = 7;

    SceneObject? seen,
        view;
    float popupAt;

    public void On(SceneObject who, float untilPopup)
    {
        seen = who;
        popupAt = Time.Now + untilPopup;
        foreach (var bar in Object.AllInChildren<PinBar>())
            bar.Tags.Active = false;
        Object.Children.Where(child => child.Name == Bubbles.ThoughtName).SwitchAll(false);
    }

    /// <summary>It is on, and this is the head that it is about, or one right beside it.</summary>
    public bool Shows(Vector3 head) => seen != null && Vector2.Distance(PinPeople.FaceOf(seen).Position.AsVector2(), head.AsVector2()) < 1;

    protected override void OnFrame()
    {
        if (seen == null)
            return;
        var feet = seen.Position;
        var middle = new Vector2(Math.Clamp(feet.X, -1.4f, 1.4f), Time.Now > popupAt - 0.2f ? feet.Y : Math.Clamp(feet.Y + 1, -2, 1.4f));
        if (view != null && Vector2.Distance(view.Position.AsVector2(), middle) < 0.4f)
            return;
        view?.Destroy();
        view = Object.Part("End view", middle, Depth.Camera);
        view.Add(new Camera { Enabled = false, FlatHeight = Height });
        view.Add(new LevelEndCamTransition { speed = 4.5f, FireWaterCam = ResizeQuadEffectController.instance!.EffectCamera });
    }
}
