using static badStundent.InSchool;

/// <summary>Begins the boss fight at once, from places of its own and without the opening scene.</summary>
public class DestroyedClassroomSetup : Component
{
    [Required]
    public SceneObject playerSpawnPosition = null!,
        teacherSpawnPosition = null!;

    public void ShiftToBossMode()
    {
        Ui.TurnOnUI();
        Hub.TakeBossPlaces(playerSpawnPosition, teacherSpawnPosition);
        Hub.ShiftControlsForBossMode();
    }
}
