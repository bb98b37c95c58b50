namespace Tests;

/// <summary>One row of a table: a component is set up, and one of its values is read at the given times.</summary>
public sealed record Trial(string Name, Func<Func<object?>> SetUp, (double At, object? Is)[] Readings)
{
    public override string ToString() => Name;
}

/// <summary>Helpers for testing components that are in the level builder's kit but in none of our levels.</summary>
public abstract class KitTests : Playing
{
    /// Allows for one step of the game more or less in a value that changes by one each second.
    const double Tolerance = 0.05;

    protected static Trial Row<T>(Func<T> placed, Func<T, object?> read, params (double At, object? Is)[] readings) =>
        new(
            typeof(T).Name,
            () =>
            {
                var component = placed();
                return () => read(component);
            },
            readings
        );

    protected static void Check(Trial trial)
    {
        var errors = Log.Errors;
        var read = trial.SetUp();
        var steps = 0;
        foreach (var (at, expected) in trial.Readings)
        {
            for (; steps < at * Time.StepsPerSecond; steps++)
                GameLoop.Step();
            var found = read();
            Assert.True(IsAbout(expected, found), $"{trial} at {at} s: expected {expected}, found {found}");
        }
        Assert.True(Log.Errors == errors, $"{trial} logged an error:\n{string.Join('\n', Log.Lines.TakeLast(3))}");
    }

    static bool IsAbout(object? expected, object? found) =>
        (expected, found) switch
        {
            (Vector3 wanted, Vector3 got) => Vector3.Distance(wanted, got) <= Tolerance,
            (int or float or double, float got) => Math.Abs(Convert.ToDouble(expected) - got) <= Tolerance,
            _ => Equals(expected, found),
        };

    /// <summary>Places a component in the scene, on one object with the other components, if any.</summary>
    protected static T On<T>(T component, params Component[] beside)
        where T : Component => Under(null, component, beside);

    protected static T Under<T>(SceneObject? parent, T component, params Component[] beside)
        where T : Component
    {
        var made = new SceneObject(component.GetType().Name);
        foreach (var each in beside.Append(component))
            made.Add(each);
        if (parent == null)
            World.Place(made);
        else
            made.SetParent(parent, keepWorldPose: false);
        return component;
    }

    /// <summary>Does something to a component once it has started.</summary>
    protected static T Then<T>(T component, Action<T> act)
    {
        GameLoop.Step();
        act(component);
        return component;
    }

    protected static SceneObject Thing(bool shown = true, Vector3 at = default, string name = "Thing", string tag = "Untagged") =>
        World.Place(
            new SceneObject(name)
            {
                Active = shown,
                LocalPosition = at,
                Tag = tag,
            }
        );

    protected static BoxCollider Zone(float size = 1) => new() { IsTrigger = true, Size = new(size) };

    /// <summary>Somebody who stands in the zone of the component that is tested.</summary>
    protected static SceneObject Visitor(string tag, string name = "Visitor")
    {
        var visitor = Thing(name: name, tag: tag);
        visitor.Add<SphereCollider>();
        visitor.Add(new Body { IsFixed = true });
        return visitor;
    }

    protected static T Visited<T>(T component, string tag, string name = "Visitor") => Then(component, _ => Visitor(tag, name));

    /// <summary>Moves the visitor out of the zone after `after` seconds. Only then does the clock start for the row's readings.</summary>
    protected static T Left<T>(T component, float after)
    {
        Pass(after);
        World.WithName("Visitor")!.Position = new(50, 0, 0);
        return component;
    }

    protected static Body Floating() => new() { HasGravity = false };

    protected static AudioClip Silence(float seconds) => new($"{seconds} s", seconds, () => new short[(int)(seconds * AudioClip.Rate)]);

    protected static Vector3 V(double x, double y, double z) => new((float)x, (float)y, (float)z);
}
