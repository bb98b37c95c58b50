/*
 * Walks the player about a built copy of the house to prove where he can and can't get, partly by
 * steering him and partly by measuring the rooms. The tests start with InTheHouse, which builds
 * the scene and clears the Passable objects out of the way, except for the one that plays a whole
 * level. Most then set the player down at a chosen spot, turn his view, hold keys through Hand or
 * the pilot, and read his place back from Feet. Two searches work on a grid instead: Ground probes
 * the standing height of a cell and floods from cell to cell. World, GameManager and EnergyManager
 * are shared static state, so a test builds its house before it touches them.
 */
using Content.HouseParts;
using Gloomhall_5;

namespace Tests;

/// Where the player can and can't get to, in the house and the gardens.
public class HouseWalk
{
    static IEnumerable<SceneObject> HouseAndPlayer()
    {
        // Single demands that exactly one part carries an EnergyManager; with none or two of them
        // the setup throws. Unlimited energy keeps long walks from tiring him, so a test that
        // measures energy or needs him tired has to switch it off again.
        var parts = Content.Scenes.Gameplay.Alone(Resources.Get<SceneObject>("House")!.Copy()).ToList();
        parts.Select(part => part.Get<EnergyManager>()).Single(found => found != null)!.isUnlimitedEnergyMode = true;
        return parts;
    }

    static Vector3 Feet => GameManager.Instance!.player!.Position;

    static Pilot InTheHouse(int seed = 1)
    {
        // The method itself is handed over, not its result, so the pilot decides when the parts
        // are built. The Passable objects can be looked up only after that, which is why they are
        // switched off last.
        var pilot = Pilot.Starts(HouseAndPlayer, seed).KnowsTheHelps().Waits(0.5f);
        foreach (var leaf in World.FindAll<Passable>())
            leaf.Object.Active = false;
        return pilot;
    }

    [Fact]
    public void He_gets_everywhere()
    {
        // Tries a grid of 23 by 35 points on three storeys and gathers the failures, so that one
        // blocked spot doesn't hide the rest.
        var pilot = InTheHouse();
        var failed = new List<string>();
        var count = 0;
        foreach (var floor in new[] { 0, 3.2f, -3.2f })
            for (var x = -9.5f; x < 24; x += 1.5f)
            for (var i = 0; i < 35; i++)
            {
                // Even columns run up in z and odd ones run down, so that the next goal lies
                // beside the last one. The column at x -9.5 ends at z 39.5, and the column at x -8
                // begins there, where i is 0 and 34 - i gives 34.
                var z = -11.5f + 1.5f * ((int)((x + 9.5f) / 1.5f) % 2 == 0 ? i : 34 - i);
                // A grid point without a walkable place, or with one more than 0.3 m off the
                // height of this storey, is skipped and not counted.
                if (Navigation.Nearest(new(x, floor, z), 0.3f) is not { } place || MathF.Abs(place.Y - floor) > 0.3f)
                    continue;
                count++;
                try
                {
                    pilot.WalksTo(place);
                }
                catch (Exception e)
                {
                    // The first line of the message is enough for the list. The walk may have
                    // broken off with W still down, so the key is let go, and he is put on the
                    // goal so that the next walk starts from there and not from where he got
                    // stuck.
                    failed.Add(e.Message.Split('\n')[0]);
                    Hand.LetGo(Key.W);
                    GameManager.Instance!.player!.Position = place;
                }
            }
        Assert.True(failed.Count == 0, $"{failed.Count} of {count}:\n{string.Join("\n", failed)}");
    }

