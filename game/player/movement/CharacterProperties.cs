/// <summary>The player's size and speed while he walks, crouches or is tired.</summary>
public class CharacterProperties
{
    public float colliderHeight,
        colliderRadius;

    public float characterModelYPOS = 0.5f;

    public float movementSpeed = 5,
        turningSpeed = 2;
}
