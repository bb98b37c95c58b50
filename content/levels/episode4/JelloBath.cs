/*
 * Builds the level in which he hides her bath salts and puts jelly into her tub. Two chains run
 * side by side in Build, the salts into the wardrobe and the jelly from Freezer into the tub, and
 * only when both are done does she come to bathe and win him the level with ItSets. Two things can
 * go wrong: soap in the tub leads to TooMuchFoam and HeIsInTheBubble, and a bath taken too early
 * leads to APlainBath. The static spots measured from tub keep the reels and the playable scene in
 * the same place.
 */
using Content.Gags;
using Gloomhall_5;
using SkiaSharp;
using static Content.Gags.GagWords;
using static Content.Levels.LevelWords;
using static ItemName;
using static TaskName;

namespace Content.Levels;

/// <summary>He hides her bath salts, and fills the tub with jelly, which sets rather fast.</summary>
static partial class JelloBath
{
    /// <summary>The ID of the bath salts. With this ID, hiding them calls her at once (see <see cref="GhostPaperPlacement"/>).</summary>
    const int Salt = 46;

    /// <summary>The tub. She lies in it with her head at the high end.</summary>
    static readonly Spot tub = On("bathroom/bathtub").Floor.Facing(270),
        mat = tub.Shifted(-1.45, 0, -0.9);

    /// <summary>Where her spoon goes while she eats the jelly that he brings her.</summary>
    static readonly Spot digs = tub.Shifted(-0.74, 1.26, -0.2),
        lifts = tub.Shifted(-0.78, 1.07, -0.03),
        eats = tub.Shifted(-0.8, 1.03, -0.1);

    /// <summary>
    /// Must stay above the two materials, which read it while the static fields are being set from
    /// top to bottom. The splashes in ItSets use it too, so they match the jelly.
    /// </summary>
    static readonly Color green = "58D23C";

    /// <summary>
    /// For the pudding that she wears in ItSets. Unlike dyedWater it is a clear surface.
    /// </summary>
    static readonly Material jelly = new("Jelly")
    {
        Kind = SurfaceKind.Clear,
        Tint = green,
        Roughness = 0.08f,
        Shine = 0.5f,
        Glow = 0.02f,
    };

    /// <summary>
    /// The look that the water in the tub fades to once the jelly is in. ItSets then stretches the
    /// same water, so this is also the colour of the jelly as it sets around her.
    /// </summary>
    static readonly Material dyedWater = new("Water with jello")
    {
        Tint = green,
        Roughness = 0.15f,
        Shine = 0.2f,
    };

