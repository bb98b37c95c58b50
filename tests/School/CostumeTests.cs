/*
 * Checks which costumes a pupil owns, which one the levels fill next, and what is remembered when
 * the game starts again. The school keeps its progress in PrefManagerVovAvuMode and the cat in
 * PrefManager, and several tests compare the two after a restart to show that neither spills into
 * the other. Saved values have to be set before the restart or the call that reads them.
 */
using badStundent;
using static badStundent.InSchool;

namespace Tests;

public class CostumeTests : Playing
{
    [Fact]
    public void A_damaged_list_keeps_its_numbers_and_a_costume_is_owned_once()
    {
        // The empty entry and the word are passed over, which leaves 0 and 2. Adding 2 again
        // changes nothing, and 1 goes to the end, so the order is that of buying.
        PrefManagerVovAvuMode.PurchaseCostumeNumber = "0,,hat,2";
        Wardrobe.Add(2);
        Wardrobe.Add(1);
        Assert.Equal([0, 2, 1], Wardrobe.Owned);
        Assert.False(PrefManagerVovAvuMode.IsAllCostumePurchased);

        Wardrobe.Add(3);
        Assert.True(PrefManagerVovAvuMode.IsAllCostumePurchased);
    }

    [Fact]
    public void The_first_day_fills_half_a_costume_for_good_and_leaves_the_cat_its_own_first_level()
    {
        var pilot = Pupil.Attends(0).Fetches(PickableTypes.Tutorial).Presses(Key.Q);
        pilot
            .WaitsUntil(() => Ui.tasks.mainTaskPanel!.Active, within: 20)
            .GoesOn()
            .WaitsUntil(() => PrefManagerVovAvuMode.CompletedLevels == 1);

        // Starts again with an empty scene, so what follows is read from what outlasted the run.
        pilot.Restarts(() => []);
        Assert.Equal(0.5f, Resources.Get<CostumeData[]>("Costumes")![1].fillAmount);
        Assert.True(PrefManagerVovAvuMode.IsTutorialLevel && PrefManagerVovAvuMode.isSwipeTutorialShown);
        Assert.True(PrefManagerVovAvuMode.isTeacherThrowTutorial, "He would be taught to throw a second time");
        Assert.False(PrefManager.IsTutorialLevel || PrefManager.isSwipeTutorialShown);
    }

    [Theory]
    [InlineData(true, true, 4, 4)]
    [InlineData(true, false, 4, 1)]
    [InlineData(false, true, 1, 4)]
    public void A_save_from_when_school_and_cat_counted_together_goes_on_where_he_was(bool knowsSchool, bool knowsCat, int school, int cat)
    {
        var pilot = Pilot.Starts(() => []);
        // Without a number of its own, the school has to take its start from the shared one, here
        // 4. A mode that he knows goes on at 4, and one that he doesn't know begins at 1.
        Preferences.Delete("School_levelNumber");
        (PrefManager.FirstGameLaunchDivAdizedi, PrefManager.FirstGameLaunch) = (!knowsSchool, !knowsCat);
        (PrefManager.LevelNumber, PrefManager.IsTutorialLevel) = (4, true);

        pilot.Restarts(() => []);
        Assert.Equal((school, knowsSchool), (PrefManagerVovAvuMode.LevelNumber, PrefManagerVovAvuMode.IsTutorialLevel));
        Assert.Equal((cat, knowsCat), (PrefManager.LevelNumber, PrefManager.IsTutorialLevel));
    }

    /// <summary>
    /// With costume 1 half full, it stays the choice; once full, 2 follows at 0. The last two rows
    /// have nothing left to fill: if 1 is full but not owned, it starts over at 0, and if
    /// everything is owned, the answer is 3.
    /// </summary>
    [Theory]
    [InlineData("0", 0.5f, 1, 0.5f)]
    [InlineData("0", 1, 2, 0)]
    [InlineData("0,2,3", 1, 1, 0)]
    [InlineData("0,1,2,3", 1, 3, 0)]
    public void Levels_fill_the_first_costume_that_is_neither_owned_nor_full(string owned, float bunnyFill, int next, float itsFill)
    {
        var all = Resources.Get<CostumeData[]>("Costumes")!;
        PrefManagerVovAvuMode.PurchaseCostumeNumber = owned;
        all[1].fillAmount = bunnyFill;

        var chosen = Wardrobe.NextToFill(all);
        Assert.Equal((next, itsFill), (chosen.costumeNumber, chosen.fillAmount));
    }

    [Theory, Film("school-wet-floor-{0}")]
    [InlineData(1)]
    [InlineData(2)]
    public void The_sign_that_lands_on_her_head_does_not_stick_in_her_hat(int costume)
    {
        var pilot = Pupil.Attends(4);
        PrefManagerVovAvuMode.SelectedCostumeNumber = costume;
        Resources.Clone("School/Puddle")!.Position = Hub.AIKids[0].Position;
        pilot.WaitsUntil(() => SchoolFilm.Current != null, within: 3).BeginsFilm();
        // Kept in a local because the film may end while the test still watches; the Exists check
        // below then stops the sampling.
        var film = SchoolFilm.Current!.Object;
        var wearsHat = new List<bool>();
        pilot.AfterStep = () =>
        {
            if (film.Exists())
                wearsHat.Add(film.AllInChildren<SkinnedModel>().Exists(model => model.Name == "Hat" && model.Object.ActiveInScene));
        };
        pilot.Watches(5.5f, frames: 8);
        // Without this line, a hat that never showed would pass. The last sample, taken while the
        // film still existed, must be without it.
        Assert.Contains(true, wearsHat);
        Assert.False(wearsHat[^1]);
    }
}
