/*
 * Plays online matches between the game in this process, which Pilot drives, and Guest clients
 * that send raw messages, both joined to a RoomServer on the loopback address. Whoever enters the
 * room first is the thief, so the order in which pilot and guest enter sets the roles. Many tests
 * get their two players from Matched, wait for the launch, let the guest send messages or cut the
 * connection, and then compare the state of the match and the wallet. A search starts with 200
 * coins and a match costs 50, which is why 150 turns up so often.
 */
using System.Net;

namespace Tests;

public sealed class RoomTests : IDisposable
{
    /// <summary>
    /// Port 0 lets the system choose a free port, so the tests read the real one from server.Port.
    /// xUnit builds a new instance for each test case, so no case finds the rooms of another.
    /// </summary>
    readonly RoomServer server = RoomServer.Start(IPAddress.Loopback, 0)!;

    static GameManagerMultiplayer Match => GameManagerMultiplayer.Instance!;

    /// <summary>
    /// Runs after each case. The game ends before its server does, so it doesn't have to live
    /// through a lost connection on the way out. Some tests have already disposed the server
    /// themselves, so a second disposal must do no harm.
    /// </summary>
    public void Dispose()
    {
        Session.End();
        server.Dispose();
    }

    [Fact]
    public void A_room_takes_two_of_one_version_and_nobody_else_hears_them()
    {
        using Guest first = new(server),
            older = new(server, "5.3.1"),
            second = new(server),
            third = new(server);
        // The array is filled from left to right, so this is the order of entry. The first opens a
        // room as 1, the older version gets a room of its own as 1, the second joins the first as
        // 2, and the third finds that room full and is 1 in a new one.
        Assert.Equal([1, 1, 2, 1], new[] { first.Enters(), older.Enters(), second.Enters(), third.Enters() });
        // ToAll also returns to its sender. Once the third has heard himself, the server has dealt
        // with his 33, and a leak would reach the first guest before the 22 does.
        third.Sends(Message.ToAll, (byte)33).Hears(Message.From);
        second.Sends(Message.ToOthers, (byte)22);
        // The slice drops the leading kind of message and leaves the sender's number, 2, and what
        // he sent, 22.
        Assert.Equal([2, 22], first.Hears(Message.From)[1..]);
    }

    [Theory]
    [InlineData("unknown")]
    [InlineData("cut off")]
    [InlineData("too large")]
    [InlineData("flood")]
    public void A_player_who_sends_nonsense_is_sent_away_and_the_others_play_on(string nonsense)
    {
        using Guest first = new(server),
            second = new(server),
            rude = new(server);
        // The rude guest never enters a room, so the server has to judge his messages without one.
        first.Enters();
        second.Enters();
        // The cases are a kind of message that doesn't exist, a Create that stops after two bytes,
        // a message whose content alone uses up the permitted size, and 50,000 messages that are
        // harmless one by one but too many together.
        if (nonsense == "unknown")
            rude.Sends((byte)200, 7);
        else if (nonsense == "cut off")
            rude.Sends(Message.Create, (byte)90, (byte)'a');
        else if (nonsense == "too large")
            rude.Sends(Message.ToAll, new byte[PacketWriter.MostBytes]);
        else
            for (var i = 0; i < 50_000; i++)
                rude.Sends(Message.ToAll, i);
        rude.IsSentAway();
        first.Sends(Message.ToOthers, (byte)5);
        // Index 0 is the kind of message and index 1 the sender, so the content begins at index 2.
        Assert.Equal(5, second.Hears(Message.From)[2]);
    }

    /// Starts a match in which the pilot is the thief and the guest is the neighbour.
    (Pilot, Guest) Matched(int? port = null)
    {
        // The pilot must be in the room before the guest connects, or the roles would be swapped.
        // A port given by the caller puts another line between pilot and server, while the guest
        // still connects directly. The caller has to dispose the guest.
        var pilot = Pilot.Starts("Menu").Searches(port: port ?? server.Port);
        pilot.WaitsUnhurried(() => Network.IsInRoom);
        var guest = new Guest(server);
        guest.Enters();
        pilot.WaitsUnhurried(() => Match.Now == GameManagerMultiplayer.Stage.Preparing);
        return (pilot, guest);
    }

