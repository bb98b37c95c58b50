namespace Whiskrun;

/// <summary>After a hint, an arrow hangs over this and is seen through walls.</summary>
public class HintMark : Component
{
    [Required]
    public SceneObject arrow = null!;

    public void Show()
    {
        arrow.Active = true;
        Get<PickableItem>()?.IsHinted = true;
    }

    public void Hide() => arrow.Active = false;
}
