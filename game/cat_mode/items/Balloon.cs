using static Whiskrun.InCatGame;

namespace Whiskrun;

/// <summary>A balloon on its string, until a claw comes along.</summary>
public class Balloon : Component
{
    [Required]
    public SceneObject rags = null!,
        skin = null!;

    [Required]
    public Collider body = null!;

    public AudioClip? bang;

    /// In metres: how high above the floor a jumping cat's claws reach, and how far to the side the cat still counts as below the balloon.
    const float ClawsReach = 2.2f,
        Below = 1;

    /// <summary>Tells the player that he can't scratch this balloon. The message disappears when the cat takes the hair dryer.</summary>
    public const string TooHigh = "Too high for claws. Her hair dryer would reach it!";

    float phase;

    /// True at first, because a scratch that began before the balloon appeared wasn't meant for it.
    bool wasTried = true;

    /// <summary>True if the balloon hangs too high to be scratched, and the cat isn't holding the hair dryer.</summary>
    public bool NeedsHotAir => !Picker.IsBlowing && skin.Position.Y - Position.Y > ClawsReach;

    /// <summary>Whether the cat has to jump to scratch the balloon.</summary>
    public bool IsOverhead => body.WorldBounds.Min.Y - Cat.Position.Y > BurstBallon.Claws;

    /// <summary>Whether the cat is looking at the balloon from too far away to burst it.</summary>
    public bool IsTooFarAhead =>
        !NeedsHotAir && ((Position - Cat.Position) with { Y = 0 }).Length() > Below && Picker.AimsAt(skin.Position, 0.35f, within: 6);

    protected override void OnStart() => phase = Chance.Between(0f, MathF.Tau);

    protected override void OnFrame()
    {
        Rotation = Turn.Of(MathF.Sin(Time.Now * 0.9f + phase) * 2.5f, 0, MathF.Sin(Time.Now * 1.3f + phase) * 2.5f);
        skin.Get<Model>()!.Highlight =
            Cat.ballontrigger.Reaches(body) && Picker.AimsAt(skin.Position, 0.22f) ? PickableItem.Aimed : Color.Clear;
        TellWhoTries();
    }

    void TellWhoTries()
    {
        var isBelow = ((Cat.Position - Position) with { Y = 0 }).Length() < Below;
        var isTried = isBelow && NeedsHotAir && (Cat.m_Jumping || Cat.isAttacking);
        if (isTried && !wasTried)
            Say(TooHigh);
        wasTried = isTried;
    }

    public void Burst()
    {
        Board.Play(bang);
        var burst = rags.Clone(position: skin.Position);
        burst.Active = true;
        burst.Destroy(2);
        Object.Active = false;
        ThisLevel.Count(TaskKind.BurstBalloon);
    }
}
