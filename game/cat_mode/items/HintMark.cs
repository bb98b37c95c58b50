using static Whiskrun.InCatGame;

namespace Whiskrun;

/// <summary>
/// After a hint, shows an arrow over this thing while the cat can see it and <see cref="HintTrail"/> leads there.
/// </summary>
public class HintMark : Component
{
    [Required]
    public SceneObject arrow = null!;

    /// <summary>Where the climb to the thing begins, if the thing can't be reached from the floor below.</summary>
    public SceneObject? wayUp;

    bool isMarked;

    /// Whether a hint can lead here. If only the thing or only the cat is in the attic, there is
    /// no direct path between them, and the arrow would point the wrong way.
    public bool IsShown => isMarked && IsHere;

    bool IsHere => Object.ActiveInScene && Hub.environment.PlaceOf(Position) == Hub.environment.PlaceOf(Cat.Position);

    protected override void OnLateFrame()
    {
        arrow.Active = IsShown && Ui.IsPlayed && Ui.tasks.trail.Target == this && IsInTheOpen;
        // While she is cross, the cat has to hide, and nothing should tempt it to stay.
        if (isMarked)
            Get<PickableItem>()?.IsHinted = !HintTrail.IsCross;
    }

    /// <summary>Whether the player can see the thing or the arrow over it without turning round.</summary>
    public bool IsInView => IsHere && Camera.Main is { } eye && eye.Sees(new(Position, arrow.Position)) && IsInTheOpen;

    /// <summary>What the player has to do to take, burst or use the thing without moving the cat, except to turn it.
    /// Null if the cat has to go there first.</summary>
    public string? Press
    {
        get
        {
            if (Get<PickableItem>() is { } item)
                return !item.CanPickUp() || !Picker.Reaches(item) ? null
                    : Picker.Offered == item || !IsInView ? "Press E!"
                    : "Look at it, and press E!";
            if (Object.InParents<Balloon>() is { } balloon)
                return !Cat.ballontrigger.ReachesAfterTurning(balloon.body) ? null
                    : Picker.IsBlowing ? "Blow!"
                    : Picker.m_Pick ? "Throw what you have, and scratch!"
                    : "Scratch!";
            return Ui.buttons.Offers(this) ? "Press E!" : null;
        }
    }

    /// An arrow seen through a wall would lead the player straight into that wall.
    bool IsInTheOpen
    {
        get
        {
            var way = arrow.Position - Cat.Head.Position;
            return Physics.Ray(Cat.Head.Position, way, way.Length(), Layers.Mask("Default")) == null;
        }
    }

    public void Show() => isMarked = true;

    public void Hide() => isMarked = false;
}
