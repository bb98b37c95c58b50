using Content.Gags;
using Content.Pictures;
using static Content.Gags.GagWords;

namespace Content.CatMode;

/// <summary>What she is left with when a level is won. She stands at 0.</summary>
static class Finales
{
    /// <summary>Perhaps it still fits together.</summary>
    public static Reel Plate()
    {
        SceneObject left = Prop(CatLooks.HalfPlate, (-0.14, 1.3, 0.42)),
            right = Prop(CatLooks.HalfPlate, (0.14, 1.3, 0.42)).Tipped(0, 180),
            cat = CatFilms.Hero();
        return Film(
            4.4,
            At(
                0,
                CloseUp(left, right).From(8).Room(1.05),
                Plays("whisk_halves"),
                Reaches(Bone.LeftHand, left, 0, (-0.17, 0, -0.03)),
                Reaches(Bone.RightHand, right, 0, (-0.17, 0, -0.03)),
                Hear("vorla_sob")
            ),
            At(0.7, Moves(left, (-0.01, 1.3, 0.42), 0.6), Moves(right, (0.01, 1.3, 0.42), 0.6)),
            At(1.3, Hear("glass_clink"), Plays("whisk_halves+face:m_happy"), Hear("vorla_hum_1")),
            At(1.5, Burst(Trace.Sparks, (0, 1.4, 0.5), 0.7), Hear("star")),
            // The cat would like to try, too.
            At(1.9, CloseUp(left, right, BoneOf(cat, Bone.Head)).From(4).Room(0.9), CatFilms.Enjoys(cat, how: "b_sit+face:m_sly")),
            At(2.4, Plays("whisk_bats").By(cat), Plays("whisk_halves+face:m_shock")),
            At(2.65, Hear("plate_break"), Shake(4), Shatters((0, 1.35, 0.5), Palette.Porcelain, falls: 0.5)),
            At(
                2.65,
                Grows(left, 0.6, 0),
                Grows(right, 0.6, 0),
                Moves(left, (-0.13, 1.32, 0.42), 0.1),
                Moves(right, (0.13, 1.32, 0.42), 0.1),
                Reaches(Bone.LeftHand, left, 0, (-0.12, 0, -0.03)),
                Reaches(Bone.RightHand, right, 0, (-0.12, 0, -0.03))
            ),
            At(3.1, Plays("whisk_pleased").By(cat), Hear("cat_meow")),
            // It still fits.
            At(
                3.4,
                Moves(left, (-0.005, 1.32, 0.42), 0.3),
                Moves(right, (0.005, 1.32, 0.42), 0.3),
                Plays("whisk_halves+face:whisk_unamused")
            ),
            At(3.7, Hear("glass_clink"), LooksAtCamera(), LooksAtCamera().By(cat))
        );
    }

    /// <summary>She needs a cup of tea after that, and has no cup left. The cat has one, and lends her its bowl.</summary>
    public static Reel Mug()
    {
        Spot lips = (0.02, 1.4, 0.28),
            held = (0, 1.3, 0.36);
        SceneObject cat = CatFilms.Hero(),
            mug = Prop(CatLooks.Mug, lips, 1.3),
            handle = Prop(CatLooks.MugHandle, lips, 1.5).Hidden(),
            cup = Prop(CatLooks.Mug).Hidden(),
            bowl = Prop(CatLooks.CatsBowl, held, 1.25).Hidden();
        var catsHead = BoneOf(cat, Bone.Head);
        return Film(
            5.2,
            At(
                0,
                CloseUp(mug).From(12).Room(1.05),
                Plays("whisk_holds+face:m_bliss"),
                Reaches(Bone.RightHand, mug, 0, (0.16, 0.1, -0.02)),
                Hear("vorla_hum_2")
            ),
            At(
                0.7,
                Hide(mug),
                Show(handle),
                Reaches(Bone.RightHand, handle, 0, (0.17, 0.1, -0.02)),
                Hear("mug_break"),
                Shake(5),
                Burst(Trace.Splash, lips.Up(-0.1), 0.3, "B98548"),
                Shatters(lips, Palette.Tomato, falls: 0.6),
                Plays("whisk_holds+face:m_shock")
            ),
            At(1.1, Moves(handle, (0.2, 1.32, 0.36), 0.3), LooksAt(handle)),
            At(
                1.7,
                Stands(CatFilms.Beside(-1)).By(cat),
                CatFilms.Enjoys(cat, -1, "whisk_sips"),
                Hangs(cup, catsHead, On(0, -0.17, 0.2, 200)),
                Grows(cup, 0.52, 0),
                CloseUp(handle, catsHead, cup).From(4).Room(0.84)
            ),
            At(2.2, LooksAt(catsHead), Plays("whisk_holds+face:m_furious"), Hear("drink")),
            // There is this one.
            At(
                3.1,
                Hide(handle),
                LetsGo(Bone.RightHand, 0),
                Stands(held).By(bowl),
                Plays("whisk_laps"),
                LooksAway(),
                Reaches(Bone.RightHand, bowl, 0, (0.17, 0.03, 0)),
                Reaches(Bone.LeftHand, bowl, 0, (-0.17, 0.03, 0)),
                CloseUp(bowl, catsHead, cup).From(4).Room(0.84),
                Hear("drink")
            ),
            At(
                4.2,
                Plays("whisk_lapped"),
                LooksAtCamera(),
                LooksAtCamera().By(cat),
                Plays("whisk_sips+face:m_happy").By(cat),
                Hear("glass_clink")
            )
        );
    }

