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
        var newest = PreferenceManager.getLevelLockingIndexEP(Constant.currentEpisode);
        unlockedState.Active = index_ < newest;
        label.IsBold = index_ == newest;
    }
}
