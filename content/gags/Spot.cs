using Content.HouseParts;

namespace Content.Gags;

/// <summary>
/// A place, and the direction in which it faces. A name such as "bedroom/vanity" converts to a spot, and so do three numbers.
/// </summary>
readonly record struct Spot(Vector3 At, float Yaw = 0)
{
    public static implicit operator Spot(string name) => House.Spot(name) is var (at, yaw) ? new(at, yaw) : default;

    public static implicit operator Spot(Vector3 at) => new(at);

    public static implicit operator Spot((double X, double Y, double Z) at) => new(new((float)at.X, (float)at.Y, (float)at.Z));

    public static implicit operator Role(Spot spot) => spot.Around(0.35);

    /// <summary>This place moved by these distances in metres, relative to the direction in which it faces.</summary>
    public Spot Shifted(double right, double up, double ahead) =>
        this with
        {
            At = At + Vector3.Transform(new((float)right, (float)up, (float)ahead), Turn.Yaw(Yaw)),
        };

    public Spot Ahead(double metres) => Shifted(0, 0, metres);

    public Spot Aside(double metres) => Shifted(metres, 0, 0);

    public Spot Up(double metres) => Shifted(0, metres, 0);

    public Spot Turned(double degrees) => this with { Yaw = Yaw + (float)degrees };

    public Spot Facing(double yaw) => this with { Yaw = (float)yaw };

    public Spot Facing(Spot other) => this with { Yaw = Turn.PitchYaw(other.At - At).Yaw };

    /// <summary>The floor below this place.</summary>
    public Spot Floor => this with { At = At with { Y = (float)(Math.Floor((At.Y + 0.1) / Plan.StoreyHeight) * Plan.StoreyHeight) } };

    /// <summary>A place on the floor in front of this one, facing it.</summary>
    public Spot Before(double metres = 0.7) => Floor.Ahead(metres).Turned(180);

    /// <summary>Where she stands just before she sits down on this seat.</summary>
    public Spot Seat => Floor.Ahead(0.4);

    /// <summary>A sphere of this radius around the spot, for a camera to frame.</summary>
    public Role Around(double metres) =>
        new()
        {
            at = At,
            yaw = Yaw,
            radius = (float)metres,
        };

    public SceneObject Put(SceneObject thing)
    {
        thing.LocalPosition = At;
        thing.LocalRotation = Turn.Yaw(Yaw);
        return thing;
    }
}
