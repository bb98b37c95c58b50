/*
 * Plays real levels through a Pilot and checks what a thrown item does to the neighbour: when she
 * is hit, when a film of the hit runs, and how she behaves afterwards. A test starts a level
 * first, because Hub reaches the running GameManager, then puts an item in the player's inventory
 * with Gives, places him around her, aims at the FACE object and presses a key. BehindHerBackWith
 * bundles these steps for the common case. The outcome is read from throwFilm, from her state and
 * from whether the item still exists, so the order of waits and readings matters.
 */
using Gloomhall_5;

namespace Tests;

/// What the player throws, and what it does to the teacher.
public class ThrowTests
{
    /// <summary>
    /// Read anew on each access, because a test may play several levels in turn and a stored
    /// instance could belong to the previous one. It is only usable once a level is running.
    /// </summary>
    static GameManager Hub => GameManager.Instance!;

    [Theory, Film("Throw-{0}")]
    [InlineData("CAKE")]
    [InlineData("TOMATO")]
    [InlineData("EGG")]
    [InlineData("SAUCE_PAN")]
    [InlineData("STINKBOMB")]
    [InlineData("TASER")]
    public void What_can_hit_her_is_thrown_at_her(string item)
    {
        // The helper leaves him two metres behind her with his view on her face, and the detection
        // check below confirms that she is a target before the key is pressed.
        var (pilot, thing) = BehindHerBackWith(item);
        var she = Hub.neighbourController;
        Assert.True(Hub.playerController!.interactionWithView.IsDetected);
        pilot.BeginsFilm().Presses(Key.E).Watches(seconds: 0.7f, frames: 4);
        Assert.False(thing.Exists());
        // The thing has hit her, so its punchline is playing.
        Assert.NotNull(World.Find<Punchline>());
        pilot.Waits(0.2f).Watches(seconds: 2.15f, frames: 7).Waits(0.65f);
        // She turns her face to him, but he has time to run.
        var head = she.Object.InChildren<Figure>()!.BoneObject(nameof(Bone.Head))!;
        // The dot product of two unit vectors is the cosine of the angle between them, so 0.7 lets
        // her face be about 45 degrees off him. The upper bound is slightly above 1 because
        // rounding can push the product past it. About 3.7 seconds have passed since the throw.
        Assert.InRange(Vector3.Dot(head.Forward, Vector3.Normalize(Hub.player!.Position - she.Position)), 0.7f, 1.001f);
        Assert.False(she.isAlert || she.HoldsHim);
        // She needed both hands for the film, but now she has her spoon back.
        Assert.True(she.enemyAnimationEvents.GetEnemyObject(EnemyHoldingItems.Spoon).InChildren<Model>()!.Enabled);
    }

    [Theory, Film("Throw-and-stay-{0}")]
    [InlineData("TOMATO")]
    [InlineData("EGG")]
    [InlineData("CAKE")]
    [InlineData("SAUCE_PAN")]
    public void After_a_hit_she_wipes_her_face_and_goes_on(string item)
    {
        var (pilot, _) = BehindHerBackWith(item, metres: 3);
        var she = Hub.neighbourController;
        var her = she.EnemyAnimator;
        // Her animation state is kept from before the hit, so that the last wait can demand the
        // very same one and not just any kind of work.
        var worked = her.State();
        // The film has to be seen on before its end is awaited. Without the first wait, the second
        // would succeed at once, before the item had even reached her.
        pilot.Presses(Key.E).WaitsUntil(() => she.throwFilm.IsOn, 1).WaitsUntil(() => !she.throwFilm.IsOn, 8).BeginsFilm();
        pilot.Watches(6, frames: 9).WaitsUntil(() => she.Doing == Doing.Working && her.State() == worked, 4);
    }

