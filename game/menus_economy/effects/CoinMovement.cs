/// <summary>Makes its object fly once from one place to another, and hides it there.</summary>
public class CoinMovement : Component
{
    /// <summary>An <see cref="Ease"/> as a number; `Ease.Linear` and all numbers above it mean linear.</summary>
    public int easeType = (int)Ease.Linear;

    public float moveDuration;

    [Fresh]
    public float elapsedTime;

    /// <summary>Called just before the object hides.</summary>
    [Fresh]
    public Action? ActionrequiredToCall;

    public void Move(Vector3 from, Vector3 to) => Run(Fly(from, to));

    public void DisableGameObjectAfterTime()
    {
        ActionrequiredToCall?.Invoke();
        Object.Active = false;
    }

    IEnumerator<Wait> Fly(Vector3 from, Vector3 to)
    {
        var ease = easeType is >= 0 and < (int)Ease.Linear ? (Ease)easeType : Ease.Linear;
        while (elapsedTime < moveDuration)
        {
            elapsedTime += Time.Delta;
            Position = Vector3.Lerp(from, to, Math.Clamp(Eases.At(ease, MathF.Min(1, elapsedTime / moveDuration)), 0, 1));
            yield return Wait.NextFrame;
        }
        Position = to;
        Later(nameof(DisableGameObjectAfterTime), 0.2f);
    }
}
