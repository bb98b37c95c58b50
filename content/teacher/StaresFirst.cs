namespace Content.Teacher;

/// <summary>When she notices the player, her feet take a moment to find hold: he sees and hears it coming, also from the next room.</summary>
sealed class StaresFirst : Component
{
    const float Seconds = 0.6f,
        Slips = 0.4f;

    [Required]
    public NeighbourController Mind = null!;

    [Required]
    public Agent Legs = null!;

    float runs,
        alertFor;

    protected override void OnWake() => runs = Legs.Acceleration;

    protected override void OnFrame()
    {
        alertFor = Mind.isAlert ? alertFor + Time.Delta : 0;
        Legs.Acceleration = Mind.isAlert && alertFor < Seconds ? Slips : runs;
    }
}
