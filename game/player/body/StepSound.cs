namespace Gloomhall_5;

/// <summary>How steps sound on some grounds.</summary>
public class StepSound
{
    /// <summary>Names of their materials.</summary>
    public string[] grounds = [];

    public AudioClip? clip;

    /// <summary>The step for what lies below the feet, or none if it is nothing special or there is no speaker.</summary>
    public static AudioClip? At(Vector3 feet, List<StepSound> steps)
    {
        if (!Sound.IsHeard || Ground.Below(feet) is not { } ground)
            return null;
        foreach (var step in steps)
            if (Array.IndexOf(step.grounds, ground.Name) >= 0)
                return step.clip;
        return null;
    }
}
