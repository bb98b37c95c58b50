namespace Gloomhall_5;

/// <summary>A footstep sound for certain surfaces.</summary>
public class StepSound
{
    /// <summary>Names of the surfaces' materials.</summary>
    public string[] grounds = [];

    public AudioClip? clip;

    /// <summary>Returns the sound for the surface below the feet, or null if it has no special sound or sound is off.</summary>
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