    /// <summary>She blows up another balloon. The cat sends the air back, and has a much larger one.</summary>
    public static Reel Birthday()
    {
        Spot opposite = On(0, 0.9, 1.15, 180),
            holds = On(-0.78, 0.95, 1, 6);
        var hat = Prop(CatLooks.PartyHat);
        var balloon = Group("Last balloon", default, Prop(CatLooks.Balloon, (0, 0, 0.22)).Tipped(90));
        balloon.InChildren<Model>()!.Material = new("Last balloon")
        {
            Tint = Palette.Lime,
            Roughness = 0.15f,
            Shine = 0.25f,
        };
        SceneObject cat = CatFilms.Hero(),
            pin = Prop(CatLooks.Pin).Hidden(),
            leash = Prop(CatLooks.String).Hidden();
        var catsHead = BoneOf(cat, Bone.Head);
        Vector3 round = new(1.38f, 0.68f, 1.38f),
            taut = new(2, 0.3f, 2);
        return Film(
            5.4,
            At(
                0,
                Hangs(hat, Bone.Head, (-0.09, 0.3, 0.06), pitch: 15, roll: 35),
                Show(cat),
                Stands(opposite).By(cat),
                Plays("b_sit+face:m_sly").By(cat),
                CloseUp(balloon, catsHead, On(0, 2.28, 0).Around(0.04)).From(90, above: 4).Room(0.95),
                Plays("whisk_blows"),
                Hangs(balloon, Bone.Head, (0, 0.015, 0.175)),
                Grows(balloon, 0.5, 0),
                Hear("whoosh", 0.6)
            ),
            At(0.5, Grows(balloon, 0.8, 0.3), Hear("squeak_toy", 0.5)),
            At(1, Grows(balloon, 1.2, 0.3), Hear("squeak_toy", 0.7)),
            At(1.5, Plays("whisk_bats").By(cat), Plays("whisk_blows+face:m_shock")),
            At(1.75, Grows(balloon, 0.05, 0.15), Grows(Actor, new Vector3(1.6f, 1, 1.6f), 0.2), Plays("whisk_bloated"), Hear("splat")),
            At(
                2.5,
                Hide(balloon),
                Stands(holds).By(cat),
                Plays("whisk_grills").By(cat),
                Hangs(leash, BoneOf(cat, Bone.RightHand), roll: -78),
                Grows(leash, taut, 0),
                Wide(BoneOf(cat, Bone.Head), On(0, 2.42, 0).Around(0.04)).From(2, above: -2).Room(0.88),
                Grows(Actor, round, 0.3),
                Slides((0, 0.75, 0), 0.8).Eased(Ease.OutBack),
                Hear("slide_whistle"),
                Hear("boing")
            ),
            At(3, Hear("cat_meow")),
            At(3.3, Wobbles(Actor, 0.05, 1.4, 2)),
            // It does like to burst them.
            At(
                3.9,
                Hangs(pin, BoneOf(cat, Bone.LeftHand), (0, 0, 0.04)),
                Plays("whisk_pins").By(cat),
                LooksAtCamera().By(cat),
                LooksAt(pin),
                Plays("whisk_bloated+face:m_scared"),
                Hear("star"),
                Says("vorla_gasp")
            )
        );
    }

