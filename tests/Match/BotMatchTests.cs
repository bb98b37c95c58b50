/*
 * Plays matches against the bot through a Pilot, which presses buttons, walks and waits for text,
 * while the tests read and change the running game directly. A test commonly starts in the menu,
 * searches for a rival and waits for the launch; only then does it switch the bot off, move the
 * thief or shorten the clock. Match and Coins look up the current manager and wallet at each read,
 * so they still hold after a rematch. Unless a test sets the coins itself, its sums rest on a
 * purse of 200 and a fee of 50.
 */
using Content;

namespace Tests;

public class BotMatchTests
{
    static GameManagerMultiplayer Match => GameManagerMultiplayer.Instance!;
    static int Coins => Economy.Wallet.currentCoins;

    [FactForBoth, Film("match-won")]
    public void With_nobody_there_the_bot_plays_and_a_stolen_box_wins()
    {
        var pilot = Pilot.Starts("Menu").Searches().BeginsFilm();
        // The count is read before the match because the test checks its growth by one, not its
        // absolute value.
        var won = PreferenceManager.getMultiplayerWinCount();
        pilot.Waits(4).Shows().Sees("Starting in", within: 28).Waits(2).Shows();
        pilot
            .Sees("You are the thief")
            .Sees("the computer plays her")
            .Waits(1)
            .Shows()
            .WaitsForTheLaunch()
            .Sees("299", within: 0.2f)
            .Shows();
        // The fee is gone as soon as the match runs: 200 - 50 = 150. The stolen box later adds
        // 100, which makes the 250 at the end.
        Assert.Equal(150, Coins);
        // This test is about the route to the gift box, and she would only be in the way.
        Match.BotClone!.Active = false;
        pilot.Presses(Key.H).Sees("The nearest gift box is ").Waits(0.5f).Shows();
        pilot.WalksTo(new Vector3(9, 3.2f, 19)).Waits(6).Presses(Key.H).Sees("steps");
        pilot
            .Steals(2)
            .Presses(Key.H)
            .Sees("Down the stairs")
            .Waits(0.5f)
            .Shows()
            .WalksTo(new Vector3(8, 0, 31))
            .Presses(Key.H)
            .Sees("green arrow is")
            .Shows()
            .RunsInto(Match.exitColliders.Child(0));
        pilot.Watches(4.2f, frames: 8);
        pilot.Sees("successfully stolen").Sees("100").Shows();
        Assert.Equal((250, won + 1), (Coins, PreferenceManager.getMultiplayerWinCount()));
    }

    /// <summary>
    /// Plays two matches in one run, the second one reached through the Rematch button, so whatever
    /// the first match leaves behind can spoil the second.
    /// </summary>
    [Theory, Film("match-lost-{0}")]
    [InlineData(1)]
    [InlineData(4)]
    public void The_bot_finds_a_thief_who_stands_about_and_plays_again(int seed)
    {
        var pilot = Pilot.Starts("Menu", seed).Searches();
        for (var match = 1; match <= 2; match++)
        {
            pilot.WaitsForTheLaunch().BeginsFilm().Shows();
            // Losing the controls is taken as the sign of the catch. The limit of 250 seconds lies
            // below the match clock of about 300, so a match that simply runs out of time cannot
            // pass for one.
            pilot.WatchesUntil(() => Match.mControlsAdapter!.DisablePlayerControls, within: 250, frames: 3).Watches(3.8f, frames: 6);
            pilot.Sees("You have been caught by Dame Vorla").Waits(1).Shows();
            // A lost match pays nothing back, so only the fees count: 150 after the first match
            // and 100 after the second.
            Assert.Equal(200 - 50 * match, Coins);
            pilot.Presses("Rematch");
        }
        // Inactive objects are counted too, so a bot that a rematch switched off but left in the
        // scene would fail the test.
        Assert.Single(World.FindAll<NeighbourControllerMultiplayer>(activeOnly: false));
    }

    [Fact]
    public void The_mouse_turns_the_view_as_it_is_set()
    {
        var pilot = Pilot.Starts("Menu").Searches().WaitsForTheLaunch().Waits(0.5f);
        var before = Yaw();
        // A push of 100 units has to turn the view by 7.2 degrees, that is 0.072 degrees for each
        // unit.
        Input.Feed(InputKind.PointerBy, new Vector2(100, 0));
        pilot.Waits(0.2f);
        // This mouse movement must turn the view as far as it does in the career.
        Assert.Equal(7.2f, Turn.Signed(Yaw() - before), 0.1f);

        static float Yaw() => Turn.PitchYaw(Camera.Main!.Object.Forward).Yaw;
    }

