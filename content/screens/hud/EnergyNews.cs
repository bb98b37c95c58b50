using Gloomhall_5;

namespace Content.Screens;

/// <summary>Says for a moment why the energy bar has lost or gained a cell: "-1 Running".</summary>
sealed class EnergyNews : Component
{
    const float SecondsShown = 2.5f;

    [Required]
    public EnergyMeter Meter = null!;

    int told = -1,
        before;
    float hidesAt;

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
            // If the text still shows the same cause, the number in it keeps counting.
            var cause = EnergyManager.Instance!.cause;
            if (!label.Text.EndsWith(cause))
                before = told;
            told = now;
            label.Text = $"{now - before:+0;-0} {cause}";
            hidesAt = Time.RealNow + SecondsShown;
        }
        else if (label.Text != "" && Time.RealNow >= hidesAt)
            label.Text = "";
    }
}
