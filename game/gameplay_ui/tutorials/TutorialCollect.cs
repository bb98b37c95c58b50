/// <summary>Turns the player's view to an item and offers it to him.</summary>
public class TutorialCollect : Interactable
{
    [Fresh]
    public bool isTriggered;
    public Vector3 currentRotation;

    /// <summary>The player's camera, once it has come near.</summary>
    public SceneObject? camObj;

    /// <summary>Teaches the player to look around, once he has the item.</summary>
    public SceneObject? rotateJoystickTutorial;

    bool isTaken;

    protected override void ContactBegan(Collider other) => Teach(other);

    protected override void ContactStays(Collider other) => Teach(other);

    void Teach(Collider other)
    {
        if (isTriggered || other.Tag != Constant.TAG.PLAYER_CAM || !IsInRoomOf(other))
            return;
        isTriggered = true;
        camObj = other.Object;
        currentRotation = camObj.Angles;
        Controls.Take(this, Control.Legs);
        // Turns the same object as the mouse does. If only the camera turned, it would stay askew,
        // and the player would no longer walk where he looks.
        Tween.Rotate(camObj.Parent ?? camObj, Turn.Angles(Turn.Towards(mObject!.Position - camObj.Position)), new() { Time = 1 });
        Run(Offer(other));
    }

    IEnumerator<Wait> Offer(Collider eye)
    {
        yield return Wait.Seconds(1);
        if (isTriggered && eye.Exists() && eye.Tag == Constant.TAG.PLAYER_CAM && PreferenceManager.getKeyTutorialValue() != 0)
            Bind(true);
        else
            Controls.GiveBack(this);
    }

    protected override void ContactEnded(Collider other)
    {
        if (other.Tag != Constant.TAG.PLAYER_CAM)
            return;
        Bind(false);
        if (isTaken)
            return;
        // The player may walk on without taking the item. Then he must be able to look around, and to come back for it.
        isTriggered = false;
        Controls.GiveBack(this);
    }

    public override void OnInteraction()
    {
        isTaken = true;
        Constant.LogDesignEvent("Tutorial:Step3");
        interactionBtn.Switch(false);
        rotateJoystickTutorial.Switch(true);
        World.WithTag("Hint")?.Get<HintManager>()?.UpdateHint();
        Controls.GiveBack(this);
    }

    void Bind(bool on)
    {
        if (!interactionBtn.Exists())
            return;
        interactionBtn.Active = on;
        if (interactionBtn.Get<Button>() is not { } button)
            return;
        button.OnClick.RemoveListener(OnInteraction);
        if (on)
            button.OnClick.AddListener(OnInteraction);
    }
}
