using Content.Gags;
using Content.Pictures;
using static Content.Gags.GagWords;

namespace Content.Items;

/// <summary>
/// What happens to a thing that hits her: soft things burst and stick, and hard ones bounce off.
/// Positions are relative to her feet.
/// </summary>
static partial class Hits
{
    const string Her = "Neighbor/DameVorla",
        Fumes = "BFDC4E",
        Yolk = "FFA400",
        Lightning = "8FE8FF";

    [ResourceTable]
    static IEnumerable<(string, Func<object?>)> Templates() =>
        from item in ForHer.Thrown
        from bone in new[] { Bone.Head, Bone.Chest }
        let name = $"{item} on her {bone}"
        select ("Hits/" + name, new Func<object?>(() => Hit(item, OfHer(bone)).Build(name, handsBack: false).Object));

    static Role OfHer(Bone bone) => new() { path = Her, bone = bone };

    static Reel Hit(ItemName item, Role where) =>
        item switch
        {
            ItemName.TOMATO => Bursts(
                "splat",
                [Palette.Sun],
                pieces: (TomatoSlice, 6),
                overEye: TomatoSlice,
                onBun: TomatoTop,
                becomes: "Pampered"
            ),
            ItemName.EGG => FindsItsMother(
                Bursts(
                    "egg_splat",
                    [Palette.Ivory, Yolk],
                    pieces: (EggShell, 1),
                    overEye: FriedEgg,
                    onBun: ChickInAShell,
                    becomes: "Clucking"
                )
            ),
            // If a cake hits her body, her own clips show it sticking there, so only the crumbs are added.
            ItemName.CAKE when where.bone == Bone.Head => Crowns(where),
            ItemName.CAKE => Film(1.5, Spatter(where, Trace.Splat, Frosting), Spatter(where, Trace.Crumbs, Sponge)),
            ItemName.SAUCE_PAN when where.bone == Bone.Head => Boils(where),
            ItemName.STINKBOMB => Reeks(where),
            ItemName.TASER => Zaps(where),
            _ => Bounces(where, Prop(item, size: 1.8).Hidden()),
        };

    static Cue Spatter(Role where, Trace trace, Color? color = null) =>
        Hangs(Effect(trace, default, 1, color), where, (0, where.bone == Bone.Head ? 0.34 : 0.1, 0));

    /// <summary>Moves the camera closer for the last joke of a hit.</summary>
    static Cue Closer(double second, double from, params Role[] things) =>
        At(second, CloseUp(things).By(Her).From(from, above: 2).Room(1.03));

    /// <summary>Returns to the player's own view. He sees her wipe her face and rage at him, until she walks on.</summary>
    static Cue ComesRound(double second) =>
        At(second, LetsGo(Bone.LeftHand), LetsGo(Bone.RightHand), Event("ActWhilePausing", "hit_comes_round"), At(1.5, Says("vorla_anger")))
            .By(Her);

