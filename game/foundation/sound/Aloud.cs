using static InLevel;

/// <summary>Turns the sounds of the house down while an important line is spoken.</summary>
public static class Aloud
{
    public static void SayAloud(this Component owner, Speech? speech, AudioClip? line)
    {
        if (!speech.Exists() || line == null)
            return;
        speech.Say(line);
        owner.QuietTheRest(line);
    }

    /// <summary>Turns the house's sounds down for as long as the clip lasts. They come back even if the owner is interrupted.</summary>
    public static void QuietTheRest(this Component owner, AudioClip? clip)
    {
        owner.Run(Hub.mhud.LowerTheBgSound());
        Hub.mhud.Run(nameof(HUD.EnhanceBgSound), clip?.Seconds ?? 0);
    }
}