    [Fact]
    public void A_thief_has_time_to_look_about_before_the_bot_comes()
    {
        // One seed could be lucky, so the same eight seconds are played from the menu with twelve
        // of them, and the message names the seed that failed.
        for (var seed = 1; seed <= 12; seed++)
        {
            Pilot.Starts("Menu", seed).Searches().WaitsForTheLaunch().Waits(8);
            Assert.False(Match.mControlsAdapter!.DisablePlayerControls, $"With seed {seed} he was caught at once");
        }
    }

    [Fact]
    public void Near_the_fence_she_looks_for_him_only_where_she_can_walk()
    {
        var pilot = Pilot.Starts("Menu").Searches().WaitsForTheLaunch();
        var route = Match.BotClone!.Get<WayPointMovement>()!;
        // The target is picked at random, so one good pick proves little. Each of the twelve
        // rounds starts a new route, gives it half a second and then asks for a way to its first
        // waypoint.
        for (var i = 0; i < 12; i++)
        {
            route.Run(route.PickRandomTargetLocation(new(23.5f, 0, 45), 20));
            pilot.Waits(0.5f);
            var place = route.wayPointsData[0]!.Position;
            Assert.True(Navigation.Path(route.Position, place, []), $"No way leads to {place}");
        }
    }

    /// Tests the reach of a teacher who is played by a person, an arm's length away from the thief.
    [Theory]
    [InlineData("nothing", true)]
    [InlineData("the edge of an invisible volume", true)]
    [InlineData("a wall", false)]
    public void She_catches_him_unless_a_wall_is_between_them(string between, bool isCaught)
    {
        var pilot = Pilot.Starts("Menu").Searches().WaitsForTheLaunch();
        Match.BotClone!.Active = false;
        // Here he is only a position, the one just assigned, and everything below is placed
        // relative to it.
        var he = Match.mControlsAdapter!.Position = new(8, 0, 20);
        // The panel is 5 cm thick and stands 0.5 m in front of him, so it lies between him and the
        // hand at 0.9 m. As a wall it is solid and on the environment layer; as an invisible
        // volume it is a trigger on the interactable layer, which must not shield him.
        if (between != "nothing")
        {
            var thing = World.Place(new SceneObject { Position = he + new Vector3(0, 1, 0.5f) });
            thing.Layer = Layers.Number(between == "a wall" ? Constant.LAYER.ENVIRONMENT : Constant.LAYER.INTERACTABLE);
            thing.Add(new BoxCollider { Size = new(2, 2, 0.05f), IsTrigger = between != "a wall" });
        }
        // Only the reach of the neighbour is cloned, with no parent, so no second person has to
        // play her. Its ray starts at a new part called Eyes, as raycastPoint must be set before
        // the game runs on.
        var hand = Match.neighbor.Child("Reach")!.Clone(null, he + new Vector3(0, 0.8f, 0.9f), Quaternion.Identity);
        hand.Get<Neighbor>()!.raycastPoint = hand.Part("Eyes", new(0, 0.6f, 0));
        hand.Add(new Body { IsFixed = true });
        pilot.Waits(0.5f);
        Assert.Equal(isCaught, Match.isLevelComplete);
    }

    /// <summary>
    /// Measures how long she stays within 4 m of the stairs without a break while the thief hides
    /// on that floor. Each of the eight seeds is watched for 150 seconds of game time.
    /// </summary>
    [Theory]
    [InlineData("upstairs", 1, 3.2f, 24)]
    [InlineData("upstairs", 15, 3.2f, 24)]
    [InlineData("upstairs", 15, 3.2f, 10)]
    [InlineData("in the cellar", 1, -3.2f, 18)]
    public void She_never_stands_guard_at_the_stairs_that_a_hidden_thief_needs(string floor, float x, float y, float z)
    {
        const float LooksAboutFor = 12;
        // The height of the hiding place selects the end of the stairs: 3.2 gives the upper one,
        // -3.2 the one in the cellar.
        Vector3 stairs = y > 0 ? new(9.3f, y, 17.9f) : new(9.3f, y, 12);
        for (var seed = 1; seed <= 8; seed++)
        {
            var pilot = Pilot.Starts("Menu", seed).Searches().WaitsForTheLaunch();
            var she = Match.BotClone!.Get<NeighbourController>()!;
            // Makes her blind, as if he were hidden so well that she never finds him.
            she.alert.lineOfSight.DazedUntil = float.MaxValue;
            Match.mControlsAdapter!.Position = new(x, y, z);
            var cameAt = Time.Now;
            for (var end = Time.Now + 150; Time.Now < end; pilot.Waits(0.5f))
            {
                // While she is farther off than 4 m, the start of her stay moves along with the
                // time. If she was last seen outside at second 40 and is still near at second 52,
                // the difference reaches 12 and the test fails.
                if (Vector3.Distance(she.Position, stairs) > 4)
                    cameAt = Time.Now;
                Assert.True(Time.Now - cameAt < LooksAboutFor, $"With seed {seed} she stands at the stairs while he hides {floor}");
            }
        }
    }

