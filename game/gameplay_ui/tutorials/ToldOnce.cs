/// <summary>What this shows is told once: when the level begins anew, it stays away.</summary>
public class ToldOnce : Component
{
    /// <summary>Under which name it is remembered.</summary>
    public string key = "";

    protected override void OnEnabled()
    {
        var told = Saved.Told(key);
        // Earlier versions kept it under the bare name.
        if (told.IsOn || PreferenceManager.GetFunctionStatus(key) != 0)
            Object.Active = false;
        told.IsOn = true;
    }
}