    /// <summary>He neither gets stuck at the side of the stairs nor falls past a step.</summary>
    [Theory]
    [InlineData(3.2f)]
    [InlineData(0)]
    public void Down_the_stairs_he_keeps_to_the_steps_however_close_to_the_side(float from)
    {
        var pilot = InTheHouse();
        // The 25 views run from 120 to 240 degrees, up to 60 to either side of 180, which is
        // straight down the stairs towards smaller z.
        foreach (var yaw in Enumerable.Range(0, 25).Select(i => 120 + i * 5))
        {
            // The two halves of the fan start 0.3 m apart in x, and 180 itself belongs to the
            // first. He starts 2 cm above the floor.
            GameManager.Instance!.player!.Position = new(yaw > 180 ? 9.15f : 9.45f, from + 0.02f, 17.8f);
            GameManager.Instance.playerController!.cameraFollowExample.LookAlong(Vector3.Transform(Vector3.UnitZ, Turn.Yaw(yaw)));
            Hand.Hold(Key.W);
            while (Feet.Z > 13.6f)
            {
                // Both limits hold for a tenth of a second. The second one also ends the loop: a
                // player who makes no headway fails the test instead of keeping it waiting for z
                // 13.6.
                var before = Feet;
                pilot.Waits(0.1f);
                Assert.True(before.Y - Feet.Y < 0.5f, $"Looking along {yaw} he falls from {before} to {Feet}");
                Assert.True(before.Z - Feet.Z > 0.02f, $"Looking along {yaw} he is stuck at {Feet}");
            }
            Hand.LetGo(Key.W);
        }
    }

    [Fact]
    public void Nobody_walks_through_the_railing_of_the_stairs()
    {
        var pilot = InTheHouse();
        // Pushes him towards larger x from a new spot every 10 cm along the stairs. At the walking
        // speed of 3.9 m/s that PlayerFlows checks, 0.4 s is enough for about 1.5 m, so something
        // has to stop him before 8.6.
        for (var z = 12.4f; z < 17.5f; z += 0.1f)
        {
            GameManager.Instance!.player!.Position = new(8.2f, 0.02f, z);
            GameManager.Instance.playerController!.cameraFollowExample.LookAlong(Vector3.UnitX);
            pilot.Holds(Key.W, 0.4f);
            Assert.True(Feet.X < 8.6f, $"From z {z:0.0} he walks to {Feet}");
        }
    }

    /// If he came any closer to a window, he would look through its frame and see the room without its wall.
    [Fact]
    public void His_eyes_stay_outside_the_walls_round_the_windows()
    {
        const float Slim = 0.23f;
        var pilot = InTheHouse();
        foreach (var window in Plan.Windows.Where(window => window.Storey == Storey.Ground && !window.Opens))
        {
            // Facing is a yaw, and turning the z axis by it gives a vector of length 1. Adding it
            // to the middle therefore puts him 1 m in front of the window, and its negative makes
            // him look at the window.
            var outward = Vector3.Transform(Vector3.UnitZ, Turn.Yaw((float)window.Facing));
            var middle = new Vector3((float)window.X, 0.02f, (float)window.Z);
            // A window within the rectangle of the plan sits in a wall of OuterWall thickness; one
            // beyond it is measured with InnerWall.
            var isOfTheHouse = window.X is >= Plan.West and <= Plan.East && window.Z is >= Plan.South and <= Plan.North;
            var thickness = (float)(isOfTheHouse ? Plan.OuterWall : Plan.InnerWall);
            GameManager.Instance!.player!.Position = middle + outward;
            GameManager.Instance.playerController!.cameraFollowExample.LookAlong(-outward);
            pilot.Holds(Key.W, 0.8f);
            // The dot product keeps just the distance straight out from the wall, so sliding
            // sideways makes no difference. Half the thickness comes off because the distance is
            // taken from the middle of the wall: eyes 0.4 m out from a wall of 0.2 m are 0.3 m
            // away from it, which passes.
            var away = Vector3.Dot(Camera.Main!.Position - middle, outward) - thickness / 2;
            Assert.True(away > Slim, $"At the window {window.X}, {window.Z} his eyes are {away:0.00} m from the wall");
        }
    }

