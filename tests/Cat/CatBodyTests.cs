/*
 * Plays short scenes with the cat and checks where it ends up and what it holds. Each test starts
 * a level through Kitten.Plays, puts the cat or a thing in place by writing its position, acts
 * through the pilot's chained calls, and then reads the outcome from the game's own objects. The
 * level must be started first, because Cat, Hub, Picker and Ui are reached statically and the
 * set-up changes the running level. The waits between the steps are game time that the physics
 * needs to settle.
 */
using Whiskrun;
using static ItemsEnums;
using static Whiskrun.InCatGame;

namespace Tests;

/// How the cat jumps, carries things and throws them.
public class CatBodyTests : Playing
{
    /// <summary>
    /// The from values are where the cat starts on the floor, and the at values with the height are
    /// the point it aims for.
    /// </summary>
    [Theory]
    [InlineData("a chair", 11.75, 21.9, 11.75, 20.6, 0.46)]
    [InlineData("the table", 12.3, 21.6, 12.3, 20, 0.75)]
    [InlineData("the counter, from close by", 13.9, 24.2, 13.9, 25, 0.88)]
    [InlineData("the counter, from afar", 13.9, 23.1, 13.9, 25, 0.88)]
    [InlineData("a side table", 4.3, 16.2, 5.45, 16.55, 0.58)]
    [InlineData("the coffee table", 3, 18.6, 3, 19.75, 0.42)]
    [InlineData("the piano", 1.3, 23.3, 0.3, 23.6, 0.7)]
    public void A_jump_with_the_key_held_ends_on_the_furniture(string what, float fromX, float fromZ, float atX, float atZ, float height)
    {
        var pilot = Kitten.Plays(3, saved: () => ConstantCat.VGPTime = 900);
        // Neither she nor the things lying about can disturb the jump or its measured end.
        Hub.PowerupsInEnv.Active = Hub.teacher.Active = false;
        Cat.Position = new(fromX, 0.02f, fromZ);

        pilot.Waits(0.3f).JumpsAt(new(atX, height, atZ), () => Cat.m_Jumping).Waits(0.5f);

        // Only the height is checked, with 5 cm to spare: for the table at 0.75 the cat must be
        // above 0.70.
        Assert.True(Cat.Position.Y > height - 0.05f, $"It missed {what}, and stands at {Cat.Position:0.00}");
    }

    /// <summary>
    /// The cat starts at different distances and looks level or up, with no key, forwards or
    /// sideways held, and must still land at the promised height.
    /// </summary>
    [Theory, Film("cat-jump-{0}-{1}-{2}")]
    [InlineData(22.4f, 0, Key.None)]
    [InlineData(22.4f, 12, Key.None)]
    [InlineData(22.4f, 12, Key.W)]
    [InlineData(21.8f, 25, Key.W)]
    [InlineData(21.5f, 25, Key.None)]
    [InlineData(21.5f, 25, Key.A)]
    public void A_jump_lands_where_the_sign_hangs(float fromZ, float looksUp, Key held)
    {
        var pilot = Kitten.Plays(3, saved: () => ConstantCat.VGPTime = 900);
        Hub.PowerupsInEnv.Active = Hub.teacher.Active = false;
        Cat.Object.MoveTo(new(12.3f, 0.02f, fromZ), Turn.Yaw(180));
        // Looking up is a negative pitch, so 25 degrees up becomes -25.
        Cat.m_MouseLook.Pitch = -looksUp;
        pilot.Waits(0.6f).BeginsFilm().Shows();
        // The place is read before the jump, since the aim may change once the cat moves.
        var place = Cat.jumpAim.Place!.Value;

        if (held != Key.None)
            Hand.Hold(held);
        pilot.Presses(Key.Space).Waits(0.3f).Shows().Waits(0.7f).Shows();

        Assert.InRange(Cat.Position.Y, place.Y - 0.03f, place.Y + 0.03f);
    }

