using static Whiskrun.InCatGame;

namespace Whiskrun;

/// <summary>
/// After a hint, shows an arrow over this thing while the cat can see the thing. <see cref="HintTrail"/> shows the way there.
/// </summary>
public class HintMark : Component
{
    [Required]
    public SceneObject arrow = null!;

    /// <summary>Where the climb to the thing begins, if the thing can't be reached from the floor below.</summary>
    public SceneObject? wayUp;

    bool isMarked;

    /// Whether to show the arrow. If only the thing or only the cat is in the attic, there is
    /// no direct path between them, and the arrow would point the wrong way.
    public bool IsShown => isMarked && Object.ActiveInScene && Hub.environment.PlaceOf(Position) == Hub.environment.PlaceOf(Cat.Position);

    protected override void OnLateFrame() => arrow.Active = IsShown && Ui.IsPlayed && IsInTheOpen;

    /// An arrow seen through a wall would lead the player straight into that wall.
    bool IsInTheOpen
    {
        get
        {
            var way = arrow.Position - Cat.Head.Position;
            return Physics.Ray(Cat.Head.Position, way, way.Length(), Layers.Mask("Default")) == null;
        }
    }

    public void Show()
    {
        isMarked = true;
        Get<PickableItem>()?.IsHinted = true;
    }

    public void Hide() => isMarked = false;
}
