namespace PullTheString;

/// <summary>Shows something where it was destroyed: steam in place of ice.</summary>
sealed class Leaves : Component
{
    public SceneObject Behind = null!;

    protected override void OnDestroyed()
    {
        if (Behind.Parent is { ActiveInScene: true })
            Behind.Active = true;
    }
}
