/// <summary>The sign "Run for it!", which blinks while the thief still has to carry a gift box out of the house.</summary>
public class EscapeCaution : Component
{
    protected override void OnEnabled() => Run(Blink());

    IEnumerator<Wait> Blink()
    {
        var sign = Get<FadeGroup>()!;
        for (sign.Alpha = 1; ; sign.Alpha = 1 - sign.Alpha)
            yield return Wait.Seconds(1);
    }
}
