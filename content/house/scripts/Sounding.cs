namespace Content.HouseParts;

/// <summary>A thing that only makes a sound when it is touched. A <see cref="Stirring"/> beside it makes it move.</summary>
sealed class Sounding : Gloomhall_5.Plaything
{
    protected override void Answer() { }
}
