// Lessons of the very first level: looking at a thing, taking it, and looking away again.

/// <summary>Turns the player's view to a thing and offers it.</summary>
public class TutorialCollect : Interactable
{
    [Fresh] public bool isTriggered;
    public Vector3 currentRotation;

    /// <summary>The eye that came near.</summary>
    public SceneObject? camObj;

    /// <summary>Teaches to look around, afterwards.</summary>
    public SceneObject? rotateJoystickTutorial;

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag != Constant.TAG.PLAYER_CAM || isTriggered || !mObject.Exists()) return;
        isTriggered = true;
        camObj = other.Object;
        currentRotation = camObj.Angles;
        SetPace(0);
        Tween.Rotate(camObj, Turn.Angles(Turn.Towards(mObject.Position - camObj.Position)), new() { Time = 1 });
        SetLook(false);
        Run(Offer(other));
    }

    IEnumerator<Wait> Offer(Collider eye)
    {
        yield return Wait.Seconds(1);
        if (eye.Exists() && eye.Tag == Constant.TAG.PLAYER_CAM && PreferenceManager.getKeyTutorialValue() != 0) Bind(true);
    }

    protected override void ContactEnded(Collider other)
    {
        if (other.Tag == Constant.TAG.PLAYER_CAM) Bind(false);
    }

    public override void OnInteraction()
    {
        Constant.LogDesignEvent("Tutorial:Step3");
        if (interactionBtn.Exists()) interactionBtn.Active = false;
        rotateJoystickTutorial.Switch(true);
        World.WithTag("Hint")?.Get<HintManager>()?.UpdateHint();
        SetPace(3);
        SetLook(true);
    }

    void Bind(bool on)
    {
        if (!interactionBtn.Exists()) return;
        interactionBtn.Active = on;
        if (interactionBtn.Get<Button>() is not { } button) return;
        button.OnClick.RemoveListener(OnInteraction);
        if (on) button.OnClick.AddListener(OnInteraction);
    }

    static void SetPace(float metresPerSecond)
    {
        if (GameManager.Instance?.playerController?.controller3DExample is { } legs) legs.movementSpeed = metresPerSecond;
    }

    static void SetLook(bool on)
    {
        if (GameManager.Instance?.playerController?.cameraFollowExample is { } look) look.isActive = on;
    }
}

/// <summary>A tool that the player's view is led to before he takes it.</summary>
public class ToolCollectionTutorial : ToolCollection
{
    /// <summary>Shown when he is to look around.</summary>
    public Model? target;

    /// <summary>Notices the player; grows when the lesson begins, so that he can't leave it.</summary>
    public SphereCollider? sphere;

    protected override void ContactBegan(Collider other)
    {
        base.ContactBegan(other);
        if (other.Tag != Constant.TAG.PLAYER_CAM || PreferenceManager.getCollectTutorial() != 0) return;
        Constant.LogDesignEvent("CollectionTutorial:Start");
        if (sphere.Exists()) sphere.Radius = 9;
        if (gameManager?.playerCam?.Parent is { } body && mObject is { ChildCount: > 0 })
            Tween.Rotate(body, Turn.Angles(Turn.Towards(mObject.Child(0).Position - body.Position)), new() { Time = 1 });
        gameManager?.playerController?.StopPlayerMovement();
    }

    public override void OnInteraction()
    {
        Constant.LogDesignEvent("CollectionTutorial:End");
        base.OnInteraction();
        Later(nameof(ActionForRotateTutorial), 1.5f);
    }

    public void ActionForRotateTutorial()
    {
        Constant.LogDesignEvent("RotateTutorial:Start");
        if (target.Exists()) target.Enabled = true;
        gameManager?.mhud?.ShowRotateTutorialScreen();
        gameManager?.playerController?.ResumePlayerRotation();
    }
}

/// <summary>Does something as soon as its object comes into view.</summary>
public class ActionOnBecameVisible : Component
{
    public bool shouldEnableTarget;
    public SceneObject? target;
    public GameManager? gameManager;

    protected override void OnStart() => gameManager = World.Find<GameManager>();

    protected override void OnSeen(bool seen)
    {
        if (!seen) return;
        if (shouldEnableTarget) Run(ShowTarget());
        PerformAction();
    }

    IEnumerator<Wait> ShowTarget()
    {
        yield return Wait.EndOfFrame;
        target.Switch(true);
    }

    public virtual void PerformAction() { }
}

/// <summary>The player looked around as he was told, and may walk again.</summary>
public class ActionAfterRotateTutorial : ActionOnBecameVisible
{
    [Fresh] public bool logSent;

    public override void PerformAction()
    {
        if (!logSent) Constant.LogDesignEvent("RotateTutorial:End");
        logSent = true;
        base.PerformAction();
        gameManager?.mhud?.HideRotateTutorialScreen();
        gameManager?.playerController?.ResumePlayerMovement();
    }
}

/// <summary>The game waits while it is read.</summary>
public class TutorialPanel : Component
{
    protected override void OnEnabled() => Time.Scale = 0;
    protected override void OnDisabled() => Time.Scale = 1;
}

// Levels carry these as marks.
public class DoorOpenTutorial : Component;
public class RotateTutorialScript : Component;
