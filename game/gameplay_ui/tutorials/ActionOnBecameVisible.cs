/// <summary>
/// Calls PerformAction, which subclasses override, whenever its object comes into view.
/// </summary>
public class ActionOnBecameVisible : Component
{
    public bool shouldEnableTarget;
    public SceneObject? target;
    public GameManager? gameManager;

    protected override void OnStart() => gameManager = World.Find<GameManager>();

    protected override void OnSeen(bool seen)
    {
        if (!seen)
            return;
        // The target is switched on at the end of the frame, after PerformAction has run.
        if (shouldEnableTarget)
            Run(ShowTarget());
        PerformAction();
    }

    IEnumerator<Wait> ShowTarget()
    {
        yield return Wait.EndOfFrame;
        target.Switch(true);
    }

    public virtual void PerformAction() { }
}
