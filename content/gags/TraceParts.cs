/*
 * Hangs particle sources and solid meshes under Whole. Emit multiplies measurements by Size, so
 * its callers can write them for a trace of size 1.
 */
namespace Content.Gags;

/// <summary>Builds a trace, which is a comic effect such as tears, fire or stars, from particles and solid things.</summary>
/// <param name="Tint">Replaces the usual colour, if not null.</param>
sealed record TraceParts(SceneObject Whole, float Size, Color? Tint)
{
    public Color Water => Tint ?? TraceLooks.Water;
    public Color White => Tint ?? Color.White;

    public void Emit(Particles specks, float pitch = 0, float roll = 0, Vector3 at = default, float yaw = 0)
    {
        specks.Size *= Size;
        specks.EndSize *= Size;
        specks.Speed *= Size;
        specks.Gravity *= Size;
        specks.Area *= Size;
        Whole.With(new SceneObject("Source") { LocalPosition = at * Size, LocalAngles = new(pitch, yaw, roll) }.With(specks));
    }

    public void Pair(float apart, float pitch, float roll, Func<Particles> make)
    {
        // Emit multiplies positions by Size, so dividing first keeps the sources at plus and minus
        // apart, whatever the size. Each side needs Particles of its own, because Emit scales them
        // in place and would scale a shared one twice.
        foreach (var side in BothSides)
            Emit(make(), pitch, -side * roll, new(side * apart / Size, 0, 0));
    }

    public SceneObject Solid(Action<MeshBuilder> shape, Color? otherwise = null, float glow = 0)
    {
        var solid = Prop(shape, default, Size);
        var model = solid.Get<Model>()!;
        model.CastsShadow = false;
        // With neither colour given, no material is set here and glow has no effect.
        if ((Tint ?? otherwise) is { } tint)
            model.Material = new("Trace")
            {
                Tint = tint,
                Glow = glow,
                Roughness = 0.3f,
                Shine = 0.1f,
            };
        Whole.With(solid);
        return solid;
    }
}
