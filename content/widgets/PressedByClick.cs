namespace Content.Widgets;

/// <summary>While the mouse turns the view, a click anywhere presses this button.</summary>
sealed class PressedByClick : Component
{
    /// Ignores the second half of a double click that was meant for a page which has just closed.
    const float Settled = 0.5f;

    float turnsFor;

    protected override void OnFrame()
    {
        turnsFor = Input.IsCaptured ? turnsFor + Time.RealDelta : 0;
        if (turnsFor > Settled && Input.PointerPressed)
            Get<Button>()!.Click();
    }
}
