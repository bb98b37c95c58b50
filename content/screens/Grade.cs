namespace Content.Screens;

/// <summary>Gives the prank a mark: the best if she never caught him. A player who was caught often is let down gently.</summary>
sealed class Grade : Component
{
    /// The marks for never being caught, and for being caught once, twice, and three times or more.
    static readonly (string Says, Picture Mark)[] grades =
    [
        ("Perfect prank!", Mark("A plus", Tone.Tomato, "M-19 13-9-14 1 13M-15 4H-3M8-3H20M14-9V3")),
        ("Great prank!", Mark("A", Tone.Sky, "M-11 13 0-14 11 13M-7 4H7")),
        ("Good prank!", Mark("B", Tone.Mint, "M-8-14V13H2Q11 13 11 6 11-1 2-1H-8M2-1Q9-1 9-8 9-14 2-14H-8")),
        ("Prank done!", Mark("C", Tone.Plum, "M11-8Q7-14 0-14-10-14-10 0-10 13 0 13 7 13 11 7")),
    ];

    [Required]
    public Label Title = null!,
        Catches = null!;

    protected override void OnEnabled()
    {
        var (says, mark) = grades[Math.Min(Constant.levelCatches, grades.Length - 1)];
        Title.Text = says;
        Catches.Text = Constant.levelCatches.ToString();
        Get<Image>()!.Picture = mark;
    }

    public static Picture Best => grades[0].Mark;

    static Picture Mark(string name, Tone tone, string sign) => FlagHunt.FlagHuntLooks.Rosette("mark " + name, tone, sign);
}
