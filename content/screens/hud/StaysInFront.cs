namespace Content.Screens;

/// <summary>While he has a puzzle or his bag before him, her picture lies over it, whole and bright, since she may come.</summary>
sealed class StaysInFront : Component
{
    protected override void OnFrame()
    {
        var isCovered =
            GameManager.Instance
            is { currentLevelBasedUI: { Object.ActiveInScene: true } }
                or { stockInventory: { Object.ActiveInScene: true } };
        Get<Canvas>()!.Order = isCovered ? (int)SheetLayer.Dialog + 1 : (int)SheetLayer.Screen;
    }
}
