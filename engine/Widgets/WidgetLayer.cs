using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>All visible widgets, from bottom to top. They are laid out after
/// each step, searched for the one under a pixel, and drawn.</summary>
public static partial class WidgetLayer
{
    /// <summary>An object on a canvas. In the list, it comes after its parent.</summary>
    struct Node
    {
        public SceneObject Object;
        public Canvas Sheet;
        public FadeGroup? Fade;
        public Button? Sinking;
        public Area Area;
        public int Parent;
        public bool Clips,
            TakesPointer,
            TakesKeys,
            IsNew;

        // These fields are only for the frame being drawn.
        public Matrix3x2 ToPixel;

        /// How many pixels the object has sunk because the button that it belongs to is held down.
        public Vector2 Sunk;
        public float Alpha;
        public PixelBox Clip,
            ClipBelow;
        public bool Moves;
    }

    /// <summary>A widget, or an object without a widget that still blocks the pointer.</summary>
    readonly record struct Shown(int Order, int Place, int Node, Widget? Widget, bool TakesPointer);

    static readonly List<Node> nodes = [];
    static readonly List<Shown> shown = [];
    static readonly List<Button> keyed = [];
    static LookPad? lookPad;
    static readonly Comparison<Canvas> bySheet = static (a, b) =>
        a.Order != b.Order ? a.Order.CompareTo(b.Order) : a.Object.Order.CompareTo(b.Object.Order);
    static readonly Comparison<Shown> byOrder = static (a, b) =>
        a.Order != b.Order ? a.Order.CompareTo(b.Order) : a.Place.CompareTo(b.Place);

    /// <summary>The visible buttons that have a key, topmost last.</summary>
    internal static IReadOnlyList<Button> Keyed => keyed;

    public static bool HasModal { get; private set; }

    internal static LookPad? TopLookPad => lookPad;

    /// <summary>The object under the free pointer.</summary>
    public static SceneObject? UnderPointer => WidgetPointer.Under;

    /// <summary>
    /// Clears the selection made with the arrow keys, so that Enter works as the page's own shortcut key again.
    /// </summary>
    public static void ForgetChoice() => WidgetPointer.ForgetChoice();

    static Span<Node> Nodes => CollectionsMarshal.AsSpan(nodes);

    /// <summary>Places all widgets and lists those that are shown. Runs at the end of each step.</summary>
    internal static void Arrange()
    {
        nodes.Clear();
        shown.Clear();
        keyed.Clear();
        lookPad = null;
        HasModal = false;
        if (Canvas.Running.Count > 1)
            Canvas.Running.Sort(bySheet);
        var sorted = true;
        for (var i = 0; i < Canvas.Running.Count; i++)
        {
            var canvas = Canvas.Running[i];
            if (!canvas.IsSheet)
                continue;
            canvas.StayAtOrigin();
            Add(canvas.Object, -1, canvas, canvas.Order, new(canvas.Size, new(0.5f)), ref sorted);
        }
        if (!sorted)
            shown.Sort(byOrder);
        Pose(1);
    }

    static void Add(SceneObject at, int parent, Canvas sheet, int order, Area around, ref bool sorted)
    {
        var node = new Node
        {
            Object = at,
            Sheet = sheet,
            Parent = parent,
            Area = around,
            TakesPointer = parent < 0 || nodes[parent].TakesPointer,
            TakesKeys = parent < 0 || nodes[parent].TakesKeys,
        };
        var components = at.ComponentList;
        var (arrange, canvas, isTarget) = Read(components, ref node, around);

        if (canvas != null && parent >= 0)
        {
            if (!canvas.IsRunning)
                return;
            if (canvas.Order != 0 && canvas.Order != order)
            {
                order = canvas.Order;
                sorted = false;
            }
        }
        if (canvas is { TakesPointer: false })
            node.TakesPointer = node.TakesKeys = false;
        if (node.Fade is { } group)
        {
            group.Drawn.Note(new(group.Alpha));
            node.TakesPointer &= group.TakesPointer && group.Alpha > 0.01f;
            node.TakesKeys &= group.TakesPointer;
        }
        if (arrange != null)
            node.Area = arrange.Place(node.Area);

        var index = nodes.Count;
        nodes.Add(node);
        var takes = isTarget;
        for (var i = 0; i < components.Count; i++)
        {
            if (components[i] is not Widget { IsRunning: true } widget)
                continue;
            widget.NoteStep();
            shown.Add(new(order, shown.Count, index, widget, node.TakesPointer && (widget.TakesPointer || takes)));
            takes = false;
        }
        if (takes)
            shown.Add(new(order, shown.Count, index, null, node.TakesPointer));

        var children = at.ChildList;
        for (var i = 0; i < children.Count; i++)
            if (children[i].ActiveInScene)
                Add(children[i], index, sheet, order, node.Area, ref sorted);
    }

