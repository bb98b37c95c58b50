/// <summary>Asks whether to watch a chapter's trailer.</summary>
public class TrailerPanel : Component
{
    public int epNum;

    /// <summary>The name of the trailer's web page; empty for the one that all chapters share.</summary>
    public string epTrailerUrl = "";

    public void ViewEpisodeTrailerConfirmed()
    {
        Answer("Confirm");
        OutsidePages.Open(epTrailerUrl == "" ? "trailer" : epTrailerUrl);
    }

    public void ViewEpisodeTrailerCancel() => Answer("Cancel");

    void Answer(string answer)
    {
        Constant.LogDesignEvent($"MainMenu:LevelScreen:Episode{epNum}:ViewEpisodeTrailer:{answer}");
        Object.Active = false;
    }
}
