using static Whiskrun.InCatGame;

namespace Whiskrun;

/// <summary>After a hint, an arrow hangs over this and is seen through walls.</summary>
public class HintMark : Component
{
    [Required]
    public SceneObject arrow = null!;

    bool isShown;

    /// The attic is reached by a cut; an arrow between it and the house would point the wrong way.
    protected override void OnLateFrame() =>
        arrow.Active = isShown && !Ui.IsFilming && Hub.environment.PlaceOf(Position) == Hub.environment.PlaceOf(Cat.Position);

    public void Show()
    {
        isShown = true;
        Get<PickableItem>()?.IsHinted = true;
    }

    public void Hide() => isShown = false;
}
