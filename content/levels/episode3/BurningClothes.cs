/*
 * Builds a level in which a dress on the bed is set alight with matches from the kitchen. A pan
 * thrown on the floor draws the woman downstairs, and can be thrown again until the dress burns.
 * Using the matches on the dress starts the fire and calls her back up, and her arrival wins the
 * level with the film DressedInACurtain. Build makes the dress, the flames and the match, and the
 * film takes these same objects over, so they are passed to it as arguments.
 */
using Content.Gags;
using static Content.Gags.GagWords;
using static Content.Levels.LevelWords;
using static ItemName;
using static TaskName;

namespace Content.Levels;

/// <summary>He burns her Sunday dress, which is laid out on the bed.</summary>
static partial class BurningClothes
{
    /// <summary>The hook of the hanger. From there the dress reaches to the middle of the bed.</summary>
    static readonly Spot hook = On(2.2, 4.55, 24.92, 180),
        bedside = On(3.4, 3.2, 24.15, 262);

    /// <summary>
    /// The dress and its fire come first, because her winning visit needs them for its film and the
    /// target needs her visit. The pan comes last, since its noise stops counting once the dress is
    /// lit.
    /// </summary>
    [Template("Levels/Ep3Lvl9Clothes")]
    static SceneObject Build()
    {
        var matches = Item(MATCH_BOX, On("kitchen/shelf").Aside(0.28));
        // The gown is kept apart from the hanger and collar: the film stains and hides the gown
        // alone, and shows the burnt one on the same hanger. The two flames are marked as shown
        // but sit in a hidden group, so showing the group is enough to light both.
        SceneObject gown = Prop(Gown),
            dress = Group("Sunday dress", hook, Prop(HangerAndCollar), gown).Tipped(-56),
            flames = Group(
                    "Flames",
                    hook.Shifted(0, -0.3, 0.75),
                    Effect(Trace.Fire, (0.14, 0, 0.1), 0.8).Shown(),
                    Effect(Trace.Fire, (-0.15, 0.06, -0.08), 0.9).Shown()
                )
                .Hidden(),
            match = Effect(Trace.Fire, hook.Shifted(0, -0.4, 0.95), 0.3);
        // FireClothes is given both fires, the match and the flames on the dress. It starts to
        // work when the target enables the group it is in.
        var lighting = new SceneObject("Match").With(new FireClothes { MatchStickFire = match, ClothesFire = flames });
        // Her spot is at height 3.2, on the bedroom floor. She sets out 3 after the fire is lit,
        // and the film that wins the level takes over from there.
        var smells = SheComes(On(4.7, 3.2, 21.6, 320), Enemy_States.SadToWatchTV)
            .SetsOutAfter(3)
            .Says(onHerWay: "vorla_alert")
            .Wins(DressedInACurtain(dress, gown, flames, match));
        // The target lies 0.3 below the hook and 0.55 out from it, so it covers the dress and not
        // just the hanger.
        var lit = Target("Her Sunday dress", hook.Shifted(0, -0.3, 0.55), size: (0.9, 0.5, 1.3))
            .Wants(MATCH_BOX, smells)
            .Then(Group("Lighting", default, lighting))
            .Sounds("match");
        // The name matters: the film hides "Her quilt" by this text, so a new name has to be
        // changed there as well. The scorch mark starts hidden.
        var quilt = Group("Her quilt", hook.Shifted(0, -0.74, 0.05), Prop(Scorch, size: 0.8).Hidden());
        // Added to the object that is enabled when the dress is lit, so its time of 4 counts from
        // then. It finds the quilt by name, taken from the group itself so that the two can't
        // differ.
        lit.Done.Add(
            new OnEnableObjectManipulation
            {
                time_ = 4,
                ObjFindName = quilt.Name,
                ObjToCompair = flames,
            }
        );

        // The noise has a deed of its own, so that throwing the pan can be a step in the list
        // without being the goal.
        var thrown = new Deed(On("kitchen/table").Put(new("Pan on the floor")));
        // The spot is at height 0, while the bedroom is at 3.2, so looking for the noise takes her
        // off the upper floor. She stays for 45, which is the time he has to go up and light the
        // dress.
        var looks = SheComes(On(13.6, 0, 22, 60), Enemy_States.LookAround).SetsOutAfter(2).Says("vorla_hm", "vorla_alert").Stays(45);
        // Each throw makes the crash, sends her down and marks the step as done, until the dress
        // is lit. After that a pan no longer calls her away from the fire.
        var pan = Noisy(SAUCE_PAN, On("kitchen/table").Shifted(-0.3, 0.02, 0.15), EachTime(lit, Heard("crash_dishes"), looks, thrown.Done));
        // Repeat is given its type argument to make the list one of chores: the same chore four
        // times over. The pan is a step on the way, but only the burning dress is the goal, and if
        // she is back upstairs the hint is to throw the pan again.
        return Level(
            "Ep3Lvl9Clothes",
            playerAt: Start.WestGarden,
            herDay: [.. Enumerable.Repeat<Chore>(BrushHair2, 4)],
            glimpse: hook.Shifted(0, -0.25, 0.5).Around(0.6),
            season: GameSeasonType.Snowy,
            steps:
            [
                new("Take the matches", "the kitchen, on the shelf", matches),
                new("Throw a pan on the floor", "the kitchen, on the table", thrown)
                {
                    IsOnTheWay = true,
                    Hint = "Then hide till she has come down",
                    HintIsFree = true,
                },
                new("Burn her clothes", "her bedroom, on the bed", lit) { Again = ("she is upstairs", "throw the pan again") },
                TakesCover,
            ],
            parts: [Prop(Bolster, hook.Shifted(0, -0.52, 0.3)), dress, quilt, pan, Spare(pan, lit.Done)]
        );
    }

