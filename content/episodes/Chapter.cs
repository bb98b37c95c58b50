namespace Content.Episodes;

/// <summary>A chapter as it is planned.</summary>
sealed record Chapter(int Number, string Name, Mission[] Missions)
{
    /// <summary>It can be opened by watching ads.</summary>
    public bool OpensForAds => Number is (>= 2 and <= 5) or 7 or (>= 9 and <= 14) or 18;

    /// <summary>The level whose win opens it too.</summary>
    public Mission? OpenedBy => Chapters.All.SelectMany(chapter => chapter.Missions).FirstOrDefault(m => m.OpensChapter == Number);

    /// <summary>It is downloaded, and its films travel as files of their own.</summary>
    public bool HasFilmFiles { get; init; }
}

/// <summary>A level as it is planned.</summary>
/// <param name="Templates">One of them is drawn for each play.</param>
sealed record Mission(string Name, string Objective, params string[] Templates)
{
    /// <summary>The first template is the guided one.</summary>
    public bool IsLesson { get; init; }

    public bool IsSpecial { get; init; }

    /// <summary>Winning it opens this chapter.</summary>
    public int OpensChapter { get; init; }

    /// <summary>The template comes with the downloaded chapter.</summary>
    public bool IsDownloaded { get; init; }

    /// <summary>Things for its prank: he is offered one on the way, and the school bag has those that the store sells.</summary>
    public ItemName[] Needs { get; init; } = [];
}