    /// <param name="runsFor">Seconds that he runs down the stairs before he hops.</param>
    [Theory]
    [InlineData(0)]
    [InlineData(0.2f)]
    [InlineData(0.4f)]
    [InlineData(0.6f)]
    public void A_hop_on_the_stairs_doesnt_hurt(float runsFor)
    {
        var pilot = InTheHouse();
        var energy = EnergyManager.Instance!;
        // InTheHouse made his energy unlimited. It has to run down here, or the hop would cost
        // nothing and the last check would fail.
        energy.isUnlimitedEnergyMode = false;
        GameManager.Instance!.player!.Position = new(9.3f, 3.22f, 17.9f);
        GameManager.Instance.playerController!.cameraFollowExample.LookAlong(-Vector3.UnitZ);
        var before = energy.currentEnergy;
        if (runsFor > 0)
            Hand.Hold(Key.LeftShift);
        Hand.Hold(Key.W);
        // The extra half second after he reaches the bottom gives the landing time to take its
        // energy before it is read.
        pilot.Waits(runsFor).Presses(Key.Space).WaitsUntil(() => Feet.Y < 0.1f).Waits(0.5f);
        Hand.LetGo(Key.W);
        Hand.LetGo(Key.LeftShift);
        // The lower bound shows that he did jump, for a jump on the spot leaves 99.7 in
        // PlayerFlows. The upper one is half of what the fall from the shelf costs there, 10 to
        // 11.
        Assert.InRange(before - energy.currentEnergy, 0.3f, 5);
    }

    /// <summary>
    /// Compares two floods from the same start: the cells that he can get to, and the cells from
    /// which he can get back. What is in the first and not in the second is a trap.
    /// </summary>
    [Theory]
    [InlineData(-3.2f, 8, 17)]
    [InlineData(0, 8, 22)]
    [InlineData(3.2f, 8, 22)]
    public void Wherever_he_can_jump_down_he_can_walk_out_again(float floor, float x, float z)
    {
        // He has to get away from every place without a high jump, because he may have grown too tired for one.
        const float HighJump = 1.15f,
            Step = 0.3f;
        // Called for the house that it puts into the world, which Ground then measures.
        InTheHouse();
        var ground = new Ground(floor, 0.1f, 0.24f);
        // Upwards he manages 1.15 m from cell to cell, and downwards there is no limit.
        var visited = ground.Flood(new(x, 0, z), (from, to) => to - from <= HighJump);
        // The names in the lambda are swapped on purpose, so this flood runs backwards: it enters
        // a cell if he could step from there to the cell already found. A table of 0.8 m is safe,
        // because from it he just drops to the floor. A pit of 0.5 m is not, because 0.5 is more
        // than Step.
        var safe = ground.Flood(new(x, 0, z), (to, from) => to - from <= Step);
        // Cells of 0.1 m make 5000 of them 50 square metres. A smaller count means that the flood
        // was blocked near its start, a far larger one that it leaked out.
        Assert.InRange(visited.Count, 5000, 300_000);
        // Reports one place for a block of about ten by ten cells, to keep the message readable.
        var traps = visited.Except(safe).GroupBy(c => (c.Item1 / 10, c.Item2 / 10)).Select(g => ground.Place(g.First()));
        Assert.True(!traps.Any(), $"He is stuck at {string.Join(", ", traps)}");
    }

