/// <summary>Puts its camera where a shot can be seen: the whole head and the things in the picture, nothing in front of them, no wall in the way.</summary>
/// <remarks>Once it stands, it turns and widens its view so that nothing leaves the picture, and looks for a new place when the head gets hidden.</remarks>
public class Viewfinder : Component
{
    const float UsualView = 36,
        WidestView = 80,
        Margin = 1.14f,
        MarginAtLast = 1.05f,
        ComesCloserFor = 1.6f,
        Reach = 7,
        LooksEvery = 0.2f,
        LooksOnTheWayEvery = 0.07f,
        StaysFor = 0.5f,
        ChangeOfSides = 0.7f;

    /// <summary>A ball that must be in the picture. What has weight must not be hidden either.</summary>
    readonly record struct Ball(Vector3 At, float Radius, float Weight = 0, SceneObject? Of = null);

    /// <summary>A way to depart from the view that was asked for, and how much that is minded.</summary>
    readonly record struct Choice(float Aside, float Higher, float Distance, float Cost);

    static readonly Choice[] choices =
    [
        .. (
            from aside in Enumerable.Range(-11, 24).Select(i => i * 15f)
            from higher in new[] { 0f, 14, 30, -10 }
            from distance in new[] { 1, 0.78f, 0.6f, 0.45f }
            select new Choice(aside, higher, distance, MathF.Abs(aside) / 60 + MathF.Abs(higher) / 35 + (1 - distance) * (1 - distance) * 4)
        ).OrderBy(choice => choice.Cost),
    ];

    /// <summary>Places along the edge of the picture, which is at 1.</summary>
    static readonly Vector2[] edgePoints =
    [
        .. from y in new[] { -0.96f, 0.96f }
        from x in new[] { -0.96f, -0.8f, -0.65f, -0.4f, 0.4f, 0.65f, 0.8f, 0.96f }
        select new Vector2(x, y),
        .. from x in new[] { -0.96f, 0.96f } from y in new[] { -0.5f, 0, 0.5f } select new Vector2(x, y),
    ];

    /// <summary>Punchlines of the actor that it hangs on use it, unless they name another.</summary>
    public bool isForPunchlines = true;

    /// <summary>It doesn't film through a pane, which would veil a small picture.</summary>
    public bool shunsGlass;

    readonly Sightlines sight = new();
    readonly List<Ball> balls = [],
        trunk = [];
    readonly List<(Role Role, SceneObject? Object, List<Model> Models)> things = [];
    readonly Dictionary<Bone, SceneObject> bones = [];

    Shot? shot;
    SceneObject body = null!,
        stage = null!;
    Figure? figure;
    bool isPlaced;
    Vector3 place,
        aim,
        gatheredAt,
        fromMiddle;
    float view,
        shake,
        lookedAt,
        placedAt,
        flashFades;
    int timesHidden;
    Image? flash;
    SceneObject? usualSubject;

    /// From the set-up's to the hit's.
    float stageLight;

    /// <summary>The share of the picture's height that stays free at its foot for a caption, from now on to the film's end.</summary>
    public float ClearBelow { get; set; }

    /// It makes room gently.
    float below;

    /// <summary>Of a view that may be taken from either side, it has taken the mirrored one.</summary>
    public bool IsMirrored { get; private set; }

    Camera Camera => field ??= Get<Camera>()!;

    /// <summary>A camera of its own over the whole window, switched off.</summary>
    public static Viewfinder Make(SceneObject under)
    {
        var made = new SceneObject("Punchline camera") { Active = false };
        // The arms that he sees of himself are made for his own eyes only.
        made.Add(new Camera { Order = 6, LayerMask = ~Layers.Mask(Constant.LAYER.PLAYERVISIBLELAYER) });
        made.SetParent(under);
        return made.Add<Viewfinder>();
    }

