using Gloomhall_5;

/// <summary>The first look at the teacher in a level. It waits until the objective screen has gone.</summary>
public class OpeningShot : Punchline
{
    protected override bool IsHeld => Now == 0 && LoadingScreen.HidesTheLevel;
}
