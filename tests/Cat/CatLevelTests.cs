/*
 * Drives a Pilot through the cat game, which presses, aims and walks as a player does and waits
 * for texts on the screen. One test wins whole levels: it picks a script by the level's number,
 * and the scripts chain smaller steps that take a pilot and hand it back. The others put the cat
 * into one situation, often through Hinted, and check a single rule about aiming, hints or
 * balloons. Cat, Teacher, Ui and ThisLevel stand for the level in play, so Kitten.Plays has to
 * come before them.
 */
using Whiskrun;
using static ItemsEnums;
using static Whiskrun.InCatGame;

namespace Tests;

/// The six levels of the cat game, won with keys and mouse by a player who is taught on the way.
public class CatLevelTests : Playing
{
    /// <summary>
    /// The place in this array is the level's number, so a script can't be moved without changing
    /// which level it plays. The first level has its film after the lessons, so it begins the film
    /// itself.
    /// </summary>
    static readonly Func<Pilot, Pilot>[] scripts =
    [
        pilot => SmashesAPlate(IsTaught(pilot).BeginsFilm()),
        TeaTime,
        PartyPooper,
        TopSecret,
        BadDog,
        HighScore,
    ];

    [TheoryForBoth(VeteranRows = 2), Film("cat-level-{0}")]
    [InlineData(1)]
    [InlineData(3)]
    [InlineData(0)]
    [InlineData(2)]
    [InlineData(4)]
    [InlineData(5)]
    public void The_level_is_won(int level)
    {
        var pilot = Kitten.Plays(level, isTaught: false, saved: () => ConstantCat.VGPTime = 900).BeginsFilm();
        // Read before the script runs, because the check below is for exactly one more win and not
        // for a fixed number.
        var won = PrefManager.CompletedLevels;

        scripts[level](pilot).Collects();

        Assert.True(PrefManager.IsTutorialLevel);
        Assert.Equal(won + 1, PrefManager.CompletedLevels);
        // For levels 0 to 4 both ends of the range are the same, so winning level 2 must save
        // exactly 3. After level 5 there is no next one, and any level from 1 to 5 will do.
        Assert.InRange(PrefManager.LevelNumber, level == 5 ? 1 : level + 1, level == 5 ? 5 : level + 1);
        Assert.False(PrefManager.isTeacherThrowTutorialShowing);
    }

    [Fact]
    public void Her_other_plates_do_not_vanish_while_the_cat_can_see_them()
    {
        var pilot = IsTaught(Kitten.Plays(0, isTaught: false)).Fetches(Plate);
        // Leaves out the plate in the cat's paws, which bears the same name.
        var other = World.FindAll<PickableItem>().First(item => item.itemName == Plate && item != Picker.pickedItem);
        pilot.AimsAt(() => other.Position + Vector3.UnitY * 0.8f).Throws().Waits(0.3f);
        // The throw has ended the last task, as Current is null, yet the plate in view is still
        // there.
        Assert.Equal((null, true), (ThisLevel.Current, other.Object.ActiveInScene));
        // Twice the head's position less the plate's is the point just opposite the plate, so the
        // cat turns its back on it. Only then may the plate go.
        pilot.AimsAt(() => Cat.Head.Position * 2 - other.Position).Waits(0.3f);
        Assert.False(other.Object.ActiveInScene);
    }

    /// <summary>
    /// The first row fails by distance and the last by height; the middle one is near and low
    /// enough.
    /// </summary>
    [Theory]
    [InlineData(1.6f, 0.7f, false)]
    [InlineData(0.9f, 0.7f, true)]
    [InlineData(0.9f, 1.75f, false)]
    public void A_balloon_is_outlined_where_a_scratch_bursts_it(float away, float height, bool bursts)
    {
        var pilot = Hinted(2, task: 1);
        // Takes a balloon tied at the floor whose skin hangs at the wanted height. Single makes
        // the test fail if the level has none or several of that kind.
        var balloon = World.FindAll<Balloon>().Single(each => each.Position.Y < 0.1f && MathF.Abs(each.skin.Position.Y - height) < 0.1f);
        Cat.Position = balloon.Position + new Vector3(0, 0.02f, -away);

        pilot.AimsAt(() => balloon.skin.Position).Waits(0.2f);

        // The outline and the scratch are held to the same answer, so the cat is not shown a
        // target that its claws would miss. F is pressed in the failing rows too, where it must do
        // nothing.
        Assert.Equal(bursts ? PickableItem.Aimed : Color.Clear, balloon.skin.Get<Model>()!.Highlight);
        pilot.Presses(Key.F).Waits(0.5f);
        Assert.Equal(bursts, !balloon.Object.Active);
    }

