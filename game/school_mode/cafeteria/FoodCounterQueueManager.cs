using badStundent;
using static badStundent.InSchool;

// csharpier-ignore
public enum QueuePointTypes { FoodCounter, VendingMachine, Slide }

/// <summary>A line of classmates. The first one is served and leaves, and the others move up one by one.</summary>
public class FoodCounterQueueManager : Component
{
    public QueuePointTypes queueType;
    public int kidsInQueueCount;

    /// <summary>Where the classmates stand in line. The first position is at the counter.</summary>
    public List<QueuePoints> queuePoints = [];

    [Fresh]
    public List<KidHitReaction> kidsInQueue = [];

    [Fresh]
    public List<AiLocomotionKid> allKids = [];

    public int NoOfPoint => queuePoints.Count;

    protected override void OnStart() => FillList();

    /// <summary>Lists the classmates who can queue. The last two never do, so that somebody is always left at the tables.</summary>
    public void FillList() => allKids = [.. Hub.AICafeKids.SkipLast(2).Select(kid => kid.Get<AiLocomotionKid>()!)];

    public QueuePoints? CheckPointAvailability() => queuePoints.Find(point => !point.isOccupied);

    public void AssignPointToKid()
    {
        if (Hub.isFoodFight || kidsInQueue.Count >= kidsInQueueCount || allKids.Count == 0 || CheckPointAvailability() is not { } point)
            return;
        if (ConstantDivadizediGame.randomKid >= allKids.Count)
            ConstantDivadizediGame.randomKid = 0;
        var kid = allKids[ConstantDivadizediGame.randomKid++];
        // A classmate who has just been served must eat before he queues again, and nobody is called in from outdoors.
        if (
            kid is not { IsFree: true, IsDistracted: false, isInQueue: false, Reaction.isInCafe: true }
            || kid.Reaction.inHandTray is { Active: true }
        )
            return;
        AddKidsToQueue(kid.Reaction);
        point.SetCurrentPointKid(kid);
    }

    public void AddKidsToQueue(KidHitReaction kid) => kidsInQueue.Add(kid);

    public void RemoveKidsFromQueue(KidHitReaction kid) => kidsInQueue.Remove(kid);

    /// <summary>Moves the next classmate up to a place that has become free.</summary>
    public void RearrangeQueue(int index)
    {
        if (kidsInQueue.Count > 0)
            AssignPointToKidForIteration(index);
    }

    public void AssignPointToKidForIteration(int index)
    {
        if (Hub.isFoodFight || queuePoints[index].isOccupied || queuePoints.Skip(index).FirstOrDefault(p => p.isOccupied) is not { } behind)
            return;
        var kid = behind.currentPointKid!;
        behind.ResetQueuePoint();
        queuePoints[index].SetCurrentPointKid(kid);
        this.After(0.75f, () => RearrangeQueue(index + 1));
    }

    public void AllResetQueuePoint()
    {
        foreach (var point in queuePoints)
            if (point.currentPointKid?.QueuePlace != point.Object)
                point.Release();
    }
}
