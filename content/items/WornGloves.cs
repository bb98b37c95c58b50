using Content.People;

namespace Content.Items;

/// <summary>Rubber gloves take the place of his bare arms: they are those same arms with yellow hands, so that they move and hold as before.</summary>
sealed class WornGloves : Component
{
    /// <summary>The boy's and the girl's; skin is painted over white.</summary>
    static readonly Material[] gloved =
    [
        Jory.Dyes.With("Jory in gloves", "white: fff000").Cloth,
        Welna.Dyes.With("Welna in gloves", "white: fff000").Cloth,
    ];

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
