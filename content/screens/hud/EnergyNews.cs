using Gloomhall_5;

namespace Content.Screens;

/// <summary>Says for a moment why a cell of the energy bar went or came: "-1 Running".</summary>
sealed class EnergyNews : Component
{
    const float SecondsShown = 2.5f;

    [Required]
    public EnergyMeter Meter = null!;

    int told = -1,
        before;
    float hidesAt;

    /// <summary>As many as the bar shows; that the last one goes with his first step is no news.</summary>
    static int Cells => Math.Min(9, (int)EnergyManager.Instance!.currentEnergyToRead / 10);

    protected override void OnFrame()
    {
        var label = Get<Label>()!;
        var now = Cells;
        if (told < 0)
            told = now;
        if (now != told)
        {
            // While the word still stands there, it counts on.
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
