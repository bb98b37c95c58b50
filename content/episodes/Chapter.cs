namespace Content.Episodes;

/// <summary>A chapter, as defined in <see cref="Chapters"/>.</summary>
sealed record Chapter(int Number, string Name, Mission[] Missions)
{
    /// <summary>True if the chapter can be opened by watching ads.</summary>
    public bool OpensForAds => Number is (>= 2 and <= 5) or 7 or (>= 9 and <= 14) or 18;

    /// <summary>The level that opens this chapter when the player wins it, if there is one.</summary>
    public Mission? OpenedBy => Chapters.All.SelectMany(chapter => chapter.Missions).FirstOrDefault(m => m.OpensChapter == Number);

    /// <summary>True if the chapter has to be downloaded. Its films are then separate files.</summary>
    public bool HasFilmFiles { get; init; }
}

/// <summary>A level, as defined in <see cref="Chapters"/>.</summary>
/// <param name="Templates">One of these templates is picked at random for each play.</param>
sealed record Mission(string Name, string Objective, params string[] Templates)
{
    /// <summary>True if the first template is a tutorial version of the level.</summary>
    public bool IsLesson { get; init; }

    public bool IsSpecial { get; init; }

    /// <summary>The number of the chapter that opens when this level is won; 0 for none.</summary>
    public int OpensChapter { get; init; }

    /// <summary>True if the level is part of a downloaded chapter.</summary>
    public bool IsDownloaded { get; init; }

    /// <summary>
    /// Items for the prank. During the level the player is offered one of them, and he can buy those that the store sells.
    /// </summary>
    public ItemName[] Needs { get; init; } = [];
}
