namespace Tests;

/// <summary>Notices when a player has paid and got nothing for it.</summary>
/// <param name="price">What he pays with, in the words of the fault.</param>
/// <param name="purse">How much of it he has.</param>
/// <param name="gets">Anything that changes once he has got what he paid for.</param>
sealed class Bargain(string price, Func<int> purse, Func<string> gets)
{
    object? wasIn;
    int had;
    string hadGot = "";
    bool isWaiting;

    public string Price => price;

    /// <summary>Call this once a second. Returns true from the moment he pays until he gets something.</summary>
    /// <param name="level">What he pays elsewhere doesn't count, because what he gets for it isn't looked at there.</param>
    public bool IsWaiting(object level)
    {
        var (has, got) = (purse(), gets());
        isWaiting = level == wasIn && got == hadGot && (has < had || isWaiting && has == had);
        (wasIn, had, hadGot) = (level, has, got);
        return isWaiting;
    }
}
