using Xunit.Sdk;

namespace Tests;

/// How the pilot gets about: it turns the view with the mouse and walks with the keys, along the walkable ground.
public sealed partial class Pilot
{
    const float ArmLength = 1.4f,
        CornerReached = 0.3f,
        StuckAfter = 4,
        BumpedAfter = 0.5f,
        DoorSeconds = 1.5f;

    const int MostDoors = 20,
        MostDodges = 4;

    /// How many degrees the view turns, at most, per pixel of mouse movement. If it turns further, the game itself has turned it.
    const float MostDegrees = 0.8f;

    readonly List<Vector3> way = [];

    /// Degrees that the view turns per pixel of mouse movement; learnt while turning, because players can change it.
    Vector2 degreesPerPixel = new(0.2f);

    static SceneObject? steered;

    /// <summary>Names the body that the keys move, for modes in which the camera isn't part of it and others walk about too.</summary>
    public Pilot Steers(SceneObject body)
    {
        steered = body;
        return this;
    }

    static Camera Eye => Camera.Main ?? throw new XunitException($"No camera is on in {Scenes.Active}");

    /// <summary>The active object with this name or path, the nearest one if there are several.</summary>
    public SceneObject Finds(string name) => Named(name) ?? throw Misses(name);

    static SceneObject? Named(string name)
    {
        var wanted = name.Split('/');
        return World
            .FindAll<Component>()
            .Select(c => c.Object)
            .Where(IsIt)
            .Distinct()
            .MinBy(o => Camera.Main == null ? 0 : Vector3.Distance(o.Position, Eye.Position));

        bool IsIt(SceneObject found)
        {
            var at = found;
            for (var i = wanted.Length - 1; i >= 0; i--, at = at.Parent)
                if (at == null || !at.Name.Replace("(Clone)", "").Equals(wanted[i], StringComparison.OrdinalIgnoreCase))
                    return false;
            return true;
        }
    }

    // -- looking

    public Pilot LooksAt(string name) => LooksAt(Finds(name));

    public Pilot LooksAt(SceneObject thing)
    {
        for (var i = 0; i < 90; i++)
        {
            // In a film he looks where the film wants him to.
            if (TurnsTowards(Middle(thing)) < 1.5f || IsOver)
                return this;
            Step();
        }
        throw Fails($"The view does not turn to {thing.Path}");
    }

    /// <summary>Moves the mouse so that the view turns to a point. Returns how many degrees off the view was.</summary>
    float TurnsTowards(Vector3 point, bool upAndDown = true)
    {
        var (pitch, yaw) = Turn.PitchYaw(point - Eye.Position);
        var (pitchNow, yawNow) = Turn.PitchYaw(Eye.Object.Forward);
        var missing = new Vector2(Turn.Signed(yaw - yawNow), upAndDown ? pitch - pitchNow : 0);
        Learn(new(yawNow, pitchNow));
        if (missing.Length() > 0.5f)
            Moves(missing * 0.7f / degreesPerPixel);
        return missing.Length();
    }

    Vector2 moved,
        lookedBefore;

    void Moves(Vector2 pixels)
    {
        // While a film or a panel holds the view, the mouse does nothing. Callers fail if that takes too long.
        moved = Input.IsCaptured ? Vector2.Clamp(pixels, new(-300), new(300)) : default;
        if (Input.IsCaptured)
            Input.Feed(InputKind.PointerBy, moved);
    }

    void Learn(Vector2 looks)
    {
        var turned = new Vector2(Turn.Signed(looks.X - lookedBefore.X), looks.Y - lookedBefore.Y);
        if (MathF.Abs(moved.X) > 5 && turned.X / moved.X is > 0.005f and < MostDegrees)
            degreesPerPixel.X = turned.X / moved.X;
        if (MathF.Abs(moved.Y) > 5 && turned.Y / moved.Y is > 0.005f and < MostDegrees)
            degreesPerPixel.Y = turned.Y / moved.Y;
        moved = default;
        lookedBefore = looks;
    }

    // -- walking

    /// <summary>Walks into a room ("Kitchen"), to a named place ("drive", "bedroom/vanity"), or until a thing is within reach.</summary>
    public Pilot WalksTo(string name) =>
        Named(name) is { } thing ? WalksTo(thing)
        : PlaceCalled(name) is { } place ? WalksBy(place, name)
        : throw Misses(name);

