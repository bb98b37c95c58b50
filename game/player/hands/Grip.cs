namespace Gloomhall_5;

/// <summary>The ways in which hands hold a thing. Each has its pose in content/people, which the arms take by its number.</summary>
public enum Grip
{
    /// <summary>The right hand closes around a handle.</summary>
    Fist,

    /// <summary>Around something as thick as a bottle.</summary>
    Clasp,

    /// <summary>It lies on the open hand.</summary>
    Palm,

    /// <summary>Flat or small: the thumb before it, the fingers behind.</summary>
    Pinch,

    /// <summary>Between both hands.</summary>
    Between,

    /// <summary>On both hands, as a tray.</summary>
    Tray,

    /// <summary>A pole in either fist.</summary>
    Poles,
}

public static class Grips
{
    public static bool TakesBothHands(this Grip grip) => grip >= Grip.Between;
}
