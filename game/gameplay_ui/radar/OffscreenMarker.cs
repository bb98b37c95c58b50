/// <summary>Points at its object while the player can't see it.
/// It shows an icon at the edge of the screen, with an arrow towards the object.</summary>
public class OffscreenMarker : Component
{
    /// Icons stay between these heights, measured from the top, as fractions of the screen's height.
    const float Highest = 0.25f,
        Lowest = 0.85f;

    /// The distances from an icon's centre to the nearest widget and to the centre of the arrow, as multiples of the icon's size.
    /// The arrow and the rim of a button have to fit in between.
    const float FromWidgets = 1,
        ArrowFromMiddle = 0.62f;

    [Required]
    public Picture Icon = null!,
        Arrow = null!;

    public Color Color = new(1, 0, 0),
        IconColor = new(0, 1, 0);
    public bool IsHidden;

    /// <summary>True if the icon shows an arrow that points down.
    /// It is then turned, so that it points out of the picture to the object's side.</summary>
    public bool IsIconAnArrow;

    /// <summary>True while the person that this marks is faded, because he or she is right at the camera.
    /// The marker then points down, behind the player.</summary>
    public bool IsFaded;

    /// <summary>The place to point to, or null for the object's own position.</summary>
    public Vector3? Place;
    public OffscreenMarkersCameraScript? instance;

    /// <summary>How many icons would fill the height of the screen.</summary>
    public float IconSize = 25;

    /// <summary>The markers whose objects this one points at: itself, and any others that have been registered with it.</summary>
    [Fresh]
    public List<OffscreenMarker> trackedObjects = [];

    /// <summary>The collider of a person's body.
    /// The person counts as seen while the centre of this collider is in view, because the box around the limbs is far too wide.</summary>
    public Collider? Upright;

    readonly ScreenMarks marks = new("Off-screen markers");

    static Camera? _camera => Camera.Main;

    protected override void OnStart()
    {
        instance = OffscreenMarkersCameraScript.Instance;
        Register(this);
    }

    protected override void OnEnabled() => TellCamera(isHidden: false);

    protected override void OnDisabled()
    {
        TellCamera(isHidden: true);
        marks.Clear();
    }

    protected override void OnDestroyed() => marks.Destroy();

    void TellCamera(bool isHidden)
    {
        if (instance.Exists())
            instance.IsHidden = isHidden;
    }

    public void Register(OffscreenMarker om)
    {
        if (trackedObjects.Contains(om))
            Log.Warn($"{om} is tracked already");
        else
            trackedObjects.Add(om);
    }

    public void InitOffscreenMarker(string color, string IconColor)
    {
        Color = FromHex(color);
        this.IconColor = FromHex(IconColor);
    }

    public static Color FromHex(string hex) => Color.Parse(hex) ?? Color.White;

    protected override void OnLateFrame()
    {
        if (_camera is { } eye && !IsHidden && HUD.Instance is not { IsShown: false })
            for (var i = trackedObjects.Count - 1; i >= 0; i--)
            {
                if (!trackedObjects[i].Exists())
                    trackedObjects.RemoveAt(i);
                else if (
                    trackedObjects[i].IsFaded
                    || !(trackedObjects[i].Upright is { } body ? SeesMiddle(eye, body) : IsVisible(trackedObjects[i].Object))
                )
                    PointAt(trackedObjects[i], eye);
            }
        marks.End();
    }

    /// <summary>Whether any part of the object is in the player's view, even behind a wall.</summary>
    public bool IsVisible(SceneObject go)
    {
        if (_camera is not { } eye)
            return false;
        if (go.Get<Model>() is { } own && eye.Sees(own.WorldBounds))
            return true;
        if (go.Get<Canvas>() is { InWorld: true } && eye.Sees(new(go.Position, go.Position)))
            return true;
        foreach (var child in go.Children)
            if (IsVisible(child))
                return true;
        return false;
    }

    static bool SeesMiddle(Camera eye, Collider body)
    {
        var bounds = body.WorldBounds;
        var middle = bounds.Center;
        return eye.Sees(new(middle with { Y = bounds.Min.Y }, middle with { Y = bounds.Max.Y }));
    }

    /// <summary>Mirrors a point behind the player's back to the front, so that its icon appears on the correct side.</summary>
    public Vector3 FixBehindCamera(Vector3 p)
    {
        if (_camera is not { } eye)
            return p;
        var ahead = Vector3.Dot(p - eye.Position, eye.Object.Forward);
        return ahead > 0 ? p
            : ahead == 0 ? p + eye.Object.Forward * 0.00001f
            : p - 2 * ahead * eye.Object.Forward;
    }

    /// The icons that all markers have placed in this step, and the widgets that icons must not cover.
    static readonly List<(Vector2 At, float Size)> taken = [];
    static readonly List<(Vector2 Middle, Vector2 Size)> widgets = [];
    static int takenInStep;

    /// Neighbouring icons can overlap by this many pixels, so that rounding errors don't push them apart.
    const float Touch = 0.5f;