    public Pilot WalksTo(SceneObject thing) =>
        thing.Get<Room>() is { Space: var space }
            ? WalksTo(thing.ToWorldPoint(space.Center with { Y = space.Min.Y }), CornerReached, thing.Path)
            : WalksTo(Middle(thing), ArmLength, thing.Path);

    public Pilot WalksTo(Vector3 place) => WalksBy(place, $"{place:0.0}");

    internal Pilot WalksTo(Vector3 place, Func<bool> until) => WalksTo(place, CornerReached, $"{place:0.0}", until);

    /// <summary>Called with the place that he is about to set out for, for a test that sends him elsewhere first.</summary>
    public Action<Vector3>? BeforeHeSetsOut { get; set; }

    Pilot WalksTo(Vector3 place, float near, string name, Func<bool>? until = null)
    {
        passesBy = null;
        BeforeHeSetsOut?.Invoke(place);
        WaitsUntil(() => GameManager.Instance?.wayPointMovement is not { isCameraEnlarged: true }, 40, "the end of her opening shot");
        if (StartOfWay() is not { } start)
            throw Fails($"The player stands on no walkable ground, on the way to {name}");
        if (EndOfWay(place) is not { } end || !Navigation.Path(start, end, way, DoorManual.Barred()))
            throw Fails($"No way leads to {name}");

        var nearest = float.MaxValue;
        var since = Time.RealNow;
        var opened = 0f;
        var doorsTried = 0;
        var dodges = 0;
        var escapes = timesFled;
        HashSet<DoorManual> rounded = [];
        var corner = 1;
        while (corner < way.Count && until?.Invoke() != true && !IsOver)
        {
            if (escapes != timesFled)
            {
                escapes = timesFled;
                SetsOutAnew();
            }
            var left = Flat(way[corner] - Feet).Length();
            if (left < CornerReached || corner == way.Count - 1 && Flat(place - Feet).Length() < near && !IsBeyondAWall(place))
            {
                corner++;
                nearest = float.MaxValue;
                since = Time.RealNow;
                continue;
            }
            if (left < nearest - 0.05f)
            {
                nearest = left;
                since = Time.RealNow;
            }
            if (
                Time.RealNow - since > BumpedAfter
                && Time.RealNow - opened > DoorSeconds
                && !IsHeld
                && (GoesRoundAnOpenLeaf(rounded) || OpensDoor())
            )
            {
                opened = Time.RealNow;
                if (++doorsTried > MostDoors)
                    throw Fails($"What stands in the way at {Feet:0.0} doesn't open, on the way to {name}");
                // He is now in front of the door, no longer where he bumped into it.
                SetsOutAnew();
                continue;
            }
            if (Time.RealNow - since > StuckAfter / 2 && Input.IsCaptured && dodges < MostDodges)
            {
                GoesRound(way[corner], dodges++ % 2 == 0 ? 1 : -1);
                nearest = float.MaxValue;
                since = Time.RealNow;
                continue;
            }
            if (Time.RealNow - since > StuckAfter)
                throw Fails($"Stuck at {Feet:0.0} on the way to {name}, {left:0.0} m before {way[corner]:0.0}");

            HeadsFor(way[corner]);
            Step();
        }
        Halts();
        return Finishes();

        // Only a pilot who plays like a newcomer has to check this, because scripts approach things from the right side anyway.
        bool IsBeyondAWall(Vector3 goal) => isNewHere && near > CornerReached && IsBehindWall(goal with { Y = Feet.Y });

        void SetsOutAnew()
        {
            if (StartOfWay() is not { } here || !Navigation.Path(here, end, way, DoorManual.Barred()))
                return;
            corner = 1;
            nearest = float.MaxValue;
            since = Time.RealNow;
        }
    }

