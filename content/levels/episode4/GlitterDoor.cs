/*
 * Builds a level as a chain of deeds: the stick lets him move the hive, the moved hive frees the
 * glitter paint, and the painted door brings her to the porch for BeehiveHairdo. Touching the hive
 * without the stick sets a player state instead, and Build answers that state with the film
 * ItHasAMother. There are two buzzing hives, one on the mower and one under the eaves, and a short
 * flight hands over from the first to the second. Both films replace them with plain hives where
 * the swarm would be in the way.
 */
using Content.Gags;
using Content.Pictures;
using static Content.Gags.GagWords;
using static Content.Levels.LevelWords;
using static ItemName;
using static TaskName;

namespace Content.Levels;

/// <summary>He paints her front door with glitter, and hangs a beehive above it, with a cord that she takes for a bell pull.</summary>
static partial class GlitterDoor
{
    const int Glitter = 51;

    /// <summary>
    /// eaves and pulls share x 8 and z 27.05, so the hive hangs 2.32 straight above the place where
    /// she rings and can drop onto her head. Move them together.
    /// </summary>
    static readonly Spot mower = On("westgarden/mower").Floor,
        eaves = On(8, 2.32, 27.05),
        pulls = On(8, 0, 27.05, 20),
        lawn = On(8, 0, 29.4, 200),
        path = On(8, 0, 29.2);

    [Template("Levels/Ep4Lvl7Glitter")]
    static SceneObject Build()
    {
        var stick = Item(STICK, On(-3.6, 0.03, 21.6, 40));
        var wild = Buzzing(mower.Up(0.45));
        var moved = Hive(wild);
        var hive = Buzzing(eaves);
        var cord = Prop(BellPull, eaves.Shifted(0.42, 0.3, 0.1));
        // The hive from the mower lands after 2.2 seconds, and at 2.25 it is exchanged for the one
        // that belongs to the eaves, together with the cord. Those two are hidden while the level
        // is built, so they can't be seen before the flight ends.
        var flung = Film(2.4, Flies(wild, eaves, 2.2, arc: 9), At(2.25, Hide(wild), Show(hive.Hidden(), cord.Hidden())));
        moved.Sounds("whoosh_big").Then(Meanwhile(flung));

        var paint = Tool("Take the glitter paint", Prop(GlitterPot, mower.Shifted(0, 0.47, -0.42)), Glitter, inHand: GLITTER).After(moved);
        // He could be on any side of the hive after moving it, so the pot of paint can be reached from all sides.
        paint.Object.Get<SphereCollider>()!.Radius = 2;
        SceneObject[] coats = [Prop(Leaf).Hidden(), Prop(Leaf).Hidden()];
        var film = BeehiveHairdo(hive, cord);
        // The end is switched on when she arrives, which is also when the film begins, so it waits
        // for the film's whole length. That is why the film has to be made before it. A longer
        // film moves the end along by itself.
        var end = Volume("The end", path, new(6, 2, 6));
        end.Add(new ShowLevelEnd { delay = film.Seconds });
        var admires = SheComes(path.Turned(180), Enemy_States.BeesBitten).SetsOutAfter(3).Shows(film).OnArrival(0, end);
        var paints = Film(
            1,
            Hangs(coats[0], "Door2/Hinge/Leaf", (0.4, 0, 0.04)),
            Hangs(coats[1], "Door2/Hinge2/Leaf", (-0.4, 0, 0.04)),
            Burst(Trace.Sparks, (8, 1.2, 25.6), 1.2, Palette.Pink),
            Hear("star")
        );
        // i % 3 puts the six glints in three columns at x -0.6, 0 and 0.6, while the height climbs
        // from 0.5 to 2 in steps of 0.3, so they rise across the door in two slanting rows.
        var glints = Group(
            "Glints",
            (8, 0, 25.5),
            [.. Enumerable.Range(0, 6).Select(i => Effect(Trace.Glints, (i % 3 * 0.6 - 0.6, 0.5 + i * 0.3, 0), 2).Shown())]
        );
        // The last object starts hidden, so its component only gets to shut the door once the deed
        // shows it.
        var decorated = PaperSpot(paint, "Decorate the door", (8, 1.1, 26.1), glints)
            .Then(Meanwhile(paints), admires, new SceneObject("Shut door").Hidden().With(new ShutsTheFrontDoor()));

        // The state in Fells has to be the one that Hive sets when the stick is missing, or the
        // bees would come out without their film. Until keeps the first step tied to the moved
        // hive, because the stick is of use only up to then.
        return Level(
            "Ep4Lvl7Glitter",
            playerAt: Start.BackGarden,
            herDay: [Does(RelaxingOnPoolChair1).For(110), Does(DoExercise1).For(30)],
            opening: Film(4.4, At(0, Medium().From(25)), At(2.4, Insert(mower.Up(0.7).Around(0.5)).From(20, above: 14).Room(1.5))),
            parts:
            [
                Pictured(mower.Up(0.7), "The beehive", 0.6f),
                Fells(PlayerState.BEES_BITTEN, ItHasAMother(wild), "Buzz off!", "Every little bee has a big mother. Take a stick"),
            ],
            steps:
            [
                new("Find a stick", "the side garden, under the apple tree", stick) { Until = moved },
                new("Move the beehive", "the side garden, on the mower", moved)
                {
                    Hint = "Never with bare hands: hold the stick",
                    HintIsFree = true,
                },
                new("Take the glitter paint", "the side garden, on the mower", paint),
                new("Decorate the front door", "the porch", decorated) { KnowsPlace = true },
                TakesCover,
            ]
        );
    }

