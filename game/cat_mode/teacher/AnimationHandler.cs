using static Whiskrun.InCatGame;

namespace Whiskrun;

/// <summary>Responds to the events in the animation clips of her body and of the cat's paws.</summary>
public class AnimationHandler : Component
{
    public void EndOfHit() => Teacher.fieldOfView.EndOfHitAnimation();

    public void CatScratchSFX() => Board.Play(Board.scratchSound);

    public void AttackAnimationComplete() => Cat.DisableAttack();
}
