namespace Content.HouseParts;

/// <summary>Makes the trees around the house bare.</summary>
sealed class Leafless : Component
{
    /// <summary>Names of other things that are hidden for the season. Their shadows stay, because light is traced only once,
    /// so this isn't for anything against a wall or in a bed.</summary>
    public string[] AlsoGone = [];

    protected override void OnStart()
    {
        foreach (var model in World.WithName("House")!.AllInChildren<Model>())
            if (model.Name == "Branches")
                model.Enabled = true;
            else if (model.Name == "Crown" || AlsoGone.Contains(model.Name))
                model.Enabled = false;
    }
}
