/*
 * Builds the films in which a power-up hits the teacher. Each film method makes its props, fixes
 * the points where they will stand, and hands `Film` a length and a list of timed beats, which
 * gives a `Reel`. A pose or movement without `By` is the teacher's own, and one with `By` belongs
 * to the figure or prop named there. Positions assume that she stands at the origin, and `In`
 * gives a film its stage. The beats depend on one another: a prop must have arrived before a later
 * beat swaps it or hangs it on a bone, so shift their times together. Towards the end an event
 * goes to her `AiLocomotion`, and the visiting cat is hidden.
 */
using Content.Gags;
using Content.Pictures;
using Whiskrun;
using static Content.Gags.GagWords;

namespace Content.CatMode;

/// <summary>What the cat's power-ups do to the teacher: the water balloon, the cake, the hot burger and the iron.</summary>
static partial class CatFilms
{
    /// <summary>The water balloon seems to miss her, but it is only on its way up, and comes down on her head.
    /// The cat has brought an umbrella, but hasn't reckoned with her sneeze.</summary>
    public static Reel Soaked()
    {
        // Hidden until the film places it. The balloon spins at 360 degrees in 2 seconds but is
        // taken away at 1.9, on impact, so the turn is never seen to stop.
        var balloon = Prop(PowerUps.Balloon.Look, default, 1.9).Hidden();
        // Both effects have variables because the film takes them away again: `bell` is up from
        // 1.9 to 2.7, the beat in which `drips` is hung on her head, and `drips` goes at 5.58
        // together with the cat.
        SceneObject drips = Effect(Trace.Tears, default, 0.5),
            bell = Effect(Trace.Bell, (0, 1.9, 0), 1.25);
        // `above` is the top of the balloon's flight: it climbs from 1.4 to 2.26, then drops to
        // 2.02, just over her head. The folded and the open umbrella both stand at `grip`, and the
        // open and the blown one at `shared`, so neither swap makes the umbrella jump.
        Spot above = (0.3, 2.26, 0.1),
            sits = On(-0.74, 0.9, 0.2, 14),
            grip = On(-0.99, 1.42, 0.4),
            shared = (-0.38, 1.53, 0.3),
            mouth = (0.04, 1.42, 0.26);
        // The umbrella is three props that replace one another. The folded and the open one share
        // the size 0.75, but the blown one has 0.67, so the film shrinks the open one to 0.67 at
        // 3.7, ahead of the swap at 4.8. `gust` is placed at her mouth and tipped over here,
        // because `Gust` builds it pointing straight up.
        SceneObject cat = Hero(),
            folded = Prop(School.Looks.FoldedUmbrella, size: 0.75).Hidden(),
            umbrella = Prop(School.Looks.Umbrella, size: 0.75).Hidden(),
            blown = Prop(School.Looks.BlownUmbrella, shared, 0.67).Hidden(),
            gust = mouth.Put(Gust()).Tipped(4, 37).Hidden();
        // A bare `Bone.Head` in a cue means the teacher's head, even when the cat plays the cue,
        // so the cat's own head needs this handle.
        var catsHead = BoneOf(cat, Bone.Head);
        // The balloon rises for one second, hangs in the air until 1.2 and falls for 0.7, which
        // brings it down at 1.9, exactly on the splash. At 3.7 the left paw lets go before the
        // right one takes the umbrella, because the cat moves and would otherwise keep reaching
        // with both. The sneeze starts at 3.95, the spray follows at 4.62 and the umbrella gives
        // way at 4.8. Move these three together. She is sent after the cat at 5.1, while the cat
        // stays in view until 5.58.
        return Film(
                5.6,
                At(
                    0,
                    Stands((0.85, 1.4, 0.2)).By(balloon),
                    Slides(above, 1, arc: 0.1).By(balloon).Eased(Ease.OutQuad),
                    Spins(balloon, 0, 0, 360, 2).Eased(Ease.Linear),
                    Stands(sits).By(cat),
                    Show(cat),
                    Plays("b_sit+face:m_sly").By(cat),
                    CloseUp(above.Up(0.1).Around(0.28), catsHead, grip.Shifted(-0.38, 0.4, 0).Around(0.1)).From(4, above: -4),
                    Plays("smug")
                ),
                At(0.4, Plays("skygaze+face:m_shock"), Says("vorla_gasp"), Hear("slide_whistle", 0.5)),
                At(
                    0.85,
                    Stands(grip.Facing(0)).By(folded),
                    Show(folded),
                    Plays("whisk_grill+face:m_sly").By(cat),
                    Reaches(Bone.LeftHand, folded, 0.1).By(cat)
                ),
                At(1.2, Slides((0, 2.02, 0.05), 0.7).By(balloon).Eased(Ease.InQuad)),
                At(
                    1.35,
                    Hide(folded),
                    Stands(grip).By(umbrella),
                    Pops(umbrella, 0.75, 0.15),
                    Reaches(Bone.LeftHand, umbrella, 0).By(cat),
                    Plays("whisk_grills").By(cat),
                    Hear("poof", 0.6)
                ),
                At(
                    1.9,
                    Hide(balloon),
                    Show(bell),
                    Hear("splash_big"),
                    Hear("balloon_pop"),
                    Shake(5),
                    Burst(Trace.Crumbs, (0, 2.05, -0.1), 1.7, TraceLooks.Water),
                    Burst(Trace.Crumbs, (0, 2.15, -0.1), 0.8, "FF4F94"),
                    Plays("whisk_duck"),
                    Drenched(0.9)
                ),
                At(
                    2.7,
                    Hide(bell),
                    CloseUp(umbrella, catsHead).From(4).Room(0.9),
                    Plays("whisk_shivers"),
                    Hangs(drips, Bone.Head, (0, 0.3, 0)),
                    Says("vorla_brr"),
                    Hear("purr")
                ),
                // The cat offers her a place under its umbrella.
                At(
                    3.7,
                    LetsGo(Bone.LeftHand, 0).By(cat),
                    Stands(sits.Shifted(0.08, 0.02, 0)).By(cat),
                    Stands(shared).By(umbrella),
                    Grows(umbrella, 0.67, 0),
                    Reaches(Bone.RightHand, umbrella, 0).By(cat),
                    CloseUp(catsHead, shared.Up(0.76).Around(0.05)).From(4, above: 0),
                    Plays("whisk_shares"),
                    Hear("cat_meow")
                ),
                At(3.95, Plays("whisk_pleased").By(cat), Plays("whisk_sneezes")),
                // She sneezes right into the umbrella.
                At(4.62, Show(gust), Says("vorla_sneeze")),
                At(
                    4.8,
                    Hide(umbrella),
                    Show(blown),
                    Reaches(Bone.RightHand, blown, 0).By(cat),
                    Wobbles(blown, 0.05, 0.6, 6),
                    Plays("b_sit+face:m_shock").By(cat),
                    Bang("poof", 5)
                ),
                At(5.1, Hide(gust), LooksAt(blown), LooksAtCamera().By(cat)),
                At(5.1, GoesForTheCat),
                At(5.58, LooksAway(), Hide(drips, cat, blown))
            )
            .In(AtTheSink);
    }

