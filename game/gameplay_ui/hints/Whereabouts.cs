/// <summary>Describes a place in words, for someone who doesn't know the house.</summary>
public abstract class Whereabouts : Component
{
    /// <summary>Returns its name, such as "the kitchen".</summary>
    public abstract string NameOf(Vector3 place);

    /// <summary>Returns the directions, as a separate sentence.
    /// Empty if they aren't needed, for example because the player is already there.</summary>
    public abstract string WayTo(Vector3 place);
}