    /// <summary>
    /// She wears the remains of her dress like a film star, for as long as they last.
    /// Then she wears the curtain, and the cat swings on its cord.
    /// </summary>
    static Reel DressedInACurtain(SceneObject dress, SceneObject gown, SceneObject flames, SceneObject match)
    {
        // All of these are in the bedroom, whose floor is at 3.2. The cat's place on the bed is
        // 0.59 higher, at 3.79. The middle is that of the dress as it lies on the bed, for the
        // fire and the camera.
        Spot shows = On(3.75, 3.2, 23.3, 150),
            window = On(3.9, 3.2, 24.4, 180),
            stage = On(4.2, 3.2, 23.9, 180),
            onTheBed = On(2.6, 3.79, 23.95, 80),
            middle = hook.Shifted(0, -0.35, 0.55);
        // The open and closed curtains are both parts of the rail, so whichever is showing goes
        // along when the rail is torn down and hung in front of her. The cat is a copy, which the
        // film can move and hide without touching the one in the house.
        SceneObject burnt = Prop(BurntGown).Hidden(),
            blaze = Effect(Trace.Fire, middle.Up(0.1), 2.2),
            collar = Prop(Lace).Hidden(),
            skirt = Prop(BurntSkirt).Hidden(),
            sleeve = Prop(PuffSleeve).Hidden(),
            bloomers = Prop(Bloomers).Hidden(),
            ashes = Prop(Ashes, shows).Hidden(),
            open = Prop(OpenCurtain),
            closed = Prop(ClosedCurtain).Hidden(),
            rail = Group("Curtain rail", On(4.2, 5.45, 24.75, 180), Prop(Rail), open, closed).Hidden(),
            cat = Copy("People/Cat", shows.Shifted(-0.75, 0, 0.1).Turned(30), 1.5).Hidden();
        // Two small points mark the ends of the rail, 0.86 to either side of her and 1.36 above
        // the floor. The camera is given both, and so keeps the full width in view.
        Role[] wholeRail = [stage.Shifted(-0.86, 1.36, 0.2).Around(0.06), stage.Shifted(0.86, 1.36, 0.2).Around(0.06)];
        // Done while the level is built: as part of the dress, the burnt gown lies where the whole
        // one was, and goes with the hanger when she holds it up at 2.05.
        dress.With(burnt);
        // Her clothes change at cuts or behind a burst: the charred dress at 3, her underwear at
        // 3.85 in a cloud of ash, the curtain at 5.75. What she takes off is hidden in the same
        // cue that brings the next thing, so the two don't overlap. From 6.9 the cat hangs on the
        // rail and not in the room, and so swings along with her.
        return Film(
            8.6,
            At(0, Hide(match), Insert(middle.Around(0.65)).From(0, above: 25), Hear("fire"), Walks(bedside, 0.9, "chase")),
            At(0.9, Turns(bedside.Yaw, 0.1), Plays("clothes_finds"), Medium(dress).From(-78, above: 8), Says("vorla_scream"), Shake()),
            At(1.6, Show(blaze), Bang("explosion"), Burst(Trace.Sparks, middle, 1.4), Stain("3A3236", seconds: 0.5).By(gown)),
            At(
                2.05,
                Hide(flames, blaze, gown, "Bolster"),
                Show(burnt),
                Stands(shows),
                Plays("clothes_tries"),
                Hangs(dress, Bone.Chest, (0.58, 0.46, 0.36)),
                Medium(dress).From(8, above: 4).Room(0.88),
                Says("vorla_sob")
            ),
            At(2.05, Reaches(Bone.RightHand, dress, 0, (0, 0.05, 0)), Wobbles(burnt, 0.08, 1, 3)),
            At(2.6, Says("vorla_hm"), Hear("boing_small")),
            At(
                3,
                Hide(dress),
                LetsGo(Bone.RightHand, 0),
                Dress(charred),
                Hangs(collar, Bone.NeckBend),
                Hangs(bloomers, Bone.Hips),
                Hangs(skirt, Bone.Hips, (0, 0.12, 0)),
                Hangs(sleeve, Bone.LeftArm, (0, -0.05, 0)),
                Show(cat),
                Plays("cat_idle").By(cat),
                Plays("clothes_poses"),
                Wide(cat).From(14, above: -2).Room(0.84),
                Hear("star_fanfare"),
                Says("vorla_hum_2")
            ),
            // All at once the dress is ash. She hasn't noticed.
            At(
                3.85,
                Hide(skirt, sleeve),
                Dress(underneath),
                Bang("poof", 5),
                Burst(Trace.Crumbs, shows.Up(1), 1.5, "CFC9D4"),
                Burst(Trace.Dust, shows.Up(0.4), 1, "BDB6C4"),
                Pops(ashes)
            ),
            At(4.25, Plays("clothes_looks"), Medium(bloomers).From(10, above: 0).Room(0.8), Says("vorla_gasp")),
            At(4.25, Wobbles(bloomers, 0.08, 0.7, 5)),
            // She needs something to wear, and only the curtain is within reach.
            At(
                4.95,
                Hide("Bedroom/Curtains", "Her quilt"),
                Show(rail),
                Stands(window),
                Plays("clothes_grabs"),
                Reaches(Bone.LeftHand, rail, 0, (-0.5, -0.6, 0.08)),
                Stands(onTheBed).By(cat),
                LooksAt(rail).By(cat),
                Medium(bloomers, rail, cat).From(0, above: 0),
                Hear("cloth")
            ),
            At(5.2, Spins(rail, 0, 0, 16, 0.2), Moves(rail, On(4.2, 5.3, 24.75), 0.2), Bang("thud_body", 3)),
            // She wears the curtain like a ball gown.
            At(
                5.75,
                Hide(open, bloomers, ashes),
                Show(closed),
                Stands(stage),
                Plays("clothes_wears_it"),
                Hangs(rail, Bone.Chest, (0, 0.17, 0.17)),
                Reaches(Bone.RightHand, rail, 0, (GripAt, 0, 0)),
                Reaches(Bone.LeftHand, rail, 0, (-GripAt, 0, 0)),
                Wide([.. wholeRail, cat]).From(0, above: 0).Room(0.84),
                Bang("whoosh", 2),
                Hear("star_fanfare")
            ),
            // The cat can't resist the cord that hangs from the curtain.
            At(
                6.9,
                LooksAway().By(cat),
                Hangs(cat, rail, (CordAt + 0.12, -0.83, 0.16), pitch: -80),
                Plays("clothes_cat_hangs").By(cat),
                Hear("cat_meow"),
                Plays("clothes_tipped"),
                Medium([.. wholeRail, stage.Shifted(0, 0.68, 0.4).Around(0.05)]).From(0, above: 0).Room(0.97)
            ),
            At(
                7.15,
                Hide(closed),
                Show(bloomers),
                Grows(open, new Vector3(0.3f, 1, 1), 0),
                Grows(open, 1, 0.2),
                Bang("cloth", 3),
                Hear("whoosh"),
                Plays("clothes_opens"),
                Says("vorla_gasp")
            ),
            At(
                7.9,
                Hangs(cat, rail, (0.42, 0.02, 0)),
                Plays("clothes_cat_perches").By(cat),
                LooksAtCamera().By(cat),
                Plays("clothes_glares"),
                Says("vorla_anger"),
                Hear("purr")
            )
        );
    }
}
