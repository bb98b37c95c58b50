using static InLevel;

/// <summary>The picture goes dark, and when it is back she stands elsewhere and comes.</summary>
public class RedirectEnemyToMeUpdated : RedirectToMe
{
    public Color color;
    public Image? fadingImage;
    public SceneObject? positionOnRedirectStart;
    public List<SceneObject?> enableObjectsDuringFading = [];

    protected override void OnEnabled()
    {
        if (Route.GetCurrentRedirectPoint().myRedirectType == RedirectType.BoosterRedirect)
        {
            base.OnEnabled();
            return;
        }
        Run(Fade());
        World.Find<HUD>()?.ShowHideBoosterButton(false);
    }

    protected override void OnDisabled()
    {
        if (fadingImage.Exists())
            fadingImage.Color = new(0, 0, 0, 0);
    }

    IEnumerator<Wait> Fade()
    {
        for (color = fadingImage?.Color ?? default; color.A < 0.95f; )
        {
            Shade(0.05f);
            yield return Wait.Seconds(0.05f);
        }
        ActionsDuringFading();
        enableObjectsDuringFading.Switch(true);
        yield return Wait.Seconds(0.5f);
        for (color = fadingImage?.Color ?? default; color.A > 0; )
        {
            Shade(-0.05f);
            yield return Wait.Seconds(0.05f);
        }
    }

    void Shade(float change)
    {
        color = color with { A = Math.Clamp(color.A + change, 0, 1) };
        if (fadingImage.Exists())
            fadingImage.Color = color;
    }

    public virtual void ActionsDuringFading()
    {
        var agent = Hub.neighbourController.NavAgent;
        agent.Enabled = false;
        Route.Enabled = false;
        if (positionOnRedirectStart is { } place)
            Hub.neighbourController.Object.MoveTo(place.Position, place.Rotation);
        agent.Enabled = true;
        base.OnEnabled();
    }
}
