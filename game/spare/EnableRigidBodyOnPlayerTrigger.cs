/// <summary>Marks a thing that a level drops when the player comes. It does nothing itself.</summary>
[Spare("It does nothing by design")]
public class EnableRigidBodyOnPlayerTrigger : Component;
