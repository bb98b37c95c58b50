namespace badStundent;

/// <summary>The speech bubble of the guide, a dog that tells the player what to do.</summary>
public class BullDogInstructions : Component
{
    /// <summary>Seconds from the call of <see cref="ShowInstruction"/> until the speech bubble has gone.</summary>
    public const float Seconds = 7;

    public static BullDogInstructions? instance
    {
        get => field.IfExists();
        private set;
    }

    [Required]
    public SceneObject ChatBubbleParent = null!;

    /// <summary>The bubble that points at the store, if the screen has one.</summary>
    public SceneObject? ChatBubbleParentStore;

    [Required]
    public Label text = null!;

    protected override void OnWake() => instance = this;

    public void ShowInstruction(string says)
    {
        if (IsSaying(says))
            Repeat();
        else
            Tell(ChatBubbleParent, says);
    }

    /// <summary>Answers a player who has pressed a key: at once, even if the bubble is just coming or going.</summary>
    public void Answer(string says)
    {
        if (!ChatBubbleParent.Active)
            ChatBubbleParent.LocalScale = default;
        ChatBubbleParent.Active = true;
        text.Text = says;
        Repeat();
    }

    public void ShowInstructionStore(string says) => Tell(ChatBubbleParentStore!, says);

    public void ShowInstructionIndefinetly(string says) => Grow(ChatBubbleParent, says);

    public bool IsSaying(string says) => ChatBubbleParent.Active && text.Text == says;

    /// <summary>Hides this instruction because it is no longer true. Any other instruction stays.</summary>
    public void Withdraw(string says)
    {
        if (IsSaying(says))
            HideInstruction();
    }

    public void HideInstruction() =>
        Anew(ChatBubbleParent).Scale(Vector3.Zero, 1, Ease.OutCubic).AtEnd(() => ChatBubbleParent.Active = false);

    void Repeat() => Stay(ChatBubbleParent, Anew(ChatBubbleParent).Scale(new(1.25f), 0.2f).Scale(Vector3.One, 0.2f), grownAfter: 0.4f);

    void Tell(SceneObject bubble, string says) => Stay(bubble, Grow(bubble, says), grownAfter: 2);

    static void Stay(SceneObject bubble, RunningTween shown, float grownAfter) =>
        shown.Wait(Seconds - 1 - grownAfter).Scale(Vector3.Zero, 1, Ease.InCubic).AtEnd(() => bubble.Active = false);

    RunningTween Grow(SceneObject bubble, string says)
    {
        text.Text = says;
        bubble.LocalScale = default;
        bubble.Active = true;
        return Anew(bubble).Wait(1).Scale(Vector3.One, 1, Ease.OutBack);
    }

    static RunningTween Anew(SceneObject bubble)
    {
        Tween.Stop(bubble);
        return Tween.On(bubble);
    }
}
