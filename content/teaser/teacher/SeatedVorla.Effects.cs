/*
 * Builds the effects that come and go while she reacts, and hangs them on her head, her bones or
 * her root. AddEffects runs the other Add methods, which hand their objects to the Stagehand, and
 * AddPranks also stores its own in fields of TeaserAnimationEvents. Movement is written as scripts
 * for Acting: a time, the name of a child, what changes, the values and sometimes an easing. Those
 * names have to match the children, whether they come from Named or from the method that draws the
 * prop.
 */
using Content.Gags;
using static Content.Teaser.Stagecraft;

namespace Content.Teaser;

/// Everything that comes and goes with a movement: blasts, tears and vermin, paper planes, and the player's own hand.
static partial class SeatedVorla
{
    /// <summary>
    /// Offsets from the bone that an effect hangs on: the first three go with OnHead, and belly
    /// goes with Bone.Spine. Moving one of them moves all the effects that share it.
    /// </summary>
    static readonly Vector3 face = new(0, 0.14f, 0.16f),
        mouth = new(0, 0.035f, 0.13f),
        crown = new(0, 0.42f, -0.02f),
        belly = new(0, 0.05f, 0.16f);

    /// <summary>
    /// Has to run after AddHands, because AddPranks hangs the burger on events.BeeHiveParent, which
    /// is set there.
    /// </summary>
    static void AddEffects(TeaserAnimationEvents events, Stagehand stagehand)
    {
        var her = stagehand.Object;
        AddPranks(events, stagehand);
        AddSplashes(stagehand);
        AddGuests(stagehand);
        // These go into passing and not into stains, so AddWear doesn't count them as part of the
        // mess.
        foreach (
            var shape in (Action<MeshBuilder>[])[Stains.CreamLips, HeadwearLooks.Icicles, HeadwearLooks.PlaneAsBeak, HeadwearLooks.EarMuffs]
        )
            stagehand.passing.Add(Worn(her, shape));
        AddPlanes(stagehand);
        var whirl = Prop(PropLooks.Whirl);
        whirl.Add(new Rotate { rotateAngle = Vector3.UnitY, speed = 1100 });
        stagehand.Passing(her, whirl);
        AddBlows(stagehand);
    }

