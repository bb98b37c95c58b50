/*
 * Moves the teacher out of sight and then calls her. Fade darkens fadingImage through Shade,
 * ActionsDuringFading moves her and starts the base class's countdown, and Fade then clears the
 * image again.
 */
using static InLevel;

/// <summary>Fades to black, puts the teacher somewhere else in the dark, and calls her from there.</summary>
public class RedirectEnemyToMeUpdated : RedirectToMe
{
    public Color color;

    [Required]
    public Image fadingImage = null!;

    [Required]
    public SceneObject positionOnRedirectStart = null!;

    public List<SceneObject?> enableObjectsDuringFading = [];

    protected override void OnEnabled()
    {
        // While a booster holds her, the base call can park this prank behind it, so there is no
        // fade.
        if (Route.GetCurrentRedirectPoint().myRedirectType == RedirectType.BoosterRedirect)
        {
            base.OnEnabled();
            return;
        }
        Run(Fade());
        World.Find<HUD>()?.ShowHideBoosterButton(false);
    }

    protected override void OnDisabled() => fadingImage.Color = new(0, 0, 0, 0);

    IEnumerator<Wait> Fade()
    {
        // From clear, about 19 steps of 0.05 reach 0.95, which takes roughly a second.
        for (color = fadingImage.Color; color.A < 0.95f; )
        {
            Shade(0.05f);
            yield return Wait.Seconds(0.05f);
        }
        ActionsDuringFading();
        enableObjectsDuringFading.Switch(true);
        yield return Wait.Seconds(0.5f);
        for (color = fadingImage.Color; color.A > 0; )
        {
            Shade(-0.05f);
            yield return Wait.Seconds(0.05f);
        }
    }

    void Shade(float change)
    {
        fadingImage.Color = color = color with { A = Math.Clamp(color.A + change, 0, 1) };
    }

    public virtual void ActionsDuringFading()
    {
        var agent = Hub.neighbourController.NavAgent;
        agent.Enabled = false;
        Route.Enabled = false;
        Hub.neighbourController.Object.MoveTo(positionOnRedirectStart.Position, positionOnRedirectStart.Rotation);
        agent.Enabled = true;
        // Comes after the move, because the base class may reckon the time to hide from where she
        // stands.
        base.OnEnabled();
    }
}
