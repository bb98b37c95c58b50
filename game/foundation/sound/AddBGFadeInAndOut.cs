using static InLevel;

/// <summary>Lets events turn the house's sounds down and back up.</summary>
public class AddBGFadeInAndOut : Component
{
    public void LowerTheBGSound()
    {
        Run(Hub.mhud.LowerTheBgSound());
    }

    public void EnhanceBGSound()
    {
        Run(Hub.mhud.EnhanceBgSound(0.1f));
    }
}
