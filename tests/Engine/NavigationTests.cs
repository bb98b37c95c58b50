using System.Diagnostics;

namespace Tests;

/// Ways through a house with three floors.
public class NavigationTests : IDisposable
{
    public NavigationTests() => Session.Begin([], []);
    public void Dispose() => Session.End();

    static readonly List<Vector3> corners = [];

    [Fact]
    public void Try()
    {
        World.Place(PlainHouse.Build());
        for (var i = 0; i < 3; i++)
        {
            var w = Stopwatch.StartNew();
            Navigation.Bake();
            Console.WriteLine($"bake {w.ElapsedMilliseconds} ms, {Navigation.Mesh.Fields.Length} fields, {Navigation.Mesh.Gates.Length} gates");
        }
        (Vector3, Vector3)[] ways = [(new(2, 0, 40), new(3, 3.2f, 23)), (new(-6, 0, 17), new(13, -3.2f, 17)), (new(13, 3.2f, 22), new(3, -3.2f, 11)), (new(2,0,20), new(4,0,18))];
        foreach (var (a, b) in ways)
        {
            var ok = Navigation.Path(a, b, corners);
            Console.WriteLine($"{ok} {Navigation.Length(corners):F1} m: {string.Join(" ", corners.Select(c => $"({c.X:F1} {c.Y:F1} {c.Z:F1})"))}");
            for (var r = 0; r < 3; r++)
            {
                var w = Stopwatch.StartNew();
                for (var i = 0; i < 300; i++) Navigation.Path(a, b, corners);
                Console.WriteLine($"  {w.Elapsed.TotalMicroseconds / 300:F0} us");
            }
        }
    }
}
