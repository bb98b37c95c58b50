namespace PullTheString;

/// <summary>Ice or a coin, which disappears as soon as lava touches it.</summary>
public class LavaDetect : Component, IHearsDrops
{
    protected override void ContactBegan(Collider other) => MeltIn(other.Tag);

    public void Touched(Drop drop) => MeltIn(drop.Tag);

    void MeltIn(string tag)
    {
        if (tag == PinTags.Lava)
            Object.Destroy();
    }
}
