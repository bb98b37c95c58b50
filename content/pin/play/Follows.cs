namespace PullTheString;

/// <summary>Keeps a thing, such as a hat, at somebody's face or hand without turning it along.</summary>
sealed class Follows : Component
{
    /// <summary>The person to follow if <see cref="Target"/> is null.</summary>
    public Characters Who;
    public SceneObject? Target;

    /// <summary>Metres to the side, towards the centre of the board.</summary>
    public float Aside;

    /// <summary>Metres behind the target; if null, the thing stays in the plane of the board.</summary>
    public float? Behind;

    protected override void OnStart() => OnLateFrame();

    protected override void OnLateFrame()
    {
        var face = (Target ??= PinPeople.FaceOf(References.Person(Who))).Position;
        var side = Target.Parent!.Parent!.Position.X > 1.6f ? -1 : 1;
        Object.MoveTo(new(face.X + Aside * side, face.Y, Behind is { } behind ? face.Z + behind : 0), Quaternion.Identity);
    }
}
