/// <summary>The game waits while it is read.</summary>
public class TutorialPanel : Component
{
    protected override void OnEnabled() => Time.Scale = 0;

    protected override void OnDisabled() => Time.Scale = 1;
}