    [Fact]
    public void The_bot_loses_a_thief_who_gets_out_of_sight_and_roams_on()
    {
        var pilot = Pilot.Starts("Menu").Searches().WaitsForTheLaunch();
        var she = Match.BotClone!.Get<NeighbourControllerMultiplayer>()!;
        pilot.WaitsUntil(() => she.isAlert, within: 250);
        // He is put on another floor than hers: down to the ground floor if she is higher than 2
        // m, otherwise upstairs. That breaks her line of sight at once, without a chase whose end
        // depends on luck.
        GameManagerMultiplayer.Thief!.Position = she.Position.Y > 2 ? new(9, 0.1f, 11) : new(9.3f, 3.3f, 11);
        pilot.WaitsUntil(() => !she.isAlert, within: 30);
        // Her alarm could also end because she caught him, so his controls must still work.
        Assert.False(Match.mControlsAdapter!.DisablePlayerControls);
        var lostHimAt = she.Position;
        // Having given up, she must not stay rooted to the spot: within 15 seconds she has to be
        // more than 3 m from where she lost him.
        pilot.WaitsUntil(() => Vector3.Distance(lostHimAt, she.Position) > 3, within: 15);
    }

    /// <summary>
    /// Checks the places as data, so no launch is awaited. Each one needs walkable ground within
    /// 0.2 m and a way to it from the first spawn point of the thief. Assert.All goes on after a
    /// failure and lists all the places that fail.
    /// </summary>
    [Fact]
    public void Each_place_of_a_gift_box_a_trap_or_a_way_out_can_be_walked_to()
    {
        Pilot.Starts("Menu").Searches();
        var places = Match
            .mLevelDataMultiplayer.relocatePositions.SelectMany(p => p.Children)
            .Concat(Match.mtraps)
            .Concat(Match.exitColliders.Children)
            .Concat(Match.exitsFromBot.Children)
            .Concat(Match.spawnPointIntruder)
            .Concat(Match.spawnPointNeighbor);
        Assert.All(
            places.Select(p => p.Position),
            place =>
                Assert.True(
                    Navigation.Nearest(place, 0.2f) is { } near && Navigation.Path(Match.spawnPointIntruder[0].Position, near, []),
                    $"{place}"
                )
        );
    }

    [Fact]
    public void Whoever_reaches_the_green_arrow_has_got_away()
    {
        var pilot = Pilot.Starts("Menu").Searches().WaitsForTheLaunch();
        Match.BotClone!.Active = false;
        pilot.Steals(2).WalksTo(new Vector3(-4, 0, 33));
        // Single makes the test fail as well if there is no arrow, or more than one, among the
        // exits.
        pilot.RunsInto(World.FindAll<Rotate>().Single(arrow => arrow.Object.IsInside(Match.exitColliders)).Object);
        Assert.Equal(CentralVariables.Mission_State.Escaped, CentralVariables.Curr_Mission_State);
    }

