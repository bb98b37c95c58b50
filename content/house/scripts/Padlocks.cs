/*
 * Builds the things that hold an opening shut: padlocks for doors, the gate, cages and closets,
 * and crossed boards for windows. Door and gate padlocks and the boards are templates, which
 * Openings looks up by name and hands to its lock managers, while cage and closet padlocks come
 * from direct calls. The padlocks share two meshes and one set of starting values, part of which
 * OnCage then replaces. Boards get their sound through the same helper as closet padlocks, and
 * that needs the lock component to be on its object first.
 */
using Gloomhall_5;
using static Content.Pictures.Surfaces;

namespace Content.HouseParts;

/// <summary>The fat padlocks on locked doors and closets, in the colours of their keys.</summary>
static class Padlocks
{
    /// <summary>Red, green and blue, like the keys.</summary>
    public static readonly Material[] Colors =
    [
        Painted("Red padlock", "D8443C"),
        Painted("Green padlock", "4FA05A"),
        Painted("Blue padlock", "3F78C8"),
    ];

    static readonly Material iron = Painted("Iron padlock", Pictures.Palette.Iron);

    static Material Painted(string name, Color color)
    {
        var paint = Gloss.Own();
        paint.Name = name;
        paint.Tint = color;
        return paint;
    }

    [Template("House/Padlock")]
    static SceneObject Plain() => OnDoor(1);

    /// <summary>
    /// The scale applies to the whole object, so the front's offset of 0.045 becomes 0.063; the
    /// point where the padlock hangs stays the same.
    /// </summary>
    [Template("House/GatePadlock")]
    static SceneObject Heavy() => OnDoor(1.4f);

    /// <summary>The padlock is only on the outside, because the door can be opened from inside without its key.</summary>
    static SceneObject OnDoor(float size)
    {
        var padlock = new SceneObject("Padlock") { LocalPosition = new(0.86f, 1.04f, 0), LocalScale = new(size) };
        Add(padlock, "Front", 0.045f, 0);
        // Reaches from 0.02 behind the door's middle to 0.28 in front of it, so the target is much
        // larger than the padlock itself.
        padlock.Add(new SphereCollider { Center = new(0, 0, 0.13f), Radius = 0.15f });
        padlock.Add<DoorLocked>(Fill);
        return padlock;
    }

    /// <summary>A black padlock for a cage, to go with the iron key.</summary>
    public static SceneObject OnCage(Vector3 at)
    {
        var padlock = OnDoor(1);
        padlock.LocalPosition = at;
        // Depends on the part name that OnDoor gives. The shackle is a model of its own below this
        // one and keeps its steel.
        padlock.Child("Front")!.Get<Model>()!.Material = iron;
        // This replaces the list from Fill, so the lockpick has to be named again.
        padlock.Get<DoorLocked>()!.dependencyItems = [ItemName.CAGELOCKKEY, ItemName.LOCKPICK];
        return padlock;
    }

    public static SceneObject OnCloset()
    {
        var padlock = new SceneObject("Padlock") { Active = false };
        Add(padlock, "Front", 0.02f, 0);
        padlock.Add(new SphereCollider { Radius = 0.17f });
        padlock.Add<ChockeyLocked>(Fill);
        // Unlike a door's padlock, a closet's padlock has no sound until it is given one.
        GivesWayWith("padlock_open", padlock.Get<ChockeyLocked>()!);
        return padlock;
    }

    /// <summary>Sets the sound that a lock or boards make when the right item is used on them.</summary>
    internal static void GivesWayWith(string sound, ItemPlacer lockOrBoards)
    {
        // The source goes on the object that the lock belongs to, so add the lock to its object
        // before calling this.
        lockOrBoards._audioSource = lockOrBoards.Object.Add(new AudioSource { InSpace = true });
        lockOrBoards.audioClips = [Clip(SoundType.ON_APPLY_SOUND, sound)];
    }

    /// <summary>
    /// Takes the type that door and closet locks have in common, so one method serves both.
    /// </summary>
    static void Fill(Padlock padlock)
    {
        padlock.toolTipTex = "Locked";
        padlock.LockOpenAngle = new(0, 70, 0);
        padlock.dependencyItems = [ItemName.LOCKPICK];
    }

