/// <summary>Locks some of its doors, chosen at random.</summary>
public class DoorLocks : Component
{
    public List<SceneObject?> doorLocks = [];

    /// <summary>The smallest number of doors to lock, and the largest number plus one.</summary>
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
