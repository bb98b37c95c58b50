/*
 * Builds the woman whom the cat plagues, with her costume, her daily round, her voice and the
 * films of her mishaps. `Build` joins the body from `Standing` to the dressed model from `Figure`,
 * then adds her behaviour, `mind`. Her field of view and the films come last, because they refer
 * to `mind` or are stored in it. `Figure` also works by itself, for showing her without any
 * behaviour. `Round` lays out the stops of her day, and `RulesFor` changes what she does at those
 * where she shows off.
 */
using Content.Gags;
using Content.People;
using Whiskrun;
using static Content.CatMode.CatWords;
using static Whiskrun.Enemy_States;

namespace Content.CatMode;

/// <summary>Dame Vorla on her day off.</summary>
static class CatTeacher
{
    /// <summary>
    /// The rules are read on first use and then kept, so `Figure` and `RulesFor` start from the
    /// same set.
    /// </summary>
    static AnimatorRules Rules => field ??= AnimatorRules.Read("Her day off", Resources.Text("cat/people/teacher.txt"), Cast.Moves.Clip);

    /// <summary>She shows off in a different way in each costume.</summary>
    public static AnimatorRules RulesFor(int costume) => Rules.With(nameof(Task6), Cast.Moves.Clip(showingOff[costume]));

    /// <summary>
    /// The costume's number is the index, so 0 gives "nails" and 3 gives "whisk_selfie". Any number
    /// outside 0 to 3 makes `RulesFor` throw, so a new costume needs an entry here. The clip stands
    /// in for `Task6`, which `Round` uses at the mirror and on the rug.
    /// </summary>
    static readonly string[] showingOff = ["nails", "whisk_bunny", "whisk_lasso", "whisk_selfie"];

    /// <summary>Just her figure in her costume, without her behaviour.</summary>
    public static SceneObject Figure()
    {
        var model = Copy("People/Vorla");
        model.Get<Animator>()!.Rules = Rules;
        Costumes.Dress(model).Enabled = false;
        // Both props hang from the hand so that they follow its movements. `Build` fetches the
        // component again from the model by its type.
        var hand = model.Child("RightHand")!;
        model.Add(
            new CostumeProps
            {
                rope = Prop(CatLooks.Lasso).Tipped(85).Hidden().Under(hand),
                selfieStick = Prop(CatLooks.SelfieStick).Tipped(60).Hidden().Under(hand),
            }
        );
        return model;
    }

