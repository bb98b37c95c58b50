/*
 * Builds the short film in which the thief carries off a gift box and ties up Dame Vorla with its
 * ribbon. Film makes the two actors and the props, hands them to a reel of timed cues, and returns
 * the film for its caller to play. The mesh methods below shape the props around the same measures
 * as the cues, so the ribbon, the run and her reaching hand have to be changed together.
 */
using Content.Gags;
using Content.Items;
using Content.Pictures;
using static Content.Gags.GagWords;

namespace Content.Match;

/// <summary>The thief gets away with a gift box.
/// Dame Vorla holds on to its ribbon, so he runs round her and wraps her up: now there are two presents.</summary>
static class Getaway
{
    /// <summary>
    /// The cues count their places from this spot, because the film's object is put here. It lies
    /// on the line x = 8, between the front door's trap at z = 23.2 and the exit at z = 36.6.
    /// </summary>
    static readonly Spot gardenPath = On(8, 0, 31);

    /// <summary>
    /// Round is the radius of his run, and Lap is its length in seconds. He runs eight straight
    /// sides of 0.125 seconds each: the first ends at (0.57, 0, 0.57), the last at (0, 0, 0.8). The
    /// run starts at 1.2 and ends at 2.2, just before the cue at 2.25 takes the ribbon away, so a
    /// longer lap would run into it.
    /// </summary>
    const double Round = 0.8,
        Lap = 1;

    static readonly Material address = StockProps.Written(
        "address on a present",
        card => card.Write("TO THE", 256, 30, 68, "7A4FB8").Write("ZOO", 256, 130, 130, "E0281E")
    );

    public static Punchline Film()
    {
        // The hidden props have no cue that just shows them: they appear when Hangs puts them in
        // their place. The label isn't hidden, because it is on the box from the start.
        SceneObject she = Copy("People/Vorla"),
            child = Group("The thief", default, Copy("People/Jory"), Copy("People/Welna")),
            box = Prop(MatchPlaces.GiftBox, size: 0.9),
            loose = Prop(LooseEnd).Hidden(),
            taut = Prop(Taut).Hidden(),
            bow = Prop(Bow).Hidden(),
            label = Prop(Label);
        // The turns go up her body in this order, 0.14 apart, and the lowest is a little tighter
        // than the others.
        SceneObject[] turns = [Prop(Band, size: 0.93).Hidden(), Prop(Band).Hidden(), Prop(Band).Hidden()];
        she.Add(new Speech { Source = she.Add<AudioSource>() });
        child.Add<ChosenChild>();
        Role head = BoneOf(child, Bone.Head);
        var film = Reel().Build("Getaway", takesScreen: true);
        // Cues without By(child) are about her, because she is the film's actor.
        film.actor = she;
        gardenPath.Put(film.Object);
        return film;

        // A cue inside another counts its time from the start of the outer one. The second turn of
        // ribbon, for example, appears at 1.2 + 0.2 + 0.28 = 1.68 seconds, and the third at 1.96,
        // while he is still running.
        Reel Reel() =>
            GagWords.Film(
                4.4,
                At(0, Show(she, child), Stands(On(-0.2, 0, -2.4)), Stands((0.1, 0, -1.2)).By(child)),
                At(
                    0,
                    Hangs(box, head, (0, 0.33, -0.02)),
                    Hangs(loose, box),
                    Hangs(label, box, (0, 0.17, 0.235)),
                    Plays("match_away").By(child),
                    HearChild("giggle")
                ),
                At(0, Wide(head).From(24, above: 2), Plays("match_grabs"), Says("vorla_shout_leave")),
                At(0, Walks((0.1, 0, Round), 0.5, clip: null).By(child), Walks((0, 0, 0), 0.5, clip: null)),
                // She has him by the ribbon.
                At(0.5, Hide(loose), Hangs(taut, child), Plays("match_pulls"), Turns(0, 0), Turns(0, 0).By(child)),
                At(0.5, Reaches(Bone.RightHand, taut, 0.05, (0, 1.3, -Round + 0.28)), Hear("cloth"), Shake(2)),
                At(0.5, Medium(head).From(52, above: 2), Plays("match_is_held").By(child), LooksAt(head)),
                // He has an idea: he runs round her.
                At(1.2, LetsGo(Bone.RightHand), Plays("match_is_wrapped"), Says("vorla_gasp"), LooksAway()),
                At(1.2, Wide(head).From(16, above: 8).Room(0.9), Plays("match_away").By(child), HearChild("giggle"), Hear("slide_whistle")),
                At(1.2, Hangs(taut, child, On(0, 0, 0, -90)), Runs()),
                At(
                    1.2,
                    [
                        .. turns.Select(
                            (turn, i) =>
                                At(
                                    0.2 + i * 0.28,
                                    Hangs(turn, Bone.Chest, On(0, -0.28 + i * 0.14, 0.01), roll: i % 2 * 20 - 14),
                                    Hear("cloth")
                                )
                        ),
                    ]
                ),
                At(2.25, Hide(taut), Stands(On(0.62, 0, 0.1, 0)).By(child), Plays("match_box_up").By(child)),
                At(2.25, Hangs(bow, Bone.Hair, (0, 0.25, 0)), Pops(bow, 1, 0.25), Hear("boing_small"), Plays("match_wrapped")),
                At(2.25, Medium(head, box).From(10, above: 2).Room(1.04), LooksAtCamera().By(child)),
                // The present's address label ends up on her.
                At(2.62, FliesOnto(label, Bone.Chest, 0.18, arc: 0.1)),
                At(2.8, Hangs(label, Bone.Chest, On(0.02, -0.02, 0.2)), Pops(label, 1, 0.15), Hear("desk_bell"), Plays("match_addressed")),
                At(2.8, Plays("match_is_proud").By(child), LooksAtCamera())
            );

        // He runs round her once, with the ribbon in his right hand.
        Cue Runs() =>
            At(
                0,
                [
                    .. Enumerable
                        .Range(1, 8)
                        .Select(i =>
                            At(
                                (i - 1) * Lap / 8,
                                Walks((Math.Sin(i * Math.Tau / 8) * Round, 0, Math.Cos(i * Math.Tau / 8) * Round), Lap / 8, clip: null)
                                    .By(child)
                            )
                        ),
                ]
            );
    }

