namespace Gloomhall_5;

/// <summary>A fixed thing of the house that is used where it stands.</summary>
public class EnvironmentInteractable : InteractableItem;
