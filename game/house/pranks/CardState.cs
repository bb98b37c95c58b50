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
        Economy.Say("Her key card! It opens the steel door down here.");
        Object.Active = false;
    }
}
