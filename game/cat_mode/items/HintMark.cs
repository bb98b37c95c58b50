using static Whiskrun.InCatGame;

namespace Whiskrun;

/// <summary>After a hint, an arrow hangs over this and is seen through walls.</summary>
public class HintMark : Component
{
    [Required]
    public SceneObject arrow = null!;

    /// The attic is reached by a cut; an arrow between it and the house would point the wrong way.
    const float FarthestStorey = 6.5f;

    bool isShown;

    protected override void OnLateFrame() =>
        arrow.Active = isShown && !Ui.IsFilming && MathF.Abs(Position.Y - Cat.Position.Y) < FarthestStorey;

    public void Show()
    {
        isShown = true;
        Get<PickableItem>()?.IsHinted = true;
    }

    public void Hide() => isShown = false;
}