    /// <summary>Uses keys and mouse for one step towards a point. If the camera is in his head he turns first;
    /// if it shows him from outside, the keys move him in the directions of the picture.</summary>
    void HeadsFor(Vector3 point)
    {
        if (Eye.InParents<Walker>() != null && (steered == null || Eye.Object.IsInside(steered)) || Eye.InParents<PositionSetter>() != null)
        {
            Keeps(Key.W, TurnsTowards(point with { Y = Eye.Position.Y }, upAndDown: false) < 30);
            // These keys steer him only while a camera shows him from outside. He may still be holding them from then.
            foreach (var key in (ReadOnlySpan<Key>)[Key.A, Key.S, Key.D])
                Keeps(key, false);
            return;
        }
        var along = (point - Feet) with { Y = 0 };
        TurnsTowards(Eye.Position + along, upAndDown: false);
        var (towards, right) = (Vector2.Normalize(Flat(along)), Vector2.Normalize(Flat(Eye.Object.Right)));
        var aside = Vector2.Dot(towards, right);
        var ahead = Vector2.Dot(towards, Vector2.Normalize(Flat(Eye.Object.Forward + Eye.Object.Up)));
        // Each of the eight directions takes an eighth of the circle.
        const float Leaning = 0.38f;
        Keeps(Key.W, ahead > Leaning);
        Keeps(Key.S, ahead < -Leaning);
        Keeps(Key.D, aside > Leaning);
        Keeps(Key.A, aside < -Leaning);
    }

    /// Whether it is a lesson that has stopped him, and not a door.
    internal static bool IsHeld => GameManager.Instance?.playerController is { controller3DExample.isActive: false };

    static void Keeps(Key key, bool isHeld) => Input.Feed(isHeld ? InputKind.KeyDown : InputKind.KeyUp, key);

    static void Halts()
    {
        foreach (var key in (ReadOnlySpan<Key>)[Key.W, Key.A, Key.S, Key.D])
            Hand.LetGo(key);
    }

    /// <summary>Opens what is in the way, if it is a shut door.</summary>
    bool OpensDoor()
    {
        var shut = World
            .FindAll<DoorManual>()
            .Where(d => !d.isOpen && Vector3.Distance(d.Position, Feet) < 2.8f)
            .MinBy(d => Vector3.Distance(d.Position, Feet));
        if (shut?.doorPivot is { } leaf)
        {
            // Steps in front of the door first, because it can't be seen from the side.
            var ahead = shut.Object.Forward * MathF.Sign(Vector3.Dot(Feet - shut.Position, shut.Object.Forward));
            GoesStraight(shut.Position + ahead * 0.9f);
            LooksAt(leaf).Waits(seconds: 0.3f);
        }
        if (!Hand.InReach().Exists(b => b.Key == Key.E))
            return false;
        Halts();
        Presses(Key.E);
        return true;
    }

    /// <summary>Walks round an open door that he has run into, because navigation ignores doors.
    /// Shutting it might sweep him back through the doorway.</summary>
    /// <param name="rounded">The doors that he has tried to go round before. If there was no room for that, he shuts them.</param>
    bool GoesRoundAnOpenLeaf(HashSet<DoorManual> rounded)
    {
        var chest = Feet + Vector3.UnitY * 0.5f;
        foreach (var door in World.FindAll<DoorManual>().Where(door => door is { isOpen: true, slides: false }).Except(rounded))
        {
            var leaves = new[] { door.doorPivot, door.doorPivot2 }.Select(leaf => leaf?.Get<Collider>());
            if (leaves.FirstOrDefault(leaf => leaf != null && Vector3.Distance(leaf.Nearest(chest), chest) < 0.3f) is not { } touched)
                continue;
            var (hinge, middle) = (touched.Position, touched.WorldBounds.Center with { Y = touched.Position.Y });
            var along = Vector3.Normalize(middle - hinge);
            var beyondTheEdge = middle + (middle - hinge) + along * 0.55f;
            var across = Vector3.Cross(Vector3.UnitY, along);
            var hisSide = across * MathF.Sign(Vector3.Dot(Feet - hinge, across)) * 0.5f;
            GoesStraight(beyondTheEdge + hisSide);
            GoesStraight(beyondTheEdge - hisSide);
            rounded.Add(door);
            return true;
        }
        return false;
    }

    /// <summary>Steps back and round something that navigation doesn't know about, such as a thing that a level has put there.</summary>
    void GoesRound(Vector3 towards, int side)
    {
        var ahead = Vector3.Normalize((towards - Feet) with { Y = 0 });
        var aside = Vector3.Cross(Vector3.UnitY, ahead) * side;
        GoesStraight(Feet - ahead * 0.3f + aside * 0.9f);
        GoesStraight(Feet + ahead * 1.1f);
    }

