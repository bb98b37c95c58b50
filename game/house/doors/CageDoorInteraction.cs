using Gloomhall_5;

/// <summary>The door of a cage or gate.</summary>
public class CageDoorInteraction : EnvironmentInteractable
{
    public bool isLocked;
}
