/// <summary>Marks a thing that a level lets fall when he comes; it does nothing itself.</summary>
[Spare("By its own rules it does nothing")]
public class EnableRigidBodyOnPlayerTrigger : Component;
