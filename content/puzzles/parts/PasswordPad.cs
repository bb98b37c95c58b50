namespace Content.Puzzles;

/// <summary>Shows the letters of her laptop's password as they are typed, and checks the word as soon as it is long enough.</summary>
sealed class PasswordPad : Component
{
    public string Password = "";

    [Required]
    public Label Shown = null!;
    public SceneEvent Right = new(),
        Wrong = new();

    string typed = "";

    protected override void OnEnabled() => Show("");

    public void Type(string letter)
    {
        Show(typed + letter);
        if (typed.Length == Password.Length)
            (typed == Password ? Right : Wrong).Invoke();
    }

    public void RubOut() => Show(typed[..Math.Max(0, typed.Length - 1)]);

    void Show(string letters)
    {
        typed = letters;
        Shown.Text = string.Join(' ', letters.PadRight(Password.Length, '_').ToCharArray());
    }
}