    /// <summary>
    /// The two chains may be done in either order, since neither waits for the other. The name
    /// Ep4Lvl2Jello stands both in this attribute and in the Level call, so change them together.
    /// </summary>
    [Template("Levels/Ep4Lvl2Jello")]
    static SceneObject Build()
    {
        var salt = Tool("Take her bath salts", Prop(SaltJar, On("bathroom/linen").Aside(0.26)), Salt, inHand: SALT_JAR, near: 1.7);
        var wardrobe = On("bedroom/closet0").Floor;
        // What hiding the salts sets off: she goes to the kitchen dresser and looks there for a
        // while. It has to exist before hidden, which takes it as one of its results.
        var searches = SheComes(On("kitchen/dresser").Before(0.75), Enemy_States.OpenDrawer_CollectItem).Says("vorla_mutter").Stays(16);
        var hidden = PaperSpot(
            salt,
            "Hide the bath salts",
            // Just inside the wardrobe's doors. In front of them, the E key could make him hide in there instead of hiding the salts.
            wardrobe.Shifted(0, 1, 0.25),
            Prop(SaltJar, wardrobe.Shifted(0, 0.16, 0.04)),
            searches,
            near: 3.4
        );

        // It needs no place of its own, because Freezer hangs it in a group and that group decides
        // where it is.
        var jello = Item(JELLO, default);
        // One object with two uses: mixing brings it into the tub, and ItSets later grows it and
        // hides it. Both must get this same prop.
        var water = Prop(Water, tub.Up(0.52));
        // The fade sits on the water itself, so it belongs to the moment when mixing brings the
        // water in. It changes the water's own model and leaves the tub alone.
        water.Add(
            new MaterialLerper
            {
                rendererToLerpMaterial = [water.Get<Model>()],
                materialToAssign = dyedWater,
                targetValue = 1,
                lerpingRatio = 0.6f,
            }
        );
        // One target takes two items. The jelly completes it through Wants, and the soap spoils it
        // through SpoiltBy.
        var bath = Target("Her bath tub", tub.Up(0.62), size: (0.7, 0.3, 1.6));
        var soap = Prop(SOAPBUBBLES, tub.Shifted(-1.05, 0, -0.55).Turned(-70), 2);
        // Three heaps lie along the tub at -0.4, 0 and 0.4, the middle one larger. Its pieces are
        // already shown inside the group, so showing the group is enough to show them all.
        var suds = Group("Suds", tub.Up(0.66), Suds(-0.4, 0.9), Suds(0, 1.1), Suds(0.4, 0.9), Effect(Trace.Bubbles, (0, 0.3, 0)).Shown());
        // Shared by her arrival and both foam reels, so that she doesn't jump between them.
        var stares = tub.Shifted(-1.7, 0, -0.55).Turned(90);
        // The soap bottle is passed twice: as a thing that appears beside the tub, and to the
        // reels, because HeIsInTheBubble hides it when the child picks up a bottle of his own.
        bath.SpoiltBy(
            SOAPBUBBLES,
            SheFindsOut(
                stares,
                soap,
                first: TooMuchFoam(stares),
                advice: "Soap only makes bubbles. The jelly is in the freezer",
                ends: HeIsInTheBubble(stares, soap)
            ),
            soap,
            suds
        );
        var mixed = bath.Wants(JELLO).Then(water).Sounds("splash");
        // Once the jelly is in, no soap can spoil it.
        mixed.Done.Add(new DisableItemPlacerComponent { ItemPlacerToDisable = bath.It });
        // Made before the Level call because TooLate needs it there, to know that her bath is the
        // one with jelly in it.
        var bathes = SheComes(mat.Shifted(0, 0, -0.9).Facing(tub), Enemy_States.StuckInJello).Wins(ItSets(water));
        // She comes only when the salts are hidden and the jelly is mixed, whichever happens last.
        AllOf(hidden, mixed).Then(bathes);

        // Her day holds the deadline: 60 for cooking and 90 for television, so 150 and her walks,
        // before she opens the shower. If bathes hasn't taken over by then, APlainBath plays and
        // the jelly has come too late.
        return Level(
            "Ep4Lvl2Jello",
            playerAt: Start.WestGarden,
            herDay:
            [
                Does(Cooking).For(60),
                Does(HappyToWatchTv).For(90),
                TooLate(OpenShower2, APlainBath(), unless: bathes, "She thinks it is for her. It must be in the tub before she is"),
            ],
            glimpse: tub.Up(0.5).Turned(-90).Around(0.6),
            comesLookingAfter: 600,
            steps:
            [
                new("Take her bath salts", "the bathroom, on the linen chest", salt),
                new("Hide her bath salts in the bedroom wardrobe", "her bedroom, opposite the bed", hidden),
                new("Get the jelly from the freezer", "the cellar, in the far corner", jello),
                new("Mix it into the tub", "the bathroom", mixed),
                TakesCover,
            ],
            parts: [Freezer(jello), Item(SOAPBUBBLES, On("bathroom/linen").Shifted(0.02, 0, 0.06))]
        );
    }

    /// <summary>The freezer in her cellar stays open once he has opened it, and the jelly rises out of the cold.</summary>
    static Deed Freezer(SceneObject jello)
    {
        var chest = On("cellar/freezer").Floor.Ahead(0.4);
        // A group inside a group: the jelly starts at 0.9 - 0.8 = 0.1 above the floor, down in the
        // chest. Only this inner group is given to the script to raise, so the jelly keeps its
        // place within it.
        var rises = Group("Rising", (0, 0.9, 0), jello);
        var cold = Group("In the freezer", chest.Up(-0.8), rises);
        // Hides the static spot of the same name: in here, lifts is the script and not a place for
        // the spoon.
        var lifts = cold.Add(new FreezerScript { pics = rises });
        var mist = Film(1, Burst(Trace.Dust, chest.Up(0.9), 0.8, "E4F6FF"));
        // Opening the lid brings in the cold group with the jelly and plays the mist beside it,
        // and the call sets the script going. Without that call the jelly would stay down in the
        // chest.
        return HouseThing<InteractableDoor>("Her freezer", chest.Up(0.4), lid => lid.isIterative = false)
            .Then(cold, Meanwhile(mist))
            .Calls(Call.To(lifts, l => l.OnInteraction()));
    }

