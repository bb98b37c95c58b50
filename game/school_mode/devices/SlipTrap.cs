using static badStundent.InSchool;

namespace badStundent;

/// <summary>Something on the floor that draws a few classmates, and on which they slip.</summary>
public abstract class SlipTrap : Component
{
    [Required]
    public SceneObject slipPos = null!;

    protected void RedirectToMe(int attempts)
    {
        for (var i = 0; i < attempts && Hub.AIKids.Count > 0; i++)
            if (Chance.Of(Hub.AIKids).Get<AiLocomotionKid>() is { IsFree: true } kid)
                kid.ComeTo(Position, Position, 0.75f);
    }
}
