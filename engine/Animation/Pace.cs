namespace Engine;

/// <summary>The words that say how a clip eases into a key frame. They are short, because any key frame can have one.</summary>
static class Pace
{
    static readonly Dictionary<string, Ease> words = new()
    {
        ["lin"] = Ease.Linear,
        ["in"] = Ease.InCubic,
        ["out"] = Ease.OutCubic,
        ["io"] = Ease.InOutSine,
        ["back"] = Ease.OutBack,
        ["spring"] = Ease.Spring,
    };

    /// <summary>Returns false and sets the default ease if the word isn't in the table.</summary>
    public static bool Read(string word, out Ease ease)
    {
        if (words.TryGetValue(word, out ease))
            return true;
        ease = Ease.InOutSine;
        return false;
    }
}
