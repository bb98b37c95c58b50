/*
 * Checks how parts of the pin puzzles behave: pins, lifts, liquids, voices and the camera. A test
 * loads a puzzle through Pilot.Puzzles, or puts a lone object into the world through Pilot.Among,
 * then drives it with pulls, drags and waits and reads the state of the live objects. Shaft and
 * Count search the world as it is at that moment, so they only make sense once the puzzle is
 * loaded. Puzzles 10 to 12 are used for the older classes, such as Pin and GameManager_Old, which
 * have state of their own.
 */
using PullTheString;

namespace Tests;

/// What single pieces of the puzzles do, apart from winning and losing.
public class PinPiecesTests
{
    /// <summary>
    /// A wrong number fails here with a null reference, since the ! only quiets the compiler.
    /// Nothing here checks that the shaft has a T.
    /// </summary>
    static T Shaft<T>(int number)
        where T : class => World.WithName($"Shaft {number}")!.Get<T>()!;

    static int Count(string tag) => Drops.All.Count(drop => drop.Tag == tag);

    [Fact]
    public void A_pin_waits_for_its_key_and_stays_where_it_was_however_often_it_is_rattled()
    {
        var pilot = Pilot.Puzzles(2);
        var (waiting, frozen) = (Shaft<PinHandler>(3), Shaft<PinHandler>(2));
        var place = waiting.Position;
        // Pin 3 is pulled three times without its key. The place is compared exactly, so a pin
        // that crept a little with each pull would fail.
        pilot.Pulls(["3", "3", "3"], pause: 0.1f).Waits(seconds: 1);
        Assert.Equal((PinState.CLOSE, place), (waiting.pinState, waiting.Position));

        // The order matters: 3 stayed shut on its own and opens only now that 1 went before it.
        // Pin 2 is pulled between them and must still end as LOCK.
        pilot.Pulls(["1", "2", "3"], pause: 0.1f);
        Assert.Equal((PinState.LOCK, PinState.OPEN), (frozen.pinState, waiting.pinState));
    }

    [Fact]
    public void A_lift_freezes_its_pins_until_it_is_back_at_rest()
    {
        var pilot = Pilot.Puzzles(4);
        var lift = World.Find<PinSlider>()!;
        var boy = References.Person(PullTheString.Characters.JORY);
        var start = boy.Position.Y;
        // The boy's height was read before the drag, so the range below measures how far the lift
        // carried him: at least 0.2 and at most 2.
        pilot.Drags(lift.Name, new Vector2(0, -80), seconds: 0.6f);
        Assert.Equal(PinState.LOCK, Shaft<PinHandler>(1).pinState);
        Assert.InRange(boy.Position.Y - start, 0.2f, 2);

        // The same distance back. The pin must go from LOCK to CLOSE, which means shut but free to
        // be pulled, not to OPEN.
        pilot.Drags(lift.Name, new Vector2(0, 80), seconds: 1.5f);
        Assert.Equal(PinState.CLOSE, Shaft<PinHandler>(1).pinState);
    }

    [Fact]
    public void Older_pins_stay_shut_while_they_are_locked_or_frozen()
    {
        Pilot.Puzzles(10).Pulls(["2"]);
        Assert.False(Shaft<LockedPin>(2).isOpen);
        // Each load replaces the puzzle before it, so Shaft now finds the pins of puzzle 11 and no
        // longer those of 10.
        Pilot.Puzzles(11).Pulls(["1"]);
        Assert.False(Shaft<Platform>(1).isOpen);
        Pilot.Puzzles(12).Pulls(["1", "2"], pause: 0.2f);
        Assert.False(Shaft<Pin>(2).isOpen);
    }