    [Theory, Film("Throw-at-the-sleeper-{0}")]
    [InlineData("from the front", 1.7f, 0, true)]
    [InlineData("from the side", -0.3f, 1.5f, false)]
    public void Hit_in_her_nap_she_wakes_up_and_looks_who_it_was(string _, float ahead, float aside, bool seesHim)
    {
        var pilot = Pilot.Plays("Ep1Lvl2Free").WalksTo("side path");
        var she = Hub.neighbourController;
        pilot.WaitsUntil(() => she.enemyAnimationEvents.isSleeping, 90, "her nap");
        Gives("TOMATO");
        // Her forward direction is flattened and brought back to length 1, so that the offsets
        // below are true metres along the floor even if her body is tilted in her nap.
        var before = Vector3.Normalize(she.Object.Forward with { Y = 0 });
        // The cross product with the up axis gives the horizontal direction at right angles to her
        // gaze. If she faces +Z, it is +X, so the case (-0.3, 1.5) puts him 1.5 metres to her side
        // and 0.3 behind her, while (1.7, 0) is straight in front.
        Hub.player!.Position = she.Position + before * ahead + Vector3.Cross(Vector3.UnitY, before) * aside;
        pilot.Waits(0.5f).LooksAt(World.AllWithTag(Constant.TAG.FACE)[0]).Waits(0.2f).BeginsFilm().Presses(Key.Q).Watches(2, frames: 4);
        Assert.False(she.enemyAnimationEvents.isSleeping);
        // Both cases wake her, but the ending depends on where he stands: in front of her she
        // becomes alert, and from the side she finds nobody and falls asleep again.
        if (seesHim)
            pilot.WaitsUntil(() => she.isAlert, 5, "her to see him");
        else
            pilot.WaitsUntil(() => she.enemyAnimationEvents.isSleeping, 15, "her to nod off again");
    }

    [Fact]
    public void No_pan_brings_her_back_onto_the_treadmill_that_threw_her_off()
    {
        var pilot = Shopping.SpeedsUp(Pilot.Plays("Ep11Lvl1Laptop").WatchesTheOpening()).Waits(6);
        var she = Hub.neighbourController;
        // Her resting place is taken only after the sped-up treadmill and six more seconds, so it
        // is where she ended up and not where she was running.
        var lies = she.Position;
        Gives("SAUCE_PAN");
        Hub.player!.Position = lies - new Vector3(0, 0, 1.6f);
        pilot.Waits(0.5f).LooksAt(World.AllWithTag(Constant.TAG.FACE)[0]).Waits(0.2f).Presses(Key.Q);
        // Checking the distance after the steps, and not once at the end, also catches her if she
        // jumps to the treadmill and returns within the 15 seconds.
        pilot.AfterStep = () => Assert.InRange(Vector3.Distance(she.Position, lies), 0, 0.5f);
        pilot.Waits(15);
    }

    [Fact]
    public void What_would_not_hurt_her_cannot_be_thrown_at_her()
    {
        // The same helper and distance as for the harmful items, so the item alone accounts for
        // her not being detected.
        BehindHerBackWith("SALT");
        Assert.False(Hub.playerController!.interactionWithView.IsDetected);
    }

    /// <summary>
    /// Clones the item by its resource name and hands it to the player as if he had picked it up. A
    /// level must already be running. The returned reference lets a test follow the item after it
    /// has left his hand.
    /// </summary>
    static ItemCollection Gives(string item)
    {
        var thing = Resources.Clone($"ItemsToSpawn/{item}")!.Get<ItemCollection>()!;
        thing.SetChildToPlayer();
        Hub.inventoryManager.AddToInventory(thing, false);
        return thing;
    }

    /// <summary>Puts him behind her with the thing in his hand, near enough to hit her.</summary>
    static (Pilot, ItemCollection) BehindHerBackWith(string item, float metres = 2)
    {
        var pilot = Pilot.Plays("Ep1Lvl1Free").WatchesTheOpening().Waits(4.5f);
        var she = Hub.neighbourController;
        var thing = Gives(item);
        // The with expression binds tighter than the multiplication, so the height is dropped
        // before scaling and he stays at her level, however far away he is put.
        Hub.player!.Position = she.Position - she.Object.Forward with { Y = 0 } * metres;
        // The aim comes after the wait, because she may move in that second and an earlier aim
        // would then miss her face.
        pilot.Waits(1).LooksAt(World.AllWithTag(Constant.TAG.FACE)[0]).Waits(0.2f);
        return (pilot, thing);
    }