    public static AiLocomotion Build(SceneObject parent, Viewfinder lens)
    {
        var she = Standing(parent);
        // She has two colliders with different tags and layers, so that a hit on her can be told
        // from a bump. This child gets a box 0.8 wide and 2.2 high, roomier than the capsule in
        // `Standing`, which is 0.52 across and 1.9 high.
        var target = she.Part("Target");
        target.Tag = InCatGame.TeacherTag;
        target.Layer = School.Words.Crowd;

        var model = Figure().Under(she);
        // Her speech and her noises have separate sources, so one needn't cut off the other.
        // `voice` itself is shared by the behaviour and `Speech`.
        var voice = School.Words.Voice(she, height: 1.6f);
        model.Add(new Foley { source = School.Words.Voice(model, "Noises") });
        model.Add<AnimationHandler>();
        // The hand and face belong to the model, so `Figure` has to run before any prop or scratch
        // mark can be attached.
        SceneObject hand = model.Child("RightHand")!,
            face = model.Child("FaceFront")!;
        she.Hinted(2.3);
        var mind = she.Add(
            new AiLocomotion
            {
                NavAgent = she.Add(new Agent()),
                animator = model.Get<Animator>()!,
                audioSource = voice,
                speech = she.Add(new Speech { Source = voice }),
                characterCostumeHandler = model.Get<CharacterCostumeHandler>()!,
                costumeProps = model.Get<CostumeProps>()!,
                face = face,
                chest = model.Child("Torso")!,
                NormalModel = target.Add(new BoxCollider { Size = new(0.8f, 2.2f, 0.8f), Center = new(0, 1.1f, 0) }),
                baseBallBat = Prop(CatLooks.Bat).Tipped(62).Hidden().Under(hand),
                broom = Prop(CatLooks.Broom).Tipped(62).Hidden().Under(hand),
                scratchMarks =
                [
                    Prop(CatLooks.Whiskers).Hidden().Under(face),
                    Prop(CatLooks.ClawMarks, On(-0.075, -0.065, -0.042, -35)).Hidden().Under(face),
                    Prop(CatLooks.Plaster, (0.02, 0.1, -0.03)).Hidden().Under(face),
                ],
                wayPointsData = Round(parent.Part("Her round").Hidden()),
                props = she.Add(
                    new AIPropManager
                    {
                        wateringCan = Prop(CatLooks.WateringCan).Hidden().Under(hand),
                        coffeeMug = Prop(CatLooks.Mug, (0, -0.06, 0.07), 0.6).Hidden().Under(hand),
                    }
                ),
                wayPointsDataForRunning = Places("Runs to", (1.4, 0, 17), (4.6, 0, 23.4), (8, 0, 23.5), (7.4, 0, 15), (14, 0, 22.5)),
                stages = Places("Stages", CatFilms.AtTheStove, On(7.9, 0, 21, 160), On(3, 0, 18, 90)),
                ChaseClips = Clips("vorla_bad_cat"),
                AlertClips = Clips("vorla_hit_1", "vorla_hit_2", "vorla_hit_3"),
                angryClip = Clips("vorla_anger", "vorla_fleabag"),
                blameClip = Clip("vorla_bad_dog"),
                givesUpClip = Clip("vorla_mutter"),
            }
        );
        // She and her field of view point to each other, so this can't be part of the initialiser
        // above: `mind` must exist first.
        mind.fieldOfView = she.Add(
            new Whiskrun.FieldOfView
            {
                locomotion = mind,
                spawnPostions = Places("Comes back at", (3, 0, 12.4), (14.5, 0, 23), (2.5, 0, 23.5), (14.8, 0, 13.6)),
            }
        );
        // This has to follow the assignment of `fieldOfView`, because one of the films is stored
        // in it.
        GiveMishaps(mind, parent.Part("Her mishaps"), lens);
        return mind;

        // The places hang under `parent`, so they stay still while she walks. Those of one list
        // share a name, so they are told apart by their position in the list and not by name.
        List<SceneObject> Places(string name, params Spot[] all) => [.. all.Select(at => parent.Part(name, at))];
    }

    /// <summary>The body that the cat bumps into.</summary>
    static SceneObject Standing(SceneObject parent)
    {
        var she = parent.Part("Dame Vorla").Hidden();
        she.Tag = InCatGame.TeacherBodyTag;
        she.Layer = Things;
        // The centre is half the height, so the capsule stands on the floor and reaches up to 1.9.
        she.Add(
            new CapsuleCollider
            {
                Radius = 0.26f,
                Height = 1.9f,
                Center = new(0, 0.95f, 0),
            }
        );
        return she.With(new Body { IsFixed = true });
    }

