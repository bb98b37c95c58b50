/// <summary>A window that sticks. It opens only for a player who has the right tool.</summary>
public class JamWindow : Interactable
{
    public SceneObject? doorleft,
        doorRigh;

    /// <summary>The ID of the tool that opens the window. The tool is kept among the player's keys.</summary>
    public int DependencyObjectId;

    /// <summary>The object that appears when the window opens, and the one that disappears.</summary>
    public SceneObject? hiddenObject,
        tempObj;
    public AudioSource? openWindowSound;

    public override void OnInteraction()
    {
        if (gameManager?.hasKey(DependencyObjectId) != true)
            return;
        interactionBtn.Switch(false);
        openWindowSound?.Play();
        DoorLeaves.Turn([doorleft, doorRigh], [new(0, 0, -90), new(0, 0, 90)]);
        UpdateHint();
        SwitchCollider(false);
        hiddenObject.Switch(true);
        tempObj.Switch(false);
    }
}