    [Theory]
    [InlineData(true, 0.1f)]
    [InlineData(false, 1.1f)]
    public void An_older_pin_sends_the_teacher_after_its_child_once_he_has_landed(bool isOnGround, float after)
    {
        var pilot = Pilot.Puzzles(10);
        var boy = World.Find<Jory>()!;
        boy.isCharacterOnground = isOnGround;
        Shaft<Pin>(1).destinedObject = boy;
        pilot.Presses(Key.D1);
        // Read straight after the press: on the ground he counts as caught at once, in the air not
        // yet. After the wait, 0.1 or 1.1 seconds, the flag must be up in both cases.
        Assert.Equal(isOnGround, GameManager_Old.instance!.isPlayerCaught);
        pilot.Waits(after);
        Assert.Equal((true, boy.Object), (GameManager_Old.instance.isPlayerCaught, World.Find<PullTheString.Teacher>()!.destinationPoint));
    }

    [Fact]
    public void An_older_pins_action_sends_the_teacher_to_pick_up_her_prank()
    {
        var pilot = Pilot.Puzzles(10);
        var she = World.Find<PullTheString.Teacher>()!;
        // One object plays three parts: what she hides, where she goes for it and what she
        // collects. It lies one unit from her, so the walk is short.
        var bait = she.ObjectToHide = she.prankPoint = World.Place(new(), she.Position - Vector3.UnitX);
        bait.Add(new ObjectCollector { ObjectId = 1 });
        // ObjectId 1 has to switch on the hand item at index 1. The item at index 0 is there to
        // show that the others stay off.
        she.handItems = [new() { Active = false }, new() { Active = false }];
        she.isMoving = she.hasObjectToHide = true;
        var pin = Shaft<Pin>(1);
        pin.dependentCharacters = [she];
        pin.dependentCharactersReact = [true];
        // Runs the pin's action directly, without a pull, so the result depends only on the
        // characters given above.
        pin.action();
        pilot.EndsPuzzle(GameState.LEVEL_COMPLETE);
        Assert.Equal((false, false, true), (bait.Active, she.handItems[0].Active, she.handItems[1].Active));
    }

    [Theory]
    [InlineData(PinState.OPEN)]
    [InlineData(PinState.CLOSE)]
    public void A_lift_that_arrives_is_open_only_after_the_one_before_it_and_locks_the_next(PinState before)
    {
        var pilot = Pilot.Puzzles(4);
        var lift = World.Find<PinSlider>()!;
        // The neighbours are bare sliders that exist only in these lists. The state of the one
        // before is both the input and the expected result: with CLOSE before it, the lift must
        // end as CLOSE although it was pulled.
        lift.preDependantSlider = [new() { SliderState = before }];
        lift.postDependantSlider = [new()];
        pilot.Pulls(["L"], pause: 0.1f);
        Assert.Equal((before, PinState.LOCK), (lift.SliderState, lift.postDependantSlider[0].SliderState));
    }

    [Fact]
    public void Each_drop_of_water_and_lava_becomes_exactly_one_stone()
    {
        var pilot = Pilot.Puzzles(3);
        // Counted before the pull. With 20 drops of water and 30 of lava there must be 50 stones
        // and 50 drops in all afterwards, so no liquid is left over and no drop is lost or added.
        var drops = Count(PinTags.Water) + Count(PinTags.Lava);
        pilot.Pulls(["1"], pause: 12);
        Assert.Equal((drops, drops), (Count(PinTags.Stone), Drops.All.Count));
        Assert.True(Drops.AreAtRest);
    }

    [Fact]
    public void Water_finds_its_level()
    {
        Pilot.Puzzles("Bath time").Pulls(["1", "2"], pause: 6);
        // Drops at or left of -0.78 are ignored, and the rest are split at 0.26 into two sides.
        // The order of the groups doesn't matter, as only the difference of their mean heights is
        // checked. If one side stayed empty, middles[1] would throw.
        var middles = Drops
            .All.Where(drop => drop.Position.X > -0.78f)
            .GroupBy(drop => drop.Position.X > 0.26f)
            .Select(side => side.Average(drop => drop.Position.Y))
            .ToArray();
        Assert.Equal(middles[0], middles[1], tolerance: 0.1f);
    }

