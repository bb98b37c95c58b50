namespace Content.Puzzles;

/// <summary>Five lamps on the drone's remote control that show the colours pressed so far.</summary>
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