    [Theory]
    [InlineData(-3.2f, 8, 17)]
    [InlineData(0, 8, 22)]
    [InlineData(3.2f, 8, 22)]
    public void No_gap_between_furniture_holds_a_tired_child(float floor, float x, float z)
    {
        const float HighJump = 1.15f,
            Cell = 0.04f,
            Gap = 0.5f;
        var pilot = InTheHouse();
        EnergyManager.Instance!.isUnlimitedEnergyMode = false;
        // The search is for a child a hair slimmer than he is; otherwise no cell would be free where he only just fits.
        var ground = new Ground(floor, Cell, 0.235f);
        // Keeps the cells at floor height that he can reach, even if he has to jump over furniture
        // to get there.
        var unseen = ground.Flood(new(x, 0, z), (from, to) => to - from <= HighJump).Where(c => IsFloor(ground.HeightAt(c))).ToHashSet();
        var traps = new List<Vector3>();
        while (unseen.Count > 0)
        {
            var place = ground.Place(unseen.First());
            // Spreads over floor alone, so furniture bounds the patch. The patch contains the cell
            // it started from, so unseen shrinks in every round and the loop ends.
            var patch = ground.Flood(place, (_, to) => IsFloor(to));
            unseen.ExceptWith(patch);
            // A cell covers 0.0016 square metres, so patches of up to 312 cells count as gaps. The
            // slow trial on foot comes second and is spared for larger patches.
            if (patch.Count * Cell * Cell < Gap && StaysAt(place))
                traps.Add(place);
        }
        Assert.True(traps.Count == 0, $"He is stuck at {string.Join(", ", traps)}");

        // NaN compares as false, so a wall doesn't count as floor.
        bool IsFloor(float height) => MathF.Abs(height - floor) < 0.03f;

        // Tries eight directions from the same place, with his energy set back to 0 before each.
        // Getting more than 1 m away in one of them is enough. At the tired speed of 2.86 m/s in
        // PlayerFlows, 0.9 s would allow about 2.6 m.
        bool StaysAt(Vector3 place)
        {
            for (var yaw = 0; yaw < 360; yaw += 45)
            {
                GameManager.Instance!.player!.Position = place;
                EnergyManager.Instance!.currentEnergy = 0;
                GameManager.Instance.playerController!.cameraFollowExample.LookAlong(Vector3.Transform(Vector3.UnitZ, Turn.Yaw(yaw)));
                pilot.Holds(Key.W, 0.9f);
                if (Vector3.Distance(Feet, place) > 1)
                    return false;
            }
            return true;
        }
    }

    /// <summary>How high he stands in each cell of a storey.</summary>
    sealed class Ground(float floor, float cell, float body)
    {
        const float Highest = 2.1f;
        static readonly int notHim = ~Layers.Mask(Constant.LAYER.PLAYER);
        /// <summary>
        /// Heights are measured once and kept, NaN included. Whatever moves in the house afterwards
        /// goes unnoticed, so a Ground has to be made when the house is ready.
        /// </summary>
        readonly Dictionary<(int, int), float> heights = [];

        public Vector3 Place((int X, int Z) at) => new(at.X * cell, HeightAt(at), at.Z * cell);

        /// <summary>Returns all cells that he can reach. `leads` decides from two heights whether he gets from one to the other.</summary>
        public HashSet<(int, int)> Flood(Vector3 start, Func<float, float, bool> leads)
        {
            // The start is rounded to a cell and its height is ignored. With cells of 0.1 m, x 8
            // and z 22 become 80 and 220. This cell is in the result whatever its height.
            var first = ((int)MathF.Round(start.X / cell), (int)MathF.Round(start.Z / cell));
            HashSet<(int, int)> found = [first];
            for (var open = new Queue<(int X, int Z)>([first]); open.TryDequeue(out var at); )
                foreach (var next in (ReadOnlySpan<(int, int)>)[(at.X + 1, at.Z), (at.X - 1, at.Z), (at.X, at.Z + 1), (at.X, at.Z - 1)])
                    if (!found.Contains(next) && leads(HeightAt(at), HeightAt(next)) && found.Add(next))
                        open.Enqueue(next);
            return found;
        }

