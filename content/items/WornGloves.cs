using Content.People;

namespace Content.Items;

/// <summary>
/// Rubber gloves, which replace the player's bare arms.
/// They are the same arms with yellow hands, so they move and hold things as before.
/// </summary>
sealed class WornGloves : Component
{
    /// The gloved arms of the boy and the girl. Skin is painted over the dye "white", so turning that dye yellow makes the hands yellow.
    static readonly Material[] gloved = [Jory.Dyes.With("Jory in gloves", "white: fff000").Cloth, Brightened()];

    /// Welna's skin is darker than the rubber, so yellow over it would look brown.
    /// Her whole arms are brightened instead, and her sleeves are dyed darker to make up for it.
    static Material Brightened()
    {
        const float Brighter = 1.85f;
        var cloth = Welna
            .Dyes.With("Welna in gloves", "white: b7fc00", "sleeve: 8a6d20 4, 17554d 1, 8a8579 1, 17554d 1", "cuff: 8a6a25")
            .Cloth;
        cloth.Tint = new(Brighter, Brighter, Brighter);
        return cloth;
    }

    protected override void OnEnabled() => Show(Constant.LAYER.PLAYERVISIBLELAYER);

    protected override void OnDisabled() => Show(Constant.LAYER.PLAYERNOTVISIBLELAYER);

    void Show(string layer)
    {
        foreach (var arms in InParents<Gloomhall_5.ItemsHolder>()?.arms.Where(arms => arms.Exists()) ?? [])
        {
            arms!.Layer = Layers.Number(layer);
            arms.Get<SkinnedModel>()!.Materials = [gloved[PreferenceManager.CurrentCharacterIndex]];
        }
    }
}
