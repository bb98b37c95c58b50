// What happens when the teacher meets a prank that the player has prepared.

/// <summary>She sits down, and there was a pin.</summary>
public class PinReaction : Component
{
    public static event Action? OnPinPinchReaction;
    public static event Action? OnTrapReaction;

    public HUD? mHud;
    public SceneObject? neighbor;
    public Speech? lipSyncReference;

    protected override void OnStart()
    {
        mHud = LevelEnd.Hud;
        neighbor = World.WithTag(Constant.TAG.ENEMY);
        // Taken from the neighbor found just above, so it stays null if no object has the enemy
        // tag.
        lipSyncReference = neighbor?.Get<Speech>();
    }

    protected override void ContactBegan(Collider other)
    {
        // Compared by name, because only the touch of her pelvis means that she sat down; her
        // other parts are ignored. Each new contact raises the event again.
        if (other.Name == "DameVorlaPelvis") OnPinPinchReaction?.Invoke();
    }
}

/// <summary>Her hand comes down on a mouse trap.</summary>
public class OnMouseTrap : Component
{
    public static event Action? OnMouseTrapEnable;

    public SceneObject? hand;
    public HUD? mHud;

    protected override void OnStart() => (hand, mHud) = (World.WithTag("RightHand"), LevelEnd.Hud);

    protected override void ContactBegan(Collider other)
    {
        // The contact decides by the name of what touched the trap; the hand field plays no part
        // in it.
        if (other.Name != "RightHand") return;
        OnMouseTrapEnable?.Invoke();
        // The trap's first child vanishes as the hand's first child appears, so it looks as if the
        // trap had snapped onto her hand. Either half is skipped if there is no child.
        if (Object.ChildCount > 0) Object.Child(0).Active = false;
        if (other.Object.ChildCount > 0) other.Object.Child(0).Active = true;
        // The 5 seconds leave her reaction time to be seen before the win screen comes up.
        Later(nameof(levelWinSituation), 5);
    }

    public void levelWinSituation() => mHud?.ShowLevelWin();
}

/// <summary>She stops dead before what somebody did to her floor.</summary>
public class VandalizeFloorReaction : Component
{
    public static event Action? fearAnimationCake;

    public HUD? mHud;
    public AudioClip? vandalizeReact;
    public Speech? lipSyncReference;

    protected override void OnStart() => mHud = LevelEnd.Hud;

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag != Constant.TAG.ENEMY) return;
        // Speed 0 holds her on the spot while her destination stays as it was. Listeners are told
        // afterwards, when she already stands.
        if (other.Get<Agent>() is { } agent) agent.Speed = 0;
        fearAnimationCake?.Invoke();
    }

    public void LevelComplete() => mHud?.ShowLevelWin();
}

public class VandalizeReaction : Component
{
    public HUD? mHud;
    public AudioSource? vandalizeReact;
    public AudioClip? VandalizeReactionDialogue;
    public Speech? lipSyncReference;

    protected override void OnStart() => (mHud, lipSyncReference) = (LevelEnd.Hud, World.WithTag(Constant.TAG.ENEMY)?.Get<Speech>());
    public void LevelComplete() => mHud?.ShowLevelWin();
}

public class VandalizeRun : Component
{
    public static event Action? runAnim;

    /// <summary>
    /// Raised once, when the component starts, so listeners must have subscribed before then.
    /// </summary>
    protected override void OnStart() => runAnim?.Invoke();
}

public class VandalizeAnimationChange : Component;

/// <summary>The camera for the moment in which she sees through a prank.</summary>
public class EnablePrankDetectBustedCam : Component
{
    public SceneObject? bustedCam;
    public Vector3 bustedCamAngle, bustedCamPosition;

    public void BustedCameraAngleWhileStand()
    {
        // Both values are local, so they are measured from the camera's parent.
        if (bustedCam.Exists()) (bustedCam.LocalPosition, bustedCam.LocalAngles) = (bustedCamPosition, bustedCamAngle);
    }

    public void CameraShake(float power)
    {
        // The caller sets the strength; the shaking lasts one second.
        if (bustedCam.Exists()) Tween.ShakeRotation(bustedCam, new(power), new() { Time = 1 });
    }
}
