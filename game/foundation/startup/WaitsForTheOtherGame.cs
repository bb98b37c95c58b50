/// <summary>Another window of the game keeps this player's progress. Here nothing is played until that one is closed, or it would be lost.</summary>
public class WaitsForTheOtherGame : Component
{
    const float LooksEvery = 0.5f;

    /// <summary>It was closed, so this one can begin with what was saved there.</summary>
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