    [Fact]
    public void The_other_player_reaches_only_what_is_declared_and_only_with_sound_values()
    {
        var (pilot, guest) = Matched();
        // The guest comes out of a tuple, so this second variable is what disposes him at the end
        // of the test.
        using var _ = guest;
        pilot.WaitsForTheLaunch();
        var thief = Match.mControlsAdapter!;
        var stood = thief.Position;
        // Each entry is the name of a method followed by its arguments, each argument with its
        // type code in front. They try undeclared methods, wrong types, a missing argument, values
        // out of range and too many traps.
        object[][] calls =
        [
            ["startRematch"],
            ["OnOpponentLeft"],
            ["IsRematch", TypeCode.Boolean, true],
            ["ReplayConfirmationPopup"],
            ["remoteMissionComplete", TypeCode.Int32, 7, TypeCode.Int32, 3],
            ["remoteMissionComplete", TypeCode.Int32, 1, TypeCode.Int32, 5],
            ["remoteMissionComplete", TypeCode.String, "1", TypeCode.Int32, 3],
            ["remoteMissionComplete", TypeCode.Int32, 1],
            // The next three reports of the match's end can't be true: he has no box yet, she isn't in the house, and there is time left.
            ["remoteMissionComplete", TypeCode.Int32, 0, TypeCode.Int32, 4],
            ["remoteMissionComplete", TypeCode.Int32, 1, TypeCode.Int32, 3],
            ["remoteMissionComplete", TypeCode.Int32, 2, TypeCode.Int32, 2],
            ["SpawnTrapsRemote", TypeCode.String, "0,1,2,3,4,5,6,7,8,9"],
        ];
        foreach (var call in calls)
            guest.Sends([Message.ToOthers, Guest.Call, 1, .. call]);
        // The first name tries to climb out of its folder and the second has a position that is no
        // number. Had either made a neighbour, the search for a single enemy below would fail.
        guest
            .Sends(Message.ToOthers, Guest.Make, (byte)0, "../Teacher", 0f, 0f, 0f, 0f)
            .Sends(Message.ToOthers, Guest.Make, (byte)0, "Neighbour", float.NaN, 0f, 0f, 0f);
        // This view belongs to the pilot, so the guest may neither move it nor change its
        // animation, however new the time 999 makes the pose look.
        guest.Sends(Message.ToOthers, Guest.Pose, thief.mPhotnoView.Id, 999f, 1f, 1f, 1f, 0f);
        guest.Sends(Message.ToOthers, Guest.Call, thief.mPhotnoView.Id, "ChangeAnimation", TypeCode.Int32, 5);
        // The fixed seed gives the same 500 random messages on every run, so a failure can be
        // repeated.
        var dice = new Random(1);
        for (var i = 0; i < 500; i++)
            guest.Sends(Message.ToOthers, (byte)dice.Next(5), dice.GetItems<byte>([0, 1, 2, 9, 18, 255], dice.Next(40)));
        // A choice of traps that is half nonsense, and then a second choice, which mustn't count.
        guest.Calls("SpawnTrapsRemote", TypeCode.String, "-1,x,99,,4");
        // Of the first choice only the 4 is a usable trap. This 5 is valid too, but comes second,
        // so trap 4 must be the only active one in the end.
        guest.Calls("SpawnTrapsRemote", TypeCode.String, "5");
        guest.Sends(Message.ToOthers, Guest.Make, (byte)0, "Neighbour", 8f, 0f, 8f, 0f);
        // The position is sound but the heading jumps between 3e38 and -3e38. Their difference of
        // 6e38 is more than a float can hold, so careless blending would turn her by infinity.
        for (var time = 1; time <= 20; time++)
            guest.Sends(Message.ToOthers, Guest.Pose, 2000, (float)time, 8f, 0f, 8f, time % 2 == 0 ? 3e38f : -3e38f);
        // She was sent after the nonsense on the same connection, so her arrival shows that the
        // game has got past it. The extra second lets her poses take effect.
        pilot.WaitsUnhurried(() => GameManagerMultiplayer.Neighbour != null);
        pilot.Waits(1);

        Assert.Equal((GameManagerMultiplayer.Stage.Running, 150), (Match.Now, Economy.Wallet.currentCoins));
        Assert.Same(Match.mtraps[4], Assert.Single(Match.mtraps, trap => trap.Active));
        Assert.Equal(AnimController.AnimState.IDLE, (AnimController.AnimState)thief.mAnimController.currAnim);
        Assert.Equal(Vector3.UnitZ, Assert.Single(World.AllWithTag(Constant.TAG.ENEMY)).Forward);
        Assert.True(Vector3.Distance(stood, thief.Position) < 0.01f);
    }

