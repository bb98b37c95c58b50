namespace PullTheString;

/// <summary>Something that lies on an older pin, waiting to fall on somebody.</summary>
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