    [Fact]
    public void Two_paints_take_on_each_others_colour()
    {
        var pilot = Pilot.Puzzles("The bait");
        // Keeps each drop's red value as a plain number, so later mixing can't change it. One drop
        // that has moved by more than 0.03 is enough to pass. A drop that first appeared after
        // this line would throw in the lookup.
        var before = Drops.All.ToDictionary(drop => drop, drop => drop.Color.R);
        pilot.Pulls(["3", "1", "2"]);
        Assert.Contains(Drops.All, drop => MathF.Abs(drop.Color.R - before[drop]) > 0.03f);
    }

    [Fact]
    public void A_drop_with_a_life_time_shrinks_and_stops_acting()
    {
        var drop = new SceneObject();
        drop.Add<Drop>();
        var life = drop.Add(
            new MetaballParticleClass
            {
                LifeTime = 2,
                ScaleDown = true,
                endSize = 0.2f,
            }
        );
        // The two waits lie on either side of the life time of 2: still active at 1.8 seconds, no
        // longer at 2.2. It stops while its scale is still well above endSize.
        var pilot = Pilot.Among(drop).Waits(1.8f);
        Assert.True(life.Active);
        pilot.Waits(0.4f);
        Assert.False(life.Active);
        Assert.InRange(drop.LocalScale.X, 0.5f, 0.6f);
    }

    [Fact]
    public void A_looping_mover_rests_a_turn_at_its_first_point()
    {
        var mover = new SceneObject();
        mover.Add(
            new GenericWaypoint
            {
                waypoints = [.. Enumerable.Range(1, 3).Select(x => new PullTheString.Waypoints(new() { LocalPosition = new(x, 0, 0) }))],
            }
        );
        var pilot = Pilot.Among(mover);
        var visited = new List<float>();
        while (visited.Count < 7)
        {
            pilot.Waits(seconds: 1);
            // The position is rounded, as the mover may be a little off a point when the second is
            // over. A round takes four samples, 1, 1, 2, 3, so seven show a whole round and the
            // double rest at the start of the next.
            visited.Add(MathF.Round(mover.Position.X));
        }
        Assert.Equal([1, 1, 2, 3, 1, 1, 2], visited);
    }

    [Fact]
    public void Events_of_a_level_take_people_away_and_let_her_laugh_with_the_sound_off()
    {
        var pilot = Pilot.Puzzles(2);
        var girl = References.Person(PullTheString.Characters.WELNA);
        // The delay of 1 second is checked from both sides: she is there after 0.8 seconds and
        // gone after 1.2.
        World.Place(new()).Add(new turnOffTheCharacter { character = [PullTheString.Characters.WELNA], delayToTurnOff = 1 });
        pilot.Waits(0.8f);
        Assert.True(girl.Active);
        pilot.Waits(0.4f);
        Assert.False(girl.Active);

        // Switched off before the call, as the claim is that the source plays all the same. How
        // loud it is isn't checked.
        PreferenceHandler.IsSoundOn = false;
        AudioManagerRaveZedAve.instance!.playTeacherDialouges();
        Assert.True(AudioManagerRaveZedAve.instance.Get<AudioSource>()!.IsPlaying);
    }

    [Fact]
    public void A_puzzle_is_rung_in_and_she_laughs_when_it_is_lost()
    {
        var pilot = Pilot.Puzzles(2);
        var source = AudioManagerRaveZedAve.instance!.Get<AudioSource>()!;
        Assert.True(source.IsPlaying);
        // The opening sound has to end first. Otherwise the last wait would be over at once,
        // without any laugh.
        pilot.WaitsUntil(() => !source.IsPlaying).Pulls(["1"], pause: 0.1f).WaitsUntil(() => source.IsPlaying, within: 10);
    }

    [Fact]
    public void She_talks_to_herself_again_and_again()
    {
        var pilot = Pilot.Puzzles(2);
        var voice = SoundsManager.Instance!.dialoguesAudioSource;
        for (var line = 0; line < 3; line++)
            pilot.WaitsUntil(() => voice.IsPlaying, within: 10).WaitsUntil(() => !voice.IsPlaying, within: 10);
    }

