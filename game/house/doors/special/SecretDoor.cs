/// <summary>The panel that hides the secret door in the cellar. It disappears when it touches an object of the same name.</summary>
public class SecretDoor : Component
{
    protected override void ContactBegan(Collider other)
    {
        if (other.Name == Name)
            Object.Active = false;
    }
}
