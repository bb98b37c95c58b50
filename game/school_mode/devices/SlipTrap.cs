using static badStundent.InSchool;

namespace badStundent;

/// <summary>Something slippery on the floor that attracts a few classmates.</summary>
public abstract class SlipTrap : Component
{
    [Required]
    public SceneObject slipPos = null!;

    /// <summary>The first classmate to come this near is filmed, in metres.</summary>
    const float InPicture = 1.7f;

    bool wasFilmed;

    protected void RedirectToMe(int attempts) => Run(Draw(attempts));

    /// <summary>
    /// Calls the nearest first, and each of the others when the previous one is up again, so that they don't land in a heap.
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
    }

    float DistanceOf(AiLocomotionKid kid) => Vector3.Distance(kid.Position, Position);

    /// <summary>Only the first fall gets a close-up.</summary>
    protected void Shows(SceneObject victim)
    {
        if (!wasFilmed)
            Hub.closeUp.Of(victim);
        wasFilmed = true;
    }
}