    /// <summary>The spray of a sneeze: a cone of puffs and drops that opens upwards from the origin.</summary>
    static SceneObject Gust()
    {
        // An empty parent for the two sprays, so that the caller can place, tip, show and hide
        // them as one object.
        var gust = new SceneObject("Gust");
        // The puffs start faster than the drops, 3.6 against 3.2, but `drag` slows them down, so
        // they billow near the mouth instead of shooting off.
        gust.Add(Specks.Puffs("F4FBFF", rate: 34, speed: 3.6f, spread: 13, life: 0.42f, 0.1f, 0.34f, drag: 3));
        // The drops fan out wider than the puffs, 20 against 13, so that some of them show outside
        // the white cone. At speed 3.2 and a life of 0.4 a drop gets about 1.3 from the mouth, far
        // enough to reach the umbrella at `shared`.
        var drops = Specks.Drops(TraceLooks.Water, rate: 26, speed: 3.2f, spread: 20, life: 0.4f, across: 0.045f);
        drops.Stretch = 0.08f;
        gust.Add(drops);
        return gust;
    }

    /// <summary>The cake is so good that she saves the leftovers.
    /// The laughing cat gets a piece too, and she gets the cherry on top.</summary>
    public static Reel Caked()
    {
        // `cake` and `spoilt` are the same cake before and after the hit. The whole one arrives
        // pitched by -90, and at 0.72 the spoilt one is hung on her head at that same pitch, which
        // hides the swap. The cream is made twice, because one helping hangs on her head and the
        // other on the cat's.
        SceneObject cake = Prop(PowerUps.Cake.Look, default, 1.2).Hidden(),
            spoilt = Prop(CatLooks.SpoiltCake, default, 1.35).Hidden(),
            cream = Prop(CatLooks.CreamOnHer).Hidden(),
            catsCream = Prop(CatLooks.CreamOnMuzzle).Hidden(),
            cherry = Prop(CatLooks.Cherry, size: 1.2).Hidden();
        var cat = Hero();
        // Serves as hook for the cream and the cherry, and as a target for her eyes and the
        // camera. What hangs here follows the cat when it moves.
        var catsHead = BoneOf(cat, Bone.Head);
        // `held` is the point before her chest where the leftovers land, with her hands 0.14 to
        // either side of it. The cat pops up from 0.3 below `sits`, and `Ease.OutBack` lets it
        // overshoot a little before it settles.
        Spot held = (0.05, 1.24, 0.44),
            sits = On(-0.6, 0.9, 0.2, 12);
        // The leftovers fly from 1.5 to 1.8, and the beat at 1.82 pins them to `held` and tilts
        // them by 24 degrees towards the camera. For the throw at 3.7 they turn by -114, which
        // adds up to -90, so the cake hits the cat as flat as it hit her. The cherry changes owner
        // in steps: pulled up by 4.85, flown over from 4.95 to 5.15, then hung on her head. From
        // then on it no longer belongs to the cat, so the last beat has to hide it separately.
        return Film(
                6,
                At(
                    0,
                    Medium(head.Ahead(0.5)).From(-58),
                    Plays("stand+face:m_happy"),
                    Stands(thrownFrom).By(cake),
                    Grows(cake, 1.2, 0),
                    Slides(head.Ahead(0.2), 0.65, arc: 0.2).By(cake),
                    Spins(cake, -90, 0, 0, 0.65)
                ),
                At(0.35, Plays("shock_still"), Says("vorla_gasp")),
                At(
                    0.72,
                    Hide(cake),
                    Hangs(spoilt, Bone.Head, (0, 0.12, 0.24), pitch: -90),
                    Bang("splat", 5),
                    Plays("caked"),
                    Burst(Trace.Crumbs, head, 1.2, Palette.Ivory),
                    Hangs(cream, Bone.Head)
                ),
                // The leftovers of the cake slide into her hands.
                At(
                    1.5,
                    Flies(spoilt, held, 0.3, arc: 0, spin: 0),
                    Plays("whisk_serves"),
                    Reaches(Bone.RightHand, spoilt, 0.3, (0.14, 0.01, 0)),
                    Reaches(Bone.LeftHand, spoilt, 0.3, (-0.14, 0.01, 0)),
                    Hear("slide_whistle", 0.5)
                ),
                At(1.82, Stands(held).By(spoilt), Spins(spoilt, 24, 0, 0, 0), CloseUp(spoilt).From(-16).Room(1.05)),
                At(2.2, Plays("whisk_serves+face:m_bliss"), Says("vorla_yum")),
                At(2.6, Stands(sits.Up(-0.3)).By(cat), CloseUp(spoilt, catsHead).From(-16).Room(0.95), Plays("whisk_pleased").By(cat)),
                At(2.6, Slides(sits, 0.2).By(cat).Eased(Ease.OutBack), Hear("cat_meow")),
                At(3.1, Plays("whisk_serves+face:m_sly"), LooksAt(catsHead)),
                At(
                    3.7,
                    LetsGo(Bone.RightHand),
                    Slides((-0.6, 1.5, 0.6), 0.2).By(spoilt).Eased(Ease.InQuad),
                    Spins(spoilt, -114, 0, 0, 0.2),
                    Plays("whisk_serves+face:m_laugh")
                ),
                At(
                    3.9,
                    Bang("splat", 5),
                    Burst(Trace.Crumbs, (-0.6, 1.5, 0.5), 1.2, Palette.Pink),
                    Hangs(catsCream, catsHead),
                    Hangs(cherry, catsHead, (0, 0.18, 0.017)),
                    Plays("b_sit+face:m_shock").By(cat)
                ),
                At(
                    4.4,
                    Hide(spoilt),
                    CloseUp(cherry, catsHead).From(-16).Room(0.95),
                    Plays("smug+face:m_sly"),
                    Reaches(Bone.LeftHand, cherry, 0.2, (0.03, 0.1, 0)),
                    Hear("splat", 0.4)
                ),
                At(4.65, Flies(cherry, (-0.5, 1.95, 0.3), 0.2, arc: 0, spin: 0), Hear("boing_small")),
                // She gets the cherry on top.
                At(4.95, LooksAway(), FliesOnto(cherry, Bone.Head, 0.2, arc: 0), Grumbles),
                At(
                    5.15,
                    Reaches(Bone.LeftHand, cherry, 0.05, (0, 0.14, 0)),
                    Hangs(cherry, Bone.Head, (-0.035, -0.005, 0.15), roll: 60),
                    Plays("smug+face:m_happy"),
                    Plays("b_sit+face:m_cry").By(cat),
                    Hear("eat")
                ),
                At(5.6, GoesForTheCat),
                At(5.98, LetsGo(Bone.LeftHand), Hide(cat, cherry))
            )
            .In(BlueWall);
    }

