using Content.CatMode;
using Content.Gags;
using Content.Levels;
using static Content.Gags.GagWords;

namespace Content.Bonkfest;

/// <summary>Five bumps on his friends, and the sixth is his: now he sits in a hole, and they have the hammer.</summary>
static class TheirTurn
{
    public static Punchline Film()
    {
        Spot his = On(-0.8, -1.29, 0, 180),
            friends = On(0.8, -1.08, 0, 180),
            hers = On(0, -1.05, 1.15, 180),
            crown = (-0.8, 1.05, -0.1);
        SceneObject child = LevelWords.TheChild(his),
            friend = Copy("People/Pudrick", friends, 1.8),
            she = Copy("People/Vorla", hers, 1.3).Hidden(),
            mallet = Prop(Booth.Mallet, (0.04, 0.98, -0.1), 1.35),
            overShoulder = Prop(Booth.Mallet, On(0.5, 1.66, 0.45, 54.5), 1.35).Hidden(),
            bump = Prop(CatLooks.Bump, size: 0.8).Hidden();
        child.LocalScale = new(1.9f);
        var hisFriend = BoneOf(friend, Bone.Head);
        var film = GagWords
            .Film(
                3.4,
                At(0, Show(child, friend)),
                At(0, Hangs(Prop(CatLooks.Bump, size: 0.8), hisFriend, (0.03, 0.25, 0)), Plays("bonk_child"), HearChild("giggle")),
                At(0, CloseUp(hisFriend, On(-0.2, 1.1, 0).Around(0.25)).From(0, above: 8).Room(1.2)),
                At(0, Stands(friends.Up(-1.2)).By(friend), Hide(mallet)),
                At(
                    0.4,
                    Slides(friends, 0.25).Eased(Ease.OutBack).By(friend),
                    Plays("stand+face:m_furious").By(friend),
                    Hear("boing_small")
                ),
                At(0.7, Show(mallet), Reaches(Bone.RightHand, mallet, 0.15).By(friend), Spins(mallet, 0, 0, -42, 0.2)),
                At(0.9, LooksAt(hisFriend), Plays("shock_still")),
                At(1.45, Spins(mallet, 0, 0, 42, 0.09)),
                At(1.54, Bang("bonk", 7), Burst(Trace.Pow, crown, 1.6), Plays("bonk_child_hit"), LooksAway(), HearChild("ouch")),
                At(1.6, Slides(his.Up(-0.16), 0.1)),
                At(1.8, Hangs(bump, Bone.Head, (0.03, 0.25, 0)), Pops(bump, 0.8, 0.4), Wears(Trace.Stars, 0.8)),
                At(1.9, Spins(mallet, 0, 0, -50, 0.3), Plays("stand+face:m_laugh").By(friend)),
                At(2.15, Show(she), Stands(hers.Up(-0.6)).By(she), Slides(hers, 0.2).Eased(Ease.OutBack).By(she)),
                At(2.15, Plays("stand+face:m_laugh").By(she), Says("vorla_laugh_mean")),
                At(2.15, CloseUp(hisFriend, On(0.05, 1.95, 0.8).Around(0.25)).By(she).From(0, above: 6).Room(1.12), Hide(mallet)),
                // It slips over his shoulder, and he hasn't looked who laughs there.
                At(2.25, Show(overShoulder), Spins(overShoulder, 0, 0, -38, 0), Reaches(Bone.RightHand, overShoulder, 0.1).By(friend)),
                At(2.6, Spins(overShoulder, 0, 0, 38, 0.09), Slides(On(0.5, 1.7, 0.45, 54.5), 0.09).By(overShoulder)),
                At(2.69, Bang("bonk", 7), Burst(Trace.Pow, (0, 1.45, 0.7), 1.3), Slides(hers.Up(-0.07), 0.08).By(she)),
                At(2.75, LetsGo(Bone.RightHand).By(friend)),
                At(2.69, Plays("stand+face:m_dizzy").By(she), Plays("stand+face:m_shock").By(friend), Says("vorla_gasp"))
            )
            .Build("Their turn", takesScreen: true, handsBack: false);
        film.actor = child;
        return film;
    }
}
