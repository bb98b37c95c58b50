using Xunit.Sdk;

namespace Tests;

/// What must hold for every level, played by the scripts that are marked for it.
public class LevelTests
{
    /// Seconds that he waits before he sets out. If he runs into her, he tries again with the next of these waits, as a player would.
    static readonly float[] moments = [0, 9, 18, 27, 38, 50];

    public static TheoryData<string> Scripts => [.. LevelScripts.All.Select(script => script.Mark.Name)];

    public static TheoryData<string> MainWays =>
        [
            .. LevelScripts
                .All.Where(script => script.Mark is WinsAttribute && script.Mark.Name == script.Mark.Template)
                .Select(s => s.Mark.Name),
        ];

    // A guided level is played only once, so only by a new player.
    [TheoryForBoth(OnlyNew = "Tutorial"), MemberData(nameof(Scripts)), Film("{0}")]
    public void The_level_ends_as_its_script_says(string script) => Play(script, seed: 1);

    [Theory, MemberData(nameof(MainWays))]
    public void It_is_won_on_other_seeds_and_when_she_has_locked_his_old_way_in(string script)
    {
        Play(script, seed: 2);
        var doors = Play(script, seed: 3);
        // Plays it again after she has locked the doors that he came in by. She never does so in the first level of a chapter,
        // and a guided level is played only once.
        if (Constant.CurrLevel > 1 && !script.EndsWith("Tutorial"))
            Play(script, seed: 1, doors);
    }

    [Theory, MemberData(nameof(MainWays))]
    public void A_player_who_first_looks_round_is_not_found_where_he_begins(string level)
    {
        const float LooksRound = 45;
        var pilot = Pilot.Plays(LevelScripts.Named(level).Mark.Template).WatchesTheOpening();
        var she = GameManager.Instance!.neighbourController;
        pilot.AfterStep = () => Assert.False(she.isAlert || she.HoldsHim, $"She sees him from {she.Position:0.0}");
        pilot.Waits(LooksRound);
    }

    [Fact]
    public void Each_level_has_a_script_that_wins_it()
    {
        Launch.Begin();
        var played = LevelScripts.All.Where(script => script.Mark is WinsAttribute).Select(script => "Levels/" + script.Mark.Name);
        Assert.Empty(Resources.Templates.Where(path => path.StartsWith("Levels/")).Except(played));
    }

    [Fact]
    public void The_footsteps_have_a_point_for_each_of_their_targets()
    {
        Launch.Begin();
        Assert.Empty(
            from path in Resources.Templates
            where path.StartsWith("Levels/")
            from target in Resources.Get<SceneObject>(path)!.Get<LevelData>()!.footstepsTargetItems
            where LevelData.FootstepsPointOf(target) == null
            select target.Path
        );
    }

    /// <param name="remembered">The doors by which he came in earlier. If given, he plays the level for the third time,
    /// and the teacher has locked and trapped these doors.</param>
    /// <returns>The doors that he came in by.</returns>
    static List<DoorLockInfo> Play(string name, int seed, List<DoorLockInfo>? remembered = null)
    {
        var (mark, script) = LevelScripts.Named(name);
        var met = new List<string>();
        foreach (var moment in moments)
        {
            var pilot = Pilot.Plays(mark.Template, seed, remembered == null ? null : () => Remember(remembered));
            var critic = World.Place(new SceneObject("Critic")).Add<Critic>();
            var doors = GameManager.Instance!.levelSpawner.doorsUsedForPlayerEnterance;
            try
            {
                pilot.WatchesTheOpening().Waits(moment);
                if (remembered != null)
                    pilot.OpensHisOldWays(remembered);
                script(pilot);
                _ = mark is WinsAttribute ? pilot.Wins(mark.Within) : pilot.Loses(mark.Within);
            }
            catch (XunitException) when (critic.Met != null && Log.Errors == 0) { }
            if (critic.Met != null && (critic.WasCaught || !SceneNames.LevelCompleteFail.IsActive()))
            {
                met.Add($"  setting out after {moment} s: {critic.Met}");
                continue;
            }
            Assert.Equal(mark is WinsAttribute, Constant.IS_LEVEL_COMPLETE);
            critic.Judges($"{name}, seed {seed}", mark is WinsAttribute, mark.IsSlow);
            return doors;
        }
        throw new XunitException(
            $"{name}, seed {seed}{(remembered == null ? "" : ", third play")}: she always gets him.\n{string.Join('\n', met)}"
        );
    }

    static void Remember(List<DoorLockInfo> doors)
    {
        Saved.EntranceDoors.WriteList(doors);
        Saved.LevelPlays.WriteList(Enumerable.Repeat(2, Constant.totalNumberOfLevels).ToList());
    }
}
