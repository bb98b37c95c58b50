using Content.Pictures;
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.HouseParts;

/// <summary>
/// Small enamel signs beside the doors, as in her school.
/// They stick out from the wall, so they can be read from along the corridor.
/// </summary>
static class DoorSigns
{
    internal const double Width = 0.5,
        Height = 0.24,
        Bracket = 0.06;

    const double Up = 1.95,
        BesideTheDoor = 0.78;

    static readonly RoomPlan[] rooms =
    [
        Plan.Study,
        Plan.Living,
        Plan.Kitchen,
        Plan.Grading,
        Plan.Bedroom,
        Plan.Bathroom,
        Plan.FosterRoom,
        Plan.GuestRoom,
        Plan.DressingRoom,
        Plan.SweetsRoom,
        Plan.Shed,
        Plan.Sauna,
    ];

    static readonly Drawn.Function[] enamels = Array.ConvertAll(rooms, room => Notices.RoomSign(room.Title.ToUpperInvariant()));

    /// <summary>All signs share one picture, in which they are stacked one below the other.</summary>
    static readonly Material enamel = new("Door signs")
    {
        Picture = Drawn.Single(
            "door signs",
            256,
            1536,
            (u, v) => enamels[Math.Min((int)(v * rooms.Length), rooms.Length - 1)](u, v * rooms.Length % 1)
        ),
        Roughness = 0.3f,
        Shine = 0.1f,
    };

    static readonly Dictionary<RoomPlan, Piece> signs = rooms.Zip(rooms.Select(Of)).ToDictionary(sign => sign.First, sign => sign.Second);

    /// <param name="door">The position of the door's centre along the wall.</param>
    /// <param name="north">True to hang the sign north of the door, false to hang it south.</param>
    public static void Hang(Site corridor, double wall, RoomPlan room, double door, bool north = true) =>
        corridor.Against(wall, signs[room], door + (north ? BesideTheDoor : -BesideTheDoor), Up).Add(new DoorSign { Room = room.Called });

    /// <summary>Hangs a sign flat over the door of a hut, because you can't tell from outside what the hut is for.</summary>
    /// <param name="x">A position just in front of the hut's wall, which runs north.</param>
    public static void HangOverDoor(Site garden, RoomPlan room, double x, double door)
    {
        const double Larger = 1.3,
            OverTheDoor = 2.19;
        var sign = garden.Put(signs[room], x, door - (Bracket + Width / 2) * Larger, y: OverTheDoor);
        sign.LocalScale = new((float)Larger);
        sign.Add(new DoorSign { Room = room.Called });
    }

    static Piece Of(RoomPlan room, int row) =>
        new(
            $"Sign {room.Title}",
            m =>
            {
                m.Use(Metal, Brass);
                m.Box(0, Height - 0.035, Bracket, 0.02, 0.02, 2 * Bracket, 0.003);
                m.Box(0, 0.015, Bracket, 0.02, 0.02, 2 * Bracket, 0.003);
                foreach (var side in (ReadOnlySpan<double>)[90, -90])
                    using (m.At(0, Height / 2, Bracket + Width / 2, yaw: side))
                    {
                        m.Use(enamel);
                        m.Picture(0, 0, 0.009, Width, Height, new(0, row / (float)rooms.Length, 1, (row + 1f) / rooms.Length));
                        m.Use(Metal, Brass);
                        m.Frame(
                            Curve.Rectangle(-Width / 2, -Height / 2, Width / 2, Height / 2),
                            [(0, 0.008), (0.004, 0.013), (0.012, 0.013), (0.014, 0)]
                        );
                    }
            }
        );
}
