using static InLevel;

/// <summary>Takes control of the player and makes him run to this object, for a moment of the story.
/// If something breaks off the run, he can walk there himself.</summary>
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
        Controls.Take(this, Control.All);
        Legs.runsTo = this;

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

    /// <summary>Breaks off the run.</summary>
    public void LetHimGo()
    {
        Legs.runsTo = null;
        Controls.GiveBack(this);
    }

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag != Constant.TAG.PLAYER)
            return;
        Legs.runsTo = null;
        Later(nameof(ShowObject), waitBeforeShow);
    }

    public void ShowObject()
    {
        objectToShowOnReach.Switch(true);
        Object.Active = false;
    }
}
