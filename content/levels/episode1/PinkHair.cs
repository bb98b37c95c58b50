/*
 * Builds three levels in which pink dye goes into her shampoo, two played with a dye tool and one
 * with items and a target. Each builder makes the shampoo bottle, the deed that mixes the dye into
 * it and her answer to that deed, then hands them to Common, which adds the shared day, steps,
 * star and side scene. The same bottle object goes to the mixing film, the winning film and the
 * film for a player who is too late. The films are timelines of cues; Lathers and Pours return
 * groups of cues that several films reuse. Almost everything at the shower is placed relative to
 * one spot, the shelf.
 */
using Content.Gags;
using static Content.Gags.GagWords;
using static Content.Levels.LevelWords;
using static ItemName;
using static TaskName;

namespace Content.Levels;

/// <summary>He mixes pink dye into her shampoo before she takes her shower. She is very proud of her hair.</summary>
static partial class PinkHair
{
    /// <summary>
    /// The number goes to Tool only. The mixing deed is tied to the dye by After(dye), so it
    /// doesn't repeat the number.
    /// </summary>
    const int Dye = 5;

    /// <summary>
    /// The fourth number is the direction in degrees. The bottle, the poured dye, the glue, the
    /// target and the glimpse are all shifted from the shelf, so moving it moves them together. The
    /// mirror at x 0.2 faces 90 and she stands at x 1.15 facing 270, so the two look at each other
    /// from 0.95 apart. Change one of that pair and the other has to follow.
    /// </summary>
    static readonly Spot shelf = On(4.05, 4.45, 17.8, 180),
        inTheShower = On(4.92, 3.1, 17.12, 232),
        beforeTheShelf = On(3.1, 3.2, 16.7, 60),
        mirror = On(0.2, 4.78, 14, 90),
        beforeTheMirror = On(1.15, 3.2, 14, 270);

    /// <summary>The version with lessons: he gets tired in the hall, and learns that fizzy pop helps.</summary>
    [Template("Levels/Ep1Lvl5Tutorial")]
    static SceneObject Guided() => WithHerDye("Ep1Lvl5Tutorial", tvSeconds: 120, Teach.Hints(), Teach.Energy(at: new(8, 0, 20.3f)));

    /// <summary>
    /// Without lessons the params array is empty, and Common adds no extra parts. The shorter
    /// television time brings her shower forward by 90 seconds compared with the guided version.
    /// </summary>
    [Template("Levels/Ep1Lvl5Dye")]
    static SceneObject Free() => WithHerDye("Ep1Lvl5Dye", tvSeconds: 30);

    /// <param name="tvSeconds">
    /// How long she watches television. Her day goes on while the player is taught, so the version with lessons needs more time.
    /// </param>
    static SceneObject WithHerDye(string name, int tvSeconds, params SceneObject[] lessons)
    {
        // The bottle on the dressing table and the one in his hand are separate objects. The one
        // in his hand is reached through dye.InHand and has to be hidden when he pours.
        var dye = Tool("Take the pink dye", Prop(HAIR_COLOR, On("bedroom/vanity").Shifted(-0.25, 0, 0.1), 1.4), Dye, inHand: HAIR_COLOR);
        var bottle = HerShampoo();
        // This hidden copy has two users: the BottleMixing component gets it as its leftBottle,
        // and ItTurnsPink shows, tilts and hides it. Both must get the same object.
        var poured = Prop(HAIR_COLOR, shelf.Shifted(0.2, 0.4, 0.06), 1.4).Hidden();
        var mixed = Tap<BottleMixing>("Mix it into the shampoo", shelf, mixing => mixing.leftBottle = poured);
        // This answer is used twice: it carries the winning film below, and Common takes it as the
        // exception to the scene for being too late.
        var showers = SheComes(beforeTheShelf, Enemy_States.OpenShower).SetsOutAfter(6);
        // Once the mixing is done its collider is switched off, so a second tap can't start it
        // again.
        mixed.Calls(Call.Set(mixed.It.objCol!, reach => reach.Enabled, false));
        // After(dye) keeps the shampoo out of use until he has the dye. The button and the bottle
        // in his hand disappear as the copy over the shelf appears; otherwise he would hold one
        // dye bottle while another one pours. The pouring is wrapped in Meanwhile, while the
        // ending hangs on her arrival.
        mixed
            .After(dye)
            .Hides(mixed.It.interactionBtn!, dye.InHand!)
            .Then(Meanwhile(ItTurnsPink(bottle, poured)), showers.Shows(TheMirrorCracks(bottle)));
        return Common(
            name,
            new("Find the pink dye in her bedroom", "her bedroom, on the dressing table", dye),
            mixed,
            showers,
            bottle,
            tvSeconds,
            lessons
        );
    }

