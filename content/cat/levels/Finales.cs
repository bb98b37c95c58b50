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
            At(2.65, Hear("plate_break"), Shake(4), Burst(Trace.Crumbs, (0, 1.35, 0.45), 0.9, Palette.Ivory)),
            At(
                2.65,
                Grows(left, 0.45, 0),
                Grows(right, 0.45, 0),
                Moves(left, (-0.13, 1.32, 0.42), 0.1),
                Moves(right, (0.13, 1.32, 0.42), 0.1),
                Reaches(Bone.LeftHand, left, 0, (-0.08, 0, -0.03)),
                Reaches(Bone.RightHand, right, 0, (-0.08, 0, -0.03))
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

    /// <summary>She needs a cup of tea after that. Her last mug has a crack, and leaves her with its handle. A lady finishes her tea.</summary>
    public static Reel Mug()
    {
        const string Tea = "B98548";
        var mug = Prop(CatLooks.Mug, (0.12, 1.2, 0.42), 1.1).With(Prop(CatLooks.Cracks));
        var leak = Effect(Trace.Tears, (0.02, 1.48, 0.38), 0.8, Tea);
        Spot lips = (0.02, 1.4, 0.28);
        SceneObject cat = CatFilms.Hero(),
            handle = Prop(CatLooks.MugHandle, lips, 1.3).Hidden(),
            bag = Prop(CatLooks.TeaBag, size: 1.1).Hidden();
        return Film(
            5.2,
            At(
                0,
                CloseUp(mug).From(12).Room(1.05),
                Plays("whisk_holds+face:m_bliss"),
                Reaches(Bone.RightHand, mug, 0, (0.13, 0.1, -0.02)),
                Hear("vorla_hum_2")
            ),
            At(0.6, Moves(mug, lips, 0.5)),
            At(1.2, Hear("ice_crack"), Wobbles(mug, 0.1, 0.7, 9), Plays("whisk_holds+face:m_shock"), Show(leak)),
            At(
                1.9,
                Hide(mug, leak),
                Show(handle),
                Reaches(Bone.RightHand, handle, 0, (0.14, 0.1, -0.02)),
                Hear("mug_break"),
                Shake(5),
                Burst(Trace.Splat, lips.Up(0.08), 0.55, Tea),
                Burst(Trace.Crumbs, lips, 0.8, Palette.Tomato),
                Splashed(Tea, 0.5),
                Hangs(bag, Bone.Head, (0.15, 0.3, 0.02)),
                Plays("whisk_holds+face:m_disgust")
            ),
            At(
                2.7,
                Stands(CatFilms.Beside(-1)).By(cat),
                CloseUp(handle, BoneOf(cat, Bone.Head)).From(8),
                Moves(handle, (0.22, 1.28, 0.34), 0.3),
                Plays("whisk_holds+face:m_stern"),
                LooksAt(handle)
            ),
            At(3.3, LooksAtCamera(), Hear("drip")),
            At(3.8, LooksAway(), Moves(handle, lips.Shifted(0.02, 0.04, 0), 0.35), Plays("whisk_holds+face:m_bliss"), Hear("drink")),
            At(4, CatFilms.Enjoys(cat, -1), Hear("cat_meow")),
            At(4.5, LooksAtCamera().By(cat))
        );
    }

    /// <summary>One balloon has lived. Not for long.</summary>
    public static Reel Birthday()
    {
        Spot floats = (0.45, 1.95, 0.35),
            hisFace = (0, 2.6, 0.1);
        var hat = Prop(CatLooks.PartyHat);
        var balloon = Prop(CatLooks.Balloon, floats, 1.2).With(Prop(CatLooks.String, (0, -0.62, 0), 0.42));
        balloon.Get<Model>()!.Material = new("Last balloon")
        {
            Tint = Palette.Lime,
            Roughness = 0.15f,
            Shine = 0.25f,
        };
        var cat = Copy("People/Cat", default, 1.1).Hidden();
        cat.Add(new Speech { Source = cat.Add<AudioSource>() });
        var pounces = On(floats.At.X + MathF.Sign(floats.At.X) * 0.7, 0.7, floats.At.Z + 0.2, -90 * MathF.Sign(floats.At.X));
        return Film(
            4.4,
            At(
                0,
                Medium(balloon).From(5).Room(1.2),
                Hangs(hat, Bone.Head, (-0.09, 0.3, 0.06), pitch: 15, roll: 35),
                Plays("whisk_holds+face:m_happy"),
                Reaches(Bone.RightHand, floats.Up(-0.72), 0),
                LooksAt(balloon),
                Hear("vorla_hum_3")
            ),
            At(
                1,
                Show(cat),
                Stands(pounces).By(cat),
                Plays("b_pounce").By(cat),
                Slides(floats.Shifted(MathF.Sign(floats.At.X) * 0.3, -0.25, 0.1), 0.4).By(cat).Eased(Ease.OutCubic),
                Hear("cat_attack")
            ),
            At(1.4, Plays("whisk_claws").By(cat), Grows(balloon, 1.5, 0.3), Hear("squeak_toy")),
            At(
                1.7,
                Hide(balloon),
                Bang("balloon_pop"),
                Burst(Trace.Pow, floats, 1, Palette.Lime),
                LooksAway(),
                Plays("whisk_holds+face:m_shock")
            ),
            At(1.8, Plays("b_pounce").By(cat), FliesOnto(cat, Bone.Head, 0.5, arc: 0.35, above: 0.5)),
            At(2.2, CloseUp(cat, hisFace).From(5)),
            At(2.37, Hangs(cat, Bone.Head, (0, 0.51, -0.03)), Plays("b_sit+face:m_laugh").By(cat), Hear("boing_small")),
            At(2.5, FliesOnto(hat, BoneOf(cat, Bone.Head), 0.3, arc: 0.2, above: 0.1), Grows(hat, 0.6, 0.3)),
            At(2.82, Hangs(hat, BoneOf(cat, Bone.Head), (0, 0.11, -0.01), roll: -10), Hear("desk_bell")),
            // Now there is somebody to sing for.
            At(2.6, LetsGo(Bone.RightHand), Plays("whisk_unamused"), Says("vorla_fleabag")),
            At(3.2, CloseUp(hat).From(3).Room(0.9), Plays("b_loaf+face:m_bliss").By(cat), Grows(cat, 1.45, 0.2)),
            At(3.4, LooksAtCamera(), LooksAtCamera().By(cat), Hear("squeak_toy"))
        );
    }

    /// <summary>A page of her diary finds its way home.</summary>
    public static Reel Diary()
    {
        var page = Prop(CatLooks.LovePage, (0.7, 2.3, 0.9));
        Spot offered = (-0.36, 1.02, 0.5);
        SceneObject reader = Copy("People/Pudrick", On(-0.52, 0.5, 0.1, 8)).Hidden(),
            flower = Prop(StockProps.Daisy, offered.Up(-0.12), 0.9).Hidden();
        SceneObject[] hearts = [.. Enumerable.Range(0, 3).Select(i => Prop(CatLooks.Heart, (0.2 - i * 0.2, 1.95, 0.3)).Hidden())];
        return Film(
            4.8,
            At(
                0,
                Medium().From(10).Room(1.1),
                Plays("stand+face:m_suspect"),
                FliesOnto(page, Bone.Head, 0.7, arc: -0.2, spin: 360, above: 0.12),
                Hear("whoosh")
            ),
            At(0.77, Hangs(page, Bone.Head, (0, 0.13, 0.23)), Hear("page"), Plays("caked"), CloseUp().From(5)),
            At(
                2,
                Moves(page, (0.36, 1.55, 0.4), 0.35),
                Plays("whisk_holds+face:m_suspect"),
                Reaches(Bone.RightHand, page, 0.3, (0, -0.2, -0.02))
            ),
            At(2.45, Medium().From(5).Room(1.05)),
            At(2.9, Plays("whisk_holds+face:m_shock"), Hear("sting_seen"), Stain("ffd2d2", Stained.Face, 0.5), LooksAtCamera()),
            // He has read it, too.
            At(
                3.4,
                Show(reader),
                Show(flower),
                Plays("got+face:m_happy").By(reader),
                Reaches(Bone.RightHand, offered, 0).By(reader),
                LooksAt(BoneOf(reader, Bone.Head)),
                CloseUp(page, BoneOf(reader, Bone.Head)).From(4).Room(0.95),
                Hear("boing_small")
            ),
            At(
                4.1,
                LooksAtCamera(),
                LooksAtCamera().By(reader),
                Plays("smug+face:m_bliss").By(reader),
                Plays("whisk_smitten"),
                Hear("desk_bell")
            ),
            At(
                4.1,
                [
                    .. hearts.Select(
                        (heart, i) =>
                            At(i * 0.1, Hangs(heart, Bone.Head, (0.27 - i * 0.27, 0.5 + i % 2 * 0.2, 0.05)), Pops(heart, 1.3 + i % 2 * 0.5))
                    ),
                ]
            )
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
            At(3.4, Flies(neck, edge.Shifted(-0.12, -1.1, 0.1), 0.5, arc: 0.12, spin: 120), Hear("fall_whistle")),
            At(3.75, CloseUp(catsHead).From(4)),
            At(3.9, Hide(neck), Hear("crash_dishes"), Shake(5), Plays("whisk_bawl"), Says("vorla_my_china")),
            At(4.3, Plays("whisk_pleased").By(cat), Hear("cat_meow")),
            // It would never.
            At(5.1, Plays("whisk_unamused"), LooksAtCamera(), LooksAway().By(cat), Plays("cat_washes").By(cat))
        );
    }

    /// <summary>She stands up to half the kitchen. It is the pea from the cat's dinner that fells her.</summary>
    public static Reel KnockOut()
    {
        Spot brow = (0, 1.75, 0.2),
            nose = (0, 1.7, 0.27),
            sits = On(-0.75, 0, 1, 20),
            lap = On(-1.05, 0.3, 0.02);
        var cat = Copy("People/Cat", sits, 1.2);
        var pea = Prop(CatLooks.Pea, sits.Ahead(0.42), 1.15);
        return Film(
            8.6,
            At(0, Medium().From(10).Room(1.2), Plays("whisk_rage"), Says("vorla_fleabag"), Plays("b_sit+face:m_sly").By(cat)),
            Pelted(CatItems.Plate, side: 1).After(0.3),
            Pelted(CatItems.Pot, side: -1).After(0.85),
            Pelted(CatItems.Vase, side: 1).After(1.4),
            At(2.2, Plays("smug+face:m_laugh"), Says("vorla_laugh_mean")),
            At(3.1, Medium(pea).By(cat).From(0, above: 10).Room(1.1), Hear("purr")),
            At(3.7, Plays("whisk_claws").By(cat), Hear("slide_whistle"), Slides(sits.Up(1.2), 0.3).By(pea)),
            At(4, CloseUp().From(-20).Room(1.1), Plays("smug"), Plays("b_sit+face:m_sly").By(cat), Slides(nose, 0.4, arc: 0.45).By(pea)),
            At(4.45, Hangs(pea, Bone.Head, (0, 0.085, 0.235)), Hear("glass_clink"), Plays("whisk_plank")),
            At(5.3, Turns(90, 0.15), Wide(On(-1.5, 0.4, 0).Around(0.6)).From(-10, above: 6), Hear("creak_floor")),
            At(5.5, Spins(Actor, -90, 0, 0, 0.75).Eased(Ease.InQuad), Slides((0, 0.17, 0), 0.75), Hear("fall_whistle")),
            At(6.25, Bang("thud_body", 7), Burst(Trace.Dust, (-1.2, 0.1, 0), 1), Plays("whisk_felled"), Wears(Trace.Stars)),
            At(6.5, Plays("b_pounce").By(cat), Slides(lap, 0.45, arc: 0.4).By(cat)),
            At(7, Stands(lap).By(cat), Plays("b_sit+face:m_laugh").By(cat), Medium(cat).From(-90, above: 22), Hear("cat_meow"))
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
}
