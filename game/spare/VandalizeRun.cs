/// <summary>Raises an event when the teacher begins to run to the sprayed wall.</summary>
[Spare("Her task or film sets how fast she runs")]
public class VandalizeRun : Component
{
    public static event Action? runAnim;

    protected override void OnStart() => runAnim?.Invoke();
}
