using Gloomhall_5;

namespace Content.Screens;

/// <summary>Says for a moment why the energy bar has lost or gained a cell: "-1 Running".</summary>
sealed class EnergyNews : Component
{
    /// A message gives way to the next one after `SecondsToRead`. It isn't replaced at once,
    /// otherwise the fizzy pop that he drinks when he is tired would hide what has hurt him.
    const float SecondsShown = 2.5f,
        SecondsToRead = 1.5f;

    [Required]
    public EnergyMeter Meter = null!;

    int told = -1,
        before;
    float shownAt;

    /// The message on the screen, and those after it.
    readonly List<string> news = [];

    /// <summary>
    /// How many cells the bar shows, but at most 9.
    /// The player loses the tenth with his very first step, which isn't worth a message.
    /// </summary>
    static int Cells => Math.Min(9, (int)EnergyManager.Instance!.currentEnergyToRead / 10);

    protected override void OnFrame()
    {
        var label = Get<Label>()!;
        var now = Cells;
        if (told < 0)
            told = now;
        if (now != told)
        {
            // If the latest message has the same cause, the number in it keeps counting.
            var cause = EnergyManager.Instance!.cause;
            if (news.Count == 0 || !news[^1].EndsWith(cause))
            {
                before = told;
                news.Add("");
            }
            told = now;
            news[^1] = $"{now - before:+0;-0} {cause}";
            if (news.Count == 1)
                shownAt = Time.RealNow;
        }
        else if (news.Count > 0 && Time.RealNow >= shownAt + (news.Count > 1 ? SecondsToRead : SecondsShown))
        {
            news.RemoveAt(0);
            shownAt = Time.RealNow;
        }
        label.Text = news.Count > 0 ? news[0] : "";
    }
}
