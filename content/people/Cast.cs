/*
 * Builds the people and animals as templates, along with the player's own arms and feet. Person
 * joins a body, a face and two eyes, and the templates for people then add named mounts that
 * follow single bones. Animation rules come from embedded texts, and their clips are looked up in
 * the shared Moves. Moves has to stay above Sounds, because static fields are set in the order in
 * which they are written and Sounds looks up its poses at once.
 */
using System.Reflection;

namespace Content.People;

/// <summary>All people and animals, ready to be placed: "People/Vorla" and so on.</summary>
static class Cast
{
    /// <summary>The poses and clips that everybody shares, and those that levels and modes add in files named *.moves.txt.</summary>
    public static readonly Moves Moves = new(Text("poses"), Text("clips"), Resources.Texts(typeof(Cast).Assembly, ".moves.txt"));

    /// <summary>
    /// Hands out the one shared instance under a resource name, so a change to it is seen by all
    /// who use it.
    /// </summary>
    [Resource("People/Moves")]
    static Moves AllMoves() => Moves;

    /// <summary>The shape of the mouth for each sound of speech.</summary>
    public static readonly Dictionary<char, Pose> Sounds = "_aeouf".ToDictionary(
        sound => sound,
        sound => Moves.Pose("say_" + (sound == '_' ? 'm' : sound))
    );

    /// <summary>
    /// The text must be embedded under exactly this name, slash included. If one that Moves needs
    /// is missing, the exception comes up at the first use of the class and leaves it unusable.
    /// </summary>
    static string Text(string name)
    {
        using var stream =
            Assembly.GetExecutingAssembly().GetManifestResourceStream($"people/{name}.txt")
            ?? throw new FileNotFoundException($"people/{name}.txt is not part of the program");
        return new StreamReader(stream).ReadToEnd();
    }

    [Template("People/Vorla")]
    static SceneObject DameVorla()
    {
        var vorla = Person("DameVorla", Vorla.Bones, new(Vorla.Model), Vorla.Dyes, Vorla.FaceShape, "vorla");
        vorla.Get<Figure>()!.HeadHeight = 0.66f;
        Mount(vorla, "DameVorlaPelvis", Bone.Hips);
        Mount(vorla, "LeftHand", Bone.LeftHand);
        // Mount returns the new object, which is how this hand gets its tag as well as its name.
        Mount(vorla, "RightHand", Bone.RightHand).Tag = "RightHand";
        Mount(vorla, "Head", Bone.Head);
        // Shares the head's bone with the mount above, but sits 0.14 along y and 0.15 along z away
        // from it.
        Mount(vorla, "FaceFront", Bone.Head, new(0, 0.14f, 0.15f));
        Mount(vorla, "FootLeft", Bone.LeftFoot);
        Mount(vorla, "FootRight", Bone.RightFoot);
        Mount(vorla, "Torso", Bone.Chest);
        Mount(vorla, "Spine", Bone.Spine);
        Mount(vorla, "SpineMiddle", Bone.Spine, new(0, 0.07f, 0));
        return vorla;
    }

    [Template("People/Jory")]
    static SceneObject TheBoy() => Child("Jory", new(Jory.Model), Jory.Dyes, Jory.FaceShape);

    [Template("People/Welna")]
    static SceneObject TheGirl() => Child("Welna", new(Welna.Model), Welna.Dyes, Welna.FaceShape);

    /// <summary>
    /// Both children use the same skeleton and the same rules, so a change to either affects them
    /// both. Only the model, the dyes and the face differ.
    /// </summary>
    static SceneObject Child(string name, Lazy<Sculpture> model, Dyes dyes, FaceShape face)
    {
        var child = Person(name, Children.Bones, model, dyes, face, "children");
        Mount(child, "LeftHand", Bone.LeftHand);
        Mount(child, "RightHand", Bone.RightHand);
        Mount(child, "Head", Bone.Head);
        return child;
    }

    [Template("People/Pudrick")]
    static SceneObject HerGuest()
    {
        var pudrick = Person("Pudrick", Pudrick.Bones, new(Pudrick.Model), Pudrick.Dyes, Pudrick.FaceShape, "pudrick");
        // The tag is not the same as the object's name, so a search by tag has to use this
        // constant.
        pudrick.Tag = Constant.TAG.Halvric;
        Mount(pudrick, "LeftHand", Bone.LeftHand);
        Mount(pudrick, "RightHand", Bone.RightHand);
        Mount(pudrick, "Head", Bone.Head);
        return pudrick;
    }

    [Template("People/Cat")]
    static SceneObject HerCat() => Person("Cat", Cat.Bones, new(Cat.Model), Cat.Dyes, Cat.FaceShape, "cat");

    [Template("People/Dog")]
    static SceneObject HerDog() => Person("Dog", Dog.Bones, new(Dog.Model), Dog.Dyes, Dog.FaceShape, "dog");

    /// <summary>The player's own arms, as he sees them. The origin is his eye, which looks along +z.</summary>
    [Template("People/Arms0")]
    static SceneObject BoysArms() => OwnArms("Jory's arms", new(Jory.Arms), Jory.Dyes);