    /// <summary>Moves an icon that would cover a widget or another icon.</summary>
    public static Vector2 MakeRoom(Vector2 at, float size)
    {
        if (takenInStep != Time.Step)
        {
            taken.Clear();
            widgets.Clear();
            foreach (var each in StaysUncovered.Running)
                if (WidgetLayer.PlaceOf(each.Object) is { } place)
                    widgets.Add(place);
        }
        takenInStep = Time.Step;
        at = BesideWidgets(at, size);
        var (across, down) = (at.X < Screen.Width / 2f ? 1 : -1, at.Y < Screen.Height / 2f ? 1 : -1);
        for (var i = 0; i < taken.Count; i++)
        {
            var apart = (size + taken[i].Size) / 2;
            if (Vector2.Distance(at, taken[i].At) >= apart - Touch)
                continue;
            // Moves the icon towards the centre of the screen and beyond, or sideways if a widget is in the way.
            var next = new Vector2(at.X, taken[i].At.Y + down * apart);
            at = BesideWidgets(next, size) == next ? next : at with { X = taken[i].At.X + across * apart };
            // The new place may be taken too.
            i = -1;
        }
        taken.Add((at, size));
        return at;
    }

    /// <summary>Moves an icon below the widgets in the upper half of the screen, and above those in the lower half.</summary>
    static Vector2 BesideWidgets(Vector2 at, float size)
    {
        var below = Past(at, size, 1);
        var free = Past(below, size, -1);
        // If the gap between the upper and the lower widgets is too small for the icon, the icon goes beside the lower ones.
        return Past(free, size, 1) == free ? free : Aside(below, size);
    }

    /// <summary>Moves an icon towards the centre of the screen until it covers no widget.</summary>
    static Vector2 Aside(Vector2 at, float size)
    {
        var inwards = at.X < Screen.Width / 2f ? 1 : -1;
        for (var i = 0; i < widgets.Count; i++)
        {
            var (middle, room) = (widgets[i].Middle, widgets[i].Size / 2 + new Vector2(size * FromWidgets));
            var away = Vector2.Abs(at - middle);
            if (away.X >= room.X - Touch || away.Y >= room.Y - Touch)
                continue;
            at.X = middle.X + inwards * room.X;
            i = -1;
        }
        return at;
    }

    /// <param name="down">1 moves the icon down past the widgets in the upper half, -1 up past those in the lower half.</param>
    static Vector2 Past(Vector2 at, float size, int down)
    {
        for (var i = 0; i < widgets.Count; i++)
        {
            var (middle, room) = (widgets[i].Middle, widgets[i].Size / 2 + new Vector2(size * FromWidgets));
            var away = Vector2.Abs(at - middle);
            if (middle.Y < Screen.Height / 2f != down > 0 || away.X >= room.X || away.Y >= room.Y - Touch)
                continue;
            at.Y = middle.Y + down * room.Y;
            i = -1;
        }
        return at;
    }

    /// Returns the direction to a place as seen from above, where up is the direction that the player is looking in.
    static Vector2 Bearing(Vector3 place, Camera eye)
    {
        var seen = Vector3.Transform(place - eye.Position, Quaternion.Inverse(eye.Object.Rotation));
        return new(seen.X, -seen.Z);
    }

    void PointAt(OffscreenMarker marker, Camera eye)
    {
        var place = marker.Place ?? marker.Position;
        var ahead = FixBehindCamera(place);
        var seen = eye.ToScreen(ahead);
        var at = new Vector2(seen.X, seen.Y);
        var size = Screen.Height / IconSize;
        // The icon of a thing behind the player goes to the edge on that side; in the centre it would lead him the wrong way.
        if (ahead != place)
            at.X = at.X < Screen.Width / 2f ? -size : Screen.Width + size;
        else if (marker.IsFaded)
            at.Y = Screen.Height + size;
        var held = Vector2.Clamp(at, new(size, Highest * Screen.Height), new(Screen.Width - size, Lowest * Screen.Height));
        held = MakeRoom(held, size);
        var icon = marks.Put(marker.Icon, held, new(size), marker.IconColor);

        var way = at - held;
        // The arrow points to the side that the thing is on, even if the icon had to move.
        // For a thing behind the player, it turns like a compass needle, unless the icon is an arrow:
        // a big arrow that pointed down would seem to mean the floor.
        if (ahead != place && !marker.IsIconAnArrow)
            way = Bearing(place, eye);
        else if (at.X < 0 || at.X > Screen.Width)
            way.Y = 0;
        if (way.LengthSquared() <= 0.001f)
            return;
        way = Vector2.Normalize(way);
        var turn = -float.RadiansToDegrees(MathF.Atan2(way.X, -way.Y));
        if (marker.IsIconAnArrow)
            icon.Object.LocalAngles = new(0, 0, turn + 180);
        marks.Put(marker.Arrow, held + way * size * ArrowFromMiddle, new(size / 4, size / 2), marker.Color, turn);
    }
}
