using static badStundent.InSchool;

namespace badStundent;

/// <summary>The surroundings of a prank device: where a crowd gathers, and who is near enough to be thrown by its blast.</summary>
public class RedirectToMe : Component
{
    const float Hurry = 0.9f;

    [Required]
    public SceneObject pointToGather = null!;

    [Fresh]
    public List<KidHitReaction> kidsInArea = [];

    [Fresh]
    public AiLocomotion? teacher;

    protected override void ContactBegan(Collider other)
    {
        if (KidOf(other) is { } kid && !kidsInArea.Contains(kid))
            kidsInArea.Add(kid);
        else if (other.Tag == TeacherTag)
            Meet(Teacher);
    }

    protected override void ContactEnded(Collider other)
    {
        if (KidOf(other) is { } kid)
            kidsInArea.Remove(kid);
        else if (other.Tag == TeacherTag)
            Meet(null);
    }

    protected override void OnDisabled()
    {
        kidsInArea.Clear();
        Meet(null);
    }

    void Meet(AiLocomotion? she)
    {
        teacher?.isInBlastRange = false;
        teacher = she;
        teacher?.isInBlastRange = true;
    }

    public void RedirectToMeFunction() => Gather(Hub.kidsToDance.Where(kid => kid.isInCafe), pointToGather);

    public void RedirectToMeFireCracker() => Gather(Hub.PlayAreaKids, pointToGather);

    public void RedirectToMeConfettiLauncher(bool all) => Gather(Hub.PlayAreaKids, pointToGather, all);

    public void RedirectToMeSoapSlide(bool all)
    {
        Gather(Hub.PlayAreaKids.Where(kid => kid != Hub.slidingKid), pointToGather, all);
        if (Hub.slidingKid is { kidLocomotion: { IsFree: true } slider } && (all || !slider.IsDistracted))
            Hub.slidingKid.MoveKidToSlide(Hub.slidePoint!);
    }

    /// <summary>Calls a classmate to ride the horse, and the others to laugh.
    /// Returns the rider: the given classmate if he can come, otherwise anybody.</summary>
    public KidHitReaction? RedirectToMeRockingHorse(KidHitReaction? wanted, bool all)
    {
        var free = Hub.PlayAreaKids.FindAll(kid => kid.kidLocomotion.IsFree);
        if (free.Count == 0)
            return null;
        var rider = wanted != null && free.Contains(wanted) ? wanted : Chance.Of(free);
        rider.kidLocomotion.ComeTo(pointToGather.Position, Position, Hurry);
        Gather(Hub.PlayAreaKids.Where(kid => kid != rider), Hub.laughPos!, all);
        return rider;
    }

    /// <summary>Makes the classmates stand in an arc around the point, open in the direction that it faces.
    /// Each has a place of his own.</summary>
    /// <param name="all">Whether to call even those who are on their way somewhere else.</param>
    void Gather(IEnumerable<KidHitReaction> kids, SceneObject point, bool all = true)
    {
        foreach (var (number, kid) in kids.Select(k => k.kidLocomotion).Index())
        {
            if (!kid.IsFree || !all && kid.IsDistracted)
                continue;
            var aside = ((number + 1) / 2 % 3) * (number % 2 == 0 ? 0.55f : -0.55f);
            var place = new Vector3(aside, 0, aside * aside * 0.4f - number / 5 * 0.6f);
            kid.ComeTo(point.ToWorldPoint(place), Position, Hurry);
        }
    }
}
