using static InLevel;

/// <summary>Takes control of the player and makes him run to this object, for a moment of the story.</summary>
public class PlayerRunPoint : Component
{
    public SceneObject? objectToShowOnReach;

    /// <summary>Seconds from his arrival until `objectToShowOnReach` appears, and seconds until he sets out.</summary>
    public float waitBeforeShow,
        waitBeforeExec = 0.5f;

    static JoyStickNew.Controller3DExample Legs => Player.controller3DExample;

    protected override void OnEnabled() => Later(nameof(OnEnableTasks), waitBeforeExec);

    public void OnEnableTasks()
    {
        Hub.IsInputAllowed = false;
        Legs.isAutonomousRun = true;
        ShowScreen(false);
        Hub.mhud.Toggle_MovementControls(false);

        // He runs in the direction of his view, so the view has to turn too.
        var way = (Position - Player.Position) with
        {
            Y = 0,
        };
        if (way.LengthSquared() < 1e-6f)
            return;
        Player.Rotation = Turn.Towards(way);
        Player.cameraFollowExample.LookAlong(way);
    }

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag != Constant.TAG.PLAYER)
            return;
        Hub.mhud.Toggle_MovementControls(false);
        Legs.isAutonomousRun = false;
        Later(nameof(ShowObject), waitBeforeShow);
        Object.Active = false;
    }

    public void ShowObject()
    {
        ShowScreen(true);
        objectToShowOnReach.Switch(true);
        Hub.mhud.Toggle_MovementControls(true);
        Hub.IsInputAllowed = true;
    }

    static void ShowScreen(bool on)
    {
        Hub.mhud.ToggleHudItems(on);
        Hub.mhud.ToggleInventoryTrayCanvas(on);
    }
}
