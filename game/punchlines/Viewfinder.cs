/// <summary>Puts its camera where a shot can be seen well: the whole head and all objects in view,
/// nothing in front of them, no wall in the way.</summary>
/// <remarks>Once the camera is in place, it turns and widens its view so that nothing leaves it,
/// and looks for a new position when the head gets hidden.</remarks>
public partial class Viewfinder : Component
{
    const float UsualView = 36,
        WidestView = 80,
        Margin = 1.14f,
        MarginAtLast = 1.09f,
        ComesCloserFor = 1.6f,
        SetUp = 0.6f;

    /// <summary>True if punchlines on the actor that carries this camera use it by default.</summary>
    public bool isForPunchlines = true;

    /// <summary>If true, the camera avoids filming through glass, which would blur a small view.</summary>
    public bool shunsGlass;

    Shot? shot;
    SceneObject body = null!,
        stage = null!;
    Figure? figure;

    Vector3 place,
        aim;
    float view,
        shake,
        flashFades;
    Image? flash;
    SceneObject? usualSubject;

    /// The strength of the light on the stage: weaker during the set-up, full from the first blow on.
    float stageLight;

    /// <summary>The fraction of the screen's height that is kept free at the bottom for a caption, until the end of the film.</summary>
    public float ClearBelow { get; set; }

    /// The fraction of the screen's height that is currently kept free for the caption. It rises gently to `ClearBelow`.
    float below;

    /// <summary>True if the shot allows a view from either side and the mirrored one was chosen.</summary>
    public bool IsMirrored { get; private set; }

    Camera Camera => field ??= Get<Camera>()!;

    /// <summary>Creates a new camera for the whole window, switched off at first.</summary>
    public static Viewfinder Make(SceneObject under)
    {
        var made = new SceneObject("Punchline camera") { Active = false };
        // The player's arms, as he sees them himself, are meant for his own camera only.
        made.Add(new Camera { Order = 6, LayerMask = ~Layers.Mask(Constant.LAYER.PLAYERVISIBLELAYER) });
        made.SetParent(under);
        return made.Add<Viewfinder>();
    }

    /// <summary>Cuts to a view of a body at once.</summary>
    public void Show(Shot wanted, SceneObject of, Punchline? film = null)
    {
        var isFirst = shot == null;
        if (isFirst)
        {
            usualSubject = Camera.Subject;
            IsMirrored = false;
            stageLight = SetUp;
            ClearBelow = below = 0;
        }
        changeOfSides = isFirst ? 0.7f : 3;
        Camera.Subject = null;
        Camera.FillLight = 1.2f;
        shot = wanted;
        body = of;
        stage = film?.Object ?? of;
        figure = of.InChildren<Figure>();
        isPlaced = false;
        bones.Clear();
        things.Clear();
        foreach (var role in wanted.things)
        {
            var found = role.IsPlace ? null : role.Find(film?.Actor ?? of);
            things.Add((role, found, role.bone == Bone.Count ? found?.AllInChildren<Model>() ?? [] : []));
        }
        if (figure != null)
            foreach (
                var bone in (ReadOnlySpan<Bone>)
                    [Bone.Head, Bone.Hair, Bone.Chest, Bone.Hips, Bone.LeftFoot, Bone.RightFoot, Bone.LeftHand, Bone.RightHand]
            )
                bones[bone] = Role.Mount(figure, bone);
        if (!isFirst)
            return;
        // Positions the camera now, because it may have been switched on too late for the `OnLateFrame` of this step.
        // Otherwise, the first frame would be drawn from the wrong position. The next step chooses a position again.
        OnLateFrame();
        isPlaced = false;
    }

    public void Shake(float degrees)
    {
        shake = degrees;
        stageLight = 1;
    }

    public void Flash(Color color, float seconds)
    {
        stageLight = 1;
        flash ??= MakeFlash();
        flash.Color = color;
        flash.Object.Active = true;
        flashFades = color.A / seconds;
    }

    Image MakeFlash()
    {
        SceneObject sheet = new("Flash"),
            light = new("Light");
        sheet.Add(new Canvas { Order = (int)SheetLayer.Overlay });
        light.Add(
            new Rect
            {
                AnchorMin = Vector2.Zero,
                AnchorMax = Vector2.One,
                SizeDelta = default,
            }
        );
        light.SetParent(sheet, keepWorldPose: false);
        var image = light.Add(new Image { TakesPointer = false });
        World.Place(sheet);
        return image;
    }

    protected override void OnDisabled()
    {
        if (shot != null)
        {
            Camera.Subject = usualSubject;
            Camera.Stages = Camera.RimLight = 0;
        }
        shot = null;
        if (flash.Exists())
            flash.Object.Active = false;
    }

    // -- in each step, after the bodies have been posed

