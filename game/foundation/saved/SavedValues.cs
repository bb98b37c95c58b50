/// <summary>A saved whole number: where it stands, and what it is while nothing is saved.</summary>
public readonly record struct SavedNumber(string Key, int Default = 0)
{
    public int Value
    {
        get => Preferences.GetInt(Key, Default);
        set => Preferences.SetInt(Key, value);
    }

    /// <summary>As a yes or no: only 1 counts as yes.</summary>
    public bool IsOn
    {
        get => Value == 1;
        set => Value = value ? 1 : 0;
    }

    public bool IsSaved => Preferences.Has(Key);

    public void Add(int more) => Value += more;

    public void Forget() => Preferences.Delete(Key);
}

public readonly record struct SavedFloat(string Key, float Default = 0)
{
    public float Value
    {
        get => Preferences.GetFloat(Key, Default);
        set => Preferences.SetFloat(Key, value);
    }
}

public readonly record struct SavedText(string Key, string Default = "")
{
    public string Value
    {
        get => Preferences.GetText(Key, Default);
        set => Preferences.SetText(Key, value);
    }
}
