/*
 * Builds the props, guests and held-up things of her encores and hands them to the Stagehand under
 * names. Add fills her hands, then her body and the space around her, then what the player holds
 * up, and last a few things of its own such as the lamp and the cracked pane. Movements are
 * scripts for Acting: keys parted by " | ", each with a time, the name of a part, what changes
 * (at, turn, size or show), the values and sometimes an easing word. Those names have to match the
 * parts below the object, so rename both together.
 */
using System.Globalization;
using Content.Gags;
using Content.People;
using static Content.Levels.Searching;
using static Content.Teaser.EncoreLooks;
using static Content.Teaser.GuestLooks;
using static Content.Teaser.ReadingLooks;
using static Content.Teaser.Stagecraft;

namespace Content.Teaser;

/// <summary>The things that she picks up, and the guests who come to see her, when a prank seems to be over.</summary>
static class Encores
{
    /// <summary>
    /// Takes her two hands from events and the rest from the stagehand, whose Object is she. Each
    /// call builds the whole set again, so one call for each stagehand is enough.
    /// </summary>
    public static void Add(TeaserAnimationEvents events, Stagehand stagehand)
    {
        AddToHerHands(events, stagehand);
        AddAroundHer(stagehand);
        AddGiven(stagehand);

        var her = stagehand.Object;
        // The lamp stays in her hair until she is washed.
        var lamp = Group("Lamp", default, LitBulb().Tipped(28, -42)).Hidden();
        // The mount is on her head bone, so the lamp moves with her head. It starts hidden and
        // waits for something else to show it.
        Cast.Mount(her, "Lamp mount", Bone.Head, new(0.1f, 0.27f, 0.1f)).With(lamp);
        // The list of stains is what ties the lamp to her being washed. The other things go
        // through Passing, OnHead or OnBone instead.
        stagehand.stains.Add(lamp);

        // The hole in the ceiling over her head, and the dust that falls out of it.
        stagehand.Passing(her, Group("CeilingHole", (0, 3.39, 0.02), Prop(CeilingHole), Giving(Trace.Dust, (0, -0.1, 0.1), 0.7, "F4F0F8")));

        // She has bitten one of the stars that circle her head, and the others huddle together in fear.
        stagehand
            .Passing(her, Group("Flock", (-0.36, 1.14, 0.7), [.. flock.Select((at, i) => Prop(ScaredStar, at, 1.15).Named("Star" + i))]))
            .Acting(string.Join(" | ", flock.Select((at, i) => Huddles(at, i))));

        // Cracks in the pane that she knocks at.
        stagehand.Passing(her, Group("Crack", (0.3, 1.62, 1.2), Prop(Cracks, default, 1.15)));
        // At 1.21 the plasters are 0.01 further from her than the cracks at 1.2, so that the two
        // flat pictures don't lie in one plane and flicker.
        stagehand
            .Passing(her, Group("Plasters", (0.3, 1.62, 1.21), Prop(CrossedPlasters)))
            .Acting("0 CrossedPlasters size .01 | .15 CrossedPlasters size 1 back");
    }

    /// <summary>Where the stars round her head hide after she has bitten one of them.</summary>
    static readonly Spot[] flock = [(0, 0.2, 0), (-0.17, 0.07, -0.02), (0.02, -0.02, 0.04)];

    /// <summary>
    /// Writes the script for one star: it darts to its place by .25, then trembles. Star 1 starts
    /// near (.2, .46, -.1) and ends at (-.17, .07, -.02). The 24 turns run from 0.30 to 1.91 in
    /// steps of 0.07, switching between -6 and 6 degrees, and adding i makes neighbours lean
    /// opposite ways. The invariant culture matters because a decimal comma would spoil the numbers
    /// in the script.
    /// </summary>
    static string Huddles(Spot at, int i) =>
        FormattableString.Invariant(
            $"0 Star{i} at {0.3 - i * 0.1} {0.5 - i * 0.04} -.1 | .25 Star{i} at {at.At.X} {at.At.Y} {at.At.Z} back"
        )
        + string.Concat(
            Enumerable
                .Range(0, 24)
                .Select(t => FormattableString.Invariant($" | {0.3 + t * 0.07:0.00} Star{i} turn 0 0 {(t + i) % 2 * 12 - 6}"))
        );

