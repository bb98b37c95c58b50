/// <summary>The countdown in the popups of a match.</summary>
public static class Countdown
{
    /// <summary>Counts down on the label, and ends as soon as it shows 0.</summary>
    public static IEnumerator<Wait> On(Label label, int seconds)
    {
        for (var left = seconds; left > 0; left--)
        {
            label.Text = left.ToString();
            yield return Wait.Seconds(1);
        }
        label.Text = "0";
    }
}
