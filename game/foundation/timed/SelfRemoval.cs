/// <summary>Removes its object some time after it was switched on. The derived classes say how long that is.</summary>
public abstract class SelfRemoval : Component
{
    protected abstract float Seconds { get; }

    protected override void OnEnabled() => Later(nameof(DestroyMyself), Seconds);

    protected override void OnDisabled() => Cancel(nameof(DestroyMyself));

    public void DestroyMyself() => Object.Destroy();
}