    /// <summary>She sinks in, the jelly sets, and one mighty heave turns her out of the mould.</summary>
    static Reel ItSets(SceneObject water)
    {
        // Stays hidden until 4.3, when it takes the place of the water and is hung on her. From
        // then on it flies, wobbles and lands with her.
        var pudding = Prop(Pudding).Hidden();
        pudding.Add(new EnableSlimeEffect { slimeMaterials = [jelly], opacityValue = 0.8f });
        // Hides the static spot of the same name. The heading is set first, so the shift is
        // measured from 170, the way she faces after her turn at 4.3. That puts the child beside
        // her as she ends up, not as the mat lies.
        var eats = mat.Facing(170).Shifted(0.98, 0, 0.2);
        SceneObject child = TheChild(eats.Turned(-45)),
            spoonful = Prop(Spoonful).Hidden(),
            spoon = Prop(Spoon).With(spoonful).Hidden();
        // Each leap starts where the last one ends: up from 4.3 to 4.6, hanging until 5.05, and
        // down by 5.35, when the splat sounds. Change one length and the later seconds must
        // follow. OutQuad slows her towards the top, and InQuad speeds up her fall.
        return Film(
            8,
            At(
                0,
                Wears(Trace.BathCap),
                Dress(People.Vorla.Bathing),
                Wide(water).From(-98, above: 14),
                Walks(tub.Shifted(-0.7, 0, -0.5), 1.1, "stroll"),
                Says("vorla_hum_3")
            ),
            At(1.1, Plays("jello_bath"), Turns(270, 0.4), Slides(tub, 0.55, arc: 0.25)),
            At(1.75, Hear("splash"), Burst(Trace.Splash, tub.Up(0.6), 0.8, green)),
            At(2.1, Medium(Bone.LeftFoot, Bone.RightFoot).From(-55, above: 16), Says("vorla_yum")),
            At(2.9, Grows(water, new Vector3(0.9f, 8.4f, 0.98f), 0.35), Hear("glue"), Hear("boing_small")),
            At(3.5, Wobbles(water, 0.14, 0.9, 5), Hear("squeak_shoe"), Says("vorla_pain")),
            At(4.3, Wide(mat.Up(0.5).Around(0.6)).From(-70, above: 12), Hide(water), Hangs(pudding, Actor), Bang("balloon_pop")),
            At(
                4.3,
                Slides(tub.Up(0.9), 0.3).Eased(Ease.OutQuad),
                Turns(170, 1),
                Hear("slide_whistle"),
                Burst(Trace.Splash, tub.Up(0.7), 1, green)
            ),
            // The jelly hangs in the air for a moment, as jelly does.
            At(4.6, Wobbles(Actor, 0.2, 0.5, 4), Slides(tub.Shifted(-0.3, 1, -0.2), 0.45)),
            At(5.05, Slides(mat, 0.3).Eased(Ease.InQuad)),
            At(5.35, Bang("splat"), Hear("spring"), Wobbles(Actor, 0.26, 1.6, 3.5), Burst(Trace.Splash, mat.Up(0.1), 1, green)),
            At(5.7, Medium(pudding).From(-25, above: 6), Says("vorla_brr")),
            // The child has brought a spoon.
            At(
                6.3,
                Show(child),
                Plays("jello_tastes").By(child),
                Hangs(spoon, child, On(-0.24, 0.62, 0.24, -45)),
                Reaches(Bone.LeftHand, spoon, 0).By(child)
            ),
            At(
                6.3,
                CloseUp(BoneOf(child, Bone.Hair), BoneOf(child, Bone.Head), mat.Up(0.75).Around(0.3)).From(8, above: 6).Room(0.9),
                LooksAt(BoneOf(child, Bone.Head))
            ),
            At(6.75, Hear("glue"), Wobbles(Actor, 0.12, 1.2, 4), Show(spoonful)),
            At(6.8, Acts(spoon, "0 . at -.24 .62 .24 | .4 . at -.21 .88 .28 | 0 . turn 0 -45 0 | .4 . turn 0 90 0")),
            At(7.3, HearChild("giggle"), Hear("eat"), LooksAtCamera().By(child))
        );
    }

    static SceneObject Suds(double along, double size) => Effect(Trace.Foam, (0, 0, along), size).Shown();

