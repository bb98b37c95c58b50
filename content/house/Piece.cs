namespace Content.HouseParts;

/// <summary>A piece of furniture or an ornament: how it is made, what one bumps into, and where things lie on it.</summary>
/// <remarks>It stands on y = 0 and looks along +z. What belongs to a wall touches it at z = 0; everything else has its middle there.</remarks>
sealed class Piece(string name, Action<MeshBuilder> make)
{
    public string Name => name;

    /// <summary>One for all copies of the piece.</summary>
    public Mesh Mesh { get; } = MeshBuilder.Later(name, make);

    public Solid[] Solids { get; init; } = [];

    /// <summary>Scripts move it, so its light can't be traced ahead.</summary>
    public bool IsLoose { get; init; }

    /// <summary>It gives light from this height.</summary>
    public (double Height, double Strength)? Bulb { get; init; }

    /// <summary>Where a thing lies that is put on it.</summary>
    public (double X, double Y, double Z)? Top { get; init; }
}

/// <summary>A box that one bumps into: x and z are its middle, y its lower side.</summary>
readonly record struct Solid(double X, double Y, double Z, double Width, double Height, double Depth)
{
    /// <summary>A box that stands on the floor.</summary>
    public Solid(double width, double height, double depth, double z = 0)
        : this(0, 0, z, width, height, depth) { }
}
