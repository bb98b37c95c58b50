namespace Gloomhall_5;

/// <summary>An item that shows and hides objects when it is thrown.</summary>
public class ActionOnObjectThrow : FixedPointItem
{
    public List<SceneObject?> objectsToEnableOnThrow = [],
        objectsToDisableOnThrow = [];

    // One entry for each object. An object that is listed twice uses its first entry both times.
    public float[] objectsEnableTimeOnThrow = [],
        objectsDisableTimeOnThrow = [];
    public bool[] UnparentEnableObjectOnThrow = [],
        UnparentDisableObjectOnThrow = [];

    public override void DropItem(bool isOnlyExcluding)
    {
        base.DropItem(false);
        Switch(objectsToEnableOnThrow, objectsEnableTimeOnThrow, UnparentEnableObjectOnThrow, true);
        Switch(objectsToDisableOnThrow, objectsDisableTimeOnThrow, UnparentDisableObjectOnThrow, false);
    }

    void Switch(List<SceneObject?> objects, float[] delays, bool[] unparent, bool on)
    {
        foreach (var each in objects)
        {
            var place = objects.IndexOf(each);
            Run(
                ObjectManipulationOnThrow(each, DelayedSwitch.DelayAt(this, delays, place), on, place < unparent.Length && unparent[place])
            );
        }
    }

    public virtual IEnumerator<Wait> ObjectManipulationOnThrow(SceneObject? target, float time, bool enable, bool unparent)
    {
        if (unparent && target.Exists())
            target.Detach();
        yield return Wait.Seconds(time);
        target.Switch(enable);
    }
}
