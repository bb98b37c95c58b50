/// <summary>Marks a level's button as passed, and writes the newest level's name in bold.</summary>
public class ButtonLocStateManagement : Component
{
    public int index_;

    [Required]
    public SceneObject unlockedState = null!;

    [Required]
    public Label label = null!;

    protected override void OnEnabled()
    {
        unlockedState.Active = index_ <= ChapterLocks.LevelsPassed(Constant.currentEpisode);
        label.IsBold = index_ == PreferenceManager.getLevelLockingIndexEP(Constant.currentEpisode);
    }
}
