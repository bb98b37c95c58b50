/*
 * Frees the closet at once, but leaves the padlock a second to drop before it is switched off.
 */
namespace Gloomhall_5;

/// <summary>The padlock on a closet.</summary>
public class ChockeyLocked : Padlock
{
    public override void ApplyItem(ItemCollection item, PlacementPoint? point, bool useOnInteraction)
    {
        if (useOnInteraction)
        {
            ReportUse(footStepTargetTransform);
            OnInteraction();
        }
        Spring(1);
        if (InParents<ClosetDoorsOpen>() is { } closet)
            closet.ChockeyLocked_ = false;
        Run(Vanish());
    }

    IEnumerator<Wait> Vanish()
    {
        yield return Wait.Seconds(1);
        // Without its body the padlock stops falling; it is still a child of the closet.
        Get<Body>()?.Destroy();
        Object.Active = false;
    }
}
