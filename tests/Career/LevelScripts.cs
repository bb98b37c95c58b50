using System.Reflection;

namespace Tests;

/// <summary>Marks a static method that plays a level with a pilot. It begins when the opening shot is over, and needn't wait for the end.</summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
abstract class LevelScriptAttribute(string template, string? way) : Attribute
{
    public string Template => template;

    /// <summary>Of the test's row and of the film.</summary>
    public string Name => way == null ? template : $"{template}-{way}";

    /// <summary>Waiting is the level's point, so the hit may come late.</summary>
    public bool IsSlow { get; init; }

    /// <summary>Seconds from the script's end to the level's.</summary>
    public float Within { get; init; } = 90;
}

/// <summary>The script that wins a level. It is played on three seeds and as a third play.</summary>
/// <param name="way">Names a further way to win, such as another order; that is played once.</param>
sealed class WinsAttribute(string template, string? way = null) : LevelScriptAttribute(template, way);

/// <summary>A wrong attempt, which loses the level without his being caught.</summary>
sealed class LosesAttribute(string template, string way) : LevelScriptAttribute(template, way);

static class LevelScripts
{
    public sealed record Script(LevelScriptAttribute Mark, Action<Pilot> Plays);

    public static readonly Script[] All =
    [
        .. from type in typeof(LevelScripts).Assembly.GetTypes()
        from method in type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic)
        from mark in method.GetCustomAttributes<LevelScriptAttribute>()
        select new Script(mark, method.CreateDelegate<Action<Pilot>>()),
    ];

    public static Script Named(string name) => All.Single(script => script.Mark.Name == name);
}
