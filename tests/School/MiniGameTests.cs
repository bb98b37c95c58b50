/*
 * Plays the mini game in which he throws things at the teacher to fill her temper meter, from the
 * lesson through her slaps and the classmates' scenes to the boss fight and the way out. Most
 * tests enter through EntersTheMiniGame, let Plays wait until he has control, choose an item by
 * its label and throw it with Q, then read Ui.temper._totalDamage. Tests that need her undisturbed
 * first stop the classmates' scenes, or set playerSlap on her field of view to keep her from
 * slapping. The long tests go through many positions and collect their failures in a list, so that
 * one run reports them together.
 */
using badStundent;
using static badStundent.InSchool;
using static Tests.Pupil;
using Prefs = PrefManagerVovAvuMode;

namespace Tests;

public class MiniGameTests : Playing
{
    /// <summary>
    /// Looked up at each use, because a test may enter the mini game again and would otherwise hold
    /// on to the teacher of the scene before.
    /// </summary>
    static AiLocomotion She => InSchool.Teacher;

    /// <summary>Waits until a classmate's scene is over, and closes the page that comes up if she has slapped him.</summary>
    static Pilot Plays(Pilot pilot)
    {
        // Captured input means that he has control again, and a stopped clock means that a page is
        // up. After her page is closed it calls itself, since another scene may follow at once.
        pilot.WaitsUntil(() => Input.IsCaptured || Time.Scale == 0);
        return Ui.miniGame.teacherAngryPanel!.Active ? Plays(pilot.Presses("Continue")) : pilot;
    }

    /// <summary>
    /// Expects an item in his hand, and returns without waiting for the throw to land.
    /// </summary>
    static Pilot Hits(Pilot pilot)
    {
        pilot.Aims(She.NormalModel.Child("FaceFront")!, upAndDown: true);
        return pilot.Presses(Key.Q);
    }

    /// <summary>
    /// At 12 for a cream cake, a meter of 100 takes at least nine hits, and more if she slaps him
    /// in between; forty throws are the limit. The half second before the wait gives the cake time
    /// to reach her, as she isn't distracted until it does.
    /// </summary>
    static Pilot ReachesTheBoss()
    {
        var pilot = EntersTheMiniGame();
        for (var throws = 0; !IsBossFight; throws++)
        {
            Assert.True(throws < 40, $"Her meter stands at {Ui.temper._totalDamage}");
            Hits(Plays(pilot).Presses("Cream cake")).Waits(0.5f).WaitsUntil(() => !She.IsDistracted || IsBossFight || Time.Scale == 0);
        }
        return pilot.BeginsFilm().Watches(3.5f, frames: 3).WaitsUntil(() => Input.IsCaptured);
    }

    [Fact, Film("school-mini-lesson")]
    public void The_lesson_goes_from_tray_to_aim_to_throw_and_frees_everything()
    {
        var pilot = EntersTheMiniGame(isTaught: false).Sees("Take something").Waits(1).Shows().Presses(Key.D1).Waits(1).Shows();
        Assert.True(Thrower.IsHolding);
        pilot.Sees("Now click").Waits(0.5f).Shows().Presses(Key.Q).Watches(2, frames: 3);
        // One throw that counts ends the lesson: the meter stands at 8, the tutorial flag is
        // cleared and he can walk again.
        Assert.Equal(8, Ui.temper._totalDamage);
        Assert.True(!Prefs.IsMiniGameTutorial && Controls.Has(Control.Walk));
    }

    /// <param name="height">Where his aim meets her: at her skirt, her belly, her chin or her bun.</param>
    [Theory]
    [InlineData(0.6f)]
    [InlineData(1.1f)]
    [InlineData(1.6f)]
    [InlineData(2)]
    public void In_the_lesson_he_can_look_around_and_whatever_he_aims_at_on_her_counts(float height)
    {
        // The flag has to be set before the scene loads, hence the start with an empty scene.
        var pilot = Pilot.Starts(() => []);
        Prefs.IsMiniGameTutorial = true;
        Scenes.Load(ConstantDivadizediGame.miniGamemode);
        pilot.Sees("Take something", within: 5).Steers(Hub.player);
        Assert.True(pilot.Aims(She.Position + She.Object.Right * 2), "He can't look around");
        // However long he looks at a thing on a desk, nobody asks him to watch an ad before he has learnt to throw.
        pilot.Aims(
            World.Find<DeskManagerMiniGame>()!.deskPositionOne.InChildren<PickableItemNew>(activeOnly: true)!.Thing,
            upAndDown: true
        );
        Assert.DoesNotContain("Watch an ad?", pilot.Waits(2).Reads);
        pilot.Presses(Key.D1).Waits(0.2f);
        Assert.True(Thrower.IsHolding, "The first press takes nothing");
        pilot.Sees("Aim at her");

        // The height is measured from her feet. He has to be told to click within 0.2 seconds,
        // wherever on her he aims.
        pilot.Aims(She.Position + Vector3.UnitY * height);
        pilot.Sees("Now click", within: 0.2f).Presses(Key.Q).Waits(1);
        Assert.Equal(8, Ui.temper._totalDamage);
    }

