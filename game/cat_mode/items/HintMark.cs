using static Whiskrun.InCatGame;

namespace Whiskrun;

/// <summary>One jump of a climb, such as the one from the counter onto the shelf.</summary>
public class ClimbingJump
{
    [Required]
    public SceneObject from = null!,
        to = null!;

    /// <summary>What the hint says to a cat that has to make this jump.</summary>
    public string says = "";
}

/// <summary>
/// After a hint, shows an arrow over this thing while the cat can see it and <see cref="HintTrail"/> leads there.
/// </summary>
public class HintMark : Component
{
    [Required]
    public SceneObject arrow = null!;

    /// <summary>True for the way out of a part of the house. A hint leads there only if nothing else that the task needs is in that part.</summary>
    public bool isWayOut;

    /// <summary>The jumps that lead up to the thing, from the lowest to the highest, if the cat can't reach it in one.</summary>
    public List<ClimbingJump> climb = [];

    /// <summary>The jump that comes next for a cat as high up as it is now, or null if the thing isn't reached by climbing.</summary>
    public ClimbingJump? NextJump => climb.FindLast(static jump => jump.from.Position.Y < Cat.Position.Y + 0.1f);

    bool isMarked;

    /// Whether a hint can lead here. If only the thing or only the cat is in the attic, there is
    /// no direct path between them, and the arrow would point the wrong way.
    public bool IsShown => isMarked && IsHere;

    bool IsHere => Object.ActiveInScene && Hub.environment.PlaceOf(Position) == Hub.environment.PlaceOf(Cat.Position);

    protected override void OnLateFrame()
    {
        arrow.Active = IsHere && Ui.IsPlayed && Ui.tasks.trail.Target == this && IsInTheOpen;
        // While she is cross, the cat has to hide, and nothing should tempt it to stay.
        if (isMarked)
            Get<PickableItem>()?.IsHinted = !HintTrail.IsCross;
    }

    /// <summary>Whether the player can see the thing or the arrow over it without turning round.</summary>
    public bool IsInView => IsHere && Camera.Main is { } eye && eye.Sees(new(Position, arrow.Position)) && IsInTheOpen;

    /// <summary>Whether the player sees not only the arrow but also the thing below it.</summary>
    public bool IsPlain
    {
        get
        {
            const float Inside = 0.6f;
            var way = Position + Vector3.UnitY * 0.2f - Cat.Head.Position;
            return IsInView && Physics.Ray(Cat.Head.Position, way, way.Length() - Inside, Layers.Mask("Default")) == null;
        }
    }

    /// <summary>Whether the player can see the outline that a hint draws round the thing.</summary>
    public bool IsOutlined => IsInView && Get<PickableItem>() is { IsHinted: true };

    /// <summary>What the player has to do to take, burst or use the thing without moving the cat, except to turn it.
    /// Null if the cat has to go there first.</summary>
    public string? Press
    {
        get
        {
            if (Get<PickableItem>() is { IsShutAway: false } item)
                return !item.CanPickUp() || !Picker.Reaches(item) ? null
                    : Picker.Offered == item ? "Press E!"
                    : IsInView && IsAboveGaze ? "Look up at it, and press E!"
                    : "Look at it, and press E!";
            if (Object.InParents<Balloon>() is { } balloon)
                return !Cat.ballontrigger.ReachesAfterTurning(balloon.body) ? null
                    : Picker.m_Pick && !Picker.IsBlowing ? "Throw what you have, and scratch!"
                    : (IsInView && Cat.ballontrigger.Reaches(balloon.body), Picker.IsBlowing) switch
                    {
                        (true, true) => "Blow!",
                        (true, false) => "Scratch!",
                        (false, true) => "Look at it, and blow!",
                        (false, false) => "Look at it, and scratch!",
                    };
            return Ui.buttons.Offers(this) ? "Press E!" : null;
        }
    }

    /// Things on a table can be taken from the floor too, but a player who looks straight ahead already takes himself to be looking at them.
    bool IsAboveGaze => Turn.PitchYaw(Cat.Head.ToLocalPoint(Position)).Pitch < -5;

    /// An arrow seen through a wall would lead the player straight into that wall.
    public bool IsInTheOpen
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