    [Template("People/Arms1")]
    static SceneObject GirlsArms() => OwnArms("Welna's arms", new(Welna.Arms), Welna.Dyes);

    /// <summary>
    /// Unlike Person, this makes no face and uses a skeleton of its own, so the Figure is left
    /// without a Face.
    /// </summary>
    static SceneObject OwnArms(string name, Lazy<Sculpture> model, Dyes dyes)
    {
        var arms = new SceneObject(name);
        arms.Add(new SkinnedModel { Mesh = Sculpture.Later(name, model), Materials = [dyes.Cloth] });
        arms.Add(new Animator { Rules = AnimatorRules.Read("Arms", Text("arms"), Moves.Clip) });
        arms.Add(new Figure { Skeleton = Children.OwnArms });
        Mount(arms, "Torso", Bone.Spine);
        Mount(arms, "LeftShoulder", Bone.LeftShoulder);
        Mount(arms, "RightShoulder", Bone.RightShoulder);
        Mount(arms, "LeftHand", Bone.LeftHand);
        Mount(arms, "RightHand", Bone.RightHand);
        return arms;
    }

    /// <summary>The player's left leg, as he sees it himself. The origin is the ankle, and the toes point along +z.</summary>
    [Template("People/Foot0")]
    static SceneObject BoysFoot() => OwnFoot("Jory's foot", Jory.Leg, Jory.Dyes, "shorts", from: 0.31);

    [Template("People/Foot1")]
    static SceneObject GirlsFoot() => OwnFoot("Welna's foot", Welna.Leg, Welna.Dyes, "dungarees", from: 0.165);

    /// <param name="from">The height of the trousers' hem.</param>
    static SceneObject OwnFoot(string name, Action<Sculpture, int, double> leg, Dyes dyes, string trousers, double from)
    {
        // The shape is given as a function, so the leg and the trousers are not sculpted while the
        // template is being built.
        var shape = Sculpture.Later(
            name,
            new(() =>
            {
                var foot = new Sculpture();
                leg(foot, 0, 6);
                // The leg is modelled where it stands on the whole body, so the trousers need the
                // ankle's x to be centred around it.
                var x = Children.Bones.Rest[(int)Bone.LeftFoot].X;
                foot.Add(
                    Bone.LeftShin,
                    dyes.Plain(trousers),
                    m => m.Lathe(x, from, 0, [(0.036, 0.004), (0.046, 0), (0.05, 0.006), (0.056, 0.2), (0.06, 0.5)], 24)
                );
                return foot;
            })
        );
        // Moving the leg back by the ankle's rest position brings the ankle to this object's
        // origin, so that turning the object turns the leg about the ankle.
        var ankle = new SceneObject(name);
        ankle
            .Part("Leg", -Children.Bones.Rest[(int)Bone.LeftFoot])
            .Add(
                new Model
                {
                    Mesh = shape,
                    Material = dyes.Cloth,
                    CastsShadow = false,
                }
            );
        return ankle;
    }

    /// <summary>An animated body with an animated face.</summary>
    public static SceneObject Person(string name, Skeleton bones, Lazy<Sculpture> model, Dyes dyes, FaceShape shape, string rules)
    {
        var person = new SceneObject(name);
        // Body and face are taken from the same Lazy, so the model is sculpted once for both, and
        // only when one of them first needs it.
        person.Add(new SkinnedModel { Mesh = Sculpture.Later(name, model, "Body"), Materials = [dyes.Cloth] });
        person.Add(new Animator { Rules = AnimatorRules.Read(name, Text(rules), Moves.Clip) });

        var skin = Part("Face", Sculpture.Later(name + "'s face", model, "Face"), FaceMaterial);
        // Each eye starts with an empty mesh of its own. They must not share one, because the Face
        // is given them separately.
        var leftEye = Part("LeftEye", new(), FaceMaterial);
        var rightEye = Part("RightEye", new(), FaceMaterial);
        var face = skin.Object.Add(
            new Face
            {
                Shape = shape,
                Skin = skin,
                LeftEye = leftEye,
                RightEye = rightEye,
            }
        );
        // Added after the face, because the Figure needs a reference to it.
        person.Add(new Figure { Skeleton = bones, Face = face });
        return person;

        SkinnedModel Part(string part, Mesh mesh, Material material)
        {
            var made = new SceneObject(part);
            made.SetParent(person);
            return made.Add(new SkinnedModel { Mesh = mesh, Materials = [material] });
        }
    }

    /// <summary>The usual material for skin and eyes; their colours are stored in the meshes.</summary>
    public static readonly Material FaceMaterial = new("Face") { Roughness = 0.7f };

    /// <summary>
    /// Makes a child object that follows a bone. Without an offset it sits on the bone itself, and
    /// several mounts may share one bone.
    /// </summary>
    public static SceneObject Mount(SceneObject person, string name, Bone bone, Vector3 offset = default)
    {
        var mount = new SceneObject(name);
        mount.SetParent(person);
        mount.Add(new OnBone { Bone = bone, Offset = offset });
        return mount;
    }
}
