/// <summary>Shown when another window of the game is using this player's progress.
/// Nothing can be played here until that one is closed; otherwise progress would be lost.</summary>
public class WaitsForTheOtherGame : Component
{
    const float LooksEvery = 0.5f;

    /// <summary>True once the other window has been closed, so this one can begin with what was saved there.</summary>
    public static bool IsOver { get; private set; }

    protected override void OnStart() => Run(Watch());

    static IEnumerator<Wait> Watch()
    {
        while (!DataFolder.IsFreeAgain())
            yield return Wait.RealSeconds(LooksEvery);
        IsOver = true;
        Session.WantsToEnd = true;
    }

    public void Leave() => Session.WantsToEnd = true;
}
