namespace Whiskrun;

/// <summary>A message that hides itself after a while, and can be shown again. A pause doesn't use up its time.</summary>
public class DestroyWithDelay : Component
{
    public float waitToDestroy;

    protected override void OnEnabled() => Later(nameof(Destroywithwait), waitToDestroy);

    protected override void OnDisabled() => Cancel(nameof(Destroywithwait));

    void Destroywithwait() => Object.Active = false;
}
