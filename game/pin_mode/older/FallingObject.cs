namespace PullTheString;

/// <summary>Something in a pin puzzle of the older kind that lies on a pin, waiting to fall on somebody.</summary>
public abstract class FallingObject : Component
{
    public enum Objects
    {
        other,
        beehive,
        banana,
        rocks,
    }

    public Objects objectType;
    public bool isHandItem,
        isWin;
    public Character? hitCharacter;
    public int objID;

    public virtual void Action() { }

    public virtual void Reaction() { }
}
