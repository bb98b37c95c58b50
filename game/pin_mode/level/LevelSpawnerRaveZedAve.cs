using System.Globalization;

namespace PullTheString;

/// <summary>Sets up the level that the player has reached, behind a card with the level's number.
/// The first card after the program has started stays until the player taps it.</summary>
public class LevelSpawnerRaveZedAve : Component
{
    public SceneObject? levelObject;

    [Required]
    public SceneObject OverlayObject = null!,
        OverlayChildObject = null!,
        TapToStartBtn = null!,
        loadingPanel = null!;

    [Required]
    public Label LevelNo = null!,
        LevelNoOnOverLay = null!;

    /// <summary>If true, <see cref="level"/> is played instead of the saved level. For developers.</summary>
    public bool test_;
    public int level = 1;

    bool IadLoaded,
        isLevelStarted;

    public bool CoversLevel => loadingPanel.Active || OverlayObject.Active;

    protected override void OnStart() => Run(Spawn());

    IEnumerator<Wait> Spawn()
    {
        GAHandler.LogDesignEvent("MiniGame:LevelStart:" + PreferenceHandler.currentLevel);
        loadingPanel.Active = true;
        var number = test_ ? level : PreferenceHandler.currentLevel;
        if (number is < 1 or > Utilities.LevelCount)
            number = 1;
        PreferenceHandler.currentLevel = Utilities.currentSelectedLevel = number;
        LevelNo.Text = LevelNoOnOverLay.Text = "LEVEL " + number;

        levelObject = Resources.Get<SceneObject>("Levels/Level" + TemplateOf(number))?.Copy();
        if (levelObject != null)
        {
            levelObject.Active = false;
            World.Place(levelObject);
        }
        if (!IadLoaded)
            ShowLevel();
        yield return Wait.Seconds(0.5f);
        if (!Utilities.IsStartTap)
            yield break;
        TapToStartBtn.Active = false;
        LiftOverlay();
    }

    /// <summary>
    /// Returns the number of a level's template. The last entry in the list is never
    /// read. An entry that isn't a valid level number means the level's own template.
    /// </summary>
    public static int TemplateOf(int level)
    {
        var entries = (Utilities.LevelNoVarient + Utilities.LevelNoVarient2).Split(',');
        return
            level < entries.Length
            && int.TryParse(entries[level - 1], CultureInfo.InvariantCulture, out var listed)
            && listed is >= 1 and <= Utilities.LevelCount
            ? listed
            : level;
    }

    void ShowLevel()
    {
        isLevelStarted = true;
        loadingPanel.Active = false;
        levelObject.Switch(true);
        OverlayObject.Active = true;
    }

    public void StartTheRaveZedAveGame()
    {
        Utilities.IsStartTap = true;
        TapToStartBtn.Active = false;
        Later(nameof(LiftOverlay), 0.1f);
    }

    void LiftOverlay() => OverlayChildObject.Get<MoveTween>()!.Enabled = true;

    public void InterstitialAdLoaded()
    {
        if (isLevelStarted)
            return;
        IadLoaded = true;
        ShowLevel();
        StopAll();
    }

    public void InterstitialAdFailToLoad() { }
}