    /// <summary>Cuts to a view of a body, in this very step.</summary>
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
            foreach (var bone in (ReadOnlySpan<Bone>)[Bone.Head, Bone.Chest, Bone.Hips, Bone.LeftFoot, Bone.RightFoot])
                bones[bone] = Role.Mount(figure, bone);
        if (!isFirst)
            return;
        // Switched on after this step's late frames, it would be drawn once from nowhere. The next one finds the place anew.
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

    // -- each step, after the bodies were posed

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

    const float SetUp = 0.6f;

    /// <summary>A rim of light round her, and the room behind all that the shot shows soft and dark: from the first blow on more than before.</summary>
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

    /// <summary>Where all that must be seen is now. The head comes first.</summary>
    void Measure()
    {
        balls.Clear();
        if (figure != null)
            MeasureBody(figure);
        else if (shot!.framing != Framing.Things)
            balls.Add(new(body.Position, 0.5f, 6, body));
        foreach (var (role, thing, models) in things)
            if (thing == null)
                balls.Add(new(stage.ToWorldPoint(role.at), role.radius, 3));
            else if (thing.Exists())
                MeasureThing(thing, models);
    }

    void MeasureBody(Figure of)
    {
        var scale = of.Object.WorldScale.Y;
        var size = of.HeadHeight * scale;
        var head = bones[Bone.Head];
        var hips = bones[Bone.Hips].Position;
        if (shot!.framing == Framing.Things)
            return;
        balls.Add(new(head.Position + head.Up * size * 0.2f, size * 0.33f, 8, of.Object));
        balls.Add(new(head.Position - head.Up * size * 0.18f, size * 0.16f));
        balls.Add(new(head.Position + head.Up * size * 0.76f, size * 0.27f, 2, of.Object));
        MeasureWorn(head);
        if (shot.framing >= Framing.Close)
            balls.Add(new(bones[Bone.Chest].Position, size * 0.42f, 0.7f, of.Object));
        if (shot.framing < Framing.Wide)
            return;
        balls.Add(new(hips, size * 0.55f, 0.7f, of.Object));
        balls.Add(new(bones[Bone.LeftFoot].Position, size * 0.22f));
        balls.Add(new(bones[Bone.RightFoot].Position, size * 0.22f));
    }

    /// <summary>Burst hair, a hat, whatever came down on a head: without it the picture tells half the joke.</summary>
    void MeasureWorn(SceneObject on)
    {
        const float Largest = 0.7f,
            Round = 0.85f;
        for (var i = 0; i < on.ChildCount; i++)
        {
            var worn = on.Child(i);
            if (!worn.Active)
                continue;
            if (worn.Get<Model>() is { IsRunning: true, Mesh.Bounds: var bounds } and not SkinnedModel)
            {
                var half = bounds.Size * worn.WorldScale / 2;
                var radius = MathF.Max(half.X, MathF.Max(half.Y, half.Z)) * Round;
                if (radius < Largest)
                    balls.Add(new(worn.ToWorldPoint(bounds.Center), radius));
            }
            MeasureWorn(worn);
        }
    }

    void MeasureThing(SceneObject thing, List<Model> models)
    {
        Vector3 least = new(float.MaxValue),
            most = new(float.MinValue);
        foreach (var model in models)
        {
            if (!model.IsRunning && thing.ActiveInScene)
                continue;
            // The bounds of a body leave room for any pose.
            var bounds = model is SkinnedModel ? model.Mesh!.Bounds.Moved(model.Object.ToWorld) : model.WorldBounds;
            least = Vector3.Min(least, bounds.Min);
            most = Vector3.Max(most, bounds.Max);
        }
        if (least.X > most.X)
        {
            balls.Add(new(thing.Position, 0.18f, 3, thing));
            return;
        }
        var size = most - least;
        balls.Add(new((least + most) / 2, MathF.Max(0.04f, MathF.Min(size.Y, MathF.Min(size.X, size.Z)) / 2), 3, thing));
        for (var i = 0; i < 8; i++)
            balls.Add(new(least + size * (new Vector3(i & 1, i >> 1 & 1, i >> 2) * 0.9f + new Vector3(0.05f)), 0.03f));
    }