    /// <summary>The stars that she sees once she is down.</summary>
    public static SceneObject StarsRoundHer()
    {
        // Four stars, 90 degrees apart, each moved 0.36 out from the middle, so turning the ring
        // carries them round together.
        var ring = Group("Ring", default, [.. Enumerable.Range(0, 4).Select(i => On(0, 0, 0, i * 90).Ahead(0.36).Put(Round()))]);
        // One round takes 1.4. The last key, 360 degrees, is the same position as the first, so
        // the loop has no visible jump. The group is returned without a parent, and the caller has
        // to place it.
        return Group("More stars", (0, 1.36, 0.72), ring)
            .Acting("loop | 0 Ring turn 8 0 0 | .7 Ring turn 8 180 0 lin | 1.4 Ring turn 8 360 0 lin");

        static SceneObject Round() => Prop(Star, default, 1.1).With(new StaysUpright());
    }

    /// <summary>
    /// Fills both hands. Things for the left hand tip the opposite way from their partners in the
    /// other: the wands by 16 and -16, the fork and knife by 10 and -10.
    /// </summary>
    static void AddToHerHands(TeaserAnimationEvents events, Stagehand stagehand)
    {
        stagehand.Passing(events.BeeHiveParent, Group("Ruler", default, Prop(Ruler).Tipped(0, -24)));
        stagehand.Passing(events.BeeHiveParent, Group("RightWand", default, Prop(Wand).Tipped(0, 16)));
        stagehand.Passing(events.LeftHand, Group("LeftWand", default, Prop(Wand).Tipped(0, -16)));
        stagehand.Passing(events.BeeHiveParent, Group("Fork", default, Prop(Fork, default, 1.15).Tipped(0, 10)));
        stagehand.Passing(events.LeftHand, Group("Knife", default, Prop(Knife, default, 1.15).Tipped(0, -10)));
        stagehand.Passing(events.BeeHiveParent, Group("ForkInEgg", default, Prop(Fork, default, 1.15).Tipped(0, 84)));
        stagehand.Passing(events.BeeHiveParent, Group("ForkWithEgg", default, Prop(ForkWithEgg, default, 1.15).Tipped(0, 72)));
        OnPalm("HatInHand", Prop(HatInHand));
        OnPalm("List", Prop(NaughtyList, (0, 0.03, 0.01)).Tipped(0, 5));
        // The whole and the bitten slice have the same offset, so that changing one for the other
        // looks like a bite and not a jump. The two stars further down are matched in the same
        // way, in scale as well.
        OnPalm("Slice", Prop(Slice, (0, 0.078, 0.01)));
        OnPalm("BittenSlice", Prop(BittenSlice, (0, 0.078, 0.01)));
        OnPalm("CleanPlate", Prop(CleanPlate, (0, 0.095, 0.01)).Tipped(32));
        // The rat comes up from below her hand by .25, sits still until 1.35, and then makes one
        // small hop of .09 that ends at 1.55.
        OnPalm("Mouse", Prop(PropLooks.SittingRat, On(0, 0, 0, -20), 1.5))
            .Acting(
                "0 SittingRat at .25 -.7 .1 | .25 SittingRat at 0 0 0 back | 1.35 SittingRat at 0 0 0 | 1.45 SittingRat at 0 .09 0 out | 1.55 SittingRat at 0 0 0 in"
            );
        OnPalm("Trophy", Prop(Trophy, (0, 0.05, 0), 1.1).With(Giving(Trace.Glints, (0, 0.15, 0.05), 1.2)));
        OnPalm("Homework", Prop(Homework).Tipped(0, 8));
        OnPalm("Bulb", LitBulb());
        stagehand.Passing(events.BeeHiveParent, Group("ChalkInHand", default, Prop(PropLooks.Chalk).Tipped(-20)));
        OnPalm("Star", Prop(Star, (0, 0.11, 0.03), 1.15));
        OnPalm("BittenStar", Prop(BittenStar, (0, 0.11, 0.03), 1.15).With(Giving(Trace.Crumbs, (-0.08, 0.02, 0.03), 0.4, "FFD24A")));
        OnPalm("BurntBurger", Prop(BurntBurger, default, 1.15).With(Giving(Trace.Smoke, (0, 0.2, 0), 0.5)));
        OnPalm("Dart", Prop(PropLooks.Plane, On(0, 0.07, 0, 50), 1.4).With(Prop(FOnWing)).Tipped(0, 45));
        // The script sets the size itself, so its final 1.25 has to agree with the scale given to
        // Prop.
        OnPalm("Heir", Prop(Heir, default, 1.25))
            .Acting("0 Heir size .1 | .2 Heir size 1.25 back | .5 Heir turn 0 0 -6 | .8 Heir turn 0 0 6 | 1.1 Heir turn 0 0 0");
        // Both arms are there from the start, and BowsAt shows one at a time. The first bow begins
        // to bend at about .6, is down by .9, holds until 1.4 and is over by 1.7. The second
        // starts at 1.9, so their keys don't overlap. BowsAt begins each bow at a yaw of -25,
        // which is why the first one ends there, and the second then turns to 0. A bow needs at
        // least 0.3 between from and until, or its keys get out of order.
        OnPalm("Visitor", Group("Roach", default, Prop(Gentleman), Prop(ArmDown), Prop(ArmUp), Prop(PropLooks.TopHat, default, 1.6)))
            .Acting(
                "0 Roach size .1 | .2 Roach size 1.25 back | 0 Roach turn 0 -25 0"
                    + BowsAt(0.7, until: 1.5, yaw: -25)
                    + BowsAt(2, until: 9, yaw: 0)
            );

        // Wraps the thing in a named group that holds the offset from the hand. Scripts move the
        // thing inside the group, so they use its own name: "Mouse" is the name for the stagehand,
        // SittingRat the one for the script.
        SceneObject OnPalm(string name, SceneObject thing) =>
            stagehand.Passing(events.BeeHiveParent, Group(name, (-0.03, 0.01, 0.06), thing));
    }