    /// <summary>
    /// Here the dye is an item that the player puts on a target, not a tool that allows a tap. That
    /// makes a wrong choice possible: the glue fits the same target and leads to its own film. Her
    /// reaction also takes two trips instead of one.
    /// </summary>
    [Template("Levels/Ep1Lvl5Shampoo")]
    static SceneObject WithHairColour()
    {
        var dye = Item(HAIR_COLOR, On("dressingroom/makeuptable").Shifted(-0.25, 0, 0.1));
        var bottle = HerShampoo();
        // SpoiltBy and HeadToHead both get this prop, so the glue at the shelf is the very bottle
        // that she pours over his hair in the film.
        var glue = Prop(GLUE, shelf.Shifted(0.26, 0, 0.02), 1.5);
        // The target is centred on the same point, 0.18 above the shelf, that Common uses for the
        // glimpse and the picture of the shampoo. Glue ends in SheFindsOut with its own film and
        // advice; the dye is handled by Wants below.
        var shampoo = Target("Her shampoo", shelf.Up(0.18), size: (0.5, 0.42, 0.3))
            .SpoiltBy(
                GLUE,
                SheFindsOut(
                    shelf.Aside(-0.1).Before(0.8),
                    glue,
                    seenFrom: -80,
                    news: "Stuck!",
                    advice: "Glue sticks to whoever pours it. The pink dye is on her make-up table",
                    ends: HeadToHead(glue)
                ),
                glue
            );
        // This is the first of her two trips: she smells the shampoo in front of the shelf and
        // stays there for 1.6 before the second trip follows.
        var sniffs = SheComes<HairColorRedirection>(shelf.Before(0.8), Enemy_States.SmellMeal).Says("vorla_yum").Stays(1.6);
        // The second trip takes her to the shower. The pink material is set on the component here,
        // because this level changes her hair during play and not only in the film.
        var washes = SheComes<RedirectToBathroom>(
            On(4.6, 3.2, 16.3, 30),
            Enemy_States.HappyOnNewHairColor,
            she => she.coloredHairMaterial = pinkInTheShower
        );
        // Read the nesting from the outside in: the dye on the target makes her sniff, sniffing
        // leads to washing, and washing wins with the film. Common gets only the sniffing, so it
        // is her first trip that counts against being too late.
        var mixed = shampoo.Wants(HAIR_COLOR, sniffs.Then(washes.Wins(ItKeepsGrowing(bottle))));
        mixed.Then(Meanwhile(ItTurnsPink(bottle, Prop(HAIR_COLOR, shelf.Shifted(0.2, 0.4, 0.06), 1.4).Hidden())));
        // After the dye is in, the target takes no more items. Without this the player could still
        // put the glue there and set off the losing scene after the right deed.
        mixed.Done.Add(new DisableItemPlacerComponent { ItemPlacerToDisable = shampoo.It });
        Step find = new("Find the pink dye in the dressing room", "the dressing room, on her make-up table", dye);
        return Common("Ep1Lvl5Shampoo", find, mixed, sniffs, bottle, tvSeconds: 30, Item(GLUE, On("bathroom/linen").Aside(0.2)));
    }

