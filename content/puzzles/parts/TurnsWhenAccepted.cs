namespace Content.Puzzles;

/// <summary>The wheel of the safe spins while the keypad says yes.</summary>
sealed class TurnsWhenAccepted : Component
{
    const float DegreesPerSecond = 200;

    [Required]
    public SafeLockerUIController Keypad = null!;

    protected override void OnFrame()
    {
        if (Keypad.EnterCodeText.Text == Keypad.sucessfulPaymentTxt)
            Object.LocalRotation *= Turn.Of(0, 0, -DegreesPerSecond * Time.Delta);
    }
}
