namespace badStundent;

/// <summary>The guide's speech bubble.</summary>
public class BullDogInstructions : Component
{
    public static BullDogInstructions? instance
    {
        get => field.IfExists();
        private set;
    }

    [Required]
    public SceneObject ChatBubbleParent = null!;

    [Required]
    public Label text = null!;

    protected override void OnWake() => instance = this;

    public void ShowInstruction(string says) => Grow(says).Wait(4).Scale(Vector3.Zero, 1, Ease.InCubic).AtEnd(Gone);

    public void ShowInstructionIndefinetly(string says) => Grow(says);

    public void HideInstruction() => Bubble().Scale(Vector3.Zero, 1, Ease.OutCubic).AtEnd(Gone);

    RunningTween Grow(string says)
    {
        text.Text = says;
        ChatBubbleParent.LocalScale = default;
        ChatBubbleParent.Active = true;
        return Bubble().Wait(1).Scale(Vector3.One, 1, Ease.OutBack);
    }

    RunningTween Bubble()
    {
        Tween.Stop(ChatBubbleParent);
        return Tween.On(ChatBubbleParent);
    }

    void Gone() => ChatBubbleParent.Active = false;
}
