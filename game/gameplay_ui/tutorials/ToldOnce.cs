/// <summary>Shows its object only once: when the level is played again, the object stays hidden.</summary>
public class ToldOnce : Component
{
    /// <summary>The name under which the game remembers that this has been shown.</summary>
    public string key = "";

    protected override void OnEnabled()
    {
        var told = Saved.Told(key);
        // Earlier versions saved the key without the prefix that `Saved.Told` adds.
        if (told.IsOn || PreferenceManager.GetFunctionStatus(key) != 0)
            Object.Active = false;
        told.IsOn = true;
    }
}
