namespace PullTheString;

/// <summary>Plays the sounds of a level's liquids: the more liquid pours or hardens, the louder they are.</summary>
sealed class Gurgle : Component
{
    public AudioSource Pouring = null!,
        Hissing = null!;

    float heat;

    public void Hiss() => heat = MathF.Min(1, heat + 0.15f);

    protected override void OnFrame()
    {
        var quick = 0;
        for (var i = 0; i < Drops.All.Count; i++)
            if (Drops.All[i].Velocity.LengthSquared() > 4)
                quick++;
        Pouring.Volume = float.Lerp(Pouring.Volume, MathF.Min(1, quick / 25f), 0.25f);
        Hissing.Volume = heat *= 0.93f;
        Pouring.IsMute = Hissing.IsMute = !PreferenceHandler.IsSoundOn;
    }
}