    /// <summary>
    /// Reads the components of an object into its node, and takes note of buttons with keys, look pads and pages that want an answer.
    /// </summary>
    static (Arrange? Arrange, Canvas? Canvas, bool IsTarget) Read(List<Component> components, ref Node node, Area around)
    {
        Arrange? arrange = null;
        Canvas? canvas = null;
        var isTarget = false;
        for (var i = 0; i < components.Count; i++)
        {
            var component = components[i];
            if (component is Rect rect)
            {
                if (node.Parent < 0)
                    continue;
                node.Area = new(rect.Place(around), rect.Pivot);
                node.IsNew = rect.ShownInStep < Time.Step - 1;
                rect.ShownInStep = Time.Step;
                continue;
            }
            if (component is Canvas inner)
                canvas = inner;
            if (!component.IsRunning)
                continue;
            if (component is FadeGroup fade)
                node.Fade = fade;
            else if (component is Arrange found)
                arrange = found;
            if (component is IPointerTarget)
                isTarget = true;
            if (component is ScrollView)
                node.Clips = true;
            if (component is Button button)
            {
                if (button.Key != Key.None)
                    keyed.Add(button);
                button.Sunk.Note(new(button.IsHeld ? button.Sinks : 0));
                node.Sinking = button;
            }
            if (component is Modal)
                HasModal = true;
            if (component is LookPad pad)
                lookPad = pad;
        }
        return (arrange, canvas, isTarget);
    }

    /// <summary>Works out the pixel position, fading and visible part of every node, for a frame between the last two steps.</summary>
    static void Pose(float share)
    {
        var all = Nodes;
        for (var i = 0; i < all.Length; i++)
        {
            ref var node = ref all[i];
            var alpha = node.Fade switch
            {
                null => 1,
                // What has just been hidden isn't blended with the last step; otherwise a faint button would cover a film's first frame.
                { Alpha: <= 0 } => 0,
                var fade => Math.Clamp(fade.Drawn.At(share).X, 0, 1),
            };
            if (node.Parent < 0)
            {
                node.ToPixel = node.Sheet.ToPixels(share);
                node.Alpha = alpha;
                node.Clip = node.ClipBelow = PixelBox.All;
                node.Moves = node.Object.MovedLately;
                continue;
            }
            ref var parent = ref all[node.Parent];
            node.ToPixel = Flat(node.Object.DrawnLocalPose(node.IsNew ? 1 : share)) * parent.ToPixel;
            node.Sunk = parent.Sunk;
            if (node.Sinking is { } button)
            {
                var sunk = new Vector2(0, -button.Sunk.At(share).X);
                node.ToPixel = Matrix3x2.CreateTranslation(sunk) * node.ToPixel;
                node.Sunk += Vector2.TransformNormal(sunk, node.ToPixel);
            }
            node.Alpha = alpha * parent.Alpha;
            node.Moves = parent.Moves || node.Object.MovedLately;
            node.Clip = parent.ClipBelow;
            node.ClipBelow = node.Clips ? node.Clip.Inside(node.Area, node.ToPixel) : node.Clip;
        }
    }

