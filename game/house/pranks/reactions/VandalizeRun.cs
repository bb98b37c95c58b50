/// <summary>
/// Raises its static event once, when it starts, so a listener must have subscribed before then.
/// </summary>
public class VandalizeRun : Component
{
    public static event Action? runAnim;

    protected override void OnStart() => runAnim?.Invoke();
}
