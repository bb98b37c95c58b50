/*
 * Builds a level in which two pranks, swapped paintings and a smashed clown, lead to one closing
 * film. Build places the props, ties her arrival to both pranks and hands everything to Level.
 * Clown returns the smashing deed together with the loose shards, because HeCatchesHer has to
 * clear them away. The ghosts, their gaze target and the film share the same objects, so they are
 * built once and passed along. Most staging is measured from a few named spots, but her walk and
 * leap use fixed coordinates that must be moved separately.
 */
using Content.Gags;
using Content.Pictures;
using static Content.Gags.GagWords;
using static Content.Levels.LevelWords;
using static Content.Levels.Searching;
using static ItemName;
using static TaskName;

namespace Content.Levels;

/// <summary>He swaps two of her paintings and smashes her china clown, and they all come to life.</summary>
static class HauntedHouse
{
    /// <summary>
    /// The pedestal is the common centre of the clown, its shards, the hammer blow and the smoke.
    /// The mended clown and her landing pose are measured from catches instead.
    /// </summary>
    static readonly Spot wall = On("hall/housepicture").Shifted(0.15, 0.05, -0.03),
        pedestal = On(2.7, 0, 18.3, 40),
        catches = On(13.1, 0, 23.1, 180);

    static readonly Color spook = "B58CF0";

    /// <summary>
    /// Clown has to run before HeCatchesHer, which needs its shards. AllOf brings her only when
    /// both pranks are done, in either order. The hammer is left out of AllOf because smashing the
    /// clown already demands it.
    /// </summary>
    [Template("Levels/Ep1Lvl9Haunted")]
    static SceneObject Build()
    {
        // The painted eyes aim at this point, 2.5 in front of the wall, until the film hangs the
        // group on her head. A separate target for each ghost would break that.
        var gaze = Group("Gaze", wall.Ahead(2.5));
        // Each ghost waits where the other sitter's ordinary painting starts: the dead aunt at
        // 0.48, where the general hangs, and the dead general at -0.48, where the aunt hangs. They
        // therefore match the wall after the swap.
        var ghosts = Group("Ghosts", wall, Ghost(HauntedArt.DeadAunt, 0.48, gaze), Ghost(HauntedArt.DeadGeneral, -0.48, gaze));
        var swapped = Tap<SwapPictures>("Swap the paintings", wall.Shifted(0, -0.3, 0.1), near: WhereHeSeesItAll);
        swapped.It.pictureThree = Prop(HauntedArt.General, wall.Aside(0.48));
        swapped.It.pictureFour = Prop(HauntedArt.Aunt, wall.Aside(-0.48));
        swapped.Then(ghosts, Shudder()).Sounds("frame").Sounds("door_creepy");

        var hammer = Item(HAMMER, On("shed/chest").Floor.Up(0.43));
        var (smashed, shards) = Clown();
        var comes = SheComes(On(8.6, 0, 21, 180), Enemy_States.ReactionOnScareFromRats).Blindly().Shows(HeCatchesHer(ghosts, gaze, shards));
        AllOf(swapped, smashed).Then(comes);

        return Level(
            "Ep1Lvl9Haunted",
            playerAt: Start.BackGarden,
            herDay: [Does(SitAndReadBook1).For(100), Does(SitInFrontOfFire).For(60)],
            comesLookingAfter: 180,
            glimpse: pedestal.Up(0.6).Around(0.55),
            steps:
            [
                new("Swap the two paintings", "the hall, beside the kitchen door", swapped),
                new("Get a hammer", "the shed, on the crate", hammer),
                new("Smash the clown", "the living room, on the rug", smashed),
                Watches("Watch her find out", "the hall"),
            ]
        );
    }

    /// <summary>Dust falls from the frames as the people in the paintings wake.</summary>
    static SceneObject Shudder() =>
        Effect(Trace.Dust, wall.Shifted(0, 0, 0.15), 0.8, spook)
            .Moving("0 . size 1 | 1.5 . size 1 | 1.4 @DisableObject")
            .With(new EffectHandling());