    /// <summary>
    /// A spot passes without any sign, but the cat must be able to walk backwards out of it either
    /// way.
    /// </summary>
    [Theory]
    [InlineData(12.75f, 13.75f, 0)] // between two dining chairs, with the cat's head just under the table's edge
    [InlineData(13, 16.25f, 180)]
    [InlineData(13.5f, 13.75f, 270)]
    [InlineData(10.69f, 14, 270)] // at the sideboard, below its shelves
    [InlineData(14, 13.25f, 0)] // behind the back of a chair
    public void The_jump_sign_shows_only_where_the_cat_gets_to_and_between_chairs_it_can_back_out(float x, float z, float yaw)
    {
        var pilot = Kitten.Plays(3, saved: () => ConstantCat.VGPTime = 900);
        Hub.PowerupsInEnv.Active = Hub.teacher.Active = false;
        Cat.Object.MoveTo(new(x, 0.02f, z), Turn.Yaw(yaw));
        pilot.Waits(0.3f);

        if (Cat.jumpAim.Place is { } place)
        {
            pilot.Presses(Key.Space).Waits(1.2f);
            Assert.True(Vector3.Distance(Cat.Position, place) < 0.35f, $"It was to get to {place:0.00}, and is at {Cat.Position:0.00}");
        }
        // Measured after the jump, if there was one, so that only the steps backwards count. Less
        // than 0.3 would mean that it is wedged in.
        var before = Cat.Position;
        pilot.Holds(Key.S, 0.8f);
        Assert.InRange(Vector3.Distance(Cat.Position, before), 0.3f, 3);
    }

    [Theory]
    [InlineData(23.4f)]
    [InlineData(22.9f)]
    public void From_the_rack_beside_the_fridge_a_jump_crosses_the_gap(float z)
    {
        var pilot = Kitten.Plays(3, saved: () => ConstantCat.VGPTime = 900);
        Hub.teacher.Active = false;
        Cat.Object.MoveTo(new(10.27f, 1.75f, z), Turn.Yaw(180));

        pilot.Waits(0.6f).Presses(Key.Space).Sees("attic (0/3)", within: 3);

        Assert.DoesNotContain("Bonk", Ui.toast.toast_Text.Text);
    }

    /// <summary>
    /// The bounds are whole numbers and the upper ones are excluded: 1 to 16 gives an x from 1 to
    /// 15.
    /// </summary>
    [Theory]
    [InlineData(0, 1, 16, 13, 25)]
    [InlineData(3.2f, 6, 11, 10, 25)]
    [InlineData(-9.6f, 3, 7, 12, 17)]
    public void Wild_jumping_ends_neither_outdoors_nor_in_a_corner_without_a_way_out(float floor, int west, int east, int south, int north)
    {
        var pilot = Kitten.Plays(3, saved: () => ConstantCat.VGPTime = 9000);
        Hub.teacher.Active = false;
        // The fixed seed repeats the same places and turns on each run, so a failure can be
        // replayed.
        Random dice = new(1);
        var tried = 0;
        for (var tries = 0; tries < 40; tries++)
        {
            Cat.Position = Navigation.Nearest(new(dice.Next(west, east), floor, dice.Next(south, north)), 3)!.Value;
            // Skips the cellar stairs, which are walkable but closed off.
            if (floor >= 0 && !Navigation.Path(ThisLevel.teacherSpawnPoint.Position, Cat.Position, []))
                continue;
            tried++;
            var heading = dice.Next(360);
            // Each leap turns up to 70 degrees from the last heading, so the cat roams instead of
            // hopping on the spot.
            for (var jumps = 0; jumps < 5; jumps++)
                Leaps(heading += dice.Next(-70, 71));
            var corner = Cat.Position;
            Assert.True(CatMonkey.IsIndoors(corner), $"It got to {corner:0.0}");
            // Steps of 135 degrees reach all eight compass directions before repeating: 0, 135,
            // 270, 45, 180, 315, 90, 225. One leap that ends over 1 away from the corner is
            // enough.
            Assert.True(Enumerable.Range(0, 8).Any(way => Vector3.Distance(Leaps(way * 135), corner) > 1), $"It is stuck at {corner:0.0}");
        }
        // Guards against a test that skips nearly everything: at least half of the 40 places must
        // have been tried.
        Assert.InRange(tried, 20, 40);

        Vector3 Leaps(int yaw)
        {
            Cat.Rotation = Turn.Yaw(yaw);
            Cat.m_Jump = true;
            pilot.Holds(Key.W, 0.9f);
            return Cat.Position;
        }
    }

