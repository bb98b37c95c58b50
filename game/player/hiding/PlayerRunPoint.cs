/// <summary>Takes the player over and runs him to itself, for a moment that the story wants.</summary>
public class PlayerRunPoint : Component
{
    public SceneObject? objectToShowOnReach;

    /// <summary>Seconds after he came, and before he runs.</summary>
    public float waitBeforeShow,
        waitBeforeExec = 0.5f;

    static GameManager? Hub => GameManager.Instance;
    static JoyStickNew.Controller3DExample? Legs => Hub?.playerController?.controller3DExample;

    protected override void OnEnabled() => Later(nameof(OnEnableTasks), waitBeforeExec);

    public void OnEnableTasks()
    {
        if (Hub is not { player: { } player } hub)
            return;
        hub.IsInputAllowed = false;
        if (Legs is { } legs)
            legs.isAutonomousRun = true;
        ShowScreen(false);
        hub.mhud?.Toggle_MovementControls(false);

        // He runs where he looks, so his eyes turn with him.
        var way = (Position - player.Position) with
        {
            Y = 0,
        };
        if (way.LengthSquared() < 1e-6f)
            return;
        player.Rotation = Turn.Towards(way);
        hub.playerController?.cameraFollowExample?.LookAlong(way);
    }

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag != Constant.TAG.PLAYER)
            return;
        Hub?.mhud?.Toggle_MovementControls(false);
        if (Legs is { } legs)
            legs.isAutonomousRun = false;
        Later(nameof(ShowObject), waitBeforeShow);
        Object.Active = false;
    }

    public void ShowObject()
    {
        ShowScreen(true);
        if (objectToShowOnReach.Exists())
            objectToShowOnReach.Active = true;
        Hub?.mhud?.Toggle_MovementControls(true);
        if (Hub is { } hub)
            hub.IsInputAllowed = true;
    }

    static void ShowScreen(bool on)
    {
        Hub?.mhud?.ToggleHudItems(on);
        Hub?.mhud?.ToggleInventoryTrayCanvas(on);
    }
}
