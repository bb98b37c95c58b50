namespace Content.Scenes;

/// <summary>
/// Keeps a message from covering anything that the player reads or presses.
/// The message moves below his open bag or a level's panel.
/// In the main menu it is on the bare wall between the Career button and the child.
/// </summary>
sealed class KeepsClear : Component
{
    const float Lower = 278;

    static readonly Vector2 wall = new(8, -22),
        wallSize = new(470, 130);

    Vector2 usual,
        usualSize;

    protected override void OnStart() => (usual, usualSize) = (Get<Rect>()!.AnchoredPosition, Get<Rect>()!.SizeDelta);

    protected override void OnFrame()
    {
        var isInMenu = MainMenu.IsInView;
        var isOpen =
            GameManager.Instance
                is { currentLevelBasedUI: { Object.ActiveInScene: true, isTrivialLevelBasedUI: true } }
                    or { hintManager.hintPanel.ActiveInScene: true }
            || BackButtonHandler.Instance is { currentState: MenuStates.INVENTORY_STORE };
        var place = Get<Rect>()!;
        place.AnchorMin = place.AnchorMax = new(0.5f, isInMenu ? 0.5f : 0);
        place.SizeDelta = isInMenu ? wallSize : usualSize;
        place.AnchoredPosition =
            isInMenu ? wall
            : isOpen ? usual - new Vector2(0, Lower)
            : usual;
    }
}
