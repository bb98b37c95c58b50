/// <summary>Words for a place, as one tells somebody who doesn't know the house.</summary>
public abstract class Whereabouts : Component
{
    /// <summary>Names the place, and the way to it.</summary>
    public abstract string Of(Vector3 place);

    /// <summary>The way alone, as a sentence that follows others. Empty if nobody needs one, such as a player who is there.</summary>
    public abstract string WayTo(Vector3 place);
}
