namespace PullTheString;

/// <summary>Shows the end of a level in close-up. When the popup rises, the view makes room for it.</summary>
public sealed class CloseUp : Component
{
    /// <summary>The name of the thought bubbles, which disappear when the ending begins.</summary>
    public const string Thought = "Thought";

    /// <summary>The width of the view in metres, at its closest and with the whole board in it.</summary>
    const float Closest = 3.1f,
        Widest = 6.9f;

    /// <summary>The space beside the outermost characters in the view, in metres.</summary>
    const float Margin = 0.85f;

    /// <summary>The object that caused the ending. It is kept in view.</summary>
    public SceneObject? Cause;

    /// <summary>True if no mishap caused the ending, because then only a view of the whole board shows what went wrong.</summary>
    public bool ShowsAll { get; set; }

    /// <summary>Called once everybody has seen what went wrong.</summary>
    public SceneEvent Aftermath = new();

    /// <summary>How many seconds the player gets to see what went wrong.</summary>
    const float Look = 1.3f;

    SceneObject? seen,
        view;
    List<ElbowRoom> people = [];
    float popupAt,
        width;

    public void On(SceneObject who, float untilPopup)
    {
        seen = who;
        popupAt = Time.Now + untilPopup;
        people = [.. World.FindAll<ElbowRoom>().Where(person => person.IsRunning)];
        foreach (var person in people)
            person.Company = people;
        foreach (var bar in Object.AllInChildren<PinBar>())
            bar.Tags.Active = false;
        Object.Children.Where(child => child.Name == Thought).ToArray().Switch(false);
    }

    /// <summary>For a loss: briefly shows how it happened, and then what becomes of the loser.</summary>
    public void ThenAftermath(SceneObject who)
    {
        On(who, untilPopup: float.PositiveInfinity);
        Later(nameof(MovesOn), Look);
    }

    void MovesOn()
    {
        view?.Destroy();
        seen = null;
        Aftermath.Invoke();
    }

    /// <summary>Whether the close-up is on and shows this head or one right beside it.</summary>
    public bool Shows(Vector3 head) =>
        seen != null && Vector2.Distance(seen.Below("Head/Face")!.Position.AsVector2(), head.AsVector2()) < 1;

    protected override void OnFrame()
    {
        if (seen == null)
            return;
        var feet = seen.Position;
        var (left, right) = Span(feet);
        var wanted = ShowsAll ? Widest : Math.Clamp(right - left + 2 * Margin, Closest, Widest);
        // The wider the view, the less it can move without leaving the board.
        var play = (Widest - wanted) / (Widest - Closest);
        var middle = new Vector2(
            Math.Clamp((left + right) / 2, -1.85f * play, 1.85f * play),
            Time.Now > popupAt - 0.2f ? feet.Y : Math.Clamp(feet.Y + 0.9f, -0.5f - 2.2f * play, -0.5f + 2.6f * play)
        );
        if (view != null && Vector2.Distance(view.Position.AsVector2(), middle) < 0.25f && MathF.Abs(wanted - width) < 0.3f)
            return;
        width = wanted;
        view?.Destroy();
        view = new SceneObject("End view");
        view.SetParent(Object, keepWorldPose: false);
        view.LocalPosition = new(middle, References.Instance!.mainCamera.Position.Z);
        view.Add(new Camera { Enabled = false, FlatHeight = width * 16 / 9 });
        view.Add(new LevelEndCamTransition { speed = 4.5f, FireWaterCam = ResizeQuadEffectController.instance!.EffectCamera });
    }

    /// <summary>Returns the left and right edges of what the ending has to show:
    /// the victim, the cause, and anybody near them on the same floor.</summary>
    (float Left, float Right) Span(Vector3 feet)
    {
        var cause = Cause.Exists() ? Cause.Position.X : feet.X;
        float left = MathF.Min(feet.X, cause),
            right = MathF.Max(feet.X, cause);
        foreach (var person in people)
        {
            var way = Vector3.Abs(person.Position - feet);
            if (way.Y > 2 || way.X > 3 && person.Get<Actor>() is not { IsOut: true })
                continue;
            left = MathF.Min(left, person.Position.X);
            right = MathF.Max(right, person.Position.X);
        }
        return (left, right);
    }
}
