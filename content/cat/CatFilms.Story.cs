/*
 * Stages two films that bring their own cast and player. Both methods create the teacher, describe
 * a reel with `Film`, and turn it into a player with `Build`. A reel doesn't know who plays it, so
 * each method then sets `actor` on the player, and groups player and cast into one scene object.
 * `CostumeChange` hands that group back hidden under its parent, whereas `Dinner` is the stage
 * that `Opening` names.
 */
using Content.Gags;
using Content.Pictures;
using Whiskrun;
using static Content.Gags.GagWords;

namespace Content.CatMode;

/// <summary>The films outside the levels: how the feud began, and how she changes her costume.</summary>
static partial class CatFilms
{
    /// <summary>
    /// Returns the whole scene hidden under `parent`, so the caller has to show it. `lens` becomes
    /// the camera that the film's shots move.
    /// </summary>
    public static SceneObject CostumeChange(SceneObject parent, Viewfinder lens)
    {
        var she = CatTeacher.Figure();
        // The spin is three full turns (1080 degrees) from 0.9 to 2.0. `Ease.InCubic` makes it
        // fastest at the end, and dust bursts at 1.6, so the costume can change unnoticed at 1.95.
        var film = Film(
            4.95,
            At(0, Wide().From(10).Room(1.12), Plays("nails"), Hear("snare_roll")),
            At(0.9, Plays("cheer+legs:stand"), Spins(Actor, 0, 1080, 0, 1.1).Eased(Ease.InCubic), Hear("whoosh_big")),
            At(1.6, Burst(Trace.Dust, (0, 0.6, 0.2), 1.8, Color.White), Burst(Trace.Dust, (0, 1.5, 0.2), 1.8, Palette.Pink)),
            At(
                1.95,
                Bang("poof"),
                Event(nameof(ConstumeChange.ChangeCostume)),
                Burst(Trace.Sparks, (0, 1.3, 0.2), 2),
                Hear("gift_fanfare")
            ),
            At(2.6, Event(nameof(ConstumeChange.PlayAudio))),
            At(3.5, Medium().From(-15).Room(1.3))
        );
        // The film calls `ChangeCostume` and `PlayAudio` by name, so this component has to sit on
        // its actor. Her figure must already have the costume handler, the animator and the props,
        // while her voice and its `AudioSource` are added here.
        she.Add(
            new ConstumeChange
            {
                wardrobe = she.Get<CharacterCostumeHandler>()!,
                TeacherAnimator = she.Get<Animator>()!,
                props = she.Get<CostumeProps>()!,
                CurrentCharacterSource = she.Add(new Speech { Source = she.Add<AudioSource>() }),
            }
        );
        var plays = film.Build("Film", takesScreen: true);
        // Cues without `By` need an actor, so she is set before anything can be shown.
        plays.actor = she;
        plays.camera = lens;
        // The player itself is shown and the group around it hidden, so showing the group is
        // enough to bring up both.
        var change = Group("Costume change", default, she, plays.Object.Shown()).Hidden();
        return change.Under(parent);
    }

    /// <summary>How the feud began: at dinner the dog gets a ham, and the cat a single pea.</summary>
    public static readonly Video Opening = new() { Length = 11.5f, Stage = Dinner };

    static SceneObject Dinner()
    {
        // These are places in the house, not offsets from the teacher. The bowls stand 0.65 to
        // either side of her and 1.2 in front, as she faces 180 degrees.
        Spot stands = On(13.2, 0, 23.5, 180),
            dogsBowl = (13.85, 0, 22.3),
            catsBowl = (12.55, 0, 22.3);
        // The ham is in her hand from the start, so unlike the pea it isn't hidden. Dog and cat
        // are placed relative to their bowls and move along with them.
        SceneObject she = Copy("People/Vorla", stands),
            dog = Copy("People/Dog", dogsBowl.Shifted(0.25, 0, 0.55).Facing(205), 1.15),
            cat = Copy("People/Cat", catsBowl.Shifted(-0.1, 0, 0.36).Facing(170), 1.25),
            ham = Prop(CatLooks.Ham),
            pea = Prop(CatLooks.Pea).Hidden();
        she.Add(new Speech { Source = she.Add<AudioSource>() });
        // The same head height that `Hero` gives the cat.
        cat.Get<Figure>()!.HeadHeight = dog.Get<Figure>()!.HeadHeight = 0.24f;
        // Uses the `AudioSource` that came with her `Speech`, so it has to be added after it.
        she.Add(new Foley { source = she.Get<AudioSource>()! });
        // Its length must agree with that of `Opening`. The ham lands at 2.3 and is put to rest at
        // 2.37, before the cut to the dog at 2.4.
        var film = Film(
                11.5,
                At(
                    0,
                    Wide(dog, cat).From(0, above: 4).Room(1.15),
                    Plays("whisk_holds+face:m_happy"),
                    Hangs(ham, Bone.RightHand, On(0, 0.22, -0.06), roll: 90),
                    Says("vorla_dinner"),
                    Plays("dog_beg").By(dog),
                    Plays("b_sit+face:m_happy").By(cat)
                ),
                At(1.7, Plays("reach+face:m_happy"), Flies(ham, dogsBowl.Up(0.05), 0.6, spin: 360)),
                At(2.37, Stands(dogsBowl.Up(0.04)).By(ham)),
                At(
                    2.4,
                    Medium(ham).By(dog).From(-10, above: 8).Room(1.05),
                    Hear("splat"),
                    Hear("dog_bark"),
                    Plays("dog_idle").By(dog),
                    Burst(Trace.Sparks, dogsBowl.Up(0.2), 0.7)
                ),
                At(
                    3.9,
                    Medium().From(20, above: -12).Room(1.15),
                    Plays("got+face:m_sly"),
                    Hangs(pea, Bone.RightHand, (0, 0.06, 0.08)),
                    Says("vorla_laugh_mean")
                ),
                At(
                    5.2,
                    Medium(catsBowl.Around(0.18)).By(cat).From(10, above: 18).Room(1.2),
                    Stands(catsBowl.Up(0.9)).By(pea),
                    Falls(pea, catsBowl.Up(0.025), 0.8),
                    Hear("fall_whistle")
                ),
                At(5.6, Hear("glass_clink"), Plays("b_sit+face:m_shock").By(cat)),
                At(
                    7.2,
                    CloseUp().By(cat).From(0, above: 2).Room(1.2),
                    LooksAtCamera().By(cat),
                    Plays("b_sit+face:m_furious").By(cat),
                    Bang("thunder", 2),
                    Hear("cat_hiss")
                ),
                At(9.3, Plays("b_sit+face:m_sly").By(cat), Hear("cat_meow"), Hear("level_start"))
            )
            .Build("Dinner", takesScreen: true);
        film.actor = she;
        // No cue mentions the bowls, so they have to be added to the group by hand.
        return Group("Opening", default, she, Prop(CatLooks.Bowl, dogsBowl), Prop(CatLooks.Bowl, catsBowl), film.Object.Shown());
    }
}
