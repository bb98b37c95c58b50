using Content.Gags;
using static Content.Gags.GagWords;
using static Content.Levels.LevelWords;
using static Pudrick_Enemy_States;

namespace Content.Levels;

/// <summary>Pudrick keeps watch in his sleep, while a level is written. Who stands upright near him makes him stir; who does so again wakes him.</summary>
sealed class Watchman
{
    /// <summary>Seconds for which he stirs and notices nothing more.</summary>
    const double Stirs = 3.5;

    readonly PudrickAnimationController pudrick;

    public Watchman(Spot post)
    {
        Body = Copy("People/Pudrick", post);
        var voice = Body.Add(new Speech { Source = Body.Add(new AudioSource { InSpace = true }) });
        Body.Add(new Agent { Speed = 0.4f, StoppingDistance = 0.05f });
        // Doors open for him, and what waits for him notices him.
        Body.Add(
            new CapsuleCollider
            {
                IsTrigger = true,
                Center = new(0, 0.5f, 0),
                Radius = 0.25f,
                Height = 1,
            }
        );
        pudrick = Body.Add(
            new PudrickAnimationController
            {
                animator = Body.Get<Animator>(),
                lipSyncReference = voice,
                alertAudio = Line("pudrick_alert"),
            }
        );

        var snores = Effect(Trace.Sleep, (-0.25, 0.95, 0)).Shown();
        var wakes = new Deed(new("Pudrick wakes"))
            .Hides(snores)
            .Then(0.5, Lost(Alarm(post), "Spotted!", "He sees only what stands. Crouch, and he snores on"));
        var mumbles = new SceneObject("Mumbles").Add(
            new PudrickDialoguePlayer { lipSyncReference = voice, Dialogue = Line("pudrick_line_1") }
        );
        var peeps = Film(Stirs, Plays("pudrick_stirs")).On(new Punchline { actor = Body, handsBack = true }, "Stirs");
        var again = Listens(Call.To(pudrick, p => p.AlertPudrick()), Call.Switch(wakes.Done, true));
        var stirs = new Deed(new("Pudrick stirs")).Then(mumbles.Object, peeps.Object).Then(Stirs, again);
        Ears = Group("Ears", default, Listens(Call.Switch(stirs.Done, true)), again);

        var dozes = new SceneObject("Dozes");
        dozes.Add(new ChangePudrickAnimation { pudrickController = pudrick, newState = SleepOnSofa });
        Body.With(Ears, dozes, snores);
    }

    public SceneObject Body { get; }

    /// <summary>Switched off, he notices nobody.</summary>
    public SceneObject Ears { get; }

    /// <summary>Switched on, he crawls there without waking, and dozes on.</summary>
    public SceneObject CrawlsTo(Spot place)
    {
        var there = place.Put(new("Pudrick's next place"));
        there.Add<PudrickTriggerPoint>();
        there.Add(
            new PudrickSetDestinationExtended
            {
                agent = Body.Get<Agent>(),
                point = there,
                setPosAndRot = true,
                distanceToEndNavigation = 0.1f,
                animationStateOnStart = CrawlAfterBlast,
                animationStateOnPudrickReach = SleepOnSofa,
            }
        );
        return there;
    }

    /// <summary>His looks go over the head of a child who crouches.</summary>
    static SceneObject Listens(params Call[] calls)
    {
        var near = Volume("Listens", default, new(6, 2, 6));
        near.Add(
            new PlayerDetection
            {
                detectionDistance = 2.6f,
                detectionRatio = 0.3f,
                rayPointOffset = new(0, 0.8f, 0),
                layersToRaycast = Layers.Mask(Constant.LAYER.ENVIRONMENT, Constant.LAYER.DOOR, Constant.LAYER.PLAYER),
                eventOnDetection = new(calls),
            }
        );
        return near;
    }

    /// <summary>He tells on whoever stands there, hands up.</summary>
    Reel Alarm(Spot post) =>
        Film(
                1.5,
                At(0, Plays("pudrick_tells"), Wide().From(10, above: 6).Room(1.2), Bang("hand_bell")).By(Body),
                At(0.9, Says("pudrick_scream").By(Body))
            )
            .Then(
                HePays(
                    post.Ahead(1.15).Turned(-70),
                    "fire_hands_up",
                    child =>
                        At(
                            0,
                            Show(Light("FFE08A", post.Ahead(1.15).Up(1.6), 1.2)),
                            Wide(BoneOf(Body, Bone.Head)).From(0, above: 4).By(child),
                            Hear("kid_ouch"),
                            At(1, Medium(BoneOf(Body, Bone.Head)).From(-4, above: 4).By(child))
                        )
                )
            );
}
