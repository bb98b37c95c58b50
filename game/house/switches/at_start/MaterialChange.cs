/// <summary>Gives things in the house different materials in one level.</summary>
public class MaterialChange : Component
{
    public int epNum,
        lvlNum;
    public List<Model?> Object_ = [],
        ObjToChangeMat = [];
    public Material?[] mat = [];
    public List<Material?> materialToApply = [];
    public float time_;
    public Material? matTochange;
    public Model? objToChange;

    protected override void OnStart()
    {
        if (Constant.currentEpisode != epNum || Constant.CurrLevel != lvlNum)
            return;
        // Spreading mat builds a new collection for each model instead of handing them the same
        // array. An empty mat leaves them with an empty set.
        foreach (var model in Object_)
            if (model.Exists())
                model.Materials = [.. mat];
        // A null or missing material at an index leaves that model unchanged.
        for (var i = 0; i < ObjToChangeMat.Count; i++)
            if (ObjToChangeMat[i] is { } model && materialToApply.ElementAtOrDefault(i) is { } material)
                model.Material = material;
    }

    /// <summary>
    /// An iterator, so nothing happens until it's passed to Run; seconds sets the wait.
    /// </summary>
    public IEnumerator<Wait> MaterialChangeAfterDelay(float seconds)
    {
        yield return Wait.Seconds(seconds);
        if (objToChange.Exists() && matTochange != null)
            objToChange.Material = matTochange;
    }
}
