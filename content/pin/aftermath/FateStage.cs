namespace PullTheString;

/// <summary>Shorthand for staging the joke after a lost pin puzzle: people, what they wear, and the things around them.
/// Positions are in metres from the centre of the floor.</summary>
sealed class FateStage
{
    /// <summary>The width of the picture in metres.</summary>
    public float Width { get; private set; } = 3.2f;

    const float InFront = -2,
        Behind = 1.6f,
        Farthest = 2.6f;

    /// <summary>How far behind the loser his companion stands, so that the two can be close together.</summary>
    const float Companion = 0.9f;

    SceneObject person = null!,
        shade = null!;

    /// <summary>Whatever the last call put on the stage.</summary>
    SceneObject[] newest = [];

    readonly List<(SceneObject Thing, int Until)> leaving = [];

    /// <summary>The person's size, and how far he is tipped over, in degrees.</summary>
    float size,
        lies;

    /// <param name="later">The line at the top that says how much later this is.</param>
    public FateStage(Fate fate, Characters loser, string later)
    {
        (Fate, Loses) = (fate, loser);
        Caption = Root.Sign("Later");
        Caption.Strip("Strip", 0, 0, 660, 110).Text(later, 60, 0, 0, 620, 100).Wraps = false;
        Root.Cutout(fate.Set, FateSets.Width, Farthest, FateSets.Middle);
        fate.Plays(this);
    }

    public Fate Fate { get; }
    public Characters Loses { get; }
    public SceneObject Root { get; } = new("What became of him");
    public SceneObject Caption { get; }

    /// <summary>For each moment, everything that appears or disappears.</summary>
    public List<List<SceneObject>> Beats { get; } = [];

    /// <summary>Brings the camera a little closer than usual.</summary>
    public FateStage CloseUp()
    {
        Width = 3;
        return this;
    }

    /// <summary>Everything that is added after this call appears a moment later than what was added before it.</summary>
    public FateStage Then()
    {
        Beats.Add([.. leaving.Where(one => one.Until == Beats.Count).Select(one => one.Thing)]);
        return this;
    }

    /// <summary>Makes whatever was added last disappear this many moments later.</summary>
    public FateStage For(int moments)
    {
        leaving.AddRange(newest.Select(one => (one, Beats.Count + moments - 1)));
        return this;
    }

    void Add(params SceneObject[] things)
    {
        newest = things;
        if (Beats.Count == 0)
            return;
        foreach (var thing in things)
            thing.Active = false;
        Beats[^1].AddRange(things);
    }

    // -- people: whatever is added after a person belongs to that person

    public FateStage Loser(string clip, float x = 0, float size = 1.9f, float yaw = 180, float y = 0, float depth = 0)
    {
        Person(PinPeople.LikeOf(Loses), clip, x, size, yaw, y, depth);
        person.Get<SkinnedModel>()!.Materials = [PinPeople.ClothOf(Loses)];
        return this;
    }

    public FateStage Friend(string clip, float x, float size = 1.75f, float yaw = 180, float y = 0) =>
        Person(PinPeople.LikeOf(Loses) == "Jory" ? "Welna" : "Jory", clip, x, size, yaw, y, Companion);

    public FateStage Dame(string clip, float x, float size = 1.6f, float yaw = 180, float y = 0) =>
        Person("Vorla", clip, x, size, yaw, y, Companion);

    public FateStage Ape(string clip, float x, float size = 1.6f, float yaw = 180) => Person("Gorilla", clip, x, size, yaw, 0, Companion);

    FateStage Person(string like, string clip, float x, float size, float yaw, float y, float depth = 0)
    {
        person = PinPeople.Posing(like, clip, new(x, y), size, yaw);
        person.SetParent(Root);
        person.LocalPosition += new Vector3(0, 0, depth);
        lies = 0;
        this.size = size;
        shade = StandsAt(x, y > 0 ? y : 0, 0.95f * size);
        return this;
    }

    /// <summary>Lets <see cref="Then"/> and <see cref="For"/> make the person appear and disappear, as they do with props.</summary>
    public FateStage Enters()
    {
        shade.SetParent(person);
        Add(person);
        return this;
    }

    /// <summary>Tips the person to the left, with the feet as the pivot. Somebody else should be holding him.</summary>
    public FateStage Tipped(float degrees)
    {
        lies = degrees;
        person.LocalRotation = Turn.Of(0, 0, degrees) * person.LocalRotation;
        shade.Active = false;
        return this;
    }

    /// <summary>For a person who hangs in the air: moves the shadow from the feet down to the floor.</summary>
    public FateStage Dangling()
    {
        shade.LocalPosition = shade.LocalPosition with { Y = 0.02f };
        return this;
    }

    /// <summary>Dirties the person's clothes, arms and legs. The face stays clean, so that its expression can be seen.</summary>
    public FateStage Dirty(Clinging kind, Color color, float share) => Covered(kind, color, share, static skin => skin.Name != "Face");

    /// <summary>Turns the person into a statue of this colour. Only the eyes stay alive.</summary>
    public FateStage Cast(Color metal) => Covered(Clinging.Dust, metal, 1.5f, static _ => true);

    FateStage Covered(Clinging kind, Color color, float share, Func<SkinnedModel, bool> where)
    {
        foreach (var skin in person.AllInChildren<SkinnedModel>().Where(skin => !IsEye(skin) && where(skin)))
        {
            var own = (skin.Materials.Count > 0 ? skin.Materials[0] : skin.MaterialAt(0))!.Own();
            own.Dirt = new()
            {
                Kind = kind,
                Color = color,
                Share = share,
            };
            skin.Materials = [own];
        }
        return this;
    }

