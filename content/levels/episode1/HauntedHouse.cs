using Content.Gags;
using Content.Pictures;
using static Content.Gags.GagWords;
using static Content.Levels.LevelWords;
using static Content.Levels.Searching;
using static ItemName;
using static TaskName;

namespace Content.Levels;

/// <summary>Her ancestors watch her from their frames, and the china clown doesn't take kindly to being broken.</summary>
static class HauntedHouse
{
    static readonly Spot wall = On("hall/housepicture").Shifted(0.15, 0.05, -0.03),
        pedestal = On(2.7, 0, 18.3, 40),
        before = On(3.55, 0, 17.75, 350),
        behind = before.Shifted(0.3, 0, -0.8);

    static readonly Color spook = "B58CF0";

    [Template("Levels/Ep1Lvl9Haunted")]
    static SceneObject Build()
    {
        var gaze = Group("Gaze", wall.Ahead(2.5));
        var ghosts = Group("Ghosts", wall, Ghost(HauntedArt.DeadAunt, 0.48, gaze), Ghost(HauntedArt.DeadGeneral, -0.48, gaze));
        var swapped = Tap<SwapPictures>("Swap the paintings", wall.Shifted(0, -0.3, 0.1), near: 1.4);
        swapped.It.pictureThree = Prop(HauntedArt.General, wall.Aside(0.48));
        swapped.It.pictureFour = Prop(HauntedArt.Aunt, wall.Aside(-0.48));
        swapped.Then(ghosts, Shudder()).Sounds("frame").Sounds("door_creepy");

        var hammer = Item(HAMMER, On("shed/chest").Floor.Up(0.43));
        var (smashed, shards) = Clown();
        var comes = SheComes(On(8.6, 0, 21, 180), Enemy_States.ReactionOnScareFromRats).Blindly().Shows(ItRises(ghosts, gaze, shards));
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
                new("Get a hammer", "the shed, on the crate", hammer) { Hint = "Another one lies on the shelf in the carport" },
                new("Smash the clown", "the living room", smashed),
                Watches("Watch her find out"),
            ]
        );
    }

    /// <summary>Dust falls from the frames as those in them wake.</summary>
    static SceneObject Shudder() =>
        Effect(Trace.Dust, wall.Shifted(0, 0, 0.15), 0.8, spook)
            .Moving("0 . size 1 | 1.5 . size 1 | 1.4 @DisableObject")
            .With(new EffectHandling());

    static SceneObject Ghost(Action<MeshBuilder> painting, double aside, SceneObject gaze)
    {
        var ghost = Prop(painting, (aside, 0, 0));
        foreach (var side in (ReadOnlySpan<double>)[-0.075, 0.075])
            ghost.With(Prop(HauntedArt.Eyeball, (side, 0.035, 0.035)).With(new LookToTarget { target = gaze }));
        return ghost;
    }

    static (Deed Smashed, SceneObject Shards) Clown()
    {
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
        // Something gets out of him.
        var spirit = Effect(Trace.Smoke, pedestal.Up(0.3), 1.4, spook);
        spirit.Add(new PerishMeshBehaviour { disableAfterSometime = true, disableTime = 3 });
        return (clown.Wants(HAMMER).Then(Blow()).Then(0.3, crash, spirit), Group("Shards", default, pieces));
    }

    /// <summary>The hammer comes down on his hat.</summary>
    static SceneObject Blow()
    {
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

    /// <summary>The paintings look after her, and behind her back the shards blow themselves up to a giant. He makes her hair stand on end, and bursts on it.</summary>
    static Reel ItRises(SceneObject ghosts, SceneObject gaze, SceneObject shards)
    {
        SceneObject heap = Prop(HauntedArt.Heap, pedestal, 1.2).Hidden(),
            fiend = Group(
                "Fiend",
                default,
                Prop(HauntedArt.Fiend),
                Prop(HauntedArt.LeftClaw, (-0.12, 0.55, 0)),
                Prop(HauntedArt.RightClaw, (0.12, 0.55, 0))
            ),
            pricked = Prop(HauntedArt.Pricked).Hidden(),
            giant = Group("Giant", behind, fiend, pricked).Tipped(10).Hidden();
        var rises = giant.Add(
            new SimpleAnimationEvents { particleObject = Effect(Trace.Dust, behind.Up(0.2), 1.6, spook), particleDuration = 2 }
        );
        SceneObject hair = Prop(HauntedArt.HairOnEnd).Hidden(),
            nose = Prop(HauntedArt.Nose, size: 1.55).Hidden(),
            ruff = Prop(HauntedArt.Ruff, size: 1.7).Hidden(),
            hat = Prop(HauntedArt.Hat, before.Up(3), 2).Hidden();
        var rags = Enumerable
            .Range(0, 7)
            .Select(i => Prop(HauntedArt.Shard, behind.Turned(i * 51).Up(1.2 + i % 3 * 0.3), 1.6).Hidden())
            .ToArray();
        // The bang raises dust about her, which stays where it is.
        var dust = Effect(Trace.Dust).With(new RemoveParent { delay = 0.03f });
        var glow = Light(spook, behind.Shifted(0, 2, 1.6), 0.8, 4);

        // What peeps out of the shoe that she left has the last laugh, and that wins.
        SceneObject sprout = Prop(HauntedArt.JackInTheShoe, On(3.3, 0.3, 22.9), 0.15).Hidden(),
            puppet = Prop(HauntedArt.JackInTheShoe, On(3.3, 0.3, 22.9), 0.65).Hidden();
        var spell = new SceneObject("Spell").Hidden().Add(new DetectionScript { magicObject = sprout, puppetEnableObject = puppet });

        return Film(
            9,
            At(0, Hide(shards), Show(heap), Hangs(gaze, Bone.Head), Hear("owl")),
            At(0, Stands(On(9.35, 0, 20.25, 250)), Plays("haunted_watched"), Medium(ghosts).From(10, above: 0)),
            At(0.2, Hear("door_creepy"), Says("vorla_gasp")),
            At(1.1, Stands(before.Ahead(0.9)), Slides(before, 0.85), Plays("haunted_backs"), Wide(heap).From(15, above: 14).Room(0.95)),
            At(1.1, Says("vorla_fear_1"), At(0.85, Hear("glass_clink"), Hear("squeak_toy"))),
            At(1.7, Flies(heap, behind, 0.35, arc: 0.3, spin: 0), Hear("glass_clink")),
            At(
                2.05,
                Medium(behind.Up(2.05).Around(0.8)).From(8, above: 2).Room(0.9),
                Pops(giant, 2.8, 0.9).Eased(Ease.InOutSine),
                Hide(heap),
                Hear("slide_whistle"),
                Show(glow),
                Calls(Call.To(rises, r => r.VisibleParticleObject()))
            ),
            At(2.9, Plays("haunted_cowers")),
            At(
                3.2,
                Hear("pudrick_laugh"),
                Acts(
                    fiend,
                    "0 LeftClaw turn 0 0 0 | 0 RightClaw turn 0 0 0 | .5 LeftClaw turn -20 0 25 | .5 RightClaw turn -20 0 -25 | .9 LeftClaw turn 15 0 -10 back | .9 RightClaw turn 15 0 10 back"
                )
            ),
            At(4.4, Bang("spring", 4), Says("vorla_scream_long"), Hangs(hair, Bone.Head, (0, 0.3, -0.04)), Pops(hair, 1, 0.12)),
            At(4.5, Hide(fiend, glow), Show(pricked), Wobbles(giant, 0.06, 1, 8), Hear("squeak_toy")),
            At(
                5.4,
                [
                    Hide(giant),
                    Bang("balloon_pop", 7),
                    Burst(Trace.Pow, behind.Up(1.9), 1.6),
                    .. rags.Select(
                        (rag, i) => Flies(rag, behind.Turned(i * 51).Shifted(0, 0.1, 2.2), 0.7, arc: 0.4 + i % 3 * 0.5, spin: 500)
                    ),
                ]
            ),
            At(
                5.4,
                Hangs(dust, Bone.Hips),
                Hangs(ruff, Bone.Neck, (0, -0.02, 0)),
                Hangs(nose, Bone.Head, (0, 0.1, 0.24)),
                Plays("haunted_wears_him")
            ),
            At(6.6, Grows(hair, 0.72, 0), CloseUp().From(14, above: 2).Room(0.8)),
            At(7.5, FliesOnto(hat, Bone.Head, 0.35, arc: 0, above: 0.6).Eased(Ease.InQuad)),
            At(7.85, Hangs(hat, Bone.Head, (0.04, 0.56, 0.02), roll: -12), Wobbles(hair, 0.15, 0.8), Hear("squeak_toy"), LooksAtCamera()),
            At(7.5, Show(sprout, spell.Object), Calls(Call.To(spell, s => s.ReLifeAction())), Hear("kid_laugh"))
        );
    }
}
