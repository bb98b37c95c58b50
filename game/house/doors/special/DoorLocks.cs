/// <summary>Locks some of several doors, never the same ones for sure.</summary>
public class DoorLocks : Component
{
    public List<SceneObject?> doorLocks = [];

    /// <summary>At least so many, and fewer than so many.</summary>
    public int minlockedDoor,
        maxlockedDoor;

    protected override void OnStart()
    {
        for (var left = Math.Min(Chance.Between(minlockedDoor, maxlockedDoor), doorLocks.Count); left > 0; left--)
        {
            var at = Chance.Between(0, doorLocks.Count);
            if (doorLocks[at].Exists())
                doorLocks[at]!.Active = true;
            doorLocks.RemoveAt(at);
        }
    }
}