    [Fact]
    public void A_hint_tells_of_a_jump_only_where_one_is_needed_and_until_it_is_done()
    {
        var pilot = Hinted(2, task: 1);
        // This one is tied to something more than 0.7 above the floor, so the cat can't get at it
        // without a jump.
        var tied = World.FindAll<Balloon>().Single(each => each.Position is { X: < 12.5f, Y: > 0.7f });
        pilot.Follows(tied.Object, () => Cat.jumpAim.Place is { Y: > 0.7f }).Sees(Jump);
        // The text has to go once the jump is made, even though the balloon is still whole.
        pilot.JumpsAt(tied.Position, () => Cat.m_Jumping).Waits(0.5f);
        Assert.DoesNotContain(Jump, pilot.Reads);

        pilot = Hinted(1, task: 1);
        // Checked after the pilot's steps and not just at the end, so a text that shows for a
        // moment on the way to the plate is caught too.
        pilot.AfterStep = () => Assert.DoesNotContain(Jump, pilot.Reads);
        pilot.Fetches(Plate).Waits(1.1f);
        Assert.DoesNotContain(pilot.Reads, text => text.Contains("highlighted"));
        pilot.Smashes();
    }

    [Fact]
    public void What_the_cat_is_told_of_its_task_goes_when_it_is_no_longer_true()
    {
        var pilot = Hinted(2, task: 1);
        Cat.Position = new(4.4f, 0.02f, 19.2f);
        // Without the dryer the cat is told that the balloon is too high. Fetching it makes that
        // untrue, so the text has to go.
        pilot.Waits(0.2f).Presses(Key.Space).Sees("Too high for claws");
        pilot.Fetches(Blower);
        Assert.DoesNotContain(pilot.Reads, text => text.Contains("Too high for claws"));

        // The next balloon is close by, but behind the cat.
        Cat.Position = new(2.3f, 0.02f, 20.9f);
        pilot.AimsAt(() => new(1.6f, 0.7f, 20.6f)).Presses(Key.F).Sees("(1/3)", within: 1);
        pilot.AfterStep = () => Assert.DoesNotContain("It is up there. Stand below it, and blow!", pilot.Reads);
        pilot.Waits(1.5f);
        // The check must be taken off before the cat turns round, because from then on the same
        // text is expected.
        pilot.AfterStep = null;
        pilot.AimsAt(() => new(3.3f, 1.4f, 21.4f)).Sees("It is up there. Stand below it, and blow!", within: 9);
    }

    [Fact]
    public void The_prints_of_a_hint_lead_to_their_end_though_another_thing_comes_nearer_on_the_way()
    {
        var pilot = Hinted(3, task: 1);
        var prints = World.Find<HintTrail>()!.prints;
        Cat.Position = new(10.4f, 1.77f, 22.25f);
        // Gives the prints time to be laid from the cat's new place.
        pilot.Waits(0.6f);
        Assert.True(prints[0].Active, "There are no prints for a cat on the fridge");

        // Without the book in the strongbox, the books in the washing and in the attic are equally far from the cat,
        // so the nearest one can change on the way.
        World.FindAll<PickableItem>().Single(item => item.itemName == Book && item.Position.X < 4).Object.Active = false;
        Cat.Position = new(5, 0.02f, 13.5f);
        pilot.Waits(0.6f);
        var lure = World.Place(new SceneObject());
        // The lure sits on the furthest print showing among the first six, and moves on as the cat
        // comes after it. So the cat keeps to the trail instead of cutting across to its end. With
        // no print showing, the lure rests on the cat itself.
        pilot.AfterStep = () => lure.Position = (prints.Take(6).LastOrDefault(print => print.Active) ?? Cat.Object).Position;
        pilot.Follows(lure, () => !prints[0].Active);

        // Height is left out of the distance, as the mark may hang above or below the cat.
        Assert.Contains(World.FindAll<HintMark>(), mark => mark.IsShown && ((mark.Position - Cat.Position) with { Y = 0 }).Length() < 1);
    }

