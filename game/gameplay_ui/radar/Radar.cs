using static InLevel;

/// <summary>A small round map that turns with the player's view, and shows up to four kinds of things around him as blips.</summary>
public class Radar : Component
{
    public enum RadarTypes
    {
        Textured,
        Round,
        Transparent,
    }

    // csharpier-ignore
    public enum RadarLocations
    {
        TopLeft, TopCenter, TopRight, BottomLeft, BottomCenter, BottomRight, Left, Center, Right, Custom, CustomRatios,
    }

    /// Seconds between searches. Searches are rare, because finding things by tag means looking through the whole house.
    const float SearchesEvery = 0.5f;

    /// Things on another floor are drawn smaller and paler, and beneath those on the player's own floor.
    const float ElsewhereSize = 0.8f,
        ElsewhereAlpha = 0.65f;

    /// A thing this many metres above or below the player is on another floor. That is more than a table's height, and less than a storey.
    const float OtherFloor = 2;

    public RadarLocations Radar_Location = RadarLocations.BottomCenter;

    /// <summary>The centre of the radar: in pixels for `Custom`, in fractions of the screen for `CustomRatios`.</summary>
    public Vector2 Radar_CustomLocation;

    public RadarTypes radarType = RadarTypes.Round;

    /// <summary>The colours of the rings.</summary>
    public Color radarBG_A = new(1, 1, 0),
        radarBG_B = new(0, 1, 1);

    [Required]
    public Picture Rdr_Texture = null!;

    public Picture? PlayerArrow;

    /// <summary>The radar's width, as a fraction of the screen's width.</summary>
    public float Size = 0.2f;

    /// <summary>Pixels per metre.</summary>
    public float ZoomLevel = 0.6f;

    /// <summary>If above 0, the radar shows everything within this many metres, whatever the level and the size of the window.</summary>
    public float metresShown;

    /// <summary>The side length of a blip, in pixels.</summary>
    public float BlipSize = 9;

    public bool Is_RdrCenterActive;
    public Color Rdr_CenterColor = Color.White;
    public string Rdr_CenterTag = "";

    public bool radarBlip1Active,
        radarBlip2Active,
        radarBlip3Active,
        radarBlip4Active;
    public Color radarBlip1Color = new(0, 0, 1),
        radarBlip2Color = new(0, 1, 0),
        radarBlip3Color = new(1, 0, 0),
        radarBlip4Color = new(1, 0, 1);
    public string radarBlip1Tag = "",
        radarBlip2Tag = "",
        radarBlip3Tag = "",
        radarBlip4Tag = "";

    /// <summary>The pictures for the four kinds of blips. Without one, a blip is a square in its own colour.</summary>
    [Required]
    public Picture radarBlip1Texture = null!,
        radarBlip2Texture = null!;

    public Picture? radarBlip3Texture,
        radarBlip4Texture;

    /// <summary>Marks at the corner of a blip for things on a higher floor, and on a lower one.</summary>
    public Picture? upstairs,
        downstairs;

    /// <summary>The map turns with the heading of this object, or of the main camera if this is null.</summary>
    public SceneObject? PlayerCamera;

    [Fresh]
    public Vector2 radar_Center;

    [Fresh]
    public SceneObject? centerObject;

    readonly ScreenMarks marks = new("Radar");
    readonly List<(SceneObject Thing, Picture? Look, Color Color)> blips = [];
    readonly List<(Vector2 At, int Blip)> shown = [];

    public int radarWidth => (int)(Size * Screen.Width);
    public int radarHeight => radarWidth;

    protected override void OnStart()
    {
        ZoomLevel = PreferenceManager.getCurrentLevel() < 10 ? 4 : 8;
        if (radarType == RadarTypes.Round)
            Rdr_Texture = CreateRoundTexture(radarWidth, radarBG_A, radarBG_B);
        Every(nameof(Search), 0, SearchesEvery);
    }

    protected override void OnDisabled() => marks.Clear();

    protected override void OnDestroyed() => marks.Destroy();

    void Search()
    {
        if (!centerObject.Exists())
            centerObject = World.WithTag(Rdr_CenterTag);
        blips.Clear();
        Find(radarBlip1Active, radarBlip1Tag, radarBlip1Texture, radarBlip1Color);
        Find(radarBlip2Active, radarBlip2Tag, radarBlip2Texture, radarBlip2Color);
        Find(radarBlip3Active, radarBlip3Tag, radarBlip3Texture, radarBlip3Color);
        Find(radarBlip4Active, radarBlip4Tag, radarBlip4Texture, radarBlip4Color);

        void Find(bool isActive, string tag, Picture? look, Color color)
        {
            if (!isActive)
                return;
            foreach (var thing in World.AllWithTag(tag))
                blips.Add((thing, look, look == null ? color : Color.White));
        }
    }

