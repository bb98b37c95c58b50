/*
 * Builds the level in which a stone thrown into the cellar draws her from her soup, so that
 * vinegar can be poured into it. Build makes the props, deeds and visits first, because later ones
 * take earlier ones as arguments, and then hands them to Level as steps and parts. The deed
 * `seasoned` joins the two halves: either vinegar or sugar in the bowl completes it, and that ends
 * the lure. AtTheStairs ties the noise to the cellar door. Vinegar leads to the film from Puckers,
 * sugar to the losing film from SheLikesIt, and both take their places from the shared spots above
 * them.
 */
using Content.Gags;
using Content.Pictures;
using static Content.Gags.GagWords;
using static Content.Levels.LevelWords;
using static ItemName;
using static TaskName;

namespace Content.Levels;

/// <summary>He lures her away with a noise in the cellar, and pours vinegar into her soup.</summary>
static partial class SourSoup
{
    /// <summary>Her chair, at the head of the table.</summary>
    static readonly Spot chair = On(13, 0, 13.55),
        bowl = On("dining/table").Ahead(-0.84),
        vase = On("dining/table").Shifted(0.45, 0, -0.88).Turned(10);

    /// <summary>
    /// Colours the puffs of her sigh in Puckers. The stains on her face have colours of their own.
    /// </summary>
    static readonly Color sour = "B5D832";

    /// <summary>
    /// The chair shape serves both the chair in the level and the two chairs in the sugar film, so
    /// they match. The table is built for that film, where the laid one is hidden.
    /// </summary>
    static readonly Mesh chairShape = HouseParts.Seats.Chair("Chair", Palette.Plum).Mesh,
        tableShape = HouseParts.Tables.Four("Table", 1.1, 2.2, 0.76, Palette.Walnut).Mesh;

