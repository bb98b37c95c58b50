using static InLevel;

/// <summary>Handles the player's clicks in the haunted levels, where he takes things or picks a locker.
/// It also makes the puppet grow, and opens the double door of the secret chamber.</summary>
public class DetectionScript : Component
{
    const float ReachForThings = 8,
        ReachForLockers = 5;

    /// <summary>The puppet's size when it comes alive, and its largest size.</summary>
    const float Alive = 0.65f,
        Largest = 0.7f;
    const int HauntedLevel = 9,
        ChamberLevel = 5;

    public SceneObject? player;
    public HUD? gameHUD;
    public SceneObject? playerCam;

    /// <summary>Replaces the growing puppet once it has come to life.</summary>
    public SceneObject? puppetEnableObject;
    public bool locked,
        puppetReLife;

    /// <summary>The size of the puppet, which grows until it comes alive.</summary>
    public float value = 0.15f;

    /// <summary>Depending on the level, the puppet that comes to life or the locker that the player has clicked.</summary>
    public SceneObject? magicObject;
    public SceneObject? doorObject;
    public bool checkQuestionMarkCard;
    public SceneObject? questionMarkCard;

    protected override void OnStart()
    {
        // A level's template can't name objects that belong to the scene, so they are found here.
        gameHUD ??= HUD.Instance;
        playerCam ??= Hub.playerCam;
        if (Constant.CurrLevel == HauntedLevel && Get<Lamp>() is { } light)
            light.Enabled = false;
    }

    protected override void OnFrame()
    {
        if (puppetReLife)
            Grow();
        if (Input.PointerPressed && Time.Scale > 0)
            Pick();
    }

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag == "puppet")
            magicObject = other.Object;
    }

    // -- the puppet

    public void ReLifeAction() => puppetReLife = true;

    public void ShowLevelWin() => gameHUD?.ShowLevelWin();

    void Grow()
    {
        value += Time.Delta;
        if (value <= Largest && magicObject.Exists())
            magicObject.LocalScale = new(value);
        if (value < Alive)
            return;
        puppetEnableObject.Switch(true);
        magicObject.Switch(false);
        Later(nameof(ShowLevelWin), 1);
        puppetReLife = false;
    }

    // -- clicks

    void Pick()
    {
        if (Camera.Main is not { } eye)
            return;
        var (from, direction) = eye.RayThrough(Input.IsCaptured ? new Vector2(Screen.Width, Screen.Height) / 2 : Input.Pointer);
        if (Physics.Ray(from, direction) is not { Object: var hit })
            return;
        var distance = Vector3.Distance(hit.Position, Position);
        if (hit.Tag == Constant.TAG.COLLECTABLE && distance <= ReachForThings)
            Run(Collect(hit));
        else if (hit.Tag == "locker" && distance < ReachForLockers)
        {
            locked = true;
            magicObject = hit;
        }
    }

    IEnumerator<Wait> Collect(SceneObject thing)
    {
        yield return Wait.For(Run(ToolCollection.FlyTowards(playerCam, thing)));
        // A thing that was clicked twice on its way to the player has already been taken.
        if (!thing.Active)
            yield break;
        thing.Active = false;
        if (!SceneNames.GamePlay_OptimizeEnv.IsActive())
            yield break;
        if (thing.Get<Interactable>() is { } usable)
            usable.OnInteraction();
        else
            ShowLevelWin();
    }

    // -- the double door

    public void OpenDoor()
    {
        if (doorObject?.Name == "SecretChamber" && Constant.CurrLevel == ChamberLevel)
            HUD.Instance?.ShowLevelWin();
        else if (doorObject?.Get<OpenDoor>() is { doorValue: 0 } door)
        {
            door.DoorTrigger();
            door.doorValue = 1;
        }
    }

    public void CloseDoor()
    {
        if (doorObject?.Get<OpenDoor>() is not { doorValue: 1 } door)
            return;
        door.DoorTriggerClose();
        door.doorValue = 0;
    }
}
