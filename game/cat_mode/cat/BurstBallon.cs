using static Whiskrun.InCatGame;

namespace Whiskrun;

/// <summary>What a scratch reaches: balloons burst, she hops, the dog rolls onto its back.</summary>
public class BurstBallon : Component
{
    const float Seconds = 0.3f,
        Width = 1,
        Depth = 1.1f;

    readonly Collider[] near = new Collider[96];
    readonly HashSet<Collider> touched = [];
    float height,
        endsAt;

    public void Swipe(float height)
    {
        this.height = height;
        endsAt = Time.Now + Seconds;
        touched.Clear();
    }

    protected override void OnFrame()
    {
        if (Time.Now >= endsAt)
            return;
        var middle = Position + Object.Forward * (Depth / 2) + Vector3.UnitY * (height / 2);
        foreach (var each in near.AsSpan(0, Physics.InSphere(middle, height, near, ~Layers.Mask("Default"), triggers: true)))
            if (each.Tag is BalloonTag or TeacherBodyTag or DogTag && Reaches(each.Nearest(middle)) && touched.Add(each))
                Scratch(each);
    }

    bool Reaches(Vector3 point)
    {
        var local = Object.ToLocalPoint(point);
        var way = point - Cat.Head.Position;
        return MathF.Abs(local.X) <= Width / 2
            && local.Z is >= -0.1f and <= Depth
            && local.Y >= -0.3f
            && local.Y <= height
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
