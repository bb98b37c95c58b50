/*
 * Turns the touch of a collider tagged as the player into two sets of timed switches and, while
 * the level is not yet completed, a failure reported to the neighbour controller. Each list of
 * objects is matched by index with a list of delays. Every object gets a coroutine of its own, so
 * a long delay holds up none of the others.
 */
using static InLevel;

/// <summary>A squeaky toy or a trip wire. The player loses the level if he steps on it.</summary>
public class LevelFailPoint : Component
{
    public List<SceneObject?> objectsToEnable = [],
        objectsToDisable = [];

    [Beside(nameof(objectsToEnable))]
    public List<float> durationForEnablingObjects = [];

    [Beside(nameof(objectsToDisable))]
    public List<float> durationForDisablingObjects = [];

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag == Constant.TAG.PLAYER)
            OnPlayerEnteredCollider();
    }

    public void OnPlayerEnteredCollider()
    {
        EnableObjects();
        DisableObjects();
        // The switches above run even after the level is completed; only the failure is held back.
        if (Hub.mhud.isLevelCompleted)
            return;
        Hub.neighbourController.onLevelFailed(isPlayerCaughtByTeacher: false);
        Hub.neighbourController.alert.StopLookingForTarget();
    }

    public void EnableObjects() => Switch(objectsToEnable, durationForEnablingObjects, true);

    public void DisableObjects() => Switch(objectsToDisable, durationForDisablingObjects, false);

    public IEnumerator<Wait> ManipulateObjects(SceneObject? thing, float seconds, bool on) => DelayedSwitch.After(thing, seconds, on);

    void Switch(List<SceneObject?> things, List<float> delays, bool on)
    {
        for (var i = 0; i < things.Count; i++)
            Run(ManipulateObjects(things[i], DelayedSwitch.DelayAt(this, delays, i), on));
    }
}
