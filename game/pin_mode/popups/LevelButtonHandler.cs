/*
 * Shows one puzzle's button according to the player's saved progress. OnStart compares levelNo
 * once with PreferenceHandler.currentLevel and sets usability, picture and markers from the
 * result, so levelNo must be set before OnStart runs. A press stores levelNo in
 * Utilities.currentSelectedLevel before it loads the gameplay scene.
 */
namespace PullTheString;

/// <summary>A puzzle's button on the level screen: done, next or locked. Pressing any of them starts the next puzzle.</summary>
public class LevelButtonHandler : Component
{
    public int levelNo = 1;

    /// <summary>Only used in the name of the analytics event.</summary>
    public int levelToLoad = 1;
    public bool isSpecialLevel;

    [Required]
    public Label levelNoTxt = null!;

    [Required]
    public Image iconImage = null!;

    [Required]
    public SceneObject tick = null!,
        spinner = null!,
        GreenStar = null!,
        OrangeStars = null!;

    public Picture? lockedSprite,
        unlockedSprite,
        currentSprite;

    protected override void OnStart()
    {
        levelNoTxt.Text = levelNo.ToString();
        var button = Get<Button>()!;
        // A new event drops listeners attached earlier, so a press runs only what is added from
        // here on.
        button.OnClick = new();
        button.OnClick.AddListener(Press);

        // With currentLevel at 5, level 4 is done, 5 is next and 6 is locked. Once currentLevel
        // exceeds LevelCount, no button counts as next.
        var isDone = levelNo < PreferenceHandler.currentLevel;
        var isNext = levelNo == PreferenceHandler.currentLevel && levelNo <= Utilities.LevelCount;
        // && binds tighter than ||, so a special level is usable when done, but not when merely
        // next.
        button.IsUsable = isDone || isNext && !isSpecialLevel;
        if (isSpecialLevel)
            return;
        iconImage.Picture =
            isDone ? unlockedSprite
            : isNext ? currentSprite
            : lockedSprite;
        levelNoTxt.Object.Active = isNext;
        tick.Active = isDone || isNext;
        spinner.Active = isNext;
        GreenStar.Active = isDone;
        OrangeStars.Active = isNext;
    }

    void Press()
    {
        SoundsManager.Click();
        Utilities.currentSelectedLevel = levelNo;
        GAHandler.LogDesignEvent($"MainMenu:LevelScreen:Level{levelToLoad}Tap");
        Utilities.Load(Utilities.GameplayScene);
    }
}