    [Theory]
    [InlineData(40)]
    [InlineData(4000)]
    public void The_clock_goes_on_for_whoever_minimised_the_window(int seconds)
    {
        var (pilot, guest) = Matched();
        using var _ = guest;
        pilot.WaitsForTheLaunch();
        var left = Match.mUIControllerMultiplayer.levelTime;
        // The clock is put back only while the game is paused, and is right again when it resumes.
        // To the game the window was away for that many seconds, though the test doesn't wait.
        // With 40, the time left must fall by 40 to 41; 4000 is more than a match has, so it must
        // end.
        Time.SetDate(DateTime.Now.AddSeconds(-seconds));
        Session.Pause(true);
        Time.SetDate(null);
        Session.Pause(false);
        if (seconds > left)
            pilot.WaitsUnhurried(() => pilot.Reads.Any(text => text.StartsWith("Your time is up")));
        else
            Assert.InRange(Match.mUIControllerMultiplayer.levelTime, left - seconds - 1, left - seconds);
    }

    /// A thief who minimises his window during the countdown comes late, but he comes.
    [Theory]
    [InlineData(20, "Catch the thief!", 150)]
    [InlineData(60, "Nobody came", 200)]
    public void The_neighbour_waits_a_while_for_a_thief_who_is_late(int seconds, string sees, int coins)
    {
        // Here the guest enters first, which makes the pilot the neighbour.
        using var guest = new Guest(server);
        guest.Enters();
        var pilot = Pilot.Starts("Menu").Searches(port: server.Port);
        pilot.WaitsUnhurried(() => Match.Now == GameManagerMultiplayer.Stage.Preparing);
        pilot.Presses("Lay traps").Presses("Ready").WaitsForTheLaunch().Presses(Key.Escape).Waits(seconds);
        // After 20 seconds the thief still finds the match waiting. After 60 it has been called
        // off, and his arrival must not bring it back.
        guest.Sends(Message.ToOthers, Guest.Make, (byte)0, "Thief", 8f, 0f, 30f, 0f);
        if (sees == "Catch the thief!")
        {
            pilot.WaitsUnhurried(() => GameManagerMultiplayer.Thief != null);
            // Another 60 seconds is as long as the wait that ends the other case, so this shows
            // that the waiting stopped when he came.
            pilot.Presses(Key.Escape).Waits(60);
        }
        pilot.Sees(sees);
        Assert.DoesNotContain(pilot.Reads, text => text.Contains("The clock keeps running"));
        guest.Dispose();
        pilot.WaitsUnhurried(() => Network.PlayerCount < PhotonConnectionManager.PlayersInRoom);
        // If he had come, his leaving is a win and 150 becomes 220. If nobody came, the fee was
        // returned, so the wallet stays at 200 and there is no page for a win.
        Assert.Equal(
            (coins == 150, coins == 150 ? 220 : coins),
            (World.Find<LevelCompleteFailMultiplayer>() != null, Economy.Wallet.currentCoins)
        );
    }

