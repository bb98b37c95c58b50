namespace Content.Widgets;

/// <summary>While the mouse turns the view, a click anywhere presses this button.</summary>
sealed class PressedByClick : Component
{
    bool turnedTheView;

    protected override void OnFrame()
    {
        // Who clicked while the pointer was still free meant what lay under it.
        if (turnedTheView && Input.IsCaptured && Input.PointerPressed)
            Get<Button>()!.Click();
        turnedTheView = Input.IsCaptured;
    }
}
