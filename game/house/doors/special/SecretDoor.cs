/// <summary>Gives way to its twin.</summary>
public class SecretDoor : Component
{
    protected override void ContactBegan(Collider other)
    {
        if (other.Name == Name)
            Object.Active = false;
    }
}
