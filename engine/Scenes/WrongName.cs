namespace Engine;

/// <summary>Suggests valid names for errors about a name that doesn't exist.</summary>
public static class WrongName
{
    /// <summary>Returns the valid names that look most like the wrong one.</summary>
    public static string Like(string wrong, IEnumerable<string> right)
    {
        var pairs = Pairs(wrong).ToHashSet();
        return string.Join(", ", right.Distinct().OrderByDescending(Likeness).Take(6));

        float Likeness(string name) => (float)Pairs(name).Count(pairs.Contains) / (name.Length + wrong.Length);
    }

    static IEnumerable<string> Pairs(string name) => name.Zip(name.Skip(1), (first, second) => $"{first}{second}");
}