    /// <summary>The films that show what the cat does to her.</summary>
    static void GiveMishaps(AiLocomotion mind, SceneObject films, Viewfinder lens)
    {
        mind.hits = [Hit("Hit on the head", CatFilms.Bonked), Hit("Milk in her face", CatFilms.Milked, spillsMilk: true)];
        mind.blames = Mishap("Blames the dog", CatFilms.Blames(), takesScreen: true);
        mind.startled = Mishap("Her china", CatFilms.Startled());
        mind.scratched = Mishap("Scratched", CatFilms.Scratched(), takesScreen: true);
        mind.scratchedAgain = Mishap("Scratched again", CatFilms.ScratchedAgain());
        // Neither of these two films takes the screen, so the loop further down passes them over
        // and they end in `Stamp` alone.
        foreach (var film in new[] { mind.startled, mind.scratchedAgain })
            film.onEnd.Add(Call.To(mind, m => m.Stamp()));
        mind.abilityFilms =
        [
            Mishap("Soaked", CatFilms.Soaked(), takesScreen: true),
            Mishap("Caked", CatFilms.Caked(), takesScreen: true),
            Mishap("On fire", CatFilms.Spiced(), takesScreen: true),
            Mishap("Ironed", CatFilms.Ironed(), takesScreen: true),
        ];
        // This picks up only the films made so far: the two hits, "Scratched" and the four ability
        // films, seven in all. The two assigned after it take the screen as well, but don't end in
        // `Fume` because they don't exist yet. Moving a `Mishap` call across this line therefore
        // changes how she behaves afterwards.
        foreach (var film in films.AllInChildren<Punchline>().Where(film => film.takesScreen && film != mind.blames))
            film.onEnd.Add(Call.To(mind, m => m.Fume()));
        mind.looksPastTheBox = Mishap("Looks past the box", CatFilms.LooksPastTheBox(), takesScreen: true);
        mind.fieldOfView.clobbered = Mishap("The cat sees stars", CatFilms.Clobbered(), takesScreen: true);

        // `reel` is a function and not a finished reel, because the film needs the mug and the
        // mess that are made here. The same two objects go into the result, so the film and her
        // behaviour work on the same models.
        HitFilm Hit(string name, Func<SceneObject, SceneObject, Reel> reel, bool spillsMilk = false)
        {
            SceneObject missile = Prop(CatLooks.Mug, default, 1.2).Hidden(),
                leftovers = Prop(CatLooks.Tangle).Hidden();
            return new()
            {
                film = Mishap(name, reel(missile, leftovers), takesScreen: true),
                missile = missile.Get<Model>()!,
                leftovers = leftovers.Get<Model>()!,
                spillsMilk = spillsMilk,
            };
        }

        // Only films that take the screen are lit. Putting the film under `films` matters too,
        // because the search for those that end in `Fume` looks there.
        Punchline Mishap(string name, Reel reel, bool takesScreen = false)
        {
            var film = (takesScreen ? reel.Lit() : reel).Build(name, takesScreen);
            film.camera = lens;
            film.Object.Under(films);
            return film;
        }
    }

    static List<Whiskrun.WayPoint> Round(SceneObject round)
    {
        // The holder is found by this tag, so the text has to match whatever looks for it.
        round.Tag = "wayPointHolder";
        return
        [
            Stop("At the stove", On(14.75, 0, 22.1, 90), Task1, "vorla_hum_1"),
            Stop("At the sink", On(13, 0, 24.1), Task2, "vorla_hum_2"),
            Stop("Dusts the television", On(3, 0, 16.1, 180), Task3, "vorla_mutter"),
            Stop("Waters her plant", On(1.55, 0, 16.1, 180), Task4, "vorla_hum_3", Whiskrun.Props.WateringCan),
            Stop("Has a coffee", On(2.3, 0, 24.1, 160), Task5, "vorla_yum", Whiskrun.Props.CoffeeMug),
            Stop("At the mirror", On(8.7, 0, 23.1, 90), Task6, "vorla_laugh"),
            Stop("On the rug", On(3, 0, 18.4, 90), Task6, "vorla_hum_2"),
        ];

        // The list of clips and the list of delays get one entry each, so they stay equally long.
        // `holds` is null for stops where her hand is empty; only the plant and the coffee name a
        // prop, and `Build` makes both of those.
        Whiskrun.WayPoint Stop(string name, Spot at, Whiskrun.Enemy_States does, string says, Whiskrun.Props? holds = null) =>
            round
                .Part(name, at)
                .Add(
                    new Whiskrun.WayPoint
                    {
                        animationOnReach = does,
                        audioClips = [Clip(says)],
                        delaysForAudioClips = [1],
                        holds = holds,
                    }
                );
    }
}
