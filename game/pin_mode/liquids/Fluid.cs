namespace PullTheString;

/// <summary>A piece of water, lava or stone. Water turns the lava that it touches to stone, and stone turns both to stone.</summary>
public class Fluid : Component, IHearsDrops
{
    public enum ObjectType
    {
        Fluid,
        stone,
    }

    public ObjectType objectType;

    /// <summary>The template of the stone that replaces anything this piece petrifies.
    /// Each new stone is given this template too, so that it can petrify others in turn.</summary>
    public SceneObject? Stones;
    public float waitTimeToDestroy = 0.06f;
    public SceneObject? lavaEffect;

    /// <summary>True once this piece has started turning to stone, which can happen only once.</summary>
    bool isTurning;

    protected override void OnStart()
    {
        if (objectType == ObjectType.Fluid && Tag == PinTags.Lava)
            lavaEffect.Switch(true);
    }

    public void Touched(Drop drop)
    {
        var quenches = Tag == PinTags.Water && drop.Tag == PinTags.Lava;
        if (quenches)
            Get<Drop>()!.IsShown = false;
        var spreads = objectType == ObjectType.stone && drop.Tag is PinTags.Lava or PinTags.Water;
        if ((quenches || spreads) && drop.Get<Fluid>() is { isTurning: false } touched)
            touched.TurnTo(Stones!, waitTimeToDestroy);
    }

    void TurnTo(SceneObject stone, float seconds)
    {
        isTurning = true;
        Stones = stone;
        Later(nameof(Harden), seconds);
    }

    void Harden()
    {
        var stone = Stones!.Clone(Object.Parent, Position, Quaternion.Identity);
        stone.Get<Fluid>()!.Stones = Stones;
        stone.Get<Drop>()!.Velocity = Get<Drop>()!.Velocity;
        stone.Active = true;
        Object.Active = false;
    }
}
