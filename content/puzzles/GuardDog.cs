/*
 * Sets up a biting dog, the bowl that puts it to sleep, and the links between them. At builds the
 * dog first, then its DogManager and DogHabits, and last the bowl, whose calls need both. Control
 * runs along a chain: the right drink placed in the bowl switches the coffee on, which calls the
 * manager and the habits, and the manager's sleep event then shows the snores, lifts the guarded
 * area and switches on the caller's object. Everything hangs under one group, which is returned.
 */
using Content.HouseParts;
using Content.People;
using Content.Pictures;
using Gloomhall_5;

namespace Content.Puzzles;

/// <summary>
/// Her dog and its bowl. The dog bites anybody who comes onto its patch, until somebody has filled the bowl with coffee.
/// </summary>
static class GuardDog
{
    /// <param name="post">Where the dog stands, facing <paramref name="yaw"/>.</param>
    /// <param name="bowl">Where the bowl stands: outside the patch, so that the player can get to it.</param>
    /// <param name="asleep">Switched on when the dog has drunk and fallen asleep.</param>
    /// <param name="patch">The dog's patch: it bites anybody within this many metres of the post.</param>
    /// <param name="round">When the level begins, the dog trots to this corner and back, once.</param>
    public static SceneObject At(
        Vector3 post,
        float yaw,
        Vector3 bowl,
        SceneObject asleep,
        float patch = 3,
        ItemName drinks = ItemName.COFFECUP,
        Vector3? round = null
    )
    {
        var group = new SceneObject("Guard dog");
        // Switched off here, so the caller needn't do it. An object that already has a parent
        // stays where it is; only a loose one joins the group.
        asleep.Active = false;
        if (asleep.Parent == null)
            asleep.SetParent(group);

        // Post and bowl must be at different places, as normalizing a zero vector gives NaN. With
        // the post at z = 0 and the bowl at z = 4, the food point is at 4.5 and the dog stops at
        // 3.5, half a metre before the bowl.
        var toBowl = Vector3.Normalize(bowl - post);
        var body = Dog(group, post, yaw);
        var dog = body.Add(
            new DogManager
            {
                GuardPoint = group.Part("Post", post, yaw),
                // The dog stops a metre short of its destination, so this point is a little beyond the bowl.
                FoodPoint = group.Part("At the bowl", bowl + toBowl * 0.5f, Turn.PitchYaw(toBowl).Yaw),
                agent = body.Add(
                    new Agent
                    {
                        Speed = 1,
                        Acceleration = 14,
                        TurnSpeed = 540,
                    }
                ),
                anim = body.Get<ClipPlayer>()!,
                AgressiveAnimal = true,
                Stay = "dog_idle",
                Walk = "dog_walk",
                Run = "dog_run",
                Attack = "dog_bark",
                Eating = "dog_sniff",
                Death = "cat_sleep",
            }
        );
        // The small solid sphere moves with the head end of the dog, while the trigger sphere
        // covers the whole patch. Both sit on the dog's body, so the patch goes along when it
        // walks.
        var habits = body.Add(
            new DogHabits
            {
                Dog = dog,
                Jaws = body.Add(new SphereCollider { Center = new(0, 0.3f, 0.1f), Radius = 0.28f }),
                Patch = body.Add(new SphereCollider { IsTrigger = true, Radius = patch }),
                Coffee = group.Part("Coffee takes hold", bowl),
            }
        );
        habits.Coffee.Tag = "coffee";
        // Off when the level begins, so the low volume round the bowl, 3 metres square, plays no
        // part until it is switched on.
        habits.Coffee.Active = false;
        Parts.Volume(habits.Coffee, new(0, 0.3f, 0), new(3, 0.6f, 3));

        // Hangs under the group and not the dog, so it stays at the post. The square encloses the
        // patch: a patch of 3 gives sides of 6 metres. The sleep event switches it off.
        var guarded = group.Part("What it guards", post);
        Parts.Volume(guarded, default, new(2 * patch, 2, 2 * patch));
        guarded.Add<Shunned>();

        // The outer object is hidden but the effect inside is shown, so the single switch in the
        // sleep event is enough to reveal it.
        var snores = body.Part("Snores", new(0, 0.35f, 0.3f)).Hidden();
        snores.With(Gags.GagWords.Effect(Gags.Trace.Sleep).Shown());
        dog.OncollisionEvent = new(Call.To(habits, h => h.Bite()));
        dog.OnSleepEvent = new(
            Call.To(habits, h => h.DropsOff()),
            Call.Switch(snores, true),
            Call.Switch(guarded, false),
            Call.Switch(asleep, true)
        );

        Bowl(group, bowl, drinks, Call.To(dog, d => d.IsSleepCheck()), Call.To(habits, h => h.Smell()));
        // Without a round, no corner or trigger is made and habits.Corner is left unset.
        if (round is { } far)
        {
            habits.Corner = group.Part("Corner of its round", far);
            Parts.Volume(habits.Corner, new(0, 0.3f, 0), new(0.4f));
            habits.Corner.Add<PetrolTriggerforDog>();
        }
        return group;
    }