    /// <summary>
    /// The thing bursts on her.
    /// Its pieces land on her bun and glasses. For a moment, tomato slices make her a lady at a spa, and eggs make her a hen.
    /// She walks on, wipes them off and shakes her fist at the player.
    /// </summary>
    static Reel Bursts(
        string sound,
        Color[] spray,
        (Action<MeshBuilder> Shape, int Count) pieces,
        Action<MeshBuilder> overEye,
        Action<MeshBuilder> onBun,
        string becomes
    )
    {
        var head = OfHer(Bone.Head);
        SceneObject hat = Prop(onBun, size: 1.3).Hidden(),
            left = Prop(overEye).Hidden(),
            right = Prop(overEye).Hidden();
        return Film(
            6,
            At(0, Hear(sound), Spatter(head, Trace.Pow), Event("Trigger", "Pelted").By(Her)),
            At(0, [.. spray.Select(color => Spatter(head, Trace.Crumbs, color))]),
            At(
                0,
                [
                    .. Enumerable
                        .Range(0, pieces.Count)
                        .Select(i => Scatters(Prop(pieces.Shape, size: 1.2).Hidden(), On(0, 0.02, 0, 30 + i * 60))),
                ]
            ),
            At(0.3, LooksRoundAt("CameraPivot/His eyes").By(Her)),
            ComesDown(hat, 0.5, Bone.Hair, (0, 0.27, -0.03)),
            ComesDown(left, 1.05, Bone.Glasses, (-0.075, 0.015, 0.06)),
            ComesDown(right, 1.2, Bone.Glasses, (0.075, 0.015, 0.06)),
            // With tomato slices on her glasses, she behaves like a lady at a spa, and with eggs like a hen.
            At(1.6, Event("Trigger", becomes).By(Her)),
            At(2.35, Hangs(left, OfHer(Bone.Glasses), (-0.105, -0.08, 0.04)), Hear("squeak_toy", 0.4)),
            At(3, Event("Trigger", "Wiping").By(Her)),
            At(3.3, Hide(left, right), Hear("cloth")),
            At(4.5, Says("vorla_anger").By(Her)),
            At(5.6, LooksAway().By(Her), Shrinks(hat))
        );

        Cue Scatters(SceneObject bit, Spot way) =>
            At(0, Hangs(bit, head, way.Up(0.25).Ahead(0.2)), Flies(bit, way.Ahead(1.3), 0.9, arc: 1, spin: 500), At(0.9, Hide(bit)));

        Cue ComesDown(SceneObject bit, double second, Bone on, Spot at) =>
            At(
                0,
                Hangs(bit, head, (at.At.X * 3, 0.4, 0)),
                FliesOnto(bit, OfHer(on), second - 0.12, arc: 0.6, spin: 720, above: at.At.Y),
                At(second, Hangs(bit, OfHer(on), at), Hear("splat", 0.5), Wobbles(bit, 0.3, 0.4, 6))
            );
    }

    /// <summary>A chick hatches on her head. The first face that it sees must be its mother's, so it falls in love with her.</summary>
    static Reel FindsItsMother(Reel hit)
    {
        var love = Prop(StockProps.Heart).Hidden();
        return Film(
            hit.Seconds,
            new Cue(hit.Beats),
            At(1.95, Hangs(love, OfHer(Bone.Hair), (0.25, 0.6, 0)), Pops(love, 0.55), Hear("squeak_toy", 0.6)),
            At(2.4, Wobbles(love, 0.2, 0.8, 3)),
            At(3.6, Shrinks(love))
        );
    }

    /// <summary>The cake lands on her head with its candle still burning, so she celebrates a birthday.</summary>
    static Reel Crowns(Role head)
    {
        SceneObject cake = Prop(CakeHat).Hidden(),
            horn = Prop(PartyHorn).Hidden();
        return Film(
            6.6,
            At(0, Hangs(Effect(Trace.Splat, size: 0.6, color: Frosting), head, (0, 0.42, 0))),
            At(0, Hangs(cake, OfHer(Bone.Hair), (0, 0.03, -0.02)), Wobbles(cake, 0.4, 1, 4)),
            At(1.35, Plays("hit_parties").By(Her)),
            At(1.6, Hangs(horn, head, On(0, 0.037, 0.175, 24)), Grows(horn, new Vector3(1.3f, 1.3f, 0.25f), 0)),
            Closer(1.62, -14, horn).Room(1.12),
            At(1.85, Grows(horn, 1.3, 0.15), Hear("squeak_toy"), Hear("whoopee", 0.5)),
            At(2.25, Grows(horn, new Vector3(1.3f, 1.3f, 0.4f), 0.12)),
            At(2.45, Grows(horn, new Vector3(1.3f, 1.3f, 1.4f), 0.15), Hear("squeak_toy"), Hear("whoopee", 0.5)),
            At(3.3, Shrinks(horn), Hangs(Effect(Trace.EarSteam), head, (0, 0.14, 0))),
            At(3.7, Hide(horn), ComesRound(0), At(0.5, Event("VanishCakeFromFace").By(Her))),
            At(6.1, Shrinks(cake))
        );
    }

