/// <summary>A saved whole number: its key, and its default.</summary>
public readonly record struct SavedNumber(string Key, int Default = 0)
{
    public int Value
    {
        get => Preferences.GetInt(Key, Default);
        set => Preferences.SetInt(Key, value);
    }

    /// <summary>The value as a yes or no: only 1 counts as yes.</summary>
    public bool IsOn
    {
        get => Value == 1;
        set => Value = value ? 1 : 0;
    }

    public void Add(int more) => Value = int.CreateSaturating((long)Value + more);

    public void Forget() => Preferences.Delete(Key);
}

/// <summary>A saved number. If it is outside its range, or isn't a number, the default is used.</summary>
public readonly record struct SavedFloat(string Key, float Default = 0, float Least = -1e6f, float Most = 1e6f)
{
    public float Value
    {
        get
        {
            var value = Preferences.GetFloat(Key, Default);
            if (value >= Least && value <= Most)
                return value;
            Log.Once($"The saved \"{Key}\" is {value}, not between {Least} and {Most}; {Default} is used instead");
            return Default;
        }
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

    public void Forget() => Preferences.Delete(Key);
}
