/*
 * Makes the people of the puzzles, ready to be placed by the caller. Older, Newer and Posing each
 * go through Person, which gets a model, scales it by its entry in builds and adds the parts that
 * everybody shares; then they add what their own kind of level needs. Names such as "Jory" are the
 * keys of builds, while Characters values are positions in cast, which leads back to a name. Sizes
 * on the board are in metres, so whatever is attached to a scaled person has to be divided by that
 * scale.
 */
using Content.People;

namespace PullTheString;

/// <summary>The people of the puzzles. In newer levels they belong to the scene; older levels bring their own.</summary>
static class PinPeople
{
    /// <param name="Size">The model's scale. In the puzzles, children are bigger and the Dame is smaller than in the house.</param>
    /// <param name="Height">The person's height on the board, in metres.</param>
    /// <param name="Elbows">The free space that the person needs on each side during the endings, in metres.</param>
    sealed record Build(float Size, float Height, float Elbows, string Kind = "", float Stoutness = 1.08f);

    /// <summary>
    /// A name that is missing here makes Person throw, so each Like in cast needs an entry. Vorla
    /// and Pudrick have no Kind and therefore get no TellsKind.
    /// </summary>
    static readonly Dictionary<string, Build> builds = new()
    {
        ["Jory"] = new(1.26f, 1.4f, 0.62f, "Child"),
        ["Welna"] = new(1.26f, 1.4f, 0.62f, "Child"),
        ["Vorla"] = new(0.97f, 1.8f, 0.8f, Stoutness: 1.28f),
        ["Gorilla"] = new(1.1f, 1.4f, 0.9f, "Ape"),
        ["Pudrick"] = new(1.15f, 1.3f, 0.5f),
    };

    /// <summary>Everybody's body and clothes, in the order of <see cref="Characters"/>.
    /// Parrin looks like Jory, and Tomsy like Welna, but they wear other clothes.</summary>
    static readonly (string Like, Dyes Dyes)[] cast =
    [
        ("Jory", Content.People.Jory.Dyes),
        ("Welna", Content.People.Welna.Dyes),
        ("Vorla", Vorla.Dyes),
        ("Gorilla", Gorilla.Dyes),
        (
            "Jory",
            new(
                "Parrin's clothes",
                "white: ffffff\nsleeve: 3f7fd8 3, ffe07a 1\ncuff: 3f7fd8\nsock: ffe07a\nshorts: 2f6a4a\nhem: 27583e\nshoe: ee5a4f\nsole: fff1da"
            )
        ),
        (
            "Welna",
            new(
                "Tomsy's clothes",
                "white: ffffff\nsleeve: fff6e0 1, f2506e 1\ncuff: f2506e\nsock: b888c4\ndungarees: 8c5699\nboot: ffc545\nsole: fff1da"
            )
        ),
    ];

    /// <summary>
    /// Read once and shared by the people of that kind of level.
    /// </summary>
    static readonly AnimatorRules newer = Rules("newer"),
        older = Rules("older");

    /// <summary>
    /// The enum's number is the index, so a new character needs its entry at the same position in
    /// cast.
    /// </summary>
    public static Material ClothOf(Characters who) => cast[(int)who].Dyes.Cloth;

    /// <summary>The name of the person whose body this character has.</summary>
    public static string LikeOf(Characters who) => cast[(int)who].Like;

    /// <summary>
    /// Finds the empty part that Person adds under the "Head" mount, not the face's mesh, which is
    /// a direct child that is also named "Face".
    /// </summary>
    public static SceneObject FaceOf(SceneObject person) => person.Below("Head/Face")!;

    static AnimatorRules Rules(string name) =>
        AnimatorRules.Read($"Pin people, {name}", Resources.Text($"pin/people/{name}.txt"), Cast.Moves.Clip);

    /// <summary>
    /// Expects the model to have an Animator and a "Head" child; without them this fails on a null.
    /// </summary>
    static SceneObject Person(string like, AnimatorRules rules)
    {
        var person = like == "Gorilla" ? Gorilla.Person() : Copy("People/" + like);
        // Stoutness widens and deepens but doesn't heighten: Vorla becomes 0.97 × 1.28 = 1.24 wide
        // and 0.97 tall. X and Y scales therefore differ, which matters to the colliders below.
        person.LocalScale = new Vector3(builds[like].Stoutness, 1, builds[like].Stoutness) * builds[like].Size;
        // Models look towards positive z, while the player's side of the board is negative, so
        // half a turn makes them face the player.
        person.LocalRotation = Turn.Yaw(180);
        person.Get<Animator>()!.Rules = rules;
        if (builds[like].Kind is { Length: > 0 } kind)
            person.WhenShown(Call.To(person.Add<TellsKind>(), t => t.Tell(kind)));
        person.Add(new Body { IsFixed = true });
        person.Add<Footing>();
        person.Add(new ElbowRoom { Needs = builds[like].Elbows });
        person.Add(new Speech { Source = person.Add<AudioSource>() });
        person.Child("Head")!.Part("Face", new(0, 0.16f));
        return person;
    }

    /// <summary>
    /// Adds a solid capsule, with its measures divided by the scale because the collider is scaled
    /// along with the person. Vorla's height is 1.8 / 0.97 = 1.86 here and 1.8 again on the board.
    /// The centre at half the height puts its lower end at her feet.
    /// </summary>
    public static SceneObject Older(string like)
    {
        var person = Person(like, older);
        var (size, height, _, _, _) = builds[like];
        person.Add(
            new CapsuleCollider
            {
                Radius = 0.24f / person.LocalScale.X,
                Height = height / size,
                Center = new(0, height / size / 2, 0),
            }
        );
        return person;
    }