    /// A player who says yes to a rematch late has already paid. If his yes didn't count, he would play alone.
    [Fact]
    public void A_yes_counts_even_when_it_comes_late_but_only_once()
    {
        var (pilot, guest) = Matched();
        using var _ = guest;
        pilot.WaitsForTheLaunch();
        // One second left brings the end of the match without playing it through.
        Match.mUIControllerMultiplayer.levelTime = 1;
        pilot.WaitsUnhurried(() => Match.isLevelComplete);
        // The pilot has said yes, and the game gives up on the other's answer within 16 seconds.
        // Only then do the two answers arrive.
        pilot.Sees("Your time is up").Presses("Rematch").Sees("won't play another", within: 16);
        guest.Calls("IsRematch", TypeCode.Boolean, true);
        guest.Calls("IsRematch", TypeCode.Boolean, true);
        pilot.WaitsUnhurried(() => Match.Now == GameManagerMultiplayer.Stage.Preparing);
        pilot.Sees("You are the thief").WaitsForTheLaunch();
        Assert.DoesNotContain(pilot.Reads, text => text.Contains("won't play another"));
        // 200 less two fees of 50. The second yes must not begin or charge for anything more.
        Assert.Equal(100, Economy.Wallet.currentCoins);
    }

    [Fact, Film("match-caught-online")]
    public void A_catch_that_the_other_reports_is_shown_before_the_result()
    {
        var (pilot, guest) = Matched();
        using var _ = guest;
        pilot.WaitsForTheLaunch().BeginsFilm();
        // A point 1.6 in front of the thief, turned from his own space into that of the world.
        var near = Match.mControlsAdapter!.Object.ToWorldPoint(new(0, 0, 1.6f));
        guest.Sends(Message.ToOthers, Guest.Make, (byte)0, "Neighbour", near.X, near.Y, near.Z, 0f);
        // The same report is refused in the test of nonsense, where no neighbour is in the house.
        // Here she has been made first, so it can be true.
        guest.Calls("remoteMissionComplete", TypeCode.Int32, 1, TypeCode.Int32, 3);
        pilot.WaitsUnhurried(() => Match.isLevelComplete);
        // The result must still be missing after 2.3 seconds of film and then appear within the
        // next half second.
        Assert.DoesNotContain("You lose", pilot.Watches(2.3f, frames: 5).Reads);
        pilot.Sees("You have been caught", within: 0.5f).Waits(0.5f).Shows();
    }

    [Fact]
    public void He_who_escapes_just_after_she_has_caught_him_is_caught_for_both_players()
    {
        // Only the pilot's messages pass through this slow line; the guest is connected directly.
        using var line = new BadLine(server.Port) { Milliseconds = 300 };
        var (pilot, guest) = Matched(line.Port);
        using var _ = guest;
        pilot.WaitsForTheLaunch();
        guest.Sends(Message.ToOthers, Guest.Make, (byte)0, "Neighbour", 8f, 0f, 8f, 0f);
        pilot.WaitsUnhurried(() => GameManagerMultiplayer.Neighbour != null);
        Match.ObjectStolen();
        guest.Sends(Message.ToAll, Guest.Call, 1, "remoteMissionComplete", TypeCode.Int32, 1, TypeCode.Int32, 3);
        // After 100 of the 300 milliseconds the catch has had time to reach the server, but the
        // pilot hasn't heard of it. He escapes on his own screen, and his report comes to the
        // server second, so the catch has to win on both sides.
        Thread.Sleep(100);
        Match.mControlsAdapter!.Position = Match.exitColliders.Child(0).Position;
        pilot.WaitsUnhurried(() => Match.isLevelComplete);
        Assert.Equal((CentralVariables.Mission_State.Caught, 150), (CentralVariables.Curr_Mission_State, Economy.Wallet.currentCoins));
    }

