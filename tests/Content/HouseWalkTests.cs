/*
 * Puts a Walker into the built house, moves it about, and judges by where it ends up. One test
 * asks Navigation for a path to each place and hands the corners to Walk; the other two push the
 * walker without a path, against the kitchen furniture and into gaps on two storeys. A test must
 * call Launch.Begin before it places the house, and Navigation.Prepare after that, before it asks
 * for a path or a nearest point. Dispose runs after each case and ends the session.
 */
namespace Tests;

/// Every room and garden can be reached on foot: navigation finds a path there, and a player can walk it.
public class HouseWalkTests : IDisposable
{
    /// <summary>
    /// The order matters, because the walk to a place begins at the place before it. The heights
    /// pick the storey: 3.2 is upstairs, 0 the ground floor and -3.2 the cellar.
    /// </summary>
    static readonly (string Name, Vector3 Place)[] places =
    [
        ("living room", new(3, 0, 18)),
        ("study", new(2.5f, 0, 13)),
        ("kitchen", new(12, 0, 21.4f)),
        ("dining room", new(11, 0, 14)),
        ("grading room", new(12, 0, 10.5f)),
        ("landing", new(7.5f, 3.2f, 20)),
        ("bedroom", new(3, 3.2f, 20)),
        ("bathroom", new(3, 3.2f, 15)),
        ("foster room", new(3, 3.2f, 11)),
        ("guest room", new(13, 3.2f, 22)),
        ("dressing room", new(13, 3.2f, 16)),
        ("sweets room", new(13, 3.2f, 10)),
        ("cellar", new(4, -3.2f, 13)),
        ("lab", new(13, -3.2f, 16)),
        ("secret chamber", new(13, -3.2f, 11)),
        ("back garden", new(8, 0, 4)),
        ("west garden", new(-5, 0, 17)),
        ("front garden", new(8, 0, 30)),
        ("drive", new(20, 0, 25)),
        ("street", new(8, 0, 41)),
    ];

    public void Dispose() => Session.End();

    [Fact]
    public void A_player_walks_through_the_whole_house_and_gets_stuck_nowhere()
    {
        Launch.Begin();
        var house = World.Place(Content.House.Build());
        Navigation.Prepare();
        // Walk opens no doors, so a shut leaf would stop him on a way that a player can take.
        foreach (var leaf in World.FindAll<Passable>())
            leaf.Object.Active = false;
        var walker = World.Place(new SceneObject("player"), new(8, 0, 38)).Add<Walker>();

        var trouble = new List<string>();
        var corners = new List<Vector3>();
        foreach (var (name, place) in places)
        {
            var from = walker.Position;
            if (!Navigation.Path(from, place, corners))
                trouble.Add($"there is no way from {from} to the {name}");
            else if (!Walk(walker, corners))
                trouble.Add(
                    $"on the way to the {name} the player is stuck at {walker.Position}, near the corner {corners.MinBy(c => Vector3.Distance(c, walker.Position))}"
                );
            // He is put there even when the walk failed, so that one blocked way isn't reported
            // again for the places after it.
            walker.Position = place + Vector3.UnitY * 0.05f;
        }
        Assert.True(trouble.Count == 0, string.Join('\n', trouble));
    }

    /// Runs straight from corner to corner, as a hasty player would.
    static bool Walk(Walker walker, List<Vector3> corners)
    {
        const float Speed = 4;
        foreach (var corner in corners)
        {
            // Allows half as many steps again as the straight run needs at 30 steps a second, and
            // 20 more for short ways. For 8 m that is 8 / 4 * 30 * 1.5 + 20 = 110 steps.
            var steps = (int)(Vector3.Distance(walker.Position, corner) / Speed * 30 * 1.5f) + 20;
            while (Flat(corner - walker.Position).Length() > 0.15f)
            {
                // Storeys lie 3.2 apart, so a climb to the next one stays within 4, while a fall
                // out of the house ends the walk early.
                if (steps-- == 0 || MathF.Abs(walker.Position.Y - corner.Y) > 4)
                    return false;
                var way = Flat(corner - walker.Position);
                // The shorter of the two lengths keeps him from running past the corner and back
                // again. The division is sound because the loop only runs while the way is longer
                // than 0.15. The pull downwards keeps him on the floor when he goes down stairs.
                walker.Move(way / way.Length() * MathF.Min(way.Length(), Speed * Time.Delta) - Vector3.UnitY * 0.33f);
                GameLoop.Step();
            }
            // The loop above ignores height, so he could have arrived right below or above the
            // corner.
            if (MathF.Abs(walker.Position.Y - corner.Y) > 0.3f)
                return false;
        }
        return true;

        static Vector3 Flat(Vector3 v) => v with { Y = 0 };
    }

