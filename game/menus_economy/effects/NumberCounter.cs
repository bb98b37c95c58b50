/// <summary>Makes its label count up to a number whenever it is shown.</summary>
public class NumberCounter : Component
{
    public int NumberToCount;

    /// <summary>How much is added each time, and the seconds in between.</summary>
    public int Multiplier = 250;

    public float TimeDelay = 0.0001f;

    protected override void OnEnabled() => Run(Count(Get<Label>()!));

    IEnumerator<Wait> Count(Label label)
    {
        for (long shown = 0; shown <= NumberToCount; shown += Math.Max(1, Multiplier))
        {
            label.Text = shown.ToString();
            yield return Wait.Seconds(TimeDelay);
        }
        label.Text = NumberToCount.ToString();
    }
}
