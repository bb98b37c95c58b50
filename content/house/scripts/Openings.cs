using Gloomhall_5;
using static Content.HouseParts.Parts;
using static ItemName;

namespace Content.HouseParts;

/// <summary>
/// Makes the doors and windows of the house work:
/// who opens them, from which side and with which key, and how she remembers the player's way in.
/// </summary>
static class Openings
{
    /// <summary>The doors and windows that lead into the house. She remembers which one the player used.</summary>
    static readonly Door[] doorsIn = [Door.Back, Door.Front, Door.Side, Door.Terrace, Door.Sliding];
    static readonly Window[] windowsIn = [Window.Living, Window.Study, Window.Kitchen];

    /// These doors open in the opposite direction to all others.
    /// Otherwise their open leaves would block the way from the dining room to the hall, and the top of the stairs.
    static readonly Door[] otherWayRound = [Door.Kitchen, Door.DressingRoom];

    /// Metres from a door or window to her trap behind it: far enough for the player to see the trap above the pockets on the HUD.
    const float TrapInSight = 2.4f;

    /// <summary>The doors that `OpenDoorByKey` can open. It finds them by their tag.</summary>
    static readonly Door[] rooms = [Door.Front, Door.Grading, Door.GuestRoom, Door.SweetsRoom, Door.Shed];

    public static void Wire(SceneObject house)
    {
        var doors = house.Add<DoorLockManager>(d =>
        {
            d.allDoors = [.. new DoorManual?[(int)Door.Gate + 1]];
            d.doorLockDependency = [REDDOORKEY, GREENDOORKEY, BLUEDOORKEY];
            d.doorLockMaterials = [.. Padlocks.Colors];
            d.LockObjectToInstantiate = Template("House/Padlock");
            d.MainDoorLockObjectToInstantiate = Template("House/GatePadlock");
            // In the lesson on locks a large padlock hangs in the middle of the gate.
            d.MainGateLockTransform = house.Part("Gate lock", new(0.88f, 0.98f, 0));
            d.MainGateLockTransform.LocalScale = new(1.9f);
            d.trapToPlace = Template("ItemsToSpawn/" + BEAR_TRAP);
        });
        var windows = house.Add(
            new WindowLockManager
            {
                allWindows = [.. new InteractableDoor?[(int)Window.Kitchen + 1]],
                LockObjectToInstantiate = Template("House/Boards"),
                trapToPlace = doors.trapToPlace,
            }
        );
        var things = All(house).ToList();
        int walls = Layers.Number(Constant.LAYER.ENVIRONMENT),
            leaves = Layers.Number(Constant.LAYER.DOOR);
        foreach (var solid in things)
            if (solid.Layer == 0 && solid.Get<Collider>() is { IsTrigger: false })
                solid.Layer = solid.Get<Passable>() != null ? leaves : walls;
        foreach (var place in things)
        {
            if (Number(place.Name, "Door") is { } door && door < doors.allDoors.Count)
                doors.allDoors[door] = Opens(place, (Door)door);
            else if (Number(place.Name, "Window") is { } window && place.Child("Hinge") != null)
                windows.allWindows[window] = Opens(place, (Window)window);
            else if (place.Name == "SwingDoor")
                Swing(place);
        }
    }

    // -- doors

