/// <summary>Tells whoever waits for it that she now runs to the sprayed wall.</summary>
[Spare("How fast she runs belongs to her task or film")]
public class VandalizeRun : Component
{
    public static event Action? runAnim;

    protected override void OnStart() => runAnim?.Invoke();
}
