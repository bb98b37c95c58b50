namespace PullTheString;

/// <summary>The teacher's helper in the oldest levels. He sets out when his platform opens.</summary>
public class EnemyCharacter : Wanderer
{
    protected override void OnFrame()
    {
        if (!platform!.isOpen)
        {
            Wander();
            return;
        }
        Approach(Flags.isPrankDone ? prankPoint! : destinationPoint!, lookingAt: destinationPoint);
        if (!Flags.isPrankDone || Position != prankPoint!.Position)
            return;
        anim.Set("isPrankDone", true);
        isEnemyDown = true;
    }
}