    static DoorManual Opens(SceneObject place, Door which)
    {
        SceneObject first = place.Child("Hinge")!.Child(0),
            second = place.Child("Hinge2")?.Child(0)!;
        var isSliding = which == Door.Sliding;
        var swing = otherWayRound.Contains(which) ? -90 : 90;
        if (otherWayRound.Contains(which) && first.Parent is { } hinge)
        {
            hinge.LocalPosition *= new Vector3(-1, 1, -1);
            hinge.LocalRotation = Turn.Yaw(180) * hinge.LocalRotation;
        }
        var door = which == Door.Terrace ? new DoorManualScript() : new DoorManual();
        door.doorPivot = first;
        door.doorPivot2 = second;
        door.doorOpenTime = 1.1f;
        door.doorCloseTime = 0.9f;
        door.isMainDoor = which is Door.Front or Door.Gate;
        door.slides = isSliding;
        door.doorOpeningValue = isSliding ? new(1.1f, 0, 0) : new(0, swing, 0);
        door.door2OpeningValue = -door.doorOpeningValue;
        place.Add(door);
        if (rooms.Contains(which))
        {
            place.Tag = Constant.TAG.KEYUNLOCKDOOR;
            // `OpenDoorByKey` switches off the first collider of each door that it touches.
            // This small box is there to be that first collider. The larger one below stays on, notices her and opens the door.
            Volume(place, new(0, 1.9f, 0), new(0.3f, 0.15f, 0.3f));
        }

        if (isSliding)
            Passage(place, door, first, second);
        else
        {
            Volume(place, new(0, 1.1f, 0), new(1.6f, 2.2f, 2.4f));
            Side("Front side", 1);
            Side("Back side", -1);
        }
        if (doorsIn.Contains(which))
        {
            Entrance(place, EnterenceType.door, (int)which);
            door.trapPlacingPoint = Inside(
                place,
                "Trap",
                which switch
                {
                    Door.Front => 3.2f,
                    // Any farther in, it would lie at the foot of the stairs, where everybody has to pass.
                    Door.Back => 1.8f,
                    // Behind this glass door there are chairs. Her trap lies in front of them, so that he can see it through the glass.
                    Door.Sliding => 1.7f,
                    _ => TrapInSight,
                }
            );
        }
        return door;

        // A door opens away from the person who pushes it.
        void Side(string name, int way)
        {
            var side = place.Part(name);
            Volume(side, new(0, 1.1f, way * 0.95f), new(1.6f, 2.2f, 1.5f));
            side.Add(new OppositeSideDoorOpen { doorOpen = new(0, way * swing, 0) });
        }
    }

    /// <summary>Makes a sliding door open for her. Hinged doors notice her themselves.</summary>
    static void Passage(SceneObject place, DoorManual door, SceneObject first, SceneObject? second)
    {
        var passage = place.Part("Passage");
        Volume(passage, new(0, 1.1f, 0), new(1.6f, 2.2f, 2.4f));
        passage.Add(
            new EnemyDoorInteraction
            {
                doorObj = door,
                doorPivot = first,
                doorPivot2 = second,
                isSlider = true,
            }
        );
    }

    static void Swing(SceneObject place)
    {
        Volume(place, new(0, 1.1f, 0), new(1.4f, 2.2f, 2.2f));
        var door = place.Add(new DoorController { LeftDoor = place.Child("Hinge")!.Child(0) });
        // The player pushes this door open by walking into it, just as she does.
        place.Add(
            new PlayerEnterEvents
            {
                OnTriggerEnterEvent = new(Call.To(door, d => d.DoorOpen())),
                OnTriggerExitEvent = new(Call.To(door, d => d.DoorLeft())),
            }
        );
    }

    // -- windows

    static InteractableDoor Opens(SceneObject place, Window which)
    {
        var plan = Plan.Windows.First(window => window.Called == which);
        Vector2 size = new((float)plan.Width, (float)(plan.Head - plan.Sill));
        // This layer lets the player point at the pane and still climb through it.
        place.Layer = Layers.Number(Constant.LAYER.ITEMS);
        var pane = place.Add(new BoxCollider { Center = new(0, size.Y / 2, 0), Size = new(size.X, size.Y, 0.12f) });
        var window = new InteractableDoor
        {
            itemName = WINDOWS,
            toolTipTex = "Window",
            objectCollider = pane,
            door = [place.Child("Hinge")!.Child(0), place.Child("Hinge2")!.Child(0)],
            doorOpenValue = [new(0, -100, 0), new(0, 100, 0)],
        };
        place.Add(window);
        place.Add(new PlankManager { LockParent = place.Part(which == Window.Living ? "3" : "Boards", new(0, 0, 0.1f)) });
        if (!windowsIn.Contains(which))
            return window;
        Entrance(place, EnterenceType.window, (int)which);
        window.trapPlacingPoint = Inside(place, "Trap", TrapInSight, -place.LocalPosition.Y);
        return window;
    }

    // -- shared by doors and windows

    static void Entrance(SceneObject place, EnterenceType kind, int number)
    {
        var inside = Inside(place, "Entrance", 0.9f, -place.LocalPosition.Y);
        Volume(inside, new(0, 1, 0), new(1.6f, 2, 0.5f));
        inside.Add(new PlayerEnterenceTracker { enterenceType = kind, enterenceId = number });
    }

    /// <summary>Adds a part on the indoor side. Doors and windows of the house face outdoors, so the indoor side is behind them.</summary>
    static SceneObject Inside(SceneObject place, string name, float metres, float height = 0) => place.Part(name, new(0, height, -metres));
}
