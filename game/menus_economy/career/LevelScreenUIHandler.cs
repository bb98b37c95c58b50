using static CurrentExpendedRelativeChapter;

/// <summary>The list of chapters. At most one of them is open.</summary>
public class LevelScreenUIHandler : Component
{
    /// <summary>Chapter n is at index n - 1. Chapters that aren't offered stay in the array, but are switched off.</summary>
    public ChapterExpansionHandler[] allChapters = [];

    /// <summary>The tab at the end of the list, which never opens.</summary>
    [Required]
    public ChapterExpansionHandler comingSoonChapter = null!;

    [Required]
    public ScrollView chapterScroller = null!;

    [Required]
    public LevelSelectionScreen screen = null!;

    /// <summary>Opens a chapter, or closes the open one.</summary>
    public void ToggleCompression(int index)
    {
        Economy.Click();
        Constant.LogDesignEvent("MainMenu:LevelScreen:ChapterPressed:" + index);
        if (allChapters[index - 1].isCompressed)
            screen.SelectEpisode(index);
        else
            screen.ShowChapterList();
    }

    public bool CanOpen(int chapter) =>
        allChapters.ElementAtOrDefault(chapter - 1) is { Object.Active: true } entry
        && entry.Get<EpisodeManager>()!.selectEpisodeBtnOnMe.IsUsable;

    /// <param name="chapter">The number of the open chapter; 0 if none is open.</param>
    public void ShowOpen(int chapter)
    {
        foreach (var (index, tab) in allChapters.Append(comingSoonChapter).Index())
            if (index + 1 == chapter)
                tab.Expand(Self);
            else if (chapter == 0)
                tab.Compress(Self);
            else
                tab.Compress(index >= chapter ? Previous : Next);
    }

    public void ScrollTo(int chapter)
    {
        var above = allChapters.Take(chapter - 1).Count(entry => entry.Object.Active);
        var others = allChapters.Count(entry => entry.Object.Active) - 1;
        chapterScroller.At = new(0, 1 - above / (float)Math.Max(1, others));
    }
}
