/// <summary>The list of chapters, of which one at most is open.</summary>
public class LevelScreenUIHandler : Component
{
    /// <summary>Chapter n is entry n - 1; one that is not in the list is switched off.</summary>
    public ChapterExpansionHandler[] allChapters = [];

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

    /// <param name="chapter">0 for none.</param>
    public void ShowOpen(int chapter)
    {
        for (var i = 0; i < allChapters.Length; i++)
            if (i == chapter - 1)
                allChapters[i].Expand();
            else
                allChapters[i].Compress();
    }

    public void ScrollTo(int chapter)
    {
        var above = allChapters.Take(chapter - 1).Count(entry => entry.Object.Active);
        var others = allChapters.Count(entry => entry.Object.Active) - 1;
        chapterScroller.At = new(0, 1 - above / (float)Math.Max(1, others));
    }
}
