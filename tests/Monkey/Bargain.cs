namespace Tests;

/// <summary>Notices when a player has paid and got nothing for it.</summary>
/// <param name="price">What he pays with, in the words of the fault.</param>
/// <param name="purse">How much of it he has.</param>
/// <param name="gets">Anything that changes once he has got what he paid for.</param>
sealed class Bargain(string price, Func<int> purse, Func<string> gets)
{
    int? had;
    string hadGot = "";
    bool isWaiting;

    public string Price => price;

    /// <summary>Call this once a second. Returns true from the moment he pays until he gets something.</summary>
    public bool IsWaiting()
    {
        var (has, got) = (purse(), gets());
        if (has < had)
            isWaiting = true;
        if (got != hadGot || has > had)
            isWaiting = false;
        (had, hadGot) = (has, got);
        return isWaiting;
    }
}
