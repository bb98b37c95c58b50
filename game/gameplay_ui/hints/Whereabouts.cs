/// <summary>Words for a place, as one tells somebody who doesn't know the house.</summary>
public abstract class Whereabouts : Component
{
    public abstract string Of(Vector3 place);
}
