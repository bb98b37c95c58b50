/// <summary>Marks a thing that a level lets fall when he comes; it does nothing itself.</summary>
public class EnableRigidBodyOnPlayerTrigger : Component;