    // -- finding a place

    void FindPlace()
    {
        var middle = Middle();
        LookAround(middle);
        var facing = shot!.framing != Framing.Things || things.Count == 0 ? body.Angles.Y : FacingOf(things[0].Role, things[0].Object);
        var least = float.MaxValue;
        TryAround(middle, facing + shot.from, IsMirrored ? ChangeOfSides : 0, ref least);
        if (shot.fromEitherSide)
            IsMirrored = TryAround(middle, facing - shot.from, IsMirrored ? 0 : ChangeOfSides, ref least);
        fromMiddle = place - middle;
        placedAt = Time.Now;
        aim = middle;
        (aim, view) = Frame();
        (aim, view) = Frame();
        isPlaced = true;
        timesHidden = 0;
        lookedAt = Time.Now;
    }

    /// <summary>Keeps the best place near a direction, and says so, if it is better than what was found before.</summary>
    bool TryAround(Vector3 middle, float yaw, float extra, ref float least)
    {
        var isBetter = false;
        foreach (var choice in choices)
        {
            if (choice.Cost + extra >= least)
                break;
            var away = Vector3.Transform(Vector3.UnitZ, Turn.Of(-shot!.above - choice.Higher, yaw + choice.Aside));
            var at = middle + away * Distance(middle, away) * choice.Distance;
            var cost = choice.Cost + extra;
            cost += Flaws(at, least - cost);
            if (cost < least)
                cost += Clutter(at, middle, Slope(UsualView) / choice.Distance);
            if (cost >= least)
                continue;
            least = cost;
            place = at;
            isBetter = true;
        }
        return isBetter;
    }

    float FacingOf(Role role, SceneObject? thing) => thing?.Angles.Y ?? stage.Angles.Y + role.yaw;

    void LookAround(Vector3 middle)
    {
        sight.GlassHides = shunsGlass;
        sight.Gather(middle, Reach, Camera.LayerMask, ignores ??= IsWorn);
        gatheredAt = middle;
        trunk.Clear();
        foreach (var other in World.FindAll<Figure>())
            if (other.Get<SkinnedModel>() is { Enabled: true } skin && (Camera.LayerMask >> skin.Object.Layer & 1) != 0)
                if (Vector3.Distance(other.Position, middle) < Reach)
                    NoteTrunk(other);
    }

    /// <summary>Bodies hide things too; some balls stand for each.</summary>
    void NoteTrunk(Figure of)
    {
        var size = of.HeadHeight * of.Object.WorldScale.Y;
        Vector3 hips = Role.Mount(of, Bone.Hips).Position,
            feet = (Role.Mount(of, Bone.LeftFoot).Position + Role.Mount(of, Bone.RightFoot).Position) / 2;
        var head = Role.Mount(of, Bone.Head);
        trunk.Add(new(Role.Mount(of, Bone.Chest).Position, size * 0.25f, Of: of.Object));
        trunk.Add(new(hips, size * 0.33f, Of: of.Object));
        trunk.Add(new((hips + feet) / 2, size * 0.36f, Of: of.Object));
        trunk.Add(new(head.Position + head.Up * size * 0.25f, size * 0.28f, Of: of.Object));
    }

    Predicate<Model>? ignores;

    bool IsWorn(Model model) => figure != null && model.Object.IsInside(figure.Object);

    Vector3 Middle()
    {
        Vector3 least = new(float.MaxValue),
            most = new(float.MinValue);
        foreach (var ball in balls)
        {
            least = Vector3.Min(least, ball.At - new Vector3(ball.Radius));
            most = Vector3.Max(most, ball.At + new Vector3(ball.Radius));
        }
        return (least + most) / 2;
    }

    float WholeAspect => Camera.Target is { } picture ? (float)picture.Width / picture.Height : (float)Screen.Width / Screen.Height;

    /// <summary>Of the part of the picture that the shot may fill.</summary>
    float Aspect => WholeAspect * (1 - shot!.clearOnTheLeft);

