// The engine is one world with one clock, so tests that play take turns.
[assembly: CollectionBehavior(DisableTestParallelization = true)]

namespace Tests;

static class FirstOfAll
{
    /// Registers the game's content before any test, because some tests use places in the house before they start a game.
    [System.Runtime.CompilerServices.ModuleInitializer]
    internal static void Introduce()
    {
        Launch.Introduce();
        Launch.Begin();
        Session.End();
    }
}
