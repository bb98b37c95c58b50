/*
 * Varies what happens when the teacher is called or arrives, and switches such calls on after a
 * delay. RedirectPointsManager waits and activates a place, whose OnEnabled then runs; in the base
 * class that schedules ActionOnStart, and ActionOnReach follows on her arrival. The variants do
 * their own step around those two methods, and RedirectDameVorlaToAPoint replaces OnEnabled
 * without calling the base.
 */
using Gloomhall_5;

/// <summary>She comes with a new hair colour; the small camera shows her only once she is there.</summary>
public class HairColorRedirection : RedirectToMe
{
    protected override void OnEnabled()
    {
        ShowSmallCamera(false);
        base.OnEnabled();
    }

    public override void ActionOnReach()
    {
        ShowSmallCamera(true);
        base.ActionOnReach();
    }

    static void ShowSmallCamera(bool on)
    {
        if (Hub?.neighbourController?.secondaryCamera is { } camera) camera.Active = on;
    }
}

/// <summary>She washes her hair, and it has changed.</summary>
public class RedirectToBathroom : RedirectToMe
{
    public Material? coloredHairMaterial;

    public override void ActionOnReach()
    {
        if (neighbourController?.secondaryCamera is { } camera) camera.Active = false;
        // Without a material or a body mesh her hair stays as it is, and the arrival still goes
        // on.
        if (neighbourController?.bodyMesh is { } body && coloredHairMaterial != null) body.Material = coloredHairMaterial;
        base.ActionOnReach();
    }
}

/// <summary>The picture goes dark, and when it is back she stands elsewhere and comes.</summary>
public class RedirectEnemyToMeUpdated : RedirectToMe
{
    public Color color;
    public Image? fadingImage;
    public SceneObject? positionOnRedirectStart;
    public List<SceneObject?> enableObjectsDuringFading = [];

    protected override void OnEnabled()
    {
        // The base call can hand this prank to the running booster and switch it off, so fading
        // first would be pointless.
        if (Route?.GetCurrentRedirectPoint().myRedirectType == RedirectType.BoosterRedirect)
        {
            base.OnEnabled();
            return;
        }
        Run(Fade());
        World.Find<HUD>()?.ShowHideBoosterButton(false);
    }

    protected override void OnDisabled()
    {
        if (fadingImage.Exists()) fadingImage.Color = new(0, 0, 0, 0);
    }

    IEnumerator<Wait> Fade()
    {
        // The loops test this field and not the image. Without an image it starts at 0 and still
        // counts up, so she is moved after the same delay.
        for (color = fadingImage?.Color ?? default; color.A < 0.95f;)
        {
            Shade(0.05f);
            yield return Wait.Seconds(0.05f);
        }
        ActionsDuringFading();
        DelayedSwitch.Now(enableObjectsDuringFading, true);
        yield return Wait.Seconds(0.5f);
        // Read afresh from the image; without one, alpha is 0 here and the way back is skipped.
        for (color = fadingImage?.Color ?? default; color.A > 0;)
        {
            Shade(-0.05f);
            yield return Wait.Seconds(0.05f);
        }
    }

    void Shade(float change)
    {
        // The clamp makes the last step land exactly on 0: from 0.03, a change of -0.05 gives 0,
        // which ends the second loop.
        color = color with { A = Math.Clamp(color.A + change, 0, 1) };
        if (fadingImage.Exists()) fadingImage.Color = color;
    }

    public virtual void ActionsDuringFading()
    {
        if (Hub?.neighbourController is { } she)
        {
            var agent = she.NavAgent;
            // The agent is off only during the move, so that it doesn't steer her while she is
            // being placed.
            if (agent != null) agent.Enabled = false;
            if (Route is { } route) route.Enabled = false;
            if (positionOnRedirectStart is { } place) she.Object.MoveTo(place.Position, place.Rotation);
            if (agent != null) agent.Enabled = true;
        }
        // Must follow the move, since the base class may work out her walking time from her
        // present position.
        base.OnEnabled();
    }
}

public class RedirectDameVorlaOnEnable : RedirectToMe
{
    public WayPoint? SaunaWaypoint;
}

public class RedirectDameVorlaToAPoint : RedirectToMe
{
    public WayPoint? DestinationWaypoint;
    public NeighbourController? neighbor;
    public float SpeedToReachPoint = 1.5f;

    /// <summary>
    /// Leaves out the base call, so no countdown starts. The field is null if nothing carries the
    /// enemy tag.
    /// </summary>
    protected override void OnEnabled() => neighbor = World.WithTag(Constant.TAG.ENEMY)?.Get<NeighbourController>();
}

/// <summary>
/// The manager compares these as numbers, from NONE as 0 to J as 10, so a name inserted in the
/// middle would shift the later ones.
/// </summary>
public enum SubIdentity { NONE, A, B, C, D, E, F, G, H, I, J }

/// <summary>
/// Has no equality of its own, so as a key in pending two entries with the same values stay
/// separate.
/// </summary>
public class RedirectPoint
{
    public SubIdentity redirectPointIdentity;
    public RedirectToMe? redirectPoint;
    public float waitTime;
}

/// <summary>Calls her to one of several places after a while, as the level's events ask.</summary>
public class RedirectPointsManager : Component
{
    public List<RedirectPoint> redirectPoints = [];
    public bool isRoutineRunning;

    readonly Dictionary<RedirectPoint, Routine> pending = [];

    public void ShowRedirectPoint(int identity)
    {
        foreach (var point in With(identity))
        {
            pending[point] = Run(Reveal(point));
            isRoutineRunning = true;
        }
    }

    public void StopRedirectPoint(int identity)
    {
        // Removing while looping is fine here, because With walks redirectPoints and not pending.
        foreach (var point in With(identity))
            if (pending.Remove(point, out var reveal)) reveal.Stop();
        isRoutineRunning = false;
    }

    public void HideRedirectPointt(RedirectToMe point) => point.Object.Active = false;

    IEnumerable<RedirectPoint> With(int identity) => redirectPoints.Where(p => (int)p.redirectPointIdentity == identity);

    IEnumerator<Wait> Reveal(RedirectPoint point)
    {
        yield return Wait.Seconds(point.waitTime);
        // The place may have been destroyed during the wait.
        if (point.redirectPoint.Exists()) point.redirectPoint.Object.Active = true;
        isRoutineRunning = false;
    }
}
