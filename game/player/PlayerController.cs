/// <summary>The root of the player, through which all others reach him.</summary>
public class PlayerController : Component;
