/// <summary>Opens a room of the house to a player who has its key. The key lies in one of several places.</summary>
public class OpenDoorByKey : Component
{
    public SceneObject? doorObject;
    public int KeyID;
    public GameManager? gameManager;
    public SoundManager? soundObject;
    public SceneObject?[] keys = [];
    public HUD? Hud;
    public SceneObject? interactionBtn;

    /// <summary>True if the door makes no sound when the player tries it without the key.</summary>
    public bool crowBar;

    public SceneObject? InteractionButtonToOff;
    public bool ShouldUpdateHint;

    /// <summary>In this level, and throughout this episode, the teacher's rooms are unlocked.</summary>
    const int OpenLevel = 8,
        OpenEpisode = 4;

    protected override void OnStart()
    {
        gameManager = World.WithTag(Constant.TAG.MANAGER)?.Get<GameManager>();
        soundObject = World.Find<SoundManager>();
        Hud = HUD.Instance;
        if (keys.Length > 0 && Chance.Of(keys) is { } key)
            key.Active = true;
    }

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag == Constant.TAG.KEYUNLOCKDOOR)
        {
            doorObject = other.Object;
            other.Get<BoxCollider>()?.Enabled = false;
        }
        else if (other.Tag == Constant.TAG.PLAYER && doorObject?.Get<DoorManual>() != null)
            interactionBtn.Switch(true);
    }

    protected override void ContactEnded(Collider other)
    {
        if (other.Tag == Constant.TAG.PLAYER)
            interactionBtn.Switch(false);
    }

    public void interActionBtnTap() => OpenDoor();

    public bool OpenDoor()
    {
        var opens =
            gameManager?.hasKey(KeyID) == true
            || Constant.CurrLevel == OpenLevel
            || Constant.currentEpisode == OpenEpisode
            || gameManager?.inventoryManager.IsItemInInventory((ItemName)KeyID) == true;
        if (!opens)
        {
            if (!crowBar)
                soundObject?.PlaySound(SoundManager.SoundEfect.DOOR_LOCK);
            Economy.Say("Locked! Only its own key opens this door");
            return false;
        }
        soundObject?.PlaySound(SoundManager.SoundEfect.UNLOCKING_WITH_KEY);
        Later(nameof(PlaySoundDoorOpen), 2);
        doorObject?.Get<DoorManual>()?.OpenDoor(true, false);
        InteractionButtonToOff.Switch(false);
        return true;
    }

    public void PlaySoundDoorOpen() => soundObject?.PlaySound(SoundManager.SoundEfect.OPEN_DOOR);
}
