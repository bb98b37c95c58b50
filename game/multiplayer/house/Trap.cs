/*
 * Turns one contact into two outcomes, chosen by the local player's role: the thief's side plays
 * the sound, reports the hit to the match and alerts the bot if there is one, while the other side
 * blinks on the radar and sounds the alarm. Timed calls then undo the changes to the collider and
 * the radar.
 */
using static CentralVariables;

/// <summary>A puddle of glue. If the thief steps into it, he is slowed down for a while, and the neighbour hears where he is.</summary>
public class Trap : Component
{
    const float RestSeconds = 2,
        AlarmSeconds = 5;

    public int trapId;

    protected override void ContactBegan(Collider other)
    {
        // Without a match, or outside its Running stage, the glue does nothing.
        if (other.Tag != Constant.TAG.PLAYER || GameManagerMultiplayer.Instance is not { Now: GameManagerMultiplayer.Stage.Running } match)
            return;
        // Stays off for 2 seconds, so one puddle can't trigger again at once.
        Get<Collider>()!.Enabled = false;
        Later(nameof(enableCollider), RestSeconds);
        if (GAME_MODE == MP_MODE.Theif)
        {
            Get<AudioSource>()!.Play();
            match.PlayerHitTrap();
            match.mUIControllerMultiplayer.TellThief("Her glue! Keep walking, and you'll get free.");
            match.BotClone?.Get<NeighbourControllerMultiplayer>()!.HearsTrap(Position);
            return;
        }
        Get<BlinkInRadar>()!.Enabled = true;
        Later(nameof(disableBlinking), RestSeconds);
        SoundManager.instance?.PlaySingle(SoundManager.instance.TrapAlertSource, AlarmSeconds);
    }

    public void enableCollider() => Get<Collider>()!.Enabled = true;

    public void disableBlinking() => Get<BlinkInRadar>()!.Enabled = false;

    public void Enable() => HUD.Instance!.EnableControls();
}
