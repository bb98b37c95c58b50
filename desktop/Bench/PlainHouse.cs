/*
 * Builds a house out of box colliders and returns the object that holds them all. Floors, walls,
 * stairs and furniture each come down to Box, which hangs one collider on the house; walls go
 * through Wall first, which cuts the door openings. The numbers are tied together: the hole in the
 * floors, the flights of stairs and the walls beside them share the same edges, so moving one
 * means moving the others.
 */
using System.Numerics;

namespace Desktop;

/// <summary>
/// A bare house of boxes with three floors, stairs, doors and gardens, for measurements and tests that need none of the game.
/// </summary>
public static class PlainHouse
{
    /// <summary>
    /// A wall is Storey - Slab = 3 high, so it ends exactly at the underside of the floor above.
    /// </summary>
    const float Storey = 3.2f,
        Slab = 0.2f,
        Door = 1,
        DoorHeight = 2.35f,
        WallWidth = 0.12f;

    public static SceneObject Build(int furniture = 200)
    {
        var house = new SceneObject("house");

        // Ground around the house, and floors with a hole for the stairs.
        Floor(-22, 25.3f, 38, 48, 0);
        Floor(-22, -12, 38, 9, 0);
        Floor(-22, 9, 0, 25.3f, 0);
        Floor(16, 9, 38, 25.3f, 0);
        foreach (var level in (float[])[0, Storey])
        {
            // These four pieces leave x 8.6 to 10 and z 12.5 to 17.5 open on both levels.
            Floor(0, 9, 8.6f, 25.3f, level);
            Floor(10, 9, 16, 25.3f, level);
            Floor(8.6f, 9, 10, 12.5f, level);
            Floor(8.6f, 17.5f, 10, 25.3f, level);
        }
        Floor(0, 9, 16, 25.3f, -Storey);
        Floor(0, 9, 16, 25.3f, 2 * Storey);

        // Stairs up to the landing, and the cellar stairs below them.
        for (var i = 0; i < 16; i++)
        {
            // Sixteen steps of 0.2 climb 3.2, one Storey, and sixteen of 0.3125 run 5, the length
            // of the hole. The first top lies at 0.2, the last at 3.2.
            Box(new(9.3f, (i + 1) * 0.2f - 0.1f, 12.5f + (i + 0.5f) * 0.3125f), new(1.4f, 0.2f, 0.3125f));
            Box(new(9.3f, -(i + 1) * 0.2f - 0.1f, 17.5f - (i + 0.5f) * 0.3125f), new(1.4f, 0.2f, 0.3125f));
        }
        WallAlongZ(8.6f, 12.5f, 17.5f, 0);
        // The 1 is the height of a low wall beside the hole; passed to WallAlongZ it would be a
        // door.
        TallWallAlongZ(8.6f, 12.5f, 17.5f, Storey, 1);
        WallAlongZ(8.6f, 12.8f, 19, -Storey);

        foreach (var level in (float[])[0, Storey, -Storey])
        {
            var outside = level == 0;
            WallAlongZ(0, 9, 25.3f, level, outside ? [17] : []);
            WallAlongZ(16, 9, 25.3f, level, outside ? [15, 21] : []);
            WallAlongX(9, 0, 16, level, outside ? [8] : []);
            WallAlongX(25.3f, 0, 16, level, outside ? [8] : []);
        }
        WallAlongZ(6, 9, 25.3f, 0, 11, 20);
        WallAlongZ(10, 9, 25.3f, 0, 10.8f, 21);
        WallAlongX(15, 0, 6, 0);
        WallAlongX(12.4f, 10, 16, 0);
        WallAlongX(17.8f, 10, 16, 0, 13);
        WallAlongZ(6, 9, 25.3f, Storey, 11, 15.5f, 21);
        WallAlongZ(10, 9, 25.3f, Storey, 10.8f, 18.3f, 22);
        WallAlongX(13, 0, 6, Storey);
        WallAlongX(18, 0, 6, Storey);
        WallAlongX(12.4f, 10, 16, Storey);
        WallAlongX(19, 10, 16, Storey);

        // The fixed seed gives the same furniture on each run, as long as the order of the draws
        // below stays.
        var chance = new Random(1);
        for (var i = 0; i < furniture; i++)
        {
            var level = chance.Next(3) * Storey - Storey;
            var size = new Vector3(0.3f + chance.NextSingle(), 0.4f + chance.NextSingle(), 0.3f + chance.NextSingle());
            // Even the widest piece, 1.3, spans at most 0.15 to 4.85 or 11.15 to 15.85, which
            // keeps the middle strip with the stairs free.
            var x = chance.Next(2) == 0 ? 0.8f + chance.NextSingle() * 3.4f : 11.8f + chance.NextSingle() * 3.4f;
            var z = 9.8f + chance.NextSingle() * 15;
            Box(new(x, level + size.Y / 2, z), size);
        }
        return house;

        // The level is the surface one walks on; the slab hangs below it.
        void Floor(float x0, float z0, float x1, float z1, float level) =>
            Box(new((x0 + x1) / 2, level - Slab / 2, (z0 + z1) / 2), new(x1 - x0, Slab, z1 - z0));

        void WallAlongX(float z, float x0, float x1, float level, params float[] doors) =>
            Wall(
                x0,
                x1,
                doors,
                level,
                Storey - Slab,
                (a, b, y, height) => Box(new((a + b) / 2, y + height / 2, z), new(b - a, height, WallWidth))
            );

        void WallAlongZ(float x, float z0, float z1, float level, params float[] doors) =>
            TallWallAlongZ(x, z0, z1, level, Storey - Slab, doors);

        void TallWallAlongZ(float x, float z0, float z1, float level, float height, params float[] doors) =>
            Wall(z0, z1, doors, level, height, (a, b, y, h) => Box(new(x, y + h / 2, (a + b) / 2), new(WallWidth, h, b - a)));

        // Doors are centres along the wall and must ascend, because each one moves the start of
        // the next piece. From 9 to 25.3 with doors at 11 and 20, solid pieces run 9 to 10.5, 11.5
        // to 19.5 and 20.5 to 25.3.
        void Wall(float from, float to, float[] doors, float level, float height, Action<float, float, float, float> piece)
        {
            foreach (var door in doors)
            {
                piece(from, door - Door / 2, level, height);
                // The lintel fills what is left above the door, 3 - 2.35 = 0.65, so a wall with
                // doors must be higher than DoorHeight.
                piece(door - Door / 2, door + Door / 2, level + DoorHeight, height - DoorHeight);
                from = door + Door / 2;
            }
            piece(from, to, level, height);
        }

        void Box(Vector3 center, Vector3 size)
        {
            var box = new SceneObject("box") { Position = center };
            box.Add(new BoxCollider { Size = size });
            box.SetParent(house);
        }
    }
}
