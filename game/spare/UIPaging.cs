/// <summary>Lets a developer try other settings for the storyboard, and rebuilds it with them.</summary>
[Spare("It is a tool for developers")]
public class UIPaging : Component
{
    public int Pages,
        Delay;
    public bool AutoPlay,
        AutoRepaly;

    /// <summary>
    /// Text that isn't a whole number keeps the old value: after "3", typing "abc" leaves Pages at
    /// 3.
    /// </summary>
    public void SetPages(string text) => Pages = int.TryParse(text, out var pages) ? pages : Pages;

    public void SetDelay(string text) => Delay = int.TryParse(text, out var seconds) ? seconds : Delay;

    public void SetAutoPlay(bool on) => AutoPlay = on;

    public void SetAutoRePlay(bool on) => AutoRepaly = on;

    /// <summary>
    /// The setters only change this component; the storyboard gets the values here.
    /// </summary>
    public void Done()
    {
        if (World.Find<Paging>() is not { } board)
            return;
        board.Pages = Pages;
        board.AutoPlayDelay = Delay;
        board.Auto_Play = AutoPlay;
        board.Auto_Replay = AutoRepaly;
        // Must come last, so that the rebuild uses the four values set above.
        board.ResetAll();
    }
}