    static void AddAroundHer(Stagehand stagehand)
    {
        // What hangs on her head, hair or chest follows that bone. The penguins below are passed
        // to her whole object instead, because they sit on the armrest and must not sway with her.
        stagehand.OnHead("Sizzle", new(-0.05f, 0.29f, 0.1f), Giving(Trace.Steam, default, 0.3));
        // The last bee is sorry, and has brought a plaster.
        stagehand
            .OnHead("LastBee", new(0, 0.105f, 0.262f), Prop(Nurse, On(0, 0, 0, -48), 1.2), Prop(CrossedPlasters, default, 0.46))
            .Acting(
                "0 Nurse at .56 .3 .1 | .35 Nurse at .17 .06 .08 | .5 Nurse at .13 .02 .03 out | .65 Nurse at .13 .02 .03 | .9 Nurse at .31 .2 -.04 io"
                    + " | 0 Nurse turn 0 -48 0 | .65 Nurse turn 0 -48 0 | .9 Nurse turn 0 -22 -12"
                    + " | 0 CrossedPlasters at .5 .36 .16 | .35 CrossedPlasters at .05 .04 .12 | .5 CrossedPlasters at 0 0 0 out"
            );
        // A boxing glove shoots out of her present. The lid flies up with it, and lands on her head. It suits her.
        stagehand
            .OnBone("GiftLid", Bone.Hair, default, Prop(PropLooks.Lid, default, 1.45))
            .Acting(
                "0 Lid at 0 -.7 .4 | .12 Lid at .1 .45 .35 out | .3 Lid at .06 .6 .1 out | .5 Lid at 0 .3 .02 in | .6 Lid at 0 .34 .02 | .7 Lid at 0 .3 .02"
                    + " | 0 Lid turn 0 0 0 | .3 Lid turn -200 0 20 lin | .5 Lid turn -338 0 -8 lin"
            );
        stagehand.OnBone("Flower", Bone.Chest, new(0.02f, 0, 0.19f), Prop(Sunflower, default, 1.3).Tipped(4));
        // Only the width starts at .1, so the newspaper opens sideways at its full height.
        stagehand
            .OnBone("News", Bone.Chest, new(0, 0.15f, 0.3f), Prop(Newspaper))
            .Acting("0 Newspaper size .1 1 1 | .2 Newspaper size 1 back");
        stagehand.OnBone("SlateBack", Bone.Chest, new(0, -0.15f, 0.27f), Prop(Slate, default, 1.15).Tipped(-62));
        // The first key has the same tilt as SlateBack, -62, but half a turn round, so the slate
        // can swing from its back to its front in .22. The drawing is 0.001 in front of the slate
        // to keep the two surfaces apart. Bun and glasses appear at 1.11 and 1.46, and the "show
        // 0" key just before each keeps them hidden until that moment.
        stagehand
            .OnBone(
                "Slate",
                Bone.Chest,
                new(0, -0.06f, 0.36f),
                Group(
                    "Drawn",
                    default,
                    Prop(Slate, default, 1.15),
                    OfTheChild(JoryAsPig, WelnaAsPig, (0, 0, 0.001)).Shown(),
                    Prop(HerBun),
                    Prop(HerGlasses)
                )
            )
            .Acting(
                "0 Drawn turn -62 180 0 | .22 Drawn turn 0 0 5 back"
                    + " | 0 Drawn/HerBun show 0 | 1.1 Drawn/HerBun show 0 | 1.11 Drawn/HerBun show 1"
                    + " | 0 Drawn/HerGlasses show 0 | 1.45 Drawn/HerGlasses show 0 | 1.46 Drawn/HerGlasses show 1"
            );
        // The player corrects her drawing.
        stagehand
            .OnBone("Critic", Bone.Chest, new(0.02f, -0.06f, 0.42f), Group("Hand", default, HisHand(), Prop(RedChalk, (0, -0.06, 0.05))))
            .Acting(
                "0 Hand at .3 -.7 .2 | .2 Hand at .05 .14 0 out | .27 Hand at -.05 .12 0 | .34 Hand at .05 .1 0 | .42 Hand at -.02 .14 0"
                    + " | .55 Hand at .05 .02 0 | .62 Hand at -.05 0 0 | .7 Hand at .05 -.02 0 | .8 Hand at 0 .02 0 | 1 Hand at .4 -.8 .2 in"
            );
        // The penguin drops out of the bucket, with the ice, and finds a lolly on her nose.
        Spot armrest = (-0.42, 0.77, 0.14);
        // Falls upside down from the bucket, lands at .5, bounces by .08 and leaps towards her at
        // 2.3. Nibbles then adds a key each 0.15: from 2.65 until 3.5 there is room for 5.67,
        // which the cast cuts to 5, so the last is at 3.25.
        stagehand
            .Passing(stagehand.Object, Group("Penguin", armrest, Prop(Penguin, On(0, 0, 0, 18), 2.1)))
            .Acting(
                "0 Penguin at .36 1.45 .12 | .2 Penguin at .14 1.2 .12 | .5 Penguin at 0 0 0 in | .6 Penguin at 0 .08 0 out | .7 Penguin at 0 0 0 in"
                    + " | 2.3 Penguin at 0 0 0 | 2.5 Penguin at .28 -.215 .13 back"
                    + " | 0 Penguin turn 0 18 150 | .15 Penguin turn 0 18 150 | .6 Penguin turn 0 18 0"
                    + " | 1.7 Penguin turn 0 18 0 | 1.9 Penguin turn 0 30 0 back | 2.3 Penguin turn 0 30 0 | 2.5 Penguin turn 0 40 0 back"
                    + Nibbles("Penguin", -2, -9, yaw: 40, 2.65, until: 3.5)
            );
        // Starts at .28 -.215 .13, where the first penguin's leap ends, and with the same scale of
        // 2.1, so one can take the other's place without a jump. Change these numbers in both
        // scripts. Here Nibbles rocks only the lolly, through the path EatingPenguin/IceLolly.
        stagehand
            .Passing(
                stagehand.Object,
                Group("Eater", armrest, Prop(EatingPenguin, On(0, 0, 0, 22), 2.1).With(Prop(IceLolly, (0, 0.14, 0.13), 0.42)))
            )
            .Acting(
                "0 EatingPenguin at .28 -.215 .13 | .25 EatingPenguin at -.12 .06 .04 back | 0 EatingPenguin turn 0 52 0 | .25 EatingPenguin turn 0 16 -4 back"
                    + " | 1.35 EatingPenguin turn 0 16 -4 | 1.55 EatingPenguin turn -6 38 0 back"
                    + Nibbles("EatingPenguin/IceLolly", -14, -8, yaw: 0, 0, until: 3)
            );
        stagehand
            .OnHead("Icicle", new(0, 0.113f, 0.232f), Prop(NoseIcicle))
            .Acting("0 NoseIcicle size .1 | .35 NoseIcicle size 1 1.25 1 back");
    }

