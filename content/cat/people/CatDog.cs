/*
 * Builds the dog as a single scene object: a copied model, loose limbs for tumbling, sounds,
 * effects, two short films and the behaviour that steers it. `Build` makes the hidden object first
 * and then the model, because the limbs, the stars and the leftovers hang from the model's bones.
 * `Hang` turns an entry of the limb table into a collider, a joint and a body that start out
 * inert, and `Build` passes those bodies with the trunk to the ragdoll manager. The trunk and the
 * stars are also given to the item that lets the dog be carried, so a change to either touches
 * both uses.
 */
using Content.Gags;
using Content.People;
using Whiskrun;
using static Content.CatMode.CatWords;
using static Content.Gags.GagWords;

namespace Content.CatMode;

/// <summary>Biscuit the dog, who gets the ham and the blame.</summary>
static class CatDog
{
    /// <summary>Films find the dog by name, without a path, because its parent changes when somebody carries it.</summary>
    public const string Name = "Biscuit the dog";

    /// <summary>
    /// This is both where the dog starts and its first stop in `tasks`, so moving it shifts the two
    /// together.
    /// </summary>
    public static readonly Spot Corner = On(4.4, 0, 24.4, 190);

    /// <summary>A part of the dog that flops about while it tumbles.</summary>
    /// <param name="Way">The vector from the joint to the other end of the limb.</param>
    /// <param name="Leans">How many degrees it can lean in any direction.</param>
    sealed record Limb(Bone Bone, Vector3 Way, float Radius, float Leans);

    /// <summary>
    /// All four legs share this vector. `Hang` takes from it the capsule's length, 0.14, and its
    /// direction, straight down.
    /// </summary>
    static readonly Vector3 leg = new(0, -0.14f, 0);

    /// <summary>
    /// `Hang` looks up each bone in the dog's rest pose, so a bone added here needs a position
    /// there too.
    /// </summary>
    static readonly Limb[] limbs =
    [
        new(Bone.Head, new(0, 0.03f, 0.24f), 0.11f, 35),
        new(Bone.Tail1, new(0, 0.19f, -0.05f), 0.025f, 70),
        new(Bone.LeftArm, leg, 0.035f, 80),
        new(Bone.RightArm, leg, 0.035f, 80),
        new(Bone.LeftThigh, leg, 0.035f, 80),
        new(Bone.RightThigh, leg, 0.035f, 80),
    ];