    /// <summary>What the props do to her.</summary>
    static void AddPranks(TeaserAnimationEvents events, Stagehand stagehand)
    {
        // Shares the right hand's holder with the hive. The statement after this one needs a Gleam
        // somewhere in the group, and would fail if none of its parts brought one.
        events.Burger = stagehand.Passing(
            events.BeeHiveParent,
            Group("Burger", (-0.03, 0, 0.07), Prop(PropLooks.Burger, default, 1.15), Giving(Trace.Fire, (0.12, 0.37, 0), 0.3))
        );
        // The burger's burning fuse doesn't light up a whole room.
        events.Burger.InChildren<Gleam>()!.Strength = 0.3f;
        // Both clouds have a negative z, away from the player, so that they burst behind her face
        // instead of covering it. The orange one is nearer to him, at -0.35 against -0.5.
        events.BombEffect = stagehand.OnHead(
            "Blast",
            face,
            Giving(Trace.Blast, (0.1, 0, -0.5), 1, "8A8496"),
            Giving(Trace.Blast, (0.2, 0, -0.35), 0.8, "FFA02E")
        );
        events.Cockroaches = stagehand.OnBone("Cockroaches", Bone.Spine, default, [.. Roaches()]);
        // The cockroach starts just in front of her mouth, flies up and forwards until .3, and has
        // dropped to -.5 by .8 while still coming towards the player.
        events.puke = stagehand
            .OnHead("Puke", mouth, Giving(Trace.Dust, (0, -0.05, 0.2), 0.6, "DDF3FF").Tipped(95), Prop(PropLooks.Cockroach, default, 1.1))
            .Acting("0 Cockroach at 0 .08 .1 | .3 Cockroach at .22 .2 .7 lin | .8 Cockroach at .5 -.5 1.1 in");
        events.Stars = stagehand.OnHead("Stars", crown, Giving(Trace.Stars, default, 1.15));
        // Hangs from her root, unlike the stars above, so the movement of her head doesn't carry
        // it along.
        events.StarsAfterFalling = stagehand.Passing(stagehand.Object, Encores.StarsRoundHer());
        // Both paddles come from the same method, so they need names for the script to tell them
        // apart. The positions given here are repeated at 0 and 1.4 in the script: the second key
        // keeps a paddle still until 1.4, where it would otherwise drift off from the start.
        // Change all three together.
        events.defibrillatorEffectOnBody = stagehand
            .OnBone(
                "Paddles",
                Bone.Chest,
                default,
                Props.HeldPaddle(On(0.13, -0.07, 0.08, 235)).Named("Right"),
                Props.HeldPaddle(On(-0.13, -0.07, 0.08, 125)).Named("Left")
            )
            .Acting(
                "0 Right at .13 -.07 .08 | 1.4 Right at .13 -.07 .08 | 1.65 Right at 1 -.5 .5 in"
                    + " | 0 Left at -.13 -.07 .08 | 1.4 Left at -.13 -.07 .08 | 1.65 Left at -1 -.5 .5 in"
            );
        var current = Prop(PropLooks.Lightning);
        current.Add(
            new Gleam
            {
                Colors = ["8FE0FF", "FFE9A0"],
                Strength = 0.45f,
                Reach = 2.4f,
            }
        );
        // The bolt flips over between .1 and .101, a step too short to be seen as a turn, and so
        // it seems to jump from one shape to another.
        events.electricEffectOnBody = stagehand
            .OnBone("Current", Bone.Chest, default, current)
            .Acting("loop | 0 Lightning turn 0 0 0 | .1 Lightning turn 0 0 0 | .101 Lightning turn 0 180 8 | .2 Lightning turn 0 180 8");
        // The script ends at size 1.15, the same as the prop's own, so a change of size has to be
        // made in both places.
        events.RatOnShoulder = stagehand
            .OnBone("Rat", Bone.Chest, new(0.22f, 0.13f, 0.05f), Prop(PropLooks.SittingRat, On(0, 0, 0, -35), 1.15))
            .Acting("0 SittingRat size .1 | .25 SittingRat size 1.15 back");
        events.PunchEffect = stagehand.OnHead("Punch", new(0, -0.1f, 0.12f), Giving(Trace.Pow, default, 0.6));
        // The second swarm is larger, higher and turned by 70 degrees, so that the two don't
        // coincide.
        events.HoneyBees = stagehand.OnHead(
            "Bees",
            new(0, 0.17f, 0),
            Giving(Trace.Bees, default, 1.25),
            Giving(Trace.Bees, On(0, 0.1, 0, 70), 1.5)
        );
        events.steamFromMouth = stagehand.OnHead("Breath", mouth, Giving(Trace.Steam, (-0.08, -0.02, 0.06), 0.26).Tipped(20, 60));
    }

    /// <summary>The cockroaches on her cardigan, and on her lap.</summary>
    static IEnumerable<SceneObject> Roaches() =>
        Enumerable
            .Range(0, 9)
            .Select(i =>
            {
                var roach = Prop(PropLooks.Cockroach, default, 0.85);
                // Scuttles overwrites the cockroach's position and angles in each frame, so its
                // place on her has to be set on the group around it. The phases are 2.4 apart,
                // which keeps the cockroaches from running in step.
                roach.Add(new Scuttles { reach = i < 5 ? new(0.11f, 0.07f) : new(0.17f, 0.08f), phase = i * 2.4f });
                // Numbers 0 to 4 climb her front, from y -0.03 to 0.25. Numbers 5 to 8 lie along
                // her lap, from z 0.24 to 0.42, and their group is tipped by 75 degrees because
                // the figure of eight is run in the group's upright xy plane.
                return i < 5
                    ? Group("Round", (0, i * 0.07 - 0.03, 0.12), roach)
                    : Group("Round", (0, -0.05, i * 0.06 - 0.06), roach).Tipped(-75);
            });