    /// <summary>A close-up of something that flies past her would promise a joke that doesn't come.</summary>
    [Theory]
    [InlineData(2, 0, 20)]
    [InlineData(2, 0, 0)] // bounces off her cardigan
    [InlineData(2, 12, 20)]
    [InlineData(3.5f, 0, 13)]
    [InlineData(3.5f, 5, 13)]
    [InlineData(5, 0, 0)]
    [InlineData(5, 0, 10)]
    [InlineData(5, 4, 12)]
    public void Only_what_hits_her_is_filmed(float metres, float aside, float up)
    {
        var (pilot, tomato) = BehindHerBackWith("TOMATO", metres);
        var eyes = Hub.playerController!.cameraFollowExample;
        // Replaces the helper's aim at her face with angles counted from the direct line to her:
        // aside turns the view sideways and up raises it, which is why the pitch is negated. The
        // case (5, 0, 0) throws level and straight at her from five metres.
        var (_, yaw) = Turn.PitchYaw(Hub.neighbor.Position - Hub.player!.Position);
        eyes.LookAlong(Vector3.Transform(Vector3.UnitZ, Turn.Of(-up, yaw + aside)));
        pilot.Waits(0.1f).Presses(Key.Q).Waits(0.4f);
        // The film is sampled 0.4 seconds after the throw, but the tomato gets another 1.5
        // seconds. A tomato that hits her late without a film therefore fails the test, as does a
        // film whose tomato survives.
        var isFilmed = Hub.neighbourController.throwFilm.IsOn;
        pilot.Waits(1.5f);
        Assert.Equal(!tomato.Exists(), isFilmed);
    }

    /// <summary>He throws at her from all sides, whatever is in between: door frames, windows, chairs or nothing.</summary>
    [Fact]
    public void Wherever_she_is_busy_a_film_ends_with_a_hit_and_a_hit_has_its_film()
    {
        const int Throws = 20;
        string[] items = ["STINKBOMB", "EGG", "SAUCE_PAN", "CAKE"];
        var (films, hits) = (0, 0);
        List<string> vain = [],
            unfilmed = [];
        foreach (
            var level in new[] { "Ep1Lvl1Free", "Ep1Lvl2Free", "Ep1Lvl6Pictures", "Ep1Lvl7Cake", "Ep3Lvl5Moustache", "Ep3Lvl9Clothes" }
        )
        {
            var pilot = Pilot.Plays(level).WatchesTheOpening();
            var she = Hub.neighbourController;
            var start = Hub.player!.Position;
            for (var i = 0; i < Throws; i++)
            {
                // A new throw needs her back at work and no screen open, as the previous hit may
                // still occupy her.
                pilot.Waits(5).WaitsUntil(() => she.Doing == Doing.Working && !Hub.wayPointMovement.HasScreen, 60);
                // Each throw comes from another side than the last few.
                var aside = Vector3.Transform(Vector3.UnitZ, Turn.Yaw(i * 137)) * (1.5f + i % 5);
                // Skips the throw if there is nowhere to stand within half a metre, or if the
                // nearest place is more than a metre higher or lower than she is, as on another
                // floor. Skipped throws count neither as films nor as hits.
                if (Navigation.Nearest(she.Position + aside, 0.5f) is not { } place || MathF.Abs(place.Y - she.Position.Y) > 1)
                    continue;
                Hub.playerController!.PutAt(place, she.Position - place);
                // The reaction is fetched before the throw, since the item may be gone by the time
                // its hit is counted.
                var reaction = Gives(items[i % items.Length]).Get<ItemHitReaction>()!;
                pilot.Waits(0.1f).LooksAt(World.AllWithTag(Constant.TAG.FACE)[0]).Presses(Key.Q);
                var isFilmed = pilot.Comes(() => she.throwFilm.IsOn, within: 0.5f);
                // The extra second lets an unfilmed item finish its flight, so that a late hit is
                // still counted.
                pilot.Waits(1).WaitsUntil(() => !she.throwFilm.IsOn, 8);
                films += isFilmed ? 1 : 0;
                hits += reaction.IsObjectHit ? 1 : 0;
                if (isFilmed != reaction.IsObjectHit)
                    (isFilmed ? vain : unfilmed).Add($"{level}: {items[i % items.Length]} from {place:0.0} at {she.Position:0.0}");
                Hub.playerController.PutAt(start);
            }
        }
        // One film in twenty may end without a hit: with 40 films, two are tolerated and three
        // fail.
        Assert.True(vain.Count * 20 <= films, $"{vain.Count} of {films} films end without a hit:\n{string.Join('\n', vain)}");
        // Hits without a film are allowed more often, up to one in ten.
        Assert.True(unfilmed.Count * 10 <= hits, $"{unfilmed.Count} of {hits} hits have no film:\n{string.Join('\n', unfilmed)}");
        // With no films and no hits, the two checks above would pass as 0 <= 0. This one demands
        // more than 30 films out of at most 120 throws.
        Assert.True(films > 30);
    }

