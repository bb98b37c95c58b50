using Gloomhall_5;

/// <summary>The first look at her in a level. It waits for the objective screen to go.</summary>
public class OpeningShot : Punchline
{
    protected override bool IsHeld => Now == 0 && LoadingScreen.HidesTheLevel;
}
