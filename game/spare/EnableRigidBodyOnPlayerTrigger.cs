/// <summary>Marks a thing that a level drops when the player gets near.</summary>
[Spare("It does nothing by design")]
public class EnableRigidBodyOnPlayerTrigger : Component;