    /// <summary>The pan lands on her bun as if on a stove, and her temper is hot enough to pop the corn in it.</summary>
    static Reel Boils(Role head)
    {
        SceneObject pan = Prop(ItemName.SAUCE_PAN, size: 2.3).Hidden(),
            corn = Prop(Corn).Hidden(),
            popcorn = Prop(Popcorn).Hidden(),
            last = Prop(PieceOfPopcorn, size: 1.4).Hidden(),
            steam = Effect(Trace.EarSteam, size: 1.2);
        SceneObject[] flying = [.. Enumerable.Range(0, 12).Select(_ => Prop(PieceOfPopcorn).Hidden())];
        Spot onStove = On(0, 0.255, -0.02, -100);
        return Film(
            7,
            At(0, Spatter(head, Trace.Pow), Spatter(head, Trace.Crumbs, Palette.Sun)),
            At(0, Hangs(pan, head, (0, 0.5, 0)), FliesOnto(pan, head, 0.65, arc: 0.5, spin: 720, above: 0.6)),
            At(
                0.68,
                Hangs(pan, OfHer(Bone.Hair), onStove),
                Hangs(corn, OfHer(Bone.Hair), onStove),
                Hear("gong"),
                Wobbles(pan, 0.2, 0.5, 7)
            ),
            At(0.75, Plays("hit_heats_up").By(Her), Stain("ffc4b8", Stained.Face, 0.7).By(Her)),
            At(1, Hangs(steam, head, (0, 0.14, 0)), Hear("boil")),
            At(1.5, Hide(corn), Hangs(popcorn, OfHer(Bone.Hair), onStove), Pops(popcorn, 1, 0.2), Bang("poof", 3)),
            At(1.5, CloseUp(pan).By(Her).From(16, above: 2).Room(1.05)),
            At(1.5, [.. flying.Select((piece, i) => At(i * 0.13, Pop(piece, On(0, 0.3, 0, i * 140))))]),
            // She might as well eat some popcorn, now that it's there.
            At(2, Hide(steam), Hangs(last, head, (-0.1, 0.75, 0.15)), FliesOnto(last, head, 0.28, arc: 0.12, spin: 300, above: 0.06)),
            At(2.28, Hangs(last, head, (-0.02, 0.02, 0.2)), Reaches(Bone.LeftHand, last, 0.1, (-0.03, -0.03, 0)).By(Her)),
            At(2.28, Hear("eat"), Plays("hit_eats_popcorn").By(Her), Stain("ffe6e0", Stained.Face, 0.3).By(Her)),
            At(4, Hide(last), ComesRound(0)),
            At(6.3, Shrinks(pan), Shrinks(popcorn))
        );

        Cue Pop(SceneObject piece, Spot way) =>
            At(
                0,
                Hangs(piece, OfHer(Bone.Hair), (0, 0.5, 0)),
                Flies(piece, way.Up(1.5).Ahead(0.9), 0.9, arc: 0.75, spin: 400),
                Hear("drop", 0.3),
                At(0.9, Hide(piece))
            );
    }

    /// <summary>The stink bomb makes her reek. A skunk likes that, and hugs her.</summary>
    static Reel Reeks(Role where)
    {
        SceneObject skunk = Prop(Skunk, size: 1.3).Hidden(),
            hearts = Prop(Hearts).Hidden();
        Spot beside = On(-0.255, 0.05, 0.05, 8);
        return Film(
            6.5,
            At(0, Hear("whoopee"), Hangs(Gas(), where, (0, 0.2, -0.3))),
            At(0.35, Plays("hit_sniffs_herself").By(Her)),
            At(
                1.1,
                Hangs(skunk, OfHer(Bone.Hips), On(-0.8, 0.35, 0.2)),
                FliesOnto(skunk, OfHer(Bone.Head), 0.3, arc: 0.2, above: 0.06),
                Hear("squeak_toy")
            ),
            At(
                1.4,
                Hangs(skunk, OfHer(Bone.Head), beside),
                Wobbles(skunk, 0.15, 0.4, 6),
                Hear("boing_small"),
                Plays("hit_is_hugged").By(Her)
            ),
            At(1.4, CloseUp().By(Her).From(2, above: 2).Room(0.84)),
            At(1.7, Hangs(hearts, skunk, (0, 0.12, 0.02)), Pops(hearts, 1, 0.3), Hear("desk_bell")),
            At(
                2.1,
                Plays("hit_is_loved").By(Her),
                Reaches(Bone.RightHand, OfHer(Bone.Head), 0.12, (0.06, 0.05, 0.27)).By(Her),
                Wobbles(hearts, 0.12, 0.8, 3)
            ),
            // She's had enough, so the skunk goes.
            At(4, Shrinks(hearts), Shrinks(skunk), Hear("squeak_toy"), ComesRound(0))
        );
    }

