using Content.Gags;
using Content.Pictures;
using static Content.Gags.GagWords;

namespace Content.Match;

/// <summary>The thief got away with a gift box, and she runs after him into her own glue.</summary>
static class Getaway
{
    static readonly Spot gardenPath = On(8, 0, 31);

    /// <summary>As the child whom the thief plays, who may be the other player.</summary>
    sealed class Thief : ChosenChild
    {
        protected override int Chosen => GameManagerMultiplayer.Thief?.Get<Intruder>()?.character ?? base.Chosen;
    }

    public static Punchline Film()
    {
        SceneObject she = Copy("People/Vorla", On(-0.25, 0, -3.4)),
            child = Group("The thief", (0.25, 0, -1.2), Copy("People/Jory"), Copy("People/Welna")),
            box = Prop(MatchPlaces.GiftBox, size: 0.8),
            glue = Effect(Trace.Puddle, (-0.25, 0.012, 0.3), 1.3, "E8B43A"),
            bottle = Prop(ItemName.GLUE, size: 1.9).Tipped(0, 100).Hidden();
        child.Add(new Thief());
        she.Add(new Speech { Source = she.Add<AudioSource>() });
        Role head = BoneOf(child, Bone.Head);
        var film = Reel().Build("Getaway", takesScreen: true);
        film.actor = she;
        gardenPath.Put(film.Object);
        return film;

        Reel Reel() =>
            GagWords.Film(
                4.4,
                At(0, Show(she, child), Stands(On(-0.25, 0, -3.4)), Stands((0.25, 0, -1.2)).By(child)),
                At(0, Hangs(box, head, (0, 0.33, -0.02)), Plays("match_away").By(child), HearChild("giggle")),
                At(0, Wide(head).From(12, above: 2), Plays("match_run"), Says("vorla_shout_leave")),
                At(0, Walks((0.55, 0, 1.15), 1.2, clip: null).By(child), Walks((-0.25, 0, 0.25), 1.2, clip: null)),
                // What he had in his other hand.
                At(0.3, Stands((0, 0.6, -0.7)).By(bottle), Flies(bottle, (0.14, 0.1, 0.62), 0.4, arc: 0.25, spin: 0)),
                At(0.6, Pops(glue, 1, 0.5), Hear("glue", 0.6)),
                At(
                    1.2,
                    Plays("stuck"),
                    Hear("glue"),
                    Hear("splat", 0.6),
                    Shake(2),
                    Turns(15, 0.2).By(child),
                    Plays("match_box_up").By(child)
                ),
                At(
                    1.2,
                    Insert(On(-0.12, 0.14, 0.4).Around(0.42)).From(10, above: 14),
                    Burst(Trace.Splat, (-0.25, 0.1, 0.3), 0.5, "E8B43A")
                ),
                At(1.75, Wide(head, box).From(12, above: 2).Room(0.9), Plays("shock_still"), Says("vorla_gasp"), LooksAt(box)),
                At(2.6, Plays("kid_landed"), LooksAway(), Splashed("E8B43A", 0.4, Stained.Clothes), Bang("splat", 4)),
                At(2.6, Burst(Trace.Splat, (-0.25, 0.2, 0.3), 0.8, "E8B43A"), HearChild("giggle")),
                // He has time, and something to sit on.
                At(
                    3.2,
                    Flies(bottle, (-0.92, 0.1, 0.3), 0.02, arc: 0, spin: 0),
                    Flies(box, (0.56, 0, 0.24), 0.02, arc: 0, spin: 0),
                    Turns(0, 0).By(box),
                    Grows(box, 1.25, 0),
                    Stands(On(0.56, 0.36, 0.34, -8)).By(child),
                    Plays("match_sits").By(child)
                ),
                At(3.2, Medium(head, On(0.1, 0.4, 1.1).Around(0.12)).From(4, above: 8), Plays("match_tugs"), Hear("cloth")),
                // It was his glue, and his seat has some of it, too.
                At(
                    3.7,
                    Stands(On(0.6, 0, 0.34, 42)).By(child),
                    Plays("match_seated_for_good").By(child),
                    LooksAtCamera().By(child),
                    Hangs(box, BoneOf(child, Bone.Hips), (0, -0.16, -0.34), pitch: -20),
                    Hangs(Prop(Smear, size: 1.3).Hidden(), BoneOf(child, Bone.Hips), (0, 0.02, -0.15)),
                    Hear("glue"),
                    Hear("kid_ouch"),
                    Plays("match_laughs_last"),
                    Says("vorla_laugh")
                )
            );
    }

    /// <summary>What holds him to the box.</summary>
    static void Smear(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, "E8B43A");
        m.Puff(0, 0, 0, 0.3, 0.26, 0.1, 2.2, 4);
        foreach (var (x, low) in (ReadOnlySpan<(double, double)>)[(-0.1, 0.22), (0.02, 0.3), (0.11, 0.19)])
        {
            m.Bar((x, 0, 0), (x, -low, 0), 0.016);
            m.Ball(x, -low, 0, 0.05, 3);
        }
    }
}