    public static DogAiLocomotion Build(SceneObject parent, Viewfinder lens)
    {
        var dog = Corner.Put(new(Name) { Tag = InCatGame.DogTag, Layer = Things }).Hidden().Under(parent);
        var model = Copy("People/Dog", default, 1.15).Under(dog);
        model.Get<Animator>()!.Rules = AnimatorRules.Read("Biscuit", Resources.Text("cat/people/dog.txt"), Cast.Moves.Clip);
        model.Get<Figure>()!.HeadHeight = 0.24f;
        var head = Cast.Mount(model, "Hat", Bone.Head);
        var stars = Effect(Trace.Stars, (0, 0.2, 0.03), 0.7).Under(head);
        // The films become children of `parent`, beside the dog and not under it, so they stay put
        // when it is carried away.
        var landing = CatFilms.DogLands().Lit().Build("Dog lands", takesScreen: true);
        landing.camera = lens;
        landing.Object.Under(parent);
        var bowling = CatFilms.DogIsBowled().Lit().Build("Dog is bowled over", takesScreen: true);
        bowling.camera = lens;
        bowling.Object.Under(parent);
        // The trunk weighs 4 and the six limbs together 6 × 0.3 = 1.8, so in a tumble the limbs
        // trail after the trunk and don't drag it about.
        var trunk = dog.Add(
            new Body
            {
                IsFixed = true,
                Mass = 4,
                IsFast = true,
                Bounce = 0.4f,
                SpinDrag = 0.6f,
            }
        );
        // This voice holds its clip from the start. The other two get none here: the whine, the
        // whistle and the boing go to the behaviour as separate fields.
        var bark = School.Words.Voice(dog, "Bark", height: 0.4f);
        bark.Clip = Clip("dog_bark");
        dog.Hinted(0.9);
        // The initialiser runs before the outer `Add`, so the agent, the ragdoll manager and the
        // item are already on the dog when the behaviour joins them.
        return dog.Add(
            new DogAiLocomotion
            {
                NavAgent = dog.Add(new Agent()),
                dogAnimator = model.Get<Animator>()!,
                dogAIAudioSource = School.Words.Voice(dog, height: 0.4f),
                dogBarkAudioSource = bark,
                dogRagdollAudioSource = School.Words.Voice(dog, "Whine", height: 0.4f),
                dogRagdoll = dog.Add(
                    new DogRagdollManager { DogBodytoFreeze = [trunk, .. limbs.Select(limb => Hang(limb, model, trunk))] }
                ),
                dogWalkAudioSource = dog.Part("Paws")
                    .Add(
                        new AudioSource
                        {
                            Clip = Clip("cat_paws"),
                            Pitch = 1.5f,
                            Loop = true,
                            PlaysOnWake = true,
                            InSpace = true,
                            NearDistance = 2,
                        }
                    ),
                item = dog.Add(
                    new PickableItem
                    {
                        isDog = true,
                        dependencyItemToCheck = stars,
                        parentRenderer = model.Get<Model>()!,
                        parentColliders = dog.Add(new BoxCollider { Size = new(0.3f, 0.42f, 0.9f), Center = new(0, 0.21f, 0.05f) }),
                        body = trunk,
                        knockSound = Clip("squeak_toy"),
                        position = new(-0.03f, -0.105f, 0.12f),
                        rotation = new(-30, 160, 0),
                        carriedSize = 0.3f,
                    }
                ),
                landing = landing,
                bowling = bowling,
                DizzyVFX = stars,
                StunVFX = Effect(Trace.Sweat, (0, 0.55, 0.3), 1.1).Under(dog),
                SmokeExplosionVFX = Effect(Trace.Dust, (0, 0.2, 0)).Under(dog),
                bonkVFX = Effect(Trace.Pow, (0, 0.35, 0.3), 0.7).Under(dog),
                leftovers = Prop(CatLooks.Tangle, (0, -0.1, 0.02), 0.62).Under(head).Get<Model>()!,
                dogRagDollAudio = Clip("dog_whine"),
                dogThrowAudio = Clip("slide_whistle"),
                blowAudio = Clip("boing"),
                tasks =
                [
                    Stop(Corner, DogTasks.SideRoll, null, 8),
                    Stop((3.4, 0, 18.3), DogTasks.PlayBall, null, 7),
                    Stop((1.9, 0, 22.9), DogTasks.WaggTail, "dog_growl", 5),
                ],
            }
        );

        // The stop is a child of `parent`, so it doesn't move with the dog. A null `sound` leaves
        // the clip null without looking one up: the roll and the ball game have no clip, while the
        // wagging has "dog_growl".
        TaskToPerform Stop(Spot at, DogTasks does, string? sound, float seconds) =>
            new()
            {
                taskPosition = parent.Part("Dog's stop", at),
                AnimAtPosition = does,
                AnimationAudioClip = sound == null ? null : Clip(sound),
                taskTime = seconds,
            };
    }

    static Body Hang(Limb limb, SceneObject model, Body trunk)
    {
        var part = Cast.Mount(model, "Loose " + limb.Bone, limb.Bone);
        // `Way` must not be zero, because a zero vector has no direction to normalise.
        var axis = Vector3.Normalize(limb.Way);
        part.Layer = School.Words.Loose;
        // The bone's enum number is the index here, so the rest table must be in the order of the
        // enum.
        part.LocalPosition = People.Dog.Bones.Rest[(int)limb.Bone];
        // The capsule spans the limb from joint to tip. For a leg, the centre is (0, -0.07, 0),
        // the axis (0, -1, 0) and the height 0.14. It starts disabled, so the limb has no
        // collisions until something enables it.
        part.Add(
            new CapsuleCollider
            {
                Center = limb.Way / 2,
                Axis = axis,
                Radius = limb.Radius,
                Height = limb.Way.Length(),
                Enabled = false,
            }
        );
        // Limbs are joined straight to the trunk, not to each other. `Least` is the same for each
        // limb, and only `Most` comes from the table, from 35 for the head to 80 for a leg.
        part.Add(
            new Joint
            {
                To = trunk,
                Rest = Quaternion.Identity,
                Axis = axis,
                Least = -30,
                Most = limb.Leans,
            }
        );
        return part.Add(new Body { IsFixed = true, Mass = 0.3f });
    }
}
