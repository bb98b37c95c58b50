using Content.Gags;
using Content.Pictures;
using static Content.Gags.GagWords;

namespace Content.Bonkfest;

/// <summary>The film shown when the player wins a round: Dame Vorla has gone, and a white flag comes up out of her hole.
/// Then comes the very last bonk.</summary>
static class SheGivesUp
{
    static readonly Material message = StockProps.Written(
        "message on the white flag",
        card => card.Write("I GIVE", 256, 60, 78, "E0281E").Write("UP!", 256, 180, 96, "E0281E")
    );

    public static Punchline Film()
    {
        Spot hers = On(0, -1.05, 1.15, 180),
            below = hers.Up(-1.75),
            // She is high enough that her arm comes out of the hole instead of through the counter.
            outOfIt = hers.Up(0.26),
            crown = (0, 1.34, 1.05),
            raised = (-0.5, 1.02, 0.9);
        SceneObject she = BonkfestScene.Her().Hidden(),
            mallet = Prop(Booth.Mallet, (0.84, 1.5, 1.05), 1.35),
            flag = Prop(Flag, (0.3, -0.55, 1.15));
        she.LocalScale = new(1.3f);
        var film = GagWords
            .Film(
                3.9,
                At(0, Show(she), Stands(hers), Plays("bonk_taunts"), Spins(mallet, 0, 0, -68, 0)),
                At(0, CloseUp(On(0.25, 1.45, 1.15).Around(0.8)).From(0, above: 6).Room(1.14)),
                At(0.35, Plays("stand+face:m_shock"), LooksAt(mallet)),
                At(0.65, Spins(mallet, 0, 0, 68, 0.08)),
                At(0.73, Bang("bonk", 7), Burst(Trace.Pow, crown, 1.7), Plays("bonk_vorla_hit"), LooksAway()),
                At(0.95, Insert(On(0, 0.95, 1.15, 180).Around(0.62)).From(0, above: 12)),
                At(0.9, Slides(below, 0.2), Moves(mallet, (0.84, 0.72, 1.05), 0.2), Hear("slide_whistle")),
                At(1.2, Hide(mallet), Moves(flag, (0.3, 0.62, 1.15), 0.35), Hear("boing_small")),
                At(1.55, Spins(flag, 0, 0, 14, 0.2)),
                At(1.75, Spins(flag, 0, 0, -28, 0.25)),
                At(2, Spins(flag, 0, 0, 14, 0.2)),
                At(2.1, Slides(outOfIt, 0.3).Eased(Ease.OutBack), Plays("bonk_gives_up"), Hear("boing_small")),
                At(2.1, Wears(Trace.Stars, 0.8)),
                At(2.19, Moves(flag, raised, 0), Reaches(Bone.RightHand, flag, 0)),
                At(2.2, CloseUp(flag, On(0.3, 2.38, 1.15).Around(0.3)).From(0, above: 4)),
                // The hammer comes back, because nobody has read the message on her white flag.
                At(2.6, Stands((0.84, 1.84, 1.05)).By(mallet), Spins(mallet, 0, 0, -68, 0), Show(mallet)),
                At(2.7, Plays("bonk_flag3"), LooksAt(mallet)),
                At(2.95, Spins(mallet, 0, 0, 68, 0.08)),
                At(2.97, Slides(hers.Up(0.03), 0.06)),
                At(3.03, Bang("bonk", 7), Burst(Trace.Pow, crown.Up(0.2), 1.4), LooksAway()),
                At(3.03, Plays("bonk_ignored"))
            )
            .Build("She gives up", takesScreen: true, handsBack: false);
        film.actor = she;
        return film;
    }

    /// <summary>The white flag. Its origin is where the hand holds it.</summary>
    static void Flag(MeshBuilder m)
    {
        m.Use(Surfaces.Satin, Palette.Honey);
        m.Bar((0, -0.3, 0), (0, 0.78, 0), 0.018);
        m.Use(Surfaces.Gloss, Palette.Tomato);
        m.Ball(0, 0.79, 0, 0.06);
        m.Use(message);
        using (m.At(0, 0, 0, yaw: 180))
            m.Picture(0.31, 0.55, 0, 0.6, 0.38, new(0, 0, 1, 1));
    }
}