    [Fact]
    public void The_scratch_that_ends_a_task_bursts_no_balloon_of_the_next_one()
    {
        var pilot = Kitten.Plays(2);
        // With one scratch already counted, the next one ends the task, and the balloons become
        // the new task while the cat still stands among them.
        ThisLevel.Current!.done = 1;
        Teacher.StopAI();
        Teacher.ShowScratch();
        var balloon = new Vector3(1.6f, 0, 20.6f);
        // She is put right beside the balloon. The cat stands about 0.73 from it, nearer than the
        // 0.9 at which a scratch bursts one, so a scratch that counted for both would show.
        Teacher.NavAgent.Warp(balloon + new Vector3(0.4f, 0, 0.1f));
        Cat.Position = balloon - new Vector3(-0.2f, -0.02f, 0.7f);

        pilot.AimsAt(() => balloon + new Vector3(0.2f, 0.3f, 0)).Presses(Key.F).Sees("hair dryer (0/3)", within: 9).Waits(1);

        Assert.Equal(0, ThisLevel.Current!.done);
        // The same balloon bursts from the same spot, which proves that it was within reach the
        // first time.
        pilot.AimsAt(() => balloon + Vector3.UnitY * 0.7f).Presses(Key.F).Waits(0.5f);
        Assert.Equal(1, ThisLevel.Current.done);
    }

    const string Jump = "It is up there. Face it, and jump.";

    /// <summary>Begins at a later task of a level, alone in the house, and asks for its hint.</summary>
    public static Pilot Hinted(int level, int task)
    {
        var pilot = Kitten.Plays(level, saved: () => ConstantCat.VGPTime = 900);
        // With her and the powerups out of the house, nothing disturbs the cat while a test looks
        // at its hint. A test that needs her has to switch her on again.
        Hub.PowerupsInEnv.Active = Hub.teacher.Active = false;
        // Current follows taskNo, so the old task's things must be switched off before the number
        // changes and the new one's switched on after it. In another order the old things would
        // stay in the house.
        ThisLevel.Current!.taskRelatedItems.Switch(false);
        ThisLevel.taskNo = task;
        ThisLevel.Current!.taskRelatedItems.Switch(true);
        PrefManager.isHintTutorialShown = false;
        return pilot.Presses("Hint").WaitsUntil(() => ThisLevel.Current!.taskOnHint, 2).Waits(1.2f);
    }

    /// <summary>She has heard a crash and is on her way, so the hint leads to a box.</summary>
    public static Pilot AsksForABox()
    {
        // Hinted sends her out of the house, so she is brought back before she is placed and hears
        // the crash. The hint is then asked for a second time, as the first one was for the
        // balloons.
        var pilot = Hinted(2, task: 1);
        Hub.teacher.Active = true;
        (Cat.Position, Teacher.Position) = (new(2.8f, 0.02f, 17.7f), new(7.5f, 0, 20));
        pilot.Waits(0.2f);
        Teacher.HearsCrash();
        return pilot.Presses("Hint").Waits(1);
    }

    /// <summary>
    /// Needs the first level, freshly opened for a player who is not yet taught, since it waits for
    /// the texts of the lessons.
    /// </summary>
    public static Pilot FirstSteps(Pilot pilot) => SmashesAPlate(IsTaught(pilot));

    static Pilot SmashesAPlate(Pilot pilot) => pilot.Fetches(Plate).Shows().Smashes().Shows();

    /// <summary>
    /// Goes through the first lessons in their fixed order. Each text has to show before the next
    /// key is pressed, so a lesson that fails to come stops the test at that point. It ends with
    /// the plate still to be smashed.
    /// </summary>
    static Pilot IsTaught(Pilot pilot) =>
        pilot
            .Waits(1)
            .Presses("Skip")
            .Sees("Dear Mr Ink")
            .Waits(0.5f)
            .Presses("Got it")
            .Sees("Your paws", within: 1)
            .Waits(0.5f)
            .Presses(Key.Enter)
            .Sees("Hold W", within: 1)
            .Waits(1)
            .Shows()
            .Holds(Key.W, 2)
            .Sees("Look down")
            .Fetches(Tutorial)
            .Shows()
            .Throws()
            .Sees("This means war")
            .Waits(0.5f)
            .Presses("Got it")
            .Sees("Smash one of her plates (0/1)", within: 1)
            .Waits(0.5f);

