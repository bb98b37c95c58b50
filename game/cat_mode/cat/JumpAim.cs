using static Whiskrun.InCatGame;

namespace Whiskrun;

/// <summary>Shows where the cat would land if it jumped onto the furniture that it is looking at.</summary>
public class JumpAim : Component
{
    /// <summary>How many metres away a landing place can be.</summary>
    public const float Farthest = 2.4f;

    const float Nearest = 0.25f,
        Lowest = 0.22f,
        Highest = 1.15f;

    /// <summary>Across a gap, the cat can also jump to a place at its own height, or at most this many metres lower.</summary>
    const float Level = -0.1f;

    /// <summary>The surface must be level for this many metres around a landing place.</summary>
    const float Foothold = 0.14f;

    /// <summary>
    /// The cat can jump to a place if its gaze misses the place by less than the first number, in metres.
    /// Each metre of distance adds the second number to the miss, so that the nearer of two places is chosen.
    /// </summary>
    const float Leeway = 0.8f,
        EachMetre = 0.12f;

    /// <summary>Two points are on the same surface if their heights differ by less than this, in metres.</summary>
    const float SameHeight = 0.05f;

    const float LooksEvery = 0.1f;

    /// <summary>The directions in which to search for a landing place, in degrees to the side of straight ahead.</summary>
    static readonly float[] aside = [0, -10, 10, -20, 20];

    [Required]
    public SceneObject sign = null!;

    float lookedAt;

    /// <summary>How many metres above the cat's feet the downward search for a surface begins. That is always below the ceiling.</summary>
    float looksFrom;

    /// <summary>The place that the cat would jump onto, or null if there is only floor ahead.</summary>
    public Vector3? Place { get; private set; }

    static int Furniture => Layers.Mask("Default");

    protected override void OnFrame()
    {
        var mayJump = Ui.IsPlayed && !Cat.m_Jumping && Cat.m_CharacterController.IsGrounded && Teaching.Allows(Controls.Jump);
        if (!mayJump)
            Place = null;
        else if (Time.Now - lookedAt > LooksEvery)
        {
            lookedAt = Time.Now;
            Place = Find();
        }
        if (Place is { } place)
            sign.Position = sign.Active ? Vector3.Lerp(sign.Position, place, 0.3f) : place;
        // Whatever the cat can pick up or scratch is often just where it would land. The sign would hide it and name the wrong key.
        sign.Active = Place != null && Picker.Offered == null && !Cat.ballontrigger.ReachesAnything();
    }

    protected override void OnDisabled() => sign.Active = false;

    Vector3? Find()
    {
        const float Headroom = 0.4f;
        var ceiling = Physics.Ray(Cat.Head.Position, Vector3.UnitY, Highest + Headroom, Furniture)?.Point.Y ?? float.MaxValue;
        looksFrom = MathF.Min(Highest + Headroom, ceiling - 0.05f - Position.Y);
        Vector3? best = null;
        var least = Leeway;
        foreach (var degrees in aside)
        {
            var ahead = Vector3.Transform(Object.Forward, Turn.Yaw(degrees));
            var lowest = Lowest;
            for (var away = 0.1f; away < Farthest; away += 0.1f)
            {
                if (IsGap(ahead * away))
                    lowest = Level;
                if (
                    away > Nearest
                    && Top(ahead * away, lowest) is { } place
                    && Missed(place, away) is var missed
                    && missed < least
                    && IsLevel(place, ahead, lowest)
                    && IsOpen(place)
                )
                    (best, least) = (place, missed);
            }
        }
        return best is { } seen && seen.Y > Cat.Head.Position.Y ? NearSide(seen) : best;
    }

    /// <summary>From below, the cat can't see the top of the furniture, so it lands on the near side, in front of whatever
    /// it is looking at. If there is no room, returns the place itself.</summary>
    Vector3 NearSide(Vector3 place)
    {
        var way = (place - Position) with { Y = 0 };
        foreach (var degrees in aside)
        {
            var ahead = Vector3.Transform(Vector3.Normalize(way), Turn.Yaw(degrees));
            for (var away = Nearest; away < way.Length(); away += 0.1f)
                if (
                    Top(ahead * away, Lowest) is { } nearer
                    && MathF.Abs(nearer.Y - place.Y) < SameHeight
                    && IsLevel(nearer, ahead, Lowest)
                    && IsOpen(nearer)
                )
                    return nearer;
        }
        return place;
    }

    float Missed(Vector3 place, float away)
    {
        var way = place - Cat.Head.Position;
        return Vector3.Distance(way, Cat.Head.Forward * MathF.Max(0, Vector3.Dot(way, Cat.Head.Forward))) + away * EachMetre;
    }

    /// <summary>Whether the cat would fall if it went in this direction.</summary>
    bool IsGap(Vector3 way)
    {
        const float Over = 0.2f;
        return Physics.Ray(Position + way + Vector3.UnitY * Over, -Vector3.UnitY, Over - 2 * Level, Furniture) == null;
    }

    /// <summary>Returns the point where the cat would land in this direction, or null if there is no surface to land on.</summary>
    Vector3? Top(Vector3 way, float lowest)
    {
        var above = Position + way + Vector3.UnitY * looksFrom;
        return
            Physics.Ray(above, -Vector3.UnitY, looksFrom - lowest, Furniture) is { Normal.Y: > 0.8f } top
            && top.Point.Y <= Position.Y + Highest
            && !IsToHideIn(top.Collider.Object)
            ? top.Point
            : null;
    }

    /// The cat hides in these boxes. A jump sign on top of one would make the player jump onto it instead.
    static bool IsToHideIn(SceneObject thing)
    {
        foreach (var box in Ui.tasks.trail.boxes)
            if (box.Object == thing)
                return true;
        return false;
    }

    bool IsLevel(Vector3 place, Vector3 ahead, float lowest)
    {
        var way = (place - Position) with { Y = 0 };
        var beside = Vector3.Cross(Vector3.UnitY, ahead);
        return IsSame(way - ahead * Foothold)
            && IsSame(way + ahead * Foothold)
            && IsSame(way - beside * Foothold)
            && IsSame(way + beside * Foothold);

        bool IsSame(Vector3 to) => Top(to, lowest) is { } other && MathF.Abs(other.Y - place.Y) < SameHeight;
    }

    /// <summary>Whether the cat's whole body fits through on the way up and then across to the place.</summary>
    bool IsOpen(Vector3 place)
    {
        // A cat that stands right at the furniture touches it, and must still be able to jump.
        const float Touching = 0.02f,
            OverTheEdge = 0.25f;
        var walker = Cat.m_CharacterController;
        var body = walker.Radius - Touching;
        var feet = Position with { Y = MathF.Max(place.Y, Position.Y) };
        var way = (place - feet) with { Y = 0 };
        Vector3 low = feet + Vector3.UnitY * OverTheEdge,
            high = feet + Vector3.UnitY * (walker.Height - body);
        return Physics.SphereSweep(Cat.Head.Position, body, Vector3.UnitY, MathF.Max(0, high.Y - Cat.Head.Position.Y), Furniture) == null
            && Physics.SphereSweep(low, body, way, way.Length(), Furniture) == null
            && Physics.SphereSweep(high, body, way, way.Length(), Furniture) == null;
    }
}
