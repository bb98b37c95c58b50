/*
 * Plays out pranks with the real controls and checks what follows: films, chases, being caught,
 * hiding, and the dog's tumbles. A test usually lets Kitten start a level and carry out the prank,
 * then waits for the game to reach a state within some seconds and asserts on Teacher, Dog, Cat or
 * Hub. Films take the controls away, so tests wait for Ui.IsFilming and then for Ui.IsPlayed
 * before they go on. Tests with a Film attribute also mark with BeginsFilm and Watches which
 * stretch is shown.
 */
using Whiskrun;
using static ItemsEnums;
using static Whiskrun.InCatGame;

namespace Tests;

/// What pranks do to her, to the dog and to the cat.
public class CatPrankTests : Playing
{
    [Fact, Film("cat-opening")]
    public void The_opening_film_ends_in_her_letter() =>
        Kitten.Plays(0, isTaught: false).BeginsFilm().Watches(11.3f, frames: 12).Sees("Dear Mr Ink");

    [Fact, Film("cat-caught")]
    public void A_cat_that_sits_still_after_a_crash_gets_the_bat_and_plays_on()
    {
        var pilot = Kitten.Plays(1).Fetches(Mug).PeltsHer().WaitsUntil(() => Ui.IsPlayed).BeginsFilm();

        pilot.WatchesUntil(() => Hub.isPlayerCaught, frames: 1).WaitsUntil(() => Ui.IsFilming).Watches(1.5f, frames: 5);
        var wall = Ahead(20)!.Value;
        // Moves the cat during the film to half a metre from a wall, the worst place to get the
        // controls back. The checks below demand a free view of two metres and room to walk.
        Cat.Object.Position = (wall.Point + wall.Normal * 0.5f) with { Y = Cat.Position.Y };
        pilot.WaitsUntil(() => Ui.IsPlayed).Waits(1);

        Assert.Null(Ahead(2));
        Assert.True(Vector3.Distance(Teacher.Position, Cat.Position) > 8);
        // A roll left over from the film would keep the player's view tilted.
        Assert.Equal(0, Cat.m_MouseLook.Roll);
        var before = Cat.Position;
        pilot.Holds(Key.W, 0.3f);
        Assert.True(Vector3.Distance(before, Cat.Position) > 0.3f);

        // Null means that nothing on the Default layer is in the way within that distance.
        static RayHit? Ahead(float metres) => Physics.Ray(Cat.Head.Position, Cat.Object.Forward, metres, Layers.Mask("Default"));
    }

    [Fact]
    public void A_cat_that_is_caught_at_her_feet_sees_her_upright()
    {
        // The saved action runs before the level loads, so the scene starts with this value
        // already set.
        var pilot = Kitten.Plays(1, saved: () => ConstantCat.VGPTime = 900).Fetches(Mug).PeltsHer().WaitsTillSheIsCalm();
        // Plays has marked this lesson as shown; it is cleared only now, so that the next press on
        // Hint meets it as new.
        PrefManager.isHintTutorialShown = false;
        pilot.Presses("Hint").Fetches(Mug).Smashes();

        pilot.Follows(Hub.teacher, () => Hub.isPlayerCaught);
        // Runs while the cat is being caught, since a wrong mark or a tilted view might last for a
        // few frames only.
        pilot.AfterStep = () =>
        {
            Assert.DoesNotContain(World.FindAll<HintMark>(), mark => mark.arrow.Active);
            var eye = Camera.Main!;
            // The line from chest to face on the screen must be steeper than 45 degrees: (10, -80)
            // passes, (80, -10) means that she lies on her side.
            var neck = eye.ToScreen(Teacher.face.Position) - eye.ToScreen(Teacher.chest.Position);
            Assert.True(MathF.Abs(neck.X) < MathF.Abs(neck.Y), $"Her neck points in the direction {neck:0} on the screen");
        };
        pilot.WaitsUntil(() => Ui.caughtOverlay.Active, 5);
    }

