using Content;
using Content.Gags;
using Content.Levels;
using Content.Puzzles;
using Gloomhall_5;
using static Tests.AtHome;

namespace Tests;

public class PuzzleTests
{
    // What a puzzle switches on when it ends well or badly. Each puzzle gets new objects.
    SceneObject good = null!,
        bad = null!;

    /// <summary>
    /// Starts a lone player beside the puzzle. The two objects are made inside the callback, before
    /// the puzzle is built, because the puzzle's own lambda reads the fields only when it runs;
    /// made later, it would be handed the old ones or null.
    /// </summary>
    Pilot With(string near, Func<SceneObject> puzzle, float away = 1.5f) =>
        Alone(
            Before(near, away),
            () =>
            {
                good = new("Good");
                bad = new("Bad");
                return puzzle();
            }
        );

    /// <summary>
    /// Presses one key for each character, counting on from D0 or A: '7' becomes D7 and 'C' becomes
    /// A + 2. Only digits and capital letters work, since a small letter would count far past Z.
    /// The pause after each key keeps the presses in separate steps.
    /// </summary>
    static Pilot Types(Pilot pilot, string text)
    {
        foreach (var letter in text)
            pilot.Presses(char.IsDigit(letter) ? Key.D0 + (letter - '0') : Key.A + (letter - 'A')).Waits(0.1f);
        return pilot;
    }

    /// <summary>
    /// Tries a short step backwards and measures it. This really moves him when he is free, so he
    /// needs room behind him, and later steps start from the new place.
    /// </summary>
    static bool CanWalk(Pilot pilot)
    {
        var from = Child.Position;
        pilot.Holds(Key.S, 0.3f);
        return Vector3.Distance(from, Child.Position) > 0.1f;
    }

    /// <summary>
    /// The picture is used before the safe behind it, and the waits let each finish opening before
    /// the next input.
    /// </summary>
    Pilot AtSafe() => With("study/safe", () => Puzzle.Safe("4719", good)).Uses("SafePicture").Waits(1).Shows().Uses("Her safe").Waits(0.6f);

    [Fact, Film("PuzzleSafe")]
    public void The_safe_refuses_a_wrong_code_and_opens_for_the_right_one()
    {
        var pilot = AtSafe();
        // Only the last digit is wrong, so a check of the first digits alone would not pass. The
        // long wait lets the refusal end before he types again.
        Types(pilot, "4718").Waits(0.3f).Shows().Waits(2.5f);
        Assert.False(good.Active);
        // Backspace has to clear the whole entry. If it took away only the 5, the 4 left over
        // would make the next entry begin 4471.
        Types(pilot, "45").Presses(Key.Backspace).Waits(0.3f).Shows();
        Types(pilot, "4719").Waits(0.7f).Shows().WaitsUntil(() => good.Active, 3).Waits(2).Shows();
        Assert.True(CanWalk(pilot));
    }

    [Fact]
    public void Digits_that_come_in_one_step_keep_their_order()
    {
        var pilot = AtSafe();
        // All four presses and then all four releases are fed before the game takes a step. A
        // puzzle that went through the keys in their own order would read 1479 instead of 4719.
        foreach (var kind in (ReadOnlySpan<InputKind>)[InputKind.KeyDown, InputKind.KeyUp])
        foreach (var key in (ReadOnlySpan<Key>)[Key.D4, Key.D7, Key.D1, Key.D9])
            Input.Feed(kind, key);
        pilot.WaitsUntil(() => good.Active, 4);
    }

