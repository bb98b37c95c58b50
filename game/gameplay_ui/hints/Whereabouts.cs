/// <summary>Describes a place in words, for somebody who doesn't know the house.</summary>
public abstract class Whereabouts : Component
{
    /// <summary>Names the place, and the way to it.</summary>
    public abstract string Of(Vector3 place);

    /// <summary>Returns only the way, as a sentence to follow others.
    /// Empty if nobody needs it, for example because the player is there.</summary>
    public abstract string WayTo(Vector3 place);
}
