using Content.Screens;
using Gloomhall_5;

namespace Tests;

/// <summary>Someone who has been playing for weeks: he has won the career, tried every mode, learnt every lesson,
/// pressed every key many times, and is rich.</summary>
static class Veteran
{
    const int Plenty = 50;

    /// The pilot needs a while to make this file, so it is kept until the game or the tests change.
    static readonly Lazy<byte[]> savedFile = new(() =>
        Prepared.Get(
            "veteran",
            $"{Preparation.Program} {typeof(Veteran).Module.ModuleVersionId}",
            PlaysForWeeks,
            static (to, file) => to.WriteAll(file),
            static from => from.ReadAll<byte>()
        )
    );

    /// <summary>Whether the pilot's games begin with <see cref="SavedFile"/>.</summary>
    public static bool IsPlaying { get; set; }

    public static byte[] SavedFile => savedFile.Value;

    static byte[] PlaysForWeeks()
    {
        IsPlaying = false;
        var he = new Traveller();
        he.GoesThroughTheWholeGame();
        PressesEveryKeyOften(he.Pilot);

        // Some lessons didn't come up while he played: those of the cat and the school, on chases and boosters, and a few more.
        // They count as learnt from here on.
        Kitten.MovesIn(level: 1, isTaught: true);
        Pupil.Enrol(level: 1);
        he.Pilot.KnowsTheHelps();
        foreach (var lesson in Enum.GetValues<TutorialType>())
            PreferenceManager.SetGivenTutorialPerformed(lesson);
        foreach (var (item, _, _) in Content.Items.Catalog.Goods)
            Economy.Wallet.AddItem(item, Plenty);
        foreach (var help in Enum.GetValues<PowerUpType>())
            PreferenceManager.AddPowerUp(help, Plenty);
        Economy.Wallet.currentCoins = 100 * Plenty;
        Economy.Wallet.currentStars = Plenty;

        var file = DataFolder.File("preferences.txt");
        Session.End();
        IsPlaying = true;
        return File.ReadAllBytes(file);
    }

    static void PressesEveryKeyOften(Pilot pilot)
    {
        Pilot.Choose("Ep3Lvl5Moustache");
        pilot.Presses("Sneak in", within: 30).WatchesTheOpening().IsOverlooked();
        foreach (var taught in World.FindAll<SeenUntilKnown>())
            for (var press = 0; press < 10; press++)
            {
                Hand.Press(taught.Get<Button>()!.Key);
                pilot.Waits(1);
            }
    }
}
