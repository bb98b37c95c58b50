using static TeaserModeAnimations;
using static TeaserModeHealth;

/// <summary>The values of "State" in her animator. Each is also the name of a state there.</summary>
// csharpier-ignore
public enum TeaserModeAnimations
{
    IDLE = 1, SlapFromLeft, SlapFromRight, PunchOnFace, PunchOnBelly, LeftFootLowHit, LeftFootHighHit, RightFootLowHit, RightFootHighHit,
    ChalkOnFace, ChalkOnBody, PaperOnFace, PaperOnBody, EggOnFace, EggOnBody, CakeOnFace, CakeOnBody, BombReaction, DefibrillatorReaction,
    CockroachReaction, Fall, YourTimeIsOver, SeeingNails, Yawn, IceBucketReaction, Dance1, Dance2, Dance3, RatReaction, FacePaintReaction,
    GiftBoxRection, HoneyBeeReaction, SlingShotReactionOnFace, RevolvingChairReaction, SlingShotReactionOnBody, Knock,
}

/// <summary>How the teacher takes a hit: a movement, a line and a sound for each part of her,
/// and a fall when she has had enough.</summary>
public class TeaserAnimationController : Component
{
    /// <summary>Stands for a bare hand where a prop's index is expected.</summary>
    public const int BareHand = -1;

    const int HitsOfATemper = 5;
    const float PunchVolume = 0.7f,
        FallSeconds = 5,
        HopSeconds = 3;

    [Required]
    public TeaserModeUIController teaserModeUIController = null!;

    [Required]
    public Animator teacherAnimator = null!;

    public TeaserModeAnimations[] faceAnimations = [],
        bodyAnimations = [],
        leftLegAnimations = [],
        rightLegAnimations = [];

    /// <summary>Indexed by the props' numbers.</summary>
    public TeaserModeAnimations[] propOnFaceAnimations = [];

    [Beside(nameof(propOnFaceAnimations))]
    public TeaserModeAnimations[] propOnBodyAnimations = [];

    public AudioClip[] faceHitDialogues = [],
        slapDialogues = [],
        bodyHitDialogues = [],
        FootSmallHitDialogues = [],
        FootHighHitDialogues = [],
        fallDialogues = [],
        standUpDialogues = [];

    [Required]
    public AudioClip Slap = null!,
        PunchOnFace = null!,
        PunchOnBelly = null!,
        FootHitSound = null!,
        DialogueOnContinuousHits = null!;

    /// <summary>How many times she has been hit with a bare hand during this visit.</summary>
    [Fresh]
    public int countOfHits;

    readonly record struct Zone(int Damage, TeaserModeAnimations[] States, AudioClip[] Lines, AudioClip Sound);

    Zone? ZoneOf(string bodyPart) =>
        bodyPart switch
        {
            Constant.TAG.FACE => new(faceHitDamage, faceAnimations, faceHitDialogues, PunchOnFace),
            Constant.TAG.BODY => new(bodyHitDamage, bodyAnimations, bodyHitDialogues, PunchOnBelly),
            Constant.TAG.LEFTLEG => new(footHitDamage, leftLegAnimations, FootSmallHitDialogues, FootHitSound),
            Constant.TAG.RIGHTLEG => new(footHitDamage, rightLegAnimations, FootSmallHitDialogues, FootHitSound),
            _ => null,
        };

    /// <param name="bodyPart">The tag of the part that was hit.</param>
    public void PlayRelatedAnimations(string bodyPart, int propIndex)
    {
        if (ZoneOf(bodyPart) is not { } zone)
            PlaySpecificAnimation(IDLE);
        else if (propIndex == BareHand)
            Hit(bodyPart, zone);
        else
            PlaySpecificAnimation((bodyPart == Constant.TAG.FACE ? propOnFaceAnimations : propOnBodyAnimations)[propIndex]);
    }

    void Hit(string bodyPart, Zone zone)
    {
        health -= zone.Damage;
        countOfHits++;
        var isLeft = bodyPart == Constant.TAG.LEFTLEG;
        ref var onThisFoot = ref isLeft ? ref leftFootHitCount : ref rightFootHitCount;
        var hops = (isLeft || bodyPart == Constant.TAG.RIGHTLEG) && ++onThisFoot == HitsOfATemper;

        if (health <= 0)
        {
            Say(zone.Lines);
            PlaySpecificAnimation(PlayFallSituation());
        }
        else if (hops)
        {
            onThisFoot = 0;
            Say(FootHighHitDialogues);
            teaserModeUIController.BlockFor(HopSeconds);
            PlaySpecificAnimation(isLeft ? LeftFootHighHit : RightFootHighHit);
        }
        else
        {
            PlayPunch(bodyPart);
            ContinuousHitDialogue();
        }
    }

    /// <summary>Looks and sounds like a hit with a bare hand, but does no damage.</summary>
    public void PlayPunch(string bodyPart)
    {
        var zone = ZoneOf(bodyPart)!.Value;
        Say(zone.Lines);
        SoundManager.instance?.PlaySingle(zone.Sound, PunchVolume);
        PlaySpecificAnimation(Chance.Of(zone.States));
    }

    public void PlaySlap(TeaserModeAnimations slap, int damage)
    {
        health -= damage;
        if (health <= 0)
        {
            PlaySpecificAnimation(PlayFallSituation());
            return;
        }
        SoundManager.instance?.PlaySingle(Slap, 1);
        Say(slapDialogues);
        PlaySpecificAnimation(slap);
    }

    /// <summary>Plays a movement from its beginning, even if she is in the middle of it.</summary>
    public void PlaySpecificAnimation(TeaserModeAnimations state)
    {
        teacherAnimator.Set("State", (int)state);
        teacherAnimator.Play(state.ToString());
    }

    /// <summary>Ends the teacher's encore, because the player wants to move on.</summary>
    public void EndEncore() => Get<TeaserAnimationEvents>()!.EndEncore();

    public TeaserModeAnimations PlayFallSituation()
    {
        health = teacherInitialHealth;
        teaserModeUIController.BlockFor(FallSeconds);
        // A yawn right after her fall would spoil his triumph.
        TeaserModeUIController.timeForCheckNoInput = -10;
        return Fall;
    }

    public void ContinuousHitDialogue()
    {
        if (countOfHits % HitsOfATemper == 0)
            TeaserDialoguePlayer.Instance.PlayDialogue(DialogueOnContinuousHits);
    }

    public void PlayFallDialogue() => Say(fallDialogues);

    public void PlayStandUpDialogue() => Say(standUpDialogues);

    static void Say(AudioClip[] lines) => TeaserDialoguePlayer.Instance.PlayDialogue(Chance.Of(lines));
}
