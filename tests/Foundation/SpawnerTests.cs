namespace Tests;

/// Which variation of a level is built, and which doors and windows are locked and trapped in it.
public class SpawnerTests : Playing
{
    /// Starts a level in a house with doors 2 and 7 and window 1.
    static Doors Starts(int level, int plays = 0)
    {
        Constant.currentEpisode = 1;
        Constant.CurrLevel = level;
        PreferenceManager.SetTrackOfLevelPlayIterations("[" + string.Join(',', Enumerable.Repeat(plays, 29)) + "]");
        SceneNames.GamePlay_OptimizeEnv.Load();
        GameLoop.Step();
        var hub = GameManager.Instance!;
        var doors = Place<Doors>(d => d.allDoors = [null, null, new(), null, null, null, null, new()]);
        hub.doorLockManager = doors;
        hub.windowLockManager = Place<Gloomhall_5.WindowLockManager>();
        Pass(2);
        return doors;
    }

    class Doors : DoorLockManager
    {
        [Fresh]
        public List<int> Locked = [],
            Trapped = [];

        public override void LockDoors(List<DoorLockInfo> doors) => Locked.AddRange(doors.Select(d => d.doorIndex));

        public override void PlaceTrapsNearDoors(List<DoorLockInfo> doors) =>
            Trapped.AddRange(doors.Where(d => d.isPlaceTrap).Select(d => d.doorIndex));
    }

    [Theory]
    [InlineData(1, 3, "", "")] // the first level has neither, not even locks of its own
    [InlineData(2, 0, "2", "")]
    [InlineData(2, 1, "2", "7")]
    [InlineData(2, 2, "2", "7")]
    [InlineData(2, 3, "2,7", "7")]
    public void She_traps_a_known_way_from_the_first_play_and_locks_it_from_the_third(int level, int plays, string locked, string trapped)
    {
        // This house has no door 33. The game must ignore that entry, but keep it in the saved data.
        const string known =
            "[{\"doorIndex\":7,\"doorkeyColor\":1,\"isPlaceTrap\":true},{\"doorIndex\":33,\"doorkeyColor\":0,\"isPlaceTrap\":true}]";
        PreferenceManager.SetDoorsUsedForPlayerEnterance(known);
        // Skips the level's guided version, which has a lock of its own.
        PreferenceManager.SetTutorialLevelPlayed(level - 1);
        var doors = Starts(level, plays);
        Assert.Equal((locked, trapped), (string.Join(',', doors.Locked), string.Join(',', doors.Trapped)));

        SceneNames.Menu.Load();
        Pass(0.1f);
        Assert.Equal(known, PreferenceManager.GetDoorsUsedForPlayerEnterance());
    }

    [Fact]
    public void A_replay_builds_its_level_once()
    {
        Constant.ReplayLevel = 1;
        Starts(level: 2);
        Assert.Equal((1, 0), (Constant.CurrLevel, Constant.ReplayLevel));
    }

    [Fact]
    public void The_guided_variation_comes_until_the_level_was_won()
    {
        var level = new LevelsList { isTutorialLevel = true, levelNames = ["guided", "one", "two"] };
        Assert.Equal("guided", LevelSpawner.PickVariation(level, guided: true));
        Assert.Equal(
            ["one", "two"],
            Enumerable.Range(0, 50).Select(_ => LevelSpawner.PickVariation(level, guided: false)).Distinct().Order()
        );

        level.isTutorialLevel = false;
        Assert.Equal(3, Enumerable.Range(0, 50).Select(_ => LevelSpawner.PickVariation(level, guided: false)).Distinct().Count());
    }
}
