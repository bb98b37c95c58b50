/// <summary>A spot that shows a button. The button can call the teacher to a place on her route.</summary>
[Spare("A level's deeds and answers switch things")]
public class Apply_Interactable : Interactable
{
    public NeighbourController? neighbor;
    public SceneObject? camObj;
    public int DependencyObjectId;

    /// <summary>Disappears when the teacher is called, if <see cref="PlayAnimation"/> is set.</summary>
    public SceneObject? TargetObject;
    public bool TargetObjectPlaced;
    public SceneObject? TargetPoint;
    public bool PlayAnimation;

    protected override void OnStart()
    {
        base.OnStart();
        neighbor = gameManager?.neighbourController;
    }

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag != Constant.TAG.PLAYER_CAM)
            return;
        camObj = other.Object;
        OnRotateComplete();
    }

    public void OnRotateComplete()
    {
        Logger.Log("Overided called");
        Offer(true);
    }

    public override void OnInteraction() { }

    public void CallEnemy()
    {
        if (PlayAnimation)
            TargetObject.Switch(false);
        if (!TargetPoint.Exists())
            return;
        TargetPoint.Get<BoxCollider>()?.Enabled = true;
        if (neighbor?.NavAgent is { } agent)
            agent.Destination = TargetPoint.Position;
    }
}