    [Template("Levels/Ep3Lvl3Vinegar")]
    static SceneObject Build()
    {
        var vinegar = Item(VINEGAR, On("kitchen/shelf").Aside(0.28));
        // The bloom hangs on the stem, which stands 0.2 up in the vase, so it sits 0.2 + 0.36 =
        // 0.56 above the table top. SheLikesIt hides this group by its name, "Sunflower", so the
        // two must be renamed together.
        SceneObject soup = Prop(Soup, bowl),
            turned = Prop(TurnedSoup, bowl),
            flower = Group("Sunflower", vase, Prop(Vase), Prop(Stem, (0, 0.2, 0)).With(Prop(Bloom, (0, 0.36, 0))));
        // Once there is anything in the soup, a thrown stone no longer lures her away from it.
        var seasoned = new Deed(new("Something in the soup"));
        // SpoiltBy gets these lumps as a result of the sugar. SheLikesIt gets them too, and hides
        // them at the start of its film, which plays at another table.
        var lumps = Prop(Lumps, bowl.Up(0.1));
        // One target answers to two items: sugar loses the level, vinegar is what it wants. Both
        // outcomes include `seasoned.Done`; without it in either, another stone could still call
        // her away from a bowl that has been dealt with.
        var dish = Target<BreakfastLvlManager>("Her soup", bowl.Up(0.1), size: (0.5, 0.3, 0.5))
            .SpoiltBy(SUGAR_CUBE, SheLikesIt(soup, lumps), lumps, seasoned.Done);
        // She walks to a spot beside her chair, and the film then puts her on `chair.Seat`. The
        // real flower goes along because the film has her grab it and then hides it.
        var dines = SheComes(On(14.4, 0, 13.5, 270), Enemy_States.BowlPankSuccessful).SetsOutAfter(3).Shows(Puckers(soup, flower));
        var poured = dish.Wants(VINEGAR, dines)
            .Then(
                seasoned.Done,
                turned,
                Group("Left behind", bowl.Shifted(-0.38, 0, -0.05).Turned(-10), Prop(VINEGAR, default, 1.3), Prop(Tag)),
                Effect(Trace.Stink, bowl.Up(0.15), 0.25)
            )
            .Sounds("pour");

        // The open door has two uses: its object guides the player to the throw, and the deed sets
        // off the zone in AtTheStairs.
        var opened = Opens(Door.Basement);
        // Completed by the clatter and not by the stone, so a throw that makes no noise in the
        // cellar doesn't count as the step.
        var thrown = new Deed(new("Stone in the cellar")) { Guide = opened.Object };
        // The spot lies 3.2 below the level of the hall. Her stay of 45 is the player's time to
        // fetch the vinegar and pour it, so a shorter one makes the level harder.
        var looks = SheComes(On(6.5, -3.2, 15.5, 270), Enemy_States.LookAround).SetsOutAfter(3).Says("vorla_hm", "vorla_alert").Stays(45);
        // Works again for every stone until `seasoned` is done. The advice to throw another stone,
        // in the last step but one, depends on that. Both stones share this one clatter.
        var clatter = EachTime(seasoned, Heard("crash_dishes"), looks, thrown.Done);
        // Has to come after EachTime, since it wraps the parent that the clatter has by then.
        AtTheStairs(clatter, opened);
        var stone = Noisy(ROCK, On(8.6, 0.03, 31), clatter);
        var picked = Taken(stone);
        // There is another stone on the path, which does as well.
        stone.Add(new OnceCarried { item = ROCK, mark = picked.Done });

        // Uses the same spot as Puckers, so that she sits on this chair in the film.
        var seat = Prop(chairShape, chair).Named("Her chair");
        // Sugar is among the parts but in no step, because it is the wrong answer. The second
        // stone needs no step either: `picked` is also marked by carrying any ROCK.
        return Level(
            "Ep3Lvl3Vinegar",
            playerAt: Start.Path,
            herDay: [GrabBowlFromStoveTable, Does(SitDrinkTeaAndPlaceCup1).For(120)],
            glimpse: bowl.Up(0.2).Turned(40).Around(0.35),
            season: GameSeasonType.Snowy,
            comesLookingAfter: 200,
            steps:
            [
                new("Pick up a stone", "the front garden, on the path", picked) { IsOnTheWay = true },
                new("Open the cellar door and throw it in", "the cellar stairs, in the hall", thrown)
                {
                    IsOnTheWay = true,
                    Hint = "Then hide till she has gone down",
                    HintIsFree = true,
                },
                new("Take the vinegar", "the kitchen, on the shelf", vinegar),
                new("Pour vinegar into her soup", "the dining room, on the table", poured)
                {
                    Again = ("she is eating", "throw another stone into the cellar"),
                },
                TakesCover,
            ],
            parts:
            [
                seat,
                soup,
                flower,
                Spare(stone, seasoned.Done),
                Noisy(ROCK, On(7.3, 0.03, 29.6, 70), clatter),
                Item(SUGAR_CUBE, On("kitchen/dresser").Shifted(0.35, 0, 0.08)),
            ]
        );
    }

    /// <summary>She hears what he throws into the cellar, but only if he is standing at the open cellar door.</summary>
    static void AtTheStairs(SceneObject clatter, Deed opened)
    {
        var zone = Volume("At the basement door", (8.4, 0, 18.6), new(3.6f, 2, 4.4f));
        // An object under a hidden parent stays inactive even if it is switched on itself. So the
        // clatter needs two things: a stone that sets it off, and this group shown because he is
        // at the door.
        var near = Group("While he is there", default, clatter.Parent!).Hidden();
        // On entering, the clatter is switched off before the group is shown. Say a stone thrown
        // in the garden has left it on: in the other order, she would hear that old stone the
        // moment he reached the door. Leaving only hides the group, as the next entry clears the
        // clatter again.
        zone.Add(
            new PlayerEnterEvents
            {
                OnTriggerEnterEvent = new(Call.Switch(clatter, false), Call.Switch(near, true)),
                OnTriggerExitEvent = new(Call.Switch(near, false)),
            }
        );
        // Until the door is open there is no zone to enter, so the group stays hidden and a stone
        // can't be heard.
        opened.Then(zone);
    }

