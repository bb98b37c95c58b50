using Xunit.Sdk;

namespace Tests;

/// How somebody plays his first match against the computer. He doesn't know the house,
/// looks into rooms on his way to a gift box, and runs for it when he sees her.
/// The radar tells him where the boxes are, but not on which floor.
public sealed partial class Pilot
{
    const float SecondsToStartRunning = 0.8f,
        SecondsToCalmDown = 4,
        SeesHisRivalWithin = 14,
        /// When he chooses where to run, a place that she can't see counts as this many metres farther away from her.
        OutOfSight = 8;

    bool runsFromHisRival;
    float sawHisRivalSince;

    /// <param name="lookingAbout">How many seconds he looks around before he sets out. In each room he takes a quarter of that.</param>
    /// <returns>How the match ended.</returns>
    public CentralVariables.Mission_State PlaysAFirstMatch(Random dice, float lookingAbout = 6, int roomsTriedFirst = 3)
    {
        AfterStep = MindsHisRival;
        return UntilItIsOver(() =>
        {
            Tries(() => Waits(lookingAbout));
            var rooms = World.FindAll<Room>().Select(FloorOf).Where(floor => MathF.Abs(floor.Y) < 0.5f).OrderBy(_ => dice.Next()).ToList();
            foreach (var room in rooms.Where(room => Navigation.Path(Feet, room, [])).Take(roomsTriedFirst))
                Tries(() => WalksTo(room).Waits(lookingAbout / 4));
            var boxes = Match.mLevelDataMultiplayer.mCollectable;
            TakesTheBox(boxes[dice.Next(boxes.Length)]);
            Tries(() => Waits(2));
            GetsOut();
        });

        static Vector3 FloorOf(Room room) => room.Object.ToWorldPoint(room.Space.Center with { Y = room.Space.Min.Y });
    }

    void TakesTheBox(SceneObject box)
    {
        while (!Constant.IsGiftBoxAlreadyCollected)
            Tries(() => Takes(box.Name));
    }

    void GetsOut()
    {
        while (true)
            Tries(() => WalksTo(Match.exitColliders.Children.MinBy(exit => Vector3.Distance(exit.Position, Feet))!.Position));
    }

    CentralVariables.Mission_State UntilItIsOver(Action plays)
    {
        try
        {
            plays();
            throw Fails("He stopped playing");
        }
        catch (OperationCanceledException)
        {
            return CentralVariables.Curr_Mission_State;
        }
        finally
        {
            AfterStep = null;
            Halts();
            Hand.LetGo(Key.LeftShift);
        }
    }

    /// <summary>Runs to one gift box by the shortest path, and out of the house with it, whatever she does.</summary>
    public CentralVariables.Mission_State SprintsThrough(int box)
    {
        HasMetHisRival = false;
        AfterStep = () =>
        {
            if (Match.isLevelComplete)
                throw new OperationCanceledException();
            HasMetHisRival |= SeesHisRival();
            RunsWhereHeWalks();
        };
        return UntilItIsOver(() =>
        {
            TakesTheBox(Match.mLevelDataMultiplayer.mCollectable[box]);
            GetsOut();
        });
    }

    public void RunsWhereHeWalks()
    {
        if (Input.IsDown(Key.W) != Input.IsDown(Key.LeftShift))
            Keeps(Key.LeftShift, Input.IsDown(Key.W));
    }

    /// <summary>Whether he has seen his rival since he began to sprint.</summary>
    public bool HasMetHisRival { get; private set; }

    /// Tries to get somewhere. If she drives him off, he gives up and waits a second.
    void Tries(Action way)
    {
        try
        {
            way();
        }
        catch (XunitException) when (Log.Errors == errors)
        {
            Waits(1);
        }
    }

    void MindsHisRival()
    {
        if (Match.isLevelComplete)
            throw new OperationCanceledException();
        if ((runsFromHisRival && Input.IsDown(Key.W)) != Input.IsDown(Key.LeftShift))
            Keeps(Key.LeftShift, !Input.IsDown(Key.LeftShift));
        var she = Match.BotClone!.Get<NeighbourController>()!;
        // The sounds of the chase tell him that she has seen him.
        if (runsFromHisRival || !she.isAlert && !SeesHisRival())
            sawHisRivalSince = Time.Now;
        if (Time.Now - sawHisRivalSince < SecondsToStartRunning)
            return;
        runsFromHisRival = true;
        try
        {
            RunsFrom(she);
        }
        finally
        {
            runsFromHisRival = false;
        }
        throw Fails("She drove him off");
    }

    void RunsFrom(NeighbourController she)
    {
        for (var safeSince = Time.Now; Time.Now - safeSince < SecondsToCalmDown; )
        {
            var refuge = Enumerable
                .Range(0, 16)
                .Select(way => Feet + Vector3.Transform(Vector3.UnitZ * 10, Turn.Yaw(way * 22.5f)))
                .MaxBy(place => ClearOf(she.Position, place));
            var until = Time.Now + 2;
            Tries(() => WalksTo(refuge, CornerReached, "away from her", until: () => Time.Now > until));
            Waits(0.1f);
            if (she.isAlert)
                safeSince = Time.Now;
        }
    }

    /// How far she is from the path to a place. A long detour counts as 0, because nobody finds it in a hurry.
    static float ClearOf(Vector3 she, Vector3 place)
    {
        const float Longest = 20;
        List<Vector3> way = [];
        if (
            Navigation.Nearest(place, 2) is not { } end
            || Navigation.Nearest(Feet, 1) is not { } start
            || !Navigation.Path(start, end, way)
        )
            return 0;
        return way.Zip(way.Skip(1), Vector3.Distance).Sum() > Longest
            ? 0
            : way.Skip(1).Min(corner => Vector3.Distance(corner, she))
                + Vector3.Distance(end, she) * 0.3f
                + (IsOutOfSight(she, end) ? OutOfSight : 0);
    }

    static bool IsOutOfSight(Vector3 she, Vector3 place)
    {
        var eyes = she + new Vector3(0, 1.6f, 0);
        var way = place + Vector3.UnitY - eyes;
        return Physics.Ray(eyes, way, way.Length(), Layers.Mask(Constant.LAYER.ENVIRONMENT, Constant.LAYER.DOOR)) != null;
    }

    static bool SeesHisRival()
    {
        var way = Match.BotClone!.Position + new Vector3(0, 1.5f, 0) - Eye.Position;
        return way.Length() < SeesHisRivalWithin
            && Vector3.Dot(Vector3.Normalize(way), Eye.Object.Forward) > 0.6f
            && Physics.Ray(Eye.Position, way, way.Length() - 0.5f, Layers.Mask(Constant.LAYER.ENVIRONMENT, Constant.LAYER.DOOR)) == null;
    }
}