    void GoesStraight(Vector3 place)
    {
        for (var i = 0; i < 60 && Flat(place - Feet).Length() > 0.25f && !IsOver; i++)
        {
            HeadsFor(place);
            Step();
        }
        Halts();
    }

    /// The walkable point next to the player. Close to a wall, the nearest point can be behind the wall.
    static Vector3? StartOfWay()
    {
        Vector3? best = null;
        foreach (var aside in (ReadOnlySpan<Vector3>)[default, new(0.7f, 0, 0), new(-0.7f, 0, 0), new(0, 0, 0.7f), new(0, 0, -0.7f)])
            if (
                Navigation.Nearest(Feet + aside, 1) is { } found
                && !IsBehindWall(found)
                && (best == null || Vector3.Distance(Feet, found) < Vector3.Distance(Feet, best.Value))
            )
                best = found;
        return best;
    }

    /// The walkable point next to a place and in the same room, because a thing against a wall may be nearer to the room behind it.
    static Vector3? EndOfWay(Vector3 place)
    {
        var room = Room.At(place);
        foreach (var aside in (ReadOnlySpan<Vector3>)[default, new(0.7f, 0, 0), new(-0.7f, 0, 0), new(0, 0, 0.7f), new(0, 0, -0.7f)])
            if (Navigation.Nearest(place + aside, 2.5f) is { } found && Room.At(found + Vector3.UnitY * 0.5f) == room)
                return found;
        return Navigation.Nearest(place, 2.5f);
    }

    static bool IsBehindWall(Vector3 point)
    {
        var way = point - Feet;
        return way.Length() > 0.05f
            && Physics.Ray(Feet + new Vector3(0, 0.6f, 0), way, way.Length(), Layers.Mask(Constant.LAYER.ENVIRONMENT)) != null;
    }

    /// <summary>Walks to a thing, looks at it and uses it as soon as the game lets the player.</summary>
    public Pilot Uses(string name) => isNewHere && Named(name) == null ? this : Uses(Finds(name));

    public Pilot Uses(SceneObject thing) =>
        // A newcomer may have left the door open while he looked round.
        isNewHere && thing.Get<DoorManual>() is { isOpen: true }
            ? this
            : Insists(() => Uses(thing, shownAfterSteps: 6), isDone: () => false);

    Pilot Uses(SceneObject thing, int shownAfterSteps)
    {
        passesBy = null;
        if (Vector3.Distance(Middle(thing), Eye.Position) > ArmLength)
            WalksTo(thing);
        var escapes = timesFled;
        // The game checks ten times a second what the player is looking at.
        LooksAt(thing).Waits(0.2f);
        // He can sometimes get closer to the thing than the path takes him.
        if (!CanUse() && Flat(Middle(thing) - Feet).Length() > ArmLength)
        {
            GoesStraight(Vector3.Lerp(Feet, Middle(thing), 0.5f));
            LooksAt(thing);
        }
        WaitsUntil(() => CanUse() || escapes != timesFled, 3, $"the chance to use {thing.Path}");
        // Anyone who had to get away from her first has to look at it again.
        if (escapes != timesFled)
            return Uses(thing, shownAfterSteps);
        Shoot.Current?.Notes(shownAfterSteps);
        return Presses(Key.E);

        static bool CanUse() => Hand.InReach().Exists(b => b.Key == Key.E && Hand.TextOn(b) != "Hide");
    }

    /// <summary>The same as <see cref="Uses(string)"/>, for things that he picks up.</summary>
    public Pilot Takes(string name) => Insists(() => Uses(Finds(name), shownAfterSteps: 0), isDone: () => false);

    internal static Vector3 Feet
    {
        get
        {
            var walker = steered.Exists() ? steered.InChildren<Walker>() : Eye.InParents<Walker>() ?? World.Find<Walker>();
            return walker?.WorldBounds is { } body ? body.Center with { Y = body.Min.Y } : (steered ?? Eye.Object).Position;
        }
    }

    static Vector2 Flat(Vector3 way) => new(way.X, way.Z);

    static Vector3 Middle(SceneObject thing) =>
        thing.InChildren<Collider>(activeOnly: true)?.WorldBounds.Center
        ?? thing.InChildren<Model>(activeOnly: true)?.WorldBounds.Center
        ?? thing.Position;
}
