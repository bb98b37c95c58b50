using static InLevel;

/// <summary>Lines that matter are said while the sounds of the house grow quiet.</summary>
public static class Aloud
{
    public static void SayAloud(this Component owner, Speech? speech, AudioClip? line)
    {
        if (!speech.Exists() || line == null)
            return;
        speech.Say(line);
        owner.QuietTheRest(line);
    }

    /// <summary>Quietens the house for as long as the clip takes. It grows loud again also when the owner is interrupted.</summary>
    public static void QuietTheRest(this Component owner, AudioClip? clip)
    {
        owner.Run(Hub.mhud.LowerTheBgSound());
        Hub.mhud.Run(nameof(HUD.EnhanceBgSound), clip?.Seconds ?? 0);
    }
}