    static SceneObject Dog(SceneObject group, Vector3 at, float yaw)
    {
        // These must include each clip name that At gives to the DogManager, such as "cat_sleep"
        // for Death; a name added there has to be added here too.
        string[] clips = ["dog_idle", "dog_walk", "dog_run", "dog_bark", "dog_sniff", "cat_sleep"];
        var dog = Copy("People/Dog");
        dog.SetParent(group);
        dog.MoveTo(at, Turn.Yaw(yaw));
        dog.Tag = "Dog";
        dog.Layer = Layers.IgnoresRays;
        // The copied figure must come with an Animator. It goes because the ClipPlayer added next
        // plays the dog's moves, and two players would both try to pose the same body.
        dog.Get<Animator>()!.Destroy();
        dog.Add(new ClipPlayer { Clips = [.. clips.Select(Cast.Moves.Clip)] });
        dog.Add(new Body { IsFixed = true });
        dog.Add(
            new AudioSource
            {
                Clip = Clip("dog_bark"),
                InSpace = true,
                NearDistance = 4,
            }
        );
        return dog;
    }

    static void Bowl(SceneObject group, Vector3 at, ItemName drinks, params Call[] filled)
    {
        var bowl = group.Part("Dog bowl", at);
        bowl.Layer = Layers.Number(Constant.LAYER.INTERACTABLE);
        bowl.Add(new Model { Mesh = dish });
        // Must start hidden: the calls in filled run when this object is enabled, so a visible one
        // would set them off without any drink.
        var coffee = bowl.Part("Coffee").Hidden();
        coffee.Add(new Model { Mesh = brew });
        coffee.Add(
            new Particles
            {
                Rate = 4,
                Life = 1.6f,
                Size = 0.08f,
                EndSize = 0.22f,
                Speed = 0.3f,
                Color = Color.White with { A = 0.4f },
            }
        );
        coffee.Add(
            new AudioSource
            {
                Clip = Clip("pour"),
                PlaysOnWake = true,
                InSpace = true,
            }
        );
        // Turns the appearance of the coffee into the calls, in the order in which At passed them:
        // first the sleep check, then the smell.
        coffee.Add(new EnableDisableInvoke { onEnable = new(filled) });
        bowl.Add(
            new ItemPlacer
            {
                toolTipTex = "Its bowl",
                isIterative = false,
                objectCollider = bowl.Add(new BoxCollider { Center = new(0, 0.12f, 0), Size = new(0.5f, 0.24f, 0.5f) }),
                dependencyItems = [drinks],
                enable_itemBasedObjectsHandling_OnPlacement =
                [
                    new()
                    {
                        // The two lists below go together by position, so the coffee has the time
                        // 0.3; another object would need a time of its own.
                        dependencyItem = drinks,
                        objectsToManipulate = [coffee],
                        manipulationTime = [0.3f],
                    },
                ],
            }
        );
    }

    /// <summary>
    /// One mesh serves all bowls. The points are pairs of radius and height, from the foot at 0.21
    /// up to the rim at 0.11 and over to its inner edge.
    /// </summary>
    static readonly Mesh dish = MeshBuilder.Later(
        "Dog bowl",
        static m =>
        {
            m.Use(Surfaces.Gloss, Palette.Tomato);
            m.Lathe(0, 0, 0, [(0.21, 0), (0.18, 0.10), (0.165, 0.11), (0.15, 0.10)], 18);
            m.Use(Surfaces.Metal, Palette.Steel);
            // Begins at the point where the outer wall ended, 0.15 and 0.10, so no gap shows
            // between the red and the steel.
            m.Lathe(0, 0, 0, [(0.15, 0.10), (0.13, 0.03), (0, 0.03)], 18);
        }
    );

    static readonly Mesh brew = MeshBuilder.Later(
        "Coffee in a bowl",
        static m =>
        {
            m.Use(Surfaces.Gloss, Palette.DarkWalnut);
            // Lies at 0.09, just under the inner edge of the rim. The steel is about 0.147 wide
            // there, so a radius of 0.15 runs slightly into the wall and leaves no slit.
            m.Lathe(0, 0.09, 0, [(0.15, 0), (0, 0.001)], 18);
        }
    );
}