    /// <summary>
    /// The eyeballs are children of the painting, so their offsets are local to it and they move
    /// with it.
    /// </summary>
    static SceneObject Ghost(Action<MeshBuilder> painting, double aside, SceneObject gaze)
    {
        var ghost = Prop(painting, (aside, 0, 0));
        foreach (var side in (ReadOnlySpan<double>)[-0.075, 0.075])
            ghost.With(Prop(HauntedArt.Eyeball, (side, 0.035, 0.035)).With(new LookToTarget { target = gaze }));
        return ghost;
    }

    static (Deed Smashed, SceneObject Shards) Clown()
    {
        // Steps of 80 degrees wrap round the circle: 0, 80, 160, 240, 320, then 40, 120, 200 and
        // 280. The nine pieces thus get different headings, 40 degrees apart, while their heights
        // fall from 0.85 to 0.21. Piece 0 is the head, at the top.
        var pieces = Enumerable
            .Range(0, 9)
            .Select(i =>
            {
                var piece = Prop(
                    i == 0 ? HauntedArt.ClownHead : HauntedArt.Shard,
                    pedestal.Facing(i * 80).Shifted(0, 0.85 - i * 0.08, -0.12)
                );
                piece.Layer = Layers.IgnoresRays;
                piece.Add(new BoxCollider { Size = new(0.16f, i == 0 ? 0.2f : 0.06f, 0.16f) });
                piece.Add<Body>();
                return piece.Hidden();
            })
            .ToArray();
        var dust = Effect(Trace.Crumbs, pedestal.Up(0.6), 1.2, Palette.Porcelain);
        dust.Add(new SelfDestruct { selfdestruct_in = 2 });
        var figure = Prop(HauntedArt.Clown, pedestal, 1.1);
        // The hidden pieces become visible through this component, which holds the same array that
        // is later grouped as the shards.
        var breaks = figure.Add(
            new destruction
            {
                Chunks = pieces,
                FX = dust,
                ExplosionForce = 45,
                ChunksRotation = 0.2f,
            }
        );

        var clown = Target("Her china clown", pedestal.Up(0.55), size: (0.55, 1.1, 0.55));
        // This sits on the invisible target, not on the figure, so the crash also switches off
        // what he aims at, with 0.3 passed as the delay.
        var ends = clown.It.Object.Add<AnimationEventsProps>();
        var crash = Calling("Crash", Call.To(breaks, b => b.Crushing()), Call.To(ends, e => e.DeActiveObject(0.3f)));
        crash.Add(new ShakePlayerCamera { shakingDuration = 0.4f });
        crash.Add(
            new SFXManager
            {
                soundEffects =
                [
                    new() { audioClip = Line("crash_dishes") },
                    new()
                    {
                        audioClip = Line("pudrick_laugh"),
                        delay = 1.4f,
                        volume = 0.4f,
                    },
                ],
            }
        );
        // A spirit escapes from the clown.
        var spirit = Effect(Trace.Smoke, pedestal.Up(0.3), 1.4, spook);
        spirit.Add(new PerishMeshBehaviour { disableAfterSometime = true, disableTime = 3 });
        // The hammer's swing ends at 0.26, so the crash at 0.3 comes just after the blow lands.
        // The pieces are also grouped, which lets the film hide all nine with one call.
        return (clown.Wants(HAMMER).Then(Blow()).Then(0.3, crash, spirit), Group("Shards", default, pieces));
    }

    /// <summary>The hammer comes down on the clown's hat.</summary>
    static SceneObject Blow()
    {
        // The acts below find this group by its name, "Arm". The hammer lies 0.34 out from the
        // group's origin, so turning the arm swings it in an arc.
        var arm = Group("Arm", default, Prop(HAMMER, (0, 0, 0.34), 2).Tipped(0, roll: -90));
        var hammer = Group("Hammer", pedestal.Up(1.2).Ahead(-0.6), arm).Hidden();
        return Meanwhile(
            Film(
                0.5,
                At(0, Show(hammer), Acts(hammer, "0 Arm turn -35 0 0 | .12 Arm turn -45 0 0 | .26 Arm turn 25 0 0")),
                At(0.4, Hide(hammer))
            )
        );
    }

