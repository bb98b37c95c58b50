namespace Gloomhall_5;

/// <summary>How hands can hold an item. Each member has a pose in content/people, which the arms select by its value.</summary>
public enum Grip
{
    /// <summary>The right hand closes around a handle.</summary>
    Fist,

    /// <summary>The hand closes around something as thick as a bottle.</summary>
    Clasp,

    /// <summary>The item lies on the open hand.</summary>
    Palm,

    /// <summary>For flat or small items: the thumb is in front, the fingers are behind.</summary>
    Pinch,

    /// <summary>The item is held between both hands.</summary>
    Between,

    /// <summary>The item lies on both hands, like a tray.</summary>
    Tray,

    /// <summary>One pole in each fist.</summary>
    Poles,
}

public static class Grips
{
    public static bool TakesBothHands(this Grip grip) => grip >= Grip.Between;
}