    /// <summary>A thin cloud of stink that stays behind her face.</summary>
    static SceneObject Gas() =>
        new SceneObject("Gas")
            .With(
                Specks.Once(24, Specks.Puffs(((Color)Fumes).WithAlpha(0.4f), 0, speed: 2, spread: 100, life: 0.85f, 0.22f, 0.38f, drag: 4))
            )
            .Hidden();

    /// <summary>An electric shock lights up her bones. Then she's toast, done on both sides, and two slices pop out of her hair.</summary>
    static Reel Zaps(Role where)
    {
        SceneObject bones = Group("Bones", default).With(new People.XRay()).Hidden(),
            bolts = Prop(School.Looks.Bolts).Hidden(),
            left = Prop(Toast).Hidden(),
            right = Prop(Toast).Hidden(),
            bitten = Prop(BittenToast, size: 1.25).Hidden(),
            smoke = Effect(Trace.Smoke, default, 0.9);
        Spot slot = (0.055, 0.19, -0.03),
            atHerMouth = On(-0.13, -0.1, 0.2, -12),
            held = On(-0.27, -0.08, 0.2, -8);
        return Film(
            6.5,
            At(0, Hear("stun_gun"), Spatter(where, Trace.Sparks, Lightning), Wobbles(Her, 0.12, 0.9, 9)),
            At(0, Hangs(bolts, OfHer(Bone.Chest)), Hangs(bones, OfHer(Bone.Chest))),
            At(0.2, Hide(bones)),
            At(0.35, Show(bones)),
            At(0.5, Hide(bones), Spatter(where, Trace.Sparks, Lightning)),
            At(0.65, Show(bones)),
            At(0.85, Hide(bones, bolts)),
            At(0.85, Dusted("57505E", 0.62, Stained.Face).By(Her), Plays("hit_done").By(Her)),
            At(0.85, Hangs(smoke, OfHer(Bone.Head), (0, 0.4, 0)), Hear("poof")),
            At(1.25, Hear("desk_bell"), Hangs(left, OfHer(Bone.Hair), slot), Hangs(right, OfHer(Bone.Hair), (-0.055, 0.19, 0.02))),
            At(
                1.25,
                Hide(smoke),
                Pops(left, 1.35, 0.2),
                Grows(right, 1.2, 0),
                FliesOnto(right, OfHer(Bone.Head), 0.5, arc: 0.55, spin: 360)
            ),
            At(1.75, Hangs(right, OfHer(Bone.Head), atHerMouth), Reaches(Bone.LeftHand, right, 0.1, (-0.06, 0.02, 0)).By(Her)),
            At(1.75, Plays("hit_breakfasts").By(Her)),
            Closer(1.75, 10, right),
            At(2.05, Hide(right), Hangs(bitten, OfHer(Bone.Head), held), Hear("eat")),
            At(2.05, Reaches(Bone.LeftHand, bitten, 0, (-0.06, 0.02, 0)).By(Her)),
            At(4, Shrinks(left), Shrinks(bitten), ComesRound(0))
        );
    }

    static Cue Shrinks(SceneObject thing) => Grows(thing, 0.01, 0.4).Eased(Ease.InQuad);

    static Reel Bounces(Role where, SceneObject thing)
    {
        Spot lands = (0.8, 0.05, 0.1);
        return Film(
            5,
            At(
                0,
                Spatter(where, Trace.Pow),
                Wobbles(Her, 0.22, 0.7, 4),
                Hangs(thing, where, (0, where.bone == Bone.Head ? 0.62 : 0.1, 0.1))
            ),
            At(0.1, Flies(thing, lands, 1.1, arc: 1, spin: 720)),
            At(1.2, Hear("drop"), Flies(thing, lands.Ahead(0.2), 0.25, arc: 0.12, spin: 0)),
            where.bone == Bone.Head ? At(0.4, Hangs(Effect(Trace.Stars), where, (0, 0.4, 0))) : new(),
            At(4.5, Shrinks(thing))
        );
    }
}
