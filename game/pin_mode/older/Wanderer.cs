/*
 * Supplies the movement and shared state that MainCharacter builds on. Wander picks one of two
 * points by the current heading, and Approach turns, walks and sets the run animation. Subclasses
 * stop a character by setting movSpeed to 0.
 */
namespace PullTheString;

/// <summary>The base class of the characters in the oldest levels. They stroll between two points until their platform opens.</summary>
public abstract class Wanderer : Component
{
    public Platform? platform;
    public SceneObject? destinationPoint,
        prankPoint,
        wanderPoint1,
        wanderPoint2,
        VFXeffect;
    public float movSpeed = 1;
    public float xMinLimit,
        xMaxLimit;
    public bool isRight = true,
        isEnemyDown;

    /// <summary>
    /// Looked up on first use and then kept.
    /// </summary>
    public Animator anim => field ??= Get<Animator>()!;

    protected static GameManager_Old Flags => GameManager_Old.instance!;

    public void playVFXEffect() => VFXeffect.Switch(true);

    protected void Wander()
    {
        isRight = this.HeadsRight(isRight, xMinLimit, xMaxLimit);
        Approach(isRight ? wanderPoint1! : wanderPoint2!);
    }

    /// <summary>
    /// Passing lookingAt separates facing from walking, so the teacher can go to her prank while
    /// facing her destination.
    /// </summary>
    protected void Approach(SceneObject point, SceneObject? lookingAt = null)
    {
        Object.LookAt((lookingAt ?? point).Position);
        this.WalkTo(point, movSpeed);
        anim.Set("isRun", true);
    }
}
