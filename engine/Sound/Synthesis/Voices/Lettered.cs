namespace Engine.Synthesis;

/// <summary>What a voice or a mood is written with: values behind one letter each, as in <c>f205 t.97</c>.</summary>
sealed class Lettered
{
    readonly string whose;
    readonly Dictionary<char, string> left = [];

    /// <param name="whose">Begins the error at a letter that means nothing.</param>
    public Lettered(string whose, IEnumerable<string> words)
    {
        this.whose = whose;
        foreach (var word in words)
            left[word[0]] = word[1..];
    }

    public double Take(char letter, double otherwise) => TakeText(letter) is { } text ? Layer.Number(text) : otherwise;

    public string? TakeText(char letter) => left.Remove(letter, out var text) ? text : null;

    /// <summary>All that has a meaning was taken.</summary>
    public void End()
    {
        foreach (var (letter, text) in left)
            throw new FormatException($"{whose} says \"{letter}{text}\", which means nothing");
    }
}
