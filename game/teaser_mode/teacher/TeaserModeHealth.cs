/// <summary>How much more the teacher can take. Her health comes back by itself, and hits on her feet are soon forgotten.</summary>
public class TeaserModeHealth : Component
{
    public const int teacherInitialHealth = 40,
        faceHitDamage = 5,
        bodyHitDamage = 3,
        footHitDamage = 1;

    public static int health,
        leftFootHitCount,
        rightFootHitCount;

    [Required]
    public TeaserModeUIController teaserModeUIController = null!;

    protected override void OnWake() => health = teacherInitialHealth;

    protected override void OnStart()
    {
        Every(nameof(Recover), 1, 1);
        Every(nameof(ForgetFeet), 2, 2);
    }

    void Recover()
    {
        if (!teaserModeUIController.IsAtTheWheel)
            health = Math.Min(health + 1, teacherInitialHealth);
    }

    void ForgetFeet() => leftFootHitCount = rightFootHitCount = 0;
}
