using Gloomhall_5;
using static InLevel;

/// <summary>A beehive or something similar. It yields to a player who holds the right item, but can hurt a player who doesn't.</summary>
public class DependencyBasedEnvironmentInteractable : EnvironmentInteractable
{
    public dependancyToCollectItem dependencyObject = new();

    // Objects that are switched on or off when the right item is used, and their delays in seconds.
    public List<SceneObject?> objectsToEnableOnDependencyMet = [],
        objectsToDisableOnDependencyMet = [];
    public List<float> timeForObjectsToEnableOnDependencyMet = [],
        timeForObjectsToDisableOnDependencyMet = [];

    public bool IsDependencyMet => Player.itemsHolder.HasItemInHand(dependencyObject.dependancyToCollect);

    public override void OnInteraction()
    {
        if (IsDependencyMet)
            OnDependencyMet();
        else if (dependencyObject.changePlayerState == PlayerState.NONE)
            base.OnInteraction();
        else
            Player.ChangePlayerState(dependencyObject.changePlayerState);
    }

    public virtual void OnDependencyMet()
    {
        base.OnInteraction();
        EnableDependencyBasedObjects();
        DisableDependencyBasedObjects();
    }

    public void EnableDependencyBasedObjects() =>
        Switch([.. objectsToEnableOnDependencyMet], [.. timeForObjectsToEnableOnDependencyMet], true);

    public void DisableDependencyBasedObjects() =>
        Switch([.. objectsToDisableOnDependencyMet], [.. timeForObjectsToDisableOnDependencyMet], false);

    public override void TakeValuesFrom(InteractableItem? source)
    {
        base.TakeValuesFrom(source);
        if (source is not DependencyBasedEnvironmentInteractable wanted)
            return;
        objectsToEnableOnDependencyMet = wanted.objectsToEnableOnDependencyMet;
        objectsToDisableOnDependencyMet = wanted.objectsToDisableOnDependencyMet;
        timeForObjectsToEnableOnDependencyMet = wanted.timeForObjectsToEnableOnDependencyMet;
        timeForObjectsToDisableOnDependencyMet = wanted.timeForObjectsToDisableOnDependencyMet;
    }
}