    [Theory]
    [InlineData(2)]
    [InlineData(1)]
    public void While_she_is_cross_a_hint_costs_nothing_and_leads_to_a_box_without_passing_her(int level)
    {
        // The two waits after the prank belong in this order. Waiting for play alone could end at
        // once, before the film has begun.
        var pilot = Kitten.Plays(level);
        (level == 2 ? pilot.Scratches(Hub.teacher) : pilot.Fetches(Mug).PeltsHer())
            .WaitsUntil(() => Ui.IsFilming)
            .WaitsUntil(() => Ui.IsPlayed);

        pilot.Presses("Hint").Sees("and hide", within: 3).Waits(0.5f);
        var prints = World.Find<HintTrail>()!.prints;
        // An empty object that serves as a moving goal, because Follows needs an object to walk
        // to.
        var next = World.Place(new SceneObject());
        // Puts the goal on the last visible one of the first six prints, so the cat walks the
        // trail bit by bit instead of taking its own way to the box. With no print visible, the
        // goal stays where it is.
        pilot.AfterStep = () => next.Position = (prints.Take(6).LastOrDefault(print => print.Active) ?? next).Position;
        pilot.Follows(next, () => Hub.hiding.hideButton!.IsRunning).Presses("Hide").WaitsUntil(() => IsHiding, 1).Waits(0.1f);

        // Getting into the box uncaught shows that the trail did not lead past her.
        Assert.False(Hub.isPlayerCaught);
        Assert.DoesNotContain(World.FindAll<HintMark>(), mark => mark.arrow.Active);
    }

    [Fact, Film("cat-gives-up")]
    public void She_gives_up_on_a_cat_in_a_box()
    {
        var pilot = Kitten.Plays(1).Fetches(Mug).PeltsHer().WaitsUntil(() => Ui.IsPlayed).SlipsIntoABox().BeginsFilm().Waits(1).Shows();

        pilot.WaitsUntil(() => Ui.IsFilming, 20).Watches(2.75f, frames: 9);
        // After giving up she must be back on her walk within two seconds, and the next check
        // makes sure that the film was not that of a catch.
        pilot.WaitsUntil(() => Teacher.TeacherState == TeacherState.Walk, 2);

        Assert.NotEqual(Whiskrun.LevelFailCase.CaughtByTeacher, Hub.levelFailReason);
        // Key E lets the cat out, and the player object has to become active again.
        pilot.Presses(Key.E).WaitsUntil(() => Hub.player.Active, 1);
    }

    [Fact]
    public void The_joke_with_the_parcel_is_told_only_once()
    {
        var pilot = Kitten.Plays(1);
        var (told, isBeingTold) = (0, false);
        pilot.AfterStep = () =>
        {
            // Counts beginnings, not steps: the joke adds one only when it plays now and did not
            // play a step earlier. isBeingTold must therefore be updated after this line.
            told += !isBeingTold && Teacher.looksPastTheBox.IsPlaying ? 1 : 0;
            isBeingTold = Teacher.looksPastTheBox.IsPlaying;
        };

        for (var times = 0; times < 2; times++)
        {
            pilot.Fetches(Mug).Smashes().SlipsIntoABox().WaitsTillSheIsCalm().Presses("Come out");
            // Loads the level again without starting a fresh game, so what the game remembers of
            // the first round still holds in the second.
            Kitten.MovesIn(1, isTaught: true);
            pilot.Waits(1).WaitsUntil(() => Ui.IsPlayed).Waits(1.5f);
        }

        // Two rounds in the box, but one telling.
        Assert.Equal(1, told);
    }

    [Theory]
    [InlineData("the living room", 3, 16.5f)]
    [InlineData("the hall", 8, 16)]
    [InlineData("the kitchen", 12.5f, 22.5f)]
    public void A_hit_is_filmed_in_the_room_where_it_hit_her(string where, float x, float z)
    {
        var pilot = Kitten.Plays(1).Fetches(Mug);
        Teacher.NavAgent.Warp(new(x, 0, z));
        // With her AI stopped she stays where she was put, so the hit happens in the room that the
        // test names.
        Teacher.StopAI();

        // Taken before the throw, to compare with the room in which the film shows her.
        var room = RoomOfHers();
        pilot.PeltsHer().WaitsUntil(() => Ui.IsFilming).Waits(1);

        Assert.True(room == RoomOfHers(), $"Hit in {where}, she is filmed at {Teacher.Position:0.0}");

        // Looks up the room one metre above the floor, whatever her own height is at that moment.
        static Room? RoomOfHers() => Room.At(new(Teacher.Position.X, 1, Teacher.Position.Z));
    }

