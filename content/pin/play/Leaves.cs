namespace PullTheString;

/// <summary>Shows another object when this one is destroyed, such as steam in place of ice.</summary>
sealed class Leaves : Component
{
    public SceneObject Behind = null!;

    protected override void OnDestroyed()
    {
        if (Behind.Parent is { ActiveInScene: true })
            Behind.Active = true;
    }
}