    /// <summary>
    /// The eyes of the paintings follow her, so she leaps back, right into strong arms. They are the clown's, and he is in love.
    /// </summary>
    static Reel HeCatchesHer(SceneObject ghosts, SceneObject gaze, SceneObject shards)
    {
        SceneObject arms = Group("Arms", catches.Up(0.16), Prop(HauntedArt.UnderHerBack), Prop(HauntedArt.UnderHerKnees)).Hidden(),
            // The only part of the clown that she sees until she looks up.
            belly = Prop(HauntedArt.Belly, catches).Hidden(),
            body = Prop(HauntedArt.Mended, catches).Hidden();

        // The heart swells on the tip of the clown's hat, and that wins the level.
        SceneObject looks = Prop(HauntedArt.MendedHead).Hidden(),
            nuzzles = Prop(HauntedArt.BlissfulHead).Hidden(),
            beats = Prop(HauntedArt.Heart, (0, 0.9, 0), 0.15).Hidden(),
            swollen = Prop(HauntedArt.Heart, (0, 0.9, 0), 0.65).Hidden(),
            sparkle = Effect(Trace.Twinkles, (0, 0.95, 0.05), 0.8),
            head = Group("Head", catches.Shifted(-0.17, 1.66, 0.06).Turned(24), looks, nuzzles, beats, swollen, sparkle).Tipped(10, -8);
        // Love joins the small heart to the swollen one. It starts hidden, so the cue at 7.4 shows
        // it before calling its method.
        var love = new SceneObject("Love").Hidden().Add(new DetectionScript { magicObject = beats, puppetEnableObject = swollen });
        var sparkles = love.Object.Add(new SimpleAnimationEvents { particleObject = sparkle, particleDuration = 2 });
        // The dust stays where her leap begins.
        var dust = Effect(Trace.Dust).With(new RemoveParent { delay = 0.03f });

        // Her pose in his arms is measured from catches, so she stays in them if the clown is
        // moved.
        var lap = catches.Shifted(0.05, 0.33, 0.95).Turned(-72);
        Role face = catches.Shifted(-0.24, 2.05, 0.5).Around(0.46),
            knees = catches.Shifted(-0.1, 1.15, 1.45).Around(0.12);
        // Cues must meet: her walk starts at 0.2 and lasts 1.05, ending at 1.25 when she sees the
        // ghosts. Her leap from 2 lasts 0.7, and at 2.75 she snaps into the lap as the arms
        // appear. The belly gives way to the whole body at 5, and one head to the other at 8. The
        // shards go first, since the clown returns mended.
        return Film(
            9,
            At(0, Hide(shards), Hangs(gaze, Bone.Head), Hear("owl")),
            At(0, Stands(On(9.4, 0, 17.8, 0)), Medium(ghosts).From(-90, above: 0), Plays("stroll", 1.4)),
            At(0.2, Walks(On(9.1, 0, 20.4), 1.05, null).Eased(Ease.InOutSine), Hear("door_creepy")),
            At(1.25, Plays("haunted_sees"), Turns(215, 0.2), Says("vorla_gasp")),
            At(
                2,
                Wide(ghosts).From(70, above: 6).Room(0.95),
                Plays("haunted_leaps"),
                Turns(200, 0.1),
                Slides(On(8.2, 0.2, 21.3), 0.7, arc: 0.35)
            ),
            At(2, Hangs(dust, Bone.RightFoot), Says("vorla_fear_1"), Hear("slide_whistle")),
            At(2.75, Show(arms, belly), Slides(lap, 0), Turns(lap.Yaw, 0), Bang("boing_small", 2), Plays("haunted_saved")),
            At(2.75, Medium().From(60, above: 0).Room(0.9)),
            At(3.2, Says("vorla_hum_2")),
            At(5, Hide(belly), Show(body, looks), Medium(face, knees).From(70, above: 2).Room(0.92), Plays("haunted_looks_up")),
            At(6, Bang("squeak_toy", 3), Plays("haunted_bride")),
            At(7.2, Medium(face).From(72, above: 2), Hear("pudrick_laugh")),
            At(
                7.4,
                Show(beats, love.Object),
                Calls(Call.To(love, l => l.ReLifeAction()), Call.To(sparkles, s => s.VisibleParticleObject()))
            ),
            At(
                8,
                Hide(looks),
                Show(nuzzles),
                Moves(head, catches.Shifted(0, 1.64, 0.2), 0.25),
                Spins(head, 6, 0, -20, 0.25),
                Plays("haunted_nuzzled"),
                Hear("squeak_toy")
            )
        );
    }
}
