/// <summary>One round of the hammer game, which players know as "Bonkfest": the clock, the hits that earn up to three stars,
/// and the wrong hits that are left.</summary>
public class MiniGameControllers : Component, IPausesForAd
{
    public const int Levels = 5;

    public static MiniGameControllers? instance
    {
        get => field.IfExists();
        private set;
    }

    /// <summary>The saved level, from 1 to <see cref="Levels"/>. A win raises it by one.</summary>
    public static int Level
    {
        get => Math.Clamp(Saved.HammerLevel.Value, 1, Levels);
        set => PreferenceManager.SetHammerLevel(Math.Clamp(value, 1, Levels));
    }

    public int allowedWrongHits = 5;
    public float gameTime = 10;

    public int firstStarScore = 5,
        secondStarScore = 15,
        thirdStarScore = 30;

    [Required]
    public Label remainingTimeText = null!,
        wrongHitsText = null!,
        hitsText = null!;

    [Required]
    public Slider slider = null!;

    /// <summary>Shown one by one as they are won.</summary>
    public SceneObject[] stars = [];

    /// <summary>Clock, score and hearts.</summary>
    [Required]
    public Canvas sheet = null!;

    /// <summary>What the player's friends do to him after too many wrong hits, and what the teacher does when he has won.</summary>
    [Required]
    public Punchline theirTurn = null!,
        sheGivesUp = null!;

    /// <summary>The heads and the hammer, which are hidden during the film at the end because they would get into the picture.</summary>
    public SceneObject[] goneMeanwhile = [];

    /// <summary>Both stop the clock while they are shown.</summary>
    [Required]
    public SceneObject startScreen = null!,
        PauseScreen_ = null!;

    [Fresh]
    public int hits;

    [Fresh]
    public float remainingTime;

    [Fresh]
    public bool isLeveleComplete,
        isLevelFail;

    int secondsShown = -1;

    public int LevelPlayed { get; private set; }

    public bool IsOver => isLeveleComplete || isLevelFail;

    /// <summary>Index of the last star that has been won, or -1.</summary>
    public int starWon =>
        hits >= thirdStarScore ? 2
        : hits >= secondStarScore ? 1
        : hits >= firstStarScore ? 0
        : -1;

    protected override void OnWake()
    {
        instance ??= this;
        remainingTime = gameTime;
        // Saves the level that is being played, because the saved number may be missing or wrong.
        Level = LevelPlayed = Level;
    }

    protected override void OnStart()
    {
        Constant.LogDesignEvent("MainMenu:Bonkfest:Start");
        wrongHitsText.Text = allowedWrongHits.ToString("00");
        if (!PreferenceManager.GetAdsStatus() || MediationHandler.Instance is not { } ads || ads.IsInterstitialAdReady())
            return;
        Constant.LogDesignEvent("MainMenu:Bonkfest:iAdLoadCall");
        ads.LoadAd();
    }

    public void Play() => startScreen.Active = false;

    protected override void OnFrame()
    {
        if (IsOver)
            return;
        remainingTime = MathF.Max(0, remainingTime - Time.Delta);
        if ((int)MathF.Round(remainingTime) is var seconds && seconds != secondsShown)
            remainingTimeText.Text = $"00: {secondsShown = seconds:00}";
        if (remainingTime == 0)
            End(isWon: hits >= firstStarScore);
    }

    public void SetScore(int score)
    {
        hits = score;
        slider.Value = score;
        hitsText.Text = score.ToString();
        for (var i = 0; i <= starWon; i++)
            stars[i].Active = true;
        if (score >= thirdStarScore)
            End(isWon: true);
    }

    public void CheckWrongHits()
    {
        wrongHitsText.Text = (--allowedWrongHits).ToString("00");
        if (allowedWrongHits <= 0)
            End(isWon: false);
    }

    /// <summary>Only the first call counts, even if there are two in one step.</summary>
    void End(bool isWon)
    {
        if (IsOver)
            return;
        isLeveleComplete = isWon;
        isLevelFail = !isWon;
        if (isWon)
        {
            // Saved at once, because the player may leave before the panel appears.
            Level++;
            Plays(sheGivesUp);
        }
        else if (allowedWrongHits > 0)
            ShowGameOver();
        else
            Plays(theirTurn);
    }

    void Plays(Punchline film)
    {
        sheet.Enabled = false;
        foreach (var part in goneMeanwhile)
            part.Active = false;
        film.Object.Active = true;
    }

    public void ShowGameOver()
    {
        sheet.Enabled = true;
        GameOverPanel.ShowUI();
    }

    public void ShowLevelComplete()
    {
        sheet.Enabled = true;
        LevelCompletePanel.ShowUI();
    }

    public void PauseForAd()
    {
        if (!IsOver && !startScreen.Active)
            PauseScreen_.Active = true;
    }

    /// <summary>A player who comes back to the window finds the round paused.</summary>
    protected override void OnPaused(bool paused) => PauseForAd();
}
