/*
 * Checks how chapters and levels are looked up by number and how remote values change locks,
 * prices and rewards. Episodes builds a small set of chapters whose names show which one a lookup
 * returned. The remote tests store raw text with RemoteValues.Set and then call the update
 * function, which turns it into constants and chapter data; until that call the new text has no
 * effect there.
 */
namespace Tests;

/// Looking up chapters and levels, and what the remote values change about them.
public class EpisodeTests : Playing
{
    /// <summary>
    /// Takes the number of levels in each chapter: Episodes(2, 3) makes E1L1 and E1L2, then E2L1 to
    /// E2L3. Numbers start at 1.
    /// </summary>
    static EpisodeMetaManager Episodes(params int[] levels) =>
        Place<EpisodeMetaManager>(m =>
            m.allEpisodes = [
                .. levels.Select(
                    (count, i) =>
                        new EpisodeMeta
                        {
                            epNum = i + 1,
                            epName = $"E{i + 1}",
                            ShouldMetaSetFromGARemoteConfig = true,
                            epLevels =
                            [
                                .. Enumerable
                                    .Range(1, count)
                                    .Select(l => new LevelsList { name = $"E{i + 1}L{l}", objective = $"win {l}" }),
                            ],
                        }
                ),
            ]
        );

    [Theory]
    [InlineData(1, 1, "E1L1")]
    [InlineData(2, 3, "E2L3")]
    [InlineData(2, 9, "E2L3")]
    [InlineData(2, 0, "E2L1")]
    [InlineData(0, 2, "E1L2")]
    [InlineData(-5, -5, "E1L1")]
    [InlineData(99, 1, "E2L1")]
    public void Numbers_out_of_range_give_the_nearest_level(int episode, int level, string name)
    {
        // Chapter and level are each brought into range: with two chapters, 99 becomes 2; level 9
        // of the second becomes 3, and level 0 becomes 1.
        var episodes = Episodes(2, 3);
        Assert.Equal(name, episodes.GetSpecificLevelMeta(episode, level)!.name);
        Assert.NotEmpty(episodes.GetLevelObjective(episode, level));
    }

    [Theory]
    [InlineData(2, true)]
    [InlineData(3, false)]
    public void Only_the_last_level_is_the_last(int level, bool isLast) => Assert.Equal(isLast, Episodes(2).IsLastLevelOfEpisode(1, level));

    [Theory]
    [InlineData("2,3", 0, true, 0)]
    [InlineData("3,", 1, false, 0)]
    [InlineData("3, 2", 1, false, 0)]
    [InlineData("3", 2, false, 2)]
    [InlineData("2", 1, false, 1)]
    public void A_chapter_opened_by_ads_closes_again_when_it_is_no_longer_listed(string listed, int unlockedBy, bool opensForAds, int after)
    {
        // The second chapter is the one examined. A list without a comma is expected to change
        // nothing, so "2" neither opens it for ads nor takes back its unlocking. With "3, 2" it
        // counts as not listed.
        var episodes = Episodes(1, 2, 1);
        PreferenceManager.setEPUnlockedStatus(2, unlockedBy);
        PreferenceManager.setLevelLockingIndexEP(2, 2);
        episodes.UpdateEpisodesLockStatus(listed);

        var second = episodes.GetSpecificEpisodeMeta(2)!;
        Assert.Equal((opensForAds, after), (second.canUnlockByRads, PreferenceManager.GetEpUnlockedMethod(2)));
        // Progress falls back to level 1 only where an unlocking by ads was taken back, that is,
        // where the status went from 1 to 0.
        Assert.Equal(unlockedBy == 1 && after == 0 ? 1 : 2, PreferenceManager.getLevelLockingIndexEP(2));
        Assert.Equal(opensForAds, second.epLevels[0].isSpecialLevel);
    }

    [Fact]
    public void Weak_devices_hide_the_listed_chapters_and_ignore_words_that_name_none()
    {
        Constant.isLowRamDevice = true;
        // The empty entry, the word and the number beyond the last chapter must be skipped without
        // keeping 2 from being hidden.
        Constant.ChaptersToDisableOnLowEnd = ",x,2,77";
        List<SceneObject> chapters = [new("1"), new("2"), new("3")];
        Place<DisableChapterFromRemoteConfig>(d => d.Chapters = [.. chapters]);
        Assert.Equal([true, false, true], chapters.Select(c => c.Active));
    }

    [Fact]
    public void A_bad_remote_value_spoils_no_other()
    {
        var episodes = Episodes(2, 2);
        foreach (
            var (key, value) in new[]
            {
                ("CatVGPLevel", "four"),
                ("OpenAd", "1"),
                ("FlyingHint", "0"),
                ("rAdUnlVal", "3"),
                ("LC_Divider", " 2 "),
            }
        )
            RemoteValues.Set(key, value);
        var loaded = 0;
        // Subscribed before the update, so that the count proves the event was raised once despite
        // the bad values.
        GameAnalyticsRemoteConfigs.OnGAConfigsLoaded += () => loaded++;
        GameAnalyticsRemoteConfigs.MyOnRemoteConfigsUpdateFunction();

        // "four" is no number, and a lone "1" isn't enough for OpenAd, so neither may stop the
        // values after them.
        Assert.Equal(
            (4, false, true, 60f),
            (Constant.CatPopUpLevel, Constant.IS_OPEN_AD, Constant.IsFlyingInventoryEnable, Constant.FlyingInventoryTime)
        );
        Assert.Equal(
            (2, 25, 2, 1),
            (Constant.LevelCompleteCoinsDivider, Constant.REWARDS.LEVELCOMPLETECOINS, Constant.FlagVeteran, loaded)
        );
        // "3" lacks its second part, so the price in ads is still 10. With "3,5" below it becomes
        // 3 ads or 5 stars.
        Assert.Equal(10, episodes.GetSpecificLevelMeta(1, 1)!.unlockByRadsCount);

        RemoteValues.Set("rAdUnlVal", "3,5");
        RemoteValues.Set("LC_Divider", "0");
        RemoteValues.Set("OpenAd", "1,0");
        GameAnalyticsRemoteConfigs.MyOnRemoteConfigsUpdateFunction();
        Assert.Equal(
            (3, 5),
            (episodes.GetSpecificLevelMeta(2, 2)!.unlockByRadsCount, episodes.GetSpecificLevelMeta(2, 2)!.unlockByStarsCount)
        );
        // A divider of 0 must give no coins rather than fail on the division. "1,0" switches the
        // first flag on and leaves the second off.
        Assert.Equal((0, true, false), (Constant.REWARDS.LEVELCOMPLETECOINS, Constant.IS_OPEN_AD, Constant.IsSmartSegmentation));
    }
}
