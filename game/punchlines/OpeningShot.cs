using Gloomhall_5;

/// <summary>The first look at her in a level. It waits until the objective screen is gone.</summary>
public class OpeningShot : Punchline
{
    protected override bool IsHeld => Now == 0 && LoadingScreen.HidesTheLevel;
}