    [Fact]
    public void The_cat_can_take_what_lies_at_its_feet_without_looking_at_it()
    {
        var pilot = Kitten.Plays(1);
        var mug = Kitten.Nearest(Mug);
        Cat.Object.MoveTo(mug.Position - Vector3.UnitZ * 0.3f, Quaternion.Identity);
        pilot.Waits(0.3f).Presses("Pick up").Waits(0.1f);
        Assert.Equal(mug, Picker.pickedItem);
    }

    [Fact]
    public void A_click_throws_and_a_long_press_does_not()
    {
        var pilot = Kitten.Plays(1).Fetches(Mug);

        // A drag that starts and ends at one point is a press held for a second.
        pilot.Drags(new Vector2(600, 300), new Vector2(600, 300), seconds: 1);
        Assert.True(Picker.m_Pick);

        pilot.Clicks(new Vector2(600, 300));
        Assert.False(Picker.m_Pick);
    }

    [Fact]
    public void Only_her_last_china_and_what_flew_out_of_reach_are_put_back()
    {
        var pilot = Kitten.Plays(1);
        var wool = Kitten.Nearest(Ball);
        var woolsPlace = wool.Position;
        Hub.teacher.Active = false;

        var first = Kitten.Nearest(Mug);
        pilot.Fetches(first).Smashes().Waits(12);
        Assert.False(first.Object.Active);
        // The first mug is inactive by now, so this finds another one.
        var mug = Kitten.Nearest(Mug);
        var mugsPlace = mug.Position;
        pilot.Fetches(mug).Smashes();
        pilot.Fetches(wool).Throws();
        wool.Position = new(10.4f, 2, 22.25f);
        // Without this, the speed of the throw would carry the wool on from the spot where it is
        // put.
        wool.body.Velocity = wool.body.Spin = default;
        pilot.Waits(12);

        Assert.Equal((false, true), (first.Object.Active, mug.Object.ActiveInScene));
        Assert.Equal(0, Vector3.Distance(mug.Position, mugsPlace), 0.05);
        Assert.Equal(0, Vector3.Distance(wool.Position, woolsPlace), 0.05);
    }

    [Fact]
    public void A_second_hit_counts_only_when_she_has_calmed_down()
    {
        var pilot = Kitten.Plays(1);
        // With three hits needed, the first cannot complete the task, and a wrongly counted second
        // would show as 2.
        ThisLevel.Current!.needed = 3;

        pilot.Fetches(Mug).PeltsHer().WaitsUntil(() => Ui.IsPlayed).Fetches(Ball).PeltsHer().Sees("Too cross");

        Assert.Equal(1, ThisLevel.Current.done);
    }

    [Fact]
    public void A_wrong_code_keeps_the_strongbox_shut()
    {
        var pilot = Kitten.Plays(3);
        ThisLevel.Count(TaskKind.ClimbFridge);

        pilot.UsesPlace("Try the lock").Presses(Key.D9).Presses(Key.D9).Presses(Key.D9).Presses(Key.D9).Sees("Wrong").Presses(Key.Escape);

        var codeLock = World.Find<CentralLock>()!;
        // The code has four different digits from 1 to 8, so 9999 can never open the lock by luck.
        Assert.Matches(@"^(?!.*(.).*\1)[1-8]{4}$", codeLock.code.ToString());
        pilot.AimsAt(() => codeLock.Position + Vector3.UnitY * 0.1f).Waits(0.3f);
        Assert.Null(Picker.Offered);
        Assert.False(Ui.isGamePaused);
    }
}
