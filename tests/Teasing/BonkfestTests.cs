/*
 * Plays rounds at the hammer booth with a simulated hand and checks stars, saved levels, lost
 * rounds and who comes up. AtTheBooth saves a level number and loads the scene, a press on Play
 * starts the clock, and Bonks then hits heads until it has enough or the round is over. Other
 * tests only watch the holes after each step for almost a whole round. The pilot's AfterStep hook
 * is shared by both ways, so one test can use it for one thing at a time.
 */
namespace Tests;

public class BonkfestTests
{
    static MiniGameControllers Round => MiniGameControllers.instance!;

    static Pilot AtTheBooth(int level = 0, int seed = 1)
    {
        var pilot = Pilot.Starts(() => [], seed);
        // The number is saved before the scene loads, so the booth finds it when it starts.
        Preferences.SetInt("LevelNo", level);
        SceneNames.Bonkfest.Load();
        return pilot.Waits(1f);
    }

    /// <summary>Plays as a person would: he needs a moment to see a head, and another to bring the hammer over.</summary>
    static Pilot Bonks(Pilot pilot, int times, bool her = true, float sees = 0.4f, float moves = 0.3f, int filmed = 0)
    {
        // Holes with nobody in them are inactive, so they must be asked for explicitly, or those
        // that fill later would be missed.
        var holes = World.FindAll<CharacterCreator>(activeOnly: false);
        var upSince = new Dictionary<CharacterCreator, float>();
        // After each step this notes since when a head has been up. TryAdd keeps the first moment,
        // and a head that can't be hit any more is forgotten, so its next appearance starts
        // afresh.
        pilot.AfterStep = () =>
        {
            foreach (var hole in holes)
                if (hole.CanBeHit)
                    upSince.TryAdd(hole, Time.Now);
                else
                    upSince.Remove(hole);
        };
        for (var hit = 0; hit < times; hit++)
        {
            pilot.WaitsUntil(() => Round.IsOver || Next() != null);
            if (Round.IsOver)
                break;
            // The first two hits are not filmed: with filmed at 1 only the third one is.
            var isFilmed = hit >= 2 && hit < 2 + filmed;
            var face = Camera.Main!.ToScreen(Next()!.Position + new Vector3(0, 0.5f, 0)).AsVector2();
            Input.Feed(InputKind.PointerTo, face);
            pilot.Watches(0.01f, isFilmed ? 1 : 0);
            // A drag from a point to itself in no steps is a click. The pointer was brought there
            // one short wait earlier.
            Hand.Drag(face, face, 0);
            pilot.Watches(0.01f, isFilmed ? 1 : 0).Watches(moves, isFilmed ? 1 : 0);
        }
        // Left in place, the hook would go on running in whatever the test does next.
        pilot.AfterStep = null;
        return pilot;

        // Finds a head that has been up long enough to be noticed but not much longer. With sees
        // at 0.4 it must have been up for 0.4 to 0.7 seconds; older ones are let go. The last
        // condition picks character 0 if her is true, and the others if it is false.
        CharacterCreator? Next() =>
            holes.Find(hole =>
                upSince.TryGetValue(hole, out var since)
                && Time.Now - since >= sees
                && Time.Now - since < sees + 0.3f
                && hole.characters == 0 == her
            );
    }

    /// <summary>
    /// Thirty hits end the round with three stars. Level 1 then leads to 2, while level 5 is the
    /// last and leads to itself.
    /// </summary>
    [TheoryForBoth(VeteranRows = 1), Film("bonkfest-level-{0}")]
    [InlineData(1, 2, "Next")]
    [InlineData(5, 5, "Once more")]
    public void A_quick_hand_wins_three_stars_before_the_time_is_up(int level, int next, string leadsOn)
    {
        var pilot = AtTheBooth(level).Waits(5f);
        // Five seconds have passed, but before Play the clock must still show the full 30 and no
        // hole may be active.
        Assert.Equal((30, 0), (Round.remainingTime, World.FindAll<CharacterCreator>().Count));

        Bonks(pilot.Presses("Play").BeginsFilm(), 30, filmed: 1).Watches(3.2f, frames: 8).EndsFilm().Waits(1.5f);
        Assert.Equal(
            (30, 3, next),
            (Round.hits, World.Find<LevelCompletePanel>()!.stars.Count(star => star.Active), Preferences.GetInt("LevelNo"))
        );
        Assert.InRange(Round.remainingTime, 0.1f, 10);
        pilot.Presses(leadsOn).Sees("Roll up").Sees($"Level {next}");
        Assert.Equal((0, 0), (Time.Scale, Round.hits));
    }

    [Fact]
    public void Whoever_closes_the_game_as_soon_as_a_round_is_won_has_won_it()
    {
        Bonks(AtTheBooth(1).Presses("Play"), 30);
        // The next level is saved already although the panel is not there yet, so leaving at this
        // moment loses nothing.
        Assert.Equal((true, null, 2), (Round.isLeveleComplete, World.Find<LevelCompletePanel>(), Preferences.GetInt("LevelNo")));
    }

    /// <summary>
    /// This hand takes 0.6 seconds to see and 0.9 to move, so time runs out long before 30 hits. It
    /// still wins, but with one star only.
    /// </summary>
    [Fact]
    public void A_slow_hand_does_not()
    {
        Bonks(AtTheBooth(1).Presses("Play"), 30, sees: 0.6f, moves: 0.9f);
        Assert.Equal((true, 1), (Round.isLeveleComplete, Round.starWon));
    }

