namespace Content.Screens;

/// <summary>
/// Keeps her picture in front, whole and bright, while he has a puzzle or his bag open, because she could come at any time.
/// </summary>
sealed class StaysInFront : Component
{
    /// Her picture shrinks while a page is open, so that it covers as little of the page as possible.
    const float Small = 0.75f;
    static readonly Vector2 intoTheCorner = new(58, 38);

    bool isInFront;

    protected override void OnFrame()
    {
        var isCovered =
            GameManager.Instance
            is { currentLevelBasedUI: { Object.ActiveInScene: true } }
                or { stockInventory: { Object.ActiveInScene: true } };
        if (isCovered == isInFront)
            return;
        isInFront = isCovered;
        Get<Canvas>()!.Order = isCovered ? (int)SheetLayer.Dialog + 1 : (int)SheetLayer.Screen;
        Object.LocalScale = new(isCovered ? Small : 1);
        Get<Rect>()!.AnchoredPosition += isCovered ? intoTheCorner : -intoTheCorner;
    }
}
