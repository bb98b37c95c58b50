namespace PullTheString;

/// <summary>Somebody's upper half. People can wade through water and walk on stones, but either of them on the head is a mishap.</summary>
sealed class Crown : Component, IHearsDrops
{
    public void Touched(Drop drop)
    {
        if (drop.Tag == PinTags.Water && drop.IsShown)
            InParents<Actor>()!.Count(Mishap.Soaked);
        else if (drop.Tag == PinTags.Stone && drop.Velocity.Y < -2)
            InParents<Actor>()!.Count(Mishap.Bonked);
    }
}