    /// <summary>She catches the hot burger, and eats it. Then she runs until the heat wears off.</summary>
    public static Reel Spiced()
    {
        // The burger flies to her right hand in 0.45 seconds and is hung on it at 0.52, so from
        // then on it follows the hand up to her mouth until it is hidden at 1.5.
        var burger = Prop(PowerUps.Burger.Look, default, 0.8).Hidden();
        // Made here and not named directly in the cue, as the sweat is, because the film needs the
        // object again to hide it when the fire starts at 3.3.
        var steam = Effect(Trace.EarSteam);
        var cat = Hero();
        // The ham hangs on the cat's right hand while it grills and moves to the cat's head for
        // the meal, with both paws reaching for it. Its browning runs from 3.9 to 4.6 and so is
        // over before the first bite at 4.7.
        var ham = Prop(CatLooks.HamOnAStick, size: 0.9).Hidden();
        // To her side and well in front of her, in the way of her breath. The cat rises to this
        // point from 0.3 below it.
        Spot grills = On(-0.48, 1.1, 1, 58);
        // The cat turns up 0.05 seconds after the fire, inside a shot that is already framed wide
        // enough for both. The closing event differs from the other power-ups: it calls
        // `GetRandomWaypointForBurgerEndRun` and not `GoesForTheCat`, so that she runs off first.
        // No stage is chosen with `In`.
        return Film(
            5.4,
            At(
                0,
                Stands(thrownFrom).By(burger),
                Medium().From(30),
                Plays("got+face:m_happy"),
                FliesOnto(burger, Bone.RightHand, 0.45, arc: 0.4)
            ),
            At(0.52, Hangs(burger, Bone.RightHand, (0, 0, 0.09)), Hear("pick_up"), Says("vorla_yum")),
            At(1.1, Plays("chew+face:say_a")),
            At(1.5, Hide(burger), Hear("eat"), Burst(Trace.Crumbs, head.Up(-0.1), 0.6), Plays("whisk_munch")),
            At(2.3, CloseUp().From(8), Plays("shock_still"), Stain("ffb8a4", Stained.Face, 0.8), Hear("boil"), Wears(Trace.Sweat)),
            At(2.9, Wears(steam), Hear("slide_whistle")),
            At(
                3.3,
                Hide(steam),
                CloseUp(On(-0.25, 1.5, 0.7).Around(0.4)).From(50),
                // A cool light, because otherwise the whole kitchen would look red.
                Show(Light("CFE4FF", (0.4, 2, 1.4), strength: 1.2, reach: 4)),
                Hear("ignite"),
                Shake(5),
                Plays("whisk_blazes"),
                Wears(Trace.FireBreath, 0.52),
                Says("vorla_scream_long")
            ),
            // It would be a pity to waste the fire, so the cat grills a ham.
            At(
                3.35,
                Show(cat),
                Stands(grills.Up(-0.3)).By(cat),
                Slides(grills, 0.2).By(cat).Eased(Ease.OutBack),
                Plays("whisk_grills").By(cat),
                TurnsToCamera(0).By(cat),
                Hangs(ham, BoneOf(cat, Bone.RightHand), roll: -55),
                Reaches(Bone.LeftHand, ham, 0, (0, -0.09, 0)).By(cat),
                Hear("boing_small")
            ),
            At(3.9, Hear("fry"), Stain("a8683c", seconds: 0.7).By(ham)),
            // The ham is done, and the cat eats it.
            At(
                4.7,
                Hangs(ham, BoneOf(cat, Bone.Head), (0.02, -0.34, 0.17), roll: 12),
                Reaches(Bone.LeftHand, ham, 0.1, (-0.2, 0.4, 0.04)).By(cat),
                Reaches(Bone.RightHand, ham, 0.1, (0.2, 0.4, 0.04)).By(cat),
                Plays("whisk_munches").By(cat),
                Hear("eat"),
                LooksAt(ham)
            ),
            At(5.38, LooksAway(), Hide(cat, ham), Event(nameof(AiLocomotion.GetRandomWaypointForBurgerEndRun)))
        );
    }

