namespace Content.Puzzles;

/// <summary>Spins the wheel of the safe while the keypad shows that the code was right.</summary>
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
