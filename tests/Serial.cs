// The engine is one world with one clock, so tests that play take turns.
[assembly: CollectionBehavior(DisableTestParallelization = true)]

namespace Tests;

static class FirstOfAll
{
    /// Tests of the engine alone find what was prepared for the game too.
    [System.Runtime.CompilerServices.ModuleInitializer]
    internal static void Introduce() => Launch.Introduce();
}
