namespace Content.Puzzles;

/// <summary>Five lamps show the colours that were pressed so far.</summary>
sealed class DroneLamps : Component
{
    [Required]
    public DroneCodeChecker Remote = null!;
    public Image[] Lamps = [];

    protected override void OnLateFrame()
    {
        for (var i = 0; i < Lamps.Length; i++)
            Lamps[i].Picture = i < Remote.code.Length ? DroneArt.Of(Remote.code[i]) : Round.Nothing;
    }
}
