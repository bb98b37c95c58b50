using Whiskrun;
using static ItemsEnums;
using static Whiskrun.InCatGame;

namespace Tests;

/// What the hint shows: where it leads, what it marks, and how long it lasts.
public class CatHintTests : Playing
{
    [Fact]
    public void Once_the_ladder_is_down_the_hint_leads_up_it_and_to_the_book()
    {
        var pilot = SeeksBooks(inAttic: true);
        Cat.Position = new(7.9f, 3.22f, 21.5f);

        pilot.UsesPlace("Pull the cord").Waits(2.5f);
        Assert.False(Ui.buttons.placeButton.Active);
        FollowsThePrints(pilot).Sees("Climb up", within: 1).Presses("Climb up").Waits(1.5f);
        FollowsThePrints(pilot).Fetches(Book);
    }

    [Theory]
    [InlineData("the arcade machine")]
    [InlineData("a new start")]
    public void A_hint_lasts_until_the_level_is_won(string after)
    {
        var pilot = Kitten.Plays(1).Presses("Hint").Presses("Yes").WaitsUntil(() => ThisLevel.Current!.taskOnHint);

        if (after == "a new start")
            pilot.Presses("Pause").Presses("Again").Waits(2);
        else
            pilot.UsesPlace("Play for free").Sees("Watch him").Presses("Back").Sees("Throw something").Waits(2);

        Assert.Contains(Prints, print => print.Active);
        Assert.DoesNotContain("Watch an ad?", pilot.Presses("Hint").Waits(0.3f).Reads);
        ThisLevel.taskNo = ThisLevel.totalTasks;
        ThisLevel.EndIfDone();
        pilot.Collects().Presses("Again").Sees("Throw something").Waits(1);
        Assert.False(ThisLevel.Current!.taskOnHint);
    }

    [Theory]
    [InlineData(8.6f, 22)] // in the hall, below the attic's cord
    [InlineData(12, 23.3f)] // in the kitchen
    [InlineData(12.3f, 20)] // under the kitchen table
    [InlineData(11.6f, 20)] // and between its chairs
    public void The_prints_lead_to_the_book_with_the_shortest_way_and_the_cat_fits_through(float x, float z)
    {
        var pilot = SeeksBooks(inStudy: true, inAttic: true);
        Cat.Position = new(x, 0.02f, z);

        FollowsThePrints(pilot.Waits(0.6f));

        Assert.InRange(Vector3.Distance(Cat.Position, new(3.05f, 0, 14.6f)), 0, 1.5f);
    }

    [Theory]
    [InlineData(0, "What you need has been highlighted!")]
    [InlineData(180, "Follow the paw prints!")]
    public void The_hint_says_that_something_is_highlighted_only_if_the_cat_can_see_it(float turned, string says)
    {
        var pilot = Kitten.Plays(1, saved: () => PrefManager.isHintTutorialShown = false);
        Hub.PowerupsInEnv.Active = Hub.teacher.Active = false;
        PrefManager.isHintTutorialShown = false;
        var mug = Kitten.Nearest(Mug).Position;
        var away = Vector3.Transform(mug - Cat.Position, Turn.Yaw(turned));

        pilot.AimsAt(() => Cat.Head.Position + away with { Y = 0.1f }).Presses("Hint").Sees(says, within: 3);
    }

    [Fact]
    public void Only_one_thing_has_an_arrow_and_in_a_chase_it_is_a_box()
    {
        var pilot = CatLevelTests.Hinted(1, task: 1);
        var boxes = World.Find<HintTrail>()!.boxes;
        for (var i = 0; i < 12; i++)
            Assert.InRange(Arrows(pilot.AimsAt(Ahead(i * 30))).Count(), 0, 1);

        Hub.teacher.Active = true;
        Teacher.Position = new(3, 0, 17);
        pilot.Waits(0.5f);
        Teacher.HearsCrash();
        var seen = 0;
        pilot.Waits(0.6f);
        for (var i = 0; i < 12 && HintTrail.MustRun; i++)
            foreach (var mark in Arrows(pilot.AimsAt(Ahead(i * 30))))
            {
                Assert.Contains(mark, boxes);
                seen++;
            }
        Assert.NotEqual(0, seen);
        Assert.DoesNotContain(World.FindAll<PickableItem>(), item => item.IsHinted);

        static Func<Vector3> Ahead(float yaw) => () => Cat.Head.Position + Vector3.Transform(Vector3.UnitZ, Turn.Yaw(yaw));
        static IEnumerable<HintMark> Arrows(Pilot pilot) => World.FindAll<HintMark>().Where(mark => mark.arrow.Active);
    }

    [Fact]
    public void Each_press_of_the_hint_key_is_answered_at_once_while_she_rages()
    {
        var pilot = Kitten.Plays(1);
        var bubble = Guide.ChatBubbleParent;
        Cat.Position = new(14.8f, 0.02f, 23);
        Teacher.HearsCrash();
        pilot.Presses("Hint").Waits(0.3f).Presses("Hint").Waits(0.4f);
        Assert.InRange(bubble.LocalScale.X, 0.95f, 1.15f);

        // The bubble is already leaving again.
        pilot.Waits(1).WaitsUntil(() => bubble.LocalScale.X < 0.97f, 8);
        Assert.True(HintTrail.MustRun);
        pilot.Presses("Hint").Waits(0.4f);
        Assert.InRange(bubble.LocalScale.X, 0.95f, 1.15f);
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(1, 0)]
    [InlineData(1, 2)]
    [InlineData(2, 1)]
    public void The_washing_that_the_cat_looks_at_comes_down(int wanted, int beside)
    {
        var pilot = SeeksBooks();
        var washing = World.FindAll<Clothes>().OrderBy(each => each.Position.Z).ToList();
        Vector3 at = washing[wanted].Position,
            other = washing[beside].Position;
        // Comes from the wanted one, so that it reaches the other one last.
        Cat.Position = new(at.X - 0.6f, 0.02f, at.Z);
        pilot.Waits(0.3f);
        Cat.Position = new(at.X - 0.6f, 0.02f, (at.Z + other.Z) / 2);

        pilot.AimsAt(() => at with { Y = 0.5f }).Waits(0.2f).Presses("Pull it down").Waits(0.2f);

        Assert.Equal([washing[wanted]], washing.Where(each => !each.Object.Active));
    }

    static SceneObject[] Prints => World.Find<HintTrail>()!.prints;

    /// <summary>Begins with the search for her books, of which only some are left, and with its hint.</summary>
    static Pilot SeeksBooks(bool inStudy = false, bool inAttic = false)
    {
        var pilot = CatLevelTests.Hinted(3, task: 1);
        foreach (var book in World.FindAll<PickableItem>().Where(item => item.itemName == Book))
            book.Object.Active = book.Position.Y < -1 ? inAttic : book.Position.X < 4 && inStudy;
        if (!inAttic)
            World.Find<AtticDoorOpener>()!.mark.Hide();
        return pilot.Waits(0.5f);
    }

    static Pilot FollowsThePrints(Pilot pilot) =>
        pilot.FollowsTrail(() => Prints.Take(2).LastOrDefault(print => print.Active)?.Position).Waits(0.3f);
}
