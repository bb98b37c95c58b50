/*
 * Scripts for two players, which Duel.Play runs in both processes at the same time; the branches
 * on IsThief give each player his part. Where one side must see what the other did, it waits for
 * the effect to arrive through the server or calls Meets, which doesn't use the server. The sums
 * of coins follow from the 400 that Duel hands out: a match costs 50, a win brings the thief 100
 * and the neighbour 70, and a draw brings nothing.
 */
using Content;
using Content.Pictures;
using static CentralVariables;

namespace Tests;

public class DuelTests
{
    static GameManagerMultiplayer Match => GameManagerMultiplayer.Instance!;
    static int Coins => Economy.Wallet.currentCoins;
    /// <summary>
    /// The places of the active traps in mtraps, so both sides can compare them with the same
    /// numbers.
    /// </summary>
    static IEnumerable<int> Glue => Match.mtraps.Index().Where(t => t.Item.Active).Select(t => t.Index);

    [Fact]
    public void Two_players_meet_each_outcome_and_pay_once_for_each_match() => Duel.Play(EachOutcome);

    /// <summary>
    /// Four matches in a row: a theft, a catch, a draw, and one that the thief leaves. The thief's
    /// coins go 350, 450, 400, 350; the neighbour's 350, 350, 370, 320, and 340 at the end.
    /// </summary>
    static void EachOutcome(Duel duel)
    {
        var (pilot, isThief) = (duel.Pilot, duel.IsThief);
        // From the countdown on, both players see the thief's child, not the one that the teacher's player has chosen in the menu.
        pilot.Sees("Starting in", within: 40).WaitsUntil(() => Shows(Snapshots.Sneaking[Duel.Welna]), within: 1);
        Assert.False(Shows(Snapshots.Sneaking[Duel.Jory]));
        pilot.Sees(isThief ? "You are the thief" : "You are Dame Vorla", within: 10);
        if (!isThief)
            pilot.Presses("Lay traps").Presses("Front door").Presses("Terrace").Presses("Cellar").Presses("Back door").Presses("Ready");
        pilot.WaitsForTheLaunch();
        if (!isThief)
            pilot.WalksTo("Grading");
        // Without this meeting, one side could count the traps before the other has finished its
        // launch.
        duel.Meets();
        Assert.Equal(350, Coins);
        // She pressed four places, but three traps are active.
        Assert.Equal([0, 3, 9], Glue);

        // He goes through the front door, into the glue, and out again with a box.
        if (isThief)
            pilot.WalksTo(new Vector3(8, 0, 28)).RunsInto(Match.mtraps[0], () => Match.mControlsAdapter!.isIntrap);
        else
            pilot.WaitsUntil(() => Match.mtraps[0].Get<BlinkInRadar>()!.Enabled, within: 60);
        // Her radar must show the face of the child that he chose, not that of her own.
        if (!isThief)
            Assert.Same(Snapshots.Faces[Duel.Welna], World.Find<Radar>()!.radarBlip2Texture);
        Assert.True(GameManager.Instance!.doorLockManager.At(Door.Front).isOpen);
        if (isThief)
            pilot.Steals(1).RunsInto(Match.exitColliders.Child(0));
        else
            pilot.WaitsUntil(() => GameManagerMultiplayer.Thief!.InChildren<PlayerAnimationEvents>()!.GiftBox!.Enabled, within: 90);
        Assert.Equal("welna_giggle", ChosenChild.Voice("giggle"));
        pilot.Sees(isThief ? "successfully stolen" : "has stolen from your house", within: 90);
        // He has 350 + 100; she has lost nothing but her fee.
        Assert.Equal(isThief ? 450 : 350, Coins);

        pilot.Presses(isThief ? "Rematch" : "Accept");
        if (!isThief)
            pilot.Presses("Lay traps").Presses("Terrace").Presses("Ready");
        pilot.WaitsForTheLaunch();
        duel.Meets();
        // Pressing Terrace again has taken trap 3 away, and the other two have stayed from the
        // match before.
        Assert.Equal([0, 9], Glue);
        // He can't leave before he has stolen something in this match, though he did so in the
        // last.
        Assert.False(Match.exitColliders.Active);
        if (!isThief)
            pilot.WalksTo(new Vector3(7.6f, 0, 20.2f)).RunsInto(GameManagerMultiplayer.Thief!.Object);
        pilot.Sees(isThief ? "You have been caught" : "You have caught the player", within: 60);
        // After the second fee he has 450 - 50 and she has 350 - 50 + 70.
        Assert.Equal(isThief ? 400 : 370, Coins);

        // Both ask for a rematch before either hears that the other has asked.
        duel.Line.Milliseconds = 100;
        // The meeting goes through the pipes and isn't delayed, so both press within about a step
        // of each other, while the requests still need 100 ms or more on the line.
        duel.Meets();
        pilot.Presses("Rematch").WaitsForTheLaunch();
        duel.Line.Milliseconds = 0;
        duel.Meets();
        // She hasn't looked at her plan, so her glue is where it was, for both of them.
        Assert.Equal([0, 9], Glue);
        // Her clock has run ahead, but his is the one that counts.
        if (!isThief)
            Match.mUIControllerMultiplayer.levelTime = 2;
        // Left alone, her clock would have run out after 2 of these 4 seconds. A value from 250 to
        // 299 shows that his clock has replaced hers.
        pilot.Waits(4);
        Assert.InRange(Match.mUIControllerMultiplayer.levelTime, 250, 299);
        duel.Meets();
        if (isThief)
            Match.mUIControllerMultiplayer.levelTime = 3;
        pilot.Sees("Your time is up");
        // A third fee and no prize: 400 - 50 and 370 - 50.
        Assert.Equal(isThief ? 350 : 320, Coins);

        duel.Meets();
        pilot.Presses(isThief ? "Accept" : "Rematch").WaitsForTheLaunch();
        duel.Meets();
        // Returning ends his session in Duel.Run, and that is the departure she is waiting to read
        // about.
        if (isThief)
            return;
        pilot.Sees("could not beat you and left", within: 120);
        // 320 - 50 + 70 is 340, and the two wins are the catch and his leaving.
        Assert.Equal((340, 2), (Coins, PreferenceManager.getMultiplayerWinCount()));
    }

