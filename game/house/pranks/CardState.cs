/// <summary>A key card for a door. The player takes it by walking over it.</summary>
public class CardState : Component
{
    public bool cardValue;
    public AudioSource? cardSound;
    public SoundManager? soundMgr;

    protected override void OnStart()
    {
        cardValue = false;
        soundMgr = World.Find<SoundManager>();
    }

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag != Constant.TAG.PLAYER)
            return;
        cardValue = true;
        soundMgr?.PlaySound(SoundManager.SoundEfect.CARD_COLLECTION);
        if (IsWanted)
            Economy.Say("Her key card! It opens the steel door down here.");
        Object.Active = false;
    }

    /// Whether the level needs this key card. If it doesn't, no message is shown,
    /// because a player who only walks across the card would think that the message is about something else.
    bool IsWanted =>
        InLevel.Hub.levelSpawner.currentLevelObject is { } level
        && level.footstepsTargetPoints.Exists(target => target.Exists() && Vector3.Distance(target.Position, Position) < 1.5f);
}