    static void Add(SceneObject padlock, string name, float away, float yaw)
    {
        var body = padlock.Part(name, new(0, 0, away), yaw);
        body.Add(new Model { Mesh = Body });
        // The shackle's tube runs from 0 to 0.068, so half of that to the left centres it on the
        // body.
        var shackle = body.Part("Shackle", new(-0.034f, 0.045f, 0.01f));
        shackle.Add(new Model { Mesh = Shackle });
    }

    static readonly Mesh Body = MeshBuilder.Later(
        "Padlock body",
        static m =>
        {
            m.Use(Colors[0]);
            m.Box(0, -0.06, 0.012, 0.12, 0.11, 0.036, 0.014);
            m.Use(Metal, Pictures.Palette.Brass);
            m.Ball(0, -0.005, 0.032, 0.024, 2);
            m.Box(0, -0.034, 0.031, 0.009, 0.024, 0.006, 0.001);
        }
    );

    static readonly Mesh Shackle = MeshBuilder.Later(
        "Padlock shackle",
        static m =>
        {
            m.Use(Metal, Pictures.Palette.Steel);
            m.Tube(Curve.Through(5, (0, 0, 0), (0, 0.045, 0), (0.034, 0.08, 0), (0.068, 0.045, 0), (0.068, 0, 0)), 0.0085, 7);
        }
    );
}

/// <summary>Boards nailed over a window, in two or three crossed pairs.</summary>
static class Boards
{
    [Template("House/Boards")]
    static SceneObject OverWindow()
    {
        var all = new SceneObject("Boards");
        // The three locks share this array. Its later slots are still empty when the first lock is
        // made, so it must be filled in place, not replaced.
        var pairs = new SceneObject[3];
        for (var i = 0; i < 3; i++)
        {
            // The first two pairs are there from the start; the third stays off until something
            // switches it on.
            var pair = pairs[i] = new SceneObject("Pair") { Active = i < 2 }.Under(all);
            // The two boards tilt opposite ways and so cross: 8 and -7 degrees at height 0.35, -3
            // and 2 at 0.77, -14 and 11 at 1.19. The front one lies 0.05 ahead, more than a
            // board's thickness of 0.028.
            SceneObject front = Board(pair, 0.35f + i * 0.42f, 8 - i * 11, 0.05f),
                back = Board(pair, 0.35f + i * 0.42f, -7 + i * 9, 0);
            // Boxes are 0.3 high and 0.42 apart, which leaves a gap of 0.12 between pairs, so
            // pointing at one never hits its neighbour.
            pair.Add(new BoxCollider { Center = new(0, 0.35f + i * 0.42f, 0), Size = new(1.5f, 0.3f, 0.14f) });
            pair.Add(
                new WindowLocked
                {
                    toolTipTex = "Boarded up",
                    dependencyItems = [ItemName.CROWBAR],
                    WindowPlanks = pairs,
                    frontPlank = front,
                    backPlank = back,
                }
            );
            Padlocks.GivesWayWith("door_creepy", pair.Get<WindowLocked>()!);
        }
        return all;
    }

    static SceneObject Board(SceneObject pair, float height, float tilt, float away)
    {
        var board = new SceneObject("Board") { LocalPosition = new(0, height, away), LocalRotation = Turn.Of(0, 0, tilt) }.Under(pair);
        board.Add(new Model { Mesh = Plank });
        foreach (var x in new[] { -0.62f, 0.62f })
        {
            // The head's centre is at 0.063 in the nail's mesh, so it ends up at 0.018, just in
            // front of the board's face at 0.014.
            var nail = board.Part("Nail", new(x, 0, -0.045f));
            nail.Add(new Model { Mesh = Nail });
        }
        return board;
    }

    static readonly Mesh Plank = MeshBuilder.Later(
        "Board",
        static m =>
        {
            m.Use(RawWood, "B08A5C");
            m.Box(0, -0.07, 0, 1.42, 0.14, 0.028, 0.006, grain: Grain.X);
        }
    );

    static readonly Mesh Nail = MeshBuilder.Later(
        "Nail",
        static m =>
        {
            m.Use(Metal, Pictures.Palette.Iron);
            m.Ball(0, 0, 0.063, 0.022, 2);
            m.Tube([new(0, 0, 0.01f), new(0, 0, 0.06f)], 0.004, 5);
        }
    );
}
