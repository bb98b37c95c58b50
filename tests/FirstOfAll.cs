// The engine is one world with one clock, so tests that play take turns.
[assembly: CollectionBehavior(DisableTestParallelization = true)]

namespace Tests;

static class FirstOfAll
{
    /// Any test can be a process's first one, and some name places of the house before they begin to play: the game's things are known by then.
    [System.Runtime.CompilerServices.ModuleInitializer]
    internal static void Introduce()
    {
        Launch.Introduce();
        Launch.Begin();
        Session.End();
    }
}
