/*
 * Builds a snowy level in which the player throws stones to draw her out of the shed, takes the
 * key and unlocks the front door. Build makes the deeds first, then hands them to Level as steps.
 * The unlocked deed is shared: it closes the key step and also ends the repeats in Stone. One
 * DoorsManipulator is shared too: Drifts hangs the snow on it and locks four doors through it, and
 * LockedOut uses it for the front door in the closing film.
 */
using Content.Gags;
using static Content.Gags.GagWords;
using static Content.Levels.LevelWords;
using static ItemName;
using static TaskName;

namespace Content.Levels;

/// <summary>Snow blocks all the doors but one, and the key to that door is in the shed, where she is rummaging.</summary>
static partial class StonesThrow
{
    /// <summary>The stump's size in metres. It is tall and wide enough for him to crouch behind until she has gone past.</summary>
    const double StumpHeight = 0.74,
        StumpWidth = 0.9;

    /// <summary>
    /// The top of the stump is derived from its foot, so both move together. The cabbages are a
    /// separate spot, which has to agree with the end of the flight clip below.
    /// </summary>
    static readonly Spot stump = On(-4.9, 0, 14.2),
        top = stump.Up(StumpHeight),
        cabbages = On(-6.4, 0.2, 11.3),
        door = Doorway(Door.Front),
        gable = On(8, 3.05, 26.75);

    static readonly Color snow = Color.White;

    /// <summary>
    /// The clip's offsets count from the top of the stump and end where the cabbages are: x -4.9 -
    /// 1.5 = -6.4, z 14.2 - 2.9 = 11.3, and y 0.74 - 0.5 = 0.24, just above their 0.2. It lasts 0.9
    /// seconds, the moment at which the film in Stone plays the bonk and hides the rock. Change the
    /// spots, the clip and that cue together.
    /// </summary>
    static readonly AnimatorRules flight = AnimatorRules.Of(
        PartsClip.Read("Stone's flight", "0 . at 0 0 0 | .45 . at -.8 .9 -1.5 | .9 . at -1.5 -.5 -2.9 in")
    );

    [Template("Levels/Ep3Lvl1Stone")]
    static SceneObject Build()
    {
        var key = Item(GOLDENKEY, "shed/barrel");
        var unlocked = LockedRoom(Door.Front);
        // This is made here because both Drifts and LockedOut need the same manipulator.
        var doors = new SceneObject("Snowed up").Add<DoorsManipulator>();
        var load = Prop(Overhang, gable);
        var inside = Reach("The hall", (8, 0, 16.6), 15, 14.6).Then(Won(LockedOut(load, doors)));
        var thrown = Stone(until: unlocked);

        // In her day she stands at x -7 turned to 270, facing the chest at x -7.85 turned to 90,
        // so the two places must move together. The chest search is listed four times after the
        // opening entry.
        return Level(
            "Ep3Lvl1Stone",
            playerAt: Start.WestGarden,
            herDay:
            [
                OpenChest1AndFindItemsPart1,
                .. Enumerable.Range(0, 4).Select(_ => Does(Enemy_States.FindSomethingInChest, On(-7, 0, 4, 270), 600)),
            ],
            opening: Opening(key),
            season: GameSeasonType.Snowy,
            steps:
            [
                new("Throw the stone", "the side garden, on the stump", thrown) { IsOnTheWay = true },
                new("Take the key from the shed", "the shed, on the barrel", key)
                {
                    Until = unlocked,
                    Again = ("she is in there", "throw another stone from the stump"),
                },
                new("Unlock the front door", "the front garden. Every other way in is snowed up", unlocked) { KnowsPlace = true },
                new("Enter the house", "the hall", inside) { KnowsPlace = true },
            ],
            parts: [Prop(Chest, On(-7.85, 0, 4, 90)), Drifts(doors), Pictured(door.Shifted(0, 2, 1.2), "Her front door", 1.8f)]
        );
    }

    static Reel Opening(SceneObject key)
    {
        // The clatter waits as a hidden object until the film shows it at second 1. Being an
        // object of its own, it can carry the component that deals with a skipped film.
        var clatter = Heard("crash_dishes").Hidden();
        clatter.Add<DisableMeOnSkipCinematic>();
        return Film(
            4.4,
            At(0, Wide().From(70)),
            At(1, Show(clatter)),
            At(1.5, Medium().From(50)),
            At(3, Insert(key).From(200, above: 35).Room(2.5))
        );
    }

