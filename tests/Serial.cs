// The engine is one world with one clock, so tests that play take turns.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
