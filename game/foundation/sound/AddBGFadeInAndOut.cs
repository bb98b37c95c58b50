/// <summary>Lets events turn the house's sounds down and up again.</summary>
public class AddBGFadeInAndOut : Component
{
    public void LowerTheBGSound()
    {
        if (GameManager.Instance?.mhud is { } hud)
            Run(hud.LowerTheBgSound());
    }

    public void EnhanceBGSound()
    {
        if (GameManager.Instance?.mhud is { } hud)
            Run(hud.EnhanceBgSound(0.1f));
    }
}