    /// <summary>However many he throws, there is always another stone on the stump.</summary>
    static Deed Stone(Deed until)
    {
        var rock = Prop(ROCK, default, 1.6);
        // The animator starts disabled, so the rock lies still on the stump before a throw.
        var flies = rock.Add(new Animator { Rules = flight, Enabled = false });
        var glints = Effect(Trace.Glints, top.Up(0.2), 2).Shown();
        var stone = Tap<Thorw_Stone>("Throw the stone", top.Up(0.3), near: 1.6);
        stone.It.Rock = rock;
        stone.It.RockHighlighter = glints;
        // The tap point is 0.3 above the stump, and the group's -0.3 takes that back, so the rock
        // rests at 0.74.
        stone.Object.With(Group("Stone", (0, -0.3, 0), rock));
        var looks = SheComes(On(-7.6, 0, 10), Enemy_States.LookAround).SetsOutAfter(2).Blindly().Says("vorla_hm", "vorla_alert").Stays(45);
        // This film follows one throw and then resets it. The rock vanishes on impact at 0.9. At
        // 12 the animator goes off before the rock is moved back, so that the clip no longer
        // drives its position, and the collider comes on for the next throw.
        var lands = Film(
            13,
            At(0, Hear("throw")),
            At(0.9, Hear("bonk"), Burst(Trace.Dust, cabbages, 1.2, snow), Hide(rock)),
            At(12, Calls(Call.Set(flies, a => a.Enabled, false), Call.Set(stone.It.objCol!, c => c.Enabled, true))),
            At(12, Moves(rock, top, 0), Show(glints))
        );
        // Meanwhile lets the film run alongside her walk to the noise, and the until deed ends the
        // repeats. The array of times has one entry for the one object.
        stone.It.objectsToEnable = [EachTime(until, Meanwhile(lands), looks)];
        stone.It.objectsEnableTime = [0];
        // Finishing the until deed turns off objCol, the same collider that the film turns on at
        // second 12.
        until.Done.Add(new DisableColliderOnEnable { ColliderToDisable = stone.It.objCol });
        var wood = Prop(Stump, stump);
        // The collider's centre is at half the height, 0.37, so it reaches from the ground to
        // 0.74. Its sides are 0.81, a little inside the 0.9 of the stump.
        wood.Add(
            new BoxCollider
            {
                Center = new(0, (float)StumpHeight / 2, 0),
                Size = new((float)StumpWidth * 0.9f, (float)StumpHeight, (float)StumpWidth * 0.9f),
            }
        );
        // Nobody can walk through it, so footprints lead round it.
        wood.Add<Shunned>();
        // The stump comes into the level with the stone's object, so Build doesn't list it among
        // the parts.
        wood.SetParent(stone.Object);
        return stone;
    }

    static SceneObject Drifts(DoorsManipulator doors)
    {
        // The front door must stay out of this list, because it is the way in that the steps rely
        // on. The windows below get a drift but no lock.
        Door[] shut = [Door.Back, Door.Side, Door.Terrace, Door.Sliding];
        Spot[] windows = [On(0, 0, 22, 270), On(0, 0, 13.9, 270), On(16, 0, 23.5, 90)];
        foreach (var way in shut.Select(Doorway).Concat(windows))
        {
            var drift = Prop(Drift, way.Ahead(0.2));
            // The box stands on the ground and is 2.6 high. Its depth runs from -0.05 to 0.55, so
            // with the drift set 0.2 ahead it begins 0.15 in front of the doorway.
            drift.Add(new BoxCollider { Center = new(0, 1.3f, 0.25f), Size = new(2.2f, 2.6f, 0.6f) });
            doors.Object.With(drift);
        }
        // The locks are set when the level starts. Select gives each call its own i, so each one
        // locks a different door.
        doors.Object.Add(
            new WhenLevelStarts { then = new([.. shut.Select(each => (int)each).Select(i => Call.To(doors, d => d.LockDoorForPlayer(i)))]) }
        );
        return doors.Object;
    }

