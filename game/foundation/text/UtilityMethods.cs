namespace Gloomhall_5;

/// <summary>Small helpers that many parts of the game share.</summary>
public static class UtilityMethods
{
    /// <summary>Types out text letter by letter over <paramref name="time"/> seconds, even while the game is paused.
    /// It adds to what the label shows, so callers clear the label first.</summary>
    public static IEnumerator<Wait> TypeProceduralText(Label? text, string fullText, float time)
    {
        // The label holds the whole text from the start, so that the letters don't move while it is typed.
        var before = text?.Text.Length ?? 0;
        if (text.Exists())
            text.Text += fullText;
        // Timed by the clock, because a long text needs several letters per frame.
        var began = Time.RealNow;
        for (var typed = 1; typed < fullText.Length; typed = 1 + (int)((Time.RealNow - began) / time * fullText.Length))
        {
            if (text.Exists())
                text.Shown = before + typed;
            yield return Wait.NextFrame;
        }
        HUD.Instance?.instructionManager.ShowLogo(isTyped: true);
        if (text.Exists())
            text.Text = fullText;
        yield return Wait.NextFrame;
    }

    /// <summary>Returns the angles with any above 180 degrees turned into their negative equivalents.</summary>
    public static Vector3 ClampedEulerAngles(Vector3 angles) => new(Clamped(angles.X), Clamped(angles.Y), Clamped(angles.Z));

    static float Clamped(float angle) => angle > 180 ? angle - 360 : angle;

    public static int GetItemValue(ItemName item) => (int)item;

    /// <summary>Negative when <paramref name="from"/> is earlier.</summary>
    public static double TimeDifferenceInSeconds(DateTime from, DateTime to) => (from - to).TotalSeconds;

    /// <summary>To change an object in the house, a level puts a copy of it in the same place.
    /// For such a copy, this returns the object in the house; any other object is returned as it is.</summary>
    public static SceneObject? GetActualObject(SceneObject? given)
    {
        if (given?.Get<InteractableItem>() is not { } item)
            return given;
        var actual = item.isLevelObject ? item.referringGameObject : item.Object;
        return actual is { IsDestroyed: true } ? given : actual;
    }
}