    [Fact]
    public void A_rematch_that_begins_during_the_film_of_the_getaway_leaves_nothing_of_the_last_match()
    {
        var (pilot, guest) = Matched();
        using var _ = guest;
        pilot.WaitsForTheLaunch();
        Match.ObjectStolen();
        Match.mControlsAdapter!.Position = Match.exitColliders.Child(0).Position;
        pilot.WaitsUnhurried(() => Match.isLevelComplete);
        guest.Calls("ReplayConfirmationPopup");
        pilot.WaitsUnhurried(() => Hand.Find("Accept") != null);
        // Accept is pressed while the film of the getaway still runs. The six seconds give its
        // ending time to show, which it must not do in the new match.
        pilot.Waits(1).Presses("Accept").Sees("You are the thief").Waits(6);
        Assert.DoesNotContain("You win!", pilot.Reads);
        pilot.WaitsForTheLaunch().Waits(2);
        Assert.DoesNotContain("You win!", pilot.Reads);
        // The exits belong to the time after a theft, so they must be closed again, and the old
        // thief must be gone from the world.
        Assert.False(Match.exitColliders.Active);
        Assert.Single(World.AllWithTag(Constant.TAG.PLAYER));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void When_the_server_goes_the_match_is_lost_and_the_way_home_is_open(bool isLaunched)
    {
        var (pilot, guest) = Matched();
        using var _ = guest;
        if (isLaunched)
            pilot.WaitsForTheLaunch();
        // Without the launch this happens while the match is still being prepared. The fee is lost
        // in both cases.
        server.Dispose();
        pilot.WaitsUnhurried(() => Match.isLevelComplete);
        pilot.Sees("a slow internet connection").Waits(20).Presses("Home").WaitsUntil(() => !SceneNames.GamePlay_OptimizeEnv.IsActive());
        Assert.Equal(150, Economy.Wallet.currentCoins);
    }

    [Fact]
    public void Against_the_bot_it_doesnt_matter_when_the_server_goes()
    {
        var pilot = Pilot.Starts("Menu").Searches(port: server.Port);
        // Being in the room first makes sure that there is a connection to lose. No guest enters,
        // so the bot takes the other part.
        pilot.WaitsUnhurried(() => Network.IsInRoom);
        pilot.WaitsForTheLaunch();
        server.Dispose();
        pilot.WaitsUnhurried(() => !Network.IsConnected);
        pilot.Waits(1);
        Assert.False(Match.isLevelComplete);
    }

    [Fact]
    public void A_player_who_cancels_the_search_leaves_no_room_behind()
    {
        var pilot = Pilot.Starts("Menu").Searches(port: server.Port);
        pilot.WaitsUnhurried(() => Network.IsInRoom);
        pilot.Presses("Cancel");
        pilot.WaitsUnhurried(() => server.PlayerCount == 0);
        using var next = new Guest(server);
        // Number 1 means that the next player opened a fresh room instead of joining an abandoned
        // one. The 200 shows that a cancelled search costs nothing.
        Assert.Equal((1, 200), (next.Enters(), Economy.Wallet.currentCoins));
    }

    [Fact]
    public void The_last_message_of_a_connection_that_was_closed_does_not_end_the_next_one()
    {
        // The test runs the session without a pilot, because it has to decide exactly when the
        // game takes its next step.
        Session.Begin([], []);
        Network.Server = new("localhost", server.Port);
        var news = new List<NetworkNews>();
        Network.Told += each =>
        {
            news.Add(each);
            // The list matches only while Connected is its sole entry, so the reconnection happens
            // once and later news is merely collected.
            if (news is not [NetworkNews.Connected])
                return;
            Network.Disconnect();
            Network.Connect("again");
        };
        Network.Connect("once");
        Until(() => server.PlayerCount == 1);
        // Waits, so that the server has both greeted the game and closed the connection when the game next looks.
        Thread.Sleep(200);
        server.Dispose();
        Thread.Sleep(200);
        // A single step finds both the greeting and the closing of the first connection. The
        // greeting starts the second connection, and the closing that follows must not be taken
        // for its failure.
        GameLoop.Step();
        Assert.DoesNotContain(NetworkNews.ConnectFailed, news);
    }

    /// <summary>
    /// Steps the game without pausing and without a limit of time, so the condition has to be one
    /// that surely comes true.
    /// </summary>
    static void Until(Func<bool> holds)
    {
        while (!holds())
            GameLoop.Step();
    }

    [Fact]
    public void The_test_scene_shows_the_values_that_were_sent()
    {
        // The guest takes the first place, so the game comes second and shows itself as the
        // client.
        using var master = new Guest(server);
        master.Enters();
        var pilot = Pilot.Starts("Menu");
        // The scene connects without any key being pressed, so the address must be set before it
        // loads.
        Network.Server = new("localhost", server.Port);
        Scenes.Load("NetworkTest");
        pilot.WaitsUnhurried(() => pilot.Reads.Contains("Bool Via RPC is : True"));
        pilot.Sees("Client").Sees("Float Via RPC is : 15").WaitsUntil(() => Log.Lines.Contains("Reached the target."));
    }
}