    /// <summary>The foam climbs out of the tub, towers over her, and topples.</summary>
    static Reel TooMuchFoam(Spot she)
    {
        // Their order is the order in which they pop up, 0.13 seconds apart. The sixth starts at
        // 0.2 + 5 * 0.13 = 0.85 and is full at 1.25, so one more heap would still be growing while
        // the blob flies.
        SceneObject[] heaps =
        [
            Effect(Trace.Foam, tub.Shifted(0, 1, 0.35), 1.5),
            Effect(Trace.Foam, tub.Shifted(0, 1, -0.35), 1.5),
            Effect(Trace.Foam, tub.Shifted(-0.5, 0.08, -0.1)),
            Effect(Trace.Foam, tub.Shifted(-0.1, 1.45, 0), 1.6),
            Effect(Trace.Foam, tub.Shifted(-0.45, 0.08, 0.7), 0.8),
            Effect(Trace.Foam, tub.Shifted(-0.25, 1.85, 0.1), 1.25),
        ];
        // Kept out of the heaps because it moves: it appears on top of them and then falls on her.
        var blob = Effect(Trace.Foam, tub.Shifted(-0.55, 2.15, 0.2));
        // The blob flies from 1.5 for 0.35 seconds. When it lands at 1.85 it is hidden, and two
        // foams hung on her head take its place, a large one above and a small one lower down in
        // front. These follow her head when she moves.
        return Film(
            3.2,
            [
                At(0, Wide(tub.Up(0.8).Around(0.6)).From(80, above: 6), Plays("shocked"), Says("vorla_gasp"), Hear("boil")),
                .. heaps.Select((heap, i) => At(0.2 + i * 0.13, Pops(heap, seconds: 0.4))),
                At(1, Pops(blob), Plays("shock_still+arms:alarmed")),
                At(1.5, FliesOnto(blob, Bone.Head, 0.35, arc: 0.3, above: 0.3)),
                At(1.85, Hide(blob), Bang("splat"), Burst(Trace.Dust, she.Up(1.8), 0.5, Color.White)),
                At(1.85, Hangs(Effect(Trace.Foam, default, 0.82), Bone.Head, (0, 0.49, -0.03))),
                At(1.85, Hangs(Effect(Trace.Foam, default, 0.42), Bone.Head, (0, -0.085, 0.13))),
                At(2.1, Plays("stand+face:m_stern+arms:caked"), Medium().From(25, above: 4).Room(1.1), Says("vorla_brr")),
            ]
        );
    }

    /// <summary>He blows a soap bubble so large that he ends up inside it. And she has a pin in her hair.</summary>
    static Reel HeIsInTheBubble(Spot stares, SceneObject soap)
    {
        var at = BeforeHer(stares).Aside(-0.5);
        // Two bubbles play one. The first grows from 0.15 to 0.95 in 1.25 seconds, just before it
        // is hidden at 1.3. The second keeps its size of 1.7, and its life of 30 seconds outlasts
        // the reel of 4.8, so it can't vanish around him.
        SceneObject child = TheChild(at),
            blown = Bubble(from: 0.15f, to: 0.95f, seconds: 1.25f),
            bubble = Bubble(from: 1.7f, to: 1.7f, seconds: 30),
            bottle = Prop(SOAPBUBBLES, size: 1.5).Hidden();
        Role head = BoneOf(child, Bone.Head),
            hair = BoneOf(child, Bone.Hair);
        // The pop at 1.3 covers the swap of the bubbles. He is lifted by 0.62 and the bubble by
        // 0.62 + 0.56 = 1.18, so that it surrounds him instead of standing at his feet. A new
        // height for him must go into both.
        return Film(
            4.8,
            At(0, SheLeaves, LetsGo(Bone.RightHand, 0), Hide(soap), Show(child), Plays("jello_blows").By(child)),
            At(0, Hangs(bottle, BoneOf(child, Bone.LeftHand), (0, -0.06, 0.05)), Hangs(blown, head, (0, 0.08, 0.24))),
            At(0, Medium(hair, bottle).From(24, above: 4).By(child), Hear("slide_whistle")),
            At(1.3, Hide(blown, bottle), Slides(at.Up(0.62), 0).By(child), Bang("balloon_pop", 2)),
            At(1.32, Stands(at.Up(0.62 + 0.56)).By(bubble), Show(bubble)),
            At(1.3, Plays("jello_floats").By(child), Hear("boing_small")),
            At(
                1.3,
                Stands(at.Shifted(1.42, 0, 0).Turned(-24)),
                Plays("jello_pokes"),
                Wide(Bone.Head, Bone.Hair, at.Shifted(1.42, 2.12, 0).Around(0.1)).From(0, above: 2).By(child)
            ),
            At(2.4, Hangs(Prop(Hairpin).Hidden(), Bone.LeftHand, (0, 0.02, 0.1)), Hear("zip"), HearChild("ouch")),
            At(3.6, LooksAtCamera().By(child), Hear("squeak_toy"))
        );
    }