    /// <summary>He pulls a little bee by its feeler. It cries for its mother, who is at home in the hive.</summary>
    static Reel ItHasAMother(SceneObject hive)
    {
        var at = mower.Floor.Shifted(-0.72, 0, 0.14).Facing(mower);
        Spot door = mower.Up(1.28),
            points = mower.Shifted(0.5, 0.84, 0.2).Turned(-20);
        // home stands where the real hive does, at 0.45 above the mower, so the exchange at second
        // 0 doesn't show. The mother waits hidden at 0.4, inside it, and comes out by moving up to
        // door at 1.28.
        SceneObject child = TheChild(at.Turned(-30)),
            // The hive has no swarm here, because the bees would fly in front of everybody's faces.
            home = Prop(Skep, mower.Up(0.45)).Hidden(),
            little = Prop(LittleBee, mower.Shifted(-0.28, 0.76, 0.16).Turned(-25), 0.5).Hidden(),
            tears = Effect(Trace.Tears, size: 0.8),
            mother = Prop(MotherBee, mower.Up(0.4).Turned(4), 0.9).Tipped(4, -8).Hidden();
        // At 1.1 the child and the little bee jump to new places in the same instant as the camera
        // cuts, which covers the jump. Keep these cues on one time.
        return Film(
            3.4,
            At(0, Hide(hive), Show(child, home, little), Plays("glitter_pats").By(child), Hear("bees")),
            At(0, Reaches(Bone.RightHand, little, 0, beside: (-0.23, 0.72, 0.1)).By(child), CloseUp(little).From(-32, above: 2).By(child)),
            At(0.5, Hangs(tears, little, (0, 0.38, 0.2)), Wobbles(little, 0.2, 3, 5), HearChild("giggle")),
            At(
                1.1,
                Stands(at).By(child),
                LetsGo(Bone.RightHand).By(child),
                Plays("glitter_told").By(child),
                Bang("boing_small", 2),
                Wobbles(home, 0.2, 0.8)
            ),
            At(
                1.1,
                Moves(mother, door, 0.25),
                CloseUp(door.Up(0.3).Around(0.4), little, at.Up(0.75).Around(0.15)).From(-62, above: -2).Room(0.78).By(child)
            ),
            At(1.1, Stands(points).By(little), Hide(tears)),
            At(2.2, Moves(mother, door.Shifted(-0.1, 0, 0.04), 0.3), Spins(mother, 0, 0, -9, 0.3), LooksAtCamera().By(child)),
            At(2.75, Plays("wave+face:m_scared").By(child), LooksAt(mother).By(child), HearChild("gasp"))
        );
    }

    static SceneObject Buzzing(Spot at) => Prop(Skep, at).Loops("bees").With(Effect(Trace.Bees, (0, 0.3, 0), 1.1).Shown());

    /// <summary>If he has a stick, he moves the hive to the porch with it. If he doesn't, the bees come out.</summary>
    static Deed Hive(SceneObject hive)
    {
        var moved = new Deed(hive.Named("Beehive")) { Guide = hive };
        hive.Layer = Layers.Number(Constant.LAYER.ITEMS);
        // The stick decides which way this goes: with it, moved.Done is switched on at once, and
        // without it, the player's state changes to BEES_BITTEN. The box is 0.6 high with its
        // centre at 0.3, so it stands on the hive's origin.
        hive.Add(
            new DependencyBasedEnvironmentInteractable
            {
                toolTipTex = "Beehive",
                isIterative = false,
                objectCollider = hive.Add(new BoxCollider { Center = new(0, 0.3f, 0), Size = new(0.6f) }),
                dependencyObject = new() { dependancyToCollect = STICK, changePlayerState = PlayerState.BEES_BITTEN },
                objectsToEnableOnDependencyMet = [moved.Done],
                timeForObjectsToEnableOnDependencyMet = [0],
            }
        );
        return moved;
    }