    protected override void OnLateFrame()
    {
        if (flash is { IsRunning: true })
        {
            flash.Color = flash.Color.WithAlpha(MathF.Max(0, flash.Color.A - flashFades * Time.Delta));
            flash.Object.Active = flash.Color.A > 0;
        }
        if (shot == null || !body.Exists() || !Camera.Enabled)
            return;
        Measure();
        if (balls.Count == 0)
            return;
        if (!isPlaced || GotHidden())
            FindPlace();
        Follow();

        shake *= MathF.Exp(-6 * Time.Delta);
        var jolt = new Vector3(MathF.Sin(Time.Now * 71), MathF.Sin(Time.Now * 53 + 1), MathF.Sin(Time.Now * 43 + 2)) * shake * 0.5f;
        jolt.X += Degrees(below * Slope(view)) / 2;
        jolt.Y -= Degrees(shot.clearOnTheLeft * WholeAspect * Slope(view)) / 2;
        Object.MoveTo(place, Turn.Towards(aim - place) * Turn.Of(jolt));
        Camera.FieldOfView = view;
        LightStage();
    }

    /// <summary>Puts a rim of light around her, and makes everything behind the subject blurred and dark,
    /// even more so from the first blow on.</summary>
    void LightStage()
    {
        var farthest = 0f;
        foreach (var ball in balls)
            if (ball.Weight > 0)
                farthest = MathF.Max(farthest, Vector3.Dot(ball.At - place, Object.Forward) + ball.Radius);
        Camera.SharpUntil = farthest;
        Camera.Focus =
            figure != null && shot!.framing != Framing.Things
                ? Vector3.Dot(balls[0].At - place, Object.Forward) + balls[0].Radius
                : farthest;
        Camera.Stages = float.Lerp(Camera.Stages, stageLight, Camera.Stages == 0 ? 1 : Share(5));
        Camera.RimLight = Camera.Stages * 2.2f;
    }

    // -- keeping everything in view

    float WholeAspect => Camera.Target is { } picture ? (float)picture.Width / picture.Height : (float)Screen.Width / Screen.Height;

    /// <summary>The aspect ratio of the part of the screen that the shot may fill.</summary>
    float Aspect => WholeAspect * (1 - shot!.clearOnTheLeft);

    void Follow()
    {
        if (
            shot!.travels
            && Vector3.Lerp(place, Middle() + fromMiddle, Share(6)) is var moved
            && sight.IsFree(place, moved + Vector3.Normalize(moved - place + new Vector3(1e-6f)) * 0.2f)
        )
            place = moved;
        below = float.Lerp(below, ClearBelow, Share(7));
        var (wantedAim, wantedView) = Frame();
        aim = Vector3.Lerp(aim, wantedAim, Share(7));
        view = float.Lerp(view, wantedView, Share(wantedView > view ? 9 : 1.1f));
        // However fast an object flies, it stays in view.
        view = Math.Clamp(MathF.Max(view, Needed()), 8, WidestView);
    }

    static float Share(float speed) => 1 - MathF.Exp(-speed * Time.Delta);

    static float Slope(float degrees) => MathF.Tan(degrees * MathF.PI / 360);

    static float Degrees(float slope) => MathF.Atan(slope) * 360 / MathF.PI;

    /// <summary>The edges of all spheres as the camera currently sees them, as slopes: left, bottom, right, top.</summary>
    Vector4 Edges()
    {
        var toOwn = Quaternion.Inverse(Turn.Towards(aim - place));
        Vector2 least = new(float.MaxValue),
            most = new(float.MinValue);
        foreach (var ball in balls)
        {
            var seen = Vector3.Transform(ball.At - place, toOwn);
            var depth = MathF.Max(0.2f, seen.Z);
            least = Vector2.Min(least, new Vector2(seen.X - ball.Radius, seen.Y - ball.Radius) / depth);
            most = Vector2.Max(most, new Vector2(seen.X + ball.Radius, seen.Y + ball.Radius) / depth);
        }
        return new(least, most.X, most.Y);
    }

    /// <summary>Returns where to look, and how wide the view must be, to have everything centred.</summary>
    (Vector3 Aim, float View) Frame()
    {
        var edges = Edges();
        var middle = new Vector3((edges.X + edges.Z) / 2, (edges.Y + edges.W) / 2, 1) * Vector3.Distance(aim, place);
        // The view is widened for the caption only if the shot doesn't leave enough space for it anyway.
        var upright = MathF.Max(1, 1 / (1 - below) / shot!.room);
        var half = MathF.Max((edges.Z - edges.X) / 2 / Aspect, (edges.W - edges.Y) / 2 * upright);
        var ahead = Vector3.Normalize(Vector3.Transform(middle, Turn.Towards(aim - place))) * fromMiddle.Length();
        // The camera creeps closer during the shot, so that the view is never quite still.
        var closer = MathF.Min(1, (Time.Now - placedAt) / ComesCloserFor);
        return (place + ahead, Degrees(half * float.Lerp(Margin, MarginAtLast, closer) * shot.room));
    }

    float Needed()
    {
        var edges = Vector4.Abs(Edges());
        return Degrees(MathF.Max(MathF.Max(edges.X, edges.Z) / Aspect, MathF.Max(edges.Y, edges.W) / (1 - below)));
    }

    /// <summary>The fraction of the face that can't be seen at the moment, because it is hidden or out of view;
    /// 0 if the shot shows only objects.</summary>
    public float FaceMissing()
    {
        if (shot is null or { framing: Framing.Things } || !isPlaced)
            return 0;
        return Needed() > WidestView + 10 ? 1 : Hidden(place, balls[0]);
    }
}