    [Theory]
    [InlineData("pills")]
    [InlineData("a spell")]
    public void What_she_does_not_feel_is_not_filmed(string numbs)
    {
        var pilot =
            numbs == "pills"
                ? Pilot
                    .Plays("Ep4Lvl3Necklace")
                    .Takes("SLEEPING_PILLS")
                    .Uses(ItemName.SLEEPING_PILLS, on: "Her drink")
                    .WalksTo(22, 0, 5)
                    .WaitsTillSheIsLured()
                    .Sees("Take the key from her necklace")
                : Pilot.Plays("Ep1Lvl1Free").WatchesTheOpening().Waits(4.5f).CastsASpell();
        var she = Hub.neighbourController;
        Gives("SAUCE_PAN");
        // From there, nothing is in the way.
        var aside = Vector3.Transform(she.Object.Forward with { Y = 0 }, Turn.Yaw(45)) * 2;
        Hub.player!.Position = Navigation.Nearest(she.Position + aside, 1)!.Value;
        pilot.Waits(0.5f).LooksAt(World.AllWithTag(Constant.TAG.FACE)[0]).Presses(Key.Q);
        pilot.AfterStep = () => Assert.False(she.throwFilm.IsOn);
        pilot.Waits(1.5f);
    }

    /// <summary>After the hit she turns to him, and once her daze is over, back to her task.</summary>
    [Theory]
    [InlineData("STINKBOMB")]
    [InlineData("SAUCE_PAN")]
    public void Whoever_stays_after_a_hit_is_never_seen_through_the_back_of_her_head(string item)
    {
        var (pilot, _) = BehindHerBackWith(item, metres: 3);
        var she = Hub.neighbourController;
        pilot.Presses(Key.E).WaitsUntil(() => she.throwFilm.IsOn, 1).WaitsUntil(() => !she.throwFilm.IsOn, 8);
        pilot.WaitsUntil(() => she.Doing == Doing.Working, 10).Waits(0.3f);
        for (var i = 0; i < 40; i++)
        {
            pilot.Waits(0.1f);
            // A negative product means that he is behind her. It is checked 40 times over four
            // seconds, so a brief turn towards him is noticed too.
            Assert.True(Vector3.Dot(she.Object.Forward, Hub.player!.Position - she.Position) < 0);
            Assert.False(she.isAlert);
        }
        // If she does look at him, he is still in trouble.
        Hub.player!.Position = she.Position + she.Object.Forward with { Y = 0 } * -3;
        she.Object.LookAt(Hub.player.Position with { Y = she.Position.Y });
        she.EnableLineOfSight();
        pilot.WaitsUntil(() => she.HoldsHim, 6);
    }

    /// <summary>She is about to catch him, and he can't see her for as long as the film lasts.</summary>
    [Fact]
    public void While_his_throw_is_filmed_she_gets_no_nearer_and_then_he_looks_where_he_looked()
    {
        var pilot = Pilot.Plays("Ep1Lvl4Cat").WatchesTheOpening();
        var she = Hub.neighbourController;
        var egg = Resources.Clone("ItemsToSpawn/EGG")!.Get<ItemCollection>()!;
        egg.SetChildToPlayer();
        Hub.inventoryManager.AddToInventory(egg, false);
        Hub.player!.Position = she.Position + she.Object.Forward with { Y = 0 } * 2.5f;
        pilot.LooksAt(World.AllWithTag(Constant.TAG.FACE)[0]).Waits(0.2f);
        she.Alert(Hub.player, true);
        pilot.Presses(Key.E).WaitsUntil(() => she.throwFilm.IsOn, 1);
        // Taken once the film is running and compared when it is over: the film may cost him no
        // energy and must leave his view within about 2.5 degrees.
        var (view, energy) = (Camera.Main!.Object.Forward, EnergyManager.Instance!.currentEnergy);

        var away = Vector3.Distance(she.Position, Hub.player.Position);
        while (she.throwFilm.IsOn)
        {
            pilot.Waits(0.1f);
            Assert.InRange(Vector3.Distance(she.Position, Hub.player.Position), away - 0.2f, away + 0.2f);
            Assert.False(she.HoldsHim);
            // The film is asked about again because it can end during the 0.1 second wait, and
            // then the display is rightly back.
            Assert.False(Hub.mhud.HUDITems.ActiveInScene && she.throwFilm.IsOn);
        }
        Assert.Equal(energy, EnergyManager.Instance.currentEnergy);
        Assert.True(Vector3.Dot(view, Camera.Main.Object.Forward) > 0.999f);
        Assert.True(Hub.mhud.HUDITems.ActiveInScene);
        Assert.Equal(1, Time.Scale);
        // She had only just noticed him. Her gasp during the film doesn't count as his time to run, so he still gets that time now.
        pilot.Waits(1.5f);
        Assert.False(she.HoldsHim);
        pilot.WaitsUntil(() => she.HoldsHim, 3);
    }

