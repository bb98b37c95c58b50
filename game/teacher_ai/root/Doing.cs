/// <summary>What the teacher is doing: always one of these. The last three are stronger than all before them.</summary>
public enum Doing
{
    /// <summary>She is about her day: on her way to a task, or at it. Where she has none she wanders.</summary>
    Working,

    /// <summary>A prank or a booster has called her: she comes, or is there.</summary>
    Answering,

    /// <summary>She has noticed a thing and goes to it.</summary>
    Investigating,

    /// <summary>The player has been left alone for long, and she comes to see what he does.</summary>
    Visiting,

    /// <summary>A blow, a trap, something sweet or a lost trail keeps her for some seconds.</summary>
    Pausing,

    /// <summary>She runs after the player, or to where she last saw him.</summary>
    Chasing,

    /// <summary>She has him, until he wriggles free.</summary>
    Holding,

    /// <summary>The level's last film runs, and nothing follows.</summary>
    Performing,
}
