using static Whiskrun.InCatGame;

namespace Whiskrun;

/// <summary>The effect of the cat's scratch on anything within reach: balloons burst, she hops, the dog rolls onto its back.</summary>
public class BurstBallon : Component
{
    const float Seconds = 0.3f,
        Width = 1,
        Depth = 1.1f;

    /// <summary>How high the claws reach above the cat's feet, in metres.
    /// If the cat is holding the hair dryer, the hot air reaches higher.</summary>
    public const float Claws = 1;

    const float HotAir = 3;

    readonly Collider[] near = new Collider[96];
    readonly HashSet<Collider> touched = [];
    float endsAt;

    static float Height => Picker.IsBlowing ? HotAir : Claws;

    Vector3 Middle => Position + Object.Forward * (Depth / 2) + Vector3.UnitY * (Height / 2);

    public void Swipe()
    {
        endsAt = Time.Now + Seconds;
        touched.Clear();
    }

    protected override void OnFrame()
    {
        if (Time.Now >= endsAt)
            return;
        foreach (var each in near.AsSpan(0, Physics.InSphere(Middle, Height, near, ~Layers.Mask("Default"), triggers: true)))
            if (each.Tag is BalloonTag or TeacherBodyTag or DogTag && Reaches(each) && touched.Add(each))
                Scratch(each);
    }

    /// <summary>Whether a scratch would currently reach this thing.</summary>
    public bool Reaches(Collider thing)
    {
        var point = thing.Nearest(Middle);
        var local = Object.ToLocalPoint(point);
        var way = point - Cat.Head.Position;
        return MathF.Abs(local.X) <= Width / 2
            && local.Z is >= -0.1f and <= Depth
            && local.Y >= -0.3f
            && local.Y <= Height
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