        /// <summary>Returns NaN where there is a wall, or where the stairs lead to another storey.</summary>
        public float HeightAt((int X, int Z) at)
        {
            if (heights.TryGetValue(at, out var known))
                return known;
            var over = new Vector3(at.X * cell, floor + Highest, at.Z * cell);
            // One slot is enough, because the question is merely whether something other than the
            // player touches the sphere up there.
            var isFree = Physics.InSphere(over, body, new Collider[1], notHim) == 0;
            // A sphere as wide as his body drops from 2.1 m above the storey, and its lowest point
            // on contact is the height he stands at. Over a table of 0.8 m with a body of 0.24 it
            // travels 1.06, and 2.1 - 1.06 - 0.24 gives 0.8. If it meets nothing within 3.5 m, the
            // result is NaN.
            return heights[at] =
                isFree && Physics.SphereSweep(over, body, -Vector3.UnitY, Highest + 1.4f, notHim) is { } top
                    ? over.Y - top.Distance - body
                    : float.NaN;
        }
    }

    [Fact]
    public void He_hides_everywhere_and_comes_out_again()
    {
        var pilot = InTheHouse();
        foreach (var spot in World.FindAll<HidingSpot>())
        {
            pilot.TakesCoverIn(spot).Waits(0.2f);
            Assert.True(HideSystem.instance!.isHidden, spot.Object.Path);
            // The walk to a fixed spot on the same storey shows that he is free to move again.
            // Spots higher than 3 m count as upstairs.
            pilot.Presses("Come out").Waits(0.2f).WalksTo(new Vector3(8, spot.Position.Y > 3 ? 3.2f : 0, 20));
        }
    }

    [Fact]
    public void He_can_take_whatever_lies_about()
    {
        var pilot = Pilot.Plays("Ep1Lvl2Free").WaitsUntil(() => Input.IsCaptured, within: 60);
        var hub = GameManager.Instance!;
        hub.neighbor.Active = false;
        EnergyManager.Instance!.isUnlimitedEnergyMode = true;
        // The list is fixed before he starts to take things. The range check below keeps the test
        // from passing on an empty level.
        var things = World.FindAll<ItemCollection>().Where(i => i is not PerkCollectible).ToList();
        Assert.InRange(things.Count, 5, 100);
        foreach (var thing in things)
        {
            pilot.WalksTo(thing.Object).LooksAt(thing.Object).Waits(0.2f);
            // The thing may be behind a shut door, for example in the fridge.
            if (hub.playerController!.interactionWithView.doorScript is { isOpen: false })
                pilot.Presses(Key.E).Waits(1).LooksAt(thing.Object).Waits(0.2f);
            // Nothing is dropped between two things: with full pockets the new one replaces the
            // one in hand, as PlayerFlows shows.
            pilot.Presses(Key.E).Waits(1.2f);
            Assert.True(hub.inventoryManager.currentItem == thing, $"{thing.Object.Path} can't be taken");
        }
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void He_never_gets_outside_however_he_pushes_and_jumps(int seed)
    {
        var pilot = InTheHouse(seed);
        var rooms = World.FindAll<Room>();
        Hand.Hold(Key.W);
        for (var i = 0; i < 400; i++)
        {
            // Every 20 rounds he starts afresh in the next room, 20 times in all, beginning again
            // with the first room if there are fewer. The height of the room's centre is replaced
            // before the sum, so he stands 2 cm above the room's own origin.
            if (i % 20 == 0)
                GameManager.Instance!.player!.Position =
                    rooms[i / 20 % rooms.Count].Object.Position + rooms[i / 20 % rooms.Count].Space.Center with { Y = 0.02f };
            Input.Feed(InputKind.PointerBy, new Vector2(Chance.Between(-1500f, 1500f), 0));
            if (Chance.Is(0.5f))
                Hand.Press(Key.Space);
            if (Chance.Is(0.1f))
                Hand.Press(Key.C);
            var before = Feet;
            pilot.Waits(1.2f);
            // The box encloses the house and the gardens. Its lower limit lies 10 cm beneath the
            // lowest storey at -3.2, so sinking through that floor fails as well.
            Assert.True(Feet.X is > -10.2f and < 24.2f && Feet.Z is > -12.2f and < 44 && Feet.Y > -3.3f, $"From {before} he got to {Feet}");
        }
    }
}
