/*
 * Puts a sleeping Pudrick at a post and has him react in two stages to a child standing near him.
 * The constructor builds the body and a chain of objects that switch each other on: the first
 * listener makes him stir, and a second one, live once the stirring is over, wakes him and plays
 * Alarm, which loses the level. The listeners are grouped in Ears and travel with the body. The
 * level's own code can switch Ears off, or use CrawlsTo to send him to another place.
 */
using Content.Gags;
using Content.Pictures;
using static Content.Gags.GagWords;
using static Content.Levels.LevelWords;
using static Pudrick_Enemy_States;

namespace Content.Levels;

/// <summary>
/// Pudrick keeps watch in his sleep. A child who stands upright near him makes him stir;
/// if it happens again, he uses the child as a hat stand.
/// </summary>
sealed class Watchman
{
    /// <summary>How many seconds Pudrick stirs when he first notices the player. If he notices him again after that, he wakes up.</summary>
    const double Stirs = 3.5;

    readonly PudrickAnimationController pudrick;

    /// <summary>
    /// The order matters: Alarm looks up the Agent on Body while its film is being built, so Body
    /// and its Agent must exist before the wake-up is put together. The film's places are worked
    /// out from this post as well, so Alarm starts by setting him there.
    /// </summary>
    public Watchman(Spot post)
    {
        Body = Copy("People/Pudrick", post);
        // One voice is shared by the animation controller and the mumbling, so both speak from the
        // same source on his body.
        var voice = Body.Add(new Speech { Source = Body.Add(new AudioSource { InSpace = true }) });
        Body.Add(new Agent { Speed = 0.4f, StoppingDistance = 0.05f });
        // The collider lets Pudrick open doors and set off triggers.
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
                animator = Body.Get<Animator>()!,
                lipSyncReference = voice,
                alertAudio = Line("pudrick_alert"),
            }
        );

        var snores = Effect(Trace.Sleep, (-0.25, 0.95, 0)).Shown();
        // These snores are hidden when he wakes, and the film brings its own. The half second
        // leaves time for the alert before the film starts.
        var wakes = new Deed(new("Pudrick wakes"))
            .Hides(snores)
            .Then(0.5, Lost(Alarm(post.Ahead(0.35)), "Hat stand!", "He hangs his things on whatever stands about. Crouch past him"));
        var mumbles = new SceneObject("Mumbles").Add(
            new PudrickDialoguePlayer { lipSyncReference = voice, Dialogue = Line("pudrick_line_1") }
        );
        // The film lasts as long as the delay before the second listener, because both use Stirs.
        // He has settled again by the time a second notice can wake him.
        var peeps = Film(Stirs, Plays("pudrick_stirs")).On(new Punchline { actor = Body, handsBack = true }, "Stirs");
        var again = Listens(Call.To(pudrick, p => p.AlertPudrick()), Call.Switch(wakes.Done, true));
        // The first notice plays the mumbling and the film at once, then waits 3.5 seconds and
        // switches on again. A child who is still standing there at that moment can therefore wake
        // him without a new approach.
        var stirs = new Deed(new("Pudrick stirs")).Then(mumbles.Object, peeps.Object).Then(Stirs, again);
        // The second listener is in this group too, so switching Ears off silences both stages.
        Ears = Group("Ears", default, Listens(Call.Switch(stirs.Done, true)), again);

        var dozes = new SceneObject("Dozes");
        dozes.Add(new ChangePudrickAnimation { pudrickController = pudrick, newState = SleepOnSofa });
        // All three hang on the body, so his hearing and his snores go along when he crawls to
        // another place.
        Body.With(Ears, dozes, snores);
    }

    public SceneObject Body { get; }

    /// <summary>While this is switched off, Pudrick notices nobody.</summary>
    public SceneObject Ears { get; }

    /// <summary>When the returned object is switched on, Pudrick crawls to this place in his sleep, and keeps sleeping there.</summary>
    public SceneObject CrawlsTo(Spot place)
    {
        // This one object is both the trigger and the destination, so switching it on sends him to
        // where it stands.
        var there = place.Put(new("Pudrick's next place"));
        there.Add<PudrickTriggerPoint>();
        // He counts as arrived within 0.1, while his Agent stops at 0.05. Keep the stopping
        // distance the smaller one, or he may halt before he has arrived and never go back to
        // SleepOnSofa.
        there.Add(
            new PudrickSetDestinationExtended
            {
                agent = Body.Get<Agent>()!,
                point = there,
                setPosAndRot = true,
                distanceToEndNavigation = 0.1f,
                animationStateOnStart = CrawlAfterBlast,
                animationStateOnPudrickReach = SleepOnSofa,
            }
        );
        return there;
    }

    /// <summary>Notices a child who stands up near him, but not one who crouches.</summary>
    static SceneObject Listens(params Call[] calls)
    {
        // The volume reaches 3 to each side of him, which leaves room for the detection distance
        // of 2.6. Walls and doors are in the ray's mask along with the player, so they can stop a
        // ray before it gets to the child.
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

    /// <summary>
    /// In his sleep, Pudrick takes the child for a hat stand, and hangs up his umbrella, his dressing gown and his nightcap.
    /// </summary>
    Reel Alarm(Spot post)
    {
        // The child stands in the middle, and Pudrick works from 0.98 to either side, facing him:
        // the umbrella from the left, then the gown from the right.
        Spot passes = post.Shifted(0.68, 0, 0.7),
            stands = post.Ahead(0.25),
            left = stands.Shifted(-0.98, 0, 0).Facing(stands),
            right = stands.Shifted(0.98, 0, -0.1).Facing(stands);
        SceneObject child = TheChild(post.Shifted(1.45, 0, 0.25)),
            snores = Effect(Trace.Sleep, (-0.25, 0.95, 0)),
            umbrella = Prop(School.Looks.FoldedUmbrella, size: 0.85).Hidden(),
            gown = Prop(DressingGown).Hidden(),
            cap = Prop(StockProps.Nightcap).Hidden();
        // Unlike the constructor's snores, these aren't shown at once; the film's first cue shows
        // them.
        Body.With(snores);
        Role head = BoneOf(child, Bone.Head),
            hair = BoneOf(child, Bone.Hair);
        // The Agent is switched off first, because it would fight the film over where his body
        // stands. Each of his things is hung on him and later on the child, so it changes owner
        // without a second copy. The cap's moves are a chain: it's hung at height 0.24, the cue at
        // 4.5 starts there and sinks to 0.15, and the one at 5.15 starts from 0.15. Change one end
        // and the next start must follow, or the cap jumps.
        return Film(
            5.8,
            At(
                0,
                Calls(Call.Set(Body.Get<Agent>()!, legs => legs.Enabled, false)),
                Stands(post).By(Body),
                Plays("pudrick_dozes").By(Body),
                Show(child, snores),
                Hangs(umbrella, Body, (-0.42, 0.14, 0.2)),
                Hangs(gown, Body, (0, 0.34, 0.2), pitch: -80),
                Hangs(cap, Body, (0.48, 0.02, 0.16)),
                Grows(cap, 0.7, 0),
                Walks(passes, 0.8, "stroll").By(child),
                Wide(head, hair).From(0, above: 6).By(Body),
                Hear("pudrick_snore")
            ),
            // Pudrick gets up without waking.
            At(0.85, Stands(stands).By(child), Plays("fire_struts").By(child), Stands(left).By(Body), Plays("fire_hangs").By(Body)),
            At(0.85, Hide(gown, cap), Hangs(umbrella, Body, (-0.05, 0.92, 0.42), roll: 180)),
            At(0.85, Reaches(Bone.LeftHand, umbrella, 0, (0, -0.1, 0)).By(Body)),
            At(0.85, Wide(stands.Up(1.2).Around(0.2), left.Up(0.6).Around(0.3), right.Up(0.6).Around(0.3)).From(0, above: 2).By(child)),
            At(1.3, Hangs(umbrella, child, (-0.4, 0.86, 0.1), roll: 180), Reaches(Bone.LeftHand, umbrella, 0, (0, 0.1, 0)).By(child)),
            At(1.3, Plays("fire_hat_stand").By(child), Hear("kid_ouch"), Hear("thud_body"), Wobbles(umbrella, 0.12, 0.6)),
            At(1.9, LetsGo(Bone.LeftHand, 0).By(Body), Stands(right).By(Body), Hangs(gown, child, (0.42, 0.9, 0.1))),
            At(
                1.9,
                LooksAt(BoneOf(Body, Bone.Head)).By(child),
                Reaches(Bone.RightHand, gown, 0).By(child),
                Wobbles(gown, 0.12, 0.6),
                Hear("whoosh_big")
            ),
            At(2.7, Hangs(cap, head, (0, 0.24, -0.02)), Grows(cap, new Vector3(1.2f, 0.85f, 1.2f), 0.2), Bang("squeak_toy", 1.5)),
            // Now the watchman can go back to sleep where he stands.
            At(3.3, Plays("fire_nods_off").By(Body), Turns(stands.Yaw - 14).By(Body), LooksAtCamera().By(child), Hear("pudrick_snore")),
            At(3.3, CloseUp(BoneOf(Body, Bone.Head), stands.Up(0.62).Around(0.1)).From(4, above: 2).Room(0.8).By(child)),
            At(
                4.5,
                Acts(cap, "0 . at 0 .24 -.02 | 0 . turn 0 0 0 | .25 . at .02 .15 .02 back | .25 . turn 6 0 -16 back"),
                Hear("boing_small")
            ),
            At(
                5.15,
                Acts(cap, "0 . at .02 .15 .02 | 0 . turn 6 0 -16 | .2 . at 0 .28 -.04 back | .2 . turn -10 0 12 back"),
                Hear("poof", 0.5)
            ),
            At(5.15, Plays("fire_has_enough").By(child))
        );
    }

    /// <summary>Pudrick's dressing gown, which hangs from its collar.</summary>
    static void DressingGown(MeshBuilder m)
    {
        const string Cream = "FFF0D2";
        // Flattens the gown from front to back: a point 0.15 in front ends up at 0.09.
        using (m.Stretched(1, 1, 0.6))
        {
            m.Use(cloth, "18B4B0");
            StockProps.HangsInFolds(m, [(0.03, -0.01), (0.1, -0.04), (0.15, -0.12), (0.13, -0.34), (0.2, -0.7)]);
            foreach (var side in BothSides)
            {
                // Use holds until the next one, and the cuffs switch to cream, so the second
                // sleeve has to set this again.
                m.Use(cloth, "18B4B0");
                m.Tube(Curve.Through(5, (side * 0.1, -0.07, 0), (side * 0.2, -0.2, 0.02), (side * 0.22, -0.42, 0.06)), 0.055, 12);
                m.Use(cloth, Cream);
                m.Bar((side * 0.22, -0.38, 0.055), (side * 0.222, -0.44, 0.062), 0.064, 12);
                m.Tube(Curve.Through(5, (side * 0.05, -0.02, 0.05), (side * 0.05, -0.12, 0.16), (0, -0.32, 0.15)), 0.022);
            }
            // Still cream from the loop. Both lapels end at this line's first point, and it
            // carries them on down to the hem.
            m.Tube(Curve.Line((0, -0.32, 0.15), (0, -0.68, 0.22)), 0.018);
        }
        m.Use(cloth, Palette.Sun);
        // The belt must lie outside the cloth. At its height the cloth is 0.13 wide and 0.6 deep,
        // so 0.078, and the belt's 0.14 times 0.62 gives 0.087.
        using (m.Stretched(1, 1, 0.62))
            m.Tube(Curve.Ring(0, -0.34, 0, 0.14, 24), 0.018, closed: true);
        m.Tube(Curve.Through(4, (0, -0.34, 0.1), (0.05, -0.42, 0.12), (0.04, -0.56, 0.14)), 0.014);
        m.Ball(0.04, -0.57, 0.14, 0.05);
    }

    static readonly Material cloth = new("Dressing gown") { Roughness = 0.9f, TwoSided = true };
}
