/// <summary>The panel that hides the secret door in the cellar.
/// To remove it, a level puts an object of the same name in the same place.</summary>
public class SecretDoor : Component
{
    protected override void ContactBegan(Collider other)
    {
        if (other.Name == Name)
            Object.Active = false;
    }
}
