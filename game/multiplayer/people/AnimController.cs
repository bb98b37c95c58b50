/// <summary>Animates a character in a match, here and on the other player's machine.</summary>
public class AnimController : Component
{
    public enum AnimState
    {
        IDLE,
        WALK,
        RUN,
        SIT,
        ATTACK,
        DIE,
        DOUBLE_HANDED,
    }

    [Required]
    public Animator mAnimator = null!;

    /// <summary>The character's running footsteps, as the other player hears them.</summary>
    [Required]
    public SceneObject runAudio = null!;

    [Fresh]
    public int prevAnim,
        currAnim;

    Vector3 stood;

    NetworkView View => Get<NetworkView>()!;

    protected override void OnStart() => stood = Position;

    /// The legs follow the character's real speed, so that his feet never slide, even when he walks backwards or a remote call is late.
    protected override void OnLateFrame()
    {
        if (Time.Delta > 0)
            mAnimator.Set("Speed", ((Position - stood) with { Y = 0 }).Length() / Time.Delta);
        stood = Position;
    }

    public void setAnim(int pAnim)
    {
        if ((AnimState)pAnim == AnimState.IDLE && (AnimState)currAnim == AnimState.SIT)
            return;
        if (pAnim != currAnim)
        {
            prevAnim = currAnim;
            currAnim = pAnim;
            Tell(nameof(ChangeAnimation), pAnim);
        }
        mAnimator.Set("State", pAnim);
    }

    public void setHandAnim(bool isHandUplift)
    {
        Tell(nameof(ChangeHandAnimation), isHandUplift);
        ChangeHandAnimation(isHandUplift);
    }

    /// Reports only this player's own character; the other machine reports the other one.
    void Tell(string what, object value)
    {
        if (View.IsMine)
            CommonMethods.Call_RPC(View, what, Recipients.Others, value);
    }

    [Remote]
    public void ChangeAnimation(int state)
    {
        if (!Enum.IsDefined((AnimState)state))
            return;
        // Remembered, because `setAnim` only reports changes, and so has to know what is really shown.
        currAnim = state;
        mAnimator.Set("State", state);
        runAudio.Active = (AnimState)state == AnimState.RUN;
    }

    [Remote]
    public void ChangeHandAnimation(bool isHandUplift)
    {
        mAnimator.Set("BoxCollected", isHandUplift);
        if (!isHandUplift)
            mAnimator.Get<PlayerAnimationEvents>()?.GiftBox?.Enabled = false;
    }
}
