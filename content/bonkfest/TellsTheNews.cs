namespace Content.Bonkfest;

/// <summary>Says before a round what is new in its level.</summary>
sealed class TellsTheNews : Component
{
    static readonly string[] news =
    [
        "Five hits pass. Thirty win all three stars.",
        "Careful, the cat has borrowed her bun!",
        "And now Jory wears one as well!",
        "Half the town wears her bun by now!",
        "Even the dog wears her bun. Look at the faces!",
    ];

    protected override void OnStart() => Get<Label>()!.Text = news[MiniGameControllers.Level - 1];
}