    [Fact]
    public void A_locked_pin_can_be_set_free_after_a_while()
    {
        var pilot = Pilot.Puzzles(2);
        var pin = Shaft<PinHandler>(1);
        pin.LockPin();
        // The first pull comes well within the 2 seconds and must find the pin locked. The second
        // comes after them and must open it, without any other call to free the pin.
        pin.DelayResetPinStatus(2);

        pilot.Pulls(["1"], pause: 0.1f);
        Assert.Equal(PinState.LOCK, pin.pinState);
        pilot.Waits(seconds: 2).Pulls(["1"], pause: 0.1f);
        Assert.Equal(PinState.OPEN, pin.pinState);
    }

    [Fact]
    public void An_older_teacher_paces_between_her_limits_until_a_pin_turns_against_the_boy()
    {
        var pilot = Pilot.Puzzles(10);
        var she = World.Find<PullTheString.Teacher>()!;
        var start = she.Position.X;
        (she.canMoveRandom, she.movSpeed, she.xMinLimit, she.xMaxLimit) = (true, 1, start - 0.3f, start + 0.3f);
        var places = new List<float>();
        // Notes her offset from the start after each step, because her place at the end wouldn't
        // show how far she went. It is taken off again after the two seconds.
        pilot.AfterStep = () => places.Add(she.Position.X - start);

        pilot.Waits(seconds: 2).AfterStep = null;
        // The tolerance lets a step end a little short of a limit or past it: the lowest offset
        // may lie between -0.37 and -0.23.
        Assert.Equal(-0.3f, places.Min(), 0.07f);
        Assert.Equal(0.3f, places.Max(), 0.07f);

        she.action(false);
        World.Find<Jory>()!.action(false);
        pilot.EndsPuzzle(GameState.LEVEL_FAILED);
    }

    [Fact]
    public void The_picture_of_the_liquids_is_made_again_when_it_is_lost_and_can_be_turned_over()
    {
        var pilot = Pilot.Puzzles(3);
        var sheet = ResizeQuadEffectController.instance!;
        var liquid = sheet.Get<Model>()!.Material!;
        var before = liquid.Picture;

        // The material and the camera must both get the new picture. If only one did, the sheet
        // would show a picture that the camera no longer draws.
        sheet.AboutToRebuildAll();
        pilot.Waits(0.1f);
        Assert.NotSame(before, liquid.Picture);
        Assert.Same(liquid.Picture, sheet.EffectCamera.Target);

        // Called twice in a row, and only the outcome of the last call counts: after 7 the
        // picture's Y scale is -1.
        ResizeQuadEffectController.RebuildTextures(1);
        ResizeQuadEffectController.RebuildTextures(7);
        Assert.Equal(-1, liquid.PictureScale.Y);
    }

    [Fact]
    public void With_both_flags_up_an_older_level_is_won()
    {
        var pilot = Pilot.Puzzles(10);
        GameManager_Old.instance!.isPlayerCaught = true;
        // One flag alone gets a whole second to act before the other goes up, so they don't rise
        // in the same step.
        pilot.Waits(seconds: 1);
        GameManager_Old.instance.isLevelCompleted = true;
        pilot.EndsPuzzle(GameState.LEVEL_COMPLETE);
    }

    [Theory]
    [InlineData(379, 13.4f)]
    [InlineData(381, 12)]
    public void A_tall_window_sees_more(int width, float height)
    {
        var pilot = Pilot.Puzzles(1);
        // At a height of 721 the two widths lie on either side of a limit: 379 / 721 is about
        // 0.526 and gives 13.4, 381 / 721 is about 0.528 and gives 12. The scene is loaded again
        // after the change, so that it starts with this window, and both cameras must agree or the
        // liquids would be drawn at another scale than the board.
        Screen.Width = width;
        Screen.Height = 721;
        Scenes.Load(Utilities.GameplayScene);
        pilot.Waits(0.2f);
        Assert.Equal((height, height), (Camera.Main!.FlatHeight, ResizeQuadEffectController.instance!.EffectCamera.FlatHeight));
    }
}