    [Theory, Film("school-mini-{0}")]
    [InlineData("Zapper", "Electrocute", 15)]
    [InlineData("Dart gun", "Darted", 20)]
    [InlineData("Shrink ray", "Shrunk", 15)]
    [InlineData("Slap glove", "Dreads", 14)]
    [InlineData("Water bottle", "WaterSlip", 10)]
    [InlineData("Cream cake", "CakeHit", 12)]
    [InlineData("Iron", "IronHit", 15)]
    [InlineData("Chalk sponge", "Sneeze", 10)]
    [InlineData("Ketchup", "HotSauce", 12)]
    public void A_hit_moves_the_meter_and_she_comes_out_of_it_whole(string item, string states, float damage)
    {
        var pilot = EntersTheMiniGame().Presses(item);
        pilot.Aims(She.NormalModel.Child("FaceFront")!, upAndDown: true);
        // Flies until her animator is in one of the expected states. A row may name several,
        // separated by a bar.
        pilot.LetsFly(until: () => states.Split('|').Contains(She.animator.Acting()));
        Assert.Equal(item is "Zapper" or "Shrink ray", Board.DiscoMusicAudioSource.IsPlaying);
        pilot.SeesTheFilmOut(frames: 6).EndsFilm();
        Assert.Equal(damage, Ui.temper._totalDamage);

        // The scale is compared exactly, so a shrunken teacher must have grown back completely,
        // and the music must have stopped, 0.9 seconds after she comes to herself.
        pilot.WaitsUntil(() => !She.IsDistracted).Waits(0.9f);
        Assert.Equal(Vector3.One, She.NormalModel.LocalScale);
        Assert.False(Board.DiscoMusicAudioSource.IsPlaying || Thrower.IsHolding);
    }

    [Fact]
    public void She_never_hides_him_while_she_is_right_behind_him()
    {
        var pilot = EntersTheMiniGame();
        // Keeps her from slapping him while she is placed so close.
        She.fieldOfView.playerSlap = true;
        var him = Hub.player;
        foreach (var behind in new[] { 2, 1.5f, 1, 0.6f })
        {
            // Puts her behind him and a fifth of that distance to his right: at 2, she stands 0.4
            // to the side. She has to be invisible within 0.07 seconds, and fully visible as
            // quickly once she is in front.
            She.Object.Position = him.Position - him.Forward * behind + him.Right * behind * 0.2f;
            pilot.Waits(0.07f);
            Assert.Equal(0, She.NormalModel.InChildren<SkinnedModel>()!.Opacity);
        }
        She.Object.Position = him.Position + him.Forward * 2;
        pilot.Waits(0.07f);
        Assert.Equal(1, She.NormalModel.InChildren<SkinnedModel>()!.Opacity);
    }

    [Theory]
    [InlineData("Cream cake")]
    [InlineData("Disco ball")]
    public void What_she_suffers_for_the_second_time_can_be_skipped(string item)
    {
        var pilot = EntersTheMiniGame();
        // The order matters: the first call makes the film a known one, and only then does the
        // second find it skippable.
        Assert.InRange(SecondsOfFilm(skips: false), 3, 10);
        Assert.InRange(SecondsOfFilm(skips: true), 0, 1.5f);

        // Measures from 0.4 seconds after she is hit until the film is over, so that the Skip
        // label has had time to appear. It waits until she is herself again before it returns, or
        // the next throw would meet a teacher who is still suffering.
        float SecondsOfFilm(bool skips)
        {
            Hits(Plays(pilot).Presses(item)).WaitsUntil(() => She.IsDistracted, within: 2).Waits(0.4f);
            var from = Time.Now;
            Assert.Equal((true, skips), (IsFilming, pilot.Reads.Contains("Skip")));
            if (skips)
                pilot.Presses(Key.Enter);
            pilot.WaitsUntil(() => !IsFilming);
            var seconds = Time.Now - from;
            pilot.WaitsUntil(() => !She.IsDistracted);
            return seconds;
        }
    }

