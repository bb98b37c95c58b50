/*
 * Walks the character ahead frame by frame between two x limits. CanMove gates the whole step: a
 * ground contact or action(true) sets it, and once set it stays set within this class.
 */
namespace PullTheString;

/// <summary>The boy in the older levels. He walks back and forth until something stops him.</summary>
public class Jory : Character
{
    public float xMinLimit,
        xMaxLimit;
    public bool isRight = true,
        CanMove = true,
        isMoveTowardsGoal;
    public int PlayerNum;
    public SceneObject? GroundPoint,
        GoalPoint;

    protected override void OnFrame()
    {
        anim.Set("isRun", CanMove);
        if (!CanMove)
            return;
        this.Face(isRight);
        this.WalkAhead(movSpeed);
        isRight = this.HeadsRight(isRight, xMinLimit, xMaxLimit);
    }

    /// <summary>
    /// Only ever raises CanMove, so a later bump into something that is not ground does not stop
    /// him.
    /// </summary>
    protected override void Collided(Collision collision) => CanMove |= collision.Other.Tag == PinTags.Ground;

    public override void action(bool state)
    {
        if (state)
            CanMove = true;
        else
            playLooseAnimations();
    }

    public override void playLooseAnimations() => anim.Set(looseAnimStateBool, true);

    public void moveTowardsGoal() => isMoveTowardsGoal = true;
}