    [Theory, Film("cat-hit-{0}")]
    [InlineData(0)]
    [InlineData(1)]
    public void Either_way_of_taking_a_hit_ends_in_a_chase(int way)
    {
        var pilot = Kitten.Plays(1);
        // Leaves only one way to take a hit, so that chance can't pick the other. The one that was
        // played is therefore hits[0] below.
        Teacher.hits = [Teacher.hits[way]];

        pilot.Fetches(Mug).PeltsHer().BeginsFilm().Watches(3.3f, frames: 10);
        pilot.WaitsUntil(() => Teacher.TeacherState == TeacherState.ChasePropSound, 6);

        var shards = World.FindAll<Body>().Where(piece => piece.Object.Parent?.Name.StartsWith("Shards") == true).ToList();
        // Assert.All passes on an empty list, so the shards must be shown to exist first.
        Assert.NotEmpty(shards);
        // Six seconds at most after the film, no shard may still hang in the air at the height of
        // her face.
        Assert.All(shards, shard => Assert.True(shard.Position.Y < Teacher.face.Position.Y));
        Assert.True(Teacher.hits[0].leftovers.IsRunning);
    }

    [Fact, Film("cat-scratch")]
    public void A_scratch_marks_her_and_leaves_the_cat_time_to_run()
    {
        var pilot = Kitten.Plays(2);

        pilot.Scratches(Hub.teacher).BeginsFilm().Watches(3.9f, frames: 12);

        // She is this far away after the film, wherever it was filmed.
        pilot.WaitsUntil(() => Ui.IsPlayed, 1);
        Assert.InRange(Vector3.Distance(Teacher.Position, Cat.Position), 2.5f, 4);
        // A player who needs six seconds to start running still gets away.
        pilot.Waits(6).Holds(Key.A, 1).Sees("Scratch Dame Vorla (1/2)");
        // About seven seconds after the film she is chasing but has not caught the cat.
        Assert.Equal((TeacherState.ChasePropSound, false), (Teacher.TeacherState, Hub.isPlayerCaught));
        // Passes only if exactly one mark is active, so a scratch that left two would fail.
        Assert.Single(Teacher.scratchMarks, mark => mark.Active);
        // The film must hand back a view that is level to within three degrees.
        Assert.InRange(Cat.m_MouseLook.Pitch, -3, 3);
    }

    [Fact]
    public void A_cat_that_smashes_china_at_her_feet_has_time_to_run_too()
    {
        var pilot = Kitten.Plays(1).Fetches(Mug);
        pilot.Follows(Hub.teacher, () => Vector3.Distance(Teacher.Position, Cat.Position) < 1.5f).Smashes();

        Assert.True(Teacher.IsScatterOnly);
        pilot.Waits(3.5f);

        // A cat that doesn't move is free after 3.5 seconds and must be caught within five more,
        // so the head start has both a lower and an upper limit.
        Assert.False(Hub.isPlayerCaught);
        pilot.WaitsUntil(() => Hub.isPlayerCaught, 5);
    }

    [Theory]
    [InlineData(Plate)]
    [InlineData(Glass)]
    public void The_cat_is_not_offered_to_scratch_china_but_can_scratch_her_beside_it(ItemsEnums kind)
    {
        var pilot = CatLevelTests.Hinted(1, task: 1);
        // Shows that the button is there before the china is, so that its absence below is due to
        // the china.
        Assert.NotNull(Hand.Find("Scratch"));
        var china = Kitten.Nearest(kind);
        (Cat.Position, china.Position) = (new(4.4f, 0.02f, 17.2f), new(4.4f, 0.02f, 16.4f));

        pilot.AimsAt(() => china.parentColliders.WorldBounds.Center).Waits(0.2f);

        Assert.Equal(china, Picker.Offered);
        Assert.Null(Hand.Find("Scratch"));
        Hub.teacher.Active = true;
        Teacher.StopAI();
        // She is put on the very spot of the china, so both are in reach at once and the scratch
        // must go to her.
        Teacher.NavAgent.Warp(new(4.4f, 0, 16.4f));
        pilot.Waits(0.1f).Presses("Scratch").WaitsUntil(() => Teacher.IsPranked, 1);
    }

