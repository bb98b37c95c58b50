using static InLevel;

/// <summary>A thing that is thrown at the player. A hit costs him energy.</summary>
public class CheckHitPlayer : Component
{
    const int Cost = 30;

    bool hasHit;

    protected override void Collided(Collision collision)
    {
        Logger.Log("Item hit: " + collision.Other.Name);
        // The thing disappears only at the end of the step, and can touch the player twice before that.
        if (hasHit || !collision.Other.Name.Contains("Player"))
            return;
        hasHit = Hub.shouldReleaseMemory = true;
        Hub.playerController?.controller3DExample.PlayerHurtEnergy(Cost);
        Object.Destroy();
    }
}
