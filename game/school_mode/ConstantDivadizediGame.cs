namespace badStundent;

/// <summary>The state of the school game while it runs.</summary>
public static partial class ConstantDivadizediGame
{
    /// <summary>Seconds from the start of the mini game to its ad, and the value that is put back after each one.</summary>
    public static float isIadInMiniGameTime = 65,
        IadInMiniGameTemp = 65;
}
