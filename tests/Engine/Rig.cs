/*
 * Steps the game loop by count or by seconds and compares points with a tolerance.
 */
namespace Tests;

/// Helpers that the tests of the bare engine share.
static class Rig
{
    public static void Steps(int count)
    {
        for (var i = 0; i < count; i++)
            GameLoop.Step();
    }

    /// <summary>
    /// Rounds to the nearest whole step, so a very short time passes none.
    /// </summary>
    public static void Pass(float seconds) => Steps((int)MathF.Round(seconds * Time.StepsPerSecond));

    public static void Near(Vector3 expected, Vector3 actual, float within = 0.01f) =>
        Assert.True(Vector3.Distance(expected, actual) < within, $"expected {expected}, was {actual}");
}
