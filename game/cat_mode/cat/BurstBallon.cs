using static Whiskrun.InCatGame;

namespace Whiskrun;

/// <summary>The effect of the cat's scratch on anything within reach: balloons burst, she hops, the dog rolls onto its back.</summary>
public class BurstBallon : Component
{
    const float Seconds = 0.3f,
        Width = 1,
        ClawsAhead = 1.1f,
        SeenToMiss = 5;

    /// <summary>How high the claws reach above the cat's feet, in metres. The hot air of the hair dryer reaches higher, and further ahead.</summary>
    public const float Claws = 1;

    const float HotAir = 3;

    /// <summary>How far ahead the hot air bursts balloons, in metres.</summary>
    public const float HotAirAhead = 2;

    readonly Collider[] near = new Collider[96];
    readonly HashSet<Collider> touched = [];
    float endsAt;
    bool isSwiping;

    /// The task during which the scratch began. If the scratch completes that task, it ends there. Otherwise it would also hit
    /// the next task's things, which may appear within its reach.
    Tasks? task;

    /// How high and how far ahead the cat reaches. Hot air harms nothing but balloons.
    static (float Height, float Depth) Room(bool isBalloon) => isBalloon && Picker.IsBlowing ? (HotAir, HotAirAhead) : (Claws, ClawsAhead);

    Vector3 Middle(Vector3 ahead, (float Height, float Depth) room) =>
        Position + ahead * (room.Depth / 2) + Vector3.UnitY * (room.Height / 2);

    const string TooFar = "Come closer!";

    public void Swipe()
    {
        Ui.toast.Withdraw(TooFar);
        isSwiping = true;
        endsAt = Time.Now + Seconds;
        task = ThisLevel.Current;
        touched.Clear();
    }

    protected override void OnFrame()
    {
        if (!isSwiping || task != ThisLevel.Current)
            return;
        if (Time.Now >= endsAt)
        {
            isSwiping = false;
            if (touched.Count == 0 && (IsSheTooFarAhead || World.FindAll<Balloon>().Exists(static balloon => balloon.IsTooFarAhead)))
                Say(TooFar);
            return;
        }
        foreach (var each in Near())
            if (IsWithinReach(each) && touched.Add(each))
                Scratch(each);
    }

    /// Whether the cat has to scratch her, and sees her, but is too far away.
    static bool IsSheTooFarAhead =>
        ThisLevel.Current is { kind: TaskKind.ScratchTeacher }
        && HintTrail.SeesHer
        && Vector3.Distance(Teacher.Position, Cat.Position) < SeenToMiss;

    ReadOnlySpan<Collider> Near()
    {
        var room = Room(isBalloon: true);
        return near.AsSpan(0, Physics.InSphere(Middle(Object.Forward, room), room.Height, near, ~Layers.Mask("Default"), triggers: true));
    }

    bool IsWithinReach(Collider thing) => thing.Tag is BalloonTag or TeacherBodyTag or DogTag && Reaches(thing);

    /// <summary>Whether a scratch would currently have an effect on anything.</summary>
    public bool ReachesAnything()
    {
        foreach (var each in Near())
            if (IsWithinReach(each))
                return true;
        return false;
    }

    /// <summary>Whether a scratch would currently reach this thing.</summary>
    public bool Reaches(Collider thing) => Reaches(thing, Object.Forward);

    /// <summary>Whether a scratch would reach this thing if the cat turned to it.</summary>
    public bool ReachesAfterTurning(Collider thing)
    {
        var way = (thing.WorldBounds.Center - Position) with { Y = 0 };
        return Reaches(thing) || way != default && Reaches(thing, Vector3.Normalize(way));
    }

    bool Reaches(Collider thing, Vector3 ahead)
    {
        var room = Room(thing.Tag == BalloonTag);
        var point = thing.Nearest(Middle(ahead, room));
        var fromFeet = point - Position;
        var way = point - Cat.Head.Position;
        return MathF.Abs(Vector3.Dot(fromFeet, Vector3.Cross(Vector3.UnitY, ahead))) <= Width / 2
            && Vector3.Dot(fromFeet, ahead) >= -0.1f
            && Vector3.Dot(fromFeet, ahead) <= room.Depth
            && fromFeet.Y >= -0.3f
            && fromFeet.Y <= room.Height
            && Physics.Ray(Cat.Head.Position, way, way.Length(), Layers.Mask("Default")) == null;
    }

    static void Scratch(Collider thing)
    {
        if (thing.Tag == BalloonTag)
            thing.InParents<Balloon>()!.Burst();
        else if (thing.Tag == DogTag)
            Dog.Flip();
        else
            Teacher.Scratched();
    }
}