    /// <summary>
    /// She rings, and the hive comes down on her head like a hairdo.
    /// She admires it in her hand mirror, until the bee who lives in the hive takes the mirror to do her own hair.
    /// </summary>
    static Reel BeehiveHairdo(SceneObject hive, SceneObject cord)
    {
        var door = On(8, 1.2, 25.5).Around(0.8);
        // The tenant starts at size 0.01 so that she can grow out of the hairdo at 6.5. herself
        // and beeToo are two pictures in one mirror. Only one may show at a time, so the cue at
        // 7.7 hides the first as it shows the second.
        SceneObject hairdo = Prop(Skep).Hidden(),
            tenant = Prop(VainBee, size: 0.01).Hidden(),
            herself = Prop(HiveInGlass),
            beeToo = Prop(BeeInGlass),
            mirror = Prop(StockProps.HandMirror).With(herself.Hidden(), beeToo.Hidden()).Hidden();
        // Keeps the door shut, because it would open for her before she gets there.
        var doors = new SceneObject("Keeps shut").Add<DoorsManipulator>();
        // The times interlock. Her hand reaches the cord at 1.7, before the cord drops by 0.25 at
        // 2.1. The hive falls from 2.45 for 0.25 seconds and is hung on her head at 2.7, just as
        // it lands. At 4.1 it gives way to the hairdo without a swarm, which would hide her face.
        return Film(
            9.6,
            At(0, Medium(door, hive).From(150, above: 2), Walks(pulls, 1.2, "glitter_adores"), Says("vorla_yum"), Hear("star")),
            At(
                0,
                Calls(Call.To(doors, d => d.DisableDoorInteractionCompletely((int)Door.Front))),
                Event("CloseDoorManually").By(Door.Front.InHouse())
            ),
            // She is vain even while she rings.
            At(1.3, Stands(pulls), Plays("glitter_preens"), Medium(hive).From(14, above: 0), Says("vorla_hum_3")),
            At(1.3, Hangs(mirror, Actor, On(-0.47, 1.42, 0.06, 60)), Reaches(Bone.LeftHand, mirror, 0)),
            At(1.4, Reaches(Bone.RightHand, cord, 0.3, beside: (0, -0.95, 0))),
            At(2.1, Moves(cord, eaves.Shifted(0.42, 0.05, 0.1), 0.2), Hear("hand_bell"), Wobbles(hive, 0.15, 0.6, 6)),
            At(2.45, FliesOnto(hive, Bone.Head, 0.25, arc: 0).Eased(Ease.InQuad), LetsGo(Bone.RightHand)),
            At(2.7, Hangs(hive, Bone.Head, (0, -0.07, -0.05)), Plays("glitter_gropes"), Bang("bonk"), Wobbles(hive, 0.25, 0.8)),
            At(2.7, Hide(cord), Event("BittenPlayDialogue")),
            At(3.2, CloseUp(hive).From(20, above: 0), Hear("bees")),
            // Her face pops out below the hive. The swarm has left.
            At(
                4.1,
                Stands(lawn),
                Hide(hive),
                Hangs(hairdo, Bone.Head, (0, 0.25, -0.03)),
                Grows(hairdo, 0.88, 0),
                Wobbles(hairdo, 0.22, 0.7)
            ),
            At(4.1, Show(herself)),
            At(4.1, Plays("glitter_finds"), Hear("balloon_pop"), CloseUp().From(14, above: -2).Room(0.8)),
            At(5.2, Plays("glitter_admires"), Says("vorla_yum"), Hear("star")),
            At(6.5, Hangs(tenant, hairdo, (0, 0, 0.24)), Grows(tenant, 0.5, 0.2), Hear("boing_small"), Hear("bees")),
            At(7.7, LetsGo(Bone.LeftHand, 0), Hangs(mirror, tenant, On(-0.5, 0.16, 0.24, 50)), Hear("zip"), Shake(1.5)),
            At(7.7, Hide(herself), Show(beeToo), Plays("glitter_caught"), LooksAt(tenant), Says("vorla_gasp")),
            At(7.75, CloseUp().From(12, above: -2).Room(0.8)),
            At(8.9, CloseUp().From(12, above: -2).Room(0.8)),
            At(8.9, Plays("glitter_minds"), LooksAtCamera(), Wobbles(tenant, 0.1, 1, 4), Hear("star"))
        );
    }
}