    /// <summary>
    /// She is already in the tub when he comes with the jelly. She thinks it's for her, and eats it. Only the cherry gets away.
    /// </summary>
    static Reel APlainBath()
    {
        // Where he stands once the jelly is on his head. He is moved here at 2.25, as the camera
        // changes.
        var waits = tub.Shifted(-0.78, 0, 0.2).Turned(-90);
        // The jelly is eaten by swapping props: jello, bitten, nearlyGone and then the bare plate,
        // each hung on his head in turn. The spoonful hangs on the spoon, so it goes where the
        // spoon goes and only needs to be shown or hidden.
        SceneObject child = TheChild(tub.Shifted(-0.85, 0, 0.62).Turned(-34)),
            bubbles = Effect(Trace.Bubbles, tub.Up(0.7)),
            jello = Prop(JELLO, size: 1.3).Hidden(),
            bitten = Prop(BittenJello).Hidden(),
            nearlyGone = Prop(LastOfJello).Hidden(),
            plate = Prop(Plate).Hidden(),
            cherry = Prop(StockProps.Cherry).Hidden(),
            spoonful = Prop(Spoonful),
            spoon = Prop(Spoon, digs, 1.2).With(spoonful.Hidden()).Hidden();
        Role head = BoneOf(child, Bone.Head),
            hair = BoneOf(child, Bone.Hair);
        // He lets go at 2.25 because the jelly moves from his hands to his head. Each call of Eats
        // takes 0.55 + 0.2 = 0.75 seconds: the first runs from 2.65 to 3.4, the second from 3.45
        // to 4.2, when the spoon goes for the cherry. Moving a bite closer would give the spoon
        // two moves at once. The cherry is passed along too: jelly, spoon, air, and at 5.35 his
        // mouth.
        return Film(
            5.8,
            At(0, Hide("Bathroom/Stool"), Stands(tub), Plays("jello_too_late"), Wears(Trace.BathCap), Show(child, bubbles)),
            At(0, Dress(People.Vorla.Bathing), Plays("jello_brings").By(child), Hangs(jello, child, (0.04, 0.6, 0.34))),
            At(
                0,
                Reaches(Bone.RightHand, jello, 0, (0.13, 0, -0.03)).By(child),
                Reaches(Bone.LeftHand, jello, 0, (-0.13, 0, -0.03)).By(child)
            ),
            At(0, Hangs(cherry, jello, (0, 0.17, 0)), Grows(cherry, 0.75, 0)),
            At(0, CloseUp(head, hair, jello).From(-48, above: 14), Says("vorla_hum_3")),
            At(1.3, LooksAt(head), Says("vorla_hm"), Plays("jello_freezes").By(child), Hear("boing_small")),
            At(2.25, LetsGo(Bone.RightHand, 0).By(child), LetsGo(Bone.LeftHand, 0).By(child), Stands(waits).By(child)),
            At(2.25, Hangs(jello, head, (0, 0.335, 0)), Bang("desk_bell", 1)),
            At(2.25, Plays("jello_waits").By(child), Plays("jello_dines"), Show(spoon), Reaches(Bone.LeftHand, spoon, 0)),
            At(
                2.25,
                CloseUp(hair, jello, Bone.Head, tub.Shifted(0, 1.6, -0.6).Around(0.2)).From(0, above: 6).By(child),
                LooksAt(jello),
                Says("vorla_yum")
            ),
            Eats(2.65, jello, bitten, (0.02, 0.215, -0.02)),
            Eats(3.45, bitten, nearlyGone, (0.06, 0.205, 0)),
            // She keeps the cherry for last.
            At(4.2, Hide(nearlyGone), Hangs(plate, head, (0, 0.39, 0)), Hangs(cherry, spoon, (0, 0.025, 0.25)), Moves(spoon, lifts, 0.3)),
            At(4.2, Spins(spoon, 0, 135, 0, 0.3), Says("vorla_yum")),
            At(4.6, Flies(cherry, lifts.Shifted(0, 0.5, 0.02), 0.35, arc: 0.1), Hear("boing_small"), Plays("jello_misses")),
            At(4.6, LooksAt(cherry), LooksAt(cherry).By(child), Plays("jello_gapes").By(child)),
            At(4.6, CloseUp(hair, Bone.Head, lifts.Up(0.5).Around(0.1)).From(0, above: 2).Room(0.85).By(child)),
            At(5.1, FliesOnto(cherry, head, 0.25, arc: 0.12, above: 0.1)),
            At(
                5.35,
                Hangs(cherry, head, (0, 0.062, 0.18)),
                Grows(cherry, 0.6, 0),
                Plays("jello_snaps").By(child),
                LooksAtCamera().By(child),
                Hear("eat")
            ),
            At(5.35, Hangs(plate, head, (0.02, 0.34, -0.04), pitch: -8, roll: 8)),
            At(
                5.35,
                CloseUp(hair, Bone.Head, tub.Shifted(0, 1.62, -0.55).Around(0.12)).From(0, above: 2).Room(0.72).By(child),
                Moves(spoon, lifts.Up(-0.13), 0.2)
            ),
            At(5.35, Plays("jello_robbed"), LooksAt(head), Says("vorla_gasp"))
        );

        // The spoon goes in, comes out with a piece, and goes into her mouth.
        Cue Eats(double second, SceneObject before, SceneObject after, Spot top) =>
            At(
                second,
                Hide(before),
                Hangs(after, head, (0, 0.38, 0)),
                Hangs(cherry, after, top),
                Show(spoonful),
                Wobbles(after, 0.2, 0.7),
                Hear("glue"),
                Moves(spoon, lifts, 0.25),
                Spins(spoon, 0, 135, 0, 0.25),
                At(0.25, Moves(spoon, eats, 0.15)),
                At(0.5, Hide(spoonful), Hear("eat")),
                At(0.55, Moves(spoon, digs, 0.2), Spins(spoon, 0, -135, 0, 0.2))
            );
    }

