/*
 * Builds a test room out of plain blocks and puts usable things into it. Scene starts from Bare,
 * which supplies the lock managers, lets Build fill the room, and returns it through
 * Gameplay.Alone together with the lasting things. Build relies on three helpers: Block for solid
 * boxes, Volume for trigger boxes and Put for copies of item templates. AddBowl, AddSocket and
 * AddCupboard set up one kind of interaction each. Positions are in metres within the room.
 */
using Content.Scenes;
using Gloomhall_5;
using static ItemName;

namespace Content.Player;

/// <summary>
/// A room for testing the player's moves: steps, a shelf to fall from, a low beam, a hiding place, and things to take and use.
/// </summary>
static class PracticeRoom
{
    [Scene("PracticeRoom")]
    static IEnumerable<SceneObject> Scene()
    {
        var room = Bare();
        Build(room);
        return [.. Lasting.Things(), .. Gameplay.Alone(room)];
    }

    /// <summary>The parts of a house that the game can't do without, but no door, window or floor.</summary>
    internal static SceneObject Bare()
    {
        // Callers get a room with managers for doors, windows and the third kind of lock, and add
        // the rest themselves.
        var room = new SceneObject("Room");
        room.Add<DoorLockManager>();
        room.Add<WindowLockManager>();
        room.Add<ChockeyLockManager>();
        return room;
    }

    /// <summary>
    /// Depends on the player's measures in several places, so a change to his height or crouch has
    /// to be checked against the beam.
    /// </summary>
    static void Build(SceneObject room)
    {
        // The player starts at (6.7, 10.8) and looks north, towards the table.
        room.Block("Floor", 0, -0.2, 10, 16, 0.2, 16, Pictures.Surfaces.Planks);
        room.Block("West wall", -8, 0, 10, 0.2, 3, 16);
        room.Block("East wall", 8, 0, 10, 0.2, 3, 16);
        room.Block("South wall", 0, 0, 2, 16, 3, 0.2);
        room.Block("North wall", 0, 0, 18, 16, 3, 0.2);
        // Each step is a full block from the floor up, 0.2 higher than the one before. The first
        // is 0.2 high at z = 6, the last 12 * 0.2 = 2.4 high at z = 9.08, which is the height of
        // the shelf.
        for (var i = 0; i < 12; i++)
            room.Block("Step", -6.5, 0, 6 + i * 0.28, 1.2, (i + 1) * 0.2, 0.28);
        room.Block("Shelf", -6.5, 0, 10.3, 1.2, 2.4, 1.9);
        // The underside is at 0.8 metres: too low for the upright player at 1.15, but high enough
        // for the ducked one at 0.62.
        room.Block("Beam", -2, 0.8, 14, 2, 0.5, 0.3);
        room.Block("Table", 6.7, 0, 13.4, 1.6, 0.55, 0.7);

        var row = new[] { LIPSTICK, SALT, SUGAR_CUBE, PEPPER, HAMMER, EGG, BOOK, CAKE };
        // Lays two rows of four on the table top, at 0.55. The whole-number division picks the
        // row: i = 5 gives column 1 and row 1, so the egg lies at x = 6.45, z = 13.55.
        for (var i = 0; i < row.Length; i++)
            room.Put(row[i], 6 + i % 4 * 0.45, 0.55, 13.25 + i / 4 * 0.3);
        room.Put(BEAR_TRAP, 3, 0, 12);
        room.Put(LADDER, 1, 0, 14);
        room.Put(GLOVES, 5, 0, 9);
        room.Put(SCREWDRIVER, 5.5, 0, 9);

        AddBowl(room);
        AddSocket(room);
        AddCupboard(room);
        var goal = room.Volume("Run point", -4, 4, 1).Hidden();
        goal.Add<PlayerRunPoint>();
    }