    static Pilot TeaTime(Pilot pilot)
    {
        // With the flag set there is no lesson, and she is simply pelted. Either way she has been
        // hit once and is calm again before the three things are smashed.
        if (PrefManager.isTeacherThrowTutorial)
            pilot.WaitsTillSheIsCalm().Fetches(Plate, Mug, Glass).PeltsHer().WaitsTillSheIsCalm();
        else
            LearnsToThrowAtHer(pilot);
        for (var i = 0; i < 3; i++)
            pilot.Fetches(Plate, Mug, Glass).Smashes();
        return pilot.Shows();
    }

    static void LearnsToThrowAtHer(Pilot pilot)
    {
        // The lesson has the cat pick something up with the button, so nothing is fetched here.
        pilot.Sees("Hold W").Holds(Key.W, 2).Sees("pick something up").Presses("Pick up");
        pilot
            .AimsAt(() => Teacher.face.Position)
            .Sees("Throw it at her!")
            .Shows()
            .Throws()
            .WaitsUntil(() => Ui.IsFilming)
            .Watches(2.8f, frames: 5)
            .WaitsUntil(() => Ui.IsPlayed);
        // She must be near enough to be a threat and far enough to be escaped. The same range is
        // checked again after 4 idle seconds, so she may not close in meanwhile.
        Assert.InRange(Vector3.Distance(Teacher.Position, Cat.Position), 2.5f, 4);
        // A player who stops to read what to do still gets away.
        pilot.Waits(4);
        Assert.InRange(Vector3.Distance(Teacher.Position, Cat.Position), 2.5f, 4);
        pilot.SlipsIntoABox().Waits(2.5f);
        pilot.WaitsTillSheIsCalm().Presses("Come out");
        // The lesson about hints comes when he may need one, and doesn't hold him up.
        pilot
            .Sees("Lost, Whiskers?", within: 20)
            .Waits(2)
            .Holds(Key.S, 0.5f)
            .Presses("Hint")
            .WaitsUntil(() => ThisLevel.Current!.taskOnHint, 2);
        // Asking for the hint is what ends the lesson, and nothing else is being taught then.
        Assert.True(Teaching.IsFree);
    }

    static Pilot PartyPooper(Pilot pilot)
    {
        pilot.Sees("Try the new costume").Waits(1).Presses("Costumes").Presses("Bunny").Waits(0.6f).Presses("Try it free").Waits(4.5f);
        pilot.Sees("how to scratch").Waits(2.1f);
        // The costume is worn on trial: she has number 1 on, while the saved choice is still 0.
        Assert.Equal((1, 0), (Teacher.Costume, PrefManager.SelectedCostumeNumber));
        Assert.Contains(Log.Lines, line => line.Contains("Tutorial4:Step2:Start"));
        pilot
            .BeginsFilm()
            .Presses(Key.F)
            .Watches(3.9f, frames: 4)
            .WaitsUntil(() => Ui.IsPlayed)
            .Scratches(Hub.teacher)
            .Sees("hair dryer (0/3)");
        // One low balloon goes by claw and two high ones by dryer, which makes the three of the
        // task.
        Pops(pilot, isHigh: false).WaitsTillSheIsCalm();
        var highest = World.FindAll<Balloon>().MaxBy(each => each.skin.Position.Y)!.skin;
        // Only the distance along the floor can get small here, as the balloon hangs out of reach.
        // Pressing Space below it brings the text that sends the cat for the dryer.
        pilot.Follows(highest, () => ((highest.Position - Cat.Position) with { Y = 0 }).Length() < 0.9f).Presses(Key.Space);
        pilot.Sees("Too high for claws").Fetches(Blower).Sees("Its hot air");
        return Pops(Pops(pilot, isHigh: true), isHigh: true);
    }

    static Pilot Pops(Pilot pilot, bool isHigh)
    {
        // The comparison with 1 is made first and its answer is then matched with isHigh. A skin
        // at 0.7 counts as low and one at 1.75 as high.
        var skin = World
            .FindAll<Balloon>()
            .Where(each => each.Position.Y < 0.1f)
            .Select(each => each.skin)
            .First(each => each.Position.Y > 1 == isHigh);
        pilot
            .WaitsUntil(() => Ui.IsPlayed)
            .Follows(skin, () => ((skin.Position - Cat.Position) with { Y = 0 }).Length() < 1.1f)
            .AimsAt(() => skin.Position);
        // A low balloon is outlined like a thing to pick up, but the button for picking up must
        // stay away.
        if (!isHigh)
            Assert.Equal((PickableItem.Aimed, false), (skin.Get<Model>()!.Highlight, Ui.buttons.pickButton.Active));
        // The first short wait catches the burst for the picture, and the second lets the balloon
        // disappear before it is checked.
        pilot.Presses(Key.F).Waits(0.07f).Shows().Waits(0.6f);
        Assert.False(skin.ActiveInScene);
        return pilot;
    }

