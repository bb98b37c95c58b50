/// <summary>The place of one badge in the collection.</summary>
public class BadgeSlotUI : Component
{
    public BadgeType badgeType;

    [Required]
    public Image icon = null!;

    [Required]
    public SceneObject lockPanel = null!;

    public void RefreshUI(bool unlocked)
    {
        lockPanel.Active = !unlocked;
        icon.Color = Color.White.WithAlpha(unlocked ? 1 : 0.3f);
    }
}