    /// <summary>
    /// Puts together what the three levels share. Her day is 60 seconds of cooking, tvSeconds of
    /// television and 30 of tea, and then she goes to the shower: 120 seconds with tvSeconds at 30,
    /// or 210 with 120, not counting her walks. If the answer passed as comes has not been set off
    /// by then, APlainShower plays instead of the win.
    /// </summary>
    static SceneObject Common(
        string name,
        Step find,
        Deed mixed,
        Answer comes,
        SceneObject bottle,
        int tvSeconds,
        params SceneObject[] parts
    )
    {
        // This star is a reward for a player who fetches the blue key and opens her wardrobe.
        var star = LyingAbout.Star("").Named("Star in her wardrobe 1.5");
        On("bedroom/closet0").Floor.Shifted(0, 0.16, 0.04).Put(star);
        // The 600 is far beyond the end of her planned day, so in practice the shower is the
        // deadline. HerSecret goes in with the parts and not the steps, so the player can finish
        // the level without it.
        return Level(
            name,
            playerAt: Start.Path,
            herDay:
            [
                Does(Cooking).For(60),
                Does(HappyToWatchTv).For(tvSeconds),
                Does(SitDrinkTeaAndPlaceCup1).For(30),
                TooLate(
                    OpenShower1,
                    APlainShower(bottle),
                    unless: comes,
                    "First the dye, then the shower. Or you're the one who turns pink"
                ),
            ],
            glimpse: shelf.Up(0.18).Around(0.3),
            comesLookingAfter: 600,
            locks: [Locked(Closet.Bedroom, doorKeyColor.BLUE)],
            steps: [find, new("Mix it into the shampoo", "the bathroom, beside the shower", mixed), TakesCover],
            parts: [bottle, star, HerSecret(), Pictured(shelf.Up(0.18), "Her shampoo", 0.3f), .. parts]
        );
    }

    /// <summary>
    /// The order matters: the filling is child 1, and ItTurnsPink finds it by that index. It starts
    /// hidden, so the bottle looks unchanged until the dye goes in.
    /// </summary>
    static SceneObject HerShampoo() => Group("Shampoo bottle", shelf, Prop(Bottle), Prop(Filling).Hidden());

    /// <summary>
    /// The dye has to be hidden when it comes in, and it is hidden again at the end. The bottle
    /// keeps its pink filling, which the later films then show too.
    /// </summary>
    static Reel ItTurnsPink(SceneObject bottle, SceneObject dye)
    {
        var stream = Effect(Trace.Pour, shelf.Up(0.52), 0.3, pink);
        // The dye takes 0.3 to tilt to 105 degrees, and only then does the stream appear. The
        // filling pops up from 0.3 to 1.1, so it is complete before the stream and the dye vanish
        // at 1.4.
        return Film(
            2,
            At(0, Show(dye), Spins(dye, 0, 0, 105, 0.3), Hear("pour")),
            At(0.3, Show(stream), Pops(bottle.Child(1), seconds: 0.8), Show(Effect(Trace.Bubbles, shelf.Up(0.3), 0.4, pink))),
            At(1.4, Hide(stream, dye), Wobbles(bottle, 0.15, 0.5), Hear("boing_small", 0.5))
        );
    }

    // -- the punchlines

    /// <summary>She stands behind the curtain, with the bottle over her head and the foam rising.</summary>
    static Cue Lathers(SceneObject bottle, SceneObject foam, Color color)
    {
        // The curtain and the water are made anew for each film. The foam and the bottle come from
        // the caller, because the caller has to hide them when the washing ends, as ItKeepsGrowing
        // and APlainShower do.
        SceneObject curtain = Prop(Curtain, inTheShower).Hidden(),
            water = Effect(Trace.Rain, On(5.2, 5.25, 17.54), 0.8);
        // Times inside a nested At count from the outer one. The foam is set to 0.75 at once and
        // then grows to 1.3 from 0.2 to 1.8, so a caller should not hide it before 1.8.
        // ItKeepsGrowing does so at 1.9.
        return At(
            0,
            At(
                0,
                Stands(inTheShower),
                Show(curtain, water),
                Plays("pink_lathers"),
                Hangs(bottle, Bone.RightHand, (0.15, -0.05, 0.03), roll: 90)
            ),
            At(
                0,
                Hangs(foam, Bone.Head, (0, 0.46, -0.07)),
                Grows(foam, 0.75, 0),
                Show(Effect(Trace.Bubbles, inTheShower.Shifted(0, 2.05, -0.25), 1.2, color))
            ),
            At(0, Medium(foam, bottle).From(0, above: 2), Hear("shower"), Says("vorla_hum_3")),
            At(0.2, Grows(foam, 1.3, 1.6).Eased(Ease.InOutSine))
        );
    }

