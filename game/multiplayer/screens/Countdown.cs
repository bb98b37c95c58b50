/// <summary>The seconds that the popups of a match count down.</summary>
public static class Countdown
{
    /// <summary>Ends as soon as the label shows 0.</summary>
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