    internal static Matrix3x2 Flat(in Matrix4x4 m) => new(m.M11, m.M12, m.M21, m.M22, m.M41, m.M42);

    // -- finding widgets by position

    /// <summary>Returns the topmost object that blocks the pointer at a pixel, counted from the top left.</summary>
    /// <param name="keyed">The button whose key is being checked, if any. It is found even while faded out.</param>
    internal static SceneObject? At(Vector2 pixel, SceneObject? keyed = null)
    {
        var all = Nodes;
        for (var i = shown.Count - 1; i >= 0; i--)
        {
            ref var node = ref all[shown[i].Node];
            if (!shown[i].TakesPointer && !(keyed != null && node.TakesKeys && node.Object == keyed))
                continue;
            if (node.Object.ActiveInScene && node.Clip.Contains(pixel) && Contains(node, pixel))
                return node.Object;
        }
        return null;
    }

    static bool Contains(in Node node, Vector2 pixel)
    {
        if (!Matrix3x2.Invert(node.ToPixel, out var toLocal))
            return false;
        // This uses the button's position when it isn't pressed. Otherwise a button held
        // at its top edge would sink away from under the pointer and miss the release.
        var at = Vector2.Transform(pixel + node.Sunk, toLocal) + node.Area.Pivot * node.Area.Size;
        return at.X >= 0 && at.Y >= 0 && at.X <= node.Area.Size.X && at.Y <= node.Area.Size.Y;
    }

    /// <summary>Returns the pixel at the centre of a widget, or null while the widget is hidden.</summary>
    public static Vector2? MiddleOf(SceneObject widget)
    {
        Arrange();
        return PointOn(widget, new(0.5f));
    }

    /// <summary>Returns where a widget was in the last step, in pixels, or null if it couldn't be seen.
    /// Pulsing, tilting and being held down make no difference.</summary>
    public static (Vector2 Middle, Vector2 Size)? PlaceOf(SceneObject widget)
    {
        foreach (ref var node in Nodes)
            if (node.Object == widget && node.Alpha > 0.01f)
                return (
                    Vector2.Transform((new Vector2(0.5f) - node.Area.Pivot) * node.Area.Size, node.ToPixel) - node.Sunk,
                    node.Area.Size * node.Sheet.Scale
                );
        return null;
    }

    /// <summary>Converts a point on a visible widget to a pixel; 0,0 is the bottom left corner, 1,1 the top right one.</summary>
    static Vector2? PointOn(SceneObject widget, Vector2 share)
    {
        foreach (ref var node in Nodes)
            if (node.Object == widget)
                return Vector2.Transform((share - node.Area.Pivot) * node.Area.Size, node.ToPixel);
        return null;
    }

    /// <summary>Converts a pixel to a point on a visible widget; 0,0 is the bottom left corner, 1,1 the top right one.</summary>
    internal static Vector2? ShareAt(SceneObject widget, Vector2 pixel)
    {
        foreach (ref var node in Nodes)
            if (node.Object == widget && Matrix3x2.Invert(node.ToPixel, out var toLocal))
                return Vector2.Transform(pixel, toLocal) / node.Area.Size + node.Area.Pivot;
        return null;
    }

    /// <summary>Returns how much of a widget is covered by the largest thing in front of it that blocks the pointer, 0 to 1.</summary>
    internal static float CoveredShare(SceneObject widget)
    {
        var all = Nodes;
        var found = false;
        var largest = 0f;
        PixelBox own = default;
        foreach (var each in shown)
        {
            ref var node = ref all[each.Node];
            if (node.Object == widget)
            {
                own = PixelBox.All.Inside(node.Area, node.ToPixel);
                found = true;
            }
            else if (found && each.TakesPointer && !node.Object.IsInside(widget))
                largest = MathF.Max(largest, own.Inside(node.Area, node.ToPixel).Space);
        }
        return own.Space > 0 ? largest / own.Space : 0;
    }

