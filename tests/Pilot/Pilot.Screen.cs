using System.Text;
using Xunit.Sdk;

namespace Tests;

/// What the pilot reads on the screen and presses there.
public sealed partial class Pilot
{
    /// <summary>All texts that are shown, from the lowest sheet to the topmost.</summary>
    public IReadOnlyList<string> Reads =>
        World
            .FindAll<Label>()
            .Where(l => l.IsRunning && l.Text.Length > 0 && l.Color.A > 0.05f && IsShown(l.Object))
            .Select(l => l.Text)
            .ToList();

    /// <summary>Waits until a text is shown, alone or within a longer one.</summary>
    public Pilot Sees(string text, float within = Patience)
    {
        // A newcomer may have done what the text asks for long ago, while he looked round. Then it never appears.
        if (isNewHere)
            Attempts(See);
        else
            See();
        return this;

        void See() =>
            WaitsUntil(() => Reads.Any(t => t.Contains(text, StringComparison.OrdinalIgnoreCase)), within, $"the text \"{text}\"");
    }

    /// <summary>Presses the button with this text or name as soon as it can be pressed.</summary>
    public Pilot Presses(string button, float within = Patience)
    {
        WaitsUntil(() => Hand.Find(button) != null, within, $"the button \"{button}\"");
        Shoot.Current?.Notes();
        Hand.Press(button);
        return Finishes();
    }

    public Pilot Presses(Key key)
    {
        SeesWhatCame();
        Hand.Press(key);
        return Finishes();
    }

    public Pilot Holds(Key key, float seconds)
    {
        Hand.Hold(key);
        Waits(seconds);
        Hand.LetGo(key);
        return Finishes();
    }

    /// <summary>Clicks on a widget, or on a thing in the world, at the point where it appears on the screen.</summary>
    public Pilot Clicks(string name) => Clicks(Finds(name));

    public Pilot Clicks(SceneObject thing) => Clicks(PixelOf(thing));

    public Pilot Clicks(Vector2 pixel) => Drags(pixel, pixel, seconds: 0);

    /// <summary>Drags a widget or a thing by a number of pixels, to the right and down.</summary>
    public Pilot Drags(string name, Vector2 by, float seconds = 0.3f)
    {
        var from = PixelOf(Finds(name));
        return Drags(from, from + by, seconds);
    }

    public Pilot Drags(Vector2 from, Vector2 to, float seconds = 0.3f)
    {
        SeesWhatCame();
        var steps = (int)(seconds * Time.StepsPerSecond);
        Shoot.Current?.Notes(inSteps: steps);
        Hand.Drag(from, to, steps);
        return Finishes();
    }

    /// <summary>Where a widget or a thing appears on the screen, in pixels from the upper left.</summary>
    public Vector2 PixelOf(SceneObject thing)
    {
        if (WidgetLayer.MiddleOf(thing) is { } middle)
            return middle;
        var seen = Eye.ToScreen(Middle(thing));
        return seen is { X: >= 0, Y: >= 0, Z: > 0 } && seen.X <= Screen.Width && seen.Y <= Screen.Height
            ? new(seen.X, seen.Y)
            : throw Fails($"{thing.Path} is not in the picture");
    }

    /// <summary>Waits a moment after a page opens, because nobody answers it before he has seen it.</summary>
    void SeesWhatCame() => WaitsUntil(() => !Hand.IsTooEarly, within: 1);

    /// <summary>Plays on until everything that was pressed has had its effect.</summary>
    Pilot Finishes()
    {
        while (Hand.IsBusy)
            Step();
        return Waits(steps: 1);
    }

    static bool IsShown(SceneObject at)
    {
        var isOnCanvas = false;
        for (SceneObject? each = at; each != null; each = each.Parent)
        {
            if (each.Get<Canvas>() is { } canvas)
            {
                if (!canvas.IsRunning)
                    return false;
                isOnCanvas = true;
            }
            if (each.Get<FadeGroup>() is { IsRunning: true, Alpha: < 0.05f })
                return false;
        }
        return isOnCanvas;
    }

    /// <summary>The exception that ends the test, with what a person would see now.</summary>
    internal XunitException Fails(string problem)
    {
        var told = new StringBuilder(problem).Append("\n\n");
        told.Append(
            $"Scene {Scenes.Active} after {Time.RealNow:0.0} s{(Time.Scale == 1 ? "" : $", time runs at {Time.Scale}")}{(GameLoop.Halted ? ", halted" : "")}\n"
        );
        if (Camera.Main is { } eye)
            told.Append($"The player is at {eye.Position:0.0} and looks along {eye.Object.Forward:0.0}")
                .Append($" at {Physics.Ray(eye.Position, eye.Object.Forward, 5)?.Object.Path ?? "nothing near"}\n");
        told.Append($"Texts: {string.Join(" | ", Reads)}\n");
        told.Append(
            $"Buttons in reach: {string.Join(" | ", Hand.InReach().Select(b => $"{Hand.TextOn(b)} ({b.Name}{(b.Key == Key.None ? "" : $", {b.Key}")})"))}\n"
        );
        if (Controls.Holders is { Length: > 0 } holders)
            told.Append($"His controls are taken by {holders}\n");
        told.Append("Last lines of the log:\n");
        foreach (var line in Log.Lines.TakeLast(12))
            told.Append("  ").Append(line).Append('\n');
        return new XunitException(told.ToString());
    }
}
