// The engine is one world with one clock, so tests that play take turns.
[assembly: CollectionBehavior(DisableTestParallelization = true)]

namespace Tests;

static class FirstOfAll
{
    /// Makes the game's things known before any test, because some tests name places of the house before they play.
    [System.Runtime.CompilerServices.ModuleInitializer]
    internal static void Introduce()
    {
        Launch.Introduce();
        Launch.Begin();
        Session.End();
    }
}