    /// He walks from one kitchen door towards another, with the table in the way.
    [Theory]
    [InlineData(10.6f, 21.2f, 150)]
    [InlineData(11.3f, 22, 160)]
    [InlineData(11.5f, 18.4f, 40)]
    [InlineData(14, 21.4f, 225)]
    public void He_does_not_get_stuck_between_the_kitchen_table_and_its_chairs(float x, float z, float yaw)
    {
        Launch.Begin();
        World.Place(Content.House.Build());
        var walker = World.Place(new SceneObject("player"), new(x, 0.03f, z)).Add<Walker>();
        // With nothing in the way, 90 moves of 0.08 make 7.2 m, which is enough to slide along the
        // furniture and past it.
        for (var i = 0; i < 90; i++)
            walker.Move(Vector3.Transform(new(0, -0.05f, 0.08f), Turn.Yaw(yaw)));
        // The starts lie between about 1.7 and 2.4 m from this point, so he is within 1.3 m only
        // if something caught him on the way.
        Assert.True(Vector3.Distance(walker.Position, new(12, 0, 20)) > 1.3f, $"He is stuck at {walker.Position:0.00}");
    }

    /// All doors stand open, to one side or the other, so that the gaps behind them count too.
    [Theory]
    [InlineData(90)]
    [InlineData(-90)]
    public void He_can_walk_out_of_every_gap_that_he_can_push_into(float open)
    {
        const float Apart = 0.45f;
        const int Ways = 16;
        Launch.Begin();
        World.Place(Content.House.Build());
        Navigation.Prepare();
        // The second leaf of a double door turns the opposite way, so that both leaves swing to
        // the same side.
        foreach (var hinge in World.FindAll<Passable>().Select(leaf => leaf.Object.Parent!))
            hinge.LocalAngles = new(0, hinge.Name == "Hinge2" ? -open : open, 0);
        var walker = World.Place(new SceneObject("player"), new(8, 0, 20)).Add<Walker>();

        // Many pushes end in the same gap. Rounding to 0.1 lets the set report it about once.
        var stuck = new HashSet<string>();
        // Tries a grid of points on the ground floor and upstairs. Half the grid's width as the
        // search range keeps a point near its own cell, and the check of the height drops places
        // that are not on this floor.
        foreach (var floor in new[] { 0, 3.2f })
            for (var x = 0.3f; x < 15.8f; x += Apart)
            for (var z = 9.3f; z < 25; z += Apart)
                if (Navigation.Nearest(new(x, floor, z), Apart / 2) is { } from && MathF.Abs(from.Y - floor) < 0.2f && IsFree(from))
                    for (var way = 0; way < Ways; way++)
                    {
                        // First he is pushed 2.5 m to wedge him in, then 1.5 m in each of the 16
                        // directions from there. He counts as stuck if none of these brings him
                        // more than 0.4 m away.
                        var end = Push(from + Vector3.UnitY * 0.03f, way, metres: 2.5f);
                        if (!Enumerable.Range(0, Ways).Any(back => Vector3.Distance(Push(end, back, metres: 1.5f), end) > 0.4f))
                            stuck.Add($"{end:0.0}");
                    }
        Assert.True(stuck.Count == 0, $"He is stuck at {string.Join(", ", stuck)}");

        // Navigation also leads through doors and over low things, where he can't stand.
        bool IsFree(Vector3 place)
        {
            // He has to step aside first, or he could be found in the sphere himself. One slot in
            // the array is enough, because only zero or not zero matters.
            walker.Position = new(8, 0, 30);
            return Physics.InSphere(place + Vector3.UnitY * 0.3f, walker.Radius, new Collider[1]) == 0;
        }

        Vector3 Push(Vector3 start, int way, float metres)
        {
            // Starting afresh makes the pushes independent of each other. The directions are 22.5
            // degrees apart, so way 4 is a turn of 90 degrees.
            walker.Position = start;
            var direction = Vector3.Transform(Vector3.UnitZ, Turn.Yaw(360f / Ways * way));
            for (var walked = 0f; walked < metres; walked += 0.1f)
                walker.Move(direction * 0.1f - Vector3.UnitY * 0.05f);
            return walker.Position;
        }
    }
}
