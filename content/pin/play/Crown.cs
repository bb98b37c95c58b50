namespace PullTheString;

/// <summary>The upper half of somebody in a pin puzzle.
/// Wading through water or walking on stones is fine, but getting either on the head is a mishap.</summary>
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
