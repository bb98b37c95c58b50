/*
 * Holds one classmate at a time and checks each frame whether his QueuePlace is still this object.
 * If not, Release frees the point and lets the line close up. If he has reached it, Arrive runs
 * once: the front point sends him on to what he queued for, the others ask the line to rearrange.
 */
using badStundent;
using static badStundent.InSchool;

/// <summary>A place to stand in a line. It becomes free as soon as its classmate has something else in mind.</summary>
public class QueuePoints : Component
{
    [Required]
    public FoodCounterQueueManager foodCounterQueueManager = null!;

    public int pointIndex;

    [Fresh]
    public AiLocomotionKid? currentPointKid;

    public bool isOccupied => currentPointKid != null;

    bool hasArrived;

    public void SetCurrentPointKid(AiLocomotionKid kid)
    {
        currentPointKid = kid;
        // Without this, Arrive would never run for the second classmate to use the point.
        hasArrived = false;
        kid.MoveToFoodCounter(Object);
    }

    public void ResetQueuePoint() => currentPointKid = null;

    public void Release()
    {
        if (currentPointKid == null)
            return;
        // Must come before the reset, which forgets who stood here.
        foodCounterQueueManager.RemoveKidsFromQueue(currentPointKid.Reaction);
        ResetQueuePoint();
        this.After(0.75f, MoveUp);
    }

    void MoveUp() => foodCounterQueueManager.RearrangeQueue(pointIndex);

    protected override void OnFrame()
    {
        if (currentPointKid is not { } kid)
            return;
        if (kid.QueuePlace != Object)
            Release();
        else if (!hasArrived && kid.isReached)
            Arrive(kid);
    }

    protected override void OnDisabled()
    {
        // A classmate who still queues here would lose the point that moves him on, so he goes
        // back to his own AI.
        if (currentPointKid is { IsRunning: true } kid && kid.QueuePlace == Object)
            kid.StartKidAI();
    }

    void Arrive(AiLocomotionKid kid)
    {
        hasArrived = true;
        var line = foodCounterQueueManager;
        kid.Object.Face(line.Position);
        // The free point is looked up after the delay, not on arrival; if there is none, index 0
        // is used.
        if (pointIndex > 0)
            this.After(0.75f, () => line.RearrangeQueue(line.CheckPointAvailability()?.pointIndex ?? 0));
        else if (line.queueType == QueuePointTypes.Slide)
            kid.Reaction.MoveKidToSlide(Hub.slidePoint!);
        else
            kid.Run(
                line.queueType == QueuePointTypes.FoodCounter
                    ? kid.MoveFromFoodCounter(1.5f, 3, line.Object)
                    : kid.MoveFromVendingMachine(1.5f, 3, line.Object)
            );
    }
}
