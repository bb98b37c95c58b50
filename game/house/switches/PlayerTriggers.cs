// Volumes that make things happen when somebody walks into them.

/// <summary>The tags that <see cref="ObjectEnterEventTrigger"/> can wait for; the names are the tags.</summary>
public enum ExpectedTagsEnumeration { Player, Halvric }

/// <summary>Runs its events side by side, each after its time.</summary>
public class UEventsScript : Component
{
    public List<UEvents> events = [];

    protected override void OnStart()
    {
        foreach (var each in events) Run(each.CallUEvent());
    }
}

/// <summary>
/// Starts its events side by side when a collider with the expected tag enters, and does so again
/// on each later entry.
/// </summary>
public class ObjectEnterEventTrigger : Component
{
    public ExpectedTagsEnumeration expectedTag;
    public List<UEvents> eventsOnEntering = [];

    protected override void ContactBegan(Collider other)
    {
        // The name of the enum member is itself the tag, so renaming a member changes what this
        // trigger reacts to.
        if (other.Tag == expectedTag.ToString()) OnObjectEntered();
    }

    public virtual void OnObjectEntered()
    {
        foreach (var each in eventsOnEntering) Run(each.CallUEvent());
    }
}

public class TestSceneEvent : Component
{
    public SceneEvent? DoorOpenEvents;

    protected override void OnStart() => DoorOpenEvents?.Invoke();
    public void AnimationsEvent() { }
}

public class ActionOnPlayerTrigger : Component
{
    public SceneEvent? ObjectManipulation;

    /// <summary>
    /// The event is created if none was set, so that Ping can be added and an entry of the player
    /// at least writes to the log.
    /// </summary>
    protected override void OnStart() => (ObjectManipulation ??= new()).AddListener(Ping);

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag == Constant.TAG.PLAYER) ObjectManipulation?.Invoke();
    }

    public void Ping() => Log.Write("Ping");
}

/// <summary>
/// Reports the player's way in and way out as separate events. Neither is limited to the first
/// time, and an event left unset is skipped.
/// </summary>
public class PlayerEnterEvents : Component
{
    public SceneEvent? OnTriggerEnterEvent, OnTriggerExitEvent;

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag == Constant.TAG.PLAYER) OnTriggerEnterEvent?.Invoke();
    }

    protected override void ContactEnded(Collider other)
    {
        if (other.Tag == Constant.TAG.PLAYER) OnTriggerExitEvent?.Invoke();
    }
}

/// <summary>Something appears where the teacher walks.</summary>
public class EnableObjectOnTrigger : Component
{
    public float WaitToEnableObject;
    public SceneObject? ObjectToEnable;
    public Collider? ColliderToDetect;
    public bool IsRepititive;

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag != Constant.TAG.ENEMY) return;
        if (ObjectToEnable != null) DelayedSwitch.Run(this, [ObjectToEnable], [WaitToEnableObject], true);
        // Switching off ColliderToDetect is what keeps this to one showing, so the field has to be
        // set for that; the component's own collider is not looked up here.
        if (!IsRepititive && ColliderToDetect.Exists()) ColliderToDetect.Enabled = false;
    }
}

/// <summary>Something vanishes where the player walks.</summary>
public class DisableObjectOnPlayerTrigger : Component
{
    public SceneObject?[] objectsToDisable = [];
    public float[] delayToDisable = [];
    public Collider? ColliderToDetect;
    public bool IsRepititive, enableOnExit;

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag != Constant.TAG.PLAYER) return;
        // Delays are matched by index, and a missing one counts as 0: with three objects and the
        // single delay 2, the first vanishes after two seconds and the others get a delay of 0.
        for (var i = 0; i < objectsToDisable.Length; i++) DelayedSwitch.Run(this, [objectsToDisable[i]], [delayToDisable.ElementAtOrDefault(i)], false);
        // If no collider was given, the one on this object is used and remembered. Switching it
        // off is what limits this to the first entry.
        if (!IsRepititive && (ColliderToDetect ??= Get<Collider>()) is { } volume) volume.Enabled = false;
    }

    protected override void ContactEnded(Collider other)
    {
        if (other.Tag == Constant.TAG.PLAYER && enableOnExit) DelayedSwitch.Now(objectsToDisable, true);
    }

    public void EnableObject(SceneObject shown) => shown.Active = true;
}

/// <summary>
/// Keeps two lists in opposite states: an entry switches the first on and the second off, and an
/// exit reverses both. No tag is checked, so whatever collider enters or leaves counts.
/// </summary>
public class ManipulateObjectsInTrigger : Component
{
    public List<SceneObject?> ObjectsToEnable = [], ObjectsToDisable = [];

    protected override void ContactBegan(Collider other) => Switch(true);
    protected override void ContactEnded(Collider other) => Switch(false);

    void Switch(bool inside)
    {
        DelayedSwitch.Now(ObjectsToEnable, inside);
        DelayedSwitch.Now(ObjectsToDisable, !inside);
    }
}

/// <summary>A mirror works only while somebody stands before it.</summary>
public class MirrorEffect : Component
{
    public SceneObject? camEye;

    /// <summary>
    /// The mirror starts dark each time it is switched on, even if somebody stood before it when it
    /// was last switched off.
    /// </summary>
    protected override void OnEnabled() => Show(false);

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag is Constant.TAG.PLAYER or Constant.TAG.ENEMY) Show(true);
    }

    protected override void ContactEnded(Collider other)
    {
        if (other.Tag is Constant.TAG.PLAYER or Constant.TAG.ENEMY) Show(false);
    }

    void Show(bool on)
    {
        if (camEye.Exists()) camEye.Active = on;
    }
}

/// <summary>
/// Switches an object off when the teacher walks in; nothing here turns it on again.
/// </summary>
public class DisableCamera : Component
{
    public SceneObject? CameraReference;

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag == Constant.TAG.ENEMY && CameraReference.Exists()) CameraReference.Active = false;
    }
}

/// <summary>Who brushes against this calls her. Once.</summary>
public class TriggerForTrapReaction : Component
{
    public SceneObject? RedirectPoint_;

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag != Constant.TAG.PLAYER) return;
        if (RedirectPoint_.Exists()) RedirectPoint_.Active = true;
        // The collider goes off as well as the object, so that showing the object again doesn't
        // arm it a second time.
        if (Get<Collider>() is { } own) own.Enabled = false;
        Object.Active = false;
    }
}

/// <summary>Shows where a magnifying glass can be used, while the player stands against it.</summary>
public class PlayerDetector : Component
{
    public SceneObject? magnifyingGlassPlacer;

    protected override void Collided(Collision collision)
    {
        // Each collision decides anew by the exact name of the other object: touching one of the
        // two player clones shows the placer, and touching something else hides it.
        if (magnifyingGlassPlacer.Exists()) magnifyingGlassPlacer.Active = collision.Other.Name is "Player0(Clone)" or "Player1(Clone)";
    }
}