    [Fact, Film("cat-scratch-again")]
    public void A_second_scratch_counts_as_soon_as_the_film_of_the_first_is_over_and_has_no_film_of_its_own()
    {
        // Waits for the film to begin and then to end, because the second scratch has to come
        // right after it.
        var pilot = Kitten.Plays(2).Scratches(Hub.teacher).WaitsUntil(() => Ui.IsFilming).WaitsUntil(() => Ui.IsPlayed);

        pilot.BeginsFilm().Scratches(Hub.teacher).Shows().Watches(3.5f, frames: 8);

        // Play goes on 3.5 seconds after the second scratch, so no film has cut in, and the task
        // has moved on.
        Assert.Equal((1, true, false), (ThisLevel.taskNo, Ui.IsPlayed, Hub.isPlayerCaught));
        Assert.Equal(2, Teacher.scratchMarks.Count(mark => mark.Active));
        // The cat has stood still since, so the chase has to end in a catch.
        pilot.WaitsUntil(() => Hub.isPlayerCaught, 5);
    }

    [Theory, Film("cat-power-up-{0}")]
    [InlineData("Balloon")]
    [InlineData("Cake")]
    [InlineData("FireBurger")]
    [InlineData("Iron")]
    public void A_power_up_is_unlocked_by_an_ad_plays_its_joke_and_ends_in_a_chase(string name)
    {
        var pilot = Kitten.Plays(2);
        var powerUp = World.FindAll<PowerupTrigger>().Single(each => each.Name == name);

        // Fetches presses V instead of E for things that are abilities, which is the way to the
        // ad.
        pilot.BeginsFilm().Fetches(powerUp.Get<PickableItem>()!).Shows().PeltsHer().Watches(5.4f, frames: 11);

        // The cat stays near her after the throw, so she may have caught it already by the time
        // this looks.
        pilot.WaitsUntil(() => Teacher.TeacherState is TeacherState.ChasePropSound or TeacherState.CaughtPlayer, 10);
        pilot.WaitsUntil(() => !Ui.IsFilming, 0.5f);
        Assert.True(powerUp.IsDestroyed);
        Assert.Contains($"Whiskrun:PowerUp:{name}:rAdDisplayed", string.Join('\n', Log.Lines));
    }

    [Fact, Film("cat-dog-blamed")]
    public void The_dog_takes_the_blame()
    {
        var pilot = Kitten.Plays(4).BeginsFilm();

        // Her calm is awaited last, after the camera has come back and the dog stands, so that the
        // checks see the state after the film.
        CatLevelTests
            .Blames(pilot)
            .Watches(8.4f, frames: 12)
            .WaitsUntil(() => !Hub.eventCamera.isTransitioning && Dog.IsOnItsFeet)
            .WaitsTillSheIsCalm();

        Assert.Equal(1, ThisLevel.taskNo);
        Assert.Equal(Vector3.One, Dog.Object.LocalScale); // the dog itself is back in place of its double from the film
    }

    [Fact]
    public void A_crash_beside_the_dog_freezes_it_for_25_seconds()
    {
        var pilot = Kitten.Plays(4);
        // Without her, no chase or catch can interrupt the long wait.
        Hub.teacher.Active = false;

        CatLevelTests.ScaresTheDog(pilot);
        var place = Dog.Position;
        pilot.Waits(24);

        // The dog may drift by five centimetres at most in 24 seconds. The next wait then wants
        // the stun to end within 1.5 seconds, which brackets the 25.
        Assert.Equal(0, Vector3.Distance(place, Dog.Position), 0.05);
        pilot.WaitsUntil(() => !Dog.isStun, 1.5f).WaitsUntil(() => Vector3.Distance(place, Dog.Position) > 1, 20);
    }

    [Fact]
    public void A_dog_thrown_during_a_chase_does_not_hold_the_cat_up()
    {
        var pilot = Kitten.Plays(4).Scratches(Hub.DogAI).Waits(1).Fetches(Dog.item);
        // Starts the chase while the cat already holds the dog, so the throw falls into it.
        Teacher.HearsCrash();

        pilot.Throws().Waits(1);

        Assert.True(Ui.IsPlayed);
        pilot.WaitsUntil(() => Dog.IsOnItsFeet, 2.5f);
    }