    /// Doors open away from him, so their leaves narrow the way as well.
    [Theory]
    [InlineData("Front door", 8, 0, 28, 7.4f, 0, 20)]
    [InlineData("Back door", 8, 0, 6, 8, 0, 14)]
    [InlineData("Kitchen door", 18, 0, 21, 11, 0, 19)]
    [InlineData("Terrace", -2, 0, 17, 4.5f, 0, 17)]
    [InlineData("Foot of the stairs", 8, 0, 14, 9.3f, 1.6f, 15)]
    [InlineData("Middle of the hall", 7.4f, 0, 22, 7.4f, 0, 17)]
    [InlineData("Top of the stairs", 9.3f, 1.6f, 15, 7, 3.2f, 22)]
    [InlineData("Bedroom door", 4, 3.2f, 21, 9, 3.2f, 20)]
    [InlineData("Bathroom door", 3, 3.2f, 14.4f, 8.5f, 3.2f, 19)]
    [InlineData("Cellar", 9.3f, -1.6f, 15, 3, -3.2f, 13)]
    public void Somebody_who_sees_her_glue_gets_past_it_and_back(string name, float x, float y, float z, float toX, float toY, float toZ)
    {
        var pilot = Pilot.Starts("Menu").Searches().WaitsForTheLaunch();
        Match.BotClone!.Active = false;
        // Traps and names are paired by their index, so both lists must keep the same order. Just
        // the trap named in the row stays active; a name that matches none makes the Single below
        // throw.
        foreach (var (trap, place) in Match.mtraps.Zip(Content.Match.MatchPlaces.Traps))
            trap.Active = place.Name == name;
        // Makes the route lead round the glue.
        Match.mtraps.Single(trap => trap.Active).Add<Shunned>();

        Vector3 here = new(x, y, z),
            there = new(toX, toY, toZ);
        Match.mControlsAdapter!.Position = here;
        // The check is hung on AfterStep because a look at the end of each walk would miss glue
        // that he touches on the way.
        pilot.Waits(0.5f).AfterStep = () =>
            Assert.False(Match.mControlsAdapter.isIntrap, $"He treads in it at {Match.mControlsAdapter.Position}");
        // The way back is searched for anew and starts where the first walk ended, so a passage
        // that works in one direction only is found out.
        foreach (var (from, to) in new[] { (here, there), (there, here) })
        {
            List<Vector3> way = [];
            SafeWay.Find(Navigation.Nearest(from, 1)!.Value, Navigation.Nearest(to, 1)!.Value, [], way, [], out var stoppedBy);
            Assert.True(stoppedBy == null, $"The glue leaves no way to {to}");
            // The first corner is where he already stands, so he walks from the second one on.
            way.Skip(1).ToList().ForEach(corner => pilot.WalksTo(corner));
        }
    }

    [Fact]
    public void No_door_that_he_cannot_open_is_on_the_way_to_a_gift_box()
    {
        Pilot.Starts("Menu").Searches().WaitsForTheLaunch();
        var shut = World.FindAll<DoorManual>().Where(door => !door.isInteractable || door.isLocked).ToList();
        // Without a shut door in the scene, the checks below would pass without testing anything.
        Assert.NotEmpty(shut);
        List<Vector3> way = [];
        foreach (var place in Match.mLevelDataMultiplayer.relocatePositions.SelectMany(places => places.Children))
        {
            Assert.True(Navigation.Path(Match.mControlsAdapter!.Position, place.Position, way));
            // Neighbouring corners form the straight legs of the way, and each leg is sampled in
            // steps of 2 percent. On a leg of 10 m that is a point every 20 cm, close enough that
            // no door with its radius of 0.6 m slips between two points.
            foreach (var (from, to) in way.Zip(way.Skip(1)))
                for (var share = 0f; share <= 1; share += 0.02f)
                    Assert.DoesNotContain(shut, door => Vector3.Distance(door.Position, Vector3.Lerp(from, to, share)) < 0.6f);
        }
    }

    /// <summary>
    /// The first match leaves 60 - 50 = 10 coins. Both buttons must refuse and leave the 10 alone;
    /// the ad then makes it 60, and the rematch brings it back to 10.
    /// </summary>
    [Fact]
    public void Too_poor_for_a_rematch_he_pays_nothing_until_an_ad_gives_the_fee()
    {
        var pilot = Pilot.Starts("Menu").Searches(coins: 60).WaitsForTheLaunch();
        // Setting the remaining time to one second ends the match by the clock, without waiting
        // some five minutes of game time.
        Match.mUIControllerMultiplayer.levelTime = 1;
        pilot
            .Sees("Your time is up")
            .Presses("New rival")
            .Sees("Not enough coins")
            .Presses(Key.Escape)
            .Presses("Rematch")
            .Sees("Not enough coins");
        Assert.Equal(10, Coins);
        pilot.Presses("Get 50 coins").Presses("Rematch").WaitsForTheLaunch();
        Assert.Equal(10, Coins);
    }