    static bool IsEye(SkinnedModel skin) => skin.Name.EndsWith("Eye");

    public FateStage Dressed(Material cloth)
    {
        person.Get<SkinnedModel>()!.Materials = [cloth];
        return this;
    }

    /// <summary>Powder on the clothes, and a few smears across cheeks and nose.</summary>
    public FateStage Sooty() => Dirty(Clinging.Dust, "5B554E", 0.45f).Wears(FateClothes.Smears, 0.54f * size, y: -0.07f * size);

    // -- things

    /// <summary>Puts a picture on the person's head, and keeps it there when the head moves.</summary>
    public FateStage Wears(Picture picture, float width, float x = 0, float y = 0, bool behind = false) =>
        Along(PinPeople.FaceOf(person), picture, width, x, y, behind ? Behind - 0.3f : InFront);

    /// <summary>Puts a picture on the person's head at a given depth, for example under a hat or under the hands that hold him.</summary>
    public FateStage Tucks(Picture picture, float width, float x, float y, float depth) =>
        Along(PinPeople.FaceOf(person), picture, width, x, y, depth);

    FateStage Along(SceneObject target, Picture picture, float width, float x, float y, float depth)
    {
        var worn = Root.Part("Worn");
        worn.Add(new Follows { Target = target });
        // The picture follows the head even while it is hidden; otherwise it would be in the wrong place for a frame.
        var shown = worn.Part("Shown");
        Add(shown);
        shown.LocalAngles = new(0, 0, lies);
        Thing(shown, picture, width, new(x, y), depth).Add(new Sways { Stretch = 0.015f, Pace = 5 });
        return this;
    }

    /// <summary>Puts a thing into the person's right hand, with the fingers closed around it.</summary>
    /// <param name="gripX">Where the thing is held, in the units of its outline.</param>
    public FateStage Holds(Picture picture, float width, float gripX, float gripY, float turned = 0)
    {
        var held = Root.Part("Held");
        held.Add(new Follows { Target = person.Child("RightHand")!.Part("Grip"), Behind = 0.03f });
        var grip = Vector2.Transform(
            new Vector2(-gripX, gripY) * width / Puffed.Box,
            Matrix3x2.CreateRotation(float.DegreesToRadians(turned))
        );
        var thing = held.Cutout(picture.WithoutEdge(), width, 0, grip).Object;
        thing.LocalAngles = new(0, 0, turned);
        Add(thing);
        return this;
    }

    public FateStage Front(Picture picture, float width, float x, float y, float turned = 0, float depth = InFront - 0.2f)
    {
        Put(picture, width, x, y, depth, turned);
        return this;
    }

    public FateStage Back(Picture picture, float width, float x, float y)
    {
        // The thing is far enough behind people that they can lean back when they sit on it.
        Put(picture, width, x, y, Farthest - 0.1f);
        return this;
    }

    /// <summary>Adds something heavy that totters above somebody's head.</summary>
    public FateStage Totters(Picture picture, float width, float x, float y, float turned = 0)
    {
        Put(picture, width, x, y, InFront - 0.2f, turned).Add(new Sways { Tips = 3.5f, Pace = 6 });
        return this;
    }

    /// <summary>Adds a speech bubble centred on this place.</summary>
    public FateStage Says(string words, float x, float y)
    {
        var sign = Root.Sign("Says", new(x, y));
        Add(sign);
        sign.Strip("Strip", 0, 0, 40 + 44 * words.Length, 110).Text(words, 66, 0, 0, 400, 100).Wraps = false;
        sign.Child("Strip")!.Get<Strip>()!.HasTapes = false;
        return this;
    }

    SceneObject Put(Picture picture, float width, float x, float y, float depth, float turned = 0)
    {
        var thing = Root.Part("Thing");
        Thing(thing, picture, width, new(x, y), depth, turned);
        var foot = y - width * picture.Foot();
        if (depth < 0 && foot < 0.3f)
            StandsAt(x, foot, width * 1.1f).SetParent(thing);
        Add(thing);
        return thing;
    }

    /// <summary>A picture, with its shadow on whatever is close behind it.</summary>
    static SceneObject Thing(SceneObject parent, Picture picture, float width, Vector2 at, float depth, float turned = 0)
    {
        if (picture.Shadow() is { } shadow)
            parent.Cutout(shadow, width, depth + 0.05f, at + new Vector2(0.02f, -0.05f)).Object.LocalAngles = new(0, 0, turned);
        var thing = parent.Cutout(picture.WithoutEdge(), width, depth, at).Object;
        thing.LocalAngles = new(0, 0, turned);
        return thing;
    }

    SceneObject StandsAt(float x, float y, float width) =>
        Root.Cutout(FateSets.FloorShadow, width, Behind + 0.1f, new(x, y + 0.02f)).Object;

    /// <summary>Adds a bee, heart or bubble at each of these places.</summary>
    public FateStage Many(Picture picture, float width, params ReadOnlySpan<(float X, float Y)> places)
    {
        var all = new List<SceneObject>();
        foreach (var (x, y) in places)
        {
            var one = Root.Cutout(picture.WithoutEdge(), width, InFront - 0.3f, new(x, y)).Object;
            // The things on the right are mirrored, so that everything faces the centre.
            one.LocalScale *= new Vector3(x > 0 ? -1 : 1, 1, 1);
            one.Add(new Sways { Stretch = 0.08f, Pace = 9 + x });
            all.Add(one);
        }
        Add([.. all]);
        return this;
    }
}
