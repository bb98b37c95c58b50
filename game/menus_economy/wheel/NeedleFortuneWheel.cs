/// <summary>The wheel's needle. Each peg pushes it aside with a click, and it swings back.</summary>
public class NeedleFortuneWheel : Component
{
    [Required]
    public FortuneWheel fortuneWheel = null!;

    [Required]
    public AudioSource wheelNeedleCollision = null!;

    /// <summary>In degrees: the distance from peg to peg, how far the wheel turns while a peg pushes the needle,
    /// and how far the peg is from the needle's resting position when it begins to push.</summary>
    public float archAngle = 45,
        intactAngle = 14,
        rotationalOffset = 7;

    /// <summary>How many degrees the needle turns per degree of the wheel, and per second on its way back.</summary>
    public float rotationalMultiplier = -2.4f,
        bounceBackSpeed = 260;

    bool playSound = true;
    float aside;

    protected override void OnFrame()
    {
        var pastPeg = (fortuneWheel.Angle + rotationalOffset) % archAngle;
        var isPushed = fortuneWheel.isWheelSpinning && pastPeg < intactAngle;
        if (isPushed && playSound)
            wheelNeedleCollision.Play();
        playSound = !isPushed;
        aside = isPushed ? pastPeg * rotationalMultiplier : MathF.Min(0, aside + Time.Delta * bounceBackSpeed);
        Object.LocalAngles = new(0, 0, aside);
    }
}