    /// <summary>The page of her diary that nobody must see, and least of all the one it is about.</summary>
    public static Reel Diary()
    {
        var page = Prop(CatLooks.LovePage, (0.4, 1.55, 0.4), 1.3);
        var cat = CatFilms.Hero();
        var catsHead = BoneOf(cat, Bone.Head);
        SceneObject[] hearts = [.. Enumerable.Range(0, 3).Select(i => Prop(CatLooks.Heart, (0.2 - i * 0.2, 1.95, 0.3)).Hidden())];
        return Film(
            4.8,
            At(
                0,
                CloseUp(page).From(5).Room(1.05),
                Plays("whisk_smitten"),
                Reaches(Bone.RightHand, page, 0, (0, -0.2, -0.02)),
                LooksAt(page),
                Says("vorla_hum_1")
            ),
            // Somebody reads along.
            At(
                1.2,
                Stands(CatFilms.Beside(-1)).By(cat),
                CloseUp(page, catsHead).From(2).Room(0.95),
                CatFilms.Enjoys(cat, -1, "b_sit+face:m_shock"),
                LooksAt(page).By(cat)
            ),
            At(2, Plays("whisk_holds+face:m_shock"), LooksAt(catsHead), Hear("sting_seen"), Stain("ffe2de", Stained.Face, 0.4)),
            At(
                2.7,
                Plays("b_sit+face:m_bliss").By(cat),
                LooksAway().By(cat),
                Slides(CatFilms.Beside(-1).Shifted(0.08, 0, 0.03), 0.3).By(cat),
                Hear("purr")
            ),
            At(3.1, Plays("whisk_licks").By(cat), Plays("whisk_holds+face:m_bliss"), LooksAway()),
            At(
                3.1,
                [
                    .. hearts.Select(
                        (heart, i) =>
                            At(
                                i * 0.1,
                                Hangs(heart, Bone.Head, (-0.35 - i * 0.16, 0.42 + i % 2 * 0.12, 0.05)),
                                Pops(heart, 1.3 + i % 2 * 0.5)
                            )
                    ),
                ]
            ),
            // Nobody has seen that.
            At(4, Plays("whisk_holds+face:whisk_unamused"), LooksAtCamera(), Plays("b_sit+face:m_bliss").By(cat), Hear("desk_bell"))
        );
    }

    /// <summary>What is left of her best vase stands safe. Beside a cat.</summary>
    public static Reel Vase()
    {
        Spot top = On(0.5, CatLooks.PillarHeight, 0.14, -12),
            safe = top.Shifted(-0.1, 0, 0.12),
            edge = safe.Shifted(-0.13, 0, 0.05);
        var stand = Prop(CatLooks.Pillar, top.Floor);
        var cat = Copy("People/Cat", top.Shifted(0.1, 0, -0.04), 1.4);
        var neck = Prop(CatLooks.VaseNeck, safe, 0.8);
        var floor = edge.Shifted(-0.12, -1.1, 0.1);
        var catsHead = BoneOf(cat, Bone.Head);
        return Film(
            6,
            At(0, Show(stand), CloseUp(neck, catsHead).From(4), Plays("stand+face:m_happy"), Says("vorla_hum_1"), LooksAt(neck)),
            At(0, Plays("b_sit+face:m_sly").By(cat), Hear("purr")),
            At(1.1, Plays("cat_nudges").By(cat), LooksAt(neck).By(cat)),
            At(1.3, Moves(neck, edge, 0.35), Hear("glass_clink"), Plays("stand+face:m_shock"), Says("vorla_gasp")),
            // Don't you dare.
            At(2, Plays("whisk_forbids"), LooksAt(catsHead), Plays("b_sit+face:m_happy").By(cat), LooksAtCamera().By(cat)),
            At(3, Plays("cat_nudges").By(cat), Hear("sting_seen", 0.5)),
            At(3.4, Flies(neck, floor, 0.5, arc: 0.12, spin: 120), Hear("fall_whistle")),
            At(3.6, Insert(floor.Up(0.2).Around(0.36)).From(6, above: 8)),
            At(3.9, Hide(neck), Bang("crash_dishes", 5), Burst(Trace.Pow, floor.Up(0.15), 0.7)),
            At(3.9, Shatters(floor.Up(0.15), "3F6FC4", falls: 0.13)),
            At(4.4, CloseUp(catsHead).From(4), Plays("whisk_bawl"), Says("vorla_my_china")),
            At(4.5, Plays("whisk_pleased").By(cat), Hear("cat_meow")),
            // It would never.
            At(5.1, Plays("whisk_unamused"), LooksAtCamera(), LooksAway().By(cat), Plays("cat_washes").By(cat))
        );
    }

