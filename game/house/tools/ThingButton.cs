/// <summary>A thing's own button, which takes the place of the use button.
/// It is shown while the player is near, faces the thing and isn't looking at anything better.</summary>
public class ThingButton : Component
{
    /// How many degrees past the thing the player can look and still get its button.
    /// The first number is for when there is nothing else to use, the second for when there is.
    const float Faces = 35,
        Aims = 14;

    /// A player who looks at a point this many metres from the thing counts as looking at the thing.
    /// The second number applies when nothing else can be used there, and covers a whole open window.
    const float Around = 0.5f,
        AroundAlone = 1.1f;

    /// A thing that is up to this many metres inside a piece of furniture can still be reached.
    const float Within = 0.8f;

    static readonly List<ThingButton> near = [];

    /// <summary>The centre of the thing that offers the button.</summary>
    Vector3 Place =>
        InParents<Canvas>()!.Object.Parent is var thing && thing!.Get<Collider>() is { } around
            ? around.WorldBounds.Center
            : thing.Position;

    protected override void OnEnabled()
    {
        near.Add(this);
        InParents<Canvas>()!.Enabled = false;
    }

    protected override void OnDisabled() => near.Remove(this);

    protected override void OnFrame() => InParents<Canvas>()!.Enabled = HUD.Eyes?.GivesWayTo(this) == true;

    /// <summary>Returns the button that the E key presses while the player is looking at this point.</summary>
    /// <param name="hasRival">True if he is looking at something else that can be used.</param>
    public static ThingButton? Before(Vector3 seen, bool hasRival)
    {
        if (near.Count == 0 || Camera.Main is not { } eye)
            return null;
        ThingButton? best = null;
        var (least, around) = hasRival ? (Aims, Around) : (Faces, AroundAlone);
        foreach (var button in near)
        {
            var place = button.Place;
            var way = place - eye.Position;
            var off = Vector3.Distance(seen, place) < around ? 0 : Off(eye.Object.Forward, way, isLevel: !hasRival);
            if (off >= least || IsBehind(eye.Position, way))
                continue;
            least = off;
            best = button;
        }
        return best;
    }

    /// <summary>Returns the angle, in degrees, between the direction that the player is looking in and the direction of the thing;
    /// 0 if the thing is at his feet.</summary>
    static float Off(Vector3 looks, Vector3 way, bool isLevel)
    {
        if (isLevel)
            looks.Y = way.Y = 0;
        if (way.Length() < Around)
            return 0;
        return float.RadiansToDegrees(MathF.Acos(Math.Clamp(Vector3.Dot(Vector3.Normalize(looks), Vector3.Normalize(way)), -1, 1)));
    }

    /// <summary>Returns whether something is in the way, such as a wall or a wardrobe,
    /// so that the player is near but can't reach the thing.</summary>
    static bool IsBehind(Vector3 eye, Vector3 way)
    {
        if (Room.At(eye) != Room.At(eye + way) && Physics.Ray(eye, way, way.Length(), Layers.Mask(Constant.LAYER.ENVIRONMENT)) != null)
            return true;
        // Something low, such as a chair, isn't in the way, because he can reach over it.
        return IsBarred(eye, way) && IsBarred(eye, way + 0.6f * Vector3.UnitY);
    }

    static bool IsBarred(Vector3 eye, Vector3 way) =>
        Physics.Ray(eye, way, way.Length(), ~Layers.Mask(Constant.LAYER.PLAYER, Constant.LAYER.SOUNDRANGE)) is { } hit
        && hit.Distance < way.Length() - Within;
}