    /// <summary>Rocks somebody who is eating, or his food, back and forth between two angles.</summary>
    static string Nibbles(string who, int near, int away, int yaw, double from, double until) =>
        string.Concat(
            Enumerable
                .Range(0, (int)((until - from) / 0.15))
                .Select(t => FormattableString.Invariant($" | {from + t * 0.15:0.00} {who} turn {(t % 2 == 0 ? near : away)} {yaw} 0"))
        );

    /// <summary>The things that the player holds up in front of the camera.</summary>
    static void AddGiven(Stagehand stagehand)
    {
        var her = stagehand.Object;
        // Each thing held up shares an inner group with the hand, so one script moves both, while
        // the outer group fixes the place. They rise from below, tilted by -14, swing a little too
        // far and settle at 2 or 3 degrees.
        stagehand
            .Passing(her, Group("Proof", (0.66, 1.62, 1.32), Group("Photo", default, Prop(PropLooks.Evidence), HisHand())))
            .Acting("0 Photo at .1 -.5 0 | .25 Photo at 0 0 0 back | 0 Photo turn 0 0 -14 | .25 Photo turn 0 0 5 | .5 Photo turn 0 0 2");

        stagehand
            .Passing(her, Group("Marks", (0.59, 1.31, 0.68), Group("Score", default, Prop(Score), HisHand())))
            .Acting("0 Score at .1 -.5 0 | .2 Score at 0 0 0 back | 0 Score turn 0 0 -14 | .2 Score turn 0 0 5 | .4 Score turn 0 0 2");

        stagehand
            .Passing(her, Group("Prize", (0.34, 1.29, 0.6), Group("Given", default, Prop(Trophy, (0, 0.085, 0), 1.1), HisHand())))
            .Acting("0 Given at .1 -.6 0 | .25 Given at 0 0 0 back | 0 Given turn 0 0 -14 | .25 Given turn 0 0 6 | .5 Given turn 0 0 2");

        // Has the same place and script as the prize above. Only the bulb's offset differs: it is
        // lowered by 0.135 to meet the hand, where the trophy is raised by 0.085.
        stagehand
            .Passing(her, Group("Offer", (0.34, 1.29, 0.6), Group("Given", default, Prop(Bulb, (0, -0.135, 0), 1.2), HisHand())))
            .Acting("0 Given at .1 -.6 0 | .25 Given at 0 0 0 back | 0 Given turn 0 0 -14 | .25 Given turn 0 0 6 | .5 Given turn 0 0 2");

        stagehand
            .Passing(her, Group("Returned", (0.59, 1.31, 0.68), Group("Sheet", default, Prop(Homework, (0, -0.1, 0)), HisHand())))
            .Acting("0 Sheet at .1 -.5 0 | .2 Sheet at 0 0 0 back | 0 Sheet turn 0 0 -14 | .2 Sheet turn 0 0 6 | .4 Sheet turn 0 0 3");
    }