    /// <summary>She adores her hair. Then it keeps growing.</summary>
    static Reel ItKeepsGrowing(SceneObject bottle)
    {
        // There are two flamingos because each lands on its own side of the hair, facing the
        // other.
        SceneObject foam = Effect(Trace.Foam, color: lather),
            hair = Prop(CandyFloss).Hidden(),
            glasses = Prop(GlassesInTheHair).Hidden(),
            bird = Flamingo(),
            itsLove = Flamingo(),
            love = Prop(StockProps.Heart).Hidden();
        Spot onTheRug = On(1.7, 3.2, 15, 95);
        // Grows takes a final size, not a factor: the hair goes 0.8, 1.15, 1.9 and 2.3. At 6.7 it
        // moves from her head to her chest, and the glasses, birds and heart hang on the chest
        // too, so that they stay in place on the hair. At 8.4 the glasses are squashed to a tenth
        // of their height for a moment and opened again, which looks like a blink.
        return Film(
            9,
            Lathers(bottle, foam, pink),
            At(
                1.9,
                Hide(foam, bottle),
                Dress(pinkHair),
                Stands(beforeTheMirror),
                Reflects(),
                Hangs(hair, Bone.Head, (0, 0.2, -0.07)),
                Pops(hair, 0.5)
            ),
            At(1.9, Plays("pink_adores"), Medium(mirror.Around(0.45)).From(75, above: 2), Says("vorla_yum"), Wears(Trace.Glints, 2.5)),
            At(3.6, Stands(onTheRug), Medium(hair).From(-10, above: 0), Grows(hair, 0.8, 0.3), Hear("boing_small")),
            At(4.1, Says("vorla_hm")),
            At(4.7, Grows(hair, 1.15, 0.3), Hear("boing"), Says("vorla_fear_1")),
            At(5.7, Wide(hair).From(-40, above: 2).Room(0.9), Grows(hair, 1.9, 0.4), Hear("spring"), Says("vorla_scream")),
            At(6.05, Bang("thud_body"), Wobbles(hair, 0.12, 2, 2.5), Burst(Trace.Dust, onTheRug.Up(0.1), 0.8)),
            // Her hair swallows her, and makes a fine nest.
            At(
                6.7,
                Plays("pink_swallowed"),
                Grows(hair, 2.3, 0.4),
                Hangs(hair, Bone.Chest, (0, -0.92, -0.2)),
                Insert(hair).From(-24, above: 4),
                Hear("slide_whistle")
            ),
            At(7.1, Hear("poof"), Wobbles(hair, 0.08, 1, 3), Hangs(glasses, Bone.Chest, (0, 0.2, 0.81)), Pops(glasses)),
            At(
                7.2,
                Insert(onTheRug.Up(0.9).Around(1), onTheRug.Up(2.05).Around(0.25)).From(15, above: -3).Room(0.8),
                Lands(bird, Bone.Chest, On(0.47, 0.92, -0.2, -90))
            ),
            At(7.6, Lands(itsLove, Bone.Chest, On(-0.47, 0.92, -0.2, 90))),
            At(8.15, Hangs(love, Bone.Chest, (0, 1.56, -0.1)), Pops(love), Hear("star")),
            At(8.4, Grows(glasses, new Vector3(1, 0.1f, 1), 0.06), At(0.12, Grows(glasses, 1, 0.06)), Hear("squeak_toy", 0.5)),
            At(8.5, Says("vorla_disgust"))
        );
    }

