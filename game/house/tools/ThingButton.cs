/// <summary>A thing's own button, in the place of the use button. It is there while the player is near, faces the thing and has nothing better before his eyes.</summary>
public class ThingButton : Component
{
    /// Degrees to the side at which he still has it before his eyes, and at which he means it and not the door beside it.
    const float Faces = 35,
        Aims = 14;

    /// What his eyes rest on belongs to it, however large it is. Where nothing else can be used there, that is a whole open window.
    const float Around = 0.5f,
        AroundAlone = 1.1f;

    /// The thing may stand or lie that deep within a piece of furniture.
    const float Within = 0.8f;

    static readonly List<ThingButton> near = [];

    /// <summary>The middle of what offers it.</summary>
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

    /// <summary>The one that has the key while his eyes rest there.</summary>
    /// <param name="hasRival">They rest on something that can be used, too.</param>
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

    /// <summary>The degrees between where he looks and the thing. What lies at his feet he faces anyway.</summary>
    static float Off(Vector3 looks, Vector3 way, bool isLevel)
    {
        if (isLevel)
            looks.Y = way.Y = 0;
        if (way.Length() < Around)
            return 0;
        return float.RadiansToDegrees(MathF.Acos(Math.Clamp(Vector3.Dot(Vector3.Normalize(looks), Vector3.Normalize(way)), -1, 1)));
    }

    /// <summary>He can be near to a thing in the next room, or behind a wardrobe, but not reach it.</summary>
    static bool IsBehind(Vector3 eye, Vector3 way)
    {
        if (Room.At(eye) != Room.At(eye + way) && Physics.Ray(eye, way, way.Length(), Layers.Mask(Constant.LAYER.ENVIRONMENT)) != null)
            return true;
        // He reaches over a chair.
        return IsBarred(eye, way) && IsBarred(eye, way + 0.6f * Vector3.UnitY);
    }

    static bool IsBarred(Vector3 eye, Vector3 way) =>
        Physics.Ray(eye, way, way.Length(), ~Layers.Mask(Constant.LAYER.PLAYER, Constant.LAYER.SOUNDRANGE)) is { } hit
        && hit.Distance < way.Length() - Within;
}
