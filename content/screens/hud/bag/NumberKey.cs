namespace Content.Screens;

/// <summary>The button of the first cell of a row has the key 1, the next one 2, and so on to 9.</summary>
sealed class NumberKey : Component
{
    [Required]
    public Button Button = null!;

    protected override void OnStart()
    {
        if (Object.SiblingIndex >= 9)
            return;
        Button.Key = Key.D1 + Object.SiblingIndex;
        Button.Object.Cap(Button.Key.Cap(), 38, left: true);
    }
}