    /// <summary>The iron smooths out her wrinkles, and flattens the rest of her.
    /// Then the wind gets up, and the cat flies her like a kite.</summary>
    public static Reel Ironed()
    {
        // The iron flies for 0.53 seconds and is hung on her face at 0.6. Later it flies from that
        // bone down to her hem, from 1.1 to 1.9, and is hidden the moment it gets there.
        var iron = Prop(PowerUps.Iron.Look, default, 1.3).Hidden();
        var steam = Effect(Trace.Steam);
        // No cue places or moves these two, they are merely shown at 2.85. Their models therefore
        // have to fit `flies` and `paw` as they are: whoever changes one of those points has to
        // change the string and the tail too.
        SceneObject line = Prop(CatLooks.KiteString).Hidden(),
            tail = Prop(CatLooks.KiteTail).Hidden();
        var cat = Hero();
        var catsHead = BoneOf(cat, Bone.Head);
        // `flies` is where she hangs in the air as a kite, and `paw` is the point the cat's right
        // hand reaches for, as if it held the string. They lie on opposite sides of the origin,
        // with the string between them.
        Spot flies = (-0.8, 1.2, 0),
            paw = (0.8, 1.26, 0.34);
        // She is flattened by scaling her depth to 0.08 between 1.2 and 1.6, under cover of the
        // moving iron, and slides up out of the picture from 2.5 to 2.8, just before the cut to
        // the kite. The swaying is nine turns of 0.28 seconds, alternately 12 and -12 degrees,
        // about 2.5 seconds in all, which fills the rest of the film. At 5.36 she gets back her
        // size and her place at the origin. This has to come before `GoesForTheCat` at 5.38, or
        // she would set off flat and in mid-air.
        return Film(
                5.4,
                At(
                    0,
                    Stands(thrownFrom).By(iron),
                    Medium(head.Ahead(0.5)).From(40),
                    Plays("smug"),
                    Flies(iron, head.Ahead(0.1), 0.53, arc: 0.25, spin: 450)
                ),
                At(0.3, Plays("shock_still")),
                At(
                    0.6,
                    Bang("gong", 6),
                    Hangs(iron, Bone.Head, On(0, 0.13, 0.16, 180), pitch: -90),
                    Plays("whisk_flattened"),
                    Burst(Trace.Pow, head, 0.9),
                    Hangs(steam, Bone.Head, (0, 0.2, 0.2)),
                    Hear("fry")
                ),
                // The iron glides down to the hem of her dress.
                At(1.1, Medium(head.Ahead(0.5)).From(-89), Flies(iron, (0, 0.95, 0.24), 0.8, arc: 0, spin: 0), Hear("slide_whistle")),
                At(1.2, Grows(Actor, new Vector3(1.4f, 1, 0.08f), 0.4), Plays("whisk_sheet")),
                // She turns to the camera, flat as a sheet.
                At(1.9, Hide(iron, steam), Turns(-80, 0.3), Hear("cloth")),
                At(2.5, Slides((0, 1.4, 0), 0.3).Eased(Ease.InQuad), Hear("whoosh_big")),
                At(
                    2.85,
                    Stands(flies),
                    Spins(Actor, 0, 0, -48, 0),
                    Plays("whisk_kite"),
                    Show(line, tail, cat),
                    Stands(On(1.02, 0.62, 0.1, -12)).By(cat),
                    Plays("whisk_flies_her").By(cat),
                    Reaches(Bone.RightHand, paw, 0).By(cat),
                    LooksAt(Bone.Head).By(cat),
                    CloseUp(catsHead, Bone.LeftHand, On(-1.36, 1.12, 0).Around(0.12)).From(0, above: -6).Room(0.95),
                    Show(Light("FFE8C8", (0.5, 1.9, 1.5), strength: 2, reach: 5))
                ),
                At(2.85, [.. Enumerable.Range(0, 9).Select(i => At(i * 0.28, Spins(Actor, i % 2 == 0 ? 12 : -12, 0, 0, 0.28)))]),
                At(4, Plays("whisk_kite+face:whisk_unamused"), LooksAtCamera()),
                At(4.4, LooksAtCamera().By(cat), Hear("cat_meow")),
                At(5.36, LooksAway(), Grows(Actor, 1, 0), Stands(default), Hide(line, tail, cat)),
                At(5.38, GoesForTheCat)
            )
            .In(Lawn);
    }
}