    /// <summary>
    /// A player with 50 coins pays and has 0 left. With 49 he either plays for the ad and keeps
    /// them, or gets 50 coins, has 99 and pays, which leaves 49 as well.
    /// </summary>
    [Theory]
    [InlineData(50, null, 0)]
    [InlineData(49, "Play for an ad", 49)]
    [InlineData(49, "Get coins,Get 50 coins", 49)]
    public void The_menu_lets_in_a_player_who_pays_or_watches_an_ad(int coins, string? presses, int left)
    {
        var pilot = Pilot.InTheMenu();
        Economy.Wallet.currentCoins = coins;
        pilot.Presses("Duel");
        // A row with null presses no further button, since the missing list becomes an empty one.
        foreach (var button in presses?.Split(',') ?? [])
            pilot.Presses(button);
        pilot.Sees("Starting in", within: 40).WaitsForTheLaunch();
        Assert.Equal(left, Coins);

        // The ad paid for one match only.
        Economy.Wallet.currentCoins = 50;
        SceneNames.Menu.Load();
        // No ad is chosen this time, so the 50 coins must go. Were the free entry still valid, 50
        // would be left instead of 0.
        pilot.Presses("Duel").Sees("Starting in", within: 40).WaitsForTheLaunch();
        Assert.Equal(0, Coins);
    }

    [Theory]
    [InlineData(50, null, 0)]
    [InlineData(49, "Play for an ad", 49)]
    public void Whoever_closes_the_game_before_the_bot_plays_has_not_paid_yet(int coins, string? presses, int left)
    {
        var pilot = Pilot.InTheMenu();
        Economy.Wallet.currentCoins = coins;
        pilot.Presses("Duel");
        if (presses != null)
            pilot.Presses(presses);
        // The game is killed during the countdown, before the launch, so the purse must still hold
        // what it held at the start.
        pilot.Sees("Starting in", within: 40).IsKilled("Menu");
        Assert.Equal(coins, Coins);

        // The ad is not chosen again after the restart. In the row with 49 coins the match starts
        // all the same and takes nothing, so the entry earned by the ad has to outlive the kill.
        pilot.Presses("Duel").Sees("Looking for somebody").WaitsForTheLaunch();
        Assert.Equal(left, Coins);
    }

    /// <summary>
    /// The pack costs 100: with 99 coins nothing changes hands and the popup for poor players
    /// opens, with exactly 100 the purse is emptied and two stun guns are added.
    /// </summary>
    [Theory]
    [InlineData(99, 99, 0)]
    [InlineData(100, 0, 2)]
    public void A_pack_gives_what_it_holds_to_a_player_who_can_pay(int coins, int left, int guns)
    {
        Pilot.Starts("Menu");
        Economy.Wallet.currentCoins = coins;
        var had = Economy.Wallet.GetItemCount(ItemName.TASER);
        // The popup is placed inactive, so that it runs only if the store opens it.
        var poor = World.Place(new SceneObject { Active = false }).Add<GetCoinsPopup_Stungun>();
        World
            .Place(new SceneObject())
            .Add(new StoreScript { BuyCoinsPanel = poor.Object, VGPPacks = [new() { Price = 100, Stungun = 2 }] })
            .OnStoreButtonPressed(0);
        Assert.Equal((left, guns, guns == 0), (Coins, Economy.Wallet.GetItemCount(ItemName.TASER) - had, poor.IsRunning));
    }

