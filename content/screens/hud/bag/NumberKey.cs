namespace Content.Screens;

/// <summary>Gives the cells of a row the keys 1 to 9, in order. Any further cells get no key.</summary>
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
