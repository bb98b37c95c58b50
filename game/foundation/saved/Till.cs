/// <summary>Remembers what the player has paid for and hasn't used yet. It outlives a new try, a catch, a win and a closed window.</summary>
/// <remarks>
/// For any help that he could lose before it has helped him:
/// <code>
/// Till.Keep("Booster", type.ToString());        // in the same step as the price is taken, so that both are saved together
/// if (Till.Owes("Booster") is { } type) ...     // wherever the help begins or is asked for: hand it over, and take no price
/// Till.Used("Booster");                         // once it has done its work, and not when it is handed over
/// </code>
/// A help has one debt at a time. If he can own several of a kind, give each a name of its own, such as "School" + item.
/// </remarks>
public static class Till
{
    public static void Keep(string help, string what = "yes") => Saved.Owed(help).Value = what;

    /// <summary>What he paid for, in the words that <see cref="Keep"/> was given; null if he is owed nothing.</summary>
    public static string? Owes(string help) => Saved.Owed(help).Value is { Length: > 0 } what ? what : null;

    /// <summary>The same for a help that is kept by the name of an enum's member. Null also if the saved name is damaged.</summary>
    public static T? Owes<T>(string help)
        where T : struct, Enum => Enum.TryParse<T>(Owes(help), out var what) && Enum.IsDefined(what) ? what : null;

    public static void Used(string help) => Saved.Owed(help).Forget();
}
