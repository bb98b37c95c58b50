namespace Content.HouseParts;

/// <summary>A thing that only sounds at a touch; a <see cref="Stirring"/> beside it makes the motion.</summary>
sealed class Sounding : Gloomhall_5.Plaything
{
    protected override void Answer() { }
}