    protected override void OnLateFrame()
    {
        // The radar hides with the rest of the HUD. Its position is recalculated every frame, in case the window has been resized.
        if (HUD.Instance is { IsShown: false })
        {
            marks.Clear();
            return;
        }
        if (metresShown > 0)
            ZoomLevel = radarWidth * 0.5f / metresShown;
        setRadarLocation();
        if (radarType != RadarTypes.Transparent)
        {
            var disc = marks.Put(Rdr_Texture, radar_Center, new(radarWidth), Color.White);
            if (disc.Get<StaysUncovered>() == null)
                disc.Object.Add<StaysUncovered>();
        }
        shown.Clear();
        for (var i = 0; i < blips.Count; i++)
            if (blips[i].Thing.ActiveInScene && BlipPlace(blips[i].Thing) is { } place)
                shown.Add((place, i));
        MakeRoom();
        foreach (var (place, blip) in shown)
            if (FloorMark(blips[blip].Thing) is { } mark)
            {
                var (_, look, color) = blips[blip];
                marks.Put(look, place, new(BlipSize * ElsewhereSize), color.WithAlpha(ElsewhereAlpha));
                var corner = new Vector2(0.4f, mark == upstairs ? -0.3f : 0.3f) * BlipSize;
                marks.Put(mark, place + corner, new(BlipSize * 0.45f), Color.White);
            }
        foreach (var (place, blip) in shown)
            if (FloorMark(blips[blip].Thing) == null)
                marks.Put(blips[blip].Look, place, new(BlipSize), blips[blip].Color);
        if (Is_RdrCenterActive)
        {
            marks.Put(null, radar_Center, new(3), Rdr_CenterColor);
            if (PlayerArrow != null)
                marks.Put(PlayerArrow, radar_Center - new Vector2(0, 20), new(40), Color.White);
        }
        marks.End();
    }

    /// <summary>Moves blips that would cover each other, or the player in the centre. All others stay where they belong.</summary>
    void MakeRoom()
    {
        const int Rounds = 6;
        var ownRoom = BlipSize * 0.9f;
        for (var round = 0; round < Rounds; round++)
        for (var i = 0; i < shown.Count; i++)
        {
            var at = shown[i].At;
            at += Push(at - radar_Center, ownRoom);
            for (var j = 0; j < i; j++)
            {
                var push = Push(at - shown[j].At, BlipSize * 1.1f) / 2;
                at += push;
                shown[j] = shown[j] with { At = shown[j].At - push };
            }
            shown[i] = shown[i] with { At = at };
        }

        static Vector2 Push(Vector2 apart, float wanted)
        {
            var distance = apart.Length();
            return distance >= wanted ? default
                : distance < 0.01f ? new(0, wanted)
                : apart * (wanted / distance - 1);
        }
    }

    public void setRadarLocation()
    {
        var half = radarWidth / 2;
        int middle = Screen.Width / 2,
            right = Screen.Width - half,
            level = Screen.Height / 2,
            bottom = Screen.Height - half;
        radar_Center = Radar_Location switch
        {
            RadarLocations.TopLeft => new(half, half),
            RadarLocations.TopCenter => new(middle, half),
            RadarLocations.TopRight => new(right - 20, half + 10),
            RadarLocations.BottomLeft => new(half, bottom),
            RadarLocations.BottomCenter => new(middle, bottom),
            RadarLocations.BottomRight => new(right, bottom),
            RadarLocations.Left => new(half, level),
            RadarLocations.Center => new(middle, level),
            RadarLocations.Right => new(right, level),
            RadarLocations.Custom => Radar_CustomLocation,
            _ => Radar_CustomLocation * new Vector2(Screen.Width, Screen.Height),
        };
    }

    /// <summary>Returns the pixel position of a thing's blip; null if the thing is too far away for the map.</summary>
    public Vector2? BlipPlace(SceneObject thing)
    {
        if (!centerObject.Exists())
            return null;
        var away = centerObject.Position - thing.Position;
        if (away.Length() > (radarWidth - 2) * 0.5 / ZoomLevel)
            return null;
        var heading = (PlayerCamera ?? Camera.Main?.Object)?.Angles.Y ?? 0;
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(heading));
        return radar_Center + ZoomLevel * new Vector2(-(away.X * cos - away.Z * sin), away.X * sin + away.Z * cos);
    }

    Picture? FloorMark(SceneObject thing)
    {
        var higher = thing.Position.Y - centerObject!.Position.Y;
        return higher > OtherFloor ? upstairs
            : higher < -OtherFloor ? downstairs
            : null;
    }

    /// <summary>Draws four discs, one inside the other, on black.</summary>
    public static Picture CreateRoundTexture(int side, Color a, Color b) =>
        new(
            "radar rings",
            side,
            side,
            canvas =>
            {
                canvas.Clear(SkiaSharp.SKColors.Black);
                for (var ring = 4; ring > 0; ring--)
                {
                    using var paint = new SkiaSharp.SKPaint { Color = (ring % 2 == 0 ? a : b).ToSkia() };
                    canvas.DrawCircle(side / 2, side / 2, ring * (side / 8), paint);
                }
            }
        );
}