    /// <summary>What flies off her when she is hit, and what shows how she feels: tears, sweat, steam and so on.</summary>
    static void AddSplashes(Stagehand stagehand)
    {
        // The results aren't kept in events here, so the name is what tells these effects apart.
        stagehand.OnHead("Pow", new(0, 0.22f, -0.08f), Giving(Trace.Pow, default, 0.95));
        stagehand.OnBone("BodyPow", Bone.Spine, belly, Giving(Trace.Pow, default, 0.7));
        stagehand.OnBone("LeftPow", Bone.LeftFoot, new(0, 0.1f, 0.15f), Giving(Trace.Pow, default, 0.7));
        stagehand.OnBone("RightPow", Bone.RightFoot, new(0, 0.1f, 0.15f), Giving(Trace.Pow, default, 0.7));
        foreach (
            var (name, trace, color, size) in (ReadOnlySpan<(string, Trace, Color, double)>)
                [
                    ("Dust", Trace.Dust, PropLooks.ChalkBlue, 0.28),
                    ("Yolk", Trace.Crumbs, "FFC21F", 0.9),
                    ("Cream", Trace.Crumbs, "FFF3E2", 1.3),
                    ("Juice", Trace.Crumbs, "7A4FD8", 0.7),
                ]
        )
        {
            stagehand.OnHead(name, face, Giving(trace, default, size, color));
            // The prefix makes a second name from the same row: "Yolk" bursts at her face and
            // "BodyYolk" at her belly. "BodyPow" above follows the same pattern.
            stagehand.OnBone("Body" + name, Bone.Spine, belly, Giving(trace, default, size, color));
        }
        var tears = Giving(Trace.Tears, default, 1.1);
        // Moves the two streams of tears apart, because her head is larger than usual here, and they would run over her glasses.
        tears.LocalScale = new(1.5f, 1, 1);
        stagehand.OnHead("Tears", new(0, 0.13f, 0.08f), tears);
        stagehand.OnHead("Sweat", new(0, 0.26f, 0.08f), Giving(Trace.Sweat, default, 1.3));
        stagehand.OnHead("EarSteam", new(0, 0.14f, 0), Giving(Trace.EarSteam, default, 1.3));
        stagehand.OnHead("Smoke", new(0, 0.45f, 0), Giving(Trace.Smoke, default, 1.3));
        stagehand.OnHead("Snores", mouth, Giving(Trace.Snores, (-0.06, 0, 0.03), 1.2));
        stagehand.OnHead("Sneeze", mouth, Giving(Trace.Dust, (0, -0.1, 0.15), 0.45, "DDF3FF").Tipped(110));
        stagehand.OnHead("Shaken", face, Giving(Trace.Dust, (0, 0, -0.15), 1.1, "8A8490"));
    }

    /// <summary>The animals that make themselves at home on her.</summary>
    static void AddGuests(Stagehand stagehand)
    {
        // The size has settled by .2, and after .5 the chick just rocks. The rocking ends at the
        // 10 degrees it began with, so it repeats without a jerk.
        stagehand
            .OnBone("Chick", Bone.Spine, belly + new Vector3(0, 0.06f, 0.05f), Prop(Levels.AirRaid.Chick, default, 0.9))
            .Acting(
                "loop .5 | 0 Chick size .01 | .2 Chick size .9 back | .5 Chick size .9 | .6 Chick turn 0 0 10 | .8 Chick turn 0 0 -10 | 1 Chick turn 0 0 10"
            );
        // Both rats are there throughout, and the script swaps them at 1.11 by showing one and
        // hiding the other. The sleeping rat is squashed to .8 of height at 1.1, while it is still
        // hidden, so it appears flattened and then springs up to its full 1.4.
        stagehand
            .OnBone(
                "BunRat",
                Bone.Hair,
                new(0, 0.25f, 0),
                Prop(PropLooks.SittingRat, default, 1.3),
                Prop(PropLooks.SleepingRat, default, 1.4)
            )
            .Acting(
                "0 SittingRat at .3 -.6 .1 | .25 SittingRat at 0 0 0 back | 0 SittingRat show 1 | 1.1 SittingRat show 1 | 1.11 SittingRat show 0"
                    + " | 0 SleepingRat show 0 | 1.1 SleepingRat show 0 | 1.11 SleepingRat show 1 | 1.1 SleepingRat size 1.4 .8 1.4 | 1.4 SleepingRat size 1.4 back"
            );
        stagehand.OnBone("Zs", Bone.Hair, new(0.24f, 0.42f, 0.05f), Giving(Trace.Sleep));
    }