    static SceneObject HisHand() => OfTheChild(PropLooks.JorysFingers, PropLooks.WelnasFingers).Shown();

    /// <summary>
    /// Makes the glowing bulb for both her hair and her palm. It has the same name as the look,
    /// which therefore needs ReadingLooks in front: the plain name would mean this method.
    /// </summary>
    static SceneObject LitBulb()
    {
        // The lamp in her hair is tipped by 28 and -42, and StaysUpright keeps the light from
        // leaning along with the bulb.
        var bulb = Prop(ReadingLooks.LitBulb, default, 1.2).With(Prop(Lamplight, (0, 0.175, 0)).With(new StaysUpright()));
        bulb.Add(
            new Gleam
            {
                Colors = ["FFD76A"],
                Strength = 0.22f,
                Reach = 1,
            }
        );
        return bulb;
    }

    /// <summary>The cockroach bends down and lifts its hat.</summary>
    static string BowsAt(double from, double until, int yaw) =>
        string.Create(
            CultureInfo.InvariantCulture,
            $" | {from - 0.1} Roach turn 0 -25 0 | {from + 0.2} Roach turn 14 {yaw} 0 | {until - 0.1} Roach turn 14 {yaw} 0 | {until + 0.2} Roach turn 0 {yaw} 0"
                + $" | {from - 0.1} Roach/TopHat at 0 .31 .005 | {from + 0.1} Roach/TopHat at .1 .37 .03 out | {until - 0.1} Roach/TopHat at .1 .37 .03 | {until + 0.1} Roach/TopHat at 0 .31 .005"
                + $" | {from - 0.1} Roach/TopHat turn 0 0 0 | {from + 0.1} Roach/TopHat turn 0 0 -28 out | {until - 0.1} Roach/TopHat turn 0 0 -28 | {until + 0.1} Roach/TopHat turn 0 0 0"
                + $" | {from - 0.01} Roach/ArmUp show 0 | {from} Roach/ArmUp show 1 | {until} Roach/ArmUp show 1 | {until + 0.01} Roach/ArmUp show 0"
                + $" | {from - 0.01} Roach/ArmDown show 1 | {from} Roach/ArmDown show 0 | {until} Roach/ArmDown show 0 | {until + 0.01} Roach/ArmDown show 1"
        );
}