    /// <summary>
    /// She rattles her own door, steps back, and shouts until the snow on the porch roof comes down on her. He brings her the key.
    /// </summary>
    static Reel LockedOut(SceneObject load, DoorsManipulator doors)
    {
        // She stands 0.24 lower once she is buried, while the snowman stays at ground level around
        // her.
        Spot below = door.Ahead(2.15),
            sunk = below.Up(-0.24),
            beside = door.Shifted(-1.28, 0, 2.5);
        SceneObject child = TheChild(door.Ahead(0.1)),
            key = Prop(GOLDENKEY, default, 1.6).Hidden(),
            snowman = Prop(SnowBody, below, 0.84).Hidden();
        // The cues for the falling snow run end to end: the load creeps forward from 3.1 for 0.5
        // seconds, drops from 3.6 for 0.4, and at 4 is swapped for the snowman just as it arrives.
        // Changing one time means moving the next. The front door is closed to the player at 0,
        // since events in the film open and shut it. She is hidden until 1.1, while the child is
        // in the picture.
        return Film(
            8.4,
            At(
                0,
                Calls(Call.To(doors, d => d.DisableDoorInteractionCompletely((int)Door.Front))),
                Event("OpenDoorManually").By(Door.Front.InHouse())
            ),
            At(0, Stands(door.Shifted(0.1, 0, 0.72).Turned(180)), Show(child), Plays("stone_shows_key").By(child), Hide(Actor)),
            At(
                0,
                Hangs(key, BoneOf(child, Bone.RightHand), (0, 0.04, 0.1), pitch: -40),
                Insert(child).From(0, above: 4).Room(1.3),
                Hear("keys_jingle")
            ),
            At(0.6, Slides(door.Ahead(-1.4), 0.3).By(child), Event("CloseDoorManually").By(Door.Front.InHouse())),
            At(
                1.1,
                Hear("door_slam"),
                Hide(child),
                Show(Actor),
                Plays("stone_rattles"),
                Medium(door.Up(1.05).Around(0.3)).From(98, above: 2)
            ),
            At(1.1, Reaches(Bone.RightHand, door.Shifted(-0.08, 1.08, 0.1), 0), Reaches(Bone.LeftHand, door.Shifted(0.1, 1.08, 0.1), 0)),
            At(1.3, Hear("door_shake"), Says("vorla_anger")),
            At(1.9, Hear("door_shake")),
            At(2.3, LetsGo(Bone.RightHand, 0), LetsGo(Bone.LeftHand, 0)),
            At(
                2.3,
                Stands(below),
                Plays("stone_shouts"),
                Wide(gable.Up(0.3).Around(0.6)).From(14, above: 2).Room(0.9),
                Says("vorla_scream"),
                Wobbles(load, 0.14, 1, 6)
            ),
            At(3.1, Hear("creak_floor"), Moves(load, gable.Shifted(0, -0.1, 0.4), 0.5)),
            At(3.6, Slides(below.Up(1.2), 0.4).By(load).Eased(Ease.InQuad), Hear("fall_whistle")),
            At(
                4,
                Hide(load),
                Show(snowman),
                Stands(sunk),
                Dusted(snow, 0.5, Stained.Clothes),
                Plays("stone_snowman"),
                Wobbles(snowman, 0.2, 0.9)
            ),
            At(4, Bang("thud_body", 6), Burst(Trace.Dust, below.Up(0.6), 1.8, snow), Burst(Trace.Splash, below.Up(1.4), 1.4, snow)),
            At(5.1, Medium().From(30, above: 2), Says("vorla_brr")),
            At(6.3, Stands(beside.Turned(15)).By(child), Show(child), Event("OpenDoorManually").By(Door.Front.InHouse())),
            At(6.3, Plays("stone_shows_key").By(child)),
            At(6.3, Wide(child, snowman).From(-6, above: 4), Hear("keys_jingle"), Hear("kid_laugh")),
            At(
                7.3,
                CloseUp(BoneOf(child, Bone.Head), BoneOf(child, Bone.Hair), key).From(-10, above: 2),
                Plays("stone_fumes"),
                Hear("vorla_anger"),
                Wobbles(snowman, 0.08, 0.6)
            ),
            // Stuck in the snow, she makes a fine key rack.
            At(
                7.3,
                Hangs(key, Actor, (-0.86, 1.32, 0.12), pitch: 90),
                Reaches(Bone.LeftHand, sunk.Shifted(-0.86, 1.45, 0.06), 0),
                Reaches(Bone.RightHand, sunk.Shifted(-0.86, 1.2, 0.14), 0).By(child)
            ),
            At(7.7, LetsGo(Bone.RightHand, 0.2).By(child), Hear("keys_jingle"), Plays("stone_squints"), Wobbles(key, 0.15, 0.7, 4))
        );
    }
}