    [Fact]
    public void A_dog_that_was_carried_about_can_still_be_blamed()
    {
        var pilot = Kitten.Plays(4);
        // Takes the dog through the whole round of scratch, carrying, throw and getting up, to see
        // whether anything of that keeps the blame from working later.
        pilot.Scratches(Hub.DogAI).Waits(1).Fetches(Dog.item).Throws().Waits(1).WaitsUntil(() => Dog.IsOnItsFeet);

        CatLevelTests.Blames(pilot).Waits(8);

        Assert.Equal(1, ThisLevel.taskNo);
    }

    [Fact, Film("cat-dog-thrown")]
    public void The_dog_is_flipped_carried_and_thrown_flops_in_the_air_and_gets_up()
    {
        var pilot = Kitten.Plays(4).BeginsFilm();

        pilot.Scratches(Hub.DogAI).Shows().Waits(0.3f).AimsAt(() => Dog.Position + Vector3.UnitY * 0.5f).Watches(0.6f, frames: 1);
        // The sound has to stop and then start again, so a single sound or one that goes on
        // without a break fails.
        pilot.WaitsUntil(() => !Dog.dogRagdollAudioSource.IsPlaying, 2).WaitsUntil(() => Dog.dogRagdollAudioSource.IsPlaying, 2);
        pilot.Fetches(Dog.item).Waits(9).AimsAt(() => new(1, 0.7f, 23)).Shows();
        // The dog is still held after nine seconds in the cat's grip.
        Assert.True(Dog.isPicked);
        pilot.Throws().Watches(0.5f, frames: 3);
        // The first body is left out. At least one other limb must spin differently from the dog
        // as a whole, or it would fly like a stiff toy.
        Assert.Contains(Dog.dogRagdoll.DogBodytoFreeze.Skip(1), limb => Vector3.Distance(limb.Spin, Dog.item.body.Spin) > 1);
        // Each limb stays within 0.7 metres of the dog, so the flopping body holds together.
        Assert.All(Dog.dogRagdoll.DogBodytoFreeze, limb => Assert.InRange(Vector3.Distance(limb.Position, Dog.Position), 0, 0.7f));
        pilot.Watches(2.4f, frames: 8).WaitsUntil(() => Dog.IsOnItsFeet, 0.5f).Sees("throw it (1/1)");
    }

    [Fact, Film("cat-dog-bowled")]
    public void A_dog_that_is_bowled_over_sits_outlined_until_it_gets_up()
    {
        // Waits for the dog to play with its ball before the cat sets out to bowl it over.
        var pilot = Kitten.Plays(4).WaitsUntil(() => Dog.dogAnimator.State() == "PlayBall", 30);
        pilot
            .Fetches(Ball)
            .Follows(Hub.DogAI, () => Vector3.Distance(Dog.Position, Cat.Position) < 1.3f)
            .AimsAt(() => Dog.Position + Vector3.UnitY * 0.1f)
            .BeginsFilm()
            .Shows()
            .Throws();
        pilot.Watches(3.6f, frames: 8).Sees("with things (1/2)");
        // Checked while the dog is still down; the same things are checked after it gets up, so
        // both the start and the end of the outline are covered.
        Assert.NotEqual(Color.Clear, Dog.item.parentRenderer.Highlight);
        Assert.NotNull(Dog.leftovers.Mesh);
        pilot.WaitsUntil(() => Dog.IsOnItsFeet, 4);
        Assert.Null(Dog.leftovers.Mesh);
        // Ragdoll and outline must both be gone, or the dog would look bowled over while it walks.
        Assert.Equal((false, Color.Clear), (Dog.dogRagdoll.IsRagdollActive(), Dog.item.parentRenderer.Highlight));
    }

    [Fact]
    public void A_power_up_that_hits_the_dog_bowls_it_over_too()
    {
        var pilot = Kitten.Plays(4);
        var cake = World.FindAll<PowerupTrigger>().Single(each => each.Name == "Cake");

        pilot
            .Fetches(cake.Get<PickableItem>()!)
            .Follows(Hub.DogAI, () => Vector3.Distance(Dog.Position, Cat.Position) < 1.3f)
            .AimsAt(() => Dog.Position + Vector3.UnitY * 0.1f)
            .Throws();

        pilot.Sees("with things (1/2)");
        // The count alone could rise without a fall, so the dog must also be off its feet.
        Assert.False(Dog.IsOnItsFeet);
    }
}
