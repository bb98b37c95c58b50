using Content.Pictures;
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.HouseParts;

/// <summary>Small enamel signs beside the doors, as in her school. They stand out from the wall, so that one reads them along the corridor.</summary>
static class DoorSigns
{
    const double Width = 0.5,
        Height = 0.24,
        Bracket = 0.06,
        Up = 1.95,
        BesideTheDoor = 0.78;

    static readonly string[] names =
    [
        "STUDY",
        "LIVING ROOM",
        "KITCHEN",
        "GRADING ROOM",
        "BEDROOM",
        "BATHROOM",
        "FOSTER ROOM",
        "GUEST ROOM",
        "DRESSING ROOM",
        "SWEETS ROOM",
        "SHED",
        "SAUNA",
    ];

    static readonly Drawn.Function[] enamels = Array.ConvertAll(names, Notices.RoomSign);

    /// All in one picture, one below the other.
    static readonly Material enamel = new("Door signs")
    {
        Picture = Drawn.Single(
            "door signs",
            256,
            1536,
            (u, v) => enamels[Math.Min((int)(v * names.Length), names.Length - 1)](u, v * names.Length % 1)
        ),
        Roughness = 0.3f,
        Shine = 0.1f,
    };

    static readonly Dictionary<string, Piece> signs = names.Zip(names.Select(Of)).ToDictionary(sign => sign.First, sign => sign.Second);

    /// <param name="door">Its middle along the wall.</param>
    /// <param name="north">Of the door, else south of it.</param>
    public static void Hang(Site corridor, double wall, string says, double door, bool north = true) =>
        corridor.Against(wall, signs[says], door + (north ? BesideTheDoor : -BesideTheDoor), Up);

    /// <summary>Flat over the door of a hut, whose looks don't tell what it is for.</summary>
    /// <param name="x">Just before its wall, which runs north.</param>
    public static void HangOverDoor(Site garden, string says, double x, double door)
    {
        const double Larger = 1.3,
            OverTheDoor = 2.19;
        garden.Put(signs[says], x, door - (Bracket + Width / 2) * Larger, y: OverTheDoor).LocalScale = new((float)Larger);
    }

    static Piece Of(string says, int row) =>
        new(
            $"Sign {says}",
            m =>
            {
                m.Use(Metal, Brass);
                m.Box(0, Height - 0.035, Bracket, 0.02, 0.02, 2 * Bracket, 0.003);
                m.Box(0, 0.015, Bracket, 0.02, 0.02, 2 * Bracket, 0.003);
                foreach (var side in (ReadOnlySpan<double>)[90, -90])
                    using (m.At(0, Height / 2, Bracket + Width / 2, yaw: side))
                    {
                        m.Use(enamel);
                        m.Picture(0, 0, 0.009, Width, Height, new(0, row / (float)names.Length, 1, (row + 1f) / names.Length));
                        m.Use(Metal, Brass);
                        m.Frame(
                            Curve.Rectangle(-Width / 2, -Height / 2, Width / 2, Height / 2),
                            [(0, 0.008), (0.004, 0.013), (0.012, 0.013), (0.014, 0)]
                        );
                    }
            }
        );
}