    /// <summary>Too late: she is already washing her hair when he comes with the dye. So she dyes his hair instead.</summary>
    static Reel APlainShower(SceneObject bottle)
    {
        // He stands beside the shower and is turned to a point 0.9 in front of her, so he holds
        // the dye out to where she is looking.
        Spot sneaks = inTheShower.Shifted(1.12, 0.1, 0.3).Facing(inTheShower.Ahead(0.9)),
            onTheRug = On(1.9, 3.2, 15.1, 95);
        // There are two streams because the dye is poured twice, first over the child and then
        // over herself. They have no place of their own, since the cues hang them on a head.
        SceneObject child = TheChild(sneaks),
            dye = Prop(HAIR_COLOR, size: 2.2).Hidden(),
            foam = Effect(Trace.Foam),
            stream = Effect(Trace.Pour, default, 0.4, pink),
            hair = Prop(PinkMop).Hidden(),
            twin = Prop(Shock).Hidden(),
            spilt = Effect(Trace.Pour, default, 0.4, pink);
        // A plain Bone.Head in these cues is her head. The child's bones have to be named through
        // BoneOf.
        var head = BoneOf(child, Bone.Head);
        // One dye bottle changes holder four times: the child's hand at 0, above the child's head
        // at 2.4, her hand at 3 and above her own head at 4.4. At 3 her hand lets go first,
        // because Pours left it reaching for the child's head. Her pink outfit and the splash both
        // come at 4.9, 0.3 after the second stream starts, so the splat covers the change.
        return Film(
            6.6,
            Dress(People.Vorla.Bathing),
            Lathers(bottle, foam, Color.White),
            At(0, Show(child), Plays("pink_brings").By(child), Hangs(dye, BoneOf(child, Bone.LeftHand), (0, -0.05, 0.05))),
            At(0, CloseUp(head, dye).From(0, above: 2)),
            At(1.3, Plays("pink_gloats"), LooksAt(head), Says("vorla_hm"), Plays("pink_busted").By(child), Hear("boing_small")),
            At(2.4, Hide(foam, bottle), Stands(onTheRug).By(child), Pours(onTheRug, child, dye, stream)),
            At(2.8, Bang("splat"), Splashed(pink, 0.45, Stained.Clothes).By(child), Burst(Trace.Splash, onTheRug.Up(1.1), 0.45, pink)),
            At(3, LetsGo(Bone.RightHand, 0), Hangs(dye, Bone.RightHand, (0, -0.05, 0.05), roll: 150)),
            At(3, Stands(onTheRug.Shifted(0.5, -0.2, -0.2).Turned(-14)), Plays("pink_mocks"), Says("vorla_laugh_mean")),
            At(3, CloseUp(head, dye, onTheRug.Shifted(-0.3, 1.4, 0).Around(0.22)).From(8, above: 2)),
            At(3.1, Hide(stream), Hangs(hair, head, (0, 0.2, -0.02)), Pops(hair, 0.9, 0.35), Hear("spring"), HearChild("ouch")),
            // She is so busy laughing that she holds the open bottle over her own head.
            At(4.4, Hangs(dye, Bone.Head, (0.46, 0.68, 0), roll: 108), Reaches(Bone.RightHand, dye, 0, (0.03, 0.1, 0))),
            At(4.4, CloseUp(head, dye).From(8, above: 2).Room(0.84), LooksAtCamera().By(child)),
            At(4.6, Hangs(spilt, Bone.Head, (0.06, 0.6, 0)), Show(spilt), Hear("pour")),
            At(4.9, Dress(pinkInTheShower), Splashed(pink, 0.3), Bang("splat", 3), Plays("pink_spilt"), Says("vorla_gasp")),
            At(4.9, Stands(onTheRug.Shifted(0.5, -0.48, -0.2).Turned(-14))),
            At(5.1, Plays("pink_revenge").By(child), HearChild("giggle")),
            // Now that the dye is on her own hair, it springs up like the child's.
            At(5.6, Hide(dye, spilt), LetsGo(Bone.RightHand), Plays("pink_sprung"), Hangs(twin, Bone.Head, (0, 0.26, -0.05))),
            At(
                5.6,
                Pops(twin, 0.8, 0.2),
                Stands(onTheRug.Shifted(0.8, -0.5, -0.1).Turned(-10)),
                CloseUp(head).From(6, above: 0),
                Hear("spring"),
                Says("vorla_scream")
            )
        );
    }

