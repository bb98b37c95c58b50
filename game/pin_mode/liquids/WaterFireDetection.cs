namespace PullTheString;

public enum CollisionObjectType
{
    Coin,
    Fire,
    Water,
}

/// <summary>Swallows coins, embers or water and counts them. Serves as a pocket, a tub, or a fire to be put out.</summary>
public class WaterFireDetection : Component, IHearsDrops
{
    public CollisionObjectType collisionType;

    /// <summary>Once more than <see cref="CountToEnableParticles"/> drops have been swallowed,
    /// `Stones` is shown and `disableWaterFire` is hidden.</summary>
    public SceneObject? Stones,
        disableWaterFire;
    public int i;
    public int CountToEnableParticles;

    /// <summary>Raised for each of the first <see cref="CoinsCountForEvent"/> coins that are swallowed.</summary>
    public SceneEvent OnCoinDestory = new();
    public int CoinsCountForEvent;

    string Swallowed =>
        collisionType switch
        {
            CollisionObjectType.Fire => PinTags.Fire,
            CollisionObjectType.Water => PinTags.Water,
            _ => PinTags.Coin,
        };

    protected override void ContactBegan(Collider other)
    {
        if (collisionType != CollisionObjectType.Coin || other.Object.Layer != PinLayers.Coins || !other.IsRunning)
            return;
        Swallow(other.Object);
        if (++i <= CoinsCountForEvent)
            OnCoinDestory.Invoke();
    }

    public void Touched(Drop drop)
    {
        if (drop.Tag != Swallowed)
            return;
        Swallow(drop.Object);
        if (collisionType == CollisionObjectType.Coin || ++i <= CountToEnableParticles)
            return;
        Stones.Switch(true);
        disableWaterFire.Switch(false);
    }

    /// <summary>Switches the piece off at once, so that nothing else counts it in the same step.</summary>
    static void Swallow(SceneObject piece)
    {
        piece.Active = false;
        piece.Destroy();
    }
}
