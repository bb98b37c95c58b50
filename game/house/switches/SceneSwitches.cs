// Levels are wired with these: one thing that appears or is walked into switches others, each after its delay.

/// <summary>Each time this is switched on, others follow.</summary>
public class ManipulateObjectsOnEnable : Component
{
    public List<SceneObject?> ObjectsToEnable = [], ObjectsToDisable = [];
    /// <summary>
    /// The delays go to DelayedSwitch together with the lists above, timeToEnable with
    /// ObjectsToEnable and timeToDisable with ObjectsToDisable.
    /// </summary>
    public float[] timeToEnable = [], timeToDisable = [];

    protected override void OnEnabled()
    {
        DelayedSwitch.RunByFirstPlace(this, ObjectsToEnable, timeToEnable, true);
        DelayedSwitch.RunByFirstPlace(this, ObjectsToDisable, timeToDisable, false);
    }
}

/// <summary>The same, but only in one level and while a booster holds the teacher.</summary>
public class ConditionBasedObjectsManipulation : ManipulateObjectsOnEnable
{
    protected override void OnEnabled()
    {
        // Tested once, at the moment of switching on, so a booster that takes hold later changes
        // nothing until the next time. The level is compared first, and the teacher's redirect
        // point is asked for only in level 13 of episode 1. Without a GameManager or its
        // wayPointMovement the comparison is with null, which is false, and nothing is switched.
        if (Constant.currentEpisode == 1 && Constant.CurrLevel == 13
            && GameManager.Instance?.wayPointMovement?.GetCurrentRedirectPoint().myRedirectType == RedirectType.BoosterRedirect) base.OnEnabled();
    }
}

/// <summary>
/// Hands its arrays to DelayedSwitch.Run, where ManipulateObjectsOnEnable uses RunByFirstPlace;
/// keep that difference in mind before replacing one with the other.
/// </summary>
public class EnableDisbaleonEnable : Component
{
    public SceneObject?[] objectsToEnable = [], objectsToDisable = [];
    public float[] objectsEnableTime = [], objectsDisableTime = [];

    protected override void OnEnabled()
    {
        DelayedSwitch.Run(this, objectsToEnable, objectsEnableTime, true);
        DelayedSwitch.Run(this, objectsToDisable, objectsDisableTime, false);
    }
}

/// <summary>Switched off early, it still leaves everything as it would have been.</summary>
public class EnableDisableObject : Component
{
    public SceneObject?[] objectsToEnableOnEnable = [], objectsToDisableOnEnable = [];
    public float[] objectsEnableTimeOnEnable = [], objectsDisableTimeOnEnable = [];
    public SceneObject?[] objectsToEnableOnDisable = [], objectsToDisableOnDisable = [];

    protected override void OnEnabled()
    {
        DelayedSwitch.Run(this, objectsToEnableOnEnable, objectsEnableTimeOnEnable, true);
        DelayedSwitch.Run(this, objectsToDisableOnEnable, objectsDisableTimeOnEnable, false);
    }

    protected override void OnDisabled()
    {
        // Gives the same objects the same final states as OnEnabled, but without the delays. If an
        // object was due after 5 seconds and this goes after 2, it is switched at 2. Objects that
        // were already switched just get the same state again.
        DelayedSwitch.Now(objectsToEnableOnEnable, true);
        DelayedSwitch.Now(objectsToDisableOnEnable, false);
    }
}

/// <summary>
/// Switches single components and leaves their objects active or inactive as they are. Every entry
/// gets its own routine, so delays count from the same moment and don't add up: 1 and 3 mean one
/// second and three seconds after switching on.
/// </summary>
public class ManipulateComponentsOnEnable : Component
{
    public List<Component?> componentsToEnable = [], componentsToDisable = [];
    public float[] timeToEnable = [], timeToDisable = [];

    protected override void OnEnabled()
    {
        // Delays are matched by index, and ElementAtOrDefault gives 0 where the array is too
        // short. With three components and the single delay 2, the first waits two seconds and the
        // others zero.
        for (var i = 0; i < componentsToEnable.Count; i++) Run(After(componentsToEnable[i], timeToEnable.ElementAtOrDefault(i), true));
        for (var i = 0; i < componentsToDisable.Count; i++) Run(After(componentsToDisable[i], timeToDisable.ElementAtOrDefault(i), false));
    }

    static IEnumerator<Wait> After(Component? switched, float delay, bool on)
    {
        yield return Wait.Seconds(delay);
        // Tested after the wait, because the component may have gone in the meantime; an empty
        // slot in the list is skipped here too.
        if (switched.Exists()) switched.Enabled = on;
    }
}

/// <summary>Others come and go as soon as this goes.</summary>
public class ManipulateObjectsOnDisable : Component
{
    public List<SceneObject?> ObjectsToEnable = [], ObjectsToDisable = [];

    protected override void OnDisabled()
    {
        DelayedSwitch.Now(ObjectsToEnable, true);
        DelayedSwitch.Now(ObjectsToDisable, false);
    }
}

/// <summary>Something appears where the player walks.</summary>
public class EnableObjectOnPlayerTrigger : Component
{
    public SceneObject?[] objectsToEnable = [];
    public float[] delayToEnable = [];
    /// <summary>
    /// The collider that is turned off after a single use. If it's left empty, the one on this
    /// object is taken.
    /// </summary>
    public Collider? ColliderToDetect;

    /// <summary>Each time he comes, not only the first.</summary>
    public bool IsRepititive;

    public bool disableOnExit;

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag != Constant.TAG.PLAYER) return;
        // Objects are passed one at a time, each with the delay at its own index, or 0 if the
        // array has none there.
        for (var i = 0; i < objectsToEnable.Length; i++)
            DelayedSwitch.Run(this, [objectsToEnable[i]], [delayToEnable.ElementAtOrDefault(i)], true);
        // Turning the collider off is what makes this work only once, as there is no other record
        // of an earlier visit. If neither the field nor this object supplies a collider, nothing
        // is turned off.
        if (!IsRepititive && (ColliderToDetect ?? Get<Collider>()) is { } volume) volume.Enabled = false;
    }

    protected override void ContactEnded(Collider other)
    {
        // Leaving hides the whole array at once; delayToEnable plays no part here.
        if (other.Tag == Constant.TAG.PLAYER && disableOnExit) DelayedSwitch.Now(objectsToEnable, false);
    }
}

public class DisableColliderOnEnable : Component
{
    public Collider? ColliderToDisable;
    public float delay;

    protected override void OnEnabled() => Run(After());

    IEnumerator<Wait> After()
    {
        yield return Wait.Seconds(delay);
        // The collider is looked at only after the delay, so it may be missing by then, or never
        // have been set.
        if (ColliderToDisable.Exists()) ColliderToDisable.Enabled = false;
    }
}

/// <summary>Takes the place of something in the house.</summary>
public class DisableOriginalObject : Component
{
    public Model? OriginalObjectMesh;
    public Collider? OriginalObjectCollider;

    protected override void OnEnabled()
    {
        // Only the model and the collider are turned off. The object itself stays active, and
        // either field can be left empty without affecting the other.
        if (OriginalObjectMesh.Exists()) OriginalObjectMesh.Enabled = false;
        if (OriginalObjectCollider.Exists()) OriginalObjectCollider.Enabled = false;
    }
}

// Levels carry these as marks.
public class EnableRigidBodyOnPlayerTrigger : Component;
public class DisableObjectOnCaught : Component;