    static Pilot TopSecret(Pilot pilot)
    {
        // Climbs in three jumps, to heights of 0.9, 1.7 and 1.8, each from the place reached by
        // the one before. The text about the attic has to show up there, before the cat steps
        // down.
        pilot.WalksTo(new Vector3(11.7f, 0, 23.7f)).JumpsAt(new(11.2f, 0.9f, 24.8f), InTheAir).JumpsAt(new(10.25f, 1.7f, 23.6f), InTheAir);
        pilot.JumpsAt(new(10.4f, 1.8f, 22.3f), InTheAir).Sees("attic (0/3)").StepsTowards(new(12, 0, 22.2f), 2).Waits(1);

        pilot.WalksTo(new Vector3(13.3f, 0, 17.1f));
        // Pulls until no clothes are left, so the script doesn't depend on how many hang there.
        while (World.Find<Clothes>() != null)
            pilot.UsesPlace("Pull it down").Waits(0.7f);
        pilot.Fetches(Book).Smashes();

        pilot.UsesPlace("Try the lock").Waits(0.5f);
        var keypad = World.Find<CentralLock>()!;
        // Finds each print among the marks and presses the key of that digit: a mark at index 3
        // gives D1 + 3 - 1, which is D3. Places without a mark are passed over.
        foreach (var print in keypad.fingerPrints)
            pilot.Presses(Key.D1 + keypad.digits.FindIndex(mark => mark?.Picture == print) - 1);
        pilot.Waits(1).Fetches(Book).Smashes();

        pilot.UsesPlace("Pull the cord").Waits(2.1f).UsesPlace("Climb up").Waits(1.5f);
        pilot.Fetches(Book).UsesPlace("Climb down");
        // The third book is carried down from the attic, and the cat must count as being in the
        // house again before it is smashed.
        Assert.Equal("House", Hub.environment.PlaceOf(Cat.Position)!.name);
        return pilot.Waits(1).BeginsFilm().Shows().Smashes().Shows();

        static bool InTheAir() => Cat.m_Jumping;
    }

    public static Pilot ScaresTheDog(Pilot pilot)
    {
        // Leaves the dog stunned, or fails if that takes longer than 2 seconds after the throw.
        pilot
            .Fetches(Mug)
            .Follows(Hub.DogAI, () => Vector3.Distance(Dog.Position, Cat.Position) < 1.8f)
            .AimsAt(() => Dog.Position + Cat.Object.Right * 0.7f - Vector3.UnitY * 0.4f);
        return pilot.Throws().WaitsUntil(() => Dog.isStun, 2);
    }

    public static Pilot Blames(Pilot pilot)
    {
        // The cat has to hide after stunning the dog, and it is still in the box when this
        // returns. A caller that wants to walk on has to press Come out first, as BadDog does.
        ScaresTheDog(pilot).AimsAt(() => Dog.Position + Vector3.UnitY * 0.3f).Waits(0.4f).Shows().SlipsIntoABox();
        return pilot.WaitsUntil(() => Hub.eventCamera.isTransitioning, 25);
    }

    static Pilot BadDog(Pilot pilot)
    {
        Blames(pilot).Waits(1.4f).Watches(4.8f, frames: 5).Sees("vases (0/2)").Presses("Come out");
        return pilot.Fetches(Vase).Smashes().Fetches(Vase).Smashes().Shows();
    }

    static Pilot HighScore(Pilot pilot)
    {
        pilot.UsesPlace("Play for free").Sees("Watch him").Waits(0.6f).Presses("Back").Sees("calms down (0/3)");
        // Back from the arcade game, the screen must not be left upright.
        Assert.False(Screen.IsPortrait);
        pilot.BeginsFilm();
        // The first time, the frames show the hit itself; after that, they show later moments of the film.
        foreach (var (seconds, frames) in new[] { (1.3f, 2), (2, 1), (2.7f, 1) })
            pilot.WaitsTillSheIsCalm().Waits(0.7f).Fetches(Ball, Mug, Pot).PeltsHer().Waits(0.25f).Watches(seconds, frames);
        // Three hits fill the count of three. She has to be calm before each one, so the loop
        // starts with that wait, and the last hit leaves her angry.
        return pilot;
    }
}
