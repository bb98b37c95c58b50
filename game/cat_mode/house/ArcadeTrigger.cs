using static Whiskrun.InCatGame;

namespace Whiskrun;

/// <summary>The arcade machine: the cat jumps into its screen and plays hide-and-seek. The first go is free.</summary>
public class ArcadeTrigger : Component
{
    public const string Scene = "Loading";

    /// <summary>The name in the <see cref="Till"/> of a go that the player has paid for and hasn't come back from.</summary>
    public const string Go = "Cat's arcade";

    [Required]
    public SceneObject portalJump = null!;

    [Required]
    public TouchZone zone = null!;

    public static bool IsFree => !PrefManager.isPlayedMiniGameFree || Till.Owes(Go) != null;

    protected override void OnStart() => zone.says = IsFree ? "Play for free" : "Play for an ad";

    public void PortalMethod()
    {
        UpdateLevelTask();
        Pay("HidenSeek", RewardPortal);
    }

    /// <summary>Counts a press of the machine's button towards the level's task, even if there is no ad to pay with.</summary>
    public void UpdateLevelTask() => ThisLevel.Count(TaskKind.PlayArcade);

    public void MenuButtonMiniGame() => Pay("MainMenu:HidenSeek", RewardPortalMethodFromMenu);

    static void Pay(string button, Action enter)
    {
        Report(button + ":Tap");
        if (IsFree)
            enter();
        else
            CatAds.Rewarded(button, CatAds.Lower, "HidenSeek", enter);
        PrefManager.isPlayedMiniGameFree = true;
    }

    public void RewardPortal()
    {
        ConstantCat.fromMenuToMini = false;
        if (ThisLevel.Current is { } task)
            ConstantCat.LeftAt = (LevelManager.Instance!.Number, ThisLevel.taskNo, task.done, Cat.Position);
        Run(Enter());
    }

    public void RewardPortalMethodFromMenu()
    {
        ConstantCat.fromMenuToMini = true;
        Run(Enter());
    }

    IEnumerator<Wait> Enter()
    {
        Till.Keep(Go);
        Board.Play(Board.InsertCoinSound);
        Ui.EndPlay();
        portalJump.Active = true;
        Hub.teacher.Active = Hub.player.Active = Hub.DogAI.Active = false;
        yield return Wait.Seconds(1.7f);
        ScreenFade.instance!.FadeOut();
        Board.Play(Board.GameTransitionSound);
        yield return Wait.Seconds(1.5f);
        Constant.SetPortriat();
        Scenes.Load(Scene);
    }
}