    static bool Shows(Picture picture) => World.FindAll<Image>().Exists(image => image.Picture == picture);

    [Fact]
    public void On_a_bad_line_the_other_moves_smoothly_and_both_see_the_same_end() => Duel.Play(OnABadLine);

    static void OnABadLine(Duel duel)
    {
        var pilot = duel.Pilot.WaitsForTheLaunch();
        // The rival's figure as this process shows it, moved by what arrives over the line.
        var other = (duel.IsThief ? GameManagerMultiplayer.Neighbour : GameManagerMultiplayer.Thief)!;
        pilot.WalksTo(duel.IsThief ? new Vector3(8, 0, 30) : new Vector3(8, 0, 22));
        duel.Meets();
        // Packets take 150 ms from one player to the other, over two connections that each lose a twentieth of them.
        duel.Pace = 1;
        duel.Line.Milliseconds = 75;
        duel.Line.Loss = 0.05;
        var (stood, longestStep, sent, began) = (other.Position, 0f, Network.BytesSent, Time.RealNow);
        // Added with +=, because a plain assignment would drop Duel's KeepPace, and with it the
        // pace and the meetings.
        pilot.AfterStep += () =>
        {
            longestStep = MathF.Max(longestStep, Vector3.Distance(stood, other.Position));
            stood = other.Position;
        };
        if (duel.IsThief)
            pilot.WalksTo(new Vector3(8, 0, 33));
        else
            pilot.WalksTo(new Vector3(8, 0, 28)).RunsInto(other.Object);
        pilot.Sees(duel.IsThief ? "You have been caught" : "You have caught the player", within: 30);

        const float Walked = 2f / 30;
        // Walked is about 0.067 m, so the longest step must lie between 0.033 and 0.133 m. The
        // lower bound catches a figure that never moved, the upper one a figure that jumped.
        Assert.InRange(longestStep, Walked / 2, Walked * 2);
        Assert.InRange((Network.BytesSent - sent) / (Time.RealNow - began), 100, 5000);
        Assert.Equal(Mission_State.Caught, Curr_Mission_State);
        // Keeps either process from leaving while the other still waits for the end of the match.
        duel.Meets();
    }

    [Fact]
    public void A_player_whose_rival_leaves_before_the_launch_wins_and_is_not_let_in_alone() => Duel.Play(LeftEarly);

    static void LeftEarly(Duel duel)
    {
        // These words begin the message for both roles. The neighbour leaves as soon as she has
        // read hers.
        duel.Pilot.Sees("You are", within: 40);
        if (!duel.IsThief)
            return;
        // The message must still be there 12 seconds later, and no body may have been made for him
        // by then.
        duel.Pilot.Sees("could not beat you and left", within: 9).Waits(12).Sees("could not beat you and left");
        Assert.Null(Match.mControlsAdapter);
        Assert.Equal(450, Coins);
    }

    [Fact]
    public void An_invitation_that_is_turned_down_costs_nothing_and_parts_them() => Duel.Play(TurnedDown);

    static void TurnedDown(Duel duel)
    {
        EndsInADraw(duel);
        if (duel.IsThief)
        {
            duel.Pilot.Presses("Rematch").Sees("won't play another", within: 12);
            Assert.Null(Hand.Find("Ask again"));
        }
        else
            duel.Pilot.Presses("No thanks").WaitsUntil(() => !SceneNames.GamePlay_OptimizeEnv.IsActive());
        // 400 less one fee: neither the draw nor the refused rematch has changed anything.
        Assert.Equal(350, Coins);
    }

    [Fact]
    public void A_player_who_leaves_instead_of_answering_has_turned_the_invitation_down() => Duel.Play(LeftInvited);

    static void LeftInvited(Duel duel)
    {
        EndsInADraw(duel);
        if (duel.IsThief)
            duel.Pilot.Presses("Rematch").Sees("won't play another", within: 6);
        else
        {
            duel.Pilot.Sees("asks for a rematch");
            // She cuts the connection without answering, and he must read the same refusal as
            // after a "No thanks".
            Network.Disconnect();
        }
        Assert.Equal(350, Coins);
    }

    [Fact]
    public void An_invitation_that_nobody_answers_costs_nothing() => Duel.Play(Unanswered);

    static void Unanswered(Duel duel)
    {
        EndsInADraw(duel);
        if (duel.IsThief)
            duel.Pilot.Presses("Rematch").Sees("Invitation sent").Sees("won't play another", within: 16);
        else
            duel.Pilot.Sees("asks for a rematch").WaitsUntil(() => !Network.IsConnected, within: 11);
        Assert.Equal(350, Coins);
    }

    static void EndsInADraw(Duel duel)
    {
        duel.Pilot.WaitsForTheLaunch();
        Match.mUIControllerMultiplayer.levelTime = 1;
        duel.Pilot.Sees("Your time is up");
        // Neither goes on to invite the other before both have seen the result.
        duel.Meets();
    }
}
