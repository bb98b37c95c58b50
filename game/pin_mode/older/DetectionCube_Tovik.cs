/*
 * The first matching visitor starts two lists of timed switches, and the event is raised at once
 * without waiting for their delays.
 */
namespace PullTheString;

/// <summary>Shows and hides things and raises its event the first time that the boy or the gorilla comes by.</summary>
public class DetectionCube_Tovik : Component
{
    public SceneObject[] objectsToEnable = [],
        objectsToDisable = [];

    /// <summary>
    /// Needs at least as many entries as objectsToEnable, since SwitchInTime reads a delay for each
    /// object by index.
    /// </summary>
    [Beside(nameof(objectsToEnable))]
    public float[] objectsEnableTime = [];

    [Beside(nameof(objectsToDisable))]
    public float[] objectsDisableTime = [];
    /// <summary>
    /// True waits for a Jory component, false for a gorilla NPC; other visitors don't use up the
    /// trigger.
    /// </summary>
    public bool isPlayer;
    public SceneEvent sceneEvent = new();

    bool isFirst = true;

    protected override void ContactBegan(Collider other)
    {
        if (!isFirst || !(isPlayer ? other.Get<Jory>() != null : other.Get<NPC>() is { npc: NPC.NPCtype.Gorilla }))
            return;
        isFirst = false;
        ActivationObjects();
        DeActivationObjects();
        sceneEvent.Invoke();
    }

    public void ActivationObjects() => this.SwitchInTime(objectsToEnable, objectsEnableTime, true);

    public void DeActivationObjects() => this.SwitchInTime(objectsToDisable, objectsDisableTime, false);
}
