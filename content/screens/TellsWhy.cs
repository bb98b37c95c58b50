namespace Content.Screens;

/// <summary>Explains on the page for a lost level what gave the player away this time, and what to do instead.</summary>
sealed class TellsWhy : Component
{
    /// <summary>Says what gave the player away; null if the page has another text in this place.</summary>
    public Label? What;

    [Required]
    public Label Advice = null!;

    protected override void OnEnabled()
    {
        if (LevelFailCaseManager.instance is not { } loss)
            return;
        if (loss.gaveHimAway is { } giveaway)
        {
            What?.Text = giveaway.Says;
            Advice.Text = giveaway.Advice;
        }
        else if (loss.advice != "")
            Advice.Text = loss.advice.TrimEnd('!', '.') + "!";
    }
}
