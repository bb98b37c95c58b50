using badStundent;
using static badStundent.InSchool;

/// <summary>Starts the boss fight at once, in the wrecked classroom and without the opening scene, for a player who has lost
/// the fight and wants to try again.</summary>
public class DestroyedClassroomSetup : Component
{
    /// <summary>True if the mini game should start with the boss fight next time.</summary>
    public static bool IsWanted;

    [Required]
    public SceneObject playerSpawnPosition = null!,
        teacherSpawnPosition = null!;

    public void ShiftToBossMode()
    {
        IsWanted = false;
        Ui.temper.DamageAi(TemperMeter.Full);
        Hub.TakeBossPlaces(playerSpawnPosition, teacherSpawnPosition);
        Hub.ShiftControlsForBossMode();
    }
}
