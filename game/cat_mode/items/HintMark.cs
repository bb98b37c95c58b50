using static Whiskrun.InCatGame;

namespace Whiskrun;

/// <summary>
/// After a hint, shows an arrow over this thing wherever the cat can see it. <see cref="HintTrail"/> shows the way there.
/// </summary>
public class HintMark : Component
{
    [Required]
    public SceneObject arrow = null!;

    /// <summary>Where the way up to the thing begins, if it can't be reached from the floor below it.</summary>
    public SceneObject? wayUp;

    bool isMarked;

    /// The cat gets to the attic by a cut, so an arrow between the attic and the house would point the wrong way.
    public bool IsShown => isMarked && Object.ActiveInScene && Hub.environment.PlaceOf(Position) == Hub.environment.PlaceOf(Cat.Position);

    protected override void OnLateFrame() => arrow.Active = IsShown && Ui.IsPlayed && IsInTheOpen;

    /// An arrow that is seen through a wall would lead him straight into the wall.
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
