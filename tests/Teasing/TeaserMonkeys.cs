/*
 * Lets a monkey press about at random in the teasing chair and at the hammer booth, and watches
 * for states that should not last. Begin prepares the saved data and loads the scene through
 * Stays, Plays offers the things to touch, and Watches names each bad state with the seconds it
 * may go on. These limits matter, because several of the states are normal for a moment.
 */
namespace Tests;

public sealed class TeaserMonkey : MonkeyMode
{
    public override string Name => "teaser";
    public override IEnumerable<string> Starts => ["teaser-rich", "teaser-new"];
    public override bool IsOn => SceneNames.GamePlayTeaserMode.IsActive();
    public override bool IsPlayed => !Pilot.Teaser.IsCovered && !Pilot.Teaser.fortuneWheel.fortuneWheelPopup.Active;
    public override string State => $"{Pilot.Reaction}, prop {Pilot.Teaser.enabledObjectIndex}";

    public override void Begin(string start)
    {
        // Only the rich start writes anything; the other begins with the saved data as it is, as a
        // new player would.
        if (start == "teaser-rich")
        {
            PreferenceManager.SetTeaserModeFirstEntry(0);
            PreferenceManager.SetIsGamePlayedFirstTime(0);
            PreferenceManager.CoinsBalance = 5000;
        }
        Stays.In(SceneNames.GamePlayTeaserMode);
    }

    public override void Plays(Monkey monkey)
    {
        // Each collider on her is a target, so a touch can land on different parts of her.
        monkey.Touches(() => Pilot.Teaser.Neighbour.AllInChildren<Collider>().Select(zone => zone.Object));
        // Props are chosen by key in about 3 of 100 turns, which leaves most turns for touches.
        if (monkey.Is(0.03))
            monkey.Presses(monkey.Of(Content.Teaser.Props.All).Key);
    }

    public override void Watches(Monkey monkey)
    {
        var teaser = Pilot.Teaser;
        // These two pages are left out of the checks on blocked input and standing time, as play
        // has stopped there for good reason.
        var isOver = teaser.timeOverPopup.Active || teaser.WaitingBG.Active;
        monkey.Lasts("the input stays blocked", TeaserModeUIController.isItemApplying && IsPlayed && !isOver, seconds: 90);
        monkey.Lasts("a count is below zero", TeaserInventoryManager.itemQuantities.Any(count => count < 0), seconds: 1);
        // The saved amounts are compared one by one with those in memory, so their order matters
        // as well. Two seconds leave room for saving.
        monkey.Lasts(
            "the stock is not what is saved",
            !Saved.TeaserProps.ReadList<ObjectInfo>().Select(prop => prop.quantity).SequenceEqual(TeaserInventoryManager.itemQuantities),
            seconds: 2
        );
        monkey.Lasts("two props are out", World.FindAll<PropGenericReaction>().Count > 1 && Time.Scale > 0, seconds: 3);
        // Stopped time is normal while a page is open, so it counts only while the chair can be
        // played.
        monkey.Lasts("time stands still under no page", Time.Scale == 0 && IsPlayed && !isOver, seconds: 10);
    }
}

public sealed class HammerMonkey : MonkeyMode
{
    public override string Name => "hammer";
    public override bool IsOn => SceneNames.Bonkfest.IsActive();

    public override void Begin(string start)
    {
        PreferenceManager.SetIsGamePlayedFirstTime(0);
        Stays.In(SceneNames.Bonkfest);
    }

    /// <summary>
    /// Heads of character 0 are always offered, the others only about one time in five, so that
    /// wrong hits don't end each round at once.
    /// </summary>
    public override void Plays(Monkey monkey) =>
        monkey.Touches(() =>
            World.FindAll<CharacterCreator>().Where(hole => hole.characters == 0 || monkey.Is(0.2)).Select(hole => hole.Object)
        );

    public override void Watches(Monkey monkey)
    {
        monkey.Lasts("a round has ended twice", World.FindAll<RoundEndPanel>().Count > 1, seconds: 1);
        // Time still runs during the last joke, which takes three and a half seconds.
        monkey.Lasts("time runs after the end", MiniGameControllers.instance is { IsOver: true } && Time.Scale > 0, seconds: 5);
        // No active hole is found between two heads, so only a longer gap is a failure.
        monkey.Lasts("nobody comes up", IsPlayed && World.Find<CharacterCreator>() == null, seconds: 5);
    }
}

static class Stays
{
    /// <summary>A single press can leave the mode, so the monkey is brought back from the menu. Otherwise it would hardly play.</summary>
    public static void In(SceneNames scene)
    {
        Scenes.Loaded += loaded =>
        {
            // Scenes are told apart by name here, and any scene but the menu is left alone.
            if (loaded == nameof(SceneNames.Menu))
                scene.Load();
        };
        scene.Load();
    }
}
