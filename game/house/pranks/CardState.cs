/// <summary>A card that opens a door once the player has walked over it.</summary>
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

    /// A player who walks over it on his way to something else would take the message for an answer to what he does there.
    bool IsWanted =>
        InLevel.Hub.levelSpawner.currentLevelObject is { } level
        && level.footstepsTargetPoints.Exists(target => target.Exists() && Vector3.Distance(target.Position, Position) < 1.5f);
}
