/*
 * Sets up a level's cast, tutorial and surroundings at the start, then passes the outcome to the
 * shared GameplayManager, which accepts only the first result. Characters and managers are reached
 * through References, so its instance must exist before the level starts. The selected level
 * number decides both which saved tutorial flag is used and whether the extra cast appears.
 */
namespace PullTheString;

public record CharacterInitData(Characters character, SceneObject startPoint);

/// <summary>The root of a level. It puts the level's characters in their places, and the level's events call it to win or lose.</summary>
public class LevelHandler : Component
{
    public int EnvironmentInLevel;
    public CharacterInitData[] charactersInLevel = [];
    public bool isTutorialLevel;
    public SceneObject? tutorialObject;

    /// <summary>The characters and the object that are added to level 1 unless the remote settings forbid it.</summary>
    public CharacterInitData[] charactersInVarientLevel = [];
    public SceneObject? varientLevelObject;

    static GameplayManager Manager => References.Instance!.gameplayManager;
    bool Teaches => isTutorialLevel && !PreferenceHandler.isTutorialCompleted;

    protected override void OnStart()
    {
        Place(charactersInLevel);
        tutorialObject.Switch(Teaches);
        if (tutorialObject != null && Teaches)
            LogTutorial("Show");
        if (Utilities.currentSelectedLevel == 1 && Utilities.showLevel1Varient)
        {
            // Placed second, so a character in both lists ends up at the start point of this one.
            Place(charactersInVarientLevel);
            varientLevelObject.Switch(true);
        }
        Manager.EnvironmentHanderler(EnvironmentInLevel);
    }

    static void Place(CharacterInitData[] cast)
    {
        foreach (var (who, start) in cast)
        {
            var person = References.Person(who);
            person.LocalPosition = start.LocalPosition;
            person.Rotation = start.Rotation;
            person.Active = true;
        }
    }

    public void LevelComplete()
    {
        // This has to come before the win is reported, because OnLevelComplete moves the selected
        // level on, and that number picks the tutorial flag. After a win in level 3, the flag and
        // the log entry would otherwise go to level 4.
        if (Teaches)
        {
            LogTutorial("Complete");
            PreferenceHandler.isTutorialCompleted = true;
        }
        Manager.OnLevelComplete();
    }

    public void LevelFailed() => Manager.OnLevelFailed(false);

    public void DisableHud(float seconds) => Later(nameof(HudDisable), seconds);

    void HudDisable() => Manager.ShowLevelEndCamera();

    public void DisableDialogues() => References.Instance!.TeacherDialogueHandler_.Enabled = false;

    static void LogTutorial(string step) => GAHandler.LogDesignEvent($"Gameplay:Level{Utilities.currentSelectedLevel}:Tutorial{step}");
}