    /// <summary>
    /// The rows stand on both sides of each limit: 4 hits lose, 5 to 14 give one star, and 15 give
    /// two. The saved level moves on to 2 only with a star.
    /// </summary>
    [Theory]
    [InlineData(4, 0, 1)]
    [InlineData(5, 1, 2)]
    [InlineData(14, 1, 2)]
    [InlineData(15, 2, 2)]
    public void When_the_time_is_up_the_hits_decide(int hits, int stars, int level)
    {
        Bonks(AtTheBooth().Presses("Play"), hits).WaitsUntil(() => Round.IsOver, within: 30).Waits(3f).Sees("00: 00");
        var won = World.Find<LevelCompletePanel>()?.stars.Count(star => star.Active) ?? 0;
        Assert.Equal((stars, stars == 0, level), (won, World.Find<GameOverPanel>() != null, Preferences.GetInt("LevelNo")));
    }

    [Fact, Film("bonkfest-lost")]
    public void Five_wrong_hits_lose_and_the_ways_lead_to_another_round_and_home()
    {
        var pilot = Pilot
            .InTheMenu(() => PreferenceManager.levelCountForMinigames = 99)
            .WaitsForAnAd()
            .Presses("Hammer")
            .Presses("Swing it");
        Bonks(pilot.Presses("Play").BeginsFilm(), 5, her: false, filmed: 1)
            .Watches(3.3f, frames: 8)
            .Waits(1f)
            .Shows()
            .Sees("Five bumps")
            .EndsFilm();
        Assert.Equal(("00", 0f), (Round.wrongHitsText.Text, Time.Scale));

        pilot.Presses("Again").Presses("Play").Waits(2f).Presses(Key.Escape).Waits(5f);
        // Two seconds were played, and the five after Escape must not count, so about 28 are left.
        Assert.InRange(Round.remainingTime, 27.5f, 28);
        pilot.Presses("Keep hammering").Sees("hardly felt", within: 30).Presses("Home").WaitsUntil(() => SceneNames.Menu.IsActive());
        Assert.Equal(1, Time.Scale);
        Assert.Equal("Show ReplayPressed Show MainMenuPressed iAdLoaded iAdShow", Reported.After("MainMenu:Bonkfest:GameOverPopup:"));
    }

    /// <summary>
    /// Six good hits would win a star when the time is up, and four wrong ones are one short of
    /// losing. The fifth wrong hit is then made to fall together with the end of the time. Losing
    /// must prevail, with a single end panel and no new level.
    /// </summary>
    [Fact]
    public void The_last_wrong_hit_in_the_last_step_ends_the_round_once()
    {
        var pilot = Bonks(Bonks(AtTheBooth().Presses("Play"), 6), 4, her: false);
        var hole = World.FindAll<CharacterCreator>(activeOnly: false)[0];
        pilot.WaitsUntil(() => hole is { CanBeHit: true, characters: > 0 }, within: 25);
        Round.remainingTime = 0.01f;
        pilot.Clicks(Camera.Main!.ToScreen(hole.Position + new Vector3(0, 0.5f, 0)).AsVector2()).Waits(4.5f);
        Assert.Equal((typeof(GameOverPanel), 1), (Assert.Single(World.FindAll<RoundEndPanel>()).GetType(), Preferences.GetInt("LevelNo")));
    }

    /// <summary>
    /// Saved numbers outside 1 to 5 are brought to the nearer end.
    /// </summary>
    [Theory]
    [InlineData(-3, 1)]
    [InlineData(77, 5)]
    public void An_unknown_level_number_gives_the_nearest_level(int saved, int played) =>
        Bonks(AtTheBooth(saved).Presses("Play"), 2).Sees($"Level {played}");

    [Fact]
    public void Everybody_comes_up_and_never_two_from_one_hole()
    {
        var pilot = AtTheBooth(1).Presses("Play");
        var holes = World.FindAll<CharacterCreator>(activeOnly: false);
        var seen = new HashSet<CharacterCreator.Characters>();
        var hersUntil = new Dictionary<CharacterCreator, float>();
        pilot.AfterStep = () =>
        {
            foreach (var hole in holes.Where(hole => hole.Object.Active))
            {
                seen.Add(hole.characters);
                // Keeps the last moment she was seen in each hole. When a friend follows there,
                // the gap must be over 0.6 seconds: if she was last seen at 10.0, he may come at
                // 10.7 but not at 10.5.
                if (hole.characters == CharacterCreator.Characters.DameVorla)
                    hersUntil[hole] = Time.Now;
                else if (hersUntil.Remove(hole, out var until))
                    Assert.True(Time.Now - until > 0.6f, "A blow that was meant for her would hit a friend");
            }
        };
        pilot.Waits(27f);
        Assert.Equal(7, seen.Count);
        // An active hole shows exactly one figure, an empty one none.
        Assert.All(holes, hole => Assert.Equal(hole.Object.Active ? 1 : 0, hole.players.Count(player => player.Active)));
    }

    /// <summary>
    /// Counts the different friends who can be hit while wearing her bun. The set takes each of
    /// them once, however often he comes up.
    /// </summary>
    [Theory]
    [InlineData(1, 0)]
    [InlineData(2, 1)]
    [InlineData(5, 5)]
    public void From_level_to_level_more_friends_wear_her_bun(int level, int friends)
    {
        var pilot = AtTheBooth(level).Presses("Play");
        var holes = World.FindAll<CharacterCreator>(activeOnly: false);
        var seen = new HashSet<CharacterCreator.Characters>();
        pilot.AfterStep = () =>
            seen.UnionWith(
                holes
                    .Where(hole => hole.CanBeHit && hole.selectedPlayer.Child("Borrowed bun") is { Active: true })
                    .Select(h => h.characters)
            );
        pilot.Waits(27f);
        Assert.Equal(friends, seen.Count);
    }
}