    /// <summary>How far from the middle the usual view takes in all.</summary>
    float Distance(Vector3 middle, Vector3 away)
    {
        var right = Vector3.Normalize(Vector3.Cross(Vector3.UnitY, away));
        var up = Vector3.Cross(away, right);
        var slope = Slope(UsualView) / (Margin * shot!.room);
        var distance = 0.7f;
        foreach (var ball in balls)
        {
            var way = ball.At - middle;
            var half = MathF.Max(
                (MathF.Abs(Vector3.Dot(way, right)) + ball.Radius) / Aspect,
                MathF.Abs(Vector3.Dot(way, up)) + ball.Radius
            );
            distance = MathF.Max(distance, half / slope + Vector3.Dot(way, away));
        }
        return distance;
    }

    /// <summary>What speaks against a place. The count stops once it is enough.</summary>
    float Flaws(Vector3 at, float enough)
    {
        const float Cramped = 5,
            ElbowRoom = 0.16f;
        var flaws = 0f;
        // Who asked for her front doesn't want the back of her head, however she lies or turns it.
        if (figure != null && shot!.framing != Framing.Things && MathF.Abs(shot.from) <= 60)
            flaws += 4 * MathF.Max(0, 0.03f - Vector3.Dot(bones[Bone.Head].Forward, Vector3.Normalize(at - balls[0].At)));
        foreach (var ball in trunk)
            if (Vector3.Distance(at, ball.At) < ball.Radius + 0.35f)
                flaws += Cramped;
        foreach (var ball in balls)
            if (ball.Weight > 0 && flaws < enough)
                flaws += ball.Weight * Hidden(at, ball);
        for (var i = 0; i < 3 && flaws < enough; i++)
        {
            var axis = default(Vector3);
            axis[i] = ElbowRoom;
            if (!sight.IsFree(at - axis, at + axis))
                flaws += Cramped;
        }
        // A door post or a lamp right before the lens fills half the picture.
        var ahead = Turn.Towards(balls[0].At - at);
        for (var i = 0; i < 6 && flaws < enough; i++)
        {
            var ray = new Vector3((i % 3 - 1) * 0.4f, i / 3 * 0.36f - 0.18f, 1) * MathF.Min(1.2f, Vector3.Distance(at, balls[0].At) * 0.5f);
            if (!sight.IsFree(at, at + Vector3.Transform(ray, ahead)))
                flaws += 0.45f;
        }
        return flaws;
    }

    /// <summary>What stands before her looks huge at the picture's edge, even where it hides nothing that matters: a chair's post, the tip of a leaf.</summary>
    float Clutter(Vector3 at, Vector3 middle, float slope)
    {
        // In a narrow room every view has some, and then it matters more that she is seen.
        const float Most = 1.5f,
            Near = 0.45f,
            Far = 0.8f;
        var ahead = Turn.Towards(middle - at);
        var distance = Vector3.Distance(at, middle);
        var clutter = 0f;
        foreach (var point in edgePoints)
        {
            var ray = Vector3.Transform(new Vector3(point.X * WholeAspect * slope, point.Y * slope, 1), ahead) * distance;
            if (!sight.IsFree(at, at + ray * Near))
                clutter += 0.3f;
            else if (!sight.IsFree(at + ray * Near, at + ray * Far))
                clutter += 0.2f;
        }
        return MathF.Min(clutter, Most);
    }

    /// <summary>The share of a ball that can't be seen from a place.</summary>
    float Hidden(Vector3 from, Ball ball)
    {
        var turn = Turn.Towards(ball.At - from);
        var hidden = 0;
        ReadOnlySpan<Vector3> points =
        [
            new(0, 0, -0.6f),
            new(0.7f, 0, -0.4f),
            new(-0.7f, 0, -0.4f),
            new(0, 0.7f, -0.4f),
            new(0, -0.6f, -0.4f),
        ];
        foreach (var point in points)
        {
            var to = ball.At + Vector3.Transform(point, turn) * ball.Radius;
            if (!sight.IsFree(from, to, ball.Of) || IsBehindBody(from, to, ball.Of))
                hidden++;
        }
        return hidden / (float)points.Length;
    }