    static void AddBowl(SceneObject room)
    {
        // The bowl's Block also adds the BoxCollider that the placer looks up below, so it must be
        // made first.
        var bowl = room.Block("Bowl", 4, 0, 14, 0.5, 0.6, 0.5);
        var inside = bowl.Part("Inside", new(0, 0.6f, 0));
        bowl.Add(
            new LevelBasedItemPlacer
            {
                placementPoints = [new() { point = inside }],
                itemName = BOWL_WITH_CEREALS,
                toolTipTex = "Bowl of cereals",
                objectCollider = bowl.Get<BoxCollider>(),
                dependencyItems = [SUGAR_CUBE, PEPPER],
                desiredItems = [SUGAR_CUBE],
                restricteditems = [PEPPER],
            }
        );
    }

    static void AddSocket(SceneObject room)
    {
        // The screwdriver and gloves named below both lie on the floor at z = 9, so the socket can
        // be tried with or without the gloves.
        var socket = room.Block("Socket", 7.7, 0.5, 9, 0.2, 0.3, 0.3);
        socket.Add(
            new ActionBasedItemPlacer
            {
                itemName = SOCKET,
                toolTipTex = "Open socket",
                objectCollider = socket.Get<BoxCollider>(),
                dependencyObjects =
                [
                    new()
                    {
                        primaryDependencyItem = SCREWDRIVER,
                        playerPropDependency = GLOVES,
                        changeInPlayerState = PlayerState.ELECTRIC_SHOCK,
                    },
                ],
            }
        );
    }

    static void AddCupboard(SceneObject room)
    {
        // The volume reaches from z = 16.4 to 17.6, just in front of the back board, whose near
        // face is at 17.65.
        var cupboard = room.Volume("Cupboard", 0, 17, 1.2f);
        // The half turn makes the hidden camera look south into the room instead of at the back
        // board. The exit is turned the same way and lies at z = 16.4, on the front edge of the
        // volume.
        var peephole = cupboard.Part("Turned", yaw: 180).Part("Peephole", new(0, 0.9f, 0));
        peephole.Tag = "MainCamera";
        cupboard.Add(
            new HidingSpot
            {
                thing = room.Block("Cupboard's back", 0, 0, 17.7, 1.2, 1.9, 0.1),
                hidingCamera = peephole.Add<Camera>(),
                spawnPoint = cupboard.Part("Exit", new(0, 0, -0.6f), yaw: 180),
            }
        );
    }

    /// <summary>
    /// The box is 2 metres high with its centre at 1, so it stands on the floor; size is both its
    /// width and its depth.
    /// </summary>
    static SceneObject Volume(this SceneObject room, string name, double x, double z, float size)
    {
        var volume = room.Part(name, new((float)x, 0, (float)z));
        volume.Add(
            new BoxCollider
            {
                IsTrigger = true,
                Center = new(0, 1, 0),
                Size = new(size, 2, size),
            }
        );
        return volume;
    }

    /// <summary>
    /// The position is the middle of the block's base, not of its body, so a y of 0 stands on the
    /// floor. The floor itself lies at -0.2 with a height of 0.2, which puts its top at 0.
    /// </summary>
    static SceneObject Block(
        this SceneObject room,
        string name,
        double x,
        double y,
        double z,
        double width,
        double height,
        double depth,
        Material? material = null
    )
    {
        var block = room.Part(name, new((float)x, (float)y, (float)z));
        block.Add(new BoxCollider { Center = new(0, (float)height / 2, 0), Size = new((float)width, (float)height, (float)depth) });
        block.Add(
            new Model
            {
                Mesh = MeshBuilder.Later(
                    $"{name} {width} {height} {depth}",
                    b =>
                    {
                        // Blocks without a material of their own become plaster.
                        b.Use(material ?? Pictures.Surfaces.Plaster);
                        b.Box(0, 0, 0, width, height, depth);
                    }
                ),
                IsStill = true,
            }
        );
        return block;
    }

    /// <summary>
    /// The item's enum name is the last part of the template's path, so SALT copies
    /// "ItemsToSpawn/SALT"; an item without such a template can't be put here.
    /// </summary>
    static void Put(this SceneObject room, ItemName item, double x, double y, double z)
    {
        var thing = Copy($"ItemsToSpawn/{item}").Under(room);
        thing.LocalPosition = new((float)x, (float)y, (float)z);
    }
}
