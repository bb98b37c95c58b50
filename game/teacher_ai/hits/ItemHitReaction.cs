using System.Numerics;
using Gloomhall_5;

/// <summary>A thrown thing that the teacher feels. It reacts once, and is gone.</summary>
public class ItemHitReaction : Component
{
    public ItemCollection? myItem;
    public AudioSource? hitSource;

    /// <summary>What she says when it hits her face or her body.</summary>
    public AudioClip[] propHitOnFaceDialogue = [], propHitOnBodyDialogue = [];

    public Enemy_States[] animationsOnFaceHit = [], animationsOnBodyHit = [];

    /// <summary>It has hit her.</summary>
    public bool IsObjectHit;

    /// <summary>It flies fast enough, and she is awake.</summary>
    public bool canImpactTeacher;

    protected static NeighbourController? Teacher => GameManager.Instance?.neighbourController;
    protected static WayPointMovement? Route => Teacher?.wayPointMovement;

    protected override void OnEnabled() => myItem = Get<ItemCollection>();

    protected override void ContactBegan(Collider other)
    {
        if (CentralVariables.GAME_TYPE != CentralVariables.gType.multi && Teacher?.enemyAnimationEvents is not { isSleeping: true } && myItem.Exists())
            canImpactTeacher = myItem.IsItemInThrowState && !IsObjectHit;
    }

    protected void Speak(AudioClip[] lines)
    {
        if (lines.Length > 0 && Teacher is { } she) she.SayAloud(she.lipSyncReference, Chance.Of(lines));
    }

    protected static void Play(Enemy_States[] states)
    {
        if (states.Length > 0) Teacher?.animationController?.ChangeAnimationState(Chance.Of(states));
    }

    protected static void SetFaceLayer(float weight)
    {
        if (Teacher is { animationController: { } front } she) she.Run(front.ChangeLayerWeights(AnimationLayerNames.FaceLayer, weight, 0));
    }

    protected static void TurnToPlayer()
    {
        if (Teacher is not { } she || GameManager.Instance?.player is not { } player) return;
        var (_, yaw) = Turn.PitchYaw(player.Position - she.Position);
        she.Rotation = Quaternion.Slerp(she.Rotation, Turn.Yaw(yaw), 0.2f * Time.Delta);
    }

    /// <summary>Does something that drops what she was about to do. What doesn't stop her lets her do it all the same.</summary>
    protected static void WithoutPendingCalls(Action reaction)
    {
        var pending = Route?.PendingCalls() ?? [];
        Route?.CancelAll();
        reaction();
        if (Route is not { } route || route.IsPending(nameof(WayPointMovement.StartMovementAfterChaseEnd)))
        {
            // She goes on by herself; only a level that was won stays won.
            pending.RemoveAll(c => c.Method != nameof(WayPointMovement.LevelComplete));
        }
        foreach (var (method, left) in pending) Route?.Later(method, left);
    }

    protected void EndWithHit()
    {
        IsObjectHit = true;
        hitSource?.Play();
        Object.Destroy();
    }
}

/// <summary>A hammer and the like: she stops, and one time in three it comes back.</summary>
public class BigItemsHitReaction : ItemHitReaction
{
    public ThrowableItemType throwItemType;
    public bool once;

    protected override void ContactBegan(Collider other)
    {
        base.ContactBegan(other);
        if (!canImpactTeacher || other.Tag is not (Constant.TAG.BODY or Constant.TAG.FACE)) return;
        if (Route?.GetCurrentRedirectPoint().myRedirectType == RedirectType.BoosterRedirect)
        {
            Logger.Log("Hit item during booster");
            DestroyObject();
            return;
        }
        var comesBack = throwItemType != ThrowableItemType.none && Chance.Between(0, 3) == 0;
        WithoutPendingCalls(() =>
        {
            if (comesBack) ThrowBackObject();
            else if (other.Tag == Constant.TAG.FACE) Hurt(8, propHitOnFaceDialogue, animationsOnFaceHit);
            else Hurt(7, propHitOnBodyDialogue, animationsOnBodyHit);
        });
        EndWithHit();
    }

    void Hurt(float seconds, AudioClip[] lines, Enemy_States[] states)
    {
        Teacher?.EnemyActionsOnItemHitting(seconds);
        Speak(lines);
        Play(states);
        SetFaceLayer(0);
    }

    public void ThrowBackObject()
    {
        Logger.Log("Throw back item");
        if (once) return;
        once = true;
        Teacher?.ThrowBackItem(throwItemType, 5);
    }

    public void DestroyObject() => Object.Destroy();
}

/// <summary>An egg or a ball: only her face tells.</summary>
public class SmallItemsHitReaction : ItemHitReaction
{
    protected override void ContactBegan(Collider other)
    {
        base.ContactBegan(other);
        if (!canImpactTeacher || other.Tag != Constant.TAG.FACE) return;
        WithoutPendingCalls(() =>
        {
            TurnToPlayer();
            Speak(propHitOnFaceDialogue);
            Teacher?.animationController?.ChangeFaceAnimation(Enemy_Face_States.LowHitOnFace);
            SetFaceLayer(1);
        });
        Later(nameof(DisableMesh), 0.2f);
        EndWithHit();
    }

    public void DisableMesh()
    {
        if (Object.ChildCount > 0) Object.Child(0).Active = false;
    }

    public void DestroyObject() => Object.Destroy();
}

/// <summary>A cake, which sticks.</summary>
public class CakeHitReaction : ItemHitReaction
{
    protected override void ContactBegan(Collider other)
    {
        base.ContactBegan(other);
        if (!canImpactTeacher || other.Tag is not (Constant.TAG.BODY or Constant.TAG.FACE)) return;
        var inTheFace = other.Tag == Constant.TAG.FACE;
        WithoutPendingCalls(() =>
        {
            TurnToPlayer();
            Teacher?.EnemyActionsOnItemHitting(inTheFace ? 7 : 9);
            Speak(inTheFace ? propHitOnFaceDialogue : propHitOnBodyDialogue);
            Play(inTheFace ? animationsOnFaceHit : animationsOnBodyHit);
        });
        SetFaceLayer(0);
        EndWithHit();
    }

    public void DestroyObject() => Object.Destroy();
}
