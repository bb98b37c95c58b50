namespace Engine;

static class Solver
{
    public static void Step(float seconds) { }
    public static bool Reports(Collider a, Collider b) => false;
    public static void Forget(Collider collider) { }
    public static void Reset() { }
}
