/// <summary>A thing with its own button, which appears while the player is close to it.
/// Using it switches other objects on and off, and can win the level.</summary>
public class Interactable : Component
{
    public float waitForLevelComplete;
    public bool showLevelComplete;
    public bool ShouldUpdateHintHere = true,
        ShouldChangeAllHints;
    public Collider? objCol;
    public SceneObject? interactionBtn;

    /// <summary>The object that moves, appears or is taken when the player uses this.</summary>
    public SceneObject? mObject;

    public SceneObject?[] objectsToEnable = [],
        objectsToDisable = [];
    public float[] objectsEnableTime = [],
        objectsDisableTime = [];
    public string HintText = "";
    public GameManager? gameManager;

    protected override void OnStart() => gameManager = World.WithTag(Constant.TAG.MANAGER)?.Get<GameManager>();

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag == Constant.TAG.PLAYER_CAM)
            Offer(true);
    }

    protected override void ContactEnded(Collider other)
    {
        if (other.Tag == Constant.TAG.PLAYER_CAM)
            Offer(false);
    }

    /// <summary>Whether no wall is between the player and the thing. A lesson about it mustn't hold him where he can't take it.</summary>
    protected bool IsInRoomOf(Collider eye) => mObject.Exists() && Room.At(eye.Position) == Room.At(mObject.Position);

    protected virtual void Offer(bool on)
    {
        interactionBtn.Switch(on);
        if (interactionBtn?.Get<Button>() is not { } button)
            return;
        button.OnClick.RemoveListener(OnInteraction);
        if (on)
            button.OnClick.AddListener(OnInteraction);
    }

    public virtual void OnInteraction()
    {
        SwitchCollider(false);
        interactionBtn.Switch(false);
        SwitchThings();
    }

    protected void SwitchCollider(bool on)
    {
        if (objCol.Exists())
            objCol.Enabled = on;
    }

    protected void UpdateHint() => gameManager?.hintManager.UpdateHint();

    /// <summary>Updates the hint, switches the listed objects on or off, and can win the level.</summary>
    protected void SwitchThings()
    {
        if (ShouldUpdateHintHere)
            UpdateHint();
        Switch(objectsToEnable, objectsEnableTime, true);
        Switch(objectsToDisable, objectsDisableTime, false);
        if (showLevelComplete)
            gameManager?.mhud.Later(nameof(HUD.ShowLevelWin), waitForLevelComplete);
    }

    void Switch(SceneObject?[] things, float[] delays, bool on)
    {
        for (var i = 0; i < things.Length; i++)
            Run(ObjectManipulation(things[i], DelayedSwitch.DelayAt(this, delays, i), on));
    }

    public virtual IEnumerator<Wait> ObjectManipulation(SceneObject? thing, float delay, bool enable) =>
        DelayedSwitch.After(thing, delay, enable);
}
