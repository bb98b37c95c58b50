/// <summary>Locks the closets of the house.</summary>
public class ChockeyLockManager : Component
{
    public virtual void LockChockeys(List<ChockeyLockInfo> closets) { }
}
