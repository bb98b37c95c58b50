using Content.Gags;
using Content.Pictures;
using SkiaSharp;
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
            .Then(0.5, Lost(Alarm(post.Ahead(0.35)), "Cuddled!", "He hugs whatever stands near his bed. Crouch past him"));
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

    /// <summary>Whoever walks past him upright is seen, and caught. But a man who sleeps wants something to cuddle, and what he has caught is just the size.</summary>
    /// <param name="post">So far from the corner that a pillow fits in behind him.</param>
    Reel Alarm(Spot post)
    {
        Spot passes = post.Shifted(0.68, 0, 0.7);
        SceneObject child = TheChild(post.Shifted(1.45, 0, 0.25)),
            snores = Effect(Trace.Sleep, (-0.25, 0.95, 0)),
            dummy = Prop(StockProps.Dummy).Hidden(),
            blanket = Prop(Blanket, post).Hidden(),
            pillow = Prop(Pillow, post.Ahead(-0.54)).Hidden();
        Body.With(snores);
        Role head = BoneOf(child, Bone.Head),
            hair = BoneOf(child, Bone.Hair);
        Role[] cuddle = [head, hair, BoneOf(Body, Bone.Head), post.Up(1.08).Around(0.06)];
        return Film(
            5.8,
            At(
                0,
                Calls(Call.Set(Body.Get<Agent>()!, legs => legs.Enabled, false)),
                Stands(post).By(Body),
                Plays("pudrick_dozes").By(Body),
                Show(child, snores, blanket, pillow),
                Walks(passes, 1, "stroll").By(child),
                Wide(head, hair).From(0, above: 6).By(Body),
                Hear("pudrick_snore")
            ),
            At(1, Turns(post.Yaw, 0.2).By(child), Plays("fire_struts").By(child)),
            At(1.3, Hide(snores), Plays("pudrick_stirs").By(Body), Medium(head, hair).From(0, above: 4).By(Body), Hear("boing_small")),
            At(1.75, Plays("fire_seen").By(child), Hear("kid_ouch")),
            At(2.5, Stands(post.Shifted(0.06, 0.04, 0.32)).By(child), Plays("fire_cuddled").By(child)),
            At(2.5, Plays("pudrick_dozes").By(Body), Medium(cuddle).From(8, above: -3).Room(0.94).By(Body)),
            At(2.5, Bang("thud_body", 4), Wobbles(Body, 0.12, 0.7), Hear("squeak_toy")),
            // It is large enough for two.
            At(2.5, Moves(blanket, post.Shifted(0, 0.06, 0.3), 0), Grows(blanket, new Vector3(1.2f, 1.1f, 1), 0)),
            // The moon looks in.
            At(2.5, Show(Light("4C8CFF", post.Shifted(0, 1.2, 0.2), 1.6, 3))),
            // Both arms go round him.
            At(2.55, Reaches(Bone.RightHand, BoneOf(child, Bone.Chest), 0.1, (0.04, -0.08, 0.19)).By(Body)),
            At(2.55, Reaches(Bone.LeftHand, BoneOf(child, Bone.Chest), 0.1, (-0.06, 0.1, 0.14)).By(Body)),
            At(3, LooksAtCamera().By(child)),
            At(3.2, Show(snores), Hear("pudrick_snore")),
            At(4, Hangs(dummy, head, (0, 0.065, 0.185)), Pops(dummy, 1, 0.2), Hear("squeak_toy"), Shake(1)),
            // It works.
            At(5.3, LooksAway().By(child), Hangs(Effect(Trace.Sleep, size: 0.8), head, (0.1, 0.4, 0.1)))
        );
    }

    /// <summary>Over his legs, and down to the floor on all sides, with a thick hem.</summary>
    static void Blanket(MeshBuilder m)
    {
        const double Wide = 0.56;
        m.Use(quilt, Color.White);
        m.Sheet(64, 40, At, flipped: true);
        m.Use(Surfaces.Matt, Color.White);
        m.Tube([.. Enumerable.Range(0, 41).Select(i => At(i / 40.0, 0))], 0.03);

        static Vector3 At(double across, double along)
        {
            var x = (across * 2 - 1) * Wide;
            // Two legs lift it, and between them it sags.
            var legs = Math.Exp(-Math.Pow((Math.Abs(x) - 0.17) / 0.12, 2)) * 0.14;
            var belly = Math.Pow(Math.Max(0, 1 - along * 1.6), 2) * 0.12 * Math.Cos(x * 2.2);
            var sides = 1 - Math.Pow(Math.Abs(x) / Wide, 3);
            var end = 1 - Math.Pow(along, 4);
            var folds = 0.022 * Math.Sin(x * 26 + along * 5) * (0.3 + along) + 0.012 * Math.Sin(x * 11 - along * 16);
            return new(
                (float)(x * (1 + 0.06 * Math.Sin(along * 9))),
                (float)(0.04 + (legs + belly + 0.05) * sides * end + folds * (0.4 + 0.6 * sides)),
                (float)(0.16 + along * 0.72 + 0.03 * Math.Sin(x * 13) * along)
            );
        }
    }

    /// <summary>Plump, and pale behind both of their heads.</summary>
    static void Pillow(MeshBuilder m)
    {
        m.Use(Surfaces.Matt, "CFE2FF");
        using (m.Tipped(0, 0.55, 0, pitch: -8))
            m.Puff(0, 0, 0, 1.1, 0.85, 0.36, 2.6, 12);
        m.Use(Surfaces.Matt, "F4F0FF");
        using (m.Tipped(0, 0.24, 0.08, pitch: -14))
            m.Puff(0, 0, 0, 1.16, 0.5, 0.4, 2.6, 12);
    }

    /// <summary>Squares of turquoise and cream with dots: nothing else in that corner is so bright.</summary>
    static readonly Material quilt = new("Quilt")
    {
        Roughness = 0.9f,
        TwoSided = true,
        Picture = new(
            "Quilt",
            512,
            512,
            static canvas =>
            {
                using SKPaint paint = new() { IsAntialias = true };
                for (var i = 0; i < 25; i++)
                {
                    var (x, y) = (i % 5 * 102.4f, i / 5 * 102.4f);
                    paint.Color = ((Color)(i % 2 == 0 ? "18B4B0" : "FFF0D2")).ToSkia();
                    canvas.DrawRect(x, y, 103, 103, paint);
                    paint.Color = ((Color)(i % 2 == 0 ? "FFD23C" : "F0628C")).ToSkia();
                    canvas.DrawCircle(x + 51, y + 51, 20, paint);
                }
            }
        ),
    };
}