    /// <summary>All visible buttons, topmost first.</summary>
    internal static IEnumerable<Button> Buttons()
    {
        Arrange();
        for (var i = shown.Count - 1; i >= 0; i--)
            if (nodes[shown[i].Node].Object.Get<Button>() is { IsRunning: true } button && (i == 0 || shown[i - 1].Node != shown[i].Node))
                yield return button;
    }

    /// <summary>
    /// Returns the nearest usable thing in that direction. Without a start,
    /// returns the button that Enter presses, or else the first thing.
    /// </summary>
    internal static SceneObject? NextChoice(SceneObject? from, Vector2 way)
    {
        var start = from == null ? null : PressPoint(from);
        SceneObject? best = null;
        var least = float.MaxValue;
        foreach (var each in shown)
        {
            var at = nodes[each.Node].Object;
            if (!each.TakesPointer || at == from || !CanBeUsed(at) || PressPoint(at) is not { } point)
                continue;
            var off = point - (start ?? default);
            var ahead = Vector2.Dot(off, way);
            if (start != null && ahead < 1)
                continue;
            var cost =
                start != null ? ahead + 2.5f * (off - ahead * way).Length()
                : at.Get<Button>() is { Key: Key.Enter } ? -1
                : off.Length();
            if (cost >= least)
                continue;
            best = at;
            least = cost;
        }
        return best;

        static bool CanBeUsed(SceneObject at) =>
            at.Get<Button>() is { IsUsable: true, IsRunning: true }
            || at.Get<Toggle>() is { IsUsable: true, IsRunning: true }
            || at.Get<Slider>() is { IsUsable: true, IsRunning: true };
    }

    static readonly Vector2[] pressPoints = [new(0.5f), new(0.25f), new(0.75f), new(0.25f, 0.75f), new(0.75f, 0.25f)];

    /// <summary>Returns the pixel at which a person would press a widget, or null while it is hidden or completely covered.</summary>
    internal static Vector2? PressPoint(SceneObject widget) => PressPoint(widget, null);

    /// <summary>
    /// True if the button's key can press it: it mustn't be completely covered, but it can be faded out.
    /// </summary>
    internal static bool HearsKeys(SceneObject button) => PressPoint(button, keyed: button) != null;

    static Vector2? PressPoint(SceneObject widget, SceneObject? keyed)
    {
        foreach (var point in pressPoints)
            if (PointOn(widget, point) is { } pixel && At(pixel, keyed)?.IsInside(widget) == true)
                return pixel;
        return null;
    }

    internal static void Reset()
    {
        nodes.Clear();
        shown.Clear();
        keyed.Clear();
        lookPad = null;
        HasModal = false;
        Canvas.Running.Clear();
        Modal.Reset();
        WidgetPointer.Reset();
        WorldPointer.Reset();
        LookPad.Reset();
    }
}

/// <summary>The part of the window in which a widget can be seen, in pixels.</summary>
readonly record struct PixelBox(float Left, float Top, float Right, float Bottom)
{
    public static readonly PixelBox All = new(
        float.NegativeInfinity,
        float.NegativeInfinity,
        float.PositiveInfinity,
        float.PositiveInfinity
    );

    public bool Contains(Vector2 p) => p.X >= Left && p.X <= Right && p.Y >= Top && p.Y <= Bottom;

    public float Space => MathF.Max(0, Right - Left) * MathF.Max(0, Bottom - Top);

    public PixelBox Inside(in Area area, in Matrix3x2 toPixel)
    {
        Vector2 low = -area.Pivot * area.Size,
            a = Vector2.Transform(low, toPixel),
            b = Vector2.Transform(low + area.Size, toPixel);
        return new(
            MathF.Max(Left, MathF.Min(a.X, b.X)),
            MathF.Max(Top, MathF.Min(a.Y, b.Y)),
            MathF.Min(Right, MathF.Max(a.X, b.X)),
            MathF.Min(Bottom, MathF.Max(a.Y, b.Y))
        );
    }
}
