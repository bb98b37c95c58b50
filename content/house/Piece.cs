namespace Content.HouseParts;

/// <summary>A piece of furniture or an ornament: its shape, the boxes that block the way, and the spot for things put on it.</summary>
/// <remarks>
/// A piece stands on y = 0 and faces +z. Pieces for a wall have their backs at z = 0;
/// all others are centred at z = 0.
/// </remarks>
sealed class Piece(string name, Action<MeshBuilder> make)
{
    public string Name => name;

    /// <summary>Shared by all copies of the piece.</summary>
    public Mesh Mesh { get; } = MeshBuilder.Later(name, make);

    public Solid[] Solids { get; init; } = [];

    /// <summary>True if scripts move the piece, which means that its lighting can't be traced in advance.</summary>
    public bool IsLoose { get; init; }

    /// <summary>How high up the light is, and how strong, if the piece is a lamp.</summary>
    public (double Height, double Strength)? Bulb { get; init; }

    /// <summary>The spot for things that are put on the piece.</summary>
    public (double X, double Y, double Z)? Top { get; init; }
}

/// <summary>A box that blocks the way: x and z are its centre, y is its underside.</summary>
readonly record struct Solid(double X, double Y, double Z, double Width, double Height, double Depth)
{
    /// <summary>A box that stands on the floor.</summary>
    public Solid(double width, double height, double depth, double z = 0)
        : this(0, 0, z, width, height, depth) { }
}