    static void Bow(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, Palette.Sun);
        FoodLooks.Bow(m, 0, 0.2);
    }

    /// <summary>One turn of ribbon round her, arms and all.</summary>
    static void Band(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, Palette.Sun);
        // Flattens the ring from front to back, to about 0.14 deep against 0.214 wide on each side
        // of the middle. Both changes of shape last until the method ends, so they have to come
        // before the Lathe.
        using var oval = m.Stretched(1, 1, 0.66);
        using var askew = m.Tipped(0, 0, 0, roll: 5);
        // The outline ends where it begins, which gives the ribbon an inside, an outside and two
        // edges. It is 0.06 high, so turns that hang 0.14 apart leave her dress visible between
        // them.
        m.Lathe(0, 0, 0, [(0.195, 0), (0.214, 0), (0.214, 0.06), (0.195, 0.06), (0.195, 0)], 32);
    }

    /// <summary>The loose end of the ribbon, which trails behind a box that is carried off.</summary>
    static void LooseEnd(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, Palette.Sun);
        // The curve runs towards negative z, which is behind him as he walks away.
        m.Tube(Curve.Through(5, (0, 0.3, 0), (0.02, 0.34, -0.25), (-0.05, 0.2, -0.5), (0.06, 0.25, -0.75), (0, 0.1, -1)), 0.022);
    }

    /// <summary>The ribbon while somebody behind the child pulls at it.</summary>
    static void Taut(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, Palette.Sun);
        // The ribbon hangs on the child, who stands Round in front of her, so its far end is 0.2
        // from her middle. Her hand reaches for a point 0.08 nearer to him, which is still on the
        // ribbon. During the run it hangs a quarter turn round, and so keeps pointing at her from
        // the circle.
        m.Bar((0, 1.35, -0.1), (0, 1.3, -Round + 0.2), 0.022);
    }

    static void Label(MeshBuilder m)
    {
        m.Use(address);
        using var turned = m.Tipped(0, 0, 0, roll: 6);
        m.Picture(0, 0, 0, 0.34, 0.21, new(0, 0, 1, 1));
    }
}
