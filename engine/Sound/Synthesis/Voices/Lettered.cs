namespace Engine.Synthesis;

/// <summary>The written settings of a voice or a mood, each a letter followed by its value, as in <c>f205 t.97</c>.</summary>
sealed class Lettered
{
    readonly string whose;
    readonly Dictionary<char, string> left = [];

    /// <param name="whose">Whose settings these are, for the error message about an unknown letter.</param>
    public Lettered(string whose, IEnumerable<string> words)
    {
        this.whose = whose;
        foreach (var word in words)
            left[word[0]] = word[1..];
    }

    public double Take(char letter, double otherwise) => TakeText(letter) is { } text ? Layer.Number(text) : otherwise;

    public string? TakeText(char letter) => left.Remove(letter, out var text) ? text : null;

    /// <summary>Throws if any setting hasn't been read, because its letter must be a mistake.</summary>
    public void End()
    {
        foreach (var (letter, text) in left)
            throw new FormatException($"{whose} has the setting \"{letter}{text}\", which doesn't exist");
    }
}
