using badStundent;
using static badStundent.InSchool;

/// <summary>Lets the player scratch anybody in front of him with a swipe of his hand.</summary>
public class OurThirdPersonController : Component
{
    [Required]
    public SceneObject slapTrigger = null!;

    public bool isAttacking;

    /// <summary>Scratches whoever is in front of the player.</summary>
    public void Slap()
    {
        var isForHer = slapTrigger.Get<SlapTrigger>()!.isForHer = IsForHer;
        Object.TurnTo(isForHer ? Turn.PitchYaw(ToHer).Yaw : Hub.playerCam.Angles.Y, 0.1f);
        InChildren<Animator>()!.Trigger("Slap");
        isAttacking = slapTrigger.Active = true;
        Board.genericAudioSource.PlayOnce(Board.throwSound);
        Later(nameof(DisableAttack), 0.3f);
    }

    public void DisableAttack() => isAttacking = slapTrigger.Active = false;

    Vector3 ToHer => (Hub.teacher.Position - Position) with { Y = 0 };

    /// <summary>True if a lesson tells the player to scratch the teacher, and she is within his reach, roughly in front of him.
    /// He then scratches nobody else, however close they are.</summary>
    bool IsForHer
    {
        get
        {
            const float Reach = 1.5f,
                MaxDegrees = 60;
            return badStundent.FirstLessons.TeachesScratch
                && ToHer.Length() < Reach
                && MathF.Abs(Turn.Signed(Turn.PitchYaw(ToHer).Yaw - Hub.playerCam.Angles.Y)) < MaxDegrees;
        }
    }
}