    [Fact]
    public void A_screen_holds_him_still_and_Escape_closes_it_without_pausing()
    {
        var pilot = AtSafe();
        Assert.False(CanWalk(pilot));
        pilot.Presses(Key.Escape).Waits(0.5f);
        // The first Escape belongs to the open screen and must not stop time; the second, with no
        // screen open, pauses the game.
        Assert.Equal(1, Time.Scale);
        Assert.True(CanWalk(pilot));
        pilot.Presses(Key.Escape).WaitsUntil(() => Time.Scale == 0, 2);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_end_of_the_level_takes_the_screen_from_an_open_puzzle_and_keeps_it(bool isWon)
    {
        var pilot = AtSafe();
        var hub = GameManager.Instance!;
        hub.neighbor.Active = true;
        var film = GagWords.Film(3, GagWords.Medium());
        var end = World.Place(isWon ? LevelWords.Won(film) : LevelWords.Lost(film));
        end.Add(new Body { IsFixed = true });
        // The ending is put together completely before it is switched on, so that it starts while
        // the safe is still open.
        Reel.Gather(end);
        end.Active = true;
        pilot.Waits(0.5f);
        Assert.Empty(Hand.InReach());
        // Neither the right code nor Escape may reach the safe now: he stays held, time runs on
        // and the prize stays off.
        Assert.False(CanWalk(Types(pilot, "4719").Presses(Key.Escape).Waits(0.3f)));
        Assert.Equal((1, false), (Time.Scale, good.Active));
        _ = isWon ? pilot.Wins(within: 15) : pilot.Loses(within: 15);
    }

    [Fact]
    public void She_waits_while_he_tries_the_safe_or_the_laptop_and_catches_him_after_it()
    {
        var pilot = Pilot.Plays("Ep3Lvl5Moustache").WaitsUntil(() => Input.IsCaptured, within: 60);
        World.PlaceAll([Puzzle.Safe("4719"), Puzzle.Laptop("CABBAGE", new("Paid"))]);
        pilot.Stands(Before("study/safe")).Uses("SafePicture").Waits(1).Uses("Her safe").Sees("Four digits");
        var her = GameManager.Instance!.neighbourController;
        // She is set down here and alerted to him, and then must not move more than 0.1 in three
        // seconds while the safe is open.
        Vector3 waits = new(8, 0, 23);
        her.Object.MoveTo(waits, Quaternion.Identity);
        her.Alert(Child.Object, true);
        pilot.Waits(3);
        Assert.InRange(Vector3.Distance(waits, her.Position), 0, 0.1f);

        pilot.Presses(Key.Escape).Uses("Her laptop").Sees("7 letters").Waits(0.5f);
        // Between the safe and the laptop she is free to move, so her place is read again once the
        // laptop has been open for a moment.
        waits = her.Position;
        pilot.Waits(8).Sees("Sees you!");
        Assert.InRange(Vector3.Distance(waits, her.Position), 0, 0.1f);
        // Closing the laptop sets her going again, and she must catch him within 30.
        pilot.Presses(Key.Escape).Sees("Caught!", 30);
        pilot.Presses("Wriggle free").WaitsUntil(() => Input.IsCaptured).Waits(1);
        Assert.True(CanWalk(pilot));
    }

    [Fact, Film("PuzzleDial")]
    public void One_wrong_digit_spoils_the_try_and_the_next_try_opens_the_cage()
    {
        var pilot = With("lab/cage", () => Puzzle.Dial("38162", good, bad), 2.6f)
            .LooksAt("Dial lock")
            .Shows()
            .Uses("Dial lock")
            .Waits(0.6f);
        Types(pilot, "38").Waits(0.5f).Shows();
        // The 9 stands where the 1 belongs, and the rest of the code is right. That one digit must
        // spoil the whole try, without yet ringing the alarm.
        Types(pilot, "962").Shows().Waits(2);
        Assert.False(good.Active);
        Types(pilot.Uses("Dial lock").Waits(0.6f), "38162").Shows().WaitsUntil(() => good.Active, 6).Waits(2).Shows();
        Assert.False(bad.Active);
        Assert.True(CanWalk(pilot));
    }

    [Fact]
    public void A_second_wrong_digit_rings_the_alarm()
    {
        var pilot = With("lab/cage", () => Puzzle.Dial("38162", good, bad), 2.6f).Uses("Dial lock").Waits(0.6f);
        // A single 0 is already wrong as the first digit. The wait lets that miss run its course,
        // so that the next 0 counts as a second one.
        Types(pilot, "0").Waits(2.2f);
        Assert.False(bad.Active);
        Types(pilot, "0").WaitsUntil(() => bad.Active, 4);
        // Once the alarm has rung, even the right code must give nothing.
        Types(pilot, "38162").Waits(4);
        Assert.False(good.Active);
    }

    [Fact, Film("PuzzleLaptop")]
    public void The_laptop_buys_toys_after_her_password()
    {
        var pilot = With("study/laptop", () => Puzzle.Laptop("CABBAGE", good)).Uses("Her laptop").Waits(0.6f).Shows();
        Types(pilot, "CABBAGO").Sees("Wrong Password").Shows().Sees("Try again in").Waits(5);
        // The laptop has shut itself, and is still locked when he comes back.
        pilot.Uses("Her laptop").Sees("Try again in").Waits(30).Uses("Her laptop").Waits(0.6f);
        // The last letter is pressed separately, so that a picture can be taken of the unfinished
        // word. No Enter follows: the seventh letter itself sends the password.
        Types(pilot, "CABBAG").Shows().Presses(Key.E).Sees("Buy all").Waits(0.6f).Shows().Presses("Buy all: 9,999").Waits(1).Shows();
        pilot.WaitsUntil(() => good.Active, 6).Waits(0.5f);
        Assert.True(CanWalk(pilot));
    }

    [Fact, Film("PuzzlePhone")]
    public void The_phone_gives_her_password_for_three_right_answers()
    {
        var pilot = With("kitchen/table", () => Puzzle.Phone("kitchen/table", "CABBAGE", good, at: new(0, 0.02f, 0.3f)))
            .Uses("Her phone")
            .Waits(0.6f)
            .Shows();
        pilot.Presses(Key.D).Waits(0.6f).Shows().Presses(Key.D3).Waits(0.6f).Shows().Sees("Are you really").Waits(0.5f).Shows();
        // The questions may come in any order, so each round presses whichever right answer can be
        // read on the screen. First throws if none of the three is there.
        for (var i = 0; i < 3; i++)
            pilot.Presses(new[] { "Plum", "Cabbages", "Detention" }.First(pilot.Reads.Contains)).Waits(1.5f).Shows();
        // The good object is awaited only after Enter has closed the phone with the password on
        // it.
        pilot.Sees("CABBAGE").Presses(Key.Enter).WaitsUntil(() => good.Active, 4).Waits(0.5f);
        Assert.True(CanWalk(pilot));
    }

    [Fact, Film("PuzzleGauge")]
    public void The_gauge_can_be_tried_again_after_a_miss()
    {
        // He presses almost at once, too early for a hit. The hit below depends on waiting 0.9
        // first, so a change to the needle's speed means changing these waits.
        var pilot = With("kitchen/ovenknob", () => Puzzle.Gauge(good, bad))
            .Uses("Oven knob")
            .Waits(0.2f)
            .Presses(Key.Space)
            .Presses(Key.Space)
            .Waits(0.5f)
            .Shows();
        // The old gauge must have left the world before the knob is used again.
        pilot.WaitsUntil(() => bad.Active, 4).WaitsUntil(() => World.Find<SpeedoMeter>() == null, 5);
        Assert.False(good.Active);
        pilot.Uses("Oven knob").Waits(0.9f).Shows().Presses(Key.Space).Waits(0.5f).Shows().WaitsUntil(() => good.Active, 5).Waits(3);
        Assert.True(CanWalk(pilot));
    }

    [Fact, Film("PuzzleTreadmill")]
    public void The_treadmill_is_too_fast_at_the_third_press()
    {
        var pilot = With("dressingroom/treadmill", () => Puzzle.Treadmill(good), -1.6f).Uses("Treadmill panel").Waits(0.6f).Shows();
        pilot.Presses(Key.Enter).Waits(0.4f).Presses(Key.Enter).Waits(0.4f).Shows();
        // Two presses must not be enough; the third has to bring the end within a second.
        Assert.False(good.Active);
        pilot.Presses(Key.Enter).Waits(0.4f).Shows().WaitsUntil(() => good.Active, 1).Waits(1);
        Assert.True(CanWalk(pilot));
    }

    [Fact, Film("PuzzleDrone")]
    public void The_drone_flies_for_its_code() => FlyDrone("RGBYG", flies: true);

    [Fact]
    public void The_drone_turns_on_him_for_her_trap_code() => FlyDrone("YBRRG", flies: false);

    /// <summary>
    /// Types the same kind of code for both endings. The first code given to the drone makes it fly
    /// and the second is the trap.
    /// </summary>
    void FlyDrone(string code, bool flies)
    {
        var pilot = With("kitchen/table", () => Puzzle.Drone("kitchen/table", "RGBYG", "YBRRG", good, bad, at: new(0, 0.02f, 0.2f)))
            .LooksAt("Egg drone")
            .Shows()
            .Uses("Egg drone")
            .Waits(0.6f)
            .Shows();
        // The first four letters, such as RGBY, go in alone, so that a picture can be taken before
        // the fifth sets the drone off.
        Types(pilot, code[..4]).Shows();
        Types(pilot, code[4..]).Waits(0.3f).Shows().WaitsUntil(() => good.Active || bad.Active, 5).Waits(1).Shows();
        // Comparing both objects at once shows that the other ending did not happen as well.
        Assert.Equal((flies, !flies), (good.Active, bad.Active));
    }

    [Fact, Film("PuzzleClues")]
    public void Clues_are_read_and_put_away_again()
    {
        var pilot = Alone(
            Before("hall/portrait"),
            () => Puzzle.Magnifier("hall/portrait", 1, '4'),
            () => Puzzle.Note("hall/console", "The dial in the lab:", large: "38162", colours: "RGBYG", read: good = new("Read")),
            () => Puzzle.Map("hall/phonetable", "Her four pictures", ["Hall", "Living room", "Study", "Landing"], at: new(0.3f, 0, 0))
        );
        // Leafs through three views with D and then closes the glass; the digit that was found
        // must be readable after that.
        pilot
            .Uses("Look closer")
            .Waits(1.5f)
            .Shows()
            .Presses(Key.D)
            .Waits(1.5f)
            .Shows()
            .Presses(Key.D)
            .Waits(1.5f)
            .Shows()
            .Presses(Key.Escape)
            .Waits(1.5f)
            .Sees("1st digit: 4");
        // Seeing the note is not enough: it counts as read when he puts it away.
        pilot.Uses("A note").Sees("3 8 1 6 2").Waits(0.5f).Shows().Presses(Key.Enter).WaitsUntil(() => good.Active, 2);
        pilot.Uses("A map").Sees("Living room").Waits(0.5f).Shows().Presses(Key.Escape).Waits(0.5f);
        Assert.True(CanWalk(pilot));
    }

    [Fact, Film("GuardDog")]
    public void The_dog_bites_on_its_patch_and_sleeps_after_her_coffee()
    {
        Vector3 post = new(-6, 0, 20),
            bowl = new(-3, 0, 16);
        var pilot = Alone(new(-2, 0, 14.8f), () => GuardDog.At(post, 120, bowl, good = new("Asleep")));
        var dog = World.Find<DogManager>()!;
        var bites = 0;
        // Counts the bites, so that the checks can tell none, one and several apart.
        dog.OncollisionEvent!.AddListener(() => bites++);
        pilot.LooksAt(dog.Object).Waits(1).Shows();
        Assert.Equal(0, bites);
        pilot.Stands(post + new Vector3(1.8f, 0, -1.2f)).LooksAt(dog.Object).Watches(0.8f, 3).WaitsUntil(() => bites > 0, 5).Shows();
        // After a bite, the dog gives him time to step away.
        pilot.Waits(5);
        Assert.Equal(1, bites);

        pilot.Stands(new(-2, 0, 14.8f));
        World.Place(LevelWords.Item(ItemName.COFFECUP, new(new(-2, 0.3f, 15.6f))));
        // The cup was placed a moment ago, so the last one of that name is taken in case the house
        // holds others.
        pilot.Waits(1).Uses(World.FindAll<ItemCollection>().Last(i => i.itemName == ItemName.COFFECUP).Object).Uses("Dog bowl");
        pilot.WatchesUntil(() => good.Active, 25, frames: 4).LooksAt(dog.Object).Waits(2).Shows();
        // The dog must lie down beside its bowl, neither on top of it nor far away.
        Assert.InRange(Vector3.Distance(bowl, dog.Position), 0.2f, 0.7f);
        // The count starts afresh, so that a bite by the sleeping dog would show, although he now
        // stands only 0.6 from it.
        bites = 0;
        pilot.Stands(dog.Position + new Vector3(0.6f, 0, 0)).Waits(2);
        Assert.Equal(0, bites);

        // Nobody gets stuck between the dog and its bowl.
        pilot.Stands(dog.Position + new Vector3(-1.2f, 0, -0.1f));
        GameManager.Instance!.playerController!.cameraFollowExample.LookAlong(Vector3.UnitX);
        pilot.Holds(Key.W, 2);
        // He began 1.2 on the low side of the dog, so ending more than 0.6 beyond it means that he
        // got past.
        Assert.True(Pilot.Feet.X > dog.Position.X + 0.6f);
    }

    [Fact, Film("StandInWalks")]
    public void Her_stand_in_walks_from_stop_to_stop_and_wins()
    {
        Stop shower = new(new(4.6f, 3.2f, 16.2f), 200, Enemy_States.Idle, 1.5f, SeenFrom: new(3.2f, 4.6f, 14)),
            mirror = new(new(1.2f, 3.2f, 14), 270, Enemy_States.Yelling, 2, SeenFrom: new(0.7f, 4.6f, 16));
        SceneObject film = null!;
        var pilot = Alone(new(8, 0, 30), () => film = StandIn.Walks(new(5, 3.2f, 16.6f), shower, mirror));
        film.Active = true;
        pilot.Wins(40);
    }

    [Fact, Film("StandInBathes")]
    public void Her_stand_in_climbs_into_the_tub_and_wins()
    {
        Stop door = new(new(4.2f, 3.2f, 15.5f), 270, Enemy_States.Idle, 1, SeenFrom: new(2, 4.6f, 14)),
            beside = new(new(1.5f, 3.2f, 16.3f), 270, Enemy_States.TakeBath, 2, SeenFrom: new(3.4f, 4.6f, 14.8f));
        SceneObject film = null!;
        // The point after the two stops is where she gets into the tub; the win must still follow
        // within 60.
        var pilot = Alone(new(8, 0, 30), () => film = StandIn.Bathes(new(5.2f, 3.2f, 15.5f), door, beside, new(1.95f, 3.2f, 17.2f)));
        film.Active = true;
        pilot.Wins(60);
    }

    [Fact]
    public void Scattered_things_come_once_each_and_at_different_places()
    {
        string[] places = ["kitchen/table", "study/desk", "hall/console"];
        SceneObject[] three = [new("A"), new("B"), new("C")];
        var thing = new SceneObject("Thing");
        // Marks the thing, so that its copies can be found and counted in the world.
        thing.Add<MagicObjectScript>();
        // More copies are asked for than there are places.
        Pilot.Among(Scatter.OneOf(three), Scatter.Copies(thing, 5, places)).Waits(1);
        Assert.Single(three, t => t.Active);
        // Sorts both lists, because the copies may land in any order. Equal lists mean three
        // copies with one at each place; a place used twice would repeat its z and leave another
        // out.
        Assert.Equal(
            places.Select(p => House.Spot(p).Position.Z).Order(),
            World.FindAll<MagicObjectScript>().Select(c => c.Position.Z).Order()
        );
    }

    [Theory]
    [InlineData(false, 2)]
    [InlineData(true, 0)]
    public void Extra_things_lie_about_unless_the_machine_is_weak(bool isWeak, int eggs)
    {
        var pilot = Pilot.Among([.. Content.Scenes.Gameplay.Alone(global::Content.Player.PracticeRoom.Bare())]);
        // Set before the extras are made and placed, so that they already meet the weak machine.
        Constant.isLowEndDevice = isWeak;
        World.Place(Scatter.Extra(ItemName.EGG, "kitchen/table", "study/desk"));
        pilot.Waits(1);
        // Two places give two eggs on a strong machine, and none on a weak one.
        Assert.Equal(eggs, World.FindAll<ItemCollection>().Count(item => item.itemName == ItemName.EGG));
    }
}
