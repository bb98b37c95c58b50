namespace Engine;

/// <summary>How things that were not prepared are made.</summary>
public static class Preparation
{
    /// <summary>Light is traced roughly, for a first look.</summary>
    public static bool IsHasty { get; set; }
}
