namespace Engine;

/// <summary>
/// A full-window page that isn't part of the game, of the kind a phone shows: an ad,
/// the privacy question, a web page. While one is open, the whole game stands still.
/// </summary>
/// <remarks>
/// Its widgets can be pressed as usual, but no frame, routine or tween runs, not even its own. Use <see cref="Play"/> to animate it.
/// </remarks>
public abstract class Interruption : Component
{
    static readonly List<Interruption> open = [];

    internal static bool IsOpen => open.Count > 0;

    /// <summary>Runs the topmost page in place of the game. Returns false if there is none.</summary>
    internal static bool Step()
    {
        if (open is not [.., var sheet])
            return false;
        Input.BeginStep();
        WidgetPointer.Step();
        if (sheet.IsRunning)
            sheet.Play(Time.RealDelta);
        WidgetLayer.Arrange();
        LookPad.DecideCapture();
        return true;
    }

    /// <summary>Opens the page whose template is at this path. The page stays open even if the scene changes in the same step.</summary>
    internal static T Open<T>(string path)
        where T : Interruption
    {
        var sheet =
            Resources.Clone(path)?.Get<T>() ?? throw new InvalidOperationException($"The content has no {typeof(T).Name} at \"{path}\"");
        Scenes.Keep(sheet.Object);
        return sheet;
    }

    protected internal override void OnEnabled() => open.Add(this);

    protected internal override void OnDisabled() => open.Remove(this);

    protected virtual void Play(float seconds) { }

    /// <summary>Closes the page, so that the game goes on, and reports the outcome in the game's next step.</summary>
    protected void Close(Action? tell)
    {
        Object.Active = false;
        Object.Destroy();
        if (tell != null)
            Answers.Post(tell);
    }

    internal static void Clear() => open.Clear();
}
