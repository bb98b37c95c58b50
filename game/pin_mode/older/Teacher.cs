/*
 * Chooses the teacher's behaviour frame by frame: a prank comes before catching, and catching
 * before wandering. Pins steer her through action, setTarget and canCaught, while the points and
 * objects she uses come from the level data when she wakes. The shared isPlayerCaught flag halts
 * all of this, whoever raises it. Both outcomes are also put on a timer by action, so the level's
 * result does not depend on her arriving anywhere.
 */
namespace PullTheString;

/// <summary>
/// Dame Vorla in the older levels. She wanders until she is pranked or
/// is allowed to catch a child. Once a child is caught, she stands still.
/// </summary>
public class Teacher : Character
{
    public bool isPranked,
        canCaught,
        isEnemyDown;
    public float xMinLimit,
        xMaxLimit;

    /// <summary>Whether she walks to her prank; otherwise the prank comes to her.</summary>
    public bool isMoving;
    public SceneObject? prankPoint,
        ObjectToHide;

    /// <summary>Replaces her animator's rules once she is allowed to catch a child.</summary>
    public AnimatorRules? secondaryAnimator;
    public SceneObject? EnableObjects;
    public float timeToEnableObjects;
    public bool hasObjectsToEnable;
    public bool canMoveRandom = true,
        isRight;

    bool objectHid;

    protected override void OnWake()
    {
        // These overwrite whatever was assigned to the three fields beforehand. Pins may still
        // replace destinationPoint later.
        prankPoint = leveldata.prankPoint;
        ObjectToHide = leveldata.objectToHide;
        destinationPoint = leveldata.targetplayer;
    }

    protected override void OnFrame()
    {
        if (Flags.isPlayerCaught)
            return;
        if (isPranked)
            FallForPrank();
        else if (canCaught)
            Catch();
        else if (canMoveRandom)
            Wander();
    }

    void FallForPrank()
    {
        // The countdown runs only while she is pranked, so a time of 0 shows the objects in the
        // first pranked frame.
        if (hasObjectsToEnable && (timeToEnableObjects -= Time.Delta) <= 0)
            EnableObjects.Switch(true);
        // When the prank comes to her she plays the animation on the spot, without setting
        // isEnemyDown or taking anything into her hand.
        if (!isMoving)
        {
            anim.Set("isPrankDone", true);
            return;
        }
        this.Face(leveldata.isTeacherEndpointRight);
        this.WalkTo(prankPoint!, movSpeed);
        if (this.DistanceTo(prankPoint!) > 0.3f)
            return;
        movSpeed = 0;
        anim.Set("isPrankDone", true);
        isEnemyDown = true;
        TakeIntoHand();
    }

    void Wander()
    {
        this.Face(isRight);
        this.WalkAhead(movSpeed);
        isRight = this.HeadsRight(isRight, xMinLimit, xMaxLimit);
        anim.Set("isRun", true);
    }

    void Catch()
    {
        this.Face(leveldata.isTeacherEndpointRight);
        if (this.DistanceTo(destinationPoint!) > 0.5f)
        {
            // Running raises her speed to 1.5; otherwise she keeps the speed she already has.
            if (canRunTowardsTarget)
            {
                anim.Set("isRun", true);
                anim.Set("Run", 1);
                movSpeed = 1.5f;
            }
            this.WalkTo(destinationPoint!, movSpeed);
            return;
        }
        movSpeed = 0;
        // Makes OnFrame return early from the next frame on, so the arrival steps below run once.
        Flags.isPlayerCaught = true;
        if (canRunTowardsTarget)
        {
            anim.Set("isJoryCapture", true);
            Flags.hideWalls();
            return;
        }
        anim.Set("isPrankDone", true);
        Object.LookAt(destinationPoint!.Position);
        TakeIntoHand();
    }

    void TakeIntoHand()
    {
        // FallForPrank gets here again in each frame after she arrives, so objectHid limits the
        // swap to the first time.
        if (!hasObjectToHide || objectHid)
            return;
        objectHid = true;
        ObjectToHide!.Active = false;
        // The hidden object must carry an ObjectCollector, whose ObjectId has to be a valid index
        // into handItems.
        handItems[ObjectToHide.Get<ObjectCollector>()!.ObjectId].Active = true;
    }

    public override void action(bool state)
    {
        if (state)
            isPranked = true;
        else
        {
            canCaught = true;
            // Without a secondary set of rules, her current ones stay in place.
            anim.Rules = secondaryAnimator ?? anim.Rules;
        }
        // The outcome comes panelShowTime seconds after the call. If she is still on her way to
        // the child when Lose runs, the flag it raises stops her there.
        Later(state ? nameof(Win) : nameof(Lose), leveldata.panelShowTime);
    }

    void Win()
    {
        Flags.isLevelCompleted = true;
        leveldata.levelCompleteEffect.Switch(true);
        leveldata.mainCam?.Object.Switch(true);
    }

    void Lose() => Flags.isPlayerCaught = true;

    public override void Reaction() => canCaught = true;

    public void setTarget(SceneObject target)
    {
        destinationPoint = target;
        // Raising the flag at once means that she does not walk to the new target: OnFrame returns
        // before it gets to Catch.
        Flags.isPlayerCaught = true;
    }

    public void changeAnimState() => anim.Trigger("GiveBanana");

    public void hideObjects()
    {
        if (hasObjectToHide)
            leveldata.objectToHide.Switch(false);
    }
}