    [Fact]
    public void Offline_there_is_no_match_and_no_fee()
    {
        var pilot = Pilot.Starts("Menu");
        // The connection is cut after the start but before the search, so it is the search that
        // has to notice it, give up and leave the purse at 200.
        Device.IsOnline = false;
        pilot
            .Searches()
            .Sees("Internet Not Available")
            .Sees("No connection", within: 32)
            .Presses("OK")
            .WaitsUntil(() => !SceneNames.GamePlay_OptimizeEnv.IsActive());
        Assert.Equal(200, Coins);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_player_who_reads_the_plan_is_let_in_on_time_and_may_give_up(bool closesIt)
    {
        var pilot = Pilot.InTheMenu().Searches();
        pilot.Presses("Play against her").Presses("The plan", within: 4).Sees(Match.mLevelDataMultiplayer.Objective[0]);
        // In the other row the plan stays open. The match must begin on time regardless and take
        // the plan off the screen, which the missing button proves further down.
        if (closesIt)
            pilot.Presses("Got it");
        pilot.Sees("Find one of her gift boxes", within: 11).WaitsForTheLaunch().Waits(1);
        Assert.Null(Hand.Find("Got it"));

        // Stay is pressed first to show that the question can be declined and asked again; only
        // Leave ends the match.
        pilot.Presses(Key.Escape).Presses("Give up").Presses("Stay").Presses("Give up").Presses("Leave");
        pilot.WaitsUntil(() => SceneNames.Menu.IsActive());
        // Giving up does not bring the fee back, hence 150. The report is compared letter by
        // letter, so its spelling is part of what is tested.
        Assert.Equal((150, "RealGameplay:Theif"), (Coins, Reported.After("Multiplayer:PauseScreen_Home:")));
    }

    [Fact]
    public void Against_her_nobody_waits_and_the_lesson_comes_once()
    {
        var pilot = Pilot
            .Starts("Menu")
            .Searches()
            .Presses("Play against her")
            .Presses("Start", within: 4)
            .WaitsUntil(() => Match.IsInPlay, 3);
        pilot.Sees("Use this button to crouch");
        Match.mUIControllerMultiplayer.levelTime = 1;
        // The extra second gives the lesson time to appear, as its absence right at the start
        // would prove nothing.
        pilot.Sees("Your time is up").Presses("Rematch").WaitsUntil(() => Match.IsInPlay, 3).Waits(1);
        Assert.DoesNotContain("Use this button to crouch", pilot.Reads);
    }

    /// <summary>
    /// The first collision must only alarm her and leave him his controls; the second one is the
    /// catch. With 2 seconds left, the clock would run out during the three seconds of the second
    /// run, and the match must still end with the catch.
    /// </summary>
    [Theory]
    [InlineData(250)]
    [InlineData(2)]
    public void A_player_who_runs_into_her_gets_a_fright_and_the_next_time_the_whole_film_of_the_catch(int secondsLeft)
    {
        var pilot = Pilot.Starts("Menu").Searches().WaitsForTheLaunch();
        var he = Match.mControlsAdapter!;
        var she = Match.BotClone!.Get<NeighbourController>()!;
        // She is out of the scene while 55 seconds pass, so she cannot meet him before the
        // collision that the test arranges.
        she.Object.Active = false;
        pilot.Waits(55);
        she.Object.Active = true;
        var start = he.Position;
        RunsIntoHer(1);
        Assert.Equal((true, false), (she.isAlert, he.DisablePlayerControls));

        // He is moved away until she has calmed down, because the second collision has to begin
        // without an alarm, like the first.
        he.Position = new(9.3f, 3.3f, 11);
        pilot.WaitsUntil(() => !she.isAlert, within: 30);
        he.Position = start;
        Match.mUIControllerMultiplayer.levelTime = secondsLeft;
        RunsIntoHer(3);
        // The buttons for the end of the match must not come up while the film of the catch is
        // still running.
        Assert.Null(Hand.Find("Rematch"));
        pilot.Sees("You lose", within: 2);

        void RunsIntoHer(float seconds)
        {
            // She stands 1.5 m ahead of him and faces the same way as he does. So her back is
            // turned, and it is he who runs into her.
            she.Object.MoveTo(he.Object.ToWorldPoint(new(0, 0, 1.5f)), he.Rotation);
            pilot.Holds(Key.LeftShift, seconds);
        }
    }

    /// Each room has one door, and she stands in it when she gives him a fright.
    [Theory]
    [InlineData("bedroom", 3, 21, 6, 21)]
    [InlineData("bathroom", 3, 15.5f, 6, 15.5f)]
    public void After_a_fright_the_way_out_is_free_and_he_has_time_to_take_it(string room, float x, float z, float herX, float herZ)
    {
        for (var seed = 1; seed <= 6; seed++)
        {
            var pilot = Pilot.Starts("Menu", seed).Searches().WaitsForTheLaunch();
            var he = Match.mControlsAdapter!;
            var she = Match.BotClone!.Get<NeighbourControllerMultiplayer>()!;
            he.Position = new(x, 3.3f, z);
            // The height of 3.3 is his own, so it cancels out and she looks level at him. In the
            // bedroom the direction is (3 - 6, 0, 21 - 21), straight along the x axis.
            she.Object.MoveTo(new(herX, 3.2f, herZ), Turn.Towards(he.Position - new Vector3(herX, 3.3f, herZ)));
            pilot.Sees("What a fright!", within: 20);
            pilot.AfterStep = pilot.RunsWhereHeWalks;
            // The target has his own z, so the way leads straight through the door where she
            // stood.
            pilot.WalksTo(new Vector3(7.8f, 3.2f, z));
            // Both halves are needed: she is not after him, and her rage still lasts, so his head
            // start has not yet run out when he is outside.
            Assert.True(!she.isAlert && she.Rages, $"With seed {seed} she is after him again before he is out of the {room}");
        }
    }

    [Fact]
    public void A_player_caught_during_his_pause_can_no_longer_play_on()
    {
        var pilot = Pilot.Starts("Menu").Searches().WaitsForTheLaunch();
        var she = Match.BotClone!.Get<NeighbourController>()!;
        pilot.WaitsUntil(() => she.isAlert, within: 250).Presses(Key.Escape).Sees("The clock keeps running");
        // The popup is scheduled but not yet shown. In this gap the pause menu must already have
        // lost its button, or he could return to a match that is lost.
        pilot.WaitsUntil(() => HUD.Instance!.IsPending(nameof(HUD.showLevelFailPopupMultiplayer)), within: 60).Waits(0.5f);
        Assert.Null(Hand.Find("Play on"));
        pilot.Sees("You lose");
    }

    [Fact]
    public void In_the_cellar_no_key_card_leads_him_astray()
    {
        var pilot = Pilot.Starts("Menu").Searches().WaitsForTheLaunch();
        Match.BotClone!.Active = false;
        pilot.WalksTo(new Vector3(7.6f, -3.2f, 16.3f)).Waits(0.5f);
        Assert.DoesNotContain(pilot.Reads, text => text.Contains("key card"));
    }

    [Fact]
    public void A_box_that_he_took_in_the_last_second_is_back_in_the_rematch()
    {
        var pilot = Pilot.Starts("Menu").Searches().WaitsForTheLaunch();
        Match.BotClone!.Active = false;
        pilot.Takes("Gift box 1");
        Match.mUIControllerMultiplayer.levelTime = 1;
        // This makes sure that the theft has left a door open; otherwise the check for closed
        // doors after the rematch would show nothing.
        Assert.True(GameManager.Instance!.doorLockManager.At(Door.Front).isOpen);
        pilot.Sees("Your time is up").Presses("Rematch").WaitsForTheLaunch();
        // The rematch brings the bot back into play, so it has to be switched off a second time.
        Match.BotClone.Active = false;
        Assert.DoesNotContain(World.FindAll<DoorManual>(), door => door.isOpen);
        pilot.Steals(1);
    }

    [Fact]
    public void He_is_told_to_take_a_gift_box_when_in_its_room_and_next_door_that_it_is_behind_the_wall()
    {
        var pilot = Pilot.Starts("Menu").Searches().WaitsForTheLaunch();
        Match.BotClone!.Active = false;
        // The box is moved to a known spot beside a wall. He stands first 1.9 m from it across the
        // wall, then 1 m from it in the same room, and at last on the floor below, where only the
        // general hint fits.
        Match.mLevelDataMultiplayer.mCollectable[1].Position = new(11.2f, 3.2f, 17);
        Match.mControlsAdapter!.Position = new(9.3f, 3.3f, 17.6f);
        pilot.Sees("Behind this wall!", within: 1);
        Match.mControlsAdapter.Position = new(12, 3.3f, 17.6f);
        pilot.Sees("Collect the gift box.", within: 1);
        Match.mControlsAdapter.Position = new(8, 0.1f, 27);
        pilot.Sees("Find one of her gift boxes.", within: 1);
    }

    [Fact]
    public void To_get_out_he_only_has_to_touch_the_ring_of_a_way_out()
    {
        var pilot = Pilot.Starts("Menu").Searches().WaitsForTheLaunch();
        Match.BotClone!.Active = false;
        // Reports the theft directly, which opens the way out without a walk to a box.
        Match.ObjectStolen();
        // He is set down 1.1 m beside the centre of the exit, so the match must end at the rim and
        // not only in the middle.
        Match.mControlsAdapter!.Position = Match.exitColliders.Child(0).Position + new Vector3(1.1f, 0.1f, 0);
        pilot.WaitsUntil(() => Match.isLevelComplete, within: 0.5f);
    }

    [Fact]
    public void A_match_with_two_neighbours_is_paid_back()
    {
        var pilot = Pilot.Starts("Menu").Searches().WaitsForTheLaunch();
        // A second object with the enemy tag is enough to look like another neighbour. The match
        // is called off, and the fee comes back: 150 + 50 = 200.
        World.Place(new SceneObject { Tag = Constant.TAG.ENEMY });
        pilot.Sees("Nobody came");
        Assert.Equal(200, Coins);
    }

    [Fact]
    public void A_search_that_found_no_server_can_be_tried_again()
    {
        var pilot = Pilot.Starts("Menu").Searches();
        PhotonConnectionManager.instance!.isConnecting = false;
        pilot.Waits(5).Presses("Try again").Waits(7);
        // Seven seconds into the second search it must still be running and have cost nothing. The
        // countdown then has to come within three more, so the new search gets its full time and
        // not the rest of the old one.
        Assert.Equal((GameManagerMultiplayer.Stage.Searching, 200), (Match.Now, Coins));
        pilot.Sees("Starting in", within: 3);
    }

    [Fact]
    public void He_runs_three_times_as_fast_and_stays_where_he_sits()
    {
        var pilot = Pilot.Starts("Menu").Searches().WaitsForTheLaunch();
        var he = Match.mControlsAdapter!;
        var start = he.Position;
        // Shift alone makes him run, with no W held. Both distances are covered in half a second
        // from the same start, so their ratio is that of the speeds.
        Assert.Equal(3, Goes(Key.LeftShift) / Goes(Key.W), tolerance: 0.5f);
        Goes(Key.LeftShift);
        var ahead = he.Position - start;
        Hand.Hold(Key.S);
        Goes(Key.LeftShift);
        Hand.LetGo(Key.S);
        // Two directions of length 1 have the product -1 when they are opposite, so running with S
        // held must lead straight back.
        Assert.Equal(-1, Vector3.Dot(Vector3.Normalize(ahead), Vector3.Normalize(he.Position - start)), tolerance: 0.1f);

        var eyes = he.myCam!.Position.Y;
        pilot.Presses(Key.C).Waits(0.5f);
        // Sitting, he must not move at all, while his eyes sink by 0.7 m. The second press of C
        // has to let him walk again.
        Assert.Equal(0, Goes(Key.W), tolerance: 0.01f);
        Assert.Equal(eyes - 0.7f, he.myCam.Position.Y, tolerance: 0.05f);
        pilot.Presses(Key.C);
        Assert.InRange(Goes(Key.W), 0.5f, 1.5f);

        float Goes(Key key)
        {
            he.Position = start;
            pilot.Holds(key, 0.5f);
            return Vector3.Distance(start, he.Position);
        }
    }

    [Fact]
    public void With_his_back_to_a_wall_the_small_picture_shows_him_from_another_side()
    {
        var pilot = Pilot.Starts("Menu").Searches().WaitsForTheLaunch();
        var he = Match.mControlsAdapter!;
        var eye = World.WithTag(Constant.TAG.ThiefSecondaryCam)!.Get<Camera>()!;
        eye.Enabled = true;
        foreach (var start in Match.spawnPointNeighbor)
        {
            he.Object.MoveTo(start.Position, start.Rotation);
            pilot.Waits(0.1f);
            var way = eye.Position - eye.Subject!.Position;
            // The ray runs from him towards the camera and stops at whatever would hide him. If it
            // hits nothing, the distance of the camera itself counts, so a camera that is too near
            // fails just like a wall that is.
            var wall = Physics.Ray(eye.Subject.Position, way, way.Length(), eye.HiddenBy)?.Distance ?? way.Length();
            Assert.True(wall > 1.3f, $"At {start.Position} it comes as near as {wall:0.0} m");
        }
    }

    [Fact]
    public void Escape_pauses_only_him_and_gives_the_controls_back()
    {
        var pilot = Pilot.Starts("Menu").Searches().WaitsForTheLaunch();
        pilot.Presses(Key.Escape).Sees("The clock keeps running").Sees("Play on").Waits(2).Presses(Key.Escape).Waits(0.5f);
        // The clock starts at about 300, so a value of 297 or less shows that it ran on during the
        // pause.
        Assert.InRange(Match.mUIControllerMultiplayer.levelTime, 290, 297);
        Assert.True(Input.IsCaptured);
    }
}