    /// <summary>
    /// Between the first two flights the plane is HeadwearLooks.PlaneAsBeak, and after the second
    /// it is PlaneOnBun. The turns run on past -180, down to -330, because writing that as 30 would
    /// make the plane swing back instead of finishing its loop.
    /// </summary>
    static void AddPlanes(Stagehand stagehand)
    {
        // The paper plane glances off her and loops onto her nose. She sneezes it off, and it comes round again to land on her bun.
        Flight(
            "PlaneClimbing",
            "0 Plane at 0 .9 .35 | .2 Plane at .4 1.05 .6 lin | .4 Plane at .6 1.4 .5 lin | .55 Plane at .15 1.3 .45 lin"
                + " | 0 Plane turn -30 70 0 | .2 Plane turn -50 70 0 lin | .4 Plane turn -150 70 0 lin | .55 Plane turn -200 70 0 lin"
        );
        Flight(
            "PlaneReturning",
            "0 Plane at .1 1.3 .45 | .35 Plane at -.5 1.35 .6 lin | .7 Plane at -.75 1.7 .3 lin | 1.1 Plane at 0 1.95 -.1 lin | 1.3 Plane at .45 1.8 0 lin | 1.5 Plane at -.05 1.66 .05 lin"
                + " | 0 Plane turn 0 -70 0 | .35 Plane turn -20 -80 0 lin | .7 Plane turn -90 -70 0 lin | 1.1 Plane turn -180 -70 0 lin | 1.3 Plane turn -250 -70 0 lin | 1.5 Plane turn -330 -70 0 lin"
        );

        // She unfolds the paper plane, marks it like homework, and throws it back to the player.
        Flight("PlaneHome", "0 Plane at .35 1.5 .5 | .3 Plane at .3 1.3 1.2 lin | 0 Plane turn 32 20 25");

        // The script moves the plane inside its group, and the group stays at her origin, so
        // heights are measured from her root and not from her head.
        void Flight(string name, string way) =>
            stagehand.Passing(stagehand.Object, Group(name, default, Prop(PropLooks.Plane).Named("Plane"))).Acting(way);
    }

    /// <summary>The player's own hand: it hits her in the same frame as the click, and then draws back.</summary>
    static void AddBlows(Stagehand stagehand)
    {
        // The last three arguments are where the hand appears, how far it goes in, and where it
        // vanishes.
        Blow("FaceGlove", PropLooks.GloveOnSpring, "-20 112 0", "-.3 1.3 .26", "-.2 1.33 .16", "-.5 .8 1.3");
        Blow("BodyGlove", PropLooks.GloveOnSpring, "0 118 0", "-.2 .86 .26", "-.12 .86 .16", "-.7 .7 1.3");
        Blow("LeftGlove", PropLooks.GloveOnSpring, "25 100 0", "-.34 .26 .52", "-.26 .22 .5", "-1.2 .6 .7");
        Blow("RightGlove", PropLooks.GloveOnSpring, "25 260 0", ".34 .26 .52", ".26 .22 .5", "1.2 .6 .7");
        // The palms are named for the player's side and the foot gloves for hers: LeftPalm starts
        // at x .3, which is her right and his left, while LeftGlove starts at x -.34, her own
        // left.
        Blow("LeftPalm", PropLooks.PalmOnStick, "-20 0 50", ".3 1.38 .22", ".1 1.38 .26", ".9 1 1");
        Blow("RightPalm", PropLooks.PalmOnStick, "20 180 50", "-.3 1.38 .22", "-.1 1.38 .26", "-.9 1 1");

        // The hand is at its deepest by .08, rests there until .2 and is gone by .42. It shrinks
        // from .3 on, while it is still moving, so that it doesn't stop in mid-air.
        void Blow(string name, Action<MeshBuilder> hand, string turn, string first, string deepest, string gone) =>
            stagehand
                .Passing(stagehand.Object, Group(name, default, Prop(hand).Named("Hand")))
                .Acting(
                    $"0 Hand turn {turn} | 0 Hand at {first} | .08 Hand at {deepest} out | .2 Hand at {deepest} | .42 Hand at {gone} in"
                        + " | 0 Hand size 1 | .3 Hand size 1 | .42 Hand size 0.001"
                );
    }
}
