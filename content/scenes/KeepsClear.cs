namespace Content.Scenes;

/// <summary>A message that comes while he has the hints, a phone, a laptop or another panel of the level open stands below it, not over what he reads there.</summary>
sealed class BelowOpenPanels : Component
{
    const float Lower = 278;

    float usual;

    protected override void OnStart() => usual = Get<Rect>()!.AnchoredPosition.Y;

    protected override void OnFrame()
    {
        var isOpen =
            GameManager.Instance
            is { currentLevelBasedUI: { Object.ActiveInScene: true, isTrivialLevelBasedUI: true } }
                or { hintManager.hintPanel.ActiveInScene: true };
        var place = Get<Rect>()!;
        place.AnchoredPosition = place.AnchoredPosition with { Y = isOpen ? usual - Lower : usual };
    }
}
