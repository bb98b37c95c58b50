using static Whiskrun.InCatGame;

namespace Whiskrun;

/// <summary>After a hint, an arrow hangs over this wherever the cat can see it; the way there is shown by <see cref="HintTrail"/>.</summary>
public class HintMark : Component
{
    [Required]
    public SceneObject arrow = null!;

    /// <summary>Where the way to it begins, if it isn't reached from the floor below.</summary>
    public SceneObject? wayUp;

    bool isMarked;

    /// The attic is reached by a cut; an arrow between it and the house would point the wrong way.
    public bool IsShown => isMarked && Object.ActiveInScene && Hub.environment.PlaceOf(Position) == Hub.environment.PlaceOf(Cat.Position);

    protected override void OnLateFrame() => arrow.Active = IsShown && !Ui.IsFilming && IsInTheOpen;

    /// Through a wall it would lead him straight at the wall.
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
