/// <summary>A tool for the lesson on taking things. When the player comes near, his view turns to the tool.</summary>
public class ToolCollectionTutorial : ToolCollection
{
    /// <summary>The arrow that the player should turn to after he has taken the tool.</summary>
    public Model? target;

    /// <summary>Detects the player; grows when the lesson begins, so that he can't leave it.</summary>
    public SphereCollider? sphere;

    bool hasBegun;

    protected override void ContactBegan(Collider other)
    {
        base.ContactBegan(other);
        Teach(other);
    }

    protected override void ContactStays(Collider other) => Teach(other);

    void Teach(Collider other)
    {
        if (hasBegun || other.Tag != Constant.TAG.PLAYER_CAM || PreferenceManager.getCollectTutorial() != 0 || !IsInRoomOf(other))
            return;
        hasBegun = true;
        Constant.LogDesignEvent("CollectionTutorial:Start");
        if (sphere.Exists())
            sphere.Radius = 9;
        if (gameManager?.playerCam?.Parent is { } body && mObject is { ChildCount: > 0 })
            Tween.Rotate(body, Turn.Angles(Turn.Towards(mObject.Child(0).Position - body.Position)), new() { Time = 1 });
        Controls.Take(this, Control.Walk);
    }

    public override void OnInteraction()
    {
        Constant.LogDesignEvent("CollectionTutorial:End");
        base.OnInteraction();
        Controls.GiveBack(this);
        Later(nameof(ActionForRotateTutorial), 1.5f);
    }

    public void ActionForRotateTutorial()
    {
        Constant.LogDesignEvent("RotateTutorial:Start");
        if (target.Exists())
            target.Enabled = true;
        gameManager?.mhud.ShowRotateTutorialScreen();
        gameManager?.playerController?.ResumePlayerRotation();
    }
}