    /// <summary>She stands up to half the kitchen. It is the pea from the cat's dinner that fells her, and that wins the cup.</summary>
    public static Reel KnockOut()
    {
        Spot brow = (0, 1.75, 0.2),
            nose = (0, 1.7, 0.27),
            sits = On(-0.75, 0, 1, 20),
            lap = On(-0.95, 0.3, 0.02, 6);
        var cat = Copy("People/Cat", sits, 1.2);
        var pea = Prop(CatLooks.Pea, sits.Ahead(0.42), 1.3);
        var cup = Prop(CatLooks.Trophy).Hidden();
        return Film(
            7.6,
            Pelted(CatItems.Plate, side: 1).After(0.3),
            Pelted(CatItems.Vase, side: -1).After(0.9),
            At(0, Medium().From(10).Room(1.1), Plays("whisk_rage"), Says("vorla_fleabag"), Plays("b_sit+face:m_sly").By(cat)),
            At(1.6, Plays("smug+face:m_laugh"), Says("vorla_laugh_mean")),
            At(2.3, Medium(pea).By(cat).From(0, above: 10).Room(1), Hear("purr")),
            At(2.9, Plays("whisk_bats").By(cat), Hear("slide_whistle"), Slides(sits.Up(1.2), 0.3).By(pea)),
            At(3.2, CloseUp().From(-20).Room(1.1), Plays("smug"), Plays("b_sit+face:m_sly").By(cat), Slides(nose, 0.4, arc: 0.45).By(pea)),
            At(3.65, Hangs(pea, Bone.Head, (0, 0.085, 0.235)), Hear("glass_clink"), Plays("whisk_plank")),
            At(4.4, Turns(90, 0.15), Wide(On(-1.5, 0.4, 0).Around(0.6)).From(-10, above: 6), Hear("creak_floor")),
            At(4.6, Spins(Actor, -90, 0, 0, 0.65).Eased(Ease.InQuad), Slides((0, 0.17, 0), 0.65), Hear("fall_whistle")),
            At(5.25, Bang("thud_body", 7), Burst(Trace.Dust, (-1.2, 0.1, 0), 0.7), Plays("whisk_felled"), Wears(Trace.Stars)),
            At(5.4, Plays("b_pounce").By(cat), Slides(lap, 0.4, arc: 0.4).By(cat)),
            At(
                5.85,
                Stands(lap).By(cat),
                Grows(cat, 1.6, 0),
                Plays("whisk_sips").By(cat),
                Hangs(cup, BoneOf(cat, Bone.Head), (0, -0.33, 0.18)),
                Pops(cup, 0.68, 0.25),
                Wide(cat, cup).From(-90, above: 12).Room(0.86),
                Hear("gift_fanfare")
            ),
            At(6.7, Plays("whisk_sips+face:m_laugh").By(cat), LooksAtCamera().By(cat), Hear("cat_meow"))
        );

        Cue Pelted(CatItem item, int side)
        {
            var thing = Prop(item.Look, (side * 1.3, 1.2, 0.7)).Hidden();
            return At(
                0,
                At(0, Flies(thing, brow.Up(-0.15), 0.3, arc: 0.2, spin: 180)),
                At(
                    0.33,
                    Hide(thing),
                    Hear(item.Sound),
                    Shake(5),
                    Plays(side > 0 ? "whisk_reel" : "whisk_reel~"),
                    Burst(Trace.Pow, brow, 0.6),
                    Burst(Trace.Crumbs, brow, 1, item.Pieces[0])
                )
            );
        }
    }

    /// <summary>Some pieces that are large enough to be seen.</summary>
    static Cue Shatters(Spot at, Color china, double falls) =>
        At(
            0,
            [
                .. Enumerable
                    .Range(0, 5)
                    .Select(i =>
                    {
                        var piece = Prop(CatLooks.Shard, size: 1.2 + i % 3 * 0.5).Hidden();
                        piece.Get<Model>()!.Material = new("Piece of china") { Tint = china, Shine = 0.3f };
                        var lands = at.Shifted(i * 0.16 - 0.32, -falls, i % 2 * 0.2 + 0.1);
                        return At(
                            0,
                            Stands(at.Turned(i * 75)).By(piece),
                            Flies(piece, lands, 0.5, arc: 0.35, spin: 250 + i * 70),
                            At(0.52, Hide(piece))
                        );
                    }),
            ]
        );
}
