/*
 * Drives the teacher or the boy from OnFrame according to characterType; a girl has no behaviour
 * there. For the teacher, being sent after a child outranks a prank, a prank outranks permission
 * to catch, and without any of these she wanders. A Platform supplies these inputs by calling
 * setTeacherTarget and setting isPranked or canCaught. The boy needs an open platform, a past
 * ground contact and no caught player before he goes to the girl, and reaching her completes the
 * level.
 */
namespace PullTheString;

/// <summary>The teacher, the boy or the girl in the oldest levels. The boy walks to the girl once his platform is open.</summary>
public class MainCharacter : Wanderer
{
    public enum CharacterType
    {
        Teacher,
        jory,
        Welna,
    }

    public CharacterType characterType;

    [Required]
    public LevelDataRaveZedAve leveldata = null!;
    public bool isPranked,
        canCaught,
        isOnground;
    public SceneObject? InhandItem;

    /// <summary>How many seconds the teacher stands at the prank before it goes off.</summary>
    public float timeDelay;

    /// <summary>1 if this child is the girl.</summary>
    public int PlayerNum;
    public bool isCharacterOnLevel = true;

    bool hasItemShown;

    protected override void OnFrame()
    {
        if (characterType == CharacterType.Teacher)
            ActAsTeacher();
        else if (characterType == CharacterType.jory && isOnground && !Flags.isPlayerCaught && platform!.isOpen)
            GoToGirl(leveldata.Welna_!);
    }

    protected override void Collided(Collision collision) => isOnground |= collision.Other.Tag == PinTags.Ground;

    void ActAsTeacher()
    {
        if (Flags.isPlayerCaught)
        {
            // Relies on destinationPoint being set. setTeacherTarget assigns it before raising the
            // flag for that reason.
            Object.LookAt(destinationPoint!.Position);
            this.WalkTo(destinationPoint, movSpeed);
            if (this.DistanceTo(destinationPoint) <= 0.5f)
                movSpeed = 0;
        }
        else if (isPranked)
            FallForPrank();
        else if (!canCaught)
            Wander();
        else if (this.DistanceTo(destinationPoint!) <= 0.1f)
            movSpeed = 0;
        else
        {
            movSpeed = 1.5f;
            anim.Set("Run", 1);
            Approach(destinationPoint!);
        }
    }

    void FallForPrank()
    {
        Approach(prankPoint!, lookingAt: destinationPoint);
        // The delay counts down only while she is within 0.5 of the prank, because the distance
        // test short-circuits it. With timeDelay at 1 and frames of 0.25 seconds, it goes off in
        // the fourth frame there.
        if (this.DistanceTo(prankPoint!) > 0.5f || (timeDelay -= Time.Delta) > 0)
            return;
        anim.Set("isPrankDone", true);
        isEnemyDown = true;
        movSpeed = 0;
        // The lines above repeat in later frames, but the swap must happen once; otherwise the
        // item would reappear right after hideObjectOnEndAnimation puts it away.
        if (hasItemShown)
            return;
        hasItemShown = true;
        InhandItem.Switch(true);
        leveldata.objectToHide.Switch(false);
    }

    void GoToGirl(SceneObject girl)
    {
        if (this.DistanceTo(girl) > 1)
        {
            Approach(girl);
            return;
        }
        Object.LookAt(girl.Position);
        movSpeed = 0;
        anim.Set("isVictory", true);
        girl.Get<Animator>()!.Set("isVictory", true);
        Get<Body>()!.IsFixed = true;
        Flags.isLevelCompleted = true;
    }

    public void setTeacherTarget(int charNum)
    {
        if (characterType != CharacterType.Teacher)
            return;
        destinationPoint = charNum == 1 ? leveldata.Welna_ : leveldata.Jory_;
        // A charNum of 1 means the girl, and any other number the boy. The flag is only ever
        // raised, so going for the girl does not erase that the boy was caught.
        Flags.isJoryCaught |= charNum != 1;
        Flags.isPlayerCaught = true;
    }

    public void hideObjectOnEndAnimation() => InhandItem.Switch(false);
}
