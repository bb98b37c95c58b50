using static InLevel;

/// <summary>A booster that hits the teacher wherever she is, even in a chase, and keeps her busy there for a while.</summary>
public abstract class TeacherBooster(string effect) : Booster
{
    public override bool CanHelp => Hub.neighbourController is { Object.ActiveInScene: true, wayPointMovement.IsFilmed: false };

    protected override void Begin()
    {
        if (!CanHelp)
            return;
        var she = Hub.neighbourController;
        var route = she.wayPointMovement;
        she.lipSyncReference.Stop();
        // If the teacher is in a chair or in the tub, she is moved onto the floor beside it.
        var beside = Navigation.Nearest(she.Position, 2) ?? she.Position;
        // Some boosters, such as the bucket, come down from above, so she is moved out from under any parasol or lamp.
        var floor = Headroom.Near(beside, she.Object);
        var point = Resources.Get<SceneObject>(effect)!.Clone(position: floor, rotation: TowardsTheRoom(floor)).Get<RedirectToMe>()!;

        // Replaces a booster that is still active. The prank that the old booster interrupted then continues after the new one.
        if (route.GetCurrentRedirectPoint() is { myRedirectType: RedirectType.BoosterRedirect } before)
        {
            point.previousRedirectPoint = before.previousRedirectPoint;
            route.DistractEnd(false);
            before.Object.Destroy();
        }
        Hub.boosterController!.boosterPoint = point;
        Hub.boosterController.isBoosterState = true;
    }

    /// <summary>Turns the booster towards the room.
    /// The teacher is usually facing a stove or a wall, which leaves no room for the joke in front of her, nor for the camera.</summary>
    static Quaternion TowardsTheRoom(Vector3 floor)
    {
        const float Enough = 4;
        return Enumerable
            .Range(0, 8)
            .Select(i => Turn.Yaw(i * 45))
            .MaxBy(heading => Free(heading, 0) + Free(heading, -25) + Free(heading, 25));

        float Free(Quaternion heading, float aside) =>
            Physics
                .Ray(
                    floor + new Vector3(0, 0.4f, 0),
                    Vector3.Transform(Vector3.UnitZ, Turn.Yaw(aside) * heading),
                    Enough,
                    Layers.Mask(Constant.LAYER.ENVIRONMENT)
                )
                ?.Distance
            ?? Enough;
    }

    protected override void End()
    {
        var she = Hub.neighbourController;
        if (!she.Object.ActiveInScene)
            return;
        she.alert.lineOfSight.ResetMeMethod(0);
        she.wayPointMovement.StartMovementAfterChaseEnd();
    }
}

public class LaughingGasBooster() : TeacherBooster("Boosters/Laughing");

public class SneezingGasBooster() : TeacherBooster("Boosters/Sneezing");

public class DancingGasBooster() : TeacherBooster("Boosters/Dancing");

public class WednesdayDancingGasBooster() : TeacherBooster("Boosters/WednesdayDancing");

public class IceBucketBooster() : TeacherBooster("Boosters/IceBucketBooster");
