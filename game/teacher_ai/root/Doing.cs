/// <summary>
/// What the teacher is doing. While it is <see cref="Chasing"/> or anything after that, nothing earlier in the list can interrupt her.
/// </summary>
public enum Doing
{
    /// <summary>She is at a task or on her way to one. If the level has none, she wanders.</summary>
    Working,

    /// <summary>A prank or a booster has called her, and she is on her way or has already arrived.</summary>
    Answering,

    /// <summary>She has noticed a thing and is going to it.</summary>
    Investigating,

    /// <summary>She has left the player alone for a long time, and is coming to see what he is up to.</summary>
    Visiting,

    /// <summary>She stops for a few seconds, because of a blow, a trap or something sweet, or because she has lost sight of him.</summary>
    Pausing,

    /// <summary>She is running after the player, or to where she last saw him.</summary>
    Chasing,

    /// <summary>She has caught him, and is holding him until he wriggles free.</summary>
    Holding,

    /// <summary>The level's last film is running. Nothing comes after it.</summary>
    Performing,
}