    /// <summary>
    /// She likes the sugar in her soup, and gives the dear child a kiss.
    /// Before the next kiss, he finds the vinegar that he should have taken.
    /// </summary>
    static Answer SheLikesIt(SceneObject soup, SceneObject lumps)
    {
        // Names under "Dining/" that the film hides, so they must match the objects in the room.
        // The second number of Range is a count: this gives Place1 to Place6, and Chair1 and
        // Chair3 to Chair6, 16 names in all.
        string[] laid =
        [
            "Table",
            "Candelabra",
            "Flowers",
            "Glass",
            "HerChair",
            .. Enumerable.Range(1, 6).Select(i => $"Place{i}"),
            .. Enumerable.Range(1, 6).Where(i => i != 2).Select(i => $"Chair{i}"),
        ];
        // She and the child sit close to the window, so that nothing else shows behind them.
        Spot seat = On(15.05, 0, 15.15, 270),
            plate = seat.Shifted(0, 0.76, 0.61),
            beside = seat.Shifted(-0.5, 0, 0),
            held = seat.Shifted(-0.3, 1.08, 0.5),
            meets = seat.Shifted(-0.53, 1.12, 0.24);
        // The film has its own table, and most of its props stay hidden until their cue. The plate
        // is 0.76 above the floor because that is the height given to `tableShape`; change both
        // together, or the soup floats or sinks.
        SceneObject child = TheChild(beside.Shifted(0, 0.37, 0.08).Turned(8)),
            table = Group(
                    "Her place",
                    default,
                    Prop(tableShape, seat.Shifted(-0.25, 0, 0.85).Turned(90)),
                    Prop(chairShape, seat),
                    Prop(chairShape, beside),
                    Prop(Soup, plate)
                )
                .Hidden(),
            box = Prop(SugarBox, held).Hidden(),
            spoon = Prop(SweetSpoon, plate.Shifted(0.25, 0.2, -0.06).Turned(285)).Tipped(14).Hidden(),
            love = Prop(StockProps.Heart, seat.Shifted(0.36, 1.64, 0.2), 0.7).Hidden(),
            vinegar = Prop(OpenVinegar, plate.Shifted(-0.74, 0, 0.1)).Hidden(),
            print = Prop(Kissed).Hidden(),
            pout = Prop(StockProps.Pout).Hidden();
        // A bare `Bone.Head` in this film means hers, so the child's bones need roles of their
        // own, for the close-ups and for the kiss print.
        Role hair = BoneOf(child, Bone.Hair),
            head = BoneOf(child, Bone.Head);
        // Several cues are timed to meet. The child slides in at 3.5 for 0.12, so the kiss sounds
        // at 3.62. The vinegar moves between them from 4.75 to 5, just before her second kiss
        // lands on it at 5.15. Changing a duration means moving the cue that follows it.
        return SheComes(bowl.Floor.Shifted(-0.85, 0, -0.45).Facing(bowl), Enemy_States.DetectPrankStanding)
            .Loses(
                Film(
                    7,
                    At(
                        0,
                        Hide(soup, lumps, "Sunflower"),
                        Hide([.. laid.Select(thing => (Role)$"Dining/{thing}")]),
                        Show(table, child, box, spoon, vinegar),
                        Stands(seat.Seat),
                        Plays("soup_waits"),
                        Reaches(Bone.RightHand, spoon, 0),
                        Plays("soup_sugar").By(child),
                        Reaches(Bone.RightHand, box, 0, (0.09, 0.1, 0)).By(child),
                        Reaches(Bone.LeftHand, box, 0, (-0.09, 0.1, 0)).By(child),
                        CloseUp(head, hair, box, plate.Around(0.2)).From(19, above: 2).Room(0.9),
                        Says("vorla_hm")
                    ),
                    At(0.4, Spins(box, 0, 0, 110, 0.25), HearChild("giggle")),
                    At(0.6, [.. Enumerable.Range(0, heap.Length).Select(i => At(i * 0.08, Drops(i)))]),
                    At(1.25, Spins(box, 0, 0, -110, 0.2), Moves(box, plate.Shifted(-0.4, 0, 0), 0.3), Plays("soup_sweetened")),
                    At(1.4, Hangs(spoon, Bone.Head, On(0.19, 0.03, 0.28, 228)), Hear("drink")),
                    At(1.6, LetsGo(Bone.RightHand).By(child), LetsGo(Bone.LeftHand).By(child)),
                    At(
                        2.1,
                        LetsGo(Bone.RightHand),
                        Hide(spoon),
                        CloseUp(head, hair, love).From(0, above: 4),
                        Show(love),
                        Pops(love),
                        Says("vorla_yum")
                    ),
                    At(
                        3.05,
                        Hide(love, box),
                        Hangs(pout, Bone.Head, (0, 0.042, 0.11)),
                        Plays("soup_kisses"),
                        Plays("soup_kissed").By(child),
                        CloseUp(head, hair).From(0, above: 2),
                        HearChild("gasp")
                    ),
                    At(3.5, Slides(beside.Shifted(0.285, 0.3, 0.08), 0.12).By(child)),
                    At(
                        3.62,
                        Bang("squeak_toy", 3),
                        Moves(love, seat.Shifted(-0.2, 1.72, 0.2), 0),
                        Show(love),
                        Pops(love, 0.7),
                        HearChild("ouch")
                    ),
                    At(4.1, Hide(pout, love), Hangs(print, head), Slides(beside.Shifted(0, 0.37, 0.08), 0.15).By(child), Hear("vorla_yum")),
                    // She puckers up again, so he holds the vinegar between them.
                    At(4.75, Plays("soup_again"), Show(pout), Plays("soup_guards").By(child)),
                    At(4.75, Reaches(Bone.RightHand, vinegar, 0, (0.02, 0.26, -0.02)).By(child)),
                    At(4.75, Reaches(Bone.LeftHand, vinegar, 0, (-0.03, -0.01, 0)).By(child)),
                    At(4.75, Moves(vinegar, meets, 0.25), Spins(vinegar, 0, 0, -60, 0.25), Hear("boing_small")),
                    At(4.75, CloseUp(head, hair, meets.Around(0.1)).From(0, above: 2)),
                    At(5.15, Bang("squeak_toy", 2)),
                    At(5.8, Hide(pout), Plays("soup_soured"), Stain("A8FFC4", Stained.Face, 0.3), Says("vorla_hm")),
                    At(6.4, Hear("shrink_gun"), Plays("soup_grins").By(child), LooksAtCamera().By(child), HearChild("giggle"))
                ),
                "Delicious!",
                "Sugar is a present. Vinegar is a prank"
            );

        // Makes a new hidden lump for the flight from the box to its place in the heap. The last
        // one, i = 6, sets out at 0.6 + 6 × 0.08 = 1.08, and lands at 1.33, 0.1 + 0.13 = 0.23
        // above the plate. That is just before the spoon goes to her mouth at 1.4.
        Cue Drops(int i) =>
            Flies(
                Prop(Lump, held.Shifted(0.12, 0.1, 0)).Hidden(),
                plate.Shifted(heap[i].X, 0.1 + heap[i].Y, heap[i].Z),
                0.25,
                arc: 0.03,
                spin: 180
            );
    }

