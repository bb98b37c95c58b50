/*
 * Switches objects on and off when an openable thing is used, with its own lists for opening,
 * while closing is left to the base class. SwitchOther chooses between the two by isDoorOpen,
 * which must still hold the state from before this use. TakeValuesFrom replaces the lists for both
 * directions with those of another door.
 */
namespace Gloomhall_5;

/// <summary>A window, cupboard or small door that opens when it is used.</summary>
public class InteractableDoor : OpenableThing
{
    public SceneObject? trapPlacingPoint;
    public List<SceneObject?> objectsToEnableOnOpen = [],
        objectsToDisableOnOpen = [];
    public List<float> timeForEnableObjectsOnOpen = [],
        timeForDisableObjectsOnOpen = [];

    protected override void SwitchOther()
    {
        if (isDoorOpen)
            ManipulationOnClose();
        else
            ManipulationOnOpen();
    }

    /// <summary>
    /// Calls the base version directly; the override would come straight back here while isDoorOpen
    /// is true, without end.
    /// </summary>
    public void ManipulationOnClose() => base.SwitchOther();

    public void ManipulationOnOpen()
    {
        SwitchByFirstPlace(objectsToEnableOnOpen, timeForEnableObjectsOnOpen, true);
        SwitchByFirstPlace(objectsToDisableOnOpen, timeForDisableObjectsOnOpen, false);
    }

    public override void TakeValuesFrom(InteractableItem? source)
    {
        base.TakeValuesFrom(source);
        if (source is not InteractableDoor wanted)
            return;
        // The lists are shared, not copied, so a later change to a list shows in both doors.
        objectsToEnableOnOpen = wanted.objectsToEnableOnOpen;
        timeForEnableObjectsOnOpen = wanted.timeForEnableObjectsOnOpen;
        objectsToDisableOnOpen = wanted.objectsToDisableOnOpen;
        timeForDisableObjectsOnOpen = wanted.timeForDisableObjectsOnOpen;
        objectsToEnableOnClose = wanted.objectsToEnableOnClose;
        timeForEnableObjectsOnClose = wanted.timeForEnableObjectsOnClose;
        objectsToDisableOnClose = wanted.objectsToDisableOnClose;
        timeForDisableObjectsOnClose = wanted.timeForDisableObjectsOnClose;
    }
}
