namespace Content.Widgets;

/// <summary>While the mouse turns the view, a click anywhere presses this button.</summary>
sealed class PressedByClick : Component
{
    /// The second half of a double click on a page that has just closed is not meant for it.
    const float Settled = 0.5f;

    float turnsFor;

    protected override void OnFrame()
    {
        turnsFor = Input.IsCaptured ? turnsFor + Time.RealDelta : 0;
        if (turnsFor > Settled && Input.PointerPressed)
            Get<Button>()!.Click();
    }
}
