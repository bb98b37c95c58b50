/*
 * Plays the cat into moments when much is written on the screen, and checks the places of the
 * texts there. AssertRoom does the general check: it takes the labels that the pilot can read and
 * demands a gap between each two of them. The other tests compare single messages, buttons or
 * arrows. Many checks must hold over time, so they are repeated after short waits, over a grid of
 * view angles, or in the pilot's AfterStep.
 */
using Whiskrun;
using static ItemsEnums;
using static Whiskrun.InCatGame;

namespace Tests;

/// Nothing that is written on the screen covers anything else that is written there.
public class CatNotesTests : Playing
{
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(4)]
    public void While_a_level_begins_each_text_has_room(int level)
    {
        var pilot = Kitten.Plays(level, isTaught: false);
        // 16 waits of half a second cover the first eight seconds of play.
        for (var i = 0; i < 16; i++)
            AssertRoom(pilot.Waits(0.5f));
    }

    [Fact]
    public void In_a_chase_the_sign_over_the_box_covers_no_text_wherever_the_cat_looks()
    {
        var pilot = CatLevelTests.AsksForABox();
        var box = World.Find<HintTrail>()!.Target!;
        // The button that offers to hide is running only close to a box, so the walk ends beside
        // it.
        pilot.Follows(box.Object, () => Hub.hiding.hideButton!.IsRunning);
        Teacher.StopAI();
        var seen = 0;
        // Six heights, from -0.5 to 0.75, times nine turns, from -40 to 40 degrees, make 54 views.
        for (var up = -0.5f; up < 1; up += 0.25f)
        for (var yaw = -40; yaw <= 40; yaw += 10)
        {
            // Y is dropped before the turn, so that the height of the view comes from up alone.
            var way = Vector3.Transform((box.Position - Cat.Position) with { Y = 0 }, Turn.Yaw(yaw));
            pilot.AimsAt(() => Cat.Head.Position + Vector3.Normalize(way) + up * Vector3.UnitY).Waits(0.1f);
            seen += box.arrow.Active ? 1 : 0;
            AssertRoom(pilot);
        }
        // 54 views can't exceed 100, so the lower bound is the one that counts: the sign must have
        // shown in at least ten views, or the checks above prove little.
        Assert.InRange(seen, 10, 100);
    }

    [Fact]
    public void The_arrow_over_the_box_points_at_it_even_if_the_sign_has_moved()
    {
        var pilot = CatLevelTests.AsksForABox();
        Teacher.StopAI();
        var box = World.Find<HintTrail>()!.Target!;
        var arrow = box.arrow.Child("Picture")!;
        var moved = 0;
        for (var up = -0.5f; up < 1; up += 0.25f)
        for (var yaw = -40; yaw <= 40; yaw += 10)
        {
            var ahead = Vector3.Transform((box.Position - Cat.Position) with { Y = 0 }, Turn.Yaw(yaw));
            pilot.AimsAt(() => Cat.Head.Position + Vector3.Normalize(ahead) + up * Vector3.UnitY).Waits(0.1f);
            if (!box.arrow.Active || WidgetLayer.PlaceOf(arrow) is not var (middle, size))
                continue;
            var seen = Camera.Main!.ToScreen(box.Position);
            var way = new Vector2(seen.X, seen.Y) - middle;
            // Closer than the arrow's own height, the direction to the box says little, and a sign
            // that has hardly been shifted is not the case under test.
            if (way.Length() < size.Y || box.arrow.Get<Canvas>()!.Shift.Length() < size.Y)
                continue;
            moved++;
            // Without a turn, the arrow points down. Angles count anticlockwise.
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(arrow.LocalAngles.Z));
            // Both vectors have length 1, so their dot product is the cosine of the angle between
            // them: 0.95 allows about 18 degrees, and 1.01 leaves room for rounding.
            Assert.InRange(Vector2.Dot(Vector2.Normalize(way), new(sin, cos)), 0.95f, 1.01f);
        }
        // If each view had been skipped, the loop would have checked nothing.
        Assert.NotEqual(0, moved);
    }

    [Fact]
    public void Below_a_balloon_only_one_note_at_a_time_says_to_blow()
    {
        var pilot = CatLevelTests.Hinted(2, task: 1);
        Cat.Position = new(4.4f, 0.02f, 17.2f);
        pilot.Fetches(Blower);
        Cat.Position = new(4.4f, 0.02f, 18.6f);
        // Only balloons at exactly Z 19 stay, where the cat aims below, so that no other balloon
        // can add a note.
        foreach (var other in World.FindAll<Balloon>().Where(each => each.Position.Z != 19))
            other.Object.Active = false;
        // Set before the cat looks up, so that the moments in which one note takes over from
        // another are checked too.
        pilot.AfterStep = () => Assert.InRange(pilot.Reads.Count(text => text.EndsWith("and blow!")), 0, 1);

        pilot.AimsAt(() => new(4.4f, 2.5f, 19)).Sees("Its hot air", within: 2).Waits(1).Sees("It is up there.", within: 9);
    }

    [Fact]
    public void The_message_that_says_how_to_throw_goes_with_the_throw()
    {
        const string ToThrow = "Click, or press Q, to throw";
        var pilot = CatLevelTests.Hinted(4, task: 0).Fetches(Ball).Presses("Hint").Sees(ToThrow, within: 1);

        pilot.Throws().Waits(0.1f);

        Assert.DoesNotContain(ToThrow, pilot.Reads);
    }

    [Fact]
    public void In_a_box_a_message_leaves_the_way_out_uncovered()
    {
        var pilot = CatLevelTests.Hinted(3, task: 1);
        // Goes on until no clothes are left, since each use of the place may leave others hanging.
        while (World.Find<Clothes>() != null)
            pilot.UsesPlace("Pull it down").Waits(0.7f);
        pilot.Fetches(Book);
        var exit = World.FindAll<HidingSpot>().MinBy(spot => Vector3.Distance(spot.Position, Cat.Position))!.spawnPoint;
        pilot.Follows(exit, () => Hub.hiding.hideButton!.IsRunning);

        pilot.Presses("Hint").Sees("Click, or press Q, to throw", within: 1);
        AssertRoom(pilot);
        pilot.Presses("Hide").Sees("Come out", within: 1);

        // Asked again once the cat is inside: the message must still be up, or comparing its place
        // with the button's would mean nothing.
        Assert.Contains("Click, or press Q, to throw", pilot.Reads);
        var (message, size) = WidgetLayer.PlaceOf(Ui.toast.Object)!.Value;
        var (button, room) = WidgetLayer.PlaceOf(Hub.hiding.unhideButton!.Object)!.Value;
        // The message must lie below the button by at least half of both heights: with heights of
        // 40 and 60, the middles must be 50 or more apart.
        Assert.InRange(message.Y - button.Y, (size.Y + room.Y) / 2, Screen.Height);
    }

    static void AssertRoom(Pilot pilot)
    {
        var texts = World
            .FindAll<Label>()
            .Where(label => label is { IsRunning: true, Text.Length: > 0 } && pilot.Reads.Contains(label.Text))
            .Select(label => (label, Place: WidgetLayer.PlaceOf(label.Object)))
            .Where(each => each.Place != null)
            .ToList();
        foreach (var (one, place) in texts)
        foreach (var (other, otherPlace) in texts)
        {
            // Labels with equal text are not compared, which also leaves out a label paired with
            // itself.
            if (one == other || one.Text == other.Text)
                continue;
            // Gap between the edges on each axis, negative where they overlap. Two texts collide
            // only if both gaps are negative: middles 100 across and 10 down apart, with sizes 80
            // by 20 and 60 by 20, give (30, -10), which is fine.
            var apart = Vector2.Abs(place!.Value.Middle - otherPlace!.Value.Middle) - (Room(one) + Room(other)) / 2;
            Assert.True(MathF.Max(apart.X, apart.Y) >= 0, $"\"{one.Text}\" and \"{other.Text}\" overlap");
        }

        static Vector2 Room(Label label)
        {
            var (width, scale) = (label.Get<Rect>()!.Size.X, label.InParents<Canvas>()!.Scale);
            // The size of the text itself, not of its frame, which may be much larger. A text 250
            // wide in a frame of 100 with letters of 20 counts as 100 by 3 × 20 = 60, before the
            // scale of the canvas.
            return new Vector2(MathF.Min(width, label.TextWidth), MathF.Ceiling(label.TextWidth / width) * label.Size) * scale;
        }
    }
}
