namespace Content.Screens;

/// <summary>Teaches a key: once the player has pressed it a few times, its button is only shown while the pointer is free.</summary>
sealed class SeenUntilKnown : Component
{
    const int Enough = 3;
    const float Fading = 0.1f;

    string lesson = "";
    int presses;

    bool IsWanted => presses < Enough || LookPad.IsPointerFreed;

    protected override void OnStart()
    {
        lesson = $"{Name} was pressed";
        presses = PreferenceManager.GetFunctionStatus(lesson);
        Get<FadeGroup>()!.Alpha = IsWanted ? 1 : 0;
        Get<Button>()!.OnDown.Add(Call.To(this, it => it.Count()));
    }

    void Count()
    {
        if (presses < Enough)
            PreferenceManager.SetFunctionPerformed(lesson, ++presses);
    }

    protected override void OnFrame()
    {
        var fade = Get<FadeGroup>()!;
        fade.Alpha += Math.Clamp((IsWanted ? 1 : 0) - fade.Alpha, -Fading, Fading);
    }
}
