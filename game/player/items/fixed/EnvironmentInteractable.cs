namespace Gloomhall_5;

/// <summary>A fixed object in the house, which is used where it stands.</summary>
public class EnvironmentInteractable : InteractableItem
{
    protected override void ContactBegan(Collider other)
    {
        if (isLevelObject || other.Object.Get<EnvironmentInteractable>() is not { isLevelObject: true } copy)
            return;
        TakeValuesFrom(copy);
        copy.Object.Active = false;
    }
}
