/// <summary>Points at its object while the player can't see it: an icon at the edge of the screen, and an arrow towards the thing.</summary>
public class OffscreenMarker : Component
{
    /// Where on the screen's height icons stay.
    const float Highest = 0.25f,
        Lowest = 0.85f;

    public Picture? Icon,
        Arrow;
    public Color Color = new(1, 0, 0),
        IconColor = new(0, 1, 0);
    public bool IsHidden;
    public OffscreenMarkersCameraScript? instance;

    /// <summary>So many icons would fill the height of the screen.</summary>
    public float IconSize = 25;

    /// <summary>All that this marker points at; it is one of them itself.</summary>
    [Fresh]
    public List<OffscreenMarker> trackedObjects = [];

    readonly List<(Image Icon, Image Arrow)> shown = [];
    SceneObject? sheet;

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
        HideFrom(0);
    }

    protected override void OnDestroyed() => sheet?.Destroy();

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
        var count = 0;
        if (_camera is { } eye && !IsHidden)
            for (var i = trackedObjects.Count - 1; i >= 0; i--)
            {
                if (!trackedObjects[i].Exists())
                    trackedObjects.RemoveAt(i);
                else if (!IsVisible(trackedObjects[i].Object))
                    PointAt(trackedObjects[i], eye, count++);
            }
        HideFrom(count);
    }

    /// <summary>A part of it lies in the player's view, behind a wall or not.</summary>
    public bool IsVisible(SceneObject go)
    {
        if (_camera is not { } eye)
            return false;
        if (go.Get<Model>() is { } own && eye.Sees(own.WorldBounds))
            return true;
        foreach (var child in go.Children)
            if (IsVisible(child))
                return true;
        return false;
    }

    /// <summary>A point behind the player's back is mirrored to the front, so that its icon comes to the side where it lies.</summary>
    public Vector3 FixBehindCamera(Vector3 p)
    {
        if (_camera is not { } eye)
            return p;
        var ahead = Vector3.Dot(p - eye.Position, eye.Object.Forward);
        return ahead > 0 ? p
            : ahead == 0 ? p + eye.Object.Forward * 0.00001f
            : p - 2 * ahead * eye.Object.Forward;
    }

    void PointAt(OffscreenMarker marker, Camera eye, int place)
    {
        var ahead = FixBehindCamera(marker.Position);
        var seen = eye.ToScreen(ahead);
        var at = new Vector2(seen.X, seen.Y);
        var size = Screen.Height / IconSize;
        // Behind his back: the edge on that side, since an icon amid the picture would lead him the wrong way.
        if (ahead != marker.Position)
            at.X = at.X < Screen.Width / 2f ? -size : Screen.Width + size;
        var held = Vector2.Clamp(at, new(size, Highest * Screen.Height), new(Screen.Width - size, Lowest * Screen.Height));
        var (icon, arrow) = Pair(place);
        Put(icon, held, new(size), 0, marker.Icon, marker.IconColor);

        var way = at - held;
        var isAway = way.LengthSquared() > 0.001f;
        arrow.Object.Active = isAway;
        if (!isAway)
            return;
        way = Vector2.Normalize(way);
        Put(
            arrow,
            held + way * size * 0.75f,
            new(size / 4, size / 2),
            -float.RadiansToDegrees(MathF.Atan2(way.X, -way.Y)),
            marker.Arrow,
            marker.Color
        );
    }

    void Put(Image image, Vector2 pixel, Vector2 size, float turn, Picture? picture, Color color)
    {
        var canvas = sheet!.Get<Canvas>()!;
        image.Object.Active = true;
        image.Picture = picture;
        image.Color = color;
        image.Object.LocalPosition = canvas.FromPixel(pixel);
        image.Object.LocalAngles = new(0, 0, turn);
        image.Get<Rect>()!.SizeDelta = size / canvas.Scale;
    }

    (Image, Image) Pair(int place)
    {
        sheet ??= World.Place(MakeSheet());
        while (shown.Count <= place)
            shown.Add((Make("Icon"), Make("Arrow")));
        return shown[place];

        static SceneObject MakeSheet()
        {
            var sheet = new SceneObject("Off-screen markers");
            sheet.Add(new Canvas { Order = (int)SheetLayer.Markers });
            return sheet;
        }

        Image Make(string name)
        {
            var made = new SceneObject(name);
            made.Add<Rect>();
            made.SetParent(sheet, keepWorldPose: false);
            return made.Add(new Image { Stretches = true, TakesPointer = false });
        }
    }

    void HideFrom(int place)
    {
        for (var i = place; i < shown.Count; i++)
        {
            shown[i].Icon.Object.Switch(false);
            shown[i].Arrow.Object.Switch(false);
        }
    }
}