    /// <summary>
    /// The bubble is a single particle that goes from one size to the other during its life and is
    /// gone afterwards. Give it a life at least as long as the shot needs. It starts hidden, so the
    /// reel must show it or hang it.
    /// </summary>
    static SceneObject Bubble(float from, float to, float seconds)
    {
        // The rate is 0 because Once, below, lets out the one particle. With no speed, area or
        // gravity it stays where its object is, and so follows whatever that object hangs on.
        var film = Specks.Floating(soapFilm, Color.White, 0, speed: 0, life: seconds, to, area: 0);
        (film.Size, film.EndSize, film.Gravity, film.Swells) = (from, to, 0, false);
        return new SceneObject("Bubble").With(Specks.Once(1, film)).Hidden();
    }

    /// <summary>A soap bubble large enough to live in: clear in the middle, and all colours towards the rim.</summary>
    static readonly Picture soapFilm = new(
        "Soap film",
        768,
        768,
        static canvas =>
        {
            // Leaves the corners outside the circle see-through, or the bubble would show as a
            // square.
            canvas.Clear(SKColors.Transparent);
            // The colours and the stops are paired, seven of each, so add or remove them together.
            // The last number of a colour is its opacity: 20 in the middle, 60 at 0.7 of the
            // radius and 255 at 0.985. The final 372 * 0.015, or about 5.6 pixels, fade to nothing
            // and give a soft edge.
            using var film = SKShader.CreateRadialGradient(
                new(384, 384),
                372,
                [
                    new(170, 225, 255, 20),
                    new(150, 215, 255, 60),
                    new(255, 140, 225, 150),
                    new(255, 225, 120, 170),
                    new(70, 205, 255, 225),
                    new(240, 252, 255, 255),
                    new(235, 250, 255, 0),
                ],
                [0, 0.7f, 0.84f, 0.9f, 0.95f, 0.985f, 1],
                SKShaderTileMode.Clamp
            );
            using SKPaint paint = new() { Shader = film, IsAntialias = true };
            // The centre and the radius match the gradient, so it ends exactly at the rim. 384 -
            // 372 = 12 pixels stay free at each side of the picture.
            canvas.DrawCircle(384, 384, 372, paint);
            // Two curved glints, one at the upper left and a shorter one at the lower right. They
            // are drawn last so that they lie over the colours.
            canvas.Svg(Brush.Line(Color.White.WithAlpha(0.75f), 22), "M150 300C168 226 214 168 282 140M612 520C596 552 574 580 548 602");
        }
    );
}