    bool IsBehindBody(Vector3 from, Vector3 to, SceneObject? but)
    {
        var way = to - from;
        var own = (but?.Get<OnBone>() != null ? but.InParents<Figure>() : but?.InChildren<Figure>())?.Object;
        foreach (var ball in trunk)
        {
            var share = Vector3.Dot(ball.At - from, way) / way.LengthSquared();

            if (ball.Of != own && share is > 0 and < 1 && Vector3.Distance(from + way * share, ball.At) < ball.Radius)
                return true;
        }
        return false;
    }

    bool GotHidden()
    {
        if (shot!.framing == Framing.Things || Time.Now - lookedAt < (shot.travels ? LooksOnTheWayEvery : LooksEvery))
            return false;
        lookedAt = Time.Now;
        // Who walks through a doorway is behind the wall within two steps, so the first edge of it counts.
        if (shot.travels)
            return !KeepsUp() || Time.Now - placedAt > StaysFor && Hidden(place, balls[0]) > 0.3f;
        timesHidden = Hidden(place, balls[0]) > 0.5f || Vector3.Distance(place, balls[0].At) < 0.45f ? timesHidden + 1 : 0;
        // Where no place is better, looking again would only make the picture jump.
        return timesHidden == 2;
    }

    /// <summary>A camera that goes along learns what stands around it now, and gives up where a wall has held it back.</summary>
    bool KeepsUp()
    {
        var middle = Middle();
        if (Vector3.Distance(middle, gatheredAt) > 1)
            LookAround(middle);
        else
            sight.Refresh();
        return Vector3.Distance(place, middle + fromMiddle) < 0.9f;
    }

    // -- keeping it in the picture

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
        // However fast it flies, it doesn't get out.
        view = Math.Clamp(MathF.Max(view, Needed()), 8, WidestView);
    }

    static float Share(float speed) => 1 - MathF.Exp(-speed * Time.Delta);

    static float Slope(float degrees) => MathF.Tan(degrees * MathF.PI / 360);

    static float Degrees(float slope) => MathF.Atan(slope) * 360 / MathF.PI;

    /// <summary>The edges of all balls as the camera sees them now, as slopes: left, bottom, right, top.</summary>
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

    /// <summary>Where to look, and how wide, to have all in the middle.</summary>
    (Vector3 Aim, float View) Frame()
    {
        var edges = Edges();
        var middle = new Vector3((edges.X + edges.Z) / 2, (edges.Y + edges.W) / 2, 1) * Vector3.Distance(aim, place);
        // The room that a shot leaves anyway can bear the caption.
        var upright = MathF.Max(1, 1 / (1 - below) / shot!.room);
        var half = MathF.Max((edges.Z - edges.X) / 2 / Aspect, (edges.W - edges.Y) / 2 * upright);
        var ahead = Vector3.Normalize(Vector3.Transform(middle, Turn.Towards(aim - place))) * fromMiddle.Length();
        // It creeps closer while the shot lasts, so that no picture stands quite still.
        var closer = MathF.Min(1, (Time.Now - placedAt) / ComesCloserFor);
        return (place + ahead, Degrees(half * float.Lerp(Margin, MarginAtLast, closer) * shot.room));
    }

    float Needed()
    {
        var edges = Vector4.Abs(Edges());
        return Degrees(MathF.Max(MathF.Max(edges.X, edges.Z) / Aspect, MathF.Max(edges.Y, edges.W) / (1 - below)));
    }

    /// <summary>The share of the face that can't be seen now, because it is hidden or outside the picture; 0 in a view of things alone.</summary>
    public float FaceMissing()
    {
        if (shot is null or { framing: Framing.Things } || !isPlaced)
            return 0;
        return Needed() > WidestView + 10 ? 1 : Hidden(place, balls[0]);
    }
}