    /// <summary>
    /// A dainty spoonful; her face puckers; she empties the only thing within reach, a vase. One sour sigh, and the flower wilts.
    /// </summary>
    static Reel Puckers(SceneObject soup, SceneObject flower)
    {
        // Later cues count from these two, so a change moves a whole group: with Sighs at 6.3, the
        // flower wilts at 6.9. The look at the camera at 7.5 and the film's length of 8.4 are
        // plain numbers and don't move along.
        const double Drinks = 4.7,
            Sighs = 6.3;
        // She stands up in front of the curtains, because her face and the flower would be lost against the brown of the room.
        var rises = On(15.05, 0, 14.5, 225);
        // She holds the vase in one hand and the flower in the other, so the group on the table is
        // swapped for these separate, larger copies while the picture cuts. The wilted flower
        // later takes the place of the fresh one in the same way.
        SceneObject spoon = Prop(Spoon, bowl.Shifted(0.25, 0.2, -0.06).Facing(285)).Tipped(14).Hidden(),
            vase = Prop(Vase, size: 1.3).Hidden(),
            fresh = Group("Fresh flower", default, Prop(Stem, size: 1.25).With(Prop(Bloom, (0, 0.36, 0), 1.1))).Hidden(),
            wilted = Prop(Wilted, size: 1.55).Hidden(),
            sweat = Effect(Trace.Sweat),
            steam = Effect(Trace.EarSteam),
            tastes = AroundHer(chair, new AngryAnimation());
        // At `Drinks` her left hand lets go of the real flower before it reaches for the copy, and
        // her face fades back to white. The puffs then drift towards the flower and grow: the
        // third, i = 2, comes at 6.5, 0.4 to the side, with size 0.3 + 0.24 = 0.54. The flower
        // wilts after that, at 6.9, and its petals follow 0.22 apart.
        return Film(
            8.4,
            [
                At(
                    0,
                    Stands(chair.Seat),
                    Hide("Dining/Candelabra"),
                    Plays("soup_tastes"),
                    Show(spoon),
                    Reaches(Bone.RightHand, spoon, 0),
                    Medium(soup).From(-38, above: 18),
                    Says("vorla_yum")
                ),
                At(0.8, Moves(spoon, chair.Shifted(0.26, 1.38, 0.26), 0.5), Spins(spoon, -14, -25, 0, 0.5)),
                At(1.5, Hear("drink")),
                At(2.3, LetsGo(Bone.RightHand), Falls(spoon, bowl.Shifted(0.3, 0.02, 0.25))),
                At(2.4, CloseUp().From(10, above: 6), Shake(1.5), Stain("A8F090", Stained.Face, 0.8), Hear("shrink_gun"), Wears(sweat)),
                At(3.4, Show(tastes), Hear("boil")),
                // She grabs the only drink within reach: the water in a vase.
                At(3.9, Hide(tastes), Wears(steam), Hear("boil"), Says("vorla_alert")),
                At(4.1, Medium(flower).From(14, above: 8), Plays("soup_grabs"), Reaches(Bone.LeftHand, flower, 0.15, (0, 0.12, 0))),
                At(
                    Drinks,
                    LetsGo(Bone.LeftHand, 0),
                    Hide(flower, steam, sweat),
                    Stands(rises),
                    Plays("soup_gulps"),
                    Hangs(vase, Bone.Head, On(0.02, 0.2, 0.42), pitch: -118),
                    Reaches(Bone.RightHand, vase, 0, (0.03, 0.12, 0)),
                    Hangs(fresh, Actor, On(-0.42, 1.19, 0.22), roll: 8),
                    Reaches(Bone.LeftHand, fresh, 0, (0, 0.04, 0)),
                    CloseUp(fresh, vase).From(48, above: 2),
                    Hear("drink"),
                    Stain(Color.White, Stained.Face, 0.8)
                ),
                At(Drinks + 0.6, Hear("drink")),
                At(Sighs - 0.2, Hangs(vase, Actor, On(0.36, 0.8, 0.2)), Plays("soup_sighs"), CloseUp(fresh).From(-4, above: 2).Room(0.8)),
                At(Sighs, Says("vorla_yum"), Hear("fall_whistle")),
                .. Enumerable
                    .Range(0, 3)
                    .Select(i => At(Sighs + i * 0.1, Burst(Trace.Dust, rises.Shifted(-0.24 - i * 0.08, 1.57, 0.3), 0.3 + i * 0.12, sour))),
                At(Sighs + 0.6, CloseUp(rises.Shifted(-0.46, 1.48, 0.24).Around(0.18)).From(-4, above: 2)),
                At(Sighs + 0.6, Hide(fresh), Hangs(wilted, Actor, On(-0.36, 1.32, 0.24)), Wobbles(wilted, 0.08, 0.8, 3)),
                .. Enumerable
                    .Range(0, 5)
                    .Select(i =>
                        At(
                            Sighs + 0.6 + i * 0.22,
                            Flies(
                                Prop(Petal, rises.Shifted(-0.64 + i % 3 * 0.06, 1.5, 0.34)).Hidden(),
                                rises.Shifted(-0.72 + i * 0.06, 0.9, 0.4),
                                1.3,
                                arc: 0.02,
                                spin: 300
                            )
                        )
                    ),
                At(7.5, LooksAtCamera(), Hear("squeak_toy", 0.5), Says("vorla_hm")),
            ]
        );
    }

    /// <summary>
    /// Offsets from the plate, listed from the bottom up because Drops lets them fall in this
    /// order: four lumps, two on top at 0.065, and one at 0.13. The film makes one cue per entry,
    /// so an eighth lump would land at 0.6 + 0.56 + 0.25 = 1.41, when the spoon is already at her
    /// mouth.
    /// </summary>
    static readonly (double X, double Y, double Z)[] heap =
    [
        (-0.07, 0, 0.05),
        (0.06, 0, 0.06),
        (-0.05, 0, -0.05),
        (0.05, 0, -0.04),
        (-0.035, 0.065, 0.01),
        (0.045, 0.065, 0.015),
        (0.005, 0.13, 0.01),
    ];
}
