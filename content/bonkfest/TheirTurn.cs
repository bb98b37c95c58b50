/*
 * Builds a 3.4 second film in which one mallet blow is passed on through three heads. Film() lays
 * out the spots, then the people and props, then a list of cues timed in seconds, and returns the
 * finished Punchline. The blows are timed to their sounds: both swings take 0.09 seconds, and the
 * Bang comes at that very moment. Cues with By move the person or prop they name, while the other
 * poses and moves belong to the child, the film's actor.
 */
using Content.CatMode;
using Content.Gags;
using Content.Levels;
using static Content.Gags.GagWords;

namespace Content.Bonkfest;

/// <summary>The film shown when the player loses a round:
/// he has hit his friends five times, so now he sits in a hole, and they have the hammer.
/// The hammer bounces off him onto Dame Vorla, and off her onto his friend.</summary>
static class TheirTurn
{
    public static Punchline Film()
    {
        // The negative heights sink the three below ground level, and the turn of 180 faces them
        // round. The first Pow bursts at crown.
        Spot his = On(-0.8, -1.29, 0, 180),
            friends = On(0.8, -1.08, 0, 180),
            hers = On(2.4, -1.4, 0, 180),
            crown = (-0.8, 1.05, -0.1);
        // Two mallets share the act: at 1.7 the first is hidden and rebound takes over in the
        // friend's left hand. The child's bump waits for his hit, while the friend wears one from
        // the start.
        SceneObject child = LevelWords.TheChild(his),
            friend = Copy("People/Pudrick", friends, 1.8),
            she = Copy("People/Vorla", hers, 1.3).Hidden(),
            mallet = Prop(Booth.Mallet, (0.2, 0.74, -0.2), 1.6),
            rebound = Prop(Booth.Mallet, On(1.4, 0.82, -0.2, 180), 1.6).Hidden(),
            bump = Prop(CatLooks.Bump, size: 0.8).Hidden();
        child.LocalScale = new(1.9f);
        var hisFriend = BoneOf(friend, Bone.Head);
        // The last blow has no swing: the mallet leaves the hand at 2.45, flies for 0.35 seconds
        // and lands with the Bang at 2.8.
        var film = GagWords
            .Film(
                3.4,
                At(0, Show(child, friend)),
                At(0, Hangs(Prop(CatLooks.Bump, size: 0.8), hisFriend, (0.03, 0.25, 0)), Plays("bonk_child"), HearChild("giggle")),
                At(0, CloseUp(hisFriend, On(-0.2, 1.1, 0).Around(0.25)).From(0, above: 8).Room(1.2)),
                At(0, Stands(friends.Up(-1.2)).By(friend), Hide(mallet)),
                At(0.3, Slides(friends, 0.25).Eased(Ease.OutBack).By(friend), Plays("bonk_swings").By(friend), Hear("boing_small")),
                At(0.45, Show(mallet), Spins(mallet, 0, 0, -57, 0), Reaches(Bone.RightHand, mallet, 0).By(friend)),
                At(0.7, LooksAt(hisFriend), Plays("shock_still")),
                At(1.2, Spins(mallet, 0, 0, 42, 0.09)),
                At(1.29, Bang("bonk", 7), Burst(Trace.Pow, crown, 1.6), Plays("bonk_child_hit"), LooksAway(), HearChild("ouch")),
                At(1.35, Slides(his.Up(-0.16), 0.1)),
                At(1.5, Hangs(bump, Bone.Head, (0.03, 0.25, 0)), Pops(bump, 0.8, 0.4), Wears(Trace.Stars, 0.8)),
                // The hammer bounces off him towards Dame Vorla, who is laughing.
                At(1.7, Show(she), Stands(hers.Up(-0.8)).By(she), Slides(hers, 0.2).Eased(Ease.OutBack).By(she)),
                At(1.7, Plays("stand+face:m_laugh").By(she), Says("vorla_laugh_mean"), Plays("bonk_swings+face:m_shock").By(friend)),
                At(1.7, CloseUp(hisFriend, On(0.8, 1.72, 0).Around(0.25), On(2.4, 0.95, 0).Around(0.4)).From(0, above: 4).Room(1.04)),
                At(1.7, LetsGo(Bone.RightHand, 0).By(friend), Hide(mallet)),
                At(1.7, Show(rebound), Spins(rebound, 0, 0, -75, 0), Reaches(Bone.LeftHand, rebound, 0).By(friend)),
                At(2.05, Spins(rebound, 0, 0, 60, 0.09)),
                At(2.14, Bang("bonk", 7), Burst(Trace.Pow, (2.4, 1.3, -0.1), 1.6), Slides(hers.Up(-0.1), 0.08).By(she)),
                At(2.14, Plays("bonk_vorla_hit").By(she), Says("vorla_gasp")),
                At(
                    2.45,
                    LetsGo(Bone.LeftHand).By(friend),
                    Spins(rebound, 0, 0, 15, 0.35),
                    Flies(rebound, (-0.19, 1.1, -0.1), 0.35, arc: 0.4, spin: 0)
                ),
                At(2.8, Bang("bonk", 7), Burst(Trace.Pow, (0.8, 1.45, -0.1), 1.6), Plays("bonk_flat").By(friend))
            )
            .Build("Their turn", takesScreen: true, handsBack: false);
        // Poses without By, such as bonk_child_hit, rely on this, so it is set before the film is
        // handed out.
        film.actor = child;
        return film;
    }
}