    /// <summary>She is gaping at a rocket when he throws, and gets over it before the film of the throw ends.</summary>
    [Fact]
    public void What_stopped_her_as_he_threw_does_not_hold_her_for_good()
    {
        var (pilot, _) = BehindHerBackWith("EGG");
        var she = Hub.neighbourController;
        var spell = World.Place(new SceneObject("Spell"));
        spell.Add<SlowNeighbour>();
        // The spell ends after 1.5 seconds, while the film is still on. Her release therefore
        // falls into the time when the film holds her as well.
        spell.Destroy(1.5f);
        pilot.Presses(Key.E).WaitsUntil(() => she.throwFilm.IsOn, 1).WaitsUntil(() => !she.throwFilm.IsOn, 8);
        // Measured from where she stands when the film ends, so only movement after it proves that
        // she is free.
        var stood = she.Position;
        pilot.WaitsUntil(() => Vector3.Distance(stood, she.Position) > 1, 60, "her to go on");
    }

    [Theory]
    [InlineData(8, 33, 180)] // onto the roof
    [InlineData(8, 33, 0)]
    [InlineData(20, 34, 180)]
    public void What_is_thrown_steeply_falls_until_it_rests_and_comes_back_if_nobody_can_fetch_it(float x, float z, float yaw)
    {
        var pilot = Pilot.Plays("Ep3Lvl5Moustache").Waits(seconds: 8);
        // With her out of play, nobody but him can move the key or interrupt the long waits.
        Hub.neighbor.Active = false;
        var key = pilot.Finds("GREENDOORKEY");
        pilot.Takes("GREENDOORKEY").Waits(seconds: 2);
        Hub.player!.Position = new(x, 0.02f, z);
        Hub.playerController!.cameraFollowExample.LookAlong(Vector3.Transform(Vector3.UnitZ, Turn.Yaw(yaw)));
        Input.Feed(InputKind.PointerBy, new Vector2(0, -3000));
        pilot.Waits(0.3f).Drops().Waits(seconds: 9);

        // Near the ground counts as at rest, so a key left on the roof fails. Taking it again
        // afterwards proves that he can reach it.
        Assert.InRange(key.Position.Y, -0.05f, 0.3f);
        pilot.Takes("GREENDOORKEY").Chooses(ItemName.GREENDOORKEY);
    }

    [Fact]
    public void An_egg_that_makes_room_for_another_thing_comes_back_whole_from_the_roof()
    {
        var pilot = Pilot.Plays("Ep3Lvl5Moustache").Waits(seconds: 8);
        Hub.neighbor.Active = false;
        // Together with the egg he then carries four things, so the tomato taken from stock below
        // has no room until the egg goes. That way the egg leaves his hand without a key press.
        foreach (var item in new[] { "SALT", "HAMMER", "BOOK" })
            Gives(item);
        var egg = Gives("EGG");
        Hub.player!.Position = new(8, 0.02f, 33);
        Hub.playerController!.cameraFollowExample.LookAlong(-Vector3.UnitZ);
        Input.Feed(InputKind.PointerBy, new Vector2(0, -3000));
        pilot.Waits(0.3f);
        Hub.inventoryManager.GetItemFromStock(ItemName.TOMATO);
        pilot.Waits(seconds: 9);
        Assert.InRange(egg.Position.Y, -0.05f, 0.3f);
        pilot.WalksTo(8, 0, 35).Takes("EGG").Chooses(ItemName.EGG);
    }
}
