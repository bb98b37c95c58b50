using static badStundent.InSchool;

namespace badStundent;

/// <summary>Something slippery on the floor that attracts a few classmates.</summary>
public abstract class SlipTrap : Component
{
    [Required]
    public SceneObject slipPos = null!;

    /// <summary>How near a classmate must come before his approach is filmed, in metres.</summary>
    const float InPicture = 1.7f;

    bool wasFilmed;

    protected void RedirectToMe(int attempts) => Run(Draw(attempts));

    /// <summary>
    /// Calls the nearest classmate first, and each of the others once the previous one is up again, so that they don't land in a heap.
    /// </summary>
    IEnumerator<Wait> Draw(int attempts)
    {
        for (var i = 0; i < attempts; i++)
        {
            var kid = Hub
                .kidsToDance.Select(each => each.kidLocomotion)
                .Where(each => each.IsFree && DistanceOf(each) > 0.6f)
                .MinBy(DistanceOf);
            kid?.ComeTo(Position, Position, 0.75f);
            for (var time = 0f; time < 5; time += Time.Delta)
            {
                if (!wasFilmed && kid is { IsFree: true } && DistanceOf(kid) < InPicture)
                    Hub.closeUp.OfApproach(kid.Object, Object);
                yield return Wait.NextFrame;
            }
        }
        NobodyElseComes();
    }

    /// <summary>Called when the trap stops attracting classmates.</summary>
    protected virtual void NobodyElseComes() { }

    float DistanceOf(AiLocomotionKid kid) => Vector3.Distance(kid.Position, Position);

    /// <summary>Shows the victim in close-up, but only the first time.</summary>
    protected void Shows(SceneObject victim)
    {
        if (!wasFilmed)
            Hub.closeUp.Of(victim);
        wasFilmed = true;
    }
}