    /// <summary>She glues his hair, and gloats with her cheek against his head, until she is stuck to it.</summary>
    static Reel HeadToHead(SceneObject glue)
    {
        // She is 0.6 lower than the child's floor and 0.42 to the side, which brings her grown-up
        // face level with his.
        Spot salon = On(4.1, 3.2, 16.7, 180),
            cheekToCheek = salon.Shifted(0.42, -0.6, 0.04);
        // The class name in PinkHair.glue is needed: the parameter glue hides the colour of that
        // name. The rope hangs from the child's head and stretches to the blot on her bun, so the
        // blot has to be made first.
        SceneObject child = TheChild(salon),
            stream = Effect(Trace.Pour, default, 0.4, PinkHair.glue),
            cap = Prop(CapOfGlue).Hidden(),
            onHerBun = Prop(BlotOfGlue).Hidden(),
            rope = Prop(RopeOfGlue).With(new StretchesTo { end = onHerBun, length = 0.55f }).Hidden();
        Role head = BoneOf(child, Bone.Head);
        // The cap grows until 1.0, before the bottle goes at 1.2. At 2 she slides 0.42 away and
        // the rope stretches after her; at 3.1 she is back within 0.1, exactly as the bang at 3.2
        // sounds. If you change that slide, move the bang with it.
        return Film(
            5.4,
            At(0, LetsGo(Bone.RightHand, 0), Show(child), Pours(salon, child, glue, stream)),
            // She turns a moment after 0, because at 0 she is still turning to the camera from the end of the previous film.
            At(0.03, Turns(salon.Yaw - 14, 0)),
            At(0.2, Hangs(cap, head, (0, 0.3, -0.03)), Grows(cap, 0.5, 0), Grows(cap, 1, 0.8)),
            At(1.2, Hide(stream, glue), LetsGo(Bone.RightHand, 0), Stands(cheekToCheek)),
            At(1.2, Plays("pink_gloats_close"), Plays("pink_capped").By(child), Says("vorla_laugh_mean")),
            At(1.2, CloseUp(head, cap).From(0, above: 12).Room(0.84)),
            // The glue holds whatever touches it.
            At(2, Hangs(onHerBun, Bone.Head, (-0.15, 0.42, -0.05)), Hangs(rope, head, (0.06, 0.33, 0)), Hear("glue")),
            At(2, Slides(cheekToCheek.Aside(0.42), 0.35), Plays("pink_pulls"), Plays("pink_tugged").By(child), Says("vorla_gasp")),
            At(3.1, Slides(cheekToCheek, 0.1)),
            At(3.2, Bang("plunger", 3), Plays("pink_stuck"), Plays("pink_squeezed").By(child), Wobbles(cap, 0.12, 1, 5)),
            At(3.2, CloseUp(head, cap).From(0, above: 12).Room(0.84)),
            At(4.2, LooksAtCamera().By(child), HearChild("giggle")),
            // She is stuck to him, and can't get away.
            At(4.8, Says("vorla_sob"))
        );
    }

    /// <summary>She stands behind him and holds the bottle over his head, upside down.</summary>
    static Cue Pours(Spot at, SceneObject child, SceneObject what, SceneObject stream)
    {
        var head = BoneOf(child, Bone.Head);
        // The bottle hangs on the child's head and not in her hand, so it stays above him however
        // he moves, and her hand reaches up to it 0.05 later. Nothing here ends the pouring: the
        // caller has to hide the stream and let go of her right hand, as APlainShower and
        // HeadToHead do.
        return At(
            0,
            Plays("pink_dyed").By(child),
            Stands(at.Shifted(0.46, 0, -0.2).Turned(-14)),
            LooksAway(),
            Plays("pink_pours"),
            Hangs(what, head, (0.02, 1.14, -0.02), roll: 174),
            CloseUp(head, Bone.Hair).From(-4, above: 4).By(child),
            Hangs(stream, head, (0, 0.72, 0)),
            Hear("pour"),
            HearChild("ouch"),
            At(0.05, Reaches(Bone.RightHand, head, 0, (0.12, 0.96, 0.04)))
        );
    }
}
