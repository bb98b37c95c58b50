/// <summary>Badges of the capture-the-flag game. The members' names are part of saved keys.</summary>
public enum BadgeType
{
    FlagCapturer,
    GadgetChampion,
    Speedster,
    FlagVeteran,
    Collector,
    SilentShadow,
    PerfectRun,
    ComebackKid,
    Everywhere,
}
