public enum GameSeasonType
{
    Normal,
    Snowy,
    Rainy,
    Windy,
    Dusty,
}

/// <summary>Decorates the house for a season by adding things and changing materials.</summary>
public class EnvironmentManager : Component
{
    public GameSeasonType currentSeason;
    public List<GameSeason> gameSeasons = [];

    /// <param name="isDLC">True if the things come from the downloaded chapter.</param>
    public void AlterEnvironment(GameSeasonType season, bool isDLC)
    {
        currentSeason = season;
        if (gameSeasons.Find(s => s.gameSeason == season) is not { } staged)
            return;
        foreach (var thing in staged.objectsToSpawn)
            Spawn(thing, isDLC);
        foreach (var material in staged.materials)
            Replace(material, isDLC);
    }

    void Spawn(ObjectToSpawn thing, bool isDLC)
    {
        if (isDLC)
        {
            thing.objectLink = LastPart(thing.objectLink);
            if (DLCHandler.Instance is { } chapter)
                chapter.Run(chapter.LoadEnvPrefab(thing.objectLink, thing.position, Turn.Of(thing.eulerAngle)));
        }
        else if (Resources.Clone(thing.objectLink, null, thing.position, Turn.Of(thing.eulerAngle)) == null)
            Log.Warn($"The season's {thing.Name} is missing: there is no template \"{thing.objectLink}\"");
    }

    static void Replace(MaterialID change, bool isDLC)
    {
        if (isDLC)
            change.MaterialToRetrieveFromResources = LastPart(change.MaterialToRetrieveFromResources);
        var path = change.MaterialToRetrieveFromResources;
        var material = isDLC ? DLCHandler.Instance?.GetMaterialFromAssetBundle(path) : Resources.Get<Material>(path);
        if (material == null)
        {
            Log.Warn($"The season's material {change.Name} is missing: there is none at \"{path}\"");
            return;
        }
        foreach (var place in change.objectsToAssignSpecificMaterial)
        {
            if (place.meshRenderer is not { } model || place.ID < 0 || place.ID >= model.Materials.Count)
            {
                Log.Warn($"The season's material {change.Name} has no place {place.ID} on {place.Name}");
                return;
            }
            model.Materials[place.ID] = material;
        }
    }

    static string LastPart(string path) => path.Split('\\')[^1];
}

public class GameSeason
{
    public string name = "";
    public GameSeasonType gameSeason;
    public List<ObjectToSpawn> objectsToSpawn = [];
    public List<MaterialID> materials = [];
}

public class ObjectToSpawn
{
    public string Name = "";

    /// <summary>A resource path, with backslashes between its parts.</summary>
    public string objectLink = "";

    public Vector3 position,
        eulerAngle;
}

/// <summary>A material for a season, and the models that get it.</summary>
public class MaterialID
{
    public string Name = "";
    public MaterialInstance[] objectsToAssignSpecificMaterial = [];

    /// <summary>A resource path, with backslashes between its parts.</summary>
    public string MaterialToRetrieveFromResources = "";
}

public class MaterialInstance
{
    public string Name = "";
    public Model? meshRenderer;

    /// <summary>The material slot to replace.</summary>
    public int ID;
}

/// <summary>A model that gets a season's material, with the index of that material.</summary>
public class MaterialInstanceExtended : MaterialInstance
{
    public int materialToGet;

    public MaterialInstanceExtended() { }

    public MaterialInstanceExtended(Model model, int materialIndex)
    {
        meshRenderer = model;
        ID = materialIndex;
    }
}
