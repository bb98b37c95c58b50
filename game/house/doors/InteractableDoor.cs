namespace Gloomhall_5;

/// <summary>A window, cabin or small door that opens at a touch.</summary>
public class InteractableDoor : OpenableThing
{
    public SceneObject? trapPlacingPoint;
    public List<SceneObject?> objectsToEnableOnOpen = [], objectsToDisableOnOpen = [];
    public List<float> timeForEnableObjectsOnOpen = [], timeForDisableObjectsOnOpen = [];

    protected override void SwitchOther()
    {
        if (isDoorOpen) ManipulationOnClose();
        else ManipulationOnOpen();
    }

    public void ManipulationOnClose() => base.SwitchOther();

    public void ManipulationOnOpen()
    {
        SwitchByFirstPlace(objectsToEnableOnOpen, timeForEnableObjectsOnOpen, true);
        SwitchByFirstPlace(objectsToDisableOnOpen, timeForDisableObjectsOnOpen, false);
    }

    public override void TakeValuesFrom(InteractableItem? source)
    {
        base.TakeValuesFrom(source);
        if (source is not InteractableDoor wanted) return;
        (objectsToEnableOnOpen, timeForEnableObjectsOnOpen) = (wanted.objectsToEnableOnOpen, wanted.timeForEnableObjectsOnOpen);
        (objectsToDisableOnOpen, timeForDisableObjectsOnOpen) = (wanted.objectsToDisableOnOpen, wanted.timeForDisableObjectsOnOpen);
        (objectsToEnableOnClose, timeForEnableObjectsOnClose) = (wanted.objectsToEnableOnClose, wanted.timeForEnableObjectsOnClose);
        (objectsToDisableOnClose, timeForDisableObjectsOnClose) = (wanted.objectsToDisableOnClose, wanted.timeForDisableObjectsOnClose);
    }
}
