/*
 * Swaps two models of one mesh, one glowing and one dark, as a lamp goes on and off. Of puts both
 * models on the fixture but the component on the lamp, so it is the lamp's enabling and disabling
 * that calls Show.
 */
namespace Content.HouseParts;

/// <summary>Darkens a lamp's glass when its light goes out.</summary>
sealed class LampGlass : Component
{
    /// <summary>The fixture with glowing glass, and a hidden copy with dark glass.</summary>
    public Model? Lit,
        Dark;

    public static void Of(SceneObject fixture, SceneObject lamp)
    {
        var lit = fixture.Get<Model>()!;
        var dark = fixture.Add(
            new Model
            {
                Mesh = lit.Mesh,
                CastsShadow = false,
                Enabled = false,
            }
        );
        lamp.Add(new LampGlass { Lit = lit, Dark = dark });
    }

    protected override void OnEnabled() => Show(isLit: true);

    protected override void OnDisabled() => Show(isLit: false);

    void Show(bool isLit)
    {
        if (!Lit.Exists() || !Dark.Exists())
            return;
        // Filled at the first darkening and then kept. Glowing materials become the unlit glass;
        // the others stay in their places, so the order still fits the mesh.
        if (!isLit && Dark.Materials.Count == 0)
            Dark.Materials = [.. Lit.Mesh!.Materials.Select(static m => m.Glow > 0 ? unlit : m)];
        Lit.Enabled = isLit;
        Dark.Enabled = !isLit;
    }

    static readonly Material unlit = Unlit();

    static Material Unlit()
    {
        var glass = Pictures.Surfaces.Gloss.Own();
        glass.Name = "Dark glass";
        return glass;
    }
}