    /// <summary>Somebody who poses in the mode's menu, in a single clip.</summary>
    public static SceneObject Posing(string like, string clip, Vector2 at, float size, float yaw)
    {
        var person = Person(like, AnimatorRules.Of(Cast.Moves.Clip(clip)));
        person.Get<Footing>()!.Enabled = false;
        // This component may be missing, and then nothing is assigned.
        person.Get<EventOnEnable>()?.Enabled = false;
        // Multiplies the scale from Person instead of replacing it, which keeps the person's
        // proportions.
        person.LocalScale *= size;
        person.MoveTo(new(at, 0), Turn.Yaw(yaw));
        return person;
    }

    /// <summary>
    /// Returns the person still hidden; the caller has to show them.
    /// </summary>
    public static SceneObject Newer(Characters who)
    {
        var like = cast[(int)who].Like;
        var height = builds[like].Height;
        var person = Person(like, newer);
        var size = person.LocalScale.AsVector2();
        person.Name = who.ToString();
        person.Active = false;
        var body = person.Get<SkinnedModel>()!;
        // Replaces the cloth of the body alone. This is how Parrin can use Jory's model in other
        // clothes.
        body.Materials = [ClothOf(who)];
        person.Add(
            new CharacterControl
            {
                playerType = who,
                animator = person.Get<Animator>()!,
                MoveSpeed = who is Characters.TEACHER or Characters.GORILLA ? 2.6f : 1.9f,
                GroundLayer = 1 << PinLayers.Ground,
                skinMeshes = [body, person.Child("Face")!.Get<SkinnedModel>()!],
            }
        );
        var actor = person.Add(
            who switch
            {
                Characters.TEACHER => new Actor
                {
                    Starts = AnimState.JoryScaredFromGhost,
                    StartsFor = 0.35f,
                    Goes = AnimState.run,
                    Call = Clip("vorla_gasp"),
                },
                Characters.GORILLA => new Actor
                {
                    Starts = AnimState.GorillaRoar,
                    StartsFor = 0.4f,
                    Goes = AnimState.run,
                    Call = Clip("pin_gorilla_roar"),
                },
                _ => new Actor(),
            }
        );

        // Divided by the scale, as in Older, but each axis by its own: for Jory, 0.6 / 1.36 = 0.44
        // wide and 1.4 / 1.26 = 1.11 high.
        person.Trigger(new Vector2(0.6f, height) / size, new(0, height / size.Y / 2));
        var crown = person.Part("Crown");
        // Covers the top 0.6 of the body: for Jory, from 0.8 to 1.4 above his feet.
        crown.Trigger(new Vector2(0.62f, 0.6f) / size, new(0, (height - 0.3f) / size.Y));
        crown.Add<Crown>();
        person.Add(new GeneralItemsTrigger { eventsOnEnable = new(Call.To(actor, a => a.MeetHive())) });
        person.Add(new FireDetect_Slider { CountToFireEvent = 3, InFireEvent = new(Call.To(actor, a => a.Suffer(Mishap.Burnt))) });
        // The count for the event is out of reach, so coins work through the call made for each
        // one. The gorilla doesn't get this component.
        if (who != Characters.GORILLA)
            person.Add(
                new WaterFireDetection { CoinsCountForEvent = int.MaxValue, OnCoinDestory = new(Call.To(actor, a => a.TakeCoin())) }
            );
        Dress(person, actor, who);
        return person;
    }

    /// <summary>
    /// Prepares the things that can happen to be worn, each hidden until it is needed and listed by
    /// name in CharacterItems.
    /// </summary>
    static void Dress(SceneObject person, Actor actor, Characters who)
    {
        var worn = person.Part("Worn");
        // Cancels the person's scale, so that the widths and offsets below are in metres on the
        // board and look the same on everybody.
        worn.LocalScale = Vector3.One / person.LocalScale;
        worn.Add(new Follows { Target = FaceOf(person) });
        var items = person.Add<CharacterItems>().items;
        Wears(GeneralItemname.Beehive, Toys.Hive, 0.85f, new(0, 0.44f));
        Wears(GeneralItemname.StunnedStarsParticles, Toys.Stars, 1, new(0, 0.42f));
        Wears(GeneralItemname.HumanCage, Toys.Cage, 2, new(0, -0.3f));
        if (who != Characters.GORILLA)
            return;
        var banana = Wears(GeneralItemname.Banana, Toys.Banana, 0.6f, new(0.2f, -0.25f));
        // Showing the banana is what feeds the gorilla: the collector below enables it, and that
        // calls Suffer.
        banana.WhenShown(Call.To(actor, a => a.Suffer(Mishap.Fed)));
        person.Add(new ObjectCollector { canEnableAll = true, objectsToEnable = [banana] });

        // Relies on worn and items from the enclosing method, so both have to be set before the
        // first call.
        SceneObject Wears(GeneralItemname name, Picture picture, float width, Vector2 at)
        {
            var prop = worn.Cutout(picture, width, Depth.Worn, at).Object;
            prop.Active = false;
            prop.Add(new Sways { Stretch = 0.03f, Pace = 9 });
            items.Add(new(name, prop));
            return prop;
        }
    }
}