    [Fact]
    public void The_ad_that_comes_by_the_clock_waits_for_a_prank()
    {
        var pilot = EntersTheMiniGame();
        Hub.kidCutsceneManager!.StopAll();
        Hub.player.MoveTo(new(-5.9f, 0, 5.05f), Quaternion.Identity);
        // Waits for the last second of the countdown, so that the prank begins just before the ad
        // is due.
        pilot.Presses("Cream cake").WaitsUntil(() => Ui.miniGame.timerBG!.Active && Ui.miniGame.counter!.Text == "1", within: 70);
        // Starts her reaction and the close-up directly, as a throw might miss or land too late.
        She.PlayDameVorlaCakeHitReaction();
        Hub.closeUp.Of(Hub.teacher);

        pilot.Waits(3);
        // The countdown has to give way to the film and come back within a second of its end.
        Assert.True(IsFilming && !Ui.miniGame.timerBG!.Active);
        pilot.SeesTheFilmOut().WaitsUntil(() => Ui.miniGame.timerBG.Active, within: 1);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_rationed_ad_comes_without_a_countdown_as_a_film_ends_unless_that_ends_the_fight(bool isLast)
    {
        var pilot = EntersTheMiniGame();
        (Rhythm.Settings.IsKept, Rhythm.Settings.QuietStart, Ads.Settings.Instant) = (true, 0, false);
        Hub.kidCutsceneManager!.StopAll();
        Hub.player.MoveTo(new(-5.9f, 0, 5.05f), Quaternion.Identity);
        // No countdown may show at any step, neither while he plays nor during the film.
        pilot.AfterStep = () => Assert.False(Ui.miniGame.timerBG!.Active);
        // Long enough for an ad to be due when the film begins. It then has to come as the film
        // ends, unless Win has put the final page there.
        pilot.Waits(65);

        if (isLast)
            Ui.miniGame.Win();
        else
            She.PlayDameVorlaCakeHitReaction();
        Hub.closeUp.Of(Hub.teacher);
        pilot.SeesTheFilmOut().Sees(isLast ? "School's out!" : "SAMPLE AD", within: 0.1f);
        Assert.Equal(!isLast, GameLoop.Halted);
    }

    [Theory, Film("school-mini-to-levels-{0}")]
    [InlineData(false)]
    [InlineData(true)]
    public void A_key_leads_from_the_mini_game_to_the_levels_and_asks_only_if_her_temper_would_be_lost(bool isCross)
    {
        var pilot = EntersTheMiniGame().Waits(1).Shows();
        if (isCross)
        {
            // Gives him something to lose, so that K asks first. Enter stays in the game with the
            // meter still at 50, and the second K leads out through Leave. With an untouched
            // meter, K leaves without a question.
            Ui.temper.DamageAi(50);
            pilot.Presses(Key.K).Sees("Going already?").Waits(0.5f).Shows().Presses(Key.Enter).Waits(1);
            Assert.Equal((50, true), (Ui.temper._totalDamage, Input.IsCaptured));
            pilot.Presses(Key.K).Presses("Leave");
        }
        else
            pilot.Presses(Key.K);
        pilot.WaitsUntil(() => Scenes.Active == SchoolScenes.School).Waits(1.5f).Sees("Dear parents!").Shows();
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Every_visit_begins_with_as_many_free_throws_as_the_configuration_gives(bool isTaught)
    {
        // The tutorial flag is set in the menu and the game restarted, so the visit reads it from
        // the save.
        var pilot = Pilot.InTheMenu(() => Prefs.IsMiniGameTutorial = !isTaught);
        pilot.Restarts().WaitsUntil(() => SceneNames.Menu.IsActive(), within: 20).Waits(2).Presses("School");
        pilot.WaitsUntil(() => SceneNames.MiniGame.IsActive()).Waits(1);
        Assert.Equal(25, ItemTrayHolder.instance!.usageCount);
    }

    [Fact]
    public void After_the_free_throws_most_slots_give_three_for_an_ad()
    {
        var pilot = EntersTheMiniGame();
        var slots = ItemTrayHolder.instance!.spawnedObjects;
        // The count is read once, before the first throw, so it doesn't shrink along with the loop
        // that uses it up.
        Wastes("Iron", times: ItemTrayHolder.instance.usageCount);
        Assert.Equal([0, 2, 4], slots.Where(slot => !slot.isOnRad).Select(slot => slots.IndexOf(slot)));

        // The plunger was free a moment ago, so the first press only tells him that it now costs an ad.
        pilot.Presses("Plunger").Sees("costs an ad now").Waits(4).Presses("Plunger").Presses("Yes").Sees("x3");
        // Yes adds three uses but puts nothing in his hand; he still has to choose the plunger.
        // After those three throws its slot asks for an ad again.
        Assert.False(Thrower.IsHolding);
        Wastes("Plunger", times: 3);
        Assert.True(slots[7].isOnRad);

        // He looks at the floor, so these throws use up items without hitting her and filling the
        // meter.
        void Wastes(string item, int times)
        {
            for (var i = 0; i < times; i++)
                Plays(pilot).Presses(item).LooksAtTheFloor().Presses(Key.Q).Waits(0.2f);
        }
    }

    [Fact]
    public void A_zapper_that_is_put_away_at_once_leaves_no_sparks_in_the_air()
    {
        var pilot = EntersTheMiniGame().Presses("Zapper").LooksAtTheFloor().Presses(Key.Q).Waits(0.1f);
        // Proves that the sparks are there a tenth of a second after the shot, or their absence
        // later would say nothing.
        Assert.True(Thrower.electricGunShootVfx!.ActiveInScene);
        pilot.Presses("Cream cake").Waits(2);
        Assert.True(Thrower.IsHolding);
        Assert.False(Thrower.electricGunShootVfx.ActiveInScene);
    }

    [Fact, Film("school-mini-desk")]
    public void A_long_look_takes_what_lies_on_a_desk()
    {
        var pilot = EntersTheMiniGame();
        var offered = World.Find<DeskManagerMiniGame>()!.deskPositionOne.InChildren<PickableItemNew>(activeOnly: true)!;
        pilot.Aims(offered.Thing, upAndDown: true);
        pilot.Waits(0.4f).Shows();
        // A look of 0.4 seconds brings up the question but doesn't yet give him the thing.
        Assert.False(Thrower.IsHolding);
        pilot.Presses("Yes").WaitsUntil(() => Thrower.currentPickable == offered.itemType, within: 2).Waits(0.5f).Shows();

        // The things on the desks change, but what he holds and throws stays his.
        var desks = World.Find<DeskManagerMiniGame>()!;
        desks.RandomizeItemsAtStart();
        Assert.False(offered.Thing.Active);
        pilot.Presses(Key.Q);
        desks.RandomizeItemsAtStart();
        Assert.True(offered.Thing.Active && !offered.Thing.Get<Body>()!.IsFixed);
    }

    [Fact]
    public void No_desk_asks_for_an_ad_while_a_classmate_has_his_scene()
    {
        var pilot = EntersTheMiniGame();
        Hub.player.MoveTo(new(-2.6f, 0, 8.2f), Quaternion.Identity);
        pilot.WaitsUntil(Hub.kidCutsceneManager!.cutsceneActive, within: 200);
        var offered = World.Find<DeskManagerMiniGame>()!.deskPositionOne.InChildren<PickableItemNew>(activeOnly: true)!;
        Hub.player.Position = offered.Position with { Y = 0 } + Vector3.UnitX;
        // Turns the camera back to the thing after each step. Three seconds of that would be far
        // more than the 0.4 that bring up the offer elsewhere.
        pilot.AfterStep = () => Hub.playerCam.Rotation = Turn.Towards(offered.Position - Thrower.eye.Position);
        pilot.Waits(3);
        Assert.False(Thrower.IsHolding);
    }

    [Fact, Film("school-mini-slap")]
    public void Her_slap_takes_three_tenths_off_the_meter()
    {
        var pilot = EntersTheMiniGame();
        // Three tenths of 80 are 24, which leaves the 56 checked below.
        Ui.temper.DamageAi(80);
        pilot.Sees("She is about to burst!");
        // Walks up to her a little at a time until he stands in front of her, and gives up after
        // sixty tries.
        for (var steps = 0; steps < 60 && !She.StandsBeforeHim; steps++)
            pilot.Nears(She.Position);
        pilot
            .BeginsFilm()
            .Sees("She is coming!", within: 0.1f)
            .WatchesUntil(() => Ui.miniGame.teacherAngryPanel!.Active, lastSeconds: 2.2f, frames: 9, butLast: 0.1f)
            .EndsFilm()
            .Waits(1)
            .Presses("Continue")
            .WaitsUntil(() => Input.IsCaptured);
        Assert.Equal(56, Ui.temper._totalDamage);
        Assert.Contains("She is about to burst!", pilot.Reads);

        // He gets away from her, and then gets in her way again.
        Hub.player.Position = She.Position - She.Object.Forward * 3;
        pilot.Waits(0.2f);
        Hub.player.Position = She.Position + She.Object.Forward * 0.6f;
        pilot.Waits(0.5f);
        Assert.False(She.IsDistracted, "She slaps again at once");
    }

    [Theory]
    [InlineData(Key.None)]
    [InlineData(Key.A)]
    [InlineData(Key.D)]
    public void After_her_sign_a_player_who_stays_gets_a_label_and_one_who_steps_aside_gets_none(Key steps)
    {
        // She comes from a different direction each time.
        for (var seed = 2; seed < 6; seed++)
        {
            var pilot = EntersTheMiniGame();
            // Seeded after the scene is ready, so that her rounds from here on repeat from run to
            // run.
            Chance.Seed(seed);
            Hub.kidCutsceneManager!.StopAll();
            // He gets 0.9 seconds to react after her sign. A player who stays is checked 1.3
            // seconds after it, and one who holds a key for half a second at 1.8; in neither case
            // may the slap have begun.
            pilot.WaitsUntil(() => She.fieldOfView.IsComing, within: 400).Waits(0.9f);
            if (steps != Key.None)
                pilot.Holds(steps, 0.5f);
            pilot.Waits(0.4f);
            Assert.False(IsFilming, "She leaves him no time");
            var isLabelled = false;
            // Remembers a film at any step of the three seconds, so one that is over before the
            // end still counts.
            pilot.AfterStep = () => isLabelled |= IsFilming;
            pilot.Waits(3);
            Assert.Equal(steps == Key.None, isLabelled);
        }
    }

    /// He stands anywhere on her rounds, between desks and along walls too. He reads for a second, and steps until the warning is gone.
    [Fact]
    public void Every_key_that_her_warning_names_gets_him_out_of_her_way()
    {
        const string Warning = "She is coming! ";
        var pilot = EntersTheMiniGame();
        Hub.kidCutsceneManager!.StopAll();
        var (way, stops) = (new List<Vector3>(), She.wayPointsData);
        var (told, labelled) = (new Dictionary<string, int>(), new List<string>());
        // One number stands for a pair of stops: with five stops, round 7 goes from stop 1 to stop
        // 2. Pairs with the same stop twice are left out.
        for (var round = 0; round < stops.Count * stops.Count; round++)
        {
            var (from, to) = (round / stops.Count, round % stops.Count);
            if (from == to)
                continue;
            Navigation.Path(stops[from].Position, stops[to].Position, way);
            // The list is used again for the next path, so this round works on a copy.
            var corners = way.ToArray();
            // On each leg he stands at a quarter, at six tenths and at its end, facing back along
            // the leg to where she comes from, once for each key.
            for (var i = 1; i < corners.Length; i++)
                foreach (var share in new[] { 0.25f, 0.6f, 1 })
                foreach (var key in new[] { Key.A, Key.D, Key.S, Key.W })
                    Meets(to, corners[0], Vector3.Lerp(corners[i - 1], corners[i], share), corners[i - 1] - corners[i], key);
        }
        Assert.Empty(labelled);
        // Guards against a run that tests nothing: more than three different warnings and over a
        // hundred meetings must have come up.
        Assert.True(told.Count > 3 && told.Values.Sum() > 100, string.Join('\n', told));

        // Sends her from the start of the path towards a stop while he stands in her way, and adds
        // to labelled if the key that she named didn't save him. Places nearer than 1.2 to her
        // start are skipped.
        void Meets(int heading, Vector3 start, Vector3 place, Vector3 looks, Key key)
        {
            if (Vector3.Distance(place, start) < 1.2f)
                return;
            She.StartDameVorla();
            She.fieldOfView.CancelAll();
            // Set while both are put in place, so that she can't slap him before she walks. It is
            // cleared just before she sets off.
            She.fieldOfView.playerSlap = true;
            She.NavAgent.Warp(start);
            Hub.player.MoveTo(place, Turn.Towards(looks));
            Hub.playerCam.Rotation = Hub.player.Rotation;
            pilot.Waits(0.1f);
            She.fieldOfView.playerSlap = false;
            She.setwaypointforRunning(heading);
            for (var wait = 0; wait < 60 && !She.fieldOfView.IsComing; wait++)
                pilot.Waits(0.1f);
            var says = pilot.Waits(0.05f).Reads.FirstOrDefault(text => text.StartsWith(Warning)) ?? "";
            // The key has to be a word of its own, so the letters inside other words don't count.
            // If the warning doesn't name this key, or never came within six seconds, there is
            // nothing to test.
            if (!says.Split(' ').Contains($"{key}"))
                return;

            told[says] = told.GetValueOrDefault(says) + 1;
            pilot.Waits(1);
            // At most eight short steps, 1.2 seconds together, and no further once the warning is
            // gone.
            for (var steps = 0; steps < 8 && She.fieldOfView.IsComing; steps++)
                pilot.Holds(key, 0.15f);
            pilot.Waits(2);
            if (!IsFilming && !Ui.miniGame.teacherAngryPanel!.Active)
                return;
            labelled.Add($"{says}: {key} at {place:0.0}, {Hub.player.Position - place:0.0} away");
            // A slap leaves the game in another state, so the next meeting gets a new one. The
            // outer test uses the same variable.
            pilot = EntersTheMiniGame();
            Hub.kidCutsceneManager!.StopAll();
        }
    }

    [Fact]
    public void The_aiming_line_is_green_where_the_throw_will_hit_her()
    {
        const int Throws = 24;
        float[] beside = [0, 0.4f, -0.4f, 1.2f];
        var pilot = EntersTheMiniGame();
        Hub.kidCutsceneManager!.StopAll();
        var line = Hub.player.Get<MiniGameObjectPicker>()!.lineRenderer;
        var (hits, wrong) = (0, new List<string>());
        for (var i = 0; i < Throws; i++)
        {
            Plays(pilot).WaitsUntil(() => !She.IsDistracted, within: 20).Presses("Paper ball");
            // Emptied before each throw, so that anything above zero afterwards means that this
            // one hit.
            Ui.temper._totalDamage = 0;
            // He aims at her, just beside her, and past her.
            var aside = beside[i % beside.Length];
            // Follows her as she moves, with the aim shifted to the side by the current offset.
            // Each offset comes up in six of the 24 throws.
            pilot.AfterStep = () =>
                Hub.playerCam.Rotation = Turn.Towards(
                    She.Position + new Vector3(0, 1.1f, 0) + Hub.playerCam.Right * aside - Thrower.eye.Position
                );
            pilot.Waits(0.5f);
            // Read before the throw, as the line has to foretell the outcome.
            var isGreen = line.EndColor.G > line.EndColor.R;
            pilot.Presses(Key.Q).Waits(1);
            pilot.AfterStep = null;
            var hit = Ui.temper._totalDamage > 0;
            hits += hit ? 1 : 0;
            if (hit != isGreen)
                wrong.Add($"{i}: {(isGreen ? "green" : "red")} at {She.Position:0.0} from {Hub.player.Position:0.0}");
        }
        // Both hits and misses have to occur, or a line that never changes colour could pass.
        Assert.InRange(hits, Throws / 2, Throws - 2);
        Assert.True(wrong.Count <= 1, string.Join('\n', wrong));
    }

    /// <summary>He throws from all sides, so classmates and desks are often in the way.</summary>
    [Fact]
    public void The_flight_gets_a_close_up_only_if_it_ends_with_a_hit()
    {
        const int Throws = 250;
        var pilot = EntersTheMiniGame();
        Hub.kidCutsceneManager!.StopAll();
        var (shown, vain) = (0, new List<string>());
        for (var i = 0; i < Throws; i++)
        {
            Plays(pilot).WaitsUntil(() => !She.IsDistracted && !IsFilming, within: 20);
            // Filled up each time, so that no slot begins to cost an ad.
            ItemTrayHolder.instance!.usageCount = Throws;
            // She walks past him without giving him a label.
            She.fieldOfView.playerSlap = true;
            Ui.temper._totalDamage = 0;
            // Turning by 137 degrees a time spreads the places around her: 0, 137, 274, then 51.
            // The distance goes through 1.5, 2.5, 3.5 and 4.5.
            var aside = Vector3.Transform(Vector3.UnitZ, Turn.Yaw(i * 137)) * (1.5f + i % 4);
            // Where there is no ground to stand on within half a metre, this round is dropped. The
            // bound at the end allows for that by asking for half of the throws.
            if (Navigation.Nearest(She.Position + aside, 0.5f) is not { } place)
                continue;
            Hub.player.Position = place;
            pilot.Presses("Chalk sponge");
            pilot.AfterStep = () =>
                Hub.playerCam.Rotation = Turn.Towards(She.NormalModel.Child("FaceFront")!.Position - Thrower.eye.Position);
            pilot.Waits(0.5f).Presses(Key.Q);
            pilot.AfterStep = null;
            // Read right after the key press, while the flight has yet to show whether it hits.
            var isShown = Hub.closeUp.IsOn;
            pilot.Waits(1.5f);
            shown += isShown ? 1 : 0;
            if (isShown && Ui.temper._totalDamage == 0)
                vain.Add($"{i}: at {She.Position:0.0} from {Hub.player.Position:0.0}");
        }
        // One close-up in twenty may be in vain: of 200 shown, 10 may end without a hit.
        Assert.True(vain.Count * 20 <= shown, $"{vain.Count} of {shown} end without a hit:\n{string.Join('\n', vain)}");
        Assert.InRange(shown, Throws / 2, Throws);
    }

    [Fact]
    public void A_throw_that_is_already_flying_comes_before_her_slap()
    {
        var pilot = EntersTheMiniGame().Presses("Paper ball");
        Hub.player.Position = She.Position + She.Object.Forward * 0.8f;
        pilot.WaitsUntil(() => She.fieldOfView.IsComing, within: 1);
        pilot.AfterStep = () => Hub.playerCam.Rotation = Turn.Towards(She.NormalModel.Child("FaceFront")!.Position - Thrower.eye.Position);
        // He throws 1.95 seconds after her sign, so late that the slap is about to fall. The hit
        // must count its 8 and leave playerSlap unset.
        pilot.Waits(1.95f).Presses(Key.Q).Waits(1);
        Assert.Equal((false, 8), (She.fieldOfView.playerSlap, Ui.temper._totalDamage));
    }

    [Theory, Film("school-mini-classmates-{0}")]
    [InlineData("carrot", 0)]
    [InlineData("dummy", 1)]
    [InlineData("balloons", 2)]
    public void The_classmates_scenes_take_turns_and_hand_the_game_back(string idea, int turn)
    {
        var pilot = EntersTheMiniGame();
        var scenes = Hub.kidCutsceneManager!;
        // Chooses whose scene comes next, so that each row sees its own.
        scenes.countCinematic = turn;
        Hub.player.MoveTo(new(-2.6f, 0, 8.2f), Quaternion.Identity);
        // She has to be at the board first, as the scene begins from there.
        pilot.WaitsUntil(() => She.WipesTheBoard, within: 150).WaitsUntil(scenes.cutsceneActive, within: 150);
        var seats = Hub.AIKids.ConvertAll(kid => kid.Position);
        Assert.False(Hub.teacher.Active, $"She is there twice while somebody has an idea with {idea}");

        // Puts him, and with him his own camera, in the middle of the classmates' scene.
        Hub.player.MoveTo(ThisLevel.playerSpawnPoint.Position, Turn.Yaw(70));
        Hub.playerCam.Rotation = Hub.player.Rotation;
        var actor = World.Find<KidCinematic>()!.kid.kidLocomotion.Object.InChildren<SkinnedModel>()!;
        var leastSeen = 1f;
        pilot
            .BeginsFilm()
            .WatchesUntil(
                () =>
                {
                    // The condition also takes a sample each time it is asked, so leastSeen ends
                    // up as the lowest opacity during the scene. It must stay at 1 although his
                    // camera stands close to the actor.
                    leastSeen = MathF.Min(leastSeen, actor.Opacity);
                    return !scenes.cutsceneActive();
                },
                lastSeconds: 6,
                frames: 9,
                butLast: 0.2f
            )
            .EndsFilm();
        Assert.Equal(1, leastSeen);
        pilot.WaitsUntil(() => Input.IsCaptured);
        // She comes back where her double stood, within 0.2, so that nobody sees her jump. The
        // double's height is ignored.
        Assert.InRange(Vector3.Distance(She.Position, scenes.dummyDameVorla.Position with { Y = 0 }), 0, 0.2f);
        foreach (var (kid, seat) in Hub.AIKids.Zip(seats))
            // Now and then one of them gets up to throw a paper ball at her.
            if (kid.Get<AiLocomotionKid>()!.Reaction.anim.Acting() != "ThrowObject")
                Assert.Equal(seat, kid.Position);
        // After the last scene the count goes back to 0: with three scenes, turn 2 leads to 0.
        Assert.Equal((turn + 1) % scenes.kidCinematics.Count, scenes.countCinematic);
        pilot.WaitsUntil(() => She.NavAgent.Velocity != default);
    }

    [Fact, Film("school-boss")]
    public void A_full_meter_begins_the_boss_fight_and_an_empty_one_wins_it()
    {
        var pilot = ReachesTheBoss().Waits(1).Shows();
        // One free throw is left, so if the boss fight used them up, the message about ads would
        // appear in the loop below.
        ItemTrayHolder.instance!.usageCount = 1;
        for (var throws = 0; !IsFilming; throws++)
        {
            Assert.DoesNotContain("From now on, toys marked with a TV cost an ad", pilot.Reads);
            Assert.True(throws < 40, $"Her meter stands at {Ui.temper._totalDamage}");
            pilot.Works(Nearest(item => item.CanOffer)).Faces(() => Hub.teacher, within: 4).BeginsFilm().Shows().Presses(Key.Q).Waits(1.6f);
        }
        pilot
            .SeesTheFilmOut(frames: 11)
            .EndsFilm()
            .Sees("School's out!")
            .Waits(1)
            .Presses("Continue")
            .WaitsUntil(() => Scenes.Active == SchoolScenes.School);
        // The final page stops the clock, and the school has to get it back running.
        Assert.Equal(1, Time.Scale);
    }

    [Fact, Film("school-boss-lost")]
    public void A_player_who_stands_still_in_front_of_the_boss_loses_three_hearts_and_may_fight_again()
    {
        var pilot = ReachesTheBoss().StepsTowards(new(-5.9f, 0, 5.05f), seconds: 2).BeginsFilm();
        pilot.WatchesUntil(() => PlayerHealthManagerBossMode.instance!.playerLives < 3, within: 150, lastSeconds: 0.7f, frames: 2);
        pilot.WaitsUntil(() => SchoolFilm.Current != null, within: 400).SeesTheFilmOut(frames: 9);
        pilot.Sees("She throws better").Waits(1).Shows();
        Assert.DoesNotContain(PlayerHealthManagerBossMode.instance!.healthbars, heart => heart.Active);

        pilot.Presses("Fight again").WaitsUntil(() => PlayerHealthManagerBossMode.instance!.playerLives == 3).Steers(Hub.player);
        pilot.WaitsUntil(() => IsBossFight && Input.IsCaptured).Watches(4, frames: 3);
        // The new fight begins with a full meter. The loop below then needs one hit in three
        // throws to bring it under 100.
        Assert.Equal(1, Ui.temper.pressureMeter!.FillAmount, 0.01f);
        // She doesn't stand still, so a throw may miss.
        for (var throws = 0; Ui.temper._totalDamage == 100; throws++)
        {
            Assert.True(throws < 3, "Nothing that he throws hurts her");
            pilot.Works(Nearest(item => item.CanOffer)).Faces(() => Hub.teacher, within: 4).Presses(Key.Q).Waits(1.6f);
        }
    }

    [Theory, Film("school-wall-{0}-{1}")]
    [InlineData(-2.4f, 3.2f, -90)]
    [InlineData(-2.4f, 2.2f, -45)]
    [InlineData(-5.6f, 2.1f, 0)]
    [InlineData(-3.5f, 8.9f, -150)]
    [InlineData(-11.6f, 6, 90)]
    public void He_sees_himself_with_his_back_to_a_wall_too(float x, float z, float looks)
    {
        var pilot = EntersTheMiniGame().BeginsFilm();
        Hub.player.MoveTo(new(x, 0, z), Turn.Yaw(looks));
        Hub.playerCam.Rotation = Turn.Yaw(looks);
        pilot.Waits(1.5f).Shows();
        // Takes a point one unit above his feet. Z is its depth, so it has to be in front of the
        // camera and not too close, and X and Y have to be on the screen.
        var head = Thrower.eye.ToScreen(Hub.player.Position + Vector3.UnitY);
        Assert.True(
            head.Z > 0.4f && head.X > 0 && head.X < Screen.Width && head.Y > 0 && head.Y < Screen.Height,
            $"His head is at {head:0.0}"
        );
    }

    [Fact]
    public void Whoever_minimises_the_window_on_his_way_to_the_mini_game_still_gets_there()
    {
        var pilot = Attends(8);
        Ui.miniGame.EnterMiniGame();
        pilot.Waits(0.3f);
        Assert.True(Ui.miniGame.loadingScreen!.Active);
        // Pauses and resumes while the loading screen is up, which must not cancel the change of
        // scene.
        Session.Pause(true);
        Session.Pause(false);
        pilot.WaitsUntil(() => IsMiniGame, within: 3);
    }

    [Fact, Film("school-mini-door")]
    public void A_long_look_at_its_door_leads_from_a_level_to_the_mini_game_and_pause_leads_back()
    {
        var pilot = Attends(8);
        Ads.Settings.Instant = false;
        var door = World.Find<MiniGameEntrance>()!.Object;
        while (Flat(door.Position) > 1.5f)
            pilot.Nears(door.Position);
        var kid = Hub.AIKids[0].Get<AiLocomotionKid>()!;
        // Interrupted and disabled, so that he stays where he is put, 0.6 to the player's right.
        kid.Interrupt();
        kid.Enabled = false;
        kid.NavAgent.Warp(Hub.player.Position + Hub.player.Right * 0.6f);
        pilot.Aims(door, upAndDown: true);
        pilot.Waits(3);
        Assert.False(IsMiniGame, "Next to a classmate, he may mean the classmate");

        // While a film fills the screen, looking at the door doesn't lead out of the level.
        kid.NavAgent.Warp(new(0, 0, 0));
        Hub.closeUp.Of(kid.Object);
        pilot.SeesTheFilmOut();
        Assert.False(IsMiniGame || Ui.isLeaving);

        // A player who has begun the level is asked whether he really wants to leave it.
        kid.Object.Active = false;
        ThisLevel.Count(TaskKind.ScratchKid);
        // Enter closes the question and keeps him in the level. He then looks away, or the long
        // look at the door would start again.
        pilot.Sees("Going already?", within: 3).Waits(1).Presses(Key.Enter).LooksAtTheFloor();
        // Back at nothing done, the level counts as not begun, and the door leads out without
        // asking.
        ThisLevel.tasks.ForEach(task => task.Kind.Done(task) = 0);
        pilot.Waits(0.5f).Aims(door, upAndDown: true);
        pilot.Waits(1).Shows().WaitsUntil(() => IsMiniGame, within: 3).Waits(1);
        pilot.Presses(Key.Escape).Presses("Levels").WaitsUntil(() => Scenes.Active == SchoolScenes.School);
    }
}
