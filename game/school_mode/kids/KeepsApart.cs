using static badStundent.InSchool;

/// <summary>
/// Makes a classmate step aside for others, so that nobody walks through anybody.
/// Only his body moves, which leaves his path and his arrival unchanged.
/// </summary>
public class KeepsApart : Component
{
    const float Room = 0.62f,
        Farthest = 0.5f,
        Quickness = 9;

    [Required]
    public AiLocomotionKid kid = null!;

    protected override void OnFrame()
    {
        if (kid.IsLimp)
        {
            RollOffTheOthers();
            return;
        }
        var aside = Vector3.Zero;
        // A classmate who is sitting, riding or climbing stays where he is, and the others walk around him.
        if (
            kid.KidState != KidState.performTask && !kid.isHorseRiding && kid.NavAgent.Enabled
            || kid.Reaction.IsReacting && !kid.isHorseRiding
        )
        {
            foreach (var other in Hub.AIKids)
                if (other != kid.Object && other.ActiveInScene)
                    aside += AwayFrom(BodyOf(other), Room);
            aside += AwayFrom(Hub.player, Room) + AwayFrom(Hub.teacher, Room + 0.1f);
        }
        if (aside.Length() > Farthest)
            aside = Vector3.Normalize(aside) * Farthest;
        Position = Vector3.Lerp(Position, kid.Position + aside, MathF.Min(1, Quickness * Time.Delta));
    }

    /// <summary>Makes a limp body slide off any other that it lands on, because limp bodies don't collide with each other.</summary>
    void RollOffTheOthers()
    {
        var hips = kid.ragDollRigidBodies[0];
        foreach (var other in Hub.AIKids)
        {
            var away = (hips.Position - BodyOf(other).Position) with { Y = 0 };
            if (other == kid.Object || !other.ActiveInScene || away.Length() is > Room + 0.1f or 0)
                continue;
            away = Vector3.Normalize(away);
            foreach (var limb in kid.ragDollRigidBodies)
                limb.Velocity += away * MathF.Max(0, 1 - Vector3.Dot(limb.Velocity, away));
        }
    }

    static SceneObject BodyOf(SceneObject classmate) =>
        classmate.Get<AiLocomotionKid>() is { IsLimp: true } limp ? limp.ragDollRigidBodies[0].Object : classmate.Child(0);

    Vector3 AwayFrom(SceneObject other, float room)
    {
        var away = kid.Position - other.Position;
        var distance = away.Length();
        if (distance >= room || !other.ActiveInScene)
            return default;
        // Two people who meet head-on each keep to their right.
        var side = Vector3.Dot(away, kid.Object.Right) < -0.02f ? -kid.Object.Right : kid.Object.Right;
        return Vector3.Normalize(away with { Y = 0 } + side * 0.15f) * (room - distance);
    }
}
