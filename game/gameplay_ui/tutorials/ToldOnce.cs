/// <summary>What this shows is told once: when the level begins anew, it stays away.</summary>
public class ToldOnce : Component
{
    /// <summary>Under which name it is remembered.</summary>
    public string key = "";

    protected override void OnEnabled()
    {
        if (PreferenceManager.GetFunctionStatus(key) != 0)
            Object.Active = false;
        PreferenceManager.SetFunctionPerformed(key, 1);
    }
}
