namespace Content.Widgets;

/// <summary>While the mouse turns the view, a click anywhere presses this button.</summary>
sealed class PressedByClick : Component
{
    protected override void OnFrame()
    {
        if (Input.IsCaptured && Input.PointerPressed)
            Get<Button>()!.Click();
    }
}
