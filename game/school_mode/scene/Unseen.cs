namespace badStundent;

/// <summary>People and objects that are kept out of view. They carry on in the meantime.</summary>
sealed class Unseen
{
    /// <summary>The player's layer. No film shows the player, so the cameras of the films leave out this layer.</summary>
    public static int Layer => Layers.Number(Constant.LAYER.PLAYER);

    readonly HashSet<SceneObject> all = [];
    readonly List<Component> looks = [];
    readonly Dictionary<SceneObject, int> effects = [];

    public void Add(SceneObject? somebody)
    {
        if (somebody == null || !all.Add(somebody))
            return;
        foreach (var look in somebody.AllInChildren<Component>().Where(part => part is Model or Canvas && part.Enabled))
        {
            look.Enabled = false;
            looks.Add(look);
        }
        // Effects aren't switched off, but moved to a layer that no film shows. Otherwise a burst would go off again afterwards.
        foreach (var effect in somebody.AllInChildren<Particles>())
            if (effects.TryAdd(effect.Object, effect.Object.Layer))
                effect.Object.Layer = Layer;
    }

    public void Reveal()
    {
        looks.ForEach(look => look.Enabled = true);
        foreach (var (effect, layer) in effects)
            effect.Layer = layer;
        all.Clear();
        looks.Clear();
        effects.Clear();
    }
}
