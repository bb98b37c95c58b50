using System.Reflection;

/// <summary>Prepares a run of the game, with or without a window. The caller then loads the first scene.</summary>
public static class Launch
{
    public const SceneNames FirstScene = SceneNames.SplashScene;

    /// <summary>True to show the developer's panel. Set this after <see cref="Begin"/>, which resets it.</summary>
    public static bool IsDeveloperRun;

    /// <summary>Tells the engine the game's name. Call this first, because the engine finds the game's folders by that name.</summary>
    public static void Introduce()
    {
        Product.Folder = "dame-vorla";
        Product.WhileMaking = "The house is being furnished";
        Product.WhileLighting = "The lamps are being lit";
    }

    /// <param name="dataFolder">Where progress is kept. Each player needs his own folder. Null saves nothing.</param>
    public static void Begin(string? dataFolder = null, int seed = 1)
    {
        Assembly rules = typeof(Launch).Assembly,
            content = Assembly.Load("Content");
        Session.Begin([rules], [rules, content], dataFolder, seed);
        Layers.Set(Constant.LAYER.Numbered);
        // The player doesn't bump into small things, and what he throws doesn't hit him.
        Layers.Part(Constant.LAYER.ITEMS, Constant.LAYER.PLAYER);
        Layers.Part(Constant.LAYER.TEACHER, Constant.LAYER.PLAYER);
        Layers.Part(Constant.LAYER.TEACHER, Constant.LAYER.ITEMS);
        Layers.Part(Constant.LAYER.CROWD, Constant.LAYER.PLAYER);
        Layers.Part(Constant.LAYER.RAILING, Constant.LAYER.ITEMS);
        Layers.Part(Constant.LAYER.RAILING, Constant.LAYER.INTERACTABLE);
        foreach (var layer in (string[])[Constant.LAYER.LOOSE, Constant.LAYER.CROWD, Constant.LAYER.PLAYER, Constant.LAYER.ITEMS])
            Layers.Part(Constant.LAYER.LOOSE, layer);
        Scenes.Numbered = Enum.GetNames<SceneNames>();
        Sound.Volume = Saved.Volume.Value;
        PrefManagerVovAvuMode.PartFromTheCat();
        if (!PreferenceManager.GetIsPrivacyPolicyAccepted())
            Analytics.Stop();
    }
}
