using System.Reflection;

namespace Tests;

/// <summary>Marks a static method that plays a level with a pilot. It begins after the opening shot and needn't wait for the end.</summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
abstract class LevelScriptAttribute(string template, string? way) : Attribute
{
    public string Template => template;

    /// <summary>The name of the test case and of its film.</summary>
    public string Name => way == null ? template : $"{template}-{way}";

    /// <summary>True if waiting is the point of the level, so that the joke may come late.</summary>
    public bool IsSlow { get; init; }

    /// <summary>How many seconds may pass, at most, between the end of the script and the end of the level.</summary>
    public float Within { get; init; } = 90;
}

/// <summary>The script that wins a level.
/// It is played with three different seeds, and once more as if the player were on his third play of the level.</summary>
/// <param name="way">Names another way to win, such as a different order. Such a script is played only once.</param>
sealed class WinsAttribute(string template, string? way = null) : LevelScriptAttribute(template, way);

/// <summary>A wrong attempt that loses the level although she doesn't catch him.</summary>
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
